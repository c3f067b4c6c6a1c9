import { director } from '../core/director'
import type { Node, Point } from '../core/node'
import { guarded } from '../errors'
import { DragTaker } from './area'
import { TouchEvent, TouchType } from './event'
import { findTarget } from './hit'
import { keyboard } from './keyboard'

interface Finger {
  id: number
  start: Point
  last: Point
  /** From where a drag is measured. */
  origin: Point
  /** The node that was hit and its ancestors; empty when nothing was hit. */
  path: Node[]
  /** The target still awaits its end. */
  open: boolean
  taker: DragTaker | null
  /** Nodes that the pointer left since it came down. */
  left: Node[]
}

function pathOf(target: Node): Node[] {
  const path: Node[] = []
  for (let n: Node | null = target; n; n = n.parent) path.push(n)
  return path
}

/** Turns fingers, mouse and keys into events. The browser and tests call the same operations, with world points. */
class Input {
  /** Lets a touch end on its target by calling `pass`, or answers false: then it ends as one that slid away. */
  gate: ((target: Node, pass: () => void) => boolean) | null = null
  private fingers = new Map<number, Finger>()

  down(id: number, point: Point): void {
    if (this.fingers.has(id)) this.cancel(id)
    const at = { x: point.x, y: point.y }
    const { scene } = director
    const target = scene.activeInHierarchy ? findTarget(scene, at) : null
    const path = target ? pathOf(target) : []
    const finger: Finger = { id, start: at, last: at, origin: at, path, open: !!target, taker: null, left: [] }
    this.fingers.set(id, finger)
    const heard = this.send(finger, TouchType.Start, at)
    this.send(finger, TouchType.MouseDown, at)
    const taker = heard.map(n => n.getComponent(DragTaker)).find(t => t?.running && !t.dragged && t.catches())
    if (taker) this.handOver(finger, taker, at)
  }

  move(id: number, point: Point): void {
    const finger = this.fingers.get(id)
    if (!finger) return
    const at = { x: point.x, y: point.y }
    const from = finger.last
    this.closeLost(finger)
    const heard = this.send(finger, TouchType.Move, at)
    this.leave(finger, at)
    finger.last = at
    if (finger.taker && !finger.taker.running) {
      finger.taker = null
      finger.origin = from
    }
    if (finger.taker) finger.taker.dragMove(at)
    else this.offer(finger, heard, from)
  }

  up(id: number, point: Point): void {
    const finger = this.fingers.get(id)
    if (!finger) return
    const at = { x: point.x, y: point.y }
    this.fingers.delete(id)
    this.closeLost(finger)
    if (finger.taker?.running) {
      if (at.x !== finger.last.x || at.y !== finger.last.y) finger.taker.dragMove(at)
      finger.taker.dragEnd()
    }
    const target = finger.path[0]
    const end = () => void this.send(finger, TouchType.End, at)
    if (!target?.hits(at)) this.send(finger, TouchType.Cancel, at)
    else if (!this.gate) end()
    else if (!this.gate(target, end)) this.send(finger, TouchType.Cancel, at)
    const under = finger.path.findIndex(n => n.activeInHierarchy && n.hits(at))
    if (under >= 0) this.dispatch(finger, TouchType.MouseUp, at, finger.path.slice(under))
  }

  cancel(id: number): void {
    const finger = this.fingers.get(id)
    if (!finger) return
    this.fingers.delete(id)
    if (finger.taker?.running) finger.taker.dragEnd()
    this.send(finger, TouchType.Cancel, finger.last)
  }

  /**
   * A mouse wheel turned at this point, by so many units to the right and down. The innermost list that can still move
   * that way does. Where none moves up and down at all, an ordinary wheel moves those that lie across.
   */
  wheel(point: Point, dx: number, dy: number): void {
    const { scene } = director
    const target = scene.activeInHierarchy ? findTarget(scene, point) : null
    const takers = target ? pathOf(target).map(node => node.getComponent(DragTaker)) : []
    const turn = (x: number, y: number) => takers.some(t => t?.running && t.wants(-x, y, true) && t.roll(x, y))
    const upright = takers.some(t => t?.running && (t.wants(0, 1, true) || t.wants(0, -1, true)))
    if (!turn(dx, dy) && !dx && !upright) turn(dy, 0)
  }

  /** The player turned away from the page: nothing is held any more. */
  leavePage(): void {
    for (const id of [...this.fingers.keys()]) this.cancel(id)
    keyboard.releaseAll()
  }

  /** Names as a browser gives them: "Shift", "Escape", "Enter"; letters in either case. */
  keyDown(key: string): void {
    keyboard.press(key)
  }

  keyUp(key: string): void {
    keyboard.release(key)
  }

  /** A target that was hidden or destroyed under the finger: whoever heard the start hears a cancel. */
  private closeLost(finger: Finger): void {
    if (finger.open && !finger.path[0]!.activeInHierarchy) this.send(finger, TouchType.Cancel, finger.last)
  }

  /** Answers the nodes that the step got to, before a capturing listener stopped it. */
  private send(finger: Finger, type: TouchType, at: Point): Node[] {
    if (!finger.open) return finger.path
    if (finger.path[0]!.activeInHierarchy) finger.path = pathOf(finger.path[0]!)
    if (type === TouchType.End || type === TouchType.Cancel) finger.open = false
    return this.dispatch(finger, type, at, finger.path)
  }

  private dispatch(finger: Finger, type: TouchType, at: Point, path: Node[]): Node[] {
    if (!path.some(n => n.listeners.has(type))) return path
    const { last } = finger
    const delta = { x: at.x - last.x, y: at.y - last.y }
    const touches = [...this.fingers.values()].map(f => (f === finger ? at : f.last))
    const event = new TouchEvent(type, finger.id, path[0]!, at, finger.start, delta, touches)
    for (let i = path.length - 1; i >= 0; i--) {
      this.call(path[i]!, event, true)
      if (event.stopped) return path.slice(i)
    }
    for (const node of path) {
      this.call(node, event, false)
      if (event.stopped) break
    }
    return path
  }

  private call(node: Node, event: TouchEvent, capture: boolean): void {
    if (!node.listeners.has(event.type)) return
    event.currentTarget = node
    guarded(`${event.type} on '${node.name}'`, () => node.listeners.send(event.type, [event], capture))
  }

  private leave(finger: Finger, at: Point): void {
    for (const node of finger.path) {
      if (!node.listeners.has(TouchType.MouseLeave) || finger.left.includes(node) || node.hits(at)) continue
      finger.left.push(node)
      this.dispatch(finger, TouchType.MouseLeave, at, [node])
    }
  }

  /**
   * Looks for the component that a drag belongs to: the innermost one that can still move that way,
   * else the innermost one that moves along that axis at all.
   */
  private offer(finger: Finger, heard: Node[], from: Point): void {
    const dx = finger.last.x - finger.origin.x
    const dy = finger.last.y - finger.origin.y
    const way = Math.hypot(dx, dy)
    if (!way) return
    for (const room of [true, false])
      for (const node of heard) {
        const taker = node.getComponent(DragTaker)
        if (!taker?.running || way < taker.slop || !taker.wants(dx, dy, room)) continue
        // Another finger has it: this one does not drag what lies around it either.
        if (!taker.dragged) this.handOver(finger, taker, from)
        return
      }
  }

  private handOver(finger: Finger, taker: DragTaker, from: Point): void {
    finger.taker = taker
    this.send(finger, TouchType.Cancel, finger.last)
    if (!taker.running) return
    taker.dragStart(from)
    taker.dragMove(finger.last)
  }
}

export const input = new Input()

/** Sends an event of one's own to a node and then to its ancestors. */
export function emitUp(node: Node, type: string, ...args: unknown[]): void {
  for (const n of pathOf(node)) n.emit(type, ...args)
}
