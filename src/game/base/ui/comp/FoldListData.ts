/** One item of a fold list; windows derive from it to say how long the item is. */
export class FoldListData<Item = unknown> {
  fold = true
  /** The places, in the content of the list; the list writes them. */
  x = 0
  y = 0
  top = 0
  bottom = 0
  left = 0
  right = 0

  constructor(public data: Item = undefined as Item) {}

  /** Along the direction of scrolling, folded or unfolded. */
  getSize(): number {
    return 1
  }
}
