import { type Node, type RichText, TouchType } from '#engine'
import type { LarderRewardRow } from '#game/base/data/wild/larderRows'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

export interface LarderTier {
  tpl: LarderRewardRow
  /** The highest floor that the player passed. */
  floor: number
  /** Claimed. */
  isYes: boolean
}

/** What is paid once for a height. */
export class LarderRewardCell extends ListCell<LarderTier> {
  labFloor!: RichText
  rewards!: FullList<CellItem | null>
  btnGet!: Node
  got!: Node
  notYet!: Node

  onLoad(): void {
    this.btnGet.on(TouchType.End, () => Game.msg.sendSrv(MsgSrvWild.LarderGetTierBonusesReq, { tid: this.data.tpl.id }))
  }

  override updateData(): void {
    const { tpl, floor, isYes } = this.data
    const reached = floor >= tpl.layer
    const color = isYes || reached ? '#39A248' : '#A23948'
    this.labFloor.string = `通关层数(<color=${color}>${floor}</color>/${tpl.layer})`
    this.rewards.datas = ItemTool.splitStr2Arr(tpl.reward)
    this.got.active = isYes
    this.btnGet.active = !isYes && reached
    this.notYet.active = !isYes && !reached
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
