/*
 * Draws one recommended set for a given hero: the first row supplies the title, text and large
 * icon, the following rows fill the smaller slots, and the attributes of all rows are merged into
 * one list. The small pieces are made up for display, fitted to the hero.
 */
import type { Label, Node, RichText } from '#engine'
import type { FurnitureRecord } from '#game/base/data/bag/records'
import type { HeroRow } from '#game/base/data/rows/heroes'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool, type Shown } from '#game/base/util/grid/GridTool'
import { type Attr, type AttrDic, AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface FurnitureSet {
  hero: HeroRow
  /**
   * The order counts, as the first row is the main piece. There must be at least one row.
   */
  FurList: readonly TplRow<typeof TplType.FurRec>[]
}

/** A set of furniture: its main piece, the others, and what they give together. */
export class FurRecCell extends ListCell<FurnitureSet> {
  labTitle!: Label
  labHeroes!: RichText
  icon!: NativeImg
  imgCamp!: NativeImg
  imgJob!: NativeImg
  imgHead!: NativeImg
  others!: Node[]
  attrList!: FullList<Attr>

  override updateData(): void {
    const { hero, FurList } = this.data
    const [first] = FurList
    this.labTitle.string = LangTool.getStr(first!.rec)
    this.labHeroes.string = LangTool.getStr(first!.hero)
    this.icon.url = `img/icon/jj${Game.tpl.getInfo(TplType.Furniture, first!.FurId)!.icon}`
    this.imgCamp.url = `img/base/atlas/camp${hero.camp}`
    this.imgJob.url = `img/base/atlas/job${hero.job}`
    this.imgHead.url = `img/icon/head${hero.icon}`
    this.others.forEach((ctn, index) => {
      // Row 0 is the main piece, so slot 0 takes row 1. A set of four rows fills slots 0 to 2 and
      // hides the rest.
      const row = FurList[index + 1]
      ctn.active = !!row
      if (row) GridTool.addItemGrid(pieceFor(hero, row.FurId), ctn)
    })
    // Starts empty on each update, or a reused cell would add to the sums of its former set.
    const attrs: AttrDic = {}
    for (const { att1, att2, att3 } of FurList)
      for (const text of [att1, att2, att3]) AttrTool.mergeStr2Dic(attrs, text)
    this.attrList.datas = AttrTool.attrDic2Arr(attrs)
  }
}

/** As it would be if it were made for that hero. */
function pieceFor({ protoId, camp, job }: HeroRow, tid: number): Shown {
  // Not a piece from the bag: level 0, with camp, job and hero taken from the hero shown.
  const piece: FurnitureRecord & { type: number } = {
    type: ItemType.Furniture,
    tid,
    num: 1,
    level: 0,
    camp,
    job,
    heroProtoId: protoId,
  }
  return piece
}
