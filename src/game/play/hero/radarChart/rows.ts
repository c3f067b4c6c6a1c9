import type { TplType } from '#game/base/tpl/TplType'

/** What a character is good at: burst, many at once, healing, control, support, defence. */
export interface HeroRadarChartRow {
  /** The character. */
  id: number
  a1: number
  a2: number
  a3: number
  a4: number
  a5: number
  a6: number
  /** 10 times this reaches the outermost ring. */
  rate: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.HeroRadarChart]: HeroRadarChartRow
  }
}
