import type { HeroData } from '#game/base/data/bag/HeroData'
import { spiceSuit, spicesAttr } from '#game/base/rules/gear'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { type Attr, AttrTool } from '../AttrTool'

const limits = rowsBy(TplType.SpicesLimit)
const limitsOf = rowsBy(TplType.SpicesLimit, 'star')

/** The best suit that the worn spices reach. */
export function getSpicesSuitTpl(hero: HeroData) {
  return spiceSuit(Game.tpl, hero.spicesDic)
}

export function setSpicesAtt(type: number, value: number, list: Attr[]): void {
  const attr = list.find(entry => entry.type === type)
  if (attr) attr.value += value
  else list.push({ type, value })
}

/** In the order of their types. */
export function getSpicesAllAtt(hero: HeroData): Attr[] {
  return AttrTool.attrDic2Arr(spicesAttr(Game.tpl, hero.spicesDic))
}

/** How many spices a hero of that star may wear. */
export function getSpicesOpenNum({ tpl }: HeroData): number {
  const row = limitsOf(tpl.star)[0] ?? limits().at(-1)
  return row?.num ?? 0
}

export function getSpicesCanWear(hero: HeroData): boolean {
  return Object.keys(hero.spicesDic).length < getSpicesOpenNum(hero)
}
