import { MsgCliBattle, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { BattleStatArgs, BattleStatView } from './BattleStatView'

/** What everybody did in a fight: of a record at hand, or of replays named by their ids. */
export class BattleStatMan extends SingleUIMan<BattleStatView> {
  /** Opened with as soon as the first of them arrives: replays of the game server, and of the shared service. */
  private awaited?: string[]
  private awaitedHttp?: number[]

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'battle/stat/BattleStat', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvBattle.BattleReportRec]: ({ play }) => {
        if (!this.opened && this.awaited?.[0] === play.uid) this.open({ play, uids: this.awaited })
      },
      [MsgCliBattle.HttpStatisticsRec]: ({ play, id }) => {
        if (!this.opened && this.awaitedHttp?.[0] === id) this.open({ play, uids: this.awaitedHttp })
      },
    }
  }

  override open(args: BattleStatArgs | null = null): void {
    this.awaited = this.awaitedHttp = undefined
    super.open(args)
  }

  openById(replayUid: string): void {
    this.openByIds([replayUid])
  }

  openByIds(replayUids: string[]): void {
    this.awaited = replayUids
    const [replayUid] = replayUids
    if (replayUid) this.sendSrv(MsgSrvBattle.BattleReportReq, { replayUid })
  }

  openByNumIds(ids: number[]): void {
    this.awaitedHttp = ids
    if (ids[0] !== undefined) this.getHttpStat(ids[0])
  }

  getHttpStat(id: number): void {
    Game.play.video.loadHttpVideo(id, replay => this.sendCli(MsgCliBattle.HttpStatisticsRec, replay))
  }
}
