import { Component } from '#engine'
import { List } from './List'

/** Makes the node of a list only as large as its items need, so that a few of them stand centred. */
export class ListAutoCenter extends Component {
  originWidth = 0
  originHeight = 0

  onLoad(): void {
    this.originWidth = this.node.width
    this.originHeight = this.node.height
  }

  /** To be called with the number of items, before they go to the list. */
  updateLength(count: number): void {
    const list = this.getComponent(List)
    if (!list) return
    this.load()
    const { spaceX, spaceY, paddingLeft, paddingRight, paddingTop, paddingBottom, pattern } = list
    const width = paddingLeft + paddingRight + count * pattern.width + (count - 1) * spaceX
    const inRow = Math.round((this.originWidth - paddingLeft) / (pattern.width + spaceX))
    const rows = Math.ceil(count / inRow)
    const height = inRow ? rows * (pattern.height + spaceY) - spaceY + paddingTop + paddingBottom : this.originHeight
    this.node.setSize(Math.min(width, this.originWidth), Math.min(height, this.originHeight))
  }
}
