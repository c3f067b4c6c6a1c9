/*
 * Switches the page between rest and the livelier state of a call. Both play methods go through
 * `begin`, which blocks touches and starts two timers: one reports to the caller, the other
 * returns everything to `rest`. `rest` also sets the first state on load. The timers belong to
 * this component, so `onDestroy` can clear them together.
 */
import { Component, type Node, Skeleton } from '#engine'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'

const DONE_MS = 2800
/**
 * Longer than `DONE_MS`, so touches stay blocked for another 200 ms after `done` is due.
 */
const REST_MS = 3000

/** Moves what stands on the page of the camps: their signs, the cook, the flames. */
export class HCEliteCallAniCtrl extends Component {
  /** By camp, from the first on; lit ones lie above the others. */
  spTags!: SpineEffect[]
  spTagsChoosen!: SpineEffect[]
  spPeo!: SpineEffect
  spBalls!: SpineEffect[]
  spLights!: Node[]
  /** The window's own: keeps touches away meanwhile. */
  stopTouch: Node | null = null

  onLoad(): void {
    this.rest()
  }

  /**
   * Camps count from 1 and the array from 0, so camp 3 lights index 2. Without a camp no index
   * matches and all go dark.
   */
  setTagChoosen(camp?: number): void {
    this.spTagsChoosen.forEach(({ node }, index) => {
      node.opacity = index + 1 === camp ? 255 : 0
    })
  }

  playCallAni(camp: number, done: () => void): void {
    this.begin(done)
    for (const tags of [this.spTags, this.spTagsChoosen]) animate(tags[camp - 1], 'default1')
    MusicTool.playSound('herocall/eliteCall')
  }

  playWishCallAni(done: () => void): void {
    this.begin(done)
  }

  private begin(done: () => void): void {
    if (this.stopTouch) this.stopTouch.active = true
    animate(this.spPeo, 'default1')
    this.setSpeed(2)
    for (const light of this.spLights) light.active = true
    TimerTool.once(DONE_MS, this, done)
    TimerTool.once(REST_MS, this, this.rest)
  }

  private rest(): void {
    if (this.stopTouch) this.stopTouch.active = false
    for (const effect of [this.spPeo, ...this.spTags, ...this.spTagsChoosen]) animate(effect, 'default')
    this.setSpeed(1)
    for (const light of this.spLights) light.active = false
  }

  private setSpeed(speed: number): void {
    for (const ball of this.spBalls) ball.getComponent(Skeleton)!.timeScale = speed
  }

  onDestroy(): void {
    TimerTool.clearAll(this)
  }
}

/**
 * Does nothing for a missing effect or a skeleton without its asset, so a camp outside the arrays
 * does no harm.
 */
function animate(effect: SpineEffect | undefined, animation: string): void {
  const skeleton = effect?.getComponent(Skeleton)
  if (skeleton?.asset) skeleton.setAnimation(animation, true)
}
