/*
 * Shows one cost of forging or raising a vehicle: picture, stars, level, and the amount owned
 * against the amount needed. A press shrinks the cell until it ends or is cancelled.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { VehicleData } from '#game/base/data/bag/items'
import { scaleTo } from '#game/base/ui/comp/buttonLook'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { colorBy, ownedOf, share } from '#game/base/util/cell/costs'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import type { VehicleCost } from './starPrice'

/**
 * A type that is not listed here gets neither icon nor frame.
 */
const pictures: Readonly<Record<number, string>> = {
  [ItemType.Wealth]: 'img/icon/item',
  [ItemType.Prop]: 'img/icon/item',
  [ItemType.Spirit]: 'img/icon/head',
  [ItemType.Vehicle]: 'img/icon/item',
}

/** One thing that a vehicle takes: a material, or another vehicle. */
export class MasterVehicleForgeCostCell extends ListCell<VehicleCost> {
  ctn!: Node
  frame!: NativeImg
  icon!: NativeImg
  stars!: Node[]
  labLevel!: Label
  labNum!: Label

  onLoad(): void {
    const { ctn } = this
    ctn.on(TouchType.Start, () => scaleTo(ctn, 0.9))
    for (const end of [TouchType.End, TouchType.Cancel]) ctn.on(end, () => scaleTo(ctn, 1.1, 1))
    ctn.on(TouchType.End, () => {
      // Only props open their details; a tap on another type just plays the scaling.
      if (this.data.item.type === ItemType.Prop) ItemTool.itemClick(ItemTool.getData(this.data.item))
    })
  }

  override updateData(): void {
    const { item, raised, rt, showCost = true } = this.data
    const { type, num = 1 } = item
    const { tpl } = ItemTool.getData(item)
    const folder = pictures[type]
    this.icon.url = folder ? `${folder}${tpl.icon}` : ''
    this.frame.url = folder ? `img/base/atlas/grid/item_grid${tpl.quality}` : ''
    // Other types count as star 0, which hides every star node; star 2 shows nodes 0 and 1.
    const star = type === ItemType.Vehicle ? (tpl as VehicleData['tpl']).star : 0
    this.stars.forEach((node, i) => void (node.active = i < star))
    // A level can speak for one vehicle only, so it is read just when a single one is needed and
    // rt is there.
    const level = num === 1 && rt?.[0] ? (rt[1][0]?.level ?? 0) : 0
    this.labLevel.node.active = level > 0
    this.labLevel.string = `+${level}`
    // An entry marked raised counts as one owned; otherwise rt[2] wins over ownedOf. With num 2
    // and rt[2] 1, colorBy gets false.
    const owned = raised ? 1 : rt ? rt[2] : ownedOf(item)
    this.labNum.string = type === ItemType.Wealth ? StrTool.num2Str(num) : share(owned, num)
    this.labNum.node.active = showCost
    colorBy(this.labNum, owned >= num)
  }
}
