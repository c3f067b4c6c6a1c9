import { Component, type Point, stopTweens, tween, Widget } from '#engine'
import { TimerTool } from '#game/base/util/TimerTool'
import { UILayer } from '../UILayer'

/** How far beyond the edge a sliding node starts. */
const OUTSIDE = 1000

/** Lets its node come in each time it is shown: grow, fade, turn, slide, or any of it together. Times are seconds. */
export class HCUIAniScaleBig extends Component {
  /** Plays whenever the node is shown; else only by `playAction`. */
  isAutoPlay = true
  delay = 0
  duration = 0.3
  durationBack = 0.1
  isOpenScale = false
  scaleStart = 0
  /** Grows to `scaleStartBack` first and then settles. */
  isOpenScaleBack = false
  scaleStartBack = 1
  isOpenOpacity = false
  opacityStart = 0
  isOpenRotation = false
  rotationAngle = 360
  isOpenMove = false
  /** Slides in from the nearest edge of the screen, else from `moveStart`. */
  isAutoScreenOut = true
  moveStart: Point = { x: 0, y: 0 }
  private widget: Widget | null = null
  private saved = { scaleX: 1, scaleY: 1, opacity: 255, angle: 0 }
  private place: Point | null = null
  private playing = false

  onLoad(): void {
    this.widget = this.getComponent(Widget)
    this.saveState(true)
  }

  onEnable(): void {
    if (this.isAutoPlay) this.playAction()
  }

  onDisable(): void {
    TimerTool.clearFrame(this, this.play)
    stopTweens(this.node)
    this.backState()
  }

  /** Plays with the next frame. */
  playAction(): void {
    TimerTool.frameOnce(1, this, this.play)
  }

  private play(): void {
    if (!this.node.activeInHierarchy) return
    // Played again on the way: what it looks like now is not what it returns to.
    if (this.playing) this.backState()
    this.saveState()
    // Containers place their children after these have loaded, so the place is read only now.
    this.place = { x: this.node.x, y: this.node.y }
    this.backState()
    stopTweens(this.node)
    this.playAni()
  }

  /** Nodes without a widget keep the state of their first load. */
  saveState(force = false): void {
    const { node, widget } = this
    if (!force && !widget) return
    widget?.updateAlignment()
    const { scaleX, scaleY, opacity, angle } = node
    this.saved = { scaleX, scaleY, opacity, angle }
  }

  backState(): void {
    const { node, saved, place } = this
    this.playing = false
    if (this.isOpenScale) Object.assign(node, { scaleX: saved.scaleX, scaleY: saved.scaleY })
    if (this.isOpenOpacity) node.opacity = saved.opacity
    if (this.isOpenRotation) node.angle = saved.angle
    if (this.isOpenMove && place) node.setPosition(place.x, place.y)
    if (this.widget) this.widget.enabled = true
  }

  private playAni(): void {
    const { saved, isOpenScale, isOpenScaleBack, isOpenOpacity, isOpenRotation, isOpenMove } = this
    const { scaleX, scaleY } = saved
    const peak = isOpenScaleBack ? { scaleX: this.scaleStartBack, scaleY: this.scaleStartBack } : { scaleX, scaleY }
    const chain = tween(this.node)
      .set({
        ...(isOpenScale && { scaleX: this.scaleStart, scaleY: this.scaleStart }),
        ...(isOpenOpacity && { opacity: this.opacityStart }),
        ...(isOpenMove && this.startPlace()),
      })
      .delay(this.delay)
      .to(
        this.duration,
        {
          ...(isOpenScale && peak),
          ...(isOpenOpacity && { opacity: saved.opacity }),
          ...(isOpenRotation && { angle: saved.angle + this.rotationAngle }),
          ...(isOpenMove && this.place),
        },
        'quintOut',
      )
    if (isOpenScaleBack) chain.to(this.durationBack, { scaleX, scaleY }, 'quadInOut')
    this.playing = true
    // It would fight the animation.
    if (this.widget) this.widget.enabled = false
    chain.call(() => this.backState()).start()
  }

  private startPlace(): Point {
    if (!this.isAutoScreenOut) return { x: this.moveStart.x, y: this.moveStart.y }
    const { layer } = UILayer.getIns()
    const { x, y } = layer.toLocalFromCorner(this.node.worldPosition)
    const ways = [
      { room: x, x: -OUTSIDE, y: 0 },
      { room: layer.height - y, x: 0, y: OUTSIDE },
      { room: layer.width - x, x: OUTSIDE, y: 0 },
      { room: y, x: 0, y: -OUTSIDE },
    ]
    // The first of equally near edges.
    const way = ways.reduce((best, next) => (next.room < best.room ? next : best))
    return { x: this.node.x + way.x, y: this.node.y + way.y }
  }
}
