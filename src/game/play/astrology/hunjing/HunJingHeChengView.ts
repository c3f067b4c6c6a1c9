/*
 * Lists the exchange offers of one camp at a time. Opening selects the first tab anew, and the
 * tab's change event builds the list. After a successful reply the reward is shown, the list is
 * built again and the dots are told to update.
 */
import type { Node } from '#engine'
import { MsgSrvAstrology } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { Exchange } from './HunJingHeChengCell'

/** By tab: light, dark. */
const camps = [5, 6]

/** Turns props that stand in for heroes into better ones. */
export class HunJingHeChengView extends UIView {
  list!: List<Exchange>
  close!: Node
  tab!: Tab

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvAstrology.HunJingHeChengRec]: body => {
        Game.play.notice.showReward(body)
        // The rebuild drops the old choices, whose props may be gone after the exchange.
        this.build(this.tab.selectIndex)
        Game.msg.sendCli(MsgSrvAstrology.AstrologyUpdateDot)
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.build, this)
  }

  override onOpen(): void {
    this.tab.selectAnew(0)
  }

  private build(index: number): void {
    // A negative index has no camp to look up.
    if (index < 0) return
    const rows = Game.tpl.getInfo(TplType.AstrologyHunJing, null, { camp: camps[index]! })
    // Each offer starts with an empty choice, so changing tabs clears what was chosen. Index 1
    // lists camp 6.
    this.list.datas = rows.map(tpl => ({ selectedList: [], tpl }))
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }
}
