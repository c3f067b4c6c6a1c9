import { Component, Node, type Template } from '#engine'

type Loaded = (instance: Node) => void

/** Shows a copy of a layout, stretched to its own node. */
export abstract class PfbHolder extends Component {
  /** Carries the copy. */
  ctx: Node | null = null
  ins: Node | null = null
  private insLoadedCb: Loaded | null = null

  protected put(template: Template): void {
    this.clear()
    this.ctx = this.node.addChild(new Node('ctx'))
    this.ins = this.ctx.addChild(template.create())
    this.alignToParent()
    this.insLoadedCb?.(this.ins)
  }

  protected clear(): void {
    // By name: a copied holder has its model's container, but does not know it.
    this.node?.getChildByName('ctx')?.destroy()
    this.ctx = this.ins = null
  }

  alignToParent(): void {
    const { ctx, ins, node } = this
    if (!ctx || !ins) return
    ctx.setSize(ins.width, ins.height)
    ctx.scaleX = ins.width ? node.width / ins.width : 1
    ctx.scaleY = ins.height ? node.height / ins.height : 1
  }

  /** Called with each copy, at once when there is one. */
  setInsLoadedCb(callback: Loaded): void {
    this.insLoadedCb = callback
    if (this.ins) callback(this.ins)
  }

  delInsLoadedCb(): void {
    this.insLoadedCb = null
  }
}
