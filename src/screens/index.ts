// Every family of clips in this folder.
import type { Clips } from '../library/clips.ts'
import { buttons } from './buttons.ts'
import { credits } from './credits.ts'
import { glint } from './glint.ts'
import { instructions } from './instruction.ts'
import { levelup } from './levelup.ts'
import { linkLooks } from './links.ts'
import { portrait } from './portrait.ts'
import { sparkle } from './sparkle.ts'
import { tutorials } from './tutorial.ts'
import { welcome } from './welcome.ts'
import { youwin } from './youwin.ts'

export const screens: Clips[] = [
  buttons,
  linkLooks,
  sparkle,
  glint,
  welcome,
  instructions,
  credits,
  tutorials,
  levelup,
  portrait,
  youwin,
]
