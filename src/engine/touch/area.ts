import { Component } from '../core/component'
import type { Point } from '../core/node'

/** A component that makes its node take touches, with or without listeners. */
export abstract class TouchArea extends Component {}

/** Keeps touches from what lies behind its node; children in front and listeners of ancestors get theirs. */
export class BlockInput extends TouchArea {}

/** A component that takes a touch over once it turned into a drag; whatever was touched below it gets a cancel. */
export abstract class DragTaker extends TouchArea {
  /** How far a finger moves, in world units, before its touch can be taken. */
  slop = 16
  /** A finger drags it now. */
  dragged = false

  /** Whether it takes a drag that went this way; with `room` only if it can still move in that direction. */
  abstract wants(dx: number, dy: number, room: boolean): boolean
  abstract dragStart(from: Point): void
  abstract dragMove(to: Point): void
  abstract dragEnd(): void

  /** Whether it is moving so fast that a touch can only mean to stop it. */
  catches(): boolean {
    return false
  }

  /** Moves by so much as a mouse wheel was turned, to the right and down; answers false where a wheel moves nothing. */
  roll(_dx: number, _dy: number): boolean {
    return false
  }
}
