/*
 * Presents the running event: its name, colours, pictures, description and rewards, and the time
 * left for gathering. Everything is filled once on opening from timeLimit.row, and the counter
 * component is started from here. The buttons lead to the exchange tab of the surrounding page and
 * to the gift popup.
 */
import type { Label, Node, RichText } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ColorGradient } from '#game/base/ui/comp/ColorGradient'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { CircleTab } from '../circle/ActCView'
import { countDown } from '../timeLeft'
import { ActCTimeLimitGiftMan } from '../timeLimitGift/ActCTimeLimitGiftMan'
import type { ActCTimeLimitItemCount } from './ActCTimeLimitItemCount'

/** How the event's material is gathered, for as long as it drops. */
export class ActCTimeLimitMainView extends TabPanelView {
  bg!: NativeImg
  titleBack!: NativeImg
  /** The event's name, and two fixed words. */
  titles!: Label[]
  rtDesc!: RichText
  rewards!: FullList<ItemRecord>
  labTime!: LabelCountDown
  count!: ActCTimeLimitItemCount
  btnShop!: Node
  btnGift!: Node

  override getActions(): ClickActions {
    return [
      [this.btnShop, () => Game.play.activityCircle.ui?.select(CircleTab.timeLimitShop)],
      [this.btnGift, () => ActCTimeLimitGiftMan.getIns().open()],
    ]
  }

  override onOpen(): void {
    const { timeLimit } = Game.data.activity
    // Comes before every read of timeLimit.row, including the one inside count.init. Without an
    // activity the page keeps what it had.
    if (!timeLimit.getActivity()) return
    // Uses the time left for drops, whereas the exchange page counts down its own period.
    countDown(this.labTime, timeLimit.getDropLeftTime(), () => Game.play.activityCircle.close())
    const { name, icon, color, desc, reward } = timeLimit.row
    this.titles[0]!.string = LangTool.getStr(name)
    this.paint(color)
    this.bg.url = `img/activity/icon/${icon}Bg`
    this.titleBack.url = `img/activity/icon/${icon}Di`
    this.rtDesc.string = LangTool.getStr(desc)
    this.count.init()
    this.rewards.datas = ItemTool.splitStr2Arr(reward)
  }

  /**
   * Expects three hex codes without "#", split by colons: "ffcc00:ff8800:331100" becomes
   * "#ffcc00", "#ff8800" and "#331100". The cast doesn't check this, so a shorter string would
   * leave a colour undefined.
   */
  private paint(color: string): void {
    const [first, second, dark] = color.split(':').map(code => `#${code}`) as [string, string, string]
    for (const label of this.titles) {
      // The first two of the four entries take the first colour and the last two the second. Each
      // title needs a ColorGradient component, or this line throws.
      label.getComponent(ColorGradient)!.colors = [first, first, second, second]
      label.outline = { color: dark, width: 6 }
      label.shadow = { color: dark, x: 3, y: -4, blur: 2 }
    }
  }
}
