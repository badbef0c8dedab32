// Changes files of the projects that Capacitor has made from its templates.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

export const filesIn = (folder: string, ending: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).flatMap((name) => (name.endsWith(ending) ? join(folder, name) : []))

type Change = [from: RegExp | string, to: string]

export function change(file: string, ...changes: Change[]): void {
  const before = readFileSync(file, 'utf8')
  writeFileSync(
    file,
    changes.reduce((text, [from, to]) => text.replaceAll(from, to), before),
  )
}

/** Both shops want a number that grows with each version: 1.2.3 is 10203. */
export const numberOf = (version: string): string =>
  String(version.split('.').reduce((number, part) => number * 100 + Number(part), 0))
