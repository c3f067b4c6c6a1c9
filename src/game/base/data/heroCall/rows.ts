import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell } from '../rows/cells'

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
  }
}
