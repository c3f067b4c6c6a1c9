/*
 * Computes the attributes of a hero's room twice, plain and in full, and lists the plain ones
 * beside what the full ones add.
 */
import type { Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { furnitureAttr } from '#game/base/rules/rooms'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'

/** What a room gives to its tenant: by the furniture itself, and by its levels. */
export class FurAttrView extends UIView<HeroData> {
  arttList!: FullList<Attr>
  strengthenList!: FullList<Attr>
  /** The furniture adds nothing. */
  none!: Node[]

  override onOpen(hero: HeroData): void {
    // A hero without a room counts as having no pieces.
    const pieces = Object.values(Game.data.furData.roomOf(hero.uid)?.furs ?? {})
    const base = furnitureAttr(Game.tpl, pieces, hero.tpl, { plain: true })
    const all = furnitureAttr(Game.tpl, pieces, hero.tpl)
    // A full value of 130 over a plain 100 leaves 30 here; a type missing from the plain ones
    // counts in full.
    const added = AttrTool.attrDic2Arr(all).map(({ type, value }) => ({ type, value: value - (base[type] ?? 0) }))
    this.arttList.datas = AttrTool.attrDic2Arr(base)
    this.strengthenList.datas = added.filter(({ value }) => value > 0)
    // The first entry of none belongs to arttList, the second to strengthenList.
    for (const [index, list] of [this.arttList, this.strengthenList].entries())
      this.none[index]!.active = !list.datas.length
  }
}
