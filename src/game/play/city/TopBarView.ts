/*
 * Shows the player's level, name, power, head and three currencies, and leads from them to the
 * player's space and the store. Initialisation and BaseDataInit redraw everything, while narrower
 * messages redraw one part each. The drawing methods take no arguments and read Game.data at that
 * moment, so they can run in any order and as often as needed. Missing values are shown as 0 or as
 * empty text.
 */
import type { Label, Node } from '#engine'
import { MsgCliBag, MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'

/**
 * The key under which the bag's wealth holds the third currency.
 */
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
    // The head's own click is switched off; getActions gives it the one that opens the space.
    this.head.canClick = false
    this.refresh()
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.BaseDataInit]: () => this.refresh(),
      [MsgCliPlayer.LevelExpChange]: () => this.showLevel(),
      [MsgCliPlayer.CPChange]: () => this.showPower(),
      [MsgCliPlayer.DecorateChange]: () => this.showHead(),
      [MsgCliPlayer.NameChange]: () => this.showName(),
      // Other kinds of items do not appear on the bar, so their changes are ignored. A change of
      // wealth redraws all three amounts.
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        if (type === ItemType.Wealth) this.showMoney()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.head, () => this.openSpace()],
      [this.nodeW0, () => this.openStore(storePages.money)],
      [this.nodeW1, () => this.openStore(storePages.shards)],
      [this.nodeW2, () => this.openStore(storePages.diamonds)],
    ]
  }

  private openSpace(): void {
    MusicTool.playSound(soundType.btn_box)
    Game.play.space.open()
  }

  private openStore(toTab: number): void {
    MusicTool.playSound(soundType.btn_base)
    Game.play.store.open({ toTab })
  }

  /**
   * Restarts each entrance animation found below this node, so a part added with that component
   * joins in without a change here.
   */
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
    // The row of the current level tells how much experience the bar spans. With 120 needed, 30
    // fills a quarter and 150 is capped at 1. A negative need fills the bar; without a level or a
    // row it stays empty.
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

  /**
   * Without a uid the head keeps what it has; the refresh on BaseDataInit tries again.
   */
  private showHead(): void {
    const { player } = Game.data
    if (player.uid) this.head.data = player.myPlayerData
  }
}
