import type { Component } from '#engine'
import type { Summoned } from '../messages'

/** Seconds of a film after which a touch ends it. */
export const SKIP_AFTER = 1

/**
 * What a reveal begins with: a `VideoPlayer`, or anything that plays alike. Its node sends `VideoEvent`s, and each
 * `play` begins anew.
 */
export interface Film extends Component {
  /** Seconds played. */
  readonly playTime: number
  volume: number
  play(): void
  stop(): void
  /** Drawn by the game itself, so that it plays where videos can't. */
  readonly drawn?: boolean
  /** Tells a film that can hint at it what comes. */
  announce?(entries: readonly Summoned[]): void
}
