/*
 * Lists the suits of spices with the hero's progress towards each. The counts are worked out when
 * the window opens, and the cells merely write them out and colour them.
 */
import type { Label } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

interface Suit {
  tpl: TplRow<typeof TplType.SpicesSuit>
  /** How many worn spices are good enough for it. */
  worn: number
  active: boolean
}

const Colour = { on: '#008074', off: '#62646E' } as const

export class SpicesSuitCell extends ListCell<Suit> {
  st!: Label
  num!: Label
  skill!: Label

  override updateData(): void {
    const { tpl, worn, active } = this.data
    // A negative level means that the suit asks for none, so its name gets the number alone.
    this.st.string = LangTool.getStr(tpl.name, tpl.lv < 0 ? [tpl.num] : [tpl.num, tpl.lv])
    this.num.string = `已穿戴：${worn}/${tpl.num}`
    this.skill.string = `技能等级:LV.${tpl.skillLv}`
    for (const { node } of [this.st, this.num, this.skill]) node.color = active ? Colour.on : Colour.off
  }
}

/** All suits; the best one that the hero has reached is lit. */
export class SpicesSuitView extends UIView<HeroData> {
  list!: List<Suit>

  override onOpen(hero: HeroData): void {
    const best = HeroTool.getSpicesSuitTpl(hero)
    const spices = Object.values(hero.spicesDic)
    this.list.datas = Game.tpl.getInfo(TplType.SpicesSuit).map(tpl => {
      // One spice can count for several suits: with quality 4 and level 10 it serves a suit of
      // quality 3 and level 10, but not one of level 15. A missing level counts as 0, which still
      // meets a negative demand.
      const worn = spices.filter(({ level = 0, tpl: { quality } }) => quality >= tpl.quality && level >= tpl.lv)
      // Rows are compared by identity, so best must be the table's own row and not a copy.
      return { tpl, worn: worn.length, active: tpl === best }
    })
    this.list.scrollTo(0)
  }
}
