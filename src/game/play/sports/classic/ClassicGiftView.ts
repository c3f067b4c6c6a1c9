/*
 * Shows the champion's red packet, closed at first and as a list of takers once the player has a
 * share. Opening draws the stored gift straight away and asks the server for the current one.
 * Taking a share sends the same request with take set to true. The answer is stored by the
 * tournament's manager, which then sends GiftData, and this view redraws; if the player has just
 * taken a share, the redraw waits until the reward window closes.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { MsgCliClassic, MsgCliNotice, MsgSrvClassic } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../../player/PlayerHeadCell'
import type { ClassicGift } from '../messages'

type Taker = ClassicGift['taken'][number]

export class ClassicGiftCell extends ListCell<Taker> {
  head!: PlayerHeadCell
  labName!: Label
  labNum!: Label

  override updateData(): void {
    const { base, num } = this.data
    this.head.data = { base }
    this.labName.string = base.name
    this.labNum.string = String(num)
  }
}

/** Closed until the player takes a share, then it tells who took how much. */
export class ClassicGiftView extends UIView<{ IsTrue: boolean }> {
  packet!: Node
  head!: PlayerHeadCell
  labFrom!: Label
  btnTake!: Node
  takers!: Node
  labMine!: Label
  list!: List<Taker>
  none!: Node
  btnClose!: Node
  /** The player asked for its share, and sees that first. */
  private taking = false

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliClassic.GiftData]: () => {
        // Held back just when both are true: a share was asked for and has arrived. While mine is
        // still 0, the packet may be redrawn even after the tap.
        if (this.opened && !(this.taking && Game.data.SportsData.Classic.gift?.mine)) this.show()
      },
      [MsgCliNotice.RwdClose]: () => {
        // Cleared even if this view is closed, so that a later GiftData is not held back.
        this.taking = false
        if (this.opened) this.show()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnTake, () => this.take()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  private take(): void {
    // Set before sending, so that the answer already finds it.
    this.taking = true
    Game.msg.sendSrv(MsgSrvClassic.ClassicGiftReq, { take: true })
  }

  override onOpen({ IsTrue }: { IsTrue: boolean }): void {
    const { packet } = this
    this.taking = false
    Game.msg.sendSrv(MsgSrvClassic.ClassicGiftReq, { take: false })
    const { Classic } = Game.data.SportsData
    // An entrance still running from an earlier opening would go on changing the scale set below.
    stopTweens(packet)
    packet.scale = IsTrue ? 0.2 : 1
    // The packet grows from 0.2 to 1.1 and settles at 1, in 0.35 seconds together.
    if (IsTrue) tween(packet).to(0.25, { scale: 1.1 }).to(0.1, { scale: 1 }).start()
    this.show()
    // Remembers by uid which gift was on show when the window opened.
    if (Classic.gift) Classic.seenGift = Classic.gift.uid
  }

  /**
   * One of three parts is visible: none without a gift, the packet while mine is 0, the takers
   * once mine is above 0. The labels are filled in both of the latter cases.
   */
  private show(): void {
    const { gift } = Game.data.SportsData.Classic
    this.none.active = !gift
    this.packet.active = !!gift && !gift.mine
    this.takers.active = !!gift?.mine
    if (!gift) return
    this.head.data = { base: gift.base }
    this.labFrom.string = LangTool.getStr('食神{s0}请全街吃饭', [gift.base.name])
    this.labMine.string = String(gift.mine)
    this.list.datas = gift.taken
  }
}
