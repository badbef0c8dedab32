// The links to the family's other games, and to the places where they are to be had: what each start does for them.
import type { Promotion } from '../game/links.ts'
import { domainOf } from './domain.ts'
import { checkLinkStatus } from './link-status.ts'
import { getURL } from './stores.ts'

/** Gives back what the screens follow. The services may still change it. */
export function startPromotion(): Promotion {
  try {
    localStorage.clear()
  } catch {
    // This browser keeps nothing for us.
  }
  const promotion: Promotion = { showLink: true, btn1Img: '', btn2Img: '' }
  void checkLinkStatus(promotion, domainOf(parent === window ? location.href : document.referrer))
  getURL('baby-pomsy-trekkora')
  return promotion
}
