import { clock } from '../clock'
import { guarded } from '../errors'
import { startWaiting, toStart, toUpdate } from './loop'
import { Node } from './node'
import { runSchedules } from './schedule'
import { runTimers } from './timers'
import { runTweens } from './tween'

/** A page that was hidden stood still: what moved goes on from there, instead of making up for minutes at once. */
const LONGEST_FRAME = 1

type FrameStep = (dt: number) => void

/**
 * Owns the running scene and the one frame callback. Order of a frame: platform timers, first starts, updates,
 * component schedules, tweens, starts of what appeared meanwhile, arrangement, drawing.
 */
class Director {
  /** Spans the visible area, its origin at the lower left corner; world coordinates are its own. */
  scene = new Node('Scene')
  /** Arranges containers before a frame is drawn. */
  arrange: FrameStep = () => {}
  draw: FrameStep = () => {}
  totalFrames = 0
  private last = 0

  constructor() {
    this.scene.setAnchor(0, 0)
    this.scene.setSize(1080, 1920)
  }

  runScene(scene: Node): void {
    if (scene !== this.scene) this.scene.destroy()
    scene.setAnchor(0, 0)
    this.scene = scene
    scene.enterScene()
  }

  /** One frame. The time since the last one is read from the clock. */
  tick(): void {
    const now = clock.now()
    const dt = this.last ? Math.min(LONGEST_FRAME, Math.max(0, now - this.last) / 1000) : 0
    this.last = now
    this.totalFrames++
    runTimers()
    // What starts now may read where the layout put it.
    if (toStart.size) this.arrange(dt)
    startWaiting()
    for (const c of [...toUpdate]) if (c.running) guarded(`${c.constructor.name}.update`, () => c.update?.(dt))
    runSchedules(dt)
    runTweens(dt)
    startWaiting()
    this.arrange(dt)
    this.draw(dt)
  }
}

export const director = new Director()
