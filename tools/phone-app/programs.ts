// The programs that bring an app onto phones, and where they are.
import { homedir } from 'node:os'
import { join } from 'node:path'

export const programs = {
  android: {
    name: 'Android Studio',
    from: 'https://developer.android.com/studio',
    project: 'android',
    places: [
      process.env.CAPACITOR_ANDROID_STUDIO_PATH ?? '',
      '/Applications/Android Studio.app',
      'C:\\Program Files\\Android\\Android Studio\\bin\\studio64.exe',
      ...['/usr/local', '/opt', homedir()].flatMap((folder) =>
        ['studio', 'studio.sh'].map((file) => join(folder, 'android-studio/bin', file)),
      ),
    ],
  },
  ios: { name: 'Xcode', from: 'the App Store of a Mac', project: 'ios/App/App.xcodeproj', places: ['/Applications/Xcode.app'] },
}
export type System = keyof typeof programs
