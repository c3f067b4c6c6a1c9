/*
 * Shows the ways to donate, the donations left today and the chests along a progress bar.
 * `refresh` derives all of it from the guild data and the tables, and runs at opening and after
 * each message about donations, the guild or the bag. Touching a chest either asks the server for
 * it or shows its prizes; its new state comes with a later refresh.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgCliBag, MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { donationsLeft } from './GuildDonateCell'
import { GuildLogMan } from './GuildLogMan'

/** What members give to the guild, and the chests that the day's work fills for all. */
export class GuildBuildView extends UIView {
  list!: FullList<TplRow<typeof TplType.GuildDonate>>
  labTimes!: Label
  labActive!: Label
  progress!: ProgressBar
  /**
   * In the order of the chest table: box 0 belongs to row 0, and so on.
   */
  boxes!: BoxPrize[]
  /** What is in a chest. */
  tip!: Node
  prizes!: FullList<CellItem | null>
  btnLog!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    return {
      [MsgCliGuild.UpdateMyDonate]: refresh,
      [MsgCliGuild.UpdateGuildData]: refresh,
      [MsgCliGuild.UpdateBasic]: refresh,
      [MsgCliBag.ItemChangeNum]: refresh,
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnLog, () => GuildLogMan.getIns().open()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onInit(): void {
    for (const [index, box] of this.boxes.entries()) box.node.on(TouchType.End, () => this.touchBox(index))
  }

  override onOpen(): void {
    this.tip.active = false
    this.refresh()
  }

  /** What can't be opened now shows what is in it. */
  private touchBox(index: number): void {
    const box = this.boxes[index]!
    const { id, rwd } = Game.tpl.getInfo(TplType.GuildDonateActiveRwd)[index]!
    // State 1 is a chest that can be opened; 0 is still locked and 2 is already taken. Touching
    // one that can be opened also hides a tip left from another.
    this.tip.active = box.state !== 1
    if (box.state === 1) return void Game.msg.sendSrv(MsgSrvGuild.GetBuildChestReq, { boxId: id })
    this.prizes.datas = ItemTool.splitStr2Arr(rwd as string)
    this.tip.x = box.node.parent!.x
  }

  private refresh(): void {
    const { basic, myGuildData } = Game.data.guild
    const boxActive = basic?.boxActive ?? 0
    this.labTimes.string = `今日还可捐献${donationsLeft()}次`
    this.labActive.string = `${boxActive}`
    this.list.datas = Game.tpl.getInfo(TplType.GuildDonate)
    const chests = Game.tpl.getInfo(TplType.GuildDonateActiveRwd)
    // The last chest's need is the full bar: with 40 reached of 100, progress is 0.4. An empty
    // table divides by 1.
    this.progress.progress = boxActive / (chests.at(-1)?.active ?? 1)
    for (const [index, { id, active }] of chests.entries()) {
      const box = this.boxes[index]
      // Taken is tested first, or a taken chest would look ready again. A chest that needs 60
      // turns to 1 at exactly 60. Rows beyond the last box are passed over.
      if (box) box.state = myGuildData.checkBuildChestGot(id) ? 2 : boxActive >= active ? 1 : 0
    }
  }
}
