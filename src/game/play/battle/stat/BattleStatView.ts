/*
 * Shows the figures of both sides for one battle record or for several, with a tab for each. The
 * lists reports and uids run side by side: the same index means the same tab. Choosing a tab shows
 * its record if it is held and otherwise requests it; the answer comes back as a message, and take
 * stores it and shows it if its tab is still chosen.
 */
import type { Label, Node } from '#engine'
import { MsgCliBattle, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { BattleRecord } from '../record'
import { BattleStatMan } from './BattleStatMan'
import type { TeamStatCell } from './cells'
import { getTeamData } from './teamStats'

export interface BattleStatArgs {
  play: BattleRecord
  /** Of a stage that several teams fought, one after the other. */
  reports?: readonly BattleRecord[] | null
  /** Where the records come from: texts are replays of the game server, numbers those of the shared service. */
  uids?: readonly (string | number)[] | null
}

export class BattleStatView extends UIView<BattleStatArgs> {
  labRound!: Label
  teams!: TeamStatCell[]
  tab!: Tab
  btnShare!: Node
  btnReplay!: Node
  private play: BattleRecord | null = null
  private reports: (BattleRecord | undefined)[] = []
  private uids: readonly (string | number)[] = []
  /**
   * Belongs to the record on show, not to the chosen tab: while a requested record is on its way,
   * this still names the one before it.
   */
  private id: string | number | undefined

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.showTab, this)
  }

  override onOpen({ play, reports, uids }: BattleStatArgs): void {
    // A copy, because take writes arriving records into it and the caller's list must not change.
    this.reports = reports ? [...reports] : [play]
    this.uids = uids ?? []
    this.id = this.uids[0]
    this.btnShare.active = false
    this.btnReplay.active = !!this.id
    // The ids decide where there are any, since the records may still be missing: one play with
    // three uids makes three tabs but only one held report.
    const count = uids ? uids.length : this.reports.length
    this.tab.node.active = count > 1
    this.tab.activeCell(2, count > 2)
    this.tab.superSelect(0)
    // The play itself steps in when reports is an empty list.
    this.show(this.reports[0] ?? play)
  }

  override onClose(): void {
    this.play = null
    this.reports = []
    this.uids = []
    this.id = undefined
  }

  private show(play: BattleRecord): void {
    this.play = play
    // A round that is missing or 0 gives way to the number of rounds recorded.
    this.labRound.string = LangTool.getStr('回合数:{s0}', [play.round || play.rounds.length])
    this.teams[0]!.data = getTeamData(play, 1)
    this.teams[1]!.data = getTeamData(play, 2)
  }

  private showTab(index: number): void {
    const held = this.reports[index]
    const id = this.uids[index]
    if (held) {
      this.id = id
      // Until the answer arrives, the window goes on showing the former record.
      this.show(held)
    } else if (typeof id === 'number') BattleStatMan.getIns().getHttpStat(id)
    else if (id) Game.msg.sendSrv(MsgSrvBattle.BattleReportReq, { replayUid: id })
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvBattle.BattleReportRec]: ({ play }) => this.take(play, play.uid),
      [MsgCliBattle.HttpStatisticsRec]: ({ play, id }) => this.take(play, id),
    }
  }

  private replay(): void {
    // Without an id the record's own uid serves; without either, the window only closes.
    const id = this.id || this.play?.uid
    if (id) Game.play.video.playVideo(id)
    this.emitClose()
  }

  private take(play: BattleRecord, id: string | number): void {
    // Answers to requests from elsewhere arrive here too and are dropped. The comparison is
    // strict, so the text '7' doesn't match the number 7.
    const index = this.uids.indexOf(id)
    if (index < 0) return
    this.reports[index] = play
    // The record is held by now, so showTab draws it and sends no second request. For a tab that
    // was left meanwhile it is only stored.
    if (index === this.tab.selectIndex) this.showTab(index)
  }

  override getActions(): ClickActions {
    return [[this.btnReplay, () => this.replay()]]
  }
}
