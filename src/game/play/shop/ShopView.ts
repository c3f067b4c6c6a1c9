/*
 * Runs the market window: its tabs, the tip button and the clerk who talks beside them. Opening it
 * turns a wanted shop id into a tab and leaves the id in the shared shop data, where the tab's
 * panel picks it up. The panel reports the selected shop through tabChange, which gives the clerk
 * a new line, while a tween that restarts itself shows and hides his speech.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { MsgCliShop } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { Game } from '#game/Game'
import { shopId } from './ShopMan'
import type { ShopPanelView } from './ShopPanelView'

/** The tabs: whose shops they show, and what their tip explains. */
export const shopTabs: readonly { shopType: number; caption: string; tip?: number }[] = [
  { shopType: 1, caption: '普通', tip: 750023 },
  { shopType: 2, caption: '积分' },
  { shopType: 3, caption: '香料' },
  { shopType: 6, caption: '藏宝阁', tip: 750024 },
]
/**
 * An index into shopTabs, not a shopType: the treasures have type 6 but stand fourth.
 */
const TREASURES = 3

/** Seconds that the clerk speaks, or is silent. */
const pause = () => 5 + Math.floor(Math.random() * 5)

export class ShopView extends UIView<{ shopID?: number } | null> {
  tab!: Tab
  pages!: ShopPanelView[]
  btnClose!: Node
  btnTip!: Node
  /** The clerk, and what he says. */
  roleNode!: Node
  dialogBox!: Node
  text!: Label
  bottomNode!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgCliShop.tabChange]: id => this.speak(id) }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnTip, () => Game.play.notice.showTip({ text: shopTabs[this.tab.selectIndex]!.tip! })],
    ]
  }

  override onInit(): void {
    // Pages and shopTabs must be in the same order. A panel reads shopType when it opens and would
    // otherwise list the shops of type 1.
    for (const [index, { shopType }] of shopTabs.entries()) this.pages[index]!.shopType = shopType
    // Only the treasures depend on an unlocked function; the other tabs pass at once.
    this.tab.checkHandler = new Handler(index => index !== TREASURES || this.mayEnterTreasures())
    this.tab.node.on(UIEventType.UISelectChange, this.showTipButton, this)
  }

  private mayEnterTreasures(): boolean {
    return Game.play.func.checkOpen(FuncId.shop_treasure)
  }

  private showTipButton(index: number): void {
    this.btnTip.active = !!shopTabs[index]?.tip
  }

  override onOpen(param: { shopID?: number } | null): void {
    this.tab.selectAnew(this.tabFor(param?.shopID))
    // The tab of the treasures may be locked.
    if (this.tab.selectIndex < 0) this.tab.selectIndex = 0
    this.comeIn()
  }

  private tabFor(id?: number): number {
    if (!id) return 0
    if (id === shopId.shop_treasure) return TREASURES
    // Must be set before the tab is selected, as the panel reads it on opening and resets it to
    // null. Here it is, since tabFor runs before selectAnew is called.
    Game.data.shop.shopID = id
    // Types 1 to 3 become tabs 0 to 2, and a shop without a row falls back to tab 0. Type 6 would
    // give 5, past the last tab, hence the separate case for the treasures.
    return (Game.tpl.getInfo(TplType.Shop, id)?.type1 ?? 1) - 1
  }

  // ---- the clerk -----------------------------------------------------------------------------------

  private comeIn(): void {
    stopTweens(this.dialogBox)
    // Hidden until talk scales it up.
    this.dialogBox.scale = 0
    TweenTool.ToRight(this.roleNode, 500, this.talk, this, 190)
    TweenTool.ToUp(this.bottomNode, -600)
    TweenTool.ToRight(this.btnTip, 150)
  }

  private speak(id: number): void {
    const lines = String(Game.tpl.getInfo(TplType.Shop, id)?.shopText ?? '').split('#')
    // One line at random: with three lines, a draw of 0.7 gives 2.1 and so index 2.
    const line = lines[Math.floor(Math.random() * lines.length)]!
    // A numeric line is passed as a language id; for other text Number gives NaN, and the text
    // itself is passed.
    this.text.string = LangTool.getStr(Number(line) || line)
  }

  /** Speaks, is silent, and speaks again, until the window closes. */
  private talk(): void {
    // Ends a round that is still running, so that two never scale the box at once.
    stopTweens(this.dialogBox)
    if (!this.opened) return
    // Both pauses are drawn anew for a round, 5 to 9 seconds each, so it lasts between 10.5 and
    // 18.5 seconds. The words stay the same until another shop is selected.
    tween(this.dialogBox)
      .to(0.2, { scale: 1 })
      .delay(pause())
      .to(0.3, { scale: 0 })
      .delay(pause())
      .call(() => this.talk())
      .start()
  }

  override onClose(): void {
    stopTweens(this.dialogBox)
  }
}
