import { MsgCliBattle, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { VideoType } from '../battle/BattleDef'
import { type BattleRecord, isBattleRecord } from '../battle/record'
import type { HttpReplay } from './messages'
import type { VideoView } from './VideoView'

/** The replay hall, and the one place where replays start, whoever asks for them. */
export class VideoMan extends UIMan<VideoView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'video/Video', bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvBattle.VideoRec]: ({ play }) => this.play(play),
      [MsgCliBattle.HttpVideoRec]: ({ play }) => this.play(play),
    }
  }

  private play(play: BattleRecord): void {
    Game.play.battle.open({ play, funcId: FuncId.Video, videoType: VideoType.Replay })
    Game.play.chat.close()
  }

  /** A number names a replay of the service that all servers share, a text one of the game server. */
  playVideo(id: number | string): void {
    if (typeof id === 'number') this.loadHttpVideo(id, replay => this.sendCli(MsgCliBattle.HttpVideoRec, replay))
    else this.sendSrv(MsgSrvBattle.VideoReq, { replayUid: id })
  }

  /** Answers only when there is such a replay; nothing is said about a connection that fails. */
  loadHttpVideo(id: number, callback: (replay: HttpReplay) => void): void {
    Game.net.httpRequest<unknown>({
      url: `${globalThis.kvcfg.httpVideoUrl}json/${id}`,
      success: play => {
        if (!isBattleRecord(play)) return this.expired()
        console.log('playVO:', play)
        callback({ play, id })
      },
      fail: (_reply, status) => {
        if (status) this.expired()
      },
    })
  }

  private expired(): void {
    Game.play.notice.showToast({ text: '录像已过期' })
  }
}
