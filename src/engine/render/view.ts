import { type Effect, ExtensionType, type InstructionSet, type Renderer, ViewContainer } from 'pixi.js'
import type { Node } from '../core/node'
import type { Run } from './batcher'

/** Something with runs of quads at a place in the drawing library's tree. */
export class QuadView extends ViewContainer {
  override readonly renderPipeId = 'node'
  runs: readonly Run[] = []
  /** The runs, their sizes or textures changed, not only the corners in them. */
  reshaped = true

  constructor() {
    super({ autoGarbageCollect: false })
    this.allowChildren = true
  }

  get batched(): boolean {
    return true
  }

  /** Has the view drawn anew. */
  changed(): void {
    this.onViewUpdate()
  }

  protected updateBounds(): void {}
}

/** The drawn side of one node: its own picture and, as children, the views of its active children. */
export class NodeView extends QuadView {
  /** The colour that the runs were painted in. */
  color = ''
  /** Which edition of the characters its text was painted with. */
  edition = 0
  /** The mask's shape, where one is drawn. */
  maskShape: QuadView | null = null
  /** Cuts the view off at the node's area, where the mask is an upright rectangle. */
  clip: Effect | null = null

  constructor(readonly node: Node) {
    super()
  }

  /** Our axes run up and counter-clockwise, the library's down and clockwise. */
  override updateLocalTransform(): void {
    const { node, localTransform: m } = this
    const { scaleX, scaleY, angle, skewX } = node
    m.tx = node.x
    m.ty = -node.y
    if (angle === 0 && skewX === 0) {
      m.a = scaleX
      m.b = 0
      m.c = 0
      m.d = scaleY
      return
    }
    const turn = (-angle * Math.PI) / 180
    const cos = Math.cos(turn)
    const sin = Math.sin(turn)
    const lean = Math.tan((skewX * Math.PI) / 180)
    m.a = cos * scaleX
    m.b = sin * scaleX
    m.c = (lean * cos - sin) * scaleY
    m.d = (lean * sin + cos) * scaleY
  }
}

/** Hands the runs of views to the batcher. */
export class NodePipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'node' } as const

  constructor(private readonly renderer: Renderer) {}

  addRenderable(view: QuadView, instructions: InstructionSet): void {
    for (const run of view.runs) this.renderer.renderPipes.batch.addToBatch(run, instructions)
    view.reshaped = false
  }

  updateRenderable(view: QuadView): void {
    for (const run of view.runs) run._batcher.updateElement(run)
  }

  /** Whether the whole list of drawing steps must be made anew. */
  validateRenderable(view: QuadView): boolean {
    return view.reshaped
  }

  destroy(): void {}
}
