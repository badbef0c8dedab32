import { init } from './app/start.ts'
import { browserPhone } from './phone/browser.ts'

void init(browserPhone())
