/*
 * Draws one row of the replay hall and turns its touches into requests. The list hands it an
 * entry; updateData splits that entry between the labels and the two team cells, and what a touch
 * asks for is built from the same entry. Apart from the share window and the battle statistics, a
 * touch only sends a message: the counts, marks and likes change when the replies reach VideoView,
 * which then redraws the cells.
 */
import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import { MsgSrvBattle, MsgSrvVideo } from '#game/base/msg/MsgDef'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { BattleStatMan } from '../battle/stat/BattleStatMan'
import type { ReplayEntry } from './messages'
import { HERO_CLICK } from './VideoHeroCell'
import { VideoShareMan } from './VideoShareMan'
import type { VideoTeamCell } from './VideoTeamCell'
import { VideoTool } from './VideoTool'

/** A victory in no more rounds than these deserves a badge. */
const QUICK_ROUNDS = 4
/**
 * The key under which the limit of likes is looked up among the globals, not the limit itself.
 */
const ADMIRED_MOST = 444

/** One replay of the hall. */
export class VideoCell extends ListCell<ReplayEntry> {
  teams!: VideoTeamCell[]
  labSource!: Label
  labDate!: Label
  labRound!: Label
  labPlayed!: Label
  labShared!: Label
  labAdmired!: Label
  btnShare!: Node
  btnStat!: Node
  btnCollect!: Node
  btnAdmire!: ScaleBtn
  btnPlay!: Node
  imgCollect!: NativeImg
  labCollect!: Label
  imgAdmire!: NativeImg
  dotAdmire!: Node

  onLoad(): void {
    for (const button of [this.btnShare, this.btnStat, this.btnCollect, this.btnAdmire.node, this.btnPlay])
      button.on(TouchType.End, this.onClick, this)
    // The first team is side 1 and the second side 2, the numbering that the winner of a replay
    // uses as well.
    for (const [index, { node }] of this.teams.entries())
      node.on(HERO_CLICK, (pos: number) => this.askHero(index === 0 ? 1 : 2, pos))
  }

  /** What every request about this replay names. */
  private get replay() {
    // The entry's group is filled in by VideoView before the list shows it; 0 stands in when it
    // was not.
    return { group: this.data.group ?? 0, replayUid: this.data.replayProfile.replayUid }
  }

  override updateData(): void {
    const { replayProfile, playedTimes, sharedTimes, admiredTimes, collect } = this.data
    const { winner, round, roundMax, story, createDate } = replayProfile
    for (const [index, team] of this.teams.entries()) {
      const side = index === 0 ? replayProfile.side1 : replayProfile.side2
      // Written into the entry itself and before the team cell gets the side, since that cell
      // reads it while drawing. With winner 2, the team at index 1 has won.
      side.win = winner === index + 1
      team.data = side
      team.badge.active = side.win && round <= QUICK_ROUNDS
    }
    this.labPlayed.string = String(playedTimes)
    this.labShared.string = String(sharedTimes)
    this.labAdmired.string = String(admiredTimes)
    this.labRound.string = `${round}/${roundMax}`
    this.labSource.string = VideoTool.getVideoSrc(story)
    this.labDate.string = TimeTool.getTimeStmapStr(createDate, '[YY]-[MM]-[DD] [hh]:[mm]')
    this.labCollect.string = collect ? '取消收藏' : '收藏'
    this.imgCollect.url = `img/video/atlas/shoucang${collect ? '2' : ''}`
    this.updateAdmire()
  }

  /**
   * A replay already liked locks the button. The dot invites a like only while fewer uids are
   * listed than the limit allows, so at a limit of 5 it shows with 4 likes given and not with 5.
   */
  private updateAdmire(): void {
    const { video } = Game.data
    const admired = video.checkIsAdmire(this.replay.replayUid)
    this.btnAdmire.disabled = admired
    this.imgAdmire.url = `img/video/atlas/dianzan${admired ? '1' : ''}`
    const limit = Number(Game.tpl.getGlobal(ADMIRED_MOST))
    this.dotAdmire.active = !admired && video.admireUids.length < limit
  }

  private onClick({ currentTarget }: TouchEvent): void {
    const { replay } = this
    const { replayUid } = replay
    if (currentTarget === this.btnShare) this.share()
    else if (currentTarget === this.btnStat) BattleStatMan.getIns().openById(replayUid)
    else if (currentTarget === this.btnCollect) {
      const { CancelCollectReq, CollectReq } = MsgSrvVideo
      Game.msg.sendSrv(this.data.collect ? CancelCollectReq : CollectReq, replay)
    } else if (currentTarget === this.btnPlay) {
      // Two messages with separate jobs: the reply to the first raises the count of plays in
      // VideoView, the reply to the second brings the record that VideoMan opens as a battle.
      Game.msg.sendSrv(MsgSrvVideo.PlayReq, replay)
      Game.msg.sendSrv(MsgSrvBattle.VideoReq, { replayUid })
    } else if (!Game.data.video.checkIsAdmire(replayUid)) Game.msg.sendSrv(MsgSrvVideo.AdmireReq, replay)
  }

  private share(): void {
    const { group = 0, replayProfile } = this.data
    if (Game.data.video.checkCanShare()) VideoShareMan.getIns().open({ group, replayProfile })
    else Game.play.notice.showToast({ text: '分享太频繁了，请稍等一会儿...' })
  }

  private askHero(team: 1 | 2, pos: number): void {
    Game.msg.sendSrv(MsgSrvVideo.HeroReq, { ...this.replay, team, pos })
  }
}
