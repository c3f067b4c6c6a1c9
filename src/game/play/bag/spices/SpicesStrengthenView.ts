/*
 * Feeds a spice with props and other spices, and previews the level it would reach. The base view
 * keeps the picked food and its worth in added; from that, updateLvUp works out the result and
 * stores it in fed, on which the texts, the missing amount and the final question rely. Confirming
 * sends the request, and the server's level-up message draws the window anew. A meal that
 * overshoots the top goes through the window of returns first.
 */
import type { Label, Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { feedSpice, spiceWorth } from '#game/base/rules/spices'
import { TplType } from '#game/base/tpl/TplType'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ClickActions } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { FeedCell, FeedView, type Food, type Meal } from '../FeedView'
import { showIcon } from '../ItemTipView'
import { refTo, type SpiceArgs } from './args'
import { baseAttrs } from './attributes'
import type { SpicesAttrLine } from './SpicesAttrLine'
import { SpicesReturnMan } from './SpicesReturnMan'

const HELP = 750123
/** The player is asked before a spice of that quality is eaten. */
const PRECIOUS = 3

export class SpicesStrengthenCell extends FeedCell {}

export class SpicesStrengthenView extends FeedView<SpiceArgs> {
  close!: Node
  tip!: Node
  ctn!: Node
  labName!: Label
  lv!: Label
  numbers!: Label
  pre!: ProgressBar
  old!: SpicesAttrLine[]
  new!: SpicesAttrLine[]
  /** All that is gone at the top level. */
  growing!: Node
  /** Says so. */
  grown!: Node
  btnCancel!: Node
  btnAKey!: Node
  btnUp!: Node
  protected readonly words = {
    full: '已满级，不可添加，再加就浪费了',
    nothing: '未选中任何升级材料',
    precious: {
      text: '吞噬的材料中包含幽级及以上品质的香料，是否继续？',
      yesText: '继续',
      yesDelay: 3,
      notAgain: '香料升级',
    },
  }
  /** Where the picked materials lead. */
  private fed!: ReturnType<typeof feedSpice>

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.SpicesLvUp]: ({ spicesData }) => {
        // Level-ups of other spices are ignored; the optional args cover a message that comes
        // before the first opening.
        if (spicesData.uid === this.args?.spicesData.uid) this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.btnCancel, () => this.clear()],
      [this.btnAKey, () => this.selectLevel()],
      [this.btnUp, () => this.confirm()],
    ]
  }

  override onOpen(args: SpiceArgs): void {
    this.args = args
    this.labName.string = LangTool.getStr(args.spicesData.name)
    this.refresh()
  }

  private refresh(): void {
    showIcon(this.args.spicesData, this.ctn)
    // This must come before fed is read below: fed is set in updateLvUp alone, and would still
    // hold the state before the level-up.
    this.refill()
    this.growing.active = !this.fed.top
    this.grown.active = this.fed.top
    this.list.scrollTo(0)
  }

  /** Props, then spices from the smallest meal on. */
  protected getFood(): Food[] {
    // A spice can't eat itself, so it is taken out by uid.
    const { uid } = this.args.spicesData
    const spices = Game.data.bag.spices.list
      .filter(spice => spice.uid !== uid)
      .sort((a, b) => (a.tpl.exp ?? 0) - (b.tpl.exp ?? 0))
    return [
      ...this.propsIn(TplType.SpicesLevelProp),
      ...spices.map(spice => this.food(spice, spiceWorth(Game.tpl, spice))),
    ]
  }

  // ---- what the picked materials do ----------------------------------------------------------------

  protected updateLvUp(): void {
    const { spicesData } = this.args
    // The result is stored as well as shown, because missing and ask read it later.
    const { level, rest, needed } = (this.fed = feedSpice(Game.tpl, spicesData, this.added))
    this.lv.string = `LV.${level}`
    // Needed is null when no further level follows. Otherwise a rest of 30 with 120 needed reads
    // "30/120" and fills a quarter of the bar.
    this.numbers.string = needed === null ? 'Max' : `${rest}/${needed}`
    this.pre.progress = needed === null ? 1 : rest / needed
    this.btnCancel.active = this.added > 0
    // The old lines stay at the present level, the new ones show the level reached. They are
    // coloured as raised just when the meal gains a whole level, not for mere progress.
    this.showAttrs(this.old, spicesData.level ?? 0, false)
    this.showAttrs(this.new, level, level > (spicesData.level ?? 0))
  }

  private showAttrs(lines: readonly SpicesAttrLine[], level: number, raised: boolean): void {
    const attrs = baseAttrs(this.args.spicesData.tid, level)
    // Lines without an attribute are hidden, since the prefab may hold more lines than the spice
    // has attributes.
    lines.forEach((line, index) => {
      const attr = attrs[index]
      line.node.active = !!attr
      if (attr) line.data = { attr, raised }
    })
  }

  // ---- feeding -------------------------------------------------------------------------------------

  protected get missing(): number | null {
    // How much is still lacking for the next level: 120 needed and a rest of 30 give 90. Null
    // means that nothing more can be gained.
    const { needed, rest } = this.fed
    return needed === null ? null : needed - rest
  }

  /**
   * Quality 3 itself already counts as precious.
   */
  protected isPrecious({ tpl }: ItemData): boolean {
    return tpl.quality >= PRECIOUS
  }

  /** What is too much comes back: the player sees it first. */
  protected override ask(data: readonly Food[], spices: readonly ItemData[], send: () => void): void {
    // At the top level a rest above 0 is surplus, and the window of returns replaces the base's
    // question. A meal that ends exactly at the top has a rest of 0 and takes the usual way, like
    // one that stays below it.
    const { top, rest } = this.fed
    if (!top || !rest) super.ask(data, spices, send)
    else SpicesReturnMan.getIns().open({ exp: rest, spicesData: this.args.spicesData, data, cell: send })
  }

  protected feed({ uids, items }: Meal): void {
    // Eaten spices go by uid and props as items; refTo adds which spice is fed.
    Game.msg.sendSrv(MsgSrvHero.SpicesLevelUpReq, { costUids: uids, consume: { items }, ...refTo(this.args) })
  }
}
