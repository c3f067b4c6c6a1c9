/*
 * Shows the hero of one event, the time left and a row for each star. onOpen keeps the funcId and
 * fills the window; a later HeroUpGiftRec fills it again. That handler ignores the body and reads
 * callUpGift, so it relies on ActCMan having stored the same message before. The closures given to
 * the rows only send requests, so a claim shows once the server has answered.
 */
import type { Label, Node } from '#engine'
import { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { countDown } from '../timeLeft'
import { showLook } from './look'
import { type StarStep, starSteps } from './stars'

const RULES = 750154

/** What the stars of a promoted hero bring. */
export class ActCCallUpGiftView extends UIView<{ funcId: number }> {
  /**
   * The background, the role and the titles together are the scene that showLook draws on, so it
   * finds them by these names.
   */
  bg!: NativeImg
  role!: NativeImg
  titles!: Label[]
  labTime!: LabelCountDown
  list!: List<StarStep>
  btnTip!: Node
  btnBack!: Node
  private funcId = 0

  private get gifts() {
    return Game.data.activity.callUpGift
  }

  override getHandlers(): MsgHandlers {
    return { [MsgSrvHeroCall.HeroUpGiftRec]: () => this.refresh() }
  }

  override getActions(): ClickActions {
    return [
      [this.btnTip, event => Game.play.notice.showTip({ text: RULES, event })],
      [this.btnBack, () => this.emitClose()],
    ]
  }

  override onOpen({ funcId }: { funcId: number }): void {
    this.funcId = funcId
    this.refresh()
    // Done on opening only: refresh itself neither scrolls back nor plays the entrance again while
    // the player is reading.
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  /** At the end of a week another hero stands here. */
  private refresh(): void {
    const { gifts, funcId } = this
    const record = gifts.getActivity(funcId)
    // Without a record everything stays as it was last drawn.
    if (!record) return
    const { configTid, endTime } = record.base
    showLook(this, gifts.getUsePageData(funcId, configTid))
    const left = endTime - Game.data.server.nowTime
    countDown(this.labTime, left, () => this.emitClose(), '活动已结束，点击确认返回大厅')
    // The order of the rows counts: starSteps takes index 0 for the top end of the line, and the
    // following row for the star below. The tid in these functions is the row's id, the hero at
    // that star.
    this.list.datas = starSteps(gifts.getTplDatas(funcId), {
      isComplete: tid => gifts.isComplete(funcId, tid),
      getFreeState: tid => gifts.getFreeState(funcId, tid),
      getGiftBuyTime: tid => gifts.getGiftBuyTime(funcId, tid),
      getGiftBuyState: tid => gifts.getGiftBuyState(funcId, tid),
      // Nothing is chosen in these packs, so the items carry no choose, and a touch goes to the
      // item's own icon.
      items: ({ gift }) => ItemTool.toDatas(gift).map(item => ({ item })),
      claim: tid => Game.msg.sendSrv(MsgSrvHeroCall.HeroUpGiftGetFreeReq, { funcId, tid, num: 1 }),
      buy: tid => Game.msg.sendSrv(MsgSrvHeroCall.HeroUpGiftBuyReq, { funcId, tid }),
    })
  }
}
