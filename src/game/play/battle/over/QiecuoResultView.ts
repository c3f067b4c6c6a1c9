import type { Node } from '#engine'
import { ChatData } from '#game/base/data/chat/ChatData'
import { MsgSrvVideo } from '#game/base/msg/MsgDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { ChatContentTool } from '#game/play/chat/ChatContentTool'
import { VideoType } from '../BattleDef'
import type { BattleRecord } from '../record'
import { type BattleResultArgs, ResultView } from './ResultView'

type Args = BattleResultArgs & { play: BattleRecord }

/** The replays of fights for fun. */
const REPLAY_GROUP = 1

/** How a fight for fun ended, for the winner and the loser alike; it can be watched again and shared. */
export class QiecuoResultView extends ResultView<Args> {
  replay!: Node
  shareWorld!: Node
  shareGuild!: Node

  override onOpen(args: Args): void {
    super.onOpen(args)
    this.labTitle.string = '切磋'
    this.modelBox.active = true
    this.showBest(1)
    if (args.play.winner === 1) this.celebrate()
  }

  /** Nobody did anything worth a mention. */
  protected override showNobody(): void {
    this.modelBox.active = false
    this.heroName.string = ''
  }

  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.replay, () => this.watchAgain()],
      [this.shareWorld, () => this.share(ChatData.TPYE_ZONE)],
      [this.shareGuild, () => this.share(ChatData.TPYE_GUILD)],
    ]
  }

  /** The page from which the fight began is still open below. */
  protected override back(): void {}

  private watchAgain(): void {
    const { play } = this.args!
    Game.play.battle.open({ funcId: play.story.funcId, play, videoType: VideoType.Replay })
    this.emitClose()
  }

  private share(channel: number): void {
    const { uid: replayUid, story, side1, side2 } = this.args!.play
    const names = { name1: side1.snapshot.base.name, name2: side2.snapshot.base.name }
    if (ChatContentTool.shareVideo(channel, { replayUid, story, ...names }))
      Game.msg.sendSrv(MsgSrvVideo.ShareReq, { group: REPLAY_GROUP, replayUid })
    this.emitClose()
  }
}
