import type { Node } from '#engine'
import { TimerTool } from '../TimerTool'

/** Sums of decimal fractions miss their mark by a hair. */
const EPS = 1e-9
const state = { height: 1, stretch: 1, phase: 0 }

/** One hop, in phases: how the height and the stretch change with each step, and when and where the phase ends. */
const phases = [
  { height: 0.02, stretch: 0.015, ended: () => state.height >= 1.2 - EPS, end: { height: 1.2, stretch: 1.15 } },
  { height: -0.04, stretch: -0.02, ended: () => state.height <= 1 + EPS, end: { height: 1 } },
  { height: 0, stretch: -0.02, ended: () => state.stretch <= 0.85 + EPS, end: { stretch: 0.85 } },
  { height: 0, stretch: 0.02, ended: () => state.stretch >= 1.1 - EPS, end: { stretch: 1.1 } },
  { height: 0, stretch: -0.015, ended: () => state.stretch < 1 - EPS, end: { stretch: 1 } },
]

/** Nodes that hop on the spot, all in step. */
export class Jumper {
  private static nodes: Node[] = []

  static start(node: Node, _flag = true, stepMs = 20): void {
    if (Jumper.nodes.includes(node)) return
    if (!Jumper.nodes.length) {
      Object.assign(state, { height: 1, stretch: 1, phase: 0 })
      TimerTool.loop(stepMs, Jumper, Jumper.step)
    }
    Jumper.nodes.push(node)
  }

  static stop(node: Node): void {
    if (!Jumper.nodes.includes(node)) return
    Jumper.nodes = Jumper.nodes.filter(other => other !== node)
    node.scaleY = 1
    node.y = 0
    if (!Jumper.nodes.length) TimerTool.clear(Jumper, Jumper.step)
  }

  static targetUndisplay(node: Node): void {
    Jumper.stop(node)
  }

  private static step(): void {
    const phase = phases[state.phase]!
    state.height += phase.height
    state.stretch += phase.stretch
    if (phase.ended()) Object.assign(state, phase.end, { phase: (state.phase + 1) % phases.length })
    for (const node of Jumper.nodes) {
      if (!node.isValid || !node.activeInHierarchy) continue
      node.scaleY = state.stretch
      node.y = 1.5 * (state.height - 1) * (node.height / state.stretch)
    }
  }
}
