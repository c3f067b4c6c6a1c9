/*
 * Shows a friend in one of two modes: gifts and chat, or the ways to part. FriendsView works out
 * the flags of ShownFriend and hands them over with the friend; updateData only turns them into
 * visible nodes. Presses go to the server, to the chat or to a notice, and parting or shutting out
 * needs a confirmation first.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { FriendEntry } from '#game/base/data/friend/records'
import { MsgSrvFriend } from '#game/base/msg/MsgDef'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { PlayerCell } from './PlayerCell'

export interface ShownFriend {
  friend: FriendEntry
  /** Offers to part from friends. */
  DelState: boolean
  /** A gift of theirs waits. */
  got: boolean
  /** They can still get one today. */
  sent: boolean
}

const Text = { givenToday: 700131, part: 700132, shutOut: 700133 } as const

export class FriendCell extends PlayerCell<ShownFriend> {
  /** Gifts and chat; in its place stand the ways to part. */
  gifts!: Node
  parting!: Node
  btnGive!: Node
  btnReceive!: Node
  btnGiven!: Node
  btnChat!: Node
  labChat!: Label
  btnDelete!: Node
  btnBlack!: Node
  protected override readonly colors = ['#138a7f', '#615f59'] as const
  protected override readonly powerText = '战力:'

  onLoad(): void {
    // The arrow calls sendSrv on Game.msg; a bare reference to the method would lose its this.
    const sendSrv: typeof Game.msg.sendSrv = (id, body) => Game.msg.sendSrv(id, body)
    const actions: [Node, () => void][] = [
      [this.btnGive, () => sendSrv(MsgSrvFriend.GiveReq, { uid: this.uid })],
      [this.btnReceive, () => sendSrv(MsgSrvFriend.ReceiveReq, { uid: this.uid })],
      [this.btnGiven, () => Game.play.notice.showToast({ text: LangTool.getStr(Text.givenToday) })],
      [this.btnChat, () => Game.play.chat.openPrivateChat(this.data)],
      [
        this.btnDelete,
        () => this.ask(Text.part, '删除好友', () => sendSrv(MsgSrvFriend.FriendDelReq, { tarIdHex: this.uid })),
      ],
      [
        this.btnBlack,
        () => this.ask(Text.shutOut, '好友加入黑名单', () => sendSrv(MsgSrvFriend.AddblackReq, { uid: this.uid })),
      ],
    ]
    for (const [button, action] of actions) button.on(TouchType.End, action)
  }

  private get uid(): string {
    return this.data.friend.it.uid
  }

  /**
   * notAgain differs for each question, which keeps the two confirmations apart.
   */
  private ask(text: number, notAgain: string, yesCallback: () => void): void {
    Game.play.notice.showMsgBox({ text: LangTool.getStr(text), notAgain, yesCallback })
  }

  override updateData(): void {
    const { friend, DelState, got, sent } = this.data
    this.showPlayer(friend.it)
    // Must follow showPlayer, which has just coloured labOnline by presence.
    this.labChat.node.color = this.labOnline.node.color
    this.gifts.active = !DelState
    this.parting.active = DelState
    // One of the three gift buttons shows at a time, and a waiting gift comes first: got with sent
    // true shows only btnReceive, and once got is false btnGive takes its place.
    this.btnReceive.active = got
    this.btnGive.active = !got && sent
    this.btnGiven.active = !got && !sent
  }
}
