import { Component, type Point, ScrollView, type TouchEvent, TouchType } from '#engine'

/** Decides for each touch whether this scroll view or the one around it moves. */
export class ListNested extends Component {
  /** How far a finger moves before that; smaller is more sensitive. */
  scope = 10
  /** The inner scroll view; none: the node's own. */
  list: ScrollView | null = null
  /** The inner one scrolls up and down and the outer one sideways, not the other way round. */
  reverse = false
  private from: Point = { x: 0, y: 0 }

  start(): void {
    this.list ??= this.getComponent(ScrollView)
    this.list?.content.on(TouchType.Start, this.touchStart, this)
  }

  onDestroy(): void {
    const content = this.list?.isValid ? this.list.content : null
    content?.off(TouchType.Start, this.touchStart, this)
    content?.off(TouchType.Move, this.touchMove, this)
  }

  private touchStart(event: TouchEvent): void {
    const list = this.list!
    list.enabled = true
    this.from = event.location
    list.content.on(TouchType.Move, this.touchMove, this)
  }

  private touchMove({ location }: TouchEvent): void {
    const list = this.list!
    const dx = Math.abs(location.x - this.from.x)
    const dy = Math.abs(location.y - this.from.y)
    if (dx <= this.scope && dy <= this.scope) return
    if (this.reverse ? dy < dx : dy > dx) list.enabled = false
    list.content.off(TouchType.Move, this.touchMove, this)
  }
}
