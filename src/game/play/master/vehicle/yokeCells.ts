/*
 * Draws the collection of vehicles in two levels: one cell names a quality and hands its entries
 * to a list, and the other draws a single entry. An entry is an owned vehicle or a bare table row;
 * rowOfLine gives the row of either, and the instanceof check decides on what depends on owning
 * it.
 */
import type { Label } from '#engine'
import { VehicleData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { type LineEntry, type QualityEntry, rowOfLine } from './collection'

/** The vehicles of one quality. */
export class MasterVehicleYokeCell1 extends ListCell<QualityEntry> {
  vQName!: Label
  list!: FullList<LineEntry>

  override updateData(): void {
    const { qDatas } = this.data
    // The first entry stands for the whole quality; it exists because collection makes a group
    // only together with an entry.
    const shown = Game.tpl.getInfo(TplType.VehicleShow, rowOfLine(qDatas[0]!).protoId)
    if (shown) this.vQName.string = `【${LangTool.getStr(shown.qName)}】`
    this.list.datas = qDatas
  }
}

const STARS = 5
/** The picture of the first five stars. */
const FIRST_LOOK = 4

/** One line of vehicles. */
export class MasterVehicleYokeCell2 extends ListCell<LineEntry> {
  iconNI!: NativeImg
  labState!: Label
  levleL!: Label
  stars!: NativeImg[]
  vNameL!: Label

  override updateData(): void {
    const { data } = this
    const { icon, protoId, star, name } = rowOfLine(data)
    const owned = data instanceof VehicleData
    const blueprint = Game.tpl.getInfo(TplType.VehicleForge, protoId)
    const ready = !!blueprint && ItemTool.checkEnough(blueprint.cost)
    this.iconNI.url = `img/icon/zj${icon}`
    UITool.setNodeGray(this.iconNI.node, !owned)
    this.labState.string = owned ? '已拥有' : ready ? '可打造' : '未拥有'
    const level = owned ? data.level : 0
    this.levleL.node.active = level > 0
    this.levleL.string = `+${level}`
    // Stars go in rounds of five: star 7 lights (6 % 5) + 1 = 2 images with look 1 + 4 = 5, while
    // star 5 still lights all five with look 4.
    const lit = ((star - 1) % STARS) + 1
    const look = Math.floor((star - 1) / STARS) + FIRST_LOOK
    this.stars.forEach((image, i) => {
      image.node.active = i < lit
      image.url = `img/base/atlas/hero/star${look}`
    })
    this.vNameL.string = LangTool.getStr(name)
  }
}
