/*
 * Lets the player gather several heroes up to a limit, shows what they would leave behind and
 * sends them away together. The select flag on the entries is the only record of the choice. Taps,
 * quick filling and clearing change that flag and then call showChosen, which recounts and redraws
 * the reward. A separate switch turns automatic exile on or off.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { MsgCliBag, MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import type { Shown } from '#game/base/util/grid/GridTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { Game } from '#game/Game'
import { exileRefund } from '../refunds'
import { TimeHousePanel } from '../TimeHousePanel'
import { type HeroSelectEntry, TimeHouseTool } from '../TimeHouseTool'

const MOST = 1003
const PLAIN_STAR = 3
const PRECIOUS_STAR = 5
const HERO_SHOP = 12

function popUp(node: Node): void {
  // A pop still running is stopped first, or two tweens would pull at the same scale and opacity.
  stopTweens(node)
  node.scale = 0.5
  node.opacity = 0
  // The node grows from 0.5 to 1.1 while it fades in, then settles at 1.
  tween(node).to(0.15, { scale: 1.1, opacity: 255 }).to(0.1, { scale: 1 }).start()
}

const toast = (text: string) => Game.play.notice.showToast({ text })

/** Heroes leave for good, and leave something behind. */
export class ExileView extends TimeHousePanel<HeroSelectEntry> {
  btns!: Node
  put!: Node
  cancel!: Node
  putput!: Node
  automatic!: Node
  /** Ticks the switch. */
  gou!: Node
  wenzi!: Label
  getText!: Node
  RewardList!: List<Shown>
  center!: ListAutoCenter
  shop!: Node
  protected readonly words = { host: 2, help: 750015 }
  /** The most heroes that leave at once. */
  private PutMax = 0
  private entries: HeroSelectEntry[] = []

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        if (type === ItemType.Hero) this.renew()
      },
      [MsgCliHero.LockChange]: () => this.renew(),
    }
  }

  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.put, () => this.exile()],
      [this.cancel, () => this.clear()],
      [this.putput, () => this.quickPut()],
      [this.automatic, () => this.turnAutomatic()],
      [this.shop, () => Game.play.shop.open({ shopID: HERO_SHOP })],
    ]
  }

  override onInit(): void {
    super.onInit()
    this.PutMax = Number(Game.tpl.getGlobal(MOST))
  }

  override onOpen(): void {
    this.entries = TimeHouseTool.updataSelect(TimeHouseTool.getHeroList())
    this.beginList()
    TimeHouseTool.panelTW(this.btns)
    TweenTool.TweenBtn(this.shop)
  }

  /**
   * Reads all entries, so heroes chosen under another filter still count towards the limit and the
   * reward.
   */
  private get chosen(): HeroSelectEntry[] {
    return this.entries.filter(({ select }) => select)
  }

  protected override showList(): void {
    const shown = this.entries.filter(({ it }) => this.passes(it.tpl))
    // Unlocked heroes come first, then low stars, then low levels. quickPut relies on this order
    // to take the least valuable ones first.
    shown.sort((a, b) => Number(a.lock) - Number(b.lock) || a.it.tpl.star - b.it.tpl.star || a.it.level - b.it.level)
    this.list.datas = shown
    this.Nothing.active = !shown.length
    // The tick follows the stored setting whenever the list is drawn.
    this.gou.active = !!Game.data.TimeHouseData.autoResolve
    this.showChosen()
  }

  private showChosen(): void {
    const { chosen } = this
    const some = chosen.length > 0
    // Pops only when the choice goes from nobody to somebody. It must stand before the next line,
    // which makes the node active and would hide that change.
    if (some && !this.getText.active) popUp(this.getText)
    this.cancel.active = this.getText.active = this.RewardList.node.active = some
    this.showHost(!some)
    this.wenzi.string = LangTool.getStr('已放入{s0}/{s1}', [chosen.length, this.PutMax])
    const items = exileRefund(chosen.map(({ it }) => it))
    this.center.updateLength(items.length)
    this.RewardList.datas = items
    this.RewardList.appearCell(0.02)
  }

  // ---- choosing ------------------------------------------------------------------------------------

  protected override onCellClick(index: number, entry: HeroSelectEntry): void {
    // The lock is tested first, so a tap on a hero held by it changes nothing.
    if (HeroTool.checkLock(entry.it, 2)) return
    // The limit is asked about only when adding. A chosen hero can be taken out even when the
    // number is full, and no toast appears then.
    if (!entry.select && this.isFull()) return
    entry.select = !entry.select
    this.list.getCell(index)?.updateData()
    this.showChosen()
  }

  /**
   * Shows the toast itself when full, so it should be called only when a hero is about to be
   * added.
   */
  private isFull(): boolean {
    const full = this.chosen.length >= this.PutMax
    if (full) toast(LangTool.getStr('每次最多可放逐{s0}个食灵', [this.PutMax]))
    return full
  }

  private quickPut(): void {
    if (this.isFull()) return
    // Takes from the list as shown, so the filter narrows what is put in. Heroes already chosen,
    // locked or above three stars are passed over.
    const plain = this.list.datas.filter(
      ({ it, select }) => !select && it.tpl.star <= PLAIN_STAR && !HeroTool.checkLock(it),
    )
    if (!plain.length) {
      toast('快速放入只能放入1~3星的食灵')
      return
    }
    // The test at the top leaves at least one place. With a limit of 30 and 28 chosen, room is 2
    // and the first two plain heroes go in.
    const room = this.PutMax - this.chosen.length
    for (const entry of plain.slice(0, room)) entry.select = true
    this.redraw()
  }

  private clear(): void {
    // Heroes hidden by the filter are cleared too, as the loop runs over all entries.
    for (const entry of this.entries) entry.select = false
    this.redraw()
  }

  private redraw(): void {
    this.list.map(cell => cell.updateData())
    this.showChosen()
  }

  // ---- asking the server ---------------------------------------------------------------------------

  private exile(): void {
    const { chosen } = this
    // The uids are fixed at the tap, and the confirm callback sends this same set even if the
    // choice changes meanwhile.
    const uids = chosen.map(({ it }) => it.uid!)
    const send = () => Game.msg.sendSrv(MsgSrvHero.ExileReq, { uids })
    // Three outcomes: nobody chosen gives a toast, heroes all below five stars leave at once, and
    // a single one of five or more asks for confirmation first.
    if (!uids.length) toast('请选择食灵后再进行放逐!')
    else if (chosen.every(({ it }) => it.tpl.star < PRECIOUS_STAR)) send()
    else
      Game.play.notice.showMsgBox({
        title: '食灵放逐',
        text: '本次放逐含五星以上食灵,确定是否放逐？',
        yesDelay: 3,
        yesCallback: send,
      })
  }

  private turnAutomatic(): void {
    // The tick flips before any answer comes, and its new state is what is sent. The next showList
    // sets it from the stored setting again.
    this.gou.active = !this.gou.active
    Game.msg.sendSrv(MsgSrvHero.Decompose, { autoResolve: this.gou.active })
  }
}
