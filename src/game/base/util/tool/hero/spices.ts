import type { HeroData } from '#game/base/data/bag/HeroData'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { type Attr, AttrTool } from '../AttrTool'

const suits = rowsBy(TplType.SpicesSuit)
const upgradesOf = rowsBy(TplType.SpicesUpgradeAtt, 'proID', 'lv')
const limits = rowsBy(TplType.SpicesLimit)
const limitsOf = rowsBy(TplType.SpicesLimit, 'star')

/** The best suit that the worn spices reach: the later a row, the better. */
export function getSpicesSuitTpl(hero: HeroData) {
  const worn = Object.values(hero.spicesDic)
  if (!worn.length) return undefined
  return suits().findLast(({ lv, quality, num }) => {
    return worn.filter(spice => (spice.level ?? 0) >= lv && spice.tpl.quality >= quality).length >= num
  })
}

export function setSpicesAtt(type: number, value: number, list: Attr[]): void {
  const attr = list.find(entry => entry.type === type)
  if (attr) attr.value += value
  else list.push({ type, value })
}

export function getSpicesAllAtt(hero: HeroData): Attr[] {
  const list: Attr[] = []
  for (const { tid, level, randomAttrs } of Object.values(hero.spicesDic)) {
    const [row] = upgradesOf(tid, level ?? 0)
    for (const text of [row?.att, row?.additiona]) {
      for (const { type, value } of AttrTool.splitStr2Arr(text)) setSpicesAtt(type, value, list)
    }
    for (const random of randomAttrs ?? []) {
      const step = Game.tpl.getInfo(TplType.SpicesRandomAttInt, random.type)
      if (step) setSpicesAtt(step.type, step.add * random.level, list)
    }
  }
  return AttrTool.attrSort(list)
}

/** How many spices a hero of that star may wear. */
export function getSpicesOpenNum({ tpl }: HeroData): number {
  const row = limitsOf(tpl.star)[0] ?? limits().at(-1)
  return row?.num ?? 0
}

export function getSpicesCanWear(hero: HeroData): boolean {
  return Object.keys(hero.spicesDic).length < getSpicesOpenNum(hero)
}
