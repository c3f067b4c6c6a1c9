import { guarded } from '../errors'
import { beginFrame } from './frame'
import { startWaiting, toStart, toUpdate } from './loop'
import { Node } from './node'
import { runSchedules } from './schedule'
import { runTimers } from './timers'
import { runTweens } from './tween'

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
    const dt = beginFrame()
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
