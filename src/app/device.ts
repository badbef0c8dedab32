// Detects the kind of device by its user agent.
/** `windows` also stands for all others. */
export type System = 'windows' | 'Android' | 'IOS'

/** iPads call themselves Macintosh, but no Macintosh has a touch screen. */
export const agentOf = ({ userAgent, maxTouchPoints }: Pick<Navigator, 'userAgent' | 'maxTouchPoints'>): string =>
  /Macintosh/.test(userAgent) && maxTouchPoints > 1 ? `${userAgent} iPad` : userAgent

export const isMobile = (agent: string): boolean => /iphone|ipad|ipod|android/i.test(agent)

/** Windows phones name Android and the iPhone as well; `marked` tells that this is one. */
export function getMobileOperatingSystem(agent: string, marked = false): System {
  if (/iPad|iPhone|iPod/.test(agent) && !marked) return 'IOS'
  return /android/i.test(agent) ? 'Android' : 'windows'
}
