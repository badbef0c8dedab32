// Finds Chromium or Chrome where installers put them. The setup runs it before any package is there, so it uses none.
import { spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { homedir } from 'node:os'
import { delimiter, join } from 'node:path'

const { env, platform } = process
const names = ['chromium', 'google-chrome', 'google-chrome-stable', 'chrome', 'chromium-browser']

/** Places that aren't on the path. */
const places = {
  linux: () => [
    '/opt/google/chrome/chrome',
    '/snap/bin/chromium',
    ...['/var/lib', join(homedir(), '.local/share')].flatMap((folder) =>
      ['org.chromium.Chromium', 'com.google.Chrome'].map((app) => join(folder, 'flatpak/exports/bin', app)),
    ),
  ],
  darwin: () =>
    ['/', homedir()].flatMap((folder) =>
      ['Google Chrome', 'Chromium'].map((app) => join(folder, `Applications/${app}.app/Contents/MacOS/${app}`)),
    ),
  win32: () =>
    [env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA].flatMap((folder) =>
      folder ? ['Google/Chrome', 'Chromium'].map((app) => join(folder, app, 'Application/chrome.exe')) : [],
    ),
}

function runs(file) {
  try {
    accessSync(file, constants.X_OK)
    // In a container with Ubuntu, "chromium-browser" only prints how to install it.
    return !file.endsWith('chromium-browser') || spawnSync(file, ['--version']).status === 0
  } catch {
    return false
  }
}

/** The browser for tests and measurements, if this machine has one. CHROME_PATH chooses another. */
export function findChromium() {
  const folders = (env.PATH ?? '').split(delimiter)
  const ending = platform === 'win32' ? '.exe' : ''
  const onPath = names.flatMap((name) => folders.map((folder) => join(folder, name + ending)))
  return [env.CHROME_PATH ?? '', ...onPath, ...(places[platform]?.() ?? [])].find((file) => file && runs(file))
}

export const advice = 'Please install Chromium or Chrome, or say in CHROME_PATH where it is.'
