// Finds out which site shows the game, because the services want to know.
import { settings } from './settings.ts'

/** A parameter of the address. */
export function getQueryString(field: string, url?: string): string | undefined {
  return new RegExp(`[?&]${field}=([^&#]*)`, 'i').exec(url || location.href)?.[1]
}

export function domainOf(page: string, { portal, renamed }: Pick<typeof settings, 'portal' | 'renamed'> = settings): string {
  const address = page || portal
  // A delivery network has many names, and passes the site's own as a parameter, after six letters.
  if (address.includes('cdn')) return getQueryString('ref', address)?.slice(6) ?? ''
  const [domain] = address.replace('http://', '').replace('https://', '').split(/[/?#]/)
  return domain === renamed[0] ? renamed[1] : domain
}
