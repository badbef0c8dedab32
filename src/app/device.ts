// What kind of device this is, by the name that its browser gives itself.
export type System = 'windows' | 'Android' | 'IOS'

export const isMobile = (agent: string): boolean => /iphone|ipad|ipod|android/i.test(agent)

/** Some phones of a third kind name the other two as well; they carry a mark of their own. */
export function getMobileOperatingSystem(agent: string, marked = false): System {
  if (/iPad|iPhone|iPod/.test(agent) && !marked) return 'IOS'
  return /android/i.test(agent) ? 'Android' : 'windows'
}
