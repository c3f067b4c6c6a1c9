import { HeroData } from '#game/base/data/bag/HeroData'
import { type Amount, mergeAmounts } from '#game/base/rules/prices'
import { exileYield, rebirthRefund, rollBackRefund } from '#game/base/rules/recycle'
import { ItemType } from '#game/base/util/def/Type'
import type { Shown } from '#game/base/util/grid/GridTool'
import { Game } from '#game/Game'
import { investedIn, TimeHouseTool } from './TimeHouseTool'

// What the time house shows before a hero begins anew or leaves.

/** What a hero wears, piece by piece. */
const wornBy = (hero: HeroData): Shown[] =>
  [hero.equipDic, hero.spiritDic, hero.treasureDic, hero.badgeDic, hero.spicesDic].flatMap(worn =>
    Object.values<Shown>(worn),
  )

/** Talents and gear of each hero first, then what all of them leave behind. */
export function exileRefund(heroes: readonly HeroData[]): Shown[] {
  const left = heroes.map(hero => ({ hero, ...exileYield(Game.tpl, investedIn(hero)) }))
  const talents: Amount[] = mergeAmounts(left.flatMap(each => each.talents))
  return [...talents, ...heroes.flatMap(wornBy), ...mergeAmounts(left.flatMap(({ yields }) => yields))]
}

export const refundOfRebirth = (hero: HeroData): Shown[] => [
  ...wornBy(hero),
  ...rebirthRefund(Game.tpl, investedIn(hero)),
]

/** The hero itself as it will be, its copies, its gear, and all that was spent on it. */
export function refundOfRollBack(hero: HeroData): Shown[] {
  const { copies, materials } = rollBackRefund(Game.tpl, investedIn(hero))
  const base = TimeHouseTool.getFiveHero(hero.tpl)
  const itself = base ? [new HeroData({ type: ItemType.Hero, tid: base.id, num: 1, level: 1 })] : []
  return [...itself, ...copies, ...wornBy(hero), ...materials]
}

const locks = { heroFight: '上阵', manual: '手动锁定', heroReplace: '置换', heroShare: '世界之树共享' } as const

/** What holds a hero, as the previews name it. */
export const locksOf = ({ lock }: HeroData): string =>
  Object.entries(locks)
    .filter(([kind]) => lock?.[kind as keyof typeof locks])
    .map(([, name]) => name)
    .join(',')
