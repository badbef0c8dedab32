// What is typed behind a command. Whoever asks for help gets it, and a mistake is told in one sentence.
import { parseArgs } from 'node:util'

type Kinds = { yes: boolean; number: number; text: string }
type Asked<Options extends Record<string, keyof Kinds>> = { [Name in keyof Options]?: Kinds[Options[Name]] }

/** Ends the program and says why. */
export function quit(why: string): never {
  console.error(why)
  process.exit(1)
}

/** The options, such as --film 12, and the names, for a command that takes any. */
export function typed<Options extends Record<string, keyof Kinds>>(help: string, options: Options, takesNames = false) {
  const kinds: Record<string, keyof Kinds> = { ...options, help: 'yes' }
  const all = Object.entries(kinds).map(([name, kind]) => [name, { type: kind === 'yes' ? 'boolean' : 'string' }] as const)
  try {
    const { values, positionals } = parseArgs({ options: Object.fromEntries(all), allowPositionals: takesNames })
    if (values.help) {
      console.log(help)
      process.exit()
    }
    const asked = Object.entries(values).map(([name, value]) => {
      if (kinds[name] !== 'number') return [name, value]
      if (!value || Number.isNaN(Number(value))) throw new Error(`--${name} needs a number, not "${value}"`)
      return [name, Number(value)]
    })
    return { asked: Object.fromEntries(asked) as Asked<Options>, names: positionals }
  } catch (error) {
    // The first sentence says what is wrong, the others talk of the way in which Node.js reads options.
    return quit(`${(error as Error).message.split(/\.\s/)[0]}. This is how it goes:\n${help}`)
  }
}
