import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from './items'

/** What one press of a call button costs, and how many heroes it calls. */
export interface CallPrice {
  count: number
  /** The ticket, a prop, and how many of it. */
  costId?: number | null
  costCount?: number | null
  costDia?: ItemsCell
  /** In friendship points. */
  costFS?: ItemsCell
  /** The hero experience that comes with a call for diamonds. */
  getExp?: ItemsCell
}

export interface HeroCallRow extends CallPrice {
  /** The call type. */
  id: number
  /** "star:weight" joined by "#", the rarest star first. */
  starGroup?: string | null
}

export interface HeroUpCallRow extends CallPrice {
  id: number
  /** The activity's configuration. */
  cid: number
  /** 1: one call, 2: ten. */
  type: number
  heroId: number
  /** Calls for diamonds a day. */
  diaCallTime: number
  progressGroup: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.HeroCall]: HeroCallRow
    [TplType.HeroCallProbability]: { id: number; star: number; tid: number; initialWeight: number }
    [TplType.HeroCallWish]: { id: number; tid: number; wish?: number | null; superwish?: number | null }
    [TplType.heroUpHeroCall]: HeroUpCallRow
    [TplType.heroUpGuarantee]: { id: number; up: number; star: number }
    [TplType.heroUpProgressGift]: { id: number; group: number; count: number; reward: ItemsCell }
    [TplType.heroUpPage]: { id: number; funcId: number; cid: number; page: string }
    /** By the draw type. */
    [TplType.AstrologyType]: { id: number; cost: ItemsCell }
    /** By the board. */
    [TplType.AstrologyBasis]: { id: number; consumption: ItemsCell }
    [TplType.AstrologyOrdinaryItems]: {
      id: number
      /** Of its bubble's picture. */
      qut: number
      groupId: number
      items: ItemsCell
    }
    [TplType.AstrologyGrouping]: {
      id: number
      pos: number
      /** The board. */
      shopid: number
      type: TextCell
      /** While the wish is for one of the first four camps, and for one of the others. */
      weight1: number
      weight2: number
      /** Can be drawn once a deal. */
      only?: number | null
    }
    [TplType.AstrologyWishThings]: {
      id: number
      /** The wish power that it takes. */
      num: number
      groupId: number
      items: ItemsCell
      islord?: number | null
    }
    [TplType.AstrologyHunJing]: { id: number; camp: number; cost: ItemsCell; rwd: ItemsCell }
  }
}
