import type { Label, Node, TouchEvent } from '#engine'
import { MsgCliBag, MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { Message } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'

const DIAMONDS = 88
/** Pages of the store that sell each currency. */
const storePages = { money: 12, shards: 3, diamonds: 0 }

export class TopBarView extends UIView {
  labLevel!: Label
  labName!: Label
  labCP!: Label
  labW0!: Label
  labW1!: Label
  labW88!: Label
  /** Touch areas of the three currencies, in the order of their labels. */
  nodeW0!: Node
  nodeW1!: Node
  nodeW2!: Node
  exp!: ProgressBar
  head!: PlayerHeadCell

  override onInit(): void {
    this.head.canClick = false
    this.refresh()
  }

  override getMsgs() {
    return [
      MsgCliPlayer.BaseDataInit,
      MsgCliPlayer.LevelExpChange,
      MsgCliPlayer.CPChange,
      MsgCliPlayer.DecorateChange,
      MsgCliPlayer.NameChange,
      MsgCliBag.ItemChangeNum,
    ]
  }

  override exeMsg(message: Message): void {
    const { msg } = message
    if (msg === MsgCliPlayer.BaseDataInit) this.refresh()
    else if (msg === MsgCliPlayer.LevelExpChange) this.showLevel()
    else if (msg === MsgCliPlayer.CPChange) this.showPower()
    else if (msg === MsgCliPlayer.DecorateChange) this.showHead()
    else if (msg === MsgCliPlayer.NameChange) this.showName()
    else if (msg === MsgCliBag.ItemChangeNum && message.body.type === ItemType.Wealth) this.showMoney()
  }

  override getClickNodes() {
    return [this.head, this.nodeW0, this.nodeW1, this.nodeW2]
  }

  override onClick({ currentTarget }: TouchEvent): void {
    if (currentTarget === this.head.node) {
      MusicTool.playSound(soundType.btn_box)
      Game.play.space.open()
      return
    }
    MusicTool.playSound(soundType.btn_base)
    const { money, shards, diamonds } = storePages
    const toTab = currentTarget === this.nodeW0 ? money : currentTarget === this.nodeW1 ? shards : diamonds
    Game.play.store.open({ toTab })
  }

  playAni(): void {
    for (const entrance of this.node.getComponentsInChildren(HCUIAniScaleBig)) entrance.playAction()
  }

  private refresh(): void {
    this.showLevel()
    this.showName()
    this.showPower()
    this.showMoney()
    this.showHead()
  }

  private showLevel(): void {
    const { level, exp } = Game.data.player
    this.labLevel.string = String(level || 0)
    const needed = level ? Game.tpl.getInfo(TplType.MasterUpGrade, level)?.exp : undefined
    // The last level has no next one to grow to.
    this.exp.progress = needed === undefined ? 0 : needed < 0 ? 1 : Math.min(1, exp / needed)
  }

  private showName(): void {
    this.labName.string = Game.data.player.name ?? ''
  }

  private showPower(): void {
    this.labCP.string = String(Game.data.player.cp || 0)
  }

  private showMoney(): void {
    const { wealth } = Game.data.bag
    this.labW0.string = StrTool.num2Str(wealth.w0)
    this.labW1.string = StrTool.num2Str(wealth.w1)
    this.labW88.string = StrTool.num2Str(wealth.getNum(DIAMONDS))
  }

  private showHead(): void {
    const { player } = Game.data
    if (player.uid) this.head.data = player.myPlayerData
  }
}
