/*
 * Limits drawing to a node's rectangle with WebGL's scissor test. Pushing and popping an effect
 * only adds steps to the instruction list; when these are executed, the pipe keeps a stack of
 * pixel boxes, each already cut down by the one around it, and sets the scissor from the top one.
 * A change of render target sets it anew, because the scissor state belongs to the whole context.
 */
import { type Container, ExtensionType, type InstructionSet, type WebGLRenderer } from 'pixi.js'
import type { Node } from '../core/node'
import { boxOf } from './paint-sprite'
import type { NodeView } from './view'

interface Box {
  left: number
  top: number
  right: number
  bottom: number
}

/** Cuts a view off at its node's upright area. Costs next to nothing, unlike a mask with a shape. */
export class ClipEffect {
  readonly pipe = 'clip'
  readonly priority = 0

  constructor(readonly view: NodeView) {}

  destroy(): void {}
}

interface ClipStep {
  renderPipeId: 'clip'
  canBundle: false
  /** Absent: the clip ends. */
  view?: NodeView
}

/**
 * A scissor has upright edges, so one tilted ancestor rules it out. Quarter turns pass: 270 % 90
 * is 0, while 45 % 90 is 45.
 */
export function isUpright(node: Node): boolean {
  for (let n: Node | null = node; n; n = n.parent) if (n.angle % 90 !== 0 || n.skewX !== 0) return false
  return true
}

export class ClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'clip' } as const
  private readonly stack: Box[] = []
  /** Where the open clips count; what a filter draws aside in the meantime is not cut. */
  private target: unknown = null

  constructor(private readonly renderer: WebGLRenderer) {
    renderer.renderTarget.onRenderTargetChange.add(this)
  }

  onRenderTargetChange(): void {
    if (this.stack.length) this.cut()
  }

  push(effect: ClipEffect, _view: Container, instructions: InstructionSet): void {
    this.add(instructions, { renderPipeId: 'clip', canBundle: false, view: effect.view })
  }

  pop(_effect: ClipEffect, _view: Container, instructions: InstructionSet): void {
    this.add(instructions, { renderPipeId: 'clip', canBundle: false })
  }

  private add(instructions: InstructionSet, step: ClipStep): void {
    // Quads gathered so far must be drawn before the scissor changes, or the wrong box would cut
    // them.
    this.renderer.renderPipes.batch.break(instructions)
    instructions.add(step)
  }

  execute({ view }: ClipStep): void {
    // Read before the push: the outermost clip decides which target the whole stack belongs to.
    if (!this.stack.length) this.target = this.renderer.renderTarget.renderTarget
    if (view) this.stack.push(this.pixelBox(view))
    else this.stack.pop()
    this.cut()
  }

  private cut(): void {
    const { gl, renderTarget } = this.renderer
    const target = renderTarget.renderTarget
    const box = this.stack.at(-1)
    if (!box || target !== this.target) {
      gl.disable(gl.SCISSOR_TEST)
      return
    }
    const { left, top, right, bottom } = box
    gl.enable(gl.SCISSOR_TEST)
    // The screen's own rows count from below, those of a texture from above.
    const y = target.isRoot ? target.pixelHeight - bottom : top
    // WebGL refuses negative sizes. Boxes that do not meet, such as a right of 100 and a left of
    // 150, give a width of 0, and nothing is drawn.
    gl.scissor(left, y, Math.max(0, right - left), Math.max(0, bottom - top))
  }

  private pixelBox(view: NodeView): Box {
    const m = view.groupTransform
    const world = this.renderer.globalUniforms.globalUniformData.worldTransformMatrix
    const own = boxOf(view.node)
    const at = (x: number, y: number) => {
      const gx = m.a * x + m.c * y + m.tx
      const gy = m.b * x + m.d * y + m.ty
      return { x: Math.round(world.a * gx + world.tx), y: Math.round(world.d * gy + world.ty) }
    }
    // After a quarter turn these corners can swap sides, which the min and max below sort out.
    const a = at(own.left, own.top)
    const b = at(own.right, own.bottom)
    const outer = this.stack.at(-1) ?? { left: 0, top: 0, right: 1e5, bottom: 1e5 }
    return {
      left: Math.max(outer.left, Math.min(a.x, b.x)),
      top: Math.max(outer.top, Math.min(a.y, b.y)),
      right: Math.min(outer.right, Math.max(a.x, b.x)),
      bottom: Math.min(outer.bottom, Math.max(a.y, b.y)),
    }
  }

  destroy(): void {
    this.renderer.renderTarget.onRenderTargetChange.remove(this)
  }
}
