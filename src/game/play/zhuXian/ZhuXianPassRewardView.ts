/*
 * Keeps a list of unclaimed pass rewards up to date. It is built on opening and again whenever the
 * reward status changes, so a claimed entry drops out.
 */
import type { Node } from '#engine'
import { MsgCliZhuXian } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { PassReward } from './ZhuXianPassRewardCell'

/** All pass rewards that wait to be claimed or reached. */
export class ZhuXianPassRewardView extends UIView {
  list!: List<PassReward>
  /** Stands there when all is claimed. */
  empty!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgCliZhuXian.PassRewardStatusChange]: () => this.refresh() }
  }

  override onOpen(): void {
    this.refresh()
    // Only opening scrolls to the top; a refresh doesn't ask for it.
    this.list.scrollTo(0)
  }

  private refresh(): void {
    const left = Game.tpl
      .getInfo(TplType.ZhuXian)
      .filter(({ id, extraRwd }) => extraRwd && !Game.data.zhuXian.isPassRewardGot(id))
    this.empty.active = !left.length
    // preTpl is the previous unclaimed reward, not the previous stage; the first entry gets
    // undefined.
    this.list.datas = left.map((tpl, index) => ({ tpl, preTpl: left[index - 1] }))
    this.list.appearCell(0.1)
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }
}
