import { browserPhone } from './phone/browser.ts'
import { init } from './shell/boot.ts'

void init(browserPhone())
