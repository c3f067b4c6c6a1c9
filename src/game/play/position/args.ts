import type { ZhuXianRow } from '#game/base/data/zhuXian/rows'
import type { Handler } from '#game/base/util/Handler'

export enum PositionSaveTypeEnum {
  YES = 1,
  /** The server keeps nothing: the callback gets the uid of the chosen hero. */
  NO = 2,
}

export interface ChallengeArgs {
  /** Conditions, joined by ":". */
  ids: string
  /** Those met in earlier fights. */
  activate?: readonly number[]
}

/** Recommended characters, joined by "#", and why. */
export interface HeroRecArgs {
  hero: string | number
  des: string
}

/** Number of heroes by camp; one entry in each. */
export type NeedCamps = readonly Readonly<Record<number, number>>[]

/** How a mode asks for a formation. Without `callback` the player only sets one up. */
export interface PositionSetArgs {
  /** The main story if nothing is said. */
  funcId?: number
  /** Runs once the player is content with the formation. */
  callback?: Handler<[heroUid: string]>
  /** Below "img/battle/bg/". */
  bg?: string | number
  /** Of the button that ends it. */
  saveText?: string
  /** Enemy line-ups, one for each team. */
  enemy?: string | readonly string[]
  /** Without a sex none is shown. */
  enemyConfig?: { name: string; sex?: number }
  /** Whose heroes may come; a list that begins with 0 lets all in. */
  camps?: readonly (string | number)[]
  /** Characters who may come whatever their camp. */
  heroIds?: readonly (string | number)[]
  /** Shown, and heeded by the one-key line-up; not enforced. */
  needCamps?: NeedCamps
  /** The most heroes in a team. With 1 the board has a single place. */
  heroNum?: number
  challenge?: ChallengeArgs
  saveType?: PositionSaveTypeEnum
  heroRec?: HeroRecArgs
  /** A defence that is set up beside it. */
  defenceFuncId?: number
  /** The stage of the main story that can be looked up. */
  mission?: { tpl: ZhuXianRow }
  /** The team to begin with, 1 to 3. */
  group?: number
  /** The server tells that it saved. */
  notice?: boolean
}

/** Whom a mode lets in. */
export interface Guests {
  /** Begins with 0 for all. */
  camps: readonly number[]
  /** Characters who come whatever their camp. */
  protoIds: readonly number[]
  heroesRec: readonly number[] | null
}

const numbers = (list: readonly (string | number)[]) => list.map(entry => Number.parseInt(String(entry), 10) || 0)

export function guestsOf({ camps = [0], heroIds = [], heroRec }: PositionSetArgs): Guests {
  const protoIds = numbers(heroIds)
  return {
    camps: numbers(camps),
    protoIds: protoIds[0] ? protoIds : [],
    heroesRec: heroRec ? numbers(String(heroRec.hero).split('#')) : null,
  }
}
