import type { TplType } from '#game/base/tpl/TplType'

/** A character that can stand in the city. */
export interface HeroCoverGirlRow {
  id: number
  protoId: number
  res: string
  bgRes: string
  voice?: string | null
  skinId?: number | null
  noCheck?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.HeroCoverGirl]: HeroCoverGirlRow
  }
}
