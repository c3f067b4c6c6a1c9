/*
 * Spaces out flying words with one queue per lane, made on first use. push queues a word and check
 * starts it if the lane is free; after the word's delay, free calls check again until the queue is
 * empty.
 */
import type { Node } from '#engine'
import { Handler } from '#game/base/util/Handler'
import { BattleTween } from '../BattleTween'
import type { FlyWord } from '../flyWord/FlyWord'

interface Lane {
  busy: boolean
  queue: [word: FlyWord, delay: number][]
}

/** The words that rise from a fighter: those of one lane start one after the other. */
export class WordLanes {
  private readonly lanes = new Map<number, Lane>()

  /** `layer` answers where words fly. */
  constructor(private readonly layer: () => Node | null) {}

  push(word: FlyWord, number: number, delay: number): void {
    let lane = this.lanes.get(number)
    if (!lane) this.lanes.set(number, (lane = { busy: false, queue: [] }))
    lane.queue.push([word, delay])
    this.check(lane)
  }

  private check(lane: Lane): void {
    const next = lane.busy ? undefined : lane.queue.shift()
    if (!next) return
    const [word, delay] = next
    lane.busy = true
    this.layer()?.addChild(word)
    word.keepInSight()
    word.fly()
    // The lane is only a target for the tween, which serves as a timer under the battle's own
    // speed and pause. The delay counts from the start of a word, not from its landing.
    BattleTween.to(lane, delay, { complete: new Handler(this.free, this, [lane]) })
  }

  private free(lane: Lane): void {
    lane.busy = false
    this.check(lane)
  }
}
