/*
 * Runs the page where badges are merged. A ForgePlan holds the choice: updateAll makes a new one
 * from the bag, which drops whatever was chosen, and updatePlan redraws slots, price and result
 * from it. Clicks on the list, the slots and the add button change the plan and then redraw.
 * Merging copies the chosen uids, lets the effect play and only then sends them; badge messages
 * lead back to updateAll. The gauge and the building's output are drawn apart, as they don't
 * depend on the choice.
 */
import { type Label, type Node, type Sprite, stopTweens, tween } from '#engine'
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import { MsgCliBag, MsgCliHero, MsgCliManor, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { showRing } from '#game/base/ui/comp/ring'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { Giveable } from '../../../bag/badge/BadgeMaterialCell'
import { BadgeSkillPreviewMan } from '../../../bag/badge/preView/BadgeSkillPreviewMan'
import { showIcon } from '../../../bag/ItemTipView'
import { ManorHallBonusUpMan } from '../../hall/ManorHallBonusUpMan'
import type { ManorReward } from '../../ManorReward'
import { BadgeSmeltingRewardMan } from './BadgeSmeltingRewardMan'
import type { BadgeSynthesisCell } from './BadgeSynthesisCell'
import { ForgePlan } from './ForgePlan'
import { lookAt, previewOf, smelting } from './smelting'

const HELP = 750022
/** Milliseconds for which badges are seen to melt before they are sent. */
const MELTING = 600
const LACKING = '没有添加足够的材料'

/** Several badges of a kind become one of a better kind. */
export class BadgeSynthesisView extends UIView<{ bornNode: Node; id: number }> {
  private id = 0
  private plan!: ForgePlan
  /**
   * The badge shown as the target; null until the choice is complete and makes something, and a
   * click on the target does nothing then.
   */
  private result: BadgeData | null = null
  /** Something melts. */
  private busy = false
  /**
   * Where the slots rest, by index, as they lay before any animation.
   */
  private homes: { x: number; y: number }[] = []
  reward!: ManorReward
  btnTip!: Node
  btnSkills!: Node
  btnUp!: Node
  dotUp!: Node
  /** The gauge of what merged badges leave. */
  gauge!: Node
  ring!: Sprite
  ringEnd!: Node
  gaugeIcon!: Node
  gaugeNum!: Label
  gaugeDot!: Node
  effect!: SpineEffect
  /** Comes in by fading. */
  centre!: Node
  slots!: Node[]
  slotIcons!: Node[]
  target!: Node
  targetIcon!: Node
  labRate!: Label
  price!: Node
  cost!: CostCell
  btnAdd!: Node
  labAdd!: Label
  btnMerge!: Node
  list!: List<BadgeSynthesisCell['data']>
  no!: Node

  override getHandlers(): MsgHandlers {
    // Messages are skipped while the page is closed. Nothing is lost by it, because onOpen draws
    // everything anew.
    const whileOpen = (act: () => void) => () => {
      if (this.opened) act()
    }
    const all = whileOpen(() => this.updateAll())
    const output = whileOpen(() => this.updateOutput())
    const outputAndDots = whileOpen(() => {
      this.updateOutput()
      Game.data.manorData.ShowInstitute()
    })
    return {
      [MsgCliHero.BadgeSynthetic]: all,
      [MsgSrvHero.BadgeDataRec]: all,
      [MsgCliHero.BadgeLockChange]: all,
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        // Wealth has no part in the choice, so the plan is redrawn but not replaced; updateAll
        // would unselect everything here.
        if (this.opened && type === ItemType.Wealth) this.updatePlan()
      },
      [MsgCliManor.ManorConditions]: outputAndDots,
      [MsgCliManor.ManorLvUp]: outputAndDots,
      [MsgCliManor.ManorAppointment]: output,
    }
  }

  override onInit(): void {
    // Has to be read once, before enter() moves the slots. Read at each opening, it could take a
    // point halfway through a tween for the home.
    this.homes = this.slots.map(({ x, y }) => ({ x, y }))
  }

  override onOpen({ bornNode, id }: { bornNode: Node; id: number }): void {
    this.id = id
    bornNode.addChild(this.node)
    this.updateAll()
    this.updateOutput()
    this.enter()
  }

  // ---- what it shows -------------------------------------------------------------------------------

  private updateAll(): void {
    // The new plan starts with nothing selected and all slots empty, so the list and the slots
    // must be drawn after it.
    this.plan = new ForgePlan(Game.data.bag.badge.list, this.slots.length)
    this.updateGauge()
    // The plan's own objects become the list's data, each with its callback added. When toggle()
    // flips `select` on one, the cell finds it at its next updateData().
    this.list.datas = this.plan.candidates.map(material =>
      Object.assign(material, { choose: () => this.choose(material) }),
    )
    this.no.active = !this.plan.candidates.length
    this.updatePlan()
  }

  private updateOutput(): void {
    this.reward.show(this.id)
    this.dotUp.active = !!Game.data.manorData.HallDotList?.[this.id]
  }

  private updateGauge(): void {
    const { reward, needed, value, ready } = smelting()
    // The share isn't capped here: 250 points of 200 go in as 1.25.
    showRing(this.ring, this.ringEnd, value / needed)
    this.gaugeDot.active = ready
    this.ringEnd.active = !ready
    this.gaugeNum.string = `${value}/${needed}`
    showIcon(previewOf(reward), this.gaugeIcon).hideBg()
  }

  /** After every change of what is chosen. */
  private updatePlan(): void {
    const { slots, complete, forging } = this.plan
    this.list.map(cell => cell.updateData())
    for (const [index, badge] of slots.entries()) this.showBadge(this.slotIcons[index]!, badge)
    this.labAdd.string = complete ? '一键卸下' : '一键添加'
    // Less than a full set counts as making nothing. If a set takes 3, two badges show neither
    // price nor target; three show both, provided there is a forging row for that number.
    const made = complete ? forging : undefined
    this.price.active = !!made
    this.result = made ? previewOf(made.targetid) : null
    this.showBadge(this.targetIcon, this.result)
    // Rate and cost keep their old values here, while `price` is switched off.
    if (!made) return
    this.labRate.string = `成功率${made.success}%`
    // Only the first entry of the cost is shown.
    this.cost.data = ItemTool.splitStr2Arr(made.cost)[0]!
  }

  private showBadge(place: Node, badge: BadgeData | null): void {
    // An empty place loses its icon; one that had none is left as it is.
    if (badge) showIcon(badge, place)
    else GridTool.removeGrid(place)?.destroy()
  }

  /** The centre fades in while the slots spring out of it. */
  private enter(): void {
    for (const node of [this.centre, ...this.slots]) {
      // Opening again during the animation would otherwise leave two tweens pulling at the same
      // node.
      stopTweens(node)
      node.opacity = 0
    }
    tween(this.centre).delay(0.3).to(0.3, { opacity: 255 }).start()
    for (const [index, slot] of this.slots.entries()) {
      const { x, y } = this.homes[index]!
      // Halfway between the origin and the home: a slot at (120, -80) starts from (60, -40) and
      // springs back to its place.
      slot.setPosition(x / 2, y / 2)
      tween(slot).delay(0.3).to(0.3, { opacity: 255 }).start()
      tween(slot).delay(0.3).to(1, { x, y }, 'elasticOut').start()
    }
  }

  // ---- what the player does ------------------------------------------------------------------------

  override getActions(): ClickActions {
    return [
      [this.btnTip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.btnSkills, () => BadgeSkillPreviewMan.getIns().open()],
      [this.btnUp, () => ManorHallBonusUpMan.getIns().open(this.id)],
      [this.gauge, () => this.sounding(() => BadgeSmeltingRewardMan.getIns().open())],
      [this.btnAdd, () => this.addAll()],
      [this.btnMerge, () => this.merge()],
      [this.target, () => this.result && this.sounding(() => lookAt(this.result!))],
      ...this.slots.map((slot, index) => [slot, () => this.release(index)] as const),
    ]
  }

  private sounding(act: () => void): void {
    MusicTool.playSound('btn_base')
    act()
  }

  private toast(text: string): void {
    Game.play.notice.showToast({ text })
  }

  private choose(material: Giveable): void {
    // A refusal comes as the text to show, and the plan is unchanged then, so there is nothing to
    // redraw.
    const refusal = this.plan.toggle(material)
    if (refusal) this.toast(refusal)
    else this.updatePlan()
  }

  private release(slot: number): void {
    // A click on an empty slot makes no sound and redraws nothing.
    if (!this.plan.slots[slot]) return
    this.sounding(() => this.plan.release(slot))
    this.updatePlan()
  }

  private addAll(): void {
    // One button does both: it clears a complete choice and otherwise looks for a full set. fill()
    // clears first, so a partial choice is gone even when no set is found, and the redraw below is
    // needed either way.
    if (this.plan.complete) this.plan.clear()
    else {
      this.list.scrollTo(0)
      if (!this.plan.fill()) this.toast('合成条件不足')
    }
    this.updatePlan()
  }

  /** Sends what is chosen now, whatever happens to the choice while it melts. */
  private merge(): void {
    const { chosen, forging } = this.plan
    // While one request melts, further clicks are ignored; send() lets them through again.
    if (this.busy) return
    if (!forging) {
      this.toast(LACKING)
      return
    }
    this.busy = true
    this.effect.playAnimation('default1')
    TimerTool.once(MELTING, this, this.send, [{ type: forging.id, uids: chosen.map(({ uid }) => uid!) }])
  }

  private send(request: MsgBody<typeof MsgSrvHero.BadgeSyntheticReq>): void {
    // Freed before the uids are checked, so that a request which is dropped doesn't block the next
    // merge.
    this.busy = false
    this.effect.playAnimation('default')
    // A badge that went in the answer to an earlier request can't go again.
    if (request.uids.every(uid => Game.data.bag.badge.getItem(uid)))
      Game.msg.sendSrv(MsgSrvHero.BadgeSyntheticReq, request)
  }
}
