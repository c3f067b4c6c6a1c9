/*
 * Shows the friends with their gift state, the friendship points and the ways to the other friend
 * windows. Refresh joins each friend with the gift data into a ShownFriend for FriendCell, and
 * runs on opening, on FriendChange and when the delete mode is switched. DelState is the only
 * state held here; the rest is read from Game.data each time.
 */
import type { Label, Node } from '#engine'
import { friendLimit } from '#game/base/data/friend/FriendData'
import { byPresence } from '#game/base/data/friend/records'
import { MsgCliBag, MsgCliFriend, MsgSrvFriend } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { FriendAdmMan } from './FriendAdmMan'
import type { ShownFriend } from './FriendCell'

const NOTHING_TO_DO = 700130
/** Row of the explanations. */
const RULES = 400

/** The player's friends, and today's gifts. */
export class FriendsView extends TabPanelView {
  list!: List<ShownFriend>
  empty!: Node
  labNum!: Label
  /** Friendship points. */
  labPoints!: Label
  btnDelete!: Node
  labDelete!: Label
  btnOneKey!: Node
  btnAdm!: Node
  btnRules!: Node
  private DelState = false

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliFriend.FriendChange]: () => this.refresh(),
      // Wealth can change without any change to the friends, so only the points are redrawn, not
      // the list.
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        if (type === ItemType.Wealth) this.showPoints()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnDelete, () => this.toggleDelete()],
      [this.btnOneKey, () => this.giveAndReceive()],
      [this.btnAdm, () => FriendAdmMan.getIns().open()],
      [this.btnRules, event => Game.play.notice.showTip({ text: this.rules, event })],
    ]
  }

  private get rules(): string | number {
    // A missing row gives an empty text instead of an error.
    return Game.tpl.getInfo(TplType.Explain, RULES)?.content ?? ''
  }

  override onOpen(): void {
    // Reset before refresh, which copies it into each cell; otherwise the window could reopen in
    // delete mode.
    this.DelState = false
    this.refresh()
    this.list.scrollTo(0)
    this.list.appearCell(0.08)
  }

  private refresh(): void {
    const { list, data } = Game.data.friend
    this.labDelete.string = this.DelState ? '取消删除' : '删除好友'
    this.labNum.string = `${list.length}/${friendLimit('friends')}`
    this.showPoints()
    // Copied before sorting, so that the order of the shared friend list stays as it is.
    this.list.datas = [...list]
      .sort((a, b) => byPresence(a.it, b.it))
      .map(friend => {
        // Gifts are looked up by the friend's uid. A gift with recv unset gives got true; with
        // recv set, or with no gift, got is false.
        const gift = data.gift?.items?.[friend.it.uid]
        // True while the friend is not in sentMap, so without gift data every friend counts as
        // still able to get one.
        const sent = !data.gift?.sentMap?.[friend.it.uid]
        return { DelState: this.DelState, friend, got: !!gift && !gift.recv, sent }
      })
    this.empty.active = !list.length
  }

  private showPoints(): void {
    this.labPoints.string = `${Game.data.bag.getNum(ItemType.Wealth, WealthType.W5)}`
  }

  private toggleDelete(): void {
    this.DelState = !this.DelState
    // Cells carry the mode in their data, so switching it means building the list again.
    this.refresh()
  }

  private giveAndReceive(): void {
    const { friend } = Game.data
    const nothing = friend.sentToday <= friendLimit('giftsPerDay') && !friend.getGiftNum() && !friend.getSend().length
    if (nothing) Game.play.notice.showToast({ text: LangTool.getStr(NOTHING_TO_DO) })
    else Game.msg.sendSrv(MsgSrvFriend.Onekeygive)
  }
}
