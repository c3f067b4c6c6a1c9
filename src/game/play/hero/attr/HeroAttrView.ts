import type { HeroData } from '#game/base/data/bag/HeroData'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import { UIView } from '#game/base/ui/UIView'
import { AttrType } from '#game/base/util/def/Type'
import type { Attr, AttrDic } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import type { HeroBonus } from './cells'

/** Everybody has these from the start; they count only where they are read. */
const innate: AttrDic = { [AttrType.A30]: 15000, [AttrType.A10]: 10000 }

const rowsOf = rowsBy(TplType.Attr, 'special')

/** All attributes of a group, in their order, whether the hero has them or not. */
export function attrsOfGroup(special: number, attr: AttrDic): Attr[] {
  const rows = rowsOf(special).toSorted((a, b) => (a.sort ?? 0) - (b.sort ?? 0))
  return rows.map(({ id }) => ({ type: id, value: (attr[id] ?? 0) + (innate[id] ?? 0) }))
}

export interface HeroAttrArgs {
  /** Shown with its own attributes; or `attr` as they are. */
  heroData?: HeroData
  attr?: AttrDic
  addArr: HeroBonus[]
}

/** Every attribute of a hero, and what raises it from outside. */
export class HeroAttrView extends UIView<HeroAttrArgs> {
  baseList!: FullList<Attr>
  specialList!: FullList<Attr>
  addList!: List<HeroBonus>

  override onOpen({ heroData, attr = {}, addArr }: HeroAttrArgs): void {
    const all = heroData ? HeroTool.getAttrCP(heroData).attr : attr
    this.baseList.datas = attrsOfGroup(1, all)
    this.specialList.datas = attrsOfGroup(2, all)
    this.addList.datas = addArr
  }
}
