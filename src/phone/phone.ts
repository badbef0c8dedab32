// What the game asks of the phone that it runs on. In a browser, stand-ins give it.

export type AdvertisementKind = 'interstitial' | 'rewardvideo'
export type AdvertisementEvent = 'loaded' | 'failed' | 'will present' | 'present' | 'dismiss'
export type Hears = (event: AdvertisementEvent, kind: AdvertisementKind) => void

/** How an advertisement is asked for. */
export type Order = {
  /** The place in the game that it is for, as the service calls it. */
  unit: string
  /** Whether it comes as soon as it is there, or waits to be shown. */
  autoShow: boolean
  /** It has to suit them. */
  forChildren: boolean
}

/** A strip beside the game, which goes on and is heard meanwhile. */
export type Banner = {
  unit: string
  place: 'top' | 'bottom'
  /** Whether it may lie over the game, and makes room for the phone's own bar above. */
  overlap: boolean
  offsetTopBar: boolean
  background: string
  forChildren: boolean
}

/** Everything that it has to say comes later, never within a call. */
export interface Advertisements {
  listen(hears: Hears): void
  prepare(kind: AdvertisementKind, order: Order): void
  isReady(kind: AdvertisementKind): Promise<boolean>
  show(kind: AdvertisementKind): void
  createBanner(banner: Banner): void
}

export interface Patient extends Advertisements {
  /** Somebody touches the game: nothing can lie over it any more. */
  touched(): void
}

export type PhoneEvent = 'pause' | 'resume' | 'online' | 'offline' | 'fullscreen'

export interface Phone {
  /** Calls back once, as soon as all else can be used. */
  ready(then: () => void): void
  /** The app goes to the back or comes to the front, the network goes or comes, the full screen begins or ends. */
  on(event: PhoneEvent, then: () => void): void
  /** By what way it is in the network, if it is and knows. */
  readonly connection: 'none' | 'wifi' | 'cellular' | 'unknown'
  /** Not every phone has them. */
  readonly advertisements?: Patient
  /** A line that goes by itself, soon or late, or stays until its button is tapped. A newer one takes its place. */
  notice(text: string, button: string, lasts: 'short' | 'long' | 'until tapped', tapped?: () => void): void
  /** A message that waits for its answer. */
  alert(text: string): void
  readonly fullscreen: boolean
  /** Begins or ends the full screen; only a touch can ask for it. */
  toggleFullscreen(): void
}
