import { Component, type Node, type ScrollView, type Template } from '#engine'
import type { TujianCard } from '#game/base/data/tujian/records'
import { Game } from '#game/Game'
import { TujianItemCell, type TujianTitle, TujianTitleCell } from './TujianItemCell'

type Entry = { type: 1; title: TujianTitle } | { type: 2; card: TujianCard }

/** The cards of the atlas under a header for each grade. They are made one by one, so that no frame is long. */
export class TujianList extends Component {
  /** Headers and cards are copies of these. */
  title!: Template
  item!: Template
  scrollView!: ScrollView
  content!: Node
  /** Seconds between the entrances of neighbours. */
  appearInterval = 0.03
  /** Entries made in one frame. */
  frameMax = 1
  /** What is still to be made. */
  private frameList: Entry[] = []
  /** By atlas row. */
  private itemDic = new Map<number, TujianItemCell>()
  /** How far the player had scrolled: the new cards are followed until they reach as far. */
  private place = 0

  onLoad(): void {
    this.content.destroyAllChildren()
    this.scrollView.node.on('scrolling', this.cull, this)
  }

  onDestroy(): void {
    this.itemDic.clear()
  }

  show(): void {
    const { tujianData } = Game.data
    const groups = tujianData.getCardshowData()
    if (!this.frameList.length) this.place = this.scrollView.offset.y
    this.content.destroyAllChildren()
    this.itemDic.clear()
    this.frameList = []
    const grades = Object.keys(groups).map(Number)
    for (const grade of grades.sort((a, b) => b - a)) {
      const cards = groups[grade]!
      const count = tujianData.tujianStatus[grade] ?? 0
      const total = tujianData.tujianTotal[grade] ?? 0
      this.frameList.push({ type: 1, title: { titleId: grade, idx: cards[0]!.idx - 1, count, total } })
      for (const card of cards) this.frameList.push({ type: 2, card })
    }
  }

  scrollToTop(): void {
    this.place = 0
    this.scrollView.scrollToTop(0.1)
  }

  update(): void {
    if (!this.frameList.length) return
    for (const entry of this.frameList.splice(0, this.frameMax)) {
      if (entry.type === 1) this.addTitle(entry.title)
      else this.addItem(entry.card)
    }
    if (this.scrollView.dragged) this.place = 0
    if (this.place) this.scrollView.scrollToOffset({ y: this.place })
  }

  private addTitle(title: TujianTitle): void {
    const cell = this.content.addChild(this.title.create()).getComponent(TujianTitleCell)!
    cell.data = title
    cell.appear(this.appearInterval * title.idx)
  }

  private addItem(card: TujianCard): void {
    const cell = this.content.addChild(this.item.create()).getComponent(TujianItemCell)!
    cell.data = card
    cell.appear(this.appearInterval * card.idx)
    this.itemDic.set(card.tujian.id, cell)
  }

  updateItem(card: TujianCard): void {
    const cell = this.itemDic.get(card.tujian.id)
    if (cell) cell.data = card
  }

  /** What can't be seen isn't drawn. */
  private cull(): void {
    const { y, height } = this.scrollView.node.worldBox()
    for (const node of this.content.children) {
      const box = node.worldBox()
      const seen = box.y < y + height && box.y + box.height > y
      node.opacity = seen ? 255 : 0
      const card = node.getComponent(TujianItemCell)
      if (card) card.img_head.node.active = seen
    }
  }
}
