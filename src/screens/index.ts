// All clips of this folder.
import type { Clips } from '../animation/clips.ts'
import { buttons } from './buttons.ts'
import { credits } from './credits.ts'
import { instructions } from './instructions.ts'
import { levelup } from './level-up.ts'
import { linkLooks } from './links.ts'
import { portrait } from './portrait.ts'
import { sparkle } from './sparkle.ts'
import { glint } from './title-glint.ts'
import { tutorials } from './tutorial.ts'
import { welcome } from './welcome.ts'
import { youwin } from './you-win.ts'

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
