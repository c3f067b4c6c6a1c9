/*
 * Lists the stages of a serial pack with the state of each, and asks the server for the reward on
 * a press of the button. Opening the tip and the bag's update message both lead to showStages,
 * which works out all states again from the template rows, the player's level and the claim stored
 * for this pack's uid.
 */
import type { PropData } from '#game/base/data/bag/items'
import type { SerialStageRow } from '#game/base/data/bag/rows'
import { MsgCliBag, MsgSrvBag } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { StageState, stageState } from '#game/base/rules/packs'
import type { FoldList } from '#game/base/ui/comp/FoldList'
import { FoldListData } from '#game/base/ui/comp/FoldListData'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { ItemTipView } from '../ItemTipView'
import { stagesOf } from '../serialPack'
import type { PropTipParam } from './PropTipMan'

const HEIGHT = { folded: 56, unfolded: 190 }

export class PackStage extends FoldListData<{ tpl: SerialStageRow; state: StageState }> {
  override getSize(): number {
    return this.fold ? HEIGHT.folded : HEIGHT.unfolded
  }
}

/** The pack that opens again as the leader rises, stage by stage. */
export class PropTip103411View extends ItemTipView<PropTipParam> {
  declare protected item: PropData
  list!: FoldList<PackStage>
  btnGet!: ScaleBtn

  override getHandlers(): MsgHandlers {
    return { [MsgCliBag.LianKaiLiBaoUpdate]: () => this.showStages() }
  }

  override getActions(): ClickActions {
    // Whether anything is paid out is the server's decision.
    return [[this.btnGet, () => Game.msg.sendSrv(MsgSrvBag.LianKaiLiBaoGetReq, { itemUid: this.item.uid! })]]
  }

  override onOpen({ propData }: PropTipParam): void {
    this.showItem(propData)
    // The button starts disabled because showStages returns early while the bag has no pack data;
    // the update message runs it again later.
    this.btnGet.disabled = true
    this.showStages()
  }

  private showStages(): void {
    const { lianKaiLiBao } = Game.data.bag
    if (!lianKaiLiBao) return
    const claimed = lianKaiLiBao.packs[this.item.uid!]?.tid
    const stages = stagesOf(this.item.tid).map(
      tpl => new PackStage({ tpl, state: stageState(tpl, Game.data.player.level, claimed) }),
    )
    this.btnGet.disabled = !stages.some(({ data }) => data.state === StageState.Claimable)
    this.list.datas = stages
    // Opens the first stage not yet claimed: with claimed, claimed, claimable that is index 2.
    // When all are claimed, findIndex gives -1 and the last stage opens. The entries are new at
    // each call, so this must follow the new list.
    const next = stages.findIndex(({ data }) => data.state !== StageState.Claimed)
    this.list.unFold(next < 0 ? stages.length - 1 : next)
  }
}
