/*
 * Shows one milestone: who reached it first recorded, when, what it gives, and whether the player
 * can claim it. RankPrizeView builds the rows and marks a claim once the server confirms it. A
 * touch here only sends the request.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { MilestoneRow } from '#game/base/data/rank/rows'
import { MsgSrvRank } from '#game/base/msg/MsgDef'
import { milestonesOf } from '#game/base/rules/milestones'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '#game/play/player/PlayerHeadCell'
import type { Achiever } from './messages'

export interface Milestone {
  rankId: number
  tpl: MilestoneRow
  /** The player has claimed it. */
  get: boolean
  /** Absent until somebody has reached it. */
  record?: { record?: Achiever }
}

const FIRST_LOOK = { tid: 1001 }

export class RankPrizeCell extends ListCell<Milestone> {
  labTitle!: Label
  labName!: Label
  labTime!: Label
  playerHead!: PlayerHeadCell
  rwd!: Node
  first!: Node
  /** Not reached yet. */
  wdc!: Node
  /** Claimed. */
  ylq!: Node
  btnGet!: Node

  onLoad(): void {
    this.btnGet.on(TouchType.End, () => {
      const { rankId, tpl } = this.data
      // Nothing changes on the cell yet; the button goes away when the view redraws after the
      // answer.
      Game.msg.sendSrv(MsgSrvRank.RankRewardReceiveReq, { rankId, rewardId: tpl.id })
    })
  }

  override updateData(): void {
    const { rankId, tpl, get, record } = this.data
    const achiever = record?.record
    // The second part of the milestone entry is the text that takes the level. The list must have
    // such an entry, which holds for rows from RankPrizeView, since it makes none without a table.
    this.labTitle.string = LangTool.getStr(milestonesOf(rankId)![1], [tpl.level])
    this.labName.string = achiever?.name ?? '虚位以待'
    this.labTime.string = achiever
      ? LangTool.getStr('{s0}达成', [TimeTool.getTimeStmapStr(achiever.time, '[YY].[MM].[DD]')])
      : ''
    // The head cell expects a player with a base, so the achiever is wrapped in one, with a fixed
    // look where icon or frame is absent.
    this.playerHead.data = achiever
      ? {
          base: { ...achiever, headIcon: achiever.headIcon ?? FIRST_LOOK, headFrame: achiever.headFrame ?? FIRST_LOOK },
        }
      : {}
    this.playerHead.hideLv = !achiever
    this.first.active = !!achiever
    // Just one of the three is active: not reached shows wdc, reached and claimed shows ylq,
    // reached and unclaimed shows the button.
    this.wdc.active = !achiever
    this.ylq.active = !!achiever && get
    this.btnGet.active = !!achiever && !get
    // Only the first item of the reward is shown, and an empty reward adds no grid.
    const [item] = ItemTool.splitStr2Arr(tpl.reward)
    if (item) GridTool.addItemGrid(item, this.rwd)
  }
}
