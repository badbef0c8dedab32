// What the page and the game ask of each other.

/** A finger, pen or mouse, at a point of the stage. */
export type Pointer = { x: number; y: number; id: number; kind: 'mouse' | 'touch' | 'pen' }

/** What the page asks of the game. It is made when everything has loaded; its first step runs as it is made. */
export interface Playable {
  /** A 30th of a second: everything on the stage moves one frame on. */
  tick(): void
  /** Movements in milliseconds go on, before each painting. */
  advance(milliseconds: number): void
  press(pointer: Pointer): void
  move(pointer: Pointer): void
  release(pointer: Pointer): void
  /** The system has taken the finger for something else. */
  cancel(pointer: Pointer): void
  createWelcome(): void
  callPause(): void
  callUnpause(): void
}

/** What the game asks of the page. */
export interface Page {
  /** The pause picture over everything. A tap on it hides it and calls `callUnpause`. */
  showBlackPatch(shown: boolean): void
  /** The system's own pointer; the game hides it while its big hand stands in for it. */
  showMouse(): void
  hideMouse(): void
}
