/*
 * Shows the prizes for places of the ranking whose function id it is opened with. The id chooses
 * the table, the note and whether the tip is visible. For the all mode, the age of the server also
 * matters, since young servers have their own prizes.
 */
import type { Label, Node } from '#engine'
import type { PlacePrizeRow } from '#game/base/data/wild/trialRows'
import { WildTrialType } from '#game/base/data/wild/WildTrialData'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

const TEMPLE_NOTE = 700451
/** Days for which a server counts as young. */
const YOUNG = 30

/** What places are worth, in the trials and in the element temple. */
export class TrialRankRewardView extends UIView<number> {
  /** How long the prizes stay as they are. */
  tip!: Node
  day!: Label
  tip1!: Label
  list!: List<PlacePrizeRow>
  close!: Node

  override onOpen(funcId: number): void {
    const { openDay } = Game.data.server
    const young = openDay <= YOUNG
    // The element temple does not show the tip, and the all mode shows it only on a young server.
    this.tip.active = funcId !== FuncId.ElementTemple && (funcId !== WildTrialType.All || young)
    // Days left, today included: 30 on day 1, and 1 on day 30.
    this.day.string = String(YOUNG + 1 - openDay)
    // In the all mode the note is numbered 2 while the tip is shown, and 1 once the tip is gone.
    if (funcId === FuncId.ElementTemple) this.tip1.string = LangTool.getStr(TEMPLE_NOTE)
    else this.tip1.string = `${young ? 2 : 1}.奖励会在副本变更时,通过邮件发放`
    // Rows are asked for with minDay 1 on a young server and with minDay 31 afterwards.
    this.list.datas = this.prizes(funcId, young ? 1 : YOUNG + 1)
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private prizes(funcId: number, minDay: number): readonly PlacePrizeRow[] {
    if (funcId === FuncId.ElementTemple) return Game.tpl.getInfo(TplType.ElementTempleRankReward)
    // Other ids have no table here and get an empty list.
    if (funcId !== WildTrialType.All) return []
    return Game.tpl.getInfo(TplType.TrialRankReward, null, { comp: Game.data.wildTrialData.openCopy, minDay })
  }

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }
}
