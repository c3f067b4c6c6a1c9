import { Component, Layout, type Node, NodeEvent, ScrollView, screen, Widget } from '#engine'

/** Of the design: a higher screen has room to spare. */
const DESIGNED = 1920
/** Lower lists show a few things at a glance, and stay as they are. */
const LONG = 560

/** Lets the long lists of a window show more where a tall screen has room to spare; the window grows with them. */
export class TallLists extends Component {
  private lists: ScrollView[] = []
  private given = 0

  onLoad(): void {
    this.lists = longLists(this.node)
    for (const { content } of this.lists) content.on(NodeEvent.SizeChanged, this.fit, this)
    if (this.lists.length) screen.on('resize', this.fitAnew, this)
    this.fit()
  }

  onDestroy(): void {
    screen.off('resize', this.fitAnew, this)
  }

  /** Never takes room back while the window lives: it would jump from page to page. */
  private fit(): void {
    const hidden = Math.max(0, ...this.lists.map(({ content, node }) => content.height - node.height))
    this.give(Math.min(hidden, Math.max(0, screen.height - DESIGNED) - this.given))
  }

  private fitAnew(): void {
    this.give(-this.given)
    this.fit()
  }

  private give(room: number): void {
    if (!room) return
    this.given += room
    grow(this.node, room)
  }
}

function longLists(node: Node): ScrollView[] {
  const scroll = node.getComponent(ScrollView)
  if (scroll) return scroll.vertical && node.height >= LONG ? [scroll] : []
  return node.children.flatMap(longLists)
}

const isLong = (node: Node): boolean => longLists(node).length > 0

function grow(node: Node, by: number): void {
  const layout = node.getComponent(Layout)
  const widget = node.getComponent(Widget)
  if (!node.getComponent(ScrollView)) {
    const long = node.children.filter(isLong)
    // One below the other, they share the room; elsewhere they are pages in one place.
    const share = layout?.type === 'column' ? by / long.length : by
    for (const child of long) grow(child, share)
  }
  const stretched = !!widget && widget.top !== null && widget.bottom !== null
  const hugs = layout && (layout.type === 'row' ? layout.hugAcross : layout.resize === 'container')
  if (!stretched && !hugs) node.height += by
}
