// What each start does for the links to our other games.
import type { Promotion } from '../game/links.ts'
import { domainOf } from './domain.ts'
import { checkLinkStatus } from './link-status.ts'
import { getURL } from './stores.ts'

/** Returns the object that the screens read. The services may still change it. */
export function startPromotion(): Promotion {
  try {
    localStorage.clear()
  } catch {
    // This browser has no storage for us.
  }
  const promotion: Promotion = { showLink: true, btn1Img: '', btn2Img: '' }
  void checkLinkStatus(promotion, domainOf(parent === window ? location.href : document.referrer))
  getURL('baby-pomsy-trekkora')
  return promotion
}
