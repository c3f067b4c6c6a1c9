import type { Rect } from '../core/node'

/** Something that the page shows above the drawn picture, at a place in world coordinates. */
export interface Overlay {
  place(box: Rect): void
  close(): void
}

export interface VideoEvents {
  clicked(): void
  /** Also when the video cannot be played. */
  completed(): void
}

export interface VideoOverlay extends Overlay {
  /** Seconds played. */
  readonly time: number
  volume: number
  play(): void
}

export interface VideoHost {
  open(address: string, events: VideoEvents): VideoOverlay
}

export interface WebViewHost {
  open(address: string): Overlay
}
