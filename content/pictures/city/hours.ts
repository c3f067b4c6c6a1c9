import type { Tint } from '../../looks'

/** The light of the street at one time of day. */
export interface Hour {
  /** Of the sky, from above to the horizon. */
  sky: [string, string, string]
  /** What distance fades into. */
  haze: string
  /** What the light adds to everything near, and how much. */
  light: string
  strength: number
  night?: boolean
}

/** Each camp's spirits greet the player at their own hour. */
export const hours: Partial<Record<Tint, Hour>> = {
  blue: { sky: ['#4fa9dc', '#a5dcf0', '#eefaf2'], haze: '#d4eef2', light: '#bfe6f2', strength: 0.16 },
  red: { sky: ['#7a4a8c', '#f0806a', '#ffd08a'], haze: '#ffb27a', light: '#ff9a5c', strength: 0.24 },
  green: { sky: ['#5fb8c0', '#b4e4cc', '#fbf8d4'], haze: '#dcf0cc', light: '#e0f2b4', strength: 0.16 },
  brown: { sky: ['#5aaee0', '#aee0f0', '#fff3d2'], haze: '#ffe9c4', light: '#ffe0a8', strength: 0.16 },
  gold: { sky: ['#e58a4a', '#ffc26a', '#fff0b8'], haze: '#ffe09a', light: '#ffd070', strength: 0.26 },
  purple: { sky: ['#1c1a48', '#4a2f78', '#b8608c'], haze: '#6a4690', light: '#3a2a6a', strength: 0.42, night: true },
}
