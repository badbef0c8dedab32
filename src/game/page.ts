// The interface between page and game.

/** A finger, pen or mouse, at a point of the stage. */
export type Pointer = { x: number; y: number; id: number; kind: 'mouse' | 'touch' | 'pen' }

/** What the page calls. It is created when everything has loaded, and runs its first tick at once. */
export interface Playable {
  /** Every 30th of a second: all clips advance by one frame. */
  tick(): void
  /** Advances movements that are timed in milliseconds, before each painting. */
  advance(milliseconds: number): void
  press(pointer: Pointer): void
  move(pointer: Pointer): void
  release(pointer: Pointer): void
  /** The system has taken over the finger, for a gesture of its own. */
  cancel(pointer: Pointer): void
  createWelcome(): void
  callPause(): void
  callUnpause(): void
}

/** What the game calls. */
export interface Page {
  /** The pause picture over everything. A tap on it hides it and calls `callUnpause`. */
  showBlackPatch(shown: boolean): void
  /** The system's own pointer; the game hides it while its big hand, or what is carried, is there instead. */
  showMouse(): void
  hideMouse(): void
}
