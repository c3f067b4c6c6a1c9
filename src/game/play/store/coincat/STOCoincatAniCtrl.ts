/*
 * Plays one round of the cat's show and reports its end. `play` clears the coins, starts cat, rain
 * and the heap of the chosen size, and later returns to rest through `toNormal` before it calls
 * `done`.
 */
import { Component, type Node, tween } from '#engine'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'

export const CoinSize = { Little: 0, Big: 1 } as const

/** Milliseconds until the coins are heard. */
const RAIN_SOUND = 500
/** Seconds in which they heap up, and lie there. */
const [HEAP, REST] = [1.5, 0.5]

/** The cat, and the coins that it calls down. */
export class STOCoincatAniCtrl extends Component {
  mainCat!: SpineEffect
  coinsLittle!: SpineEffect[]
  coinsBig!: SpineEffect[]
  rain!: SpineEffect

  onLoad(): void {
    for (const { node } of this.coins) node.active = false
    this.toNormal()
  }

  private get coins(): SpineEffect[] {
    return [...this.coinsLittle, ...this.coinsBig]
  }

  play(kind: number, done: () => void): void {
    const big = kind === CoinSize.Big
    // The heap of the last round is still visible, because `toNormal` hides the rain but not the
    // coins.
    for (const { node } of this.coins) node.active = false
    this.mainCat.playAnimation('default1')
    MusicTool.playSound('store/coincat/ling')
    this.rain.node.active = true
    this.rain.playAnimation(big ? 'default1' : 'default')
    TimerTool.once(RAIN_SOUND, this, () => MusicTool.playSound(`store/coincat/${big ? 'rainb' : 'rains'}`))
    const heap: Node[] = (big ? this.coinsBig : this.coinsLittle).map(({ node }) => node)
    for (const node of heap) {
      node.active = true
      // An earlier round leaves the coins at 255, so each fade has to start from 0 again.
      node.opacity = 0
      tween(node).to(HEAP, { opacity: 255 }).start()
    }
    // (1.5 + 0.5) * 1000 is 2000 ms: the coins lie fully visible for half a second before `done`.
    TimerTool.once((HEAP + REST) * 1000, this, () => {
      this.toNormal()
      done()
    })
  }

  toNormal(): void {
    for (const effect of [this.mainCat, ...this.coins]) effect.playAnimation('default')
    this.rain.node.active = false
  }
}
