import { browserPhone } from './phone/browser.ts'
import { boot } from './shell/boot.ts'

void boot(browserPhone())
