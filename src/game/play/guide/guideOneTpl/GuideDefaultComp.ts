/*
 * Carries out a guide step that either shows a text or leads the player to a node. For a tap it
 * searches until the target can be reached, waits a moment, shows the finger and filters touches,
 * then follows the target while it moves. When the target gets out of reach, the finger and the
 * filter go and the search begins anew. Pointing, following and the touch check share the target,
 * its rectangle and its last position.
 */
import { type Node, type Point, type Rect, type TouchEvent, TouchType } from '#engine'
import { UILayer } from '#game/base/ui/UILayer'
import { UIMan } from '#game/base/ui/UIMan'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'
import { GuideTool } from '../GuideTool'
import { within } from '../places'
import type { GuideRow } from '../rows'
import { GuideOneTplComp } from './GuideOneTplComp'
import { swallowRest, TouchFilter } from './TouchFilter'

const TIP = 1
const RETRY_MS = 80
const FOLLOW_MS = 100
/** How far a target moves, in design units, before the finger goes after it. */
const FOLLOW_DISTANCE = 10
const DELAY_MS = 201
const MASK_OPACITY = 150

/** A text to read, or a place to tap: then no other touch gets through. */
export class GuideDefaultComp extends GuideOneTplComp {
  protected guideRect: Rect | null = null
  protected target: Node | null = null
  private lastPos: Point = { x: 0, y: 0 }
  private filter: TouchFilter | null = null

  override updateGuide(): void {
    if (this.guideTpl.type !== TIP) {
      this.checkGuide()
      return
    }
    this.ui.nodeTip.on(TouchType.End, this.touchNodeTip, this)
    this.ui.showTipGuide(this.guideTpl)
  }

  /** Looks for the target until the player can reach it. */
  checkGuide(): void {
    if (!this.isValid) return
    const target = this.findTarget()
    if (target) {
      this.ui.showTipMask(MASK_OPACITY)
      // Waits `delayTime`, or 201 ms when that is null or 0. The target may vanish meanwhile, so
      // `showClickGuide` tests it again.
      TimerTool.once(this.guideTpl.delayTime || DELAY_MS, this, this.showClickGuide, [this.guideTpl, target])
    } else this.delayCheckGuide()
  }

  /** The target, if it can be tapped now. The search may also find that the step is done. */
  private findTarget(): Node | null {
    const { targetPanel, id } = this.guideTpl
    const { scenario } = Game.play
    // A scenario on screen only postpones the step: null makes the caller look again after 80 ms.
    // A panel without a manager ends it instead.
    if (scenario.opened || scenario.opening) return null
    const man = UIMan.getManByPrefab(targetPanel ?? '')
    if (!man) {
      console.log(`没有找到门板结束 ${targetPanel}:${id}`)
      this.complete()
      return null
    }
    // The window is tested before `getTarget` runs, because overrides of that method act on the
    // window or end the step.
    const target = this.checkUiCanTouch(man) ? this.getTarget(man) : null
    return target?.activeInHierarchy ? target : null
  }

  delayCheckGuide(): void {
    if (this.isValid) TimerTool.once(RETRY_MS, this, this.checkGuide)
  }

  checkUiCanTouch(man: UIMan): boolean {
    return UILayer.getIns().checkUiCanTouch(man.prefabName)
  }

  /**
   * The key "custom" leaves the choice to a subclass, another key is looked up in `GuideTool`, and
   * a row without a key points at the window's root node.
   */
  getTarget(man: UIMan): Node | null {
    const { targetComponent } = this.guideTpl
    if (targetComponent === 'custom') return this.getCustomTarget(this.guideTpl)
    return targetComponent ? GuideTool.getItem(targetComponent) : (man.ui?.node ?? null)
  }

  showClickGuide(row: GuideRow, target: Node): void {
    if (!this.reachable(target)) {
      this.searchAnew()
      return
    }
    this.target = target
    this.point(row, target)
    this.addMaskClick()
    TimerTool.loop(FOLLOW_MS, this, this.onTargetPosChanged)
  }

  private point(row: GuideRow, target: Node): void {
    this.lastPos = this.ui.positionOf(target)
    this.guideRect = this.ui.showClickGuide(row, target)
  }

  private onTargetPosChanged(): void {
    const { target, lastPos } = this
    if (!target) return
    if (!this.reachable(target)) {
      this.searchAnew()
      return
    }
    const { x, y } = this.ui.positionOf(target)
    // `lastPos` changes only when the finger does, so slow moves add up. An offset of (6, 8) is
    // exactly 10 and is ignored; (8, 8) is about 11.3 and moves the finger.
    if (Math.hypot(x - lastPos.x, y - lastPos.y) <= FOLLOW_DISTANCE) return
    console.log('更改引导位置')
    this.point(this.guideTpl, target)
  }

  /** A question of the game may come between, or the target's window may go. */
  private reachable(target: Node): boolean {
    return target.activeInHierarchy && UILayer.getIns().checkUiCanTouch(this.guideTpl.targetPanel ?? '')
  }

  private searchAnew(): void {
    this.clearEvent()
    this.ui.hideAll()
    this.delayCheckGuide()
  }

  touchNodeTip(): void {
    console.log('正确点击Tip', this.guideTpl.id)
    this.complete()
  }

  override complete(): void {
    // Listeners, filter and follow loop go before the view is told that the step is done.
    this.clearEvent()
    super.complete()
  }

  clearEvent(): void {
    this.removeMaskClick()
    // `ui` is unset if the component is destroyed before `startGuide`.
    this.ui?.nodeTip.off(TouchType.End, this.touchNodeTip, this)
    TimerTool.clear(this, this.onTargetPosChanged)
    this.target = null
  }

  addMaskClick(): void {
    this.filter ??= new TouchFilter(event => this.nextClick(event))
  }

  removeMaskClick(): void {
    this.filter?.remove()
    this.filter = null
  }

  /** Lets a touch through to the target and to the skip button alone. */
  private nextClick(event: TouchEvent): void {
    const { ui, guideRect, guideTpl } = this
    const point = ui.node.toLocalFromCorner(event.location)
    // Tested first, so skipping wins where the two areas overlap.
    if (within(point, ui.skipGuideRect)) {
      ui.skip()
      return
    }
    if (!guideRect || !within(point, guideRect)) {
      event.stopPropagation()
      return
    }
    // The special action replaces the target's own answer, so this event is stopped and, if the
    // touch still goes on, its remaining events too.
    if (guideTpl.specialType) {
      event.stopPropagation()
      if (event.type !== TouchType.End) swallowRest(event)
      this.doSpecialType(guideTpl.specialType)
    }
    // Any event inside the rectangle completes the step, usually the touch's start. It isn't
    // stopped, so the target still gets the tap.
    console.log('正确点击完成', guideTpl.id)
    this.complete()
  }

  override onDestroy(): void {
    this.clearEvent()
    // Also drops a waiting search or a delayed `showClickGuide`, which `clearEvent` leaves
    // running.
    TimerTool.clearAll(this)
  }
}
