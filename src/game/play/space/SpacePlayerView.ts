/*
 * Shows another player's page, with buttons to befriend or chat and to fight. Opening it only
 * notes who is visited and asks the server; the answer fills the page by way of PlayerPage and is
 * kept as detail. Until then the heroes and both action buttons do nothing, since they depend on
 * detail.
 */
import type { Label, Node } from '#engine'
import { ChatData } from '#game/base/data/chat/ChatData'
import { MsgCliFriend, MsgSrvDecorate, MsgSrvQiecuo } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Game } from '#game/Game'
import { PropCell } from '../bag/prop/PropCell'
import { HeroOBMan } from '../hero/HeroOBMan'
import type { PlayerHead } from '../player/PlayerHeadCell'
import type { PlayerSpace } from './messages'
import { PlayerPage } from './PlayerPage'

/** Whoever is visited; the rest comes from the server. */
export type Visited = NonNullable<PlayerHead['base']> & { srvId?: number }

/** A touch on it shows the hero as it is. */
export class SpaceHeroCell extends PropCell {
  override updateData(): void {
    // The grid lets touches through, so that the tap counts for the list, whose cell click opens
    // the hero.
    GridTool.addItemGrid(this.data, this.ctn).touchEnabled = false
  }
}

export class SpacePlayerView extends PlayerPage<Visited> {
  btnFriend!: Node
  labFriend!: Label
  btnDuel!: Node
  /**
   * The uid last asked for; answers and friendship are checked against it.
   */
  private visited = ''
  /** Absent until the server has told of the player who is visited now. */
  private detail: PlayerSpace | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvDecorate.PlayerSpaceRec]: detail => {
        // An answer about someone visited earlier may come late and must not fill the page of the
        // present one.
        if (detail.base.uid === this.visited) this.show(detail)
      },
      [MsgCliFriend.FriendChange]: () => this.showFriendship(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnFriend, () => this.meet()],
      [this.btnDuel, () => this.duel()],
    ]
  }

  override onInit(): void {
    this.head.canClick = false
    this.list.node.on(UIEventType.UICellClick, (index: number) => {
      const { heros = [], bgs = [] } = this.detail ?? {}
      // Heroes and bgs belong together by index, which is also the index in the list. A hero
      // without its bg can't be opened.
      if (heros[index] && bgs[index]) HeroOBMan.getIns().open({ hero: heros[index], bg: bgs[index] })
    })
  }

  override onOpen({ uid = '', srvId }: Visited): void {
    this.visited = uid
    // Cleared before asking, or the buttons would act on the player visited before.
    this.detail = null
    // Without a server id, or with 0, the player is looked for on one's own server.
    Game.msg.sendSrv(MsgSrvDecorate.PlayerSpaceReq, { roleUid: uid, srvId: srvId || Game.data.player.srvId! })
  }

  private show(detail: PlayerSpace): void {
    const { base, heros, guildName, introductionRate, heroNum, skinNum } = detail
    this.detail = detail
    this.labName.string = base.name
    this.labPower.string = String(base.power)
    // Adds the type that the item grid needs to the received heroes themselves, so the objects in
    // detail carry it too. The order must stay that of heros, as a click looks them up by index.
    this.list.datas = heros.map(hero => Object.assign(hero, { type: ItemType.Hero }))
    this.showLooks(base)
    this.showGuild(guildName)
    this.labArea.string = this.areaText(base)
    this.showHonours(base.pendants, true)
    this.showCollection({ atlas: introductionRate, heroes: heroNum, skins: skinNum })
    this.showFriendship()
    this.labServer.string = `S${base.srvId}`
  }

  /**
   * Also runs on FriendChange, so the button changes from adding to chatting while the page is
   * open.
   */
  private showFriendship(): void {
    this.labFriend.string = this.friend ? '私聊' : '加好友'
  }

  private get friend() {
    return Game.data.friend.getFriend(this.visited)
  }

  private meet(): void {
    if (!this.detail) return
    const { friend } = this
    // A stranger is only sent a request and the page stays open; for a friend the private chat
    // opens and the page closes.
    if (!friend) return void Game.data.friend.AddFriend(this.visited)
    Game.play.chat.open({ channel: ChatData.TPYE_PRIVATE, data: { friend } })
    this.emitClose()
  }

  private duel(): void {
    if (!this.detail) return
    // Taken from the server's answer, because the visitor's parameter may lack the server id.
    const { srvId } = this.detail.base
    Game.msg.sendSrv(MsgSrvQiecuo.StartQiecuoReq, { roleUid: this.visited, srvId: srvId! })
  }
}
