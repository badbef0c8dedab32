// The whole library.
import { bubbles } from '../bubbles/index.ts'
import { characters } from '../characters/index.ts'
import { levels } from '../levels/index.ts'
import { props } from '../props/index.ts'
import { screens } from '../screens/index.ts'
import { add } from './shelf.ts'

add([...characters, ...props, ...bubbles, ...levels, ...screens])

export { library } from './shelf.ts'
