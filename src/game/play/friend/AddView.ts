/*
 * Shows one list of players, filled either by the server's proposals or by the answer to a search
 * by name. Both answers go through showPlayers, which stores the players, picks the note for an
 * empty result and calls refresh. Refresh then orders the list by the uids in
 * Game.data.friend.add, so it has to run again whenever a request is answered. ApplyView shares
 * showWithSeveral for its own buttons.
 */
import type { EditBox, Label, Node } from '#engine'
import { friendLimit } from '#game/base/data/friend/FriendData'
import type { PlayerBrief } from '#game/base/data/friend/records'
import { MsgCliFriend, MsgSrvFriend } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { Game } from '#game/Game'

/** What tasks call a visit here. */
const VISIT = 4

/** Proposes players, and finds them by name. */
export class AddView extends TabPanelView {
  inputName!: EditBox
  btnSearch!: Node
  btnRefresh!: Node
  btnAddAll!: Node
  labNum!: Label
  list!: List<PlayerBrief>
  /** Nobody has that name. */
  notFound!: Node
  /** Nobody is proposed. */
  empty!: Node
  private players: PlayerBrief[] = []

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvFriend.FriendRecRec]: ({ list }) => this.showPlayers(list, this.empty),
      [MsgSrvFriend.FriendSeaRec]: ({ list }) => this.showPlayers(list, this.notFound),
      // A new friend must leave the stored players too, or the next refresh would list them again.
      [MsgSrvFriend.FriendNewAddRec]: ({ friend }) => {
        this.players = this.players.filter(({ uid }) => uid !== friend.it.uid)
        this.refresh()
      },
      [MsgSrvFriend.refuse]: () => this.refresh(),
      [MsgCliFriend.FriendAdm]: ({ tw }) => this.refresh(tw),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnSearch, () => this.search()],
      [this.btnRefresh, () => Game.msg.sendSrv(MsgSrvFriend.FriendRecReq)],
      [this.btnAddAll, () => this.addAll()],
    ]
  }

  override onOpen(): void {
    // Clears what an earlier visit left, because the new proposals come only with the server's
    // answer.
    this.empty.active = this.notFound.active = this.btnAddAll.active = false
    this.inputName.string = ''
    this.list.datas = []
    Game.msg.sendSrv(MsgSrvFriend.FriendRecReq)
    Game.data.task.recordTask(VISIT)
  }

  private search(): void {
    const name = this.inputName.string
    // An empty name sends nothing and leaves the list as it is.
    if (name) Game.msg.sendSrv(MsgSrvFriend.FriendSeaReq, { name })
  }

  private showPlayers(players: PlayerBrief[], noteForNone: Node): void {
    this.players = players
    // Both notes are set each time, so an empty search also hides the note left by empty
    // proposals, and the other way round.
    for (const note of [this.empty, this.notFound]) note.active = note === noteForNone && !players.length
    this.refresh(true)
  }

  private refresh(animate = false): void {
    const { list, add } = Game.data.friend
    const isAsked = ({ uid }: PlayerBrief) => add.includes(uid)
    this.labNum.string = `好友数量：${list.length}/${friendLimit('friends')}`
    // Players already asked go to the end, and both groups keep their order: A, B, C with B asked
    // becomes A, C, B.
    this.list.datas = [...this.players.filter(player => !isAsked(player)), ...this.players.filter(isAsked)]
    this.list.scrollTo(0)
    if (animate) this.list.appearCell(0.08)
    showWithSeveral(this.btnAddAll, this.players)
  }

  private addAll(): void {
    if (!this.players.length) Game.play.notice.showToast({ text: '当前没有可添加的好友哦!' })
    for (const { uid } of this.list.datas) Game.data.friend.AddFriend(uid)
    this.refresh()
  }
}

/** What is done to all at once is offered for two and more. */
export function showWithSeveral(button: Node, players: readonly unknown[]): void {
  button.active = players.length > 1
  if (button.active) TweenTool.TweenOpacity2(button)
}
