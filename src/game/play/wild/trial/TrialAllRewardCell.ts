import { type Label, type Node, TouchType } from '#engine'
import type { TrialAllWaveRow } from '#game/base/data/wild/trialRows'
import { WildTrialRewardType } from '#game/base/data/wild/WildTrialData'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { Cell } from '#game/base/ui/comp/Cell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

export interface TrialWavePrize {
  tpl: TrialAllWaveRow
  rec: WildTrialRewardType
  /** The bout. */
  num: number
}

/** What a wave brings, once. */
export class TrialAllRewardCell extends Cell<TrialWavePrize> {
  ctn!: Node
  name1!: Label
  mask!: Node

  onLoad(): void {
    this.node.on(TouchType.End, () => {
      if (this.data?.rec === WildTrialRewardType.CanRec) this.onLq()
    })
  }

  override updateData(): void {
    const { tpl, rec } = this.data
    const { CanRec, HasRec } = WildTrialRewardType
    const [item] = ItemTool.splitStr2Arr(tpl.reward)
    if (item) {
      const grid = GridTool.addItemGrid(item, this.ctn)
      grid.clickEnabled = rec !== CanRec
      grid.showRwdEffect = rec === CanRec
    }
    this.name1.string = rec === CanRec ? '可领取' : rec === HasRec ? '已领取' : `第${tpl.monsterWave}波`
    this.name1.node.color = rec === CanRec ? '#3DFF49' : '#F4F4F4'
    this.mask.active = rec === HasRec
  }

  private onLq(): void {
    const { tpl, num: round } = this.data
    MusicTool.playSound(soundType.btn_base)
    Game.msg.sendSrv(MsgSrvWild.TrialAllRewardReq, { camp: tpl.comp, round, level: tpl.monsterWave })
  }
}
