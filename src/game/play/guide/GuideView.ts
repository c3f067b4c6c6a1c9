import { type ComponentClass, type Label, type Node, type Point, type Rect, stopTweens, tween, Widget } from '#engine'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LablePop } from '#game/base/ui/comp/LablePop'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { GuideBottomBarComp } from './guideOneTpl/GuideBottomBarComp'
import { GuideBuJiTequanComp } from './guideOneTpl/GuideBuJiTequanComp'
import { GuideDefaultComp } from './guideOneTpl/GuideDefaultComp'
import { GuideMasterLevelUpComp } from './guideOneTpl/GuideMasterLevelUpComp'
import { GuideMasterLuComp } from './guideOneTpl/GuideMasterLuComp'
import type { GuideOneTplComp } from './guideOneTpl/GuideOneTplComp'
import { bubblePlaces, centerOf, overlap, tapRect } from './places'
import type { GuideRow } from './rows'

const FIRST_STEP_MS = 300
const SKIP_BUTTON_MS = 300
/** From the side of the screen. */
const SKIP_MARGIN = 32
const TIP_MASK_OPACITY = 150
/** The spotlight: it closes in from afar and then breathes. */
const SPOT = { far: 1600, size: 250, breath: 22, closing: 0.35, breathing: 0.8 }

const BUBBLE_PADDING = 48

/** Windows that come and go on their own: no step waits for them. */
const unheard = ['guide/Guide', 'notice/Toast']

const variants: Record<number, ComponentClass<GuideOneTplComp>> = {
  2: GuideBuJiTequanComp,
  3: GuideMasterLuComp,
  4: GuideMasterLevelUpComp,
  5: GuideBottomBarComp,
}

/** Holds the steps of the running guide, lets one after the other begin, and draws what they show. */
export class GuideView extends UIView<{ group: number }> {
  btnSkip!: Node
  /** Darkens the screen and keeps all touches. */
  tipMask!: Node
  /** The helper with its words; a tap takes it away. */
  nodeTip!: Node
  labTip!: LablePop
  /** A round hole in its child, the dark layer. */
  spot!: Node
  dark!: Node
  bubble!: Node
  labBubble!: Label
  arrow!: Node
  /** The window whose opening or closing is being told; empty at other times. */
  openUIName = ''
  closeUIName = ''
  private rows: GuideRow[] = []
  private step: GuideOneTplComp | null = null
  private finger: SpineEffect | null = null

  override onInit(): void {
    this.hideAll()
  }

  override getHandlers(): MsgHandlers {
    return {
      [UIEventType.UIManOpen]: ({ prefab }) => this.windowEvent('openUIName', prefab),
      [UIEventType.UIManClose]: ({ prefab }) => this.windowEvent('closeUIName', prefab),
    }
  }

  override getActions(): ClickActions {
    return [[this.btnSkip, () => this.skip()]]
  }

  get guiding(): boolean {
    return !!this.step
  }

  // ---- one step after the other --------------------------------------------------------------------

  override onOpen({ group }: { group: number }): void {
    if (this.guiding) return
    this.hideAll()
    this.rows = Game.tpl.getInfo(TplType.Guide, null, { group })
    TimerTool.once(FIRST_STEP_MS, this, this.showNextGuide)
    // The first step may wait for the end of something that is over by now.
    for (const prefab of Game.play.guide.closedMeanwhile) this.windowEvent('closeUIName', prefab)
  }

  private windowEvent(kind: 'openUIName' | 'closeUIName', prefab: string): void {
    if (!this.rows.length || this.guiding || unheard.includes(prefab)) return
    const waiting = this.rows
    this[kind] = prefab
    this.showNextGuide()
    this[kind] = ''
    // The step was over at once: what follows may need no event.
    if (this.rows !== waiting && this.rows.length && !this.guiding) this.showNextGuide()
  }

  private showNextGuide(): void {
    const [row] = this.rows
    if (!row) {
      this.skip()
      return
    }
    if ((row.openUIName ?? '') !== this.openUIName || (row.closeUIName ?? '') !== this.closeUIName) return
    TimerTool.clear(this, this.showNextGuide)
    this.hideAll()
    this.endStep()
    this.rows = this.rows.slice(1)
    this.step = this.node.addComponent(variants[row.scriptCode ?? 0] ?? GuideDefaultComp)
    this.step.startGuide(row, this)
  }

  /** To be called by the running step. */
  completeOneGuide(): void {
    this.hideAll()
    this.endStep()
    this.showNextGuide()
  }

  /** Ends the whole guide. */
  skip(): void {
    TimerTool.clear(this, this.showNextGuide)
    this.endStep()
    this.hideAll()
    this.rows = []
    this.emitClose()
  }

  private endStep(): void {
    const { step } = this
    this.step = null
    step?.destroy()
  }

  // ---- what the steps show -------------------------------------------------------------------------

  showTipGuide({ descTip }: GuideRow): void {
    this.showTipMask(TIP_MASK_OPACITY)
    this.nodeTip.active = true
    this.labTip.startPlay(descTip ?? '')
    stopTweens(this.nodeTip)
    this.nodeTip.scale = 0.8
    tween(this.nodeTip).to(0.25, { scale: 1 }, 'backOut').start()
    this.showSkipLater()
  }

  /** Points at a node, and answers where it may be tapped, measured from the window's lower left corner. */
  showClickGuide(row: GuideRow, target: Node): Rect {
    const rect = tapRect(row.targetRect, this.positionOf(target), target)
    this.placeSkip(rect)
    const middle = centerOf(rect)
    const center = { x: middle.x - this.node.width / 2, y: middle.y - this.node.height / 2 }
    this.showCircleMask(center)
    this.showFinger(center)
    this.showBubble(row, center)
    this.showSkipLater()
    return rect
  }

  /** Where a node stands, measured from the window's lower left corner. */
  positionOf(target: Node): Point {
    return this.node.toLocalFromCorner(target.worldPosition)
  }

  /** At the right, unless that covers the place to tap. */
  private placeSkip(rect: Rect): void {
    const widget = this.btnSkip.getComponent(Widget)!
    const place = (side: 'left' | 'right') => {
      widget.left = side === 'left' ? SKIP_MARGIN : null
      widget.right = side === 'right' ? SKIP_MARGIN : null
      widget.updateAlignment()
    }
    place('right')
    if (overlap(rect, this.skipGuideRect)) place('left')
  }

  get skipGuideRect(): Rect {
    return tapRect(null, this.positionOf(this.btnSkip), this.btnSkip)
  }

  showTipMask(opacity: number): void {
    this.clearMask()
    this.tipMask.active = true
    this.tipMask.opacity = opacity
  }

  /** Leaves only a circle of the screen light; `center` is measured from the middle of the window. */
  showCircleMask({ x, y }: Point): void {
    const { spot, dark } = this
    const moved = spot.active
    this.clearMask()
    spot.active = true
    spot.setPosition(x, y)
    dark.setSize(this.node.width, this.node.height + 200)
    dark.setPosition(-x, -y)
    stopTweens(spot)
    if (!moved) spot.setSize(SPOT.far, SPOT.far)
    tween(spot)
      .to(SPOT.closing, { width: SPOT.size, height: SPOT.size }, 'quadOut')
      .call(() => this.breathe())
      .start()
  }

  private breathe(): void {
    const wide = SPOT.size + SPOT.breath
    tween(this.spot)
      .to(SPOT.breathing, { width: wide, height: wide }, 'quadInOut')
      .to(SPOT.breathing, { width: SPOT.size, height: SPOT.size }, 'quadInOut')
      .repeat()
      .start()
  }

  clearMask(): void {
    this.tipMask.active = false
    this.spot.active = false
    stopTweens(this.spot)
  }

  private showFinger({ x, y }: Point): void {
    if (!this.finger) {
      this.finger = UITool.getSpineEffect()
      this.finger.url = 'ui/xsyindao/shou'
    }
    const { node } = this.finger
    node.setPosition(x, y)
    if (!node.parent) this.node.addChild(node)
  }

  private showBubble({ descBubble, bubbleDir }: GuideRow, center: Point): void {
    const { bubble, arrow, labBubble } = this
    bubble.active = !!descBubble
    if (!descBubble) return
    labBubble.string = LangTool.getStr(descBubble)
    labBubble.measure()
    bubble.height = labBubble.node.height + BUBBLE_PADDING
    const place = bubblePlaces(bubbleDir ?? 3, bubble.height)
    bubble.setPosition(center.x + place.x, center.y + place.y)
    arrow.setPosition(place.arrow.x, place.arrow.y)
    arrow.angle = place.arrow.angle
    arrow.scaleX = place.arrow.flip
  }

  private showSkipLater(): void {
    TimerTool.once(SKIP_BUTTON_MS, this, this.showSkip)
  }

  private showSkip(): void {
    this.btnSkip.active = true
  }

  hideAll(): void {
    TimerTool.clear(this, this.showSkip)
    this.clearMask()
    this.nodeTip.active = this.bubble.active = this.btnSkip.active = false
    this.labTip.stopPlay()
    this.finger?.node.detach()
  }

  override onDestroy(): void {
    super.onDestroy()
    this.finger?.node.destroy()
  }
}
