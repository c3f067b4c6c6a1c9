import { Component, type Node, TouchType } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { Game } from '#game/Game'
import type { Insertable } from './ChatGridCell'

const EMOJI = 12

const pages: readonly (() => Insertable[])[] = [
  () => Array.from({ length: EMOJI }, (_, index) => ({ emoji: index + 1 })),
  () => highestFirst(Game.data.bag.prop.list),
  () => highestFirst(Game.data.bag.equip.list),
]

const highestFirst = (items: readonly NonNullable<Insertable['item']>[]): Insertable[] =>
  [...items].sort((a, b) => b.tid - a.tid).map(item => ({ item }))

/** Offers emoji, props and equipment to put into a message. */
export class ChatLinkPanel extends Component {
  emojiTab!: Tab
  chatLinkList!: List<Insertable>
  /** Takes the touches beside the panel, which put it away. */
  chatLinkBg!: Node
  picked: ((thing: Insertable) => void) | null = null

  onLoad(): void {
    this.emojiTab.node.on(UIEventType.UISelectChange, this.fill, this)
    this.chatLinkList.node.on(UIEventType.UICellClick, (_index: number, thing: Insertable) => this.picked?.(thing))
    this.chatLinkBg.on(TouchType.End, this.hide, this)
  }

  toggle(): void {
    if (this.node.active) this.hide()
    else this.show()
  }

  private show(): void {
    this.node.active = this.chatLinkBg.active = true
    this.load()
    this.emojiTab.selectAnew(0)
  }

  hide(): void {
    this.node.active = this.chatLinkBg.active = false
  }

  private fill(index: number): void {
    if (index < 0) return
    this.chatLinkList.datas = pages[index]!()
    this.chatLinkList.scrollTo(0)
    this.chatLinkList.appearCell(0.02)
  }
}
