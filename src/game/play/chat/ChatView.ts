import { Atlas, type Node } from '#engine'
import { ChatData } from '#game/base/data/chat/ChatData'
import { type ChatItem, ChatLinkType, type ChatParams } from '#game/base/data/chat/records'
import type { FriendEntry } from '#game/base/data/friend/records'
import { MsgCliChat, MsgSrvChat, MsgSrvFriend } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'
import type { ChatChannelTabCell } from './ChatChannelTabCell'
import { EMOJI_ATLAS } from './ChatEmoji'
import type { Insertable } from './ChatGridCell'
import type { ChatInput } from './ChatInput'
import type { ChatLinkPanel } from './ChatLinkPanel'
import type { MessageArea } from './MessageArea'
import type { PrivateBox } from './PrivateBox'

const { TPYE_GUILD, TPYE_ZONE, TPYE_PRIVATE, TYPE_ELITE_PVP, TPYE_ALL_SERVER, TPYE_CROSS, TPYE_CW, TPYE_SYSTEM } =
  ChatData

/** What tasks call a visit here. */
const VISIT = 8

export interface ChatOpenParam {
  channel: number
  /** In private: with whom. */
  data?: { friend: FriendEntry }
}

/** Where players talk: in channels, and with friends. */
export class ChatView extends UIView<ChatOpenParam | null> {
  /** By tab. */
  readonly channelList = [TPYE_ALL_SERVER, TPYE_CROSS, TPYE_ZONE, TPYE_GUILD, TPYE_PRIVATE, TPYE_SYSTEM, TYPE_ELITE_PVP]
  channelTab!: Tab
  publicPanel!: MessageArea
  box!: PrivateBox
  input!: ChatInput
  inputPanel!: Node
  linkPanel!: ChatLinkPanel
  btnSend!: Node
  btnExtend!: Node
  btnClose!: Node
  private currentChannel = -1

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliChat.updateChatPublicItem]: ({ channel, items }) => {
        if (this.opened && channel === this.currentChannel) this.showPublicBox(channel, items)
      },
      [MsgCliChat.updateChatPrivateItem]: ({ fromId }) => {
        if (this.opened && this.currentChannel === TPYE_PRIVATE) this.box.updatePrivateItemResp(fromId)
      },
      [MsgCliChat.DelPrivate]: uid => this.deletePrivateChat(uid),
      [MsgCliChat.chatPublicAt]: sender => this.input.insert(sender, ChatLinkType.TYPE_ROLE_ID),
      [MsgCliChat.chatNewMsgNum]: () => this.updataMsgDotNum(),
      [MsgSrvChat.ChatPublicHistoryResp]: ({ channel }) => this.renew(channel),
      [MsgSrvFriend.FriendDataRec]: () => this.renew(TPYE_PRIVATE),
      [MsgSrvFriend.FriendDelRec]: ({ uid }) => this.box.partFrom(uid),
      [MsgSrvChat.MyLastChatTimeResp]: ({ lastChatTime }) => this.input.spoke(lastChatTime),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnSend, () => this.sendText()],
      [this.btnExtend, () => this.linkPanel.toggle()],
    ]
  }

  override onInit(): void {
    this.channelTab.checkHandler = new Handler((index: number) => {
      const cell = this.tabOf(index)
      return !cell || Game.data.chat.checkChannelUnlock(cell.channelId, true)
    })
    this.channelTab.node.on(UIEventType.UISelectChange, this.onChannel, this)
    this.input.inputFrame.node.on('editing-return', this.sendText, this)
    this.linkPanel.picked = thing => this.pick(thing)
    Game.res.load(EMOJI_ATLAS, Atlas, (error, atlas) => {
      if (error || !this.isValid) return
      this.publicPanel.emojiAtlas = this.box.privatePanel.emojiAtlas = atlas.addRef()
      // What stands there already was drawn without.
      if (this.opened) this.onChannel(this.channelTab.selectIndex)
    })
  }

  override onDestroy(): void {
    super.onDestroy()
    this.publicPanel.emojiAtlas?.decRef()
  }

  // ---- channels ------------------------------------------------------------------------------------

  private tabOf(index: number): ChatChannelTabCell | null {
    return this.channelTab.getCell(index) as ChatChannelTabCell | null
  }

  channelIsOpen(channel: number): boolean {
    return this.channelList.indexOf(channel) === this.channelTab.selectIndex
  }

  getChatIdHex(): string | null {
    return this.box.getChatIdHex()
  }

  override onOpen(param: ChatOpenParam | null): void {
    this.input.open()
    this.nameTabs()
    this.updataMsgDotNum()
    this.channelTab.selectAnew(this.channelList.indexOf(param?.channel ?? this.firstChannel()))
    const partner = param?.channel === TPYE_PRIVATE && param.data?.friend.it
    if (partner) this.box.showPrivatePanel(partner.uid, partner.srv?.code)
    Game.data.task.recordTask(VISIT)
  }

  /** Where somebody waits for an answer, else among the neighbours. */
  private firstChannel(): number {
    const { chat } = Game.data
    if (chat.getPrivateDotNum() > 0) return TPYE_PRIVATE
    if (chat.checkChannelUnlock(TPYE_ZONE)) return TPYE_ZONE
    return this.channelList.find(channel => chat.checkChannelUnlock(channel)) ?? TPYE_ZONE
  }

  private nameTabs(): void {
    const order = ({ sort }: { sort?: number | null }) => sort ?? Number.POSITIVE_INFINITY
    const rows = Game.tpl
      .getInfo(TplType.ChatChannelBase)
      .sort((a, b) => (order(a) === order(b) ? 0 : order(a) - order(b)))
    const stageTalks = !!Game.data.SportsData.Classic?.getOpenByChat()
    for (const [index, { id }] of rows.entries()) {
      const cell = this.tabOf(index)
      if (!cell) continue
      cell.channelId = id
      cell.node.active = id === TYPE_ELITE_PVP ? stageTalks : id !== TPYE_CW
    }
  }

  updataMsgDotNum(): void {
    const { chat } = Game.data
    for (const [index, channel] of this.channelList.entries())
      this.tabOf(index)?.setDotNum(channel === TPYE_PRIVATE ? chat.getPrivateDotNum() : chat.getChannelDotNum(channel))
  }

  private onChannel(index: number): void {
    const channel = this.channelList[index]
    if (channel === undefined) return
    const isPrivate = channel === TPYE_PRIVATE
    this.box.node.active = isPrivate
    this.publicPanel.node.active = !isPrivate
    this.inputPanel.active = channel !== TPYE_SYSTEM
    this.linkPanel.hide()
    // Other words than those that stand there.
    this.currentChannel = -1
    if (!isPrivate) this.showPublicBox(channel, Game.data.chat.getChannelItems(channel))
    else {
      this.currentChannel = channel
      this.box.showPrivateBox()
    }
  }

  /** After a lost connection the server tells everything anew. */
  private renew(channel: number): void {
    if (this.opened && channel === this.currentChannel) this.onChannel(this.channelTab.selectIndex)
  }

  private showPublicBox(channel: number, items: readonly ChatItem[]): void {
    const more = channel === this.currentChannel
    this.currentChannel = channel
    Game.data.chat.clearItemNum(channel)
    this.publicPanel.addChatDataToContain(items, more)
    TimerTool.frameOnce(1, this, this.toBottom)
  }

  private toBottom(): void {
    this.publicPanel.scroll.scrollToBottom(0.1)
  }

  private deletePrivateChat(uid: string): void {
    this.box.deletePrivateChat(uid)
    if (this.currentChannel === TPYE_PRIVATE) this.box.showPrivateBox(false)
  }

  // ---- speaking ------------------------------------------------------------------------------------

  private sendText(): void {
    if (!Game.data.chat.checkChannelCanSend(this.currentChannel, true)) return
    this.linkPanel.hide()
    // The player is asked about the connection; the words wait for the next one.
    if (!Game.net.isOpen) return
    const said = this.input.checkPause() && this.input.read()
    if (!said) return
    if (this.send(said.content, said.params)) this.input.sent()
  }

  /** False when there is nobody to hear it. */
  private send(content: string, params: ChatParams): boolean {
    const channel = this.currentChannel
    if (channel === TPYE_PRIVATE) return this.box.chatToIdhexPrivate(content, params)
    if (channel === TYPE_ELITE_PVP)
      params.push({ type: ChatLinkType.TYPE_CLASSIC_LV, value: Game.data.SportsData.Classic?.getHelpExp().headLv })
    Game.msg.sendSrv(MsgSrvChat.ChatSendPublicReq, { channel, content, params })
    return true
  }

  private pick({ emoji, item }: Insertable): void {
    if (item)
      this.input.insert(item, item.type === ItemType.Equip ? ChatLinkType.TYPE_EQUIP_ID : ChatLinkType.TYPE_PROP_ID)
    else if (this.input.cdTime <= 0) {
      this.send(`{!${emoji}}`, [])
      this.linkPanel.hide()
    }
  }

  override onClose(): void {
    this.currentChannel = -1
    this.input.clear()
  }
}
