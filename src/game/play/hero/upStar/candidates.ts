import type { Node } from '#engine'
import { HeroData } from '#game/base/data/bag/HeroData'
import type { PropData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'

const STAR_UP_PROP = 11

/** What pays for heroes: other heroes, and props that stand in for them. */
export type Payer = HeroData | PropData

export const isHero = (payer: Payer): payer is HeroData => payer instanceof HeroData

/** Heroes that fit an entry of a price, in the order of the bag. */
export function fittingHeroes({ type, tid }: ItemRecord): HeroData[] {
  const { list } = Game.data.bag.hero
  if (type === ItemType.Hero) return list.filter(hero => hero.tid === tid)
  const wanted = Game.tpl.getInfo(TplType.VirtualHero, tid)
  if (!wanted) return []
  const { star, camp } = wanted
  return list.filter(({ tpl }) => tpl.star === star && (!camp || HeroTool.isInCamp(camp, tpl.camp)))
}

/** Props that can stand in for such heroes. */
export function fittingProps({ type, tid }: ItemRecord): PropData[] {
  const wanted = type === ItemType.Prop ? Game.tpl.getInfo(TplType.VirtualHero, tid) : null
  if (!wanted) return []
  return Game.data.bag.prop.list.filter(prop => {
    const stands = prop.tpl.type === STAR_UP_PROP ? Game.tpl.getInfo(TplType.UpStarProp, prop.tid) : null
    if (stands?.star !== wanted.star) return false
    return !stands.camp || !wanted.camp || HeroTool.isInCamp(wanted.camp, stands.camp)
  })
}

/** A prop stands in a list once for each piece. */
export const pieces = (prop: PropData, num = prop.num ?? 1): PropData[] => Array(Math.max(0, num)).fill(prop)

/** Props first, the weakest heroes before the others, and at equal levels those that the price names. */
export function byWorth(cost: ItemRecord): (a: Payer, b: Payer) => number {
  const named = ({ tid }: Payer) => (cost.type !== ItemType.Prop && tid === cost.tid ? 0 : 1)
  return (a, b) => {
    if (!isHero(a) || !isHero(b)) return Number(isHero(a)) - Number(isHero(b)) || a.tid - b.tid
    return a.showLevel - b.showLevel || named(a) - named(b) || a.tid - b.tid
  }
}

/** Its icon alone; a prop looks like the hero that it stands for. */
export function showPayer(payer: Payer, container: Node): void {
  const { type, tid } = payer
  const icon = GridTool.addItemGrid(isHero(payer) ? payer : { type, tid, propHero: true }, container)
  icon.hideNum()
  icon.touchEnabled = false
}
