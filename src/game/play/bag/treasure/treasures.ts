/*
 * Holds the rules and requests that the treasure windows share: who holds what, which hero fits,
 * how treasures are ordered, and how putting on and taking off is asked of the server.
 */
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { TreasureData } from '#game/base/data/bag/items'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'

/** The star from which heroes hold treasures. */
const FROM_STAR = 432

/** What the windows about a treasure are opened with. */
export interface TreasureArgs {
  treasureData: TreasureData
  heroData?: HeroData | null
}

/**
 * A hero's treasure lies under key 1 of its dictionary; undefined means that it holds none.
 */
export const heldBy = ({ treasureDic }: HeroData): TreasureData | undefined => treasureDic[1]

/**
 * A treasure without a prof suits every hero.
 */
export const suits = ({ tpl: { prof } }: TreasureData, hero: HeroData): boolean => !prof || prof === hero.tpl.job

export const mayHold = (hero: HeroData): boolean => hero.tpl.star >= Number(Game.tpl.getGlobal(FROM_STAR))

/**
 * Sorts by descending tid.
 */
export const bestFirst = (a: TreasureData, b: TreasureData): number => b.tid - a.tid

/** Its number is written in hundredths. */
export const treasureIcon = ({ tpl }: TreasureData): string => `img/icon/head${Number(tpl.icon) / 100}`

/**
 * Both ids are taken as present, so hero and treasure must come with them.
 */
const named = ({ tpl }: TreasureData, hero: HeroData) => ({ treasureProtoId: tpl.proId!, heroUid: hero.uid! })

export function giveTo(hero: HeroData, treasure: TreasureData): void {
  Game.msg.sendSrv(MsgSrvHero.TreasureOnReq, named(treasure, hero))
}

export function takeFrom(hero: HeroData, treasure: TreasureData): void {
  Game.msg.sendSrv(MsgSrvHero.TreasureOffReq, named(treasure, hero))
}
