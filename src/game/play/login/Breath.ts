import { Component, stopTweens, tween } from '#engine'

/** Lets a standing figure breathe. Its anchor is at its feet. */
export class Breath extends Component {
  /** Seconds of one breath; figures with different ones never move as one. */
  seconds = 2

  onEnable(): void {
    const { node, seconds } = this
    tween(node)
      .to(seconds / 2, { scaleX: 0.99, scaleY: 1.025 }, 'quadInOut')
      .to(seconds / 2, { scaleX: 1, scaleY: 1 }, 'quadInOut')
      .repeat()
      .start()
  }

  onDisable(): void {
    stopTweens(this.node)
  }
}
