/*
 * Passes the server's messages about friends into Game.data.friend and keeps the red dots in step.
 * Handlers that change the data directly send FriendChange themselves, which redraws FriendsView
 * and leads back to dotUpdate here. The client messages FriendChange and FriendAdm, the start and
 * the opening of the friends function all end in dotUpdate.
 */
import { friendLimit } from '#game/base/data/friend/FriendData'
import { MsgCliFriend, MsgCliFunc, MsgSrvFriend } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { FriendView } from './FriendView'

/** Receives everything about friends, and lights what waits for the player. */
export class FriendMan extends UIMan<FriendView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'friends/Friends', funcId: FuncId.Friends, zIndex: UIZindex.Z1, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    const { friend } = Game.data
    const update = () => this.dotUpdate()
    const changed = () => this.sendCli(MsgCliFriend.FriendChange)
    // Drops a uid from the requests still out, after a yes as after a refusal, so that AddCell can
    // offer the button again.
    const answered = (uid: string) => void (friend.add = friend.add.filter(asked => asked !== uid))
    return {
      [MsgSrvFriend.FriendDataRec]: ({ data }) => friend.init(data),
      [MsgSrvFriend.FriendAddRec]: ({ item }) => friend.addApplication(item),
      [MsgSrvFriend.FriendApplyRec]: ({ applicantIdHex }) => friend.settleApplications(applicantIdHex),
      // The friend is added and the request dropped before changed runs, so that listeners read
      // finished data.
      [MsgSrvFriend.FriendNewAddRec]: body => {
        friend.FriendAdd(body)
        answered(body.friend.it.uid)
        changed()
      },
      [MsgSrvFriend.FriendDelRec]: ({ uid }) => friend.remove(uid),
      [MsgSrvFriend.GiveRec]: body => friend.GiveRec(body),
      [MsgSrvFriend.GiftRec]: body => friend.GiftRec(body),
      [MsgSrvFriend.ReceiveRec]: ({ items }) => friend.received(items),
      [MsgSrvFriend.ReceivedGift]: ({ gift }) => {
        friend.data.gift = gift
        changed()
      },
      [MsgSrvFriend.AddblackRec]: body => friend.AddBlack(body.friend),
      [MsgSrvFriend.DelblackRec]: body => friend.DelBlack(body),
      [MsgSrvFriend.refuse]: ({ rejectUid }) => answered(rejectUid),
      [MsgSrvFriend.FriendUpData]: ({ it }) => {
        // Replaces the whole player record inside the entry; the entry itself stays, and an
        // unknown uid changes nothing.
        for (const entry of friend.list) if (entry.it.uid === it.uid) entry.it = it
        changed()
      },
      [MsgCliFriend.FriendChange]: update,
      [MsgCliFriend.FriendAdm]: update,
      [MsgCliFunc.Init]: update,
      [MsgCliFunc.Open]: ({ funcId }) => {
        // Other functions open with the same message and don't concern these dots.
        if (funcId === FuncId.Friends) update()
      },
    }
  }

  override open(_param: unknown = null): void {
    super.open()
    this.dotUpdate()
  }

  dotUpdate(): void {
    const { friend } = Game.data
    // Does nothing while the function is closed or the friend list hasn't arrived; the dots then
    // keep their state.
    if (!this.checkOpen(null, false) || !friend.data.list) return
    const { FriendEnter, FriendAdm, friendApply, FriednSG } = DotType
    // Sets the dots for one reason, off as well as on. FriendEnter gets three keys, so each reason
    // is switched without touching the others.
    const light = (key: string, on: boolean, ...dots: number[]) => {
      for (const dot of dots) DotTool.setDot(dot, key, on)
    }
    light('好友申请项', !!friend.data.apply?.items.length, FriendEnter, FriendAdm, friendApply)
    light('收礼', friend.getGiftNum() > 0, FriendEnter, FriednSG)
    // Needs both a friend who can get a gift and gifts left today: with a limit of 10, 9 sent
    // lights the dot and 10 sent doesn't.
    const canGive = friend.getSend().length > 0 && friendLimit('giftsPerDay') > friend.sentToday
    light('送礼', canGive, FriendEnter, FriednSG)
  }
}
