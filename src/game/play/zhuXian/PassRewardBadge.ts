/*
 * Shows one pass reward and acts on a touch. checkPassRwdDot() chooses the reward, draws it and
 * remembers its stage if it can be claimed. touch() relies on that memory and does not look at the
 * progress again, so the check has to run after each change in stages or claims.
 */
import type { Node, RichText } from '#engine'
import type { ZhuXianRow } from '#game/base/data/zhuXian/rows'
import { MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ZhuXianPassRewardMan } from '#game/play/zhuXian/ZhuXianPassRewardMan'
import { passedStage, passRewardsLeft } from './stages'

const CLAIMABLE = '<outline color=#2d2d2d width=3><color=#2cff6d>{s0}</color></outline>'
const AHEAD =
  '<color=#2cff6d><outline color=#2d2d2d width=3>{s0}</outline></color><outline color=#2d2d2d width=3>关后可领取</outline>'

/** The pass reward that the player can take now, or the next one on the road. */
export class PassRewardBadge {
  /** The stage whose reward waits; 0 for none. */
  private claimable = 0

  constructor(
    private readonly ctn: Node,
    private readonly label: RichText,
  ) {}

  checkPassRwdDot(): void {
    const passed = passedStage()
    const left = passRewardsLeft()
    // Takes the first reward within reach: with 12 stages passed and rewards left at 10 and 20, it
    // is the one at 10.
    const ready = left.find(({ id }) => id <= passed)
    this.claimable = ready?.id ?? 0
    // With nothing to claim, the first one left is shown. If that is stage 20 and 12 are passed,
    // the label says 8 more.
    const shown = ready ?? left[0]
    this.showItem(shown)
    if (ready) this.label.string = LangTool.getStr(CLAIMABLE, ['可领取'])
    else if (shown) this.label.string = LangTool.getStr(AHEAD, [shown.id - passed])
    else this.label.string = '<color=#ffffff>已领完</color>'
  }

  private showItem(row: ZhuXianRow | undefined): void {
    // Only the first item of a reward is shown, even if it holds several.
    const [first] = row ? ItemTool.toDatas(row.extraRwd!) : []
    if (!first) {
      // Takes away the icon of an earlier reward when none is left.
      GridTool.removeGrid(this.ctn)
      return
    }
    const grid = GridTool.addItemGrid(first, this.ctn)
    // The icon takes no touches itself and leaves them to the badge.
    grid.touchEnabled = false
    grid.showRwdEffect = true
  }

  touch(): void {
    // The request is only sent for a remembered stage; 0 opens the window with the rewards
    // instead. The memory is not cleared here, but by the next check.
    if (this.claimable) Game.msg.sendSrv(MsgSrvZhuXian.AdventurePassRewardReq, { id: this.claimable })
    else ZhuXianPassRewardMan.getIns().open()
  }
}
