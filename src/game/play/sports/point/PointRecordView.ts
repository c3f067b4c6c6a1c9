/*
 * Shows either the player's own fights or a season shared by somebody else in one window. The
 * argument of onOpen decides: whatever summaryOf can read as a season is shown alone, and anything
 * else brings up the player's own record. That one is drawn from stored data at once and again
 * when the server's list arrives. The summary has the same shape in both cases, so sharing sends
 * what another player's window can read back.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgSrvBattle, MsgSrvPoint } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { BattleStatMan } from '../../battle/stat/BattleStatMan'
import { ChatContentTool } from '../../chat/ChatContentTool'
import { HCChooseShowChannelMan } from '../../heroCall/CallResult/share/HCChooseShowChannelMan'
import type { PlayerHeadCell } from '../../player/PlayerHeadCell'
import type { PointFight } from '../messages'

/** A season in short, as players share it. */
interface Summary {
  name: string
  rank: number
  points: number
  fights: number
  wins: number
}

export class PointRecordCell extends ListCell<PointFight> {
  head!: PlayerHeadCell
  labName!: Label
  labTime!: Label
  labWin!: Label
  labLost!: Label
  btnStat!: Node
  btnPlay!: Node

  onLoad(): void {
    // Bound once, but the data is read at the touch, so a cell that has been given another fight
    // acts on that one.
    this.btnStat.on(TouchType.End, () => BattleStatMan.getIns().openById(this.data.replayUid))
    this.btnPlay.on(TouchType.End, () => Game.msg.sendSrv(MsgSrvBattle.VideoReq, { replayUid: this.data.replayUid }))
  }

  override updateData(): void {
    const { base, win, add, time } = this.data
    this.head.data = { base }
    this.labName.string = base.name
    this.labTime.string = TimeTool.getTimeStmapStr(time, '[MM]-[DD] [hh]:[mm]')
    this.labWin.string = win ? LangTool.getStr('胜 +{s0}', [add]) : ''
    // A win gets its plus sign from the text, while a loss prints the number as it comes: 12 reads
    // '胜 +12' and -12 reads '负 -12'. The label of the other outcome is emptied, or a reused cell
    // would show both.
    this.labLost.string = win ? '' : LangTool.getStr('负 {s0}', [add])
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}

/** What comes out of the chat may be anything. */
function summaryOf(shared: unknown): Summary | null {
  // typeof null is also 'object', so null needs its own test. The null returned here means that
  // the player's own fights are to be shown.
  if (typeof shared !== 'object' || !shared) return null
  const { name, ...numbers } = shared as Record<string, unknown>
  // Missing or unreadable numbers become 0: '12' gives 12, 'abc' gives NaN and so 0. An empty
  // object therefore still counts as a season, with zeros throughout.
  const [rank, points, fights, wins] = ['rank', 'points', 'fights', 'wins'].map(key => Number(numbers[key]) || 0)
  return { name: String(name ?? ''), rank: rank!, points: points!, fights: fights!, wins: wins! }
}

export class PointRecordView extends UIView<unknown> {
  labTitle!: Label
  labSummary!: Label
  /** The player's own fights. */
  own!: Node
  list!: List<PointFight>
  none!: Node
  btnShare!: Node
  btnClose!: Node
  /**
   * Null while the player's own fights are shown; onOpen sets it anew each time.
   */
  private shared: Summary | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvPoint.RecordDataRep]: ({ list }) => {
        Game.data.SportsData.Point.records = list
        // The list is stored in any case but drawn just for an open window in its own mode, so a
        // late reply can't overwrite somebody's shared season.
        if (this.opened && !this.shared) this.showOwn()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnShare, () => this.share()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(shared: unknown): void {
    this.shared = summaryOf(shared)
    this.own.active = !this.shared
    if (this.shared) {
      this.showSummary(this.shared)
      return
    }
    // Draws the stored records first, so the window isn't blank while the request is under way.
    this.showOwn()
    Game.msg.sendSrv(MsgSrvPoint.RecordDataReq)
  }

  /**
   * Built anew at each reading, so it follows the current data.
   */
  private get mine(): Summary {
    const { rank, points, seasonChallengeTimes: fights, wins } = Game.data.SportsData.Point.data
    return { name: Game.data.player.name, rank, points, fights, wins }
  }

  private showOwn(): void {
    const { records } = Game.data.SportsData.Point
    this.showSummary(this.mine)
    this.list.datas = records
    // The notice for an empty list depends on the records alone, not on the number of fights in
    // the summary.
    this.none.active = !records.length
  }

  private showSummary({ name, rank, points, fights, wins }: Summary): void {
    this.labTitle.string = LangTool.getStr('{s0}的战绩', [name])
    // Rank 0, before the first fight, shows as '--'.
    this.labSummary.string = LangTool.getStr('本季第{s0}名  积分{s1}  {s2}战{s3}胜', [
      rank || '--',
      points,
      fights,
      wins,
    ])
  }

  private share(): void {
    // The summary is read when a channel is chosen, not when the chooser opens, and is that of the
    // player.
    const onChoose = (channel: number) => ChatContentTool.shareWarResult(this.mine, channel)
    HCChooseShowChannelMan.getIns().open({ onChoose, title: '分享战绩' })
  }
}
