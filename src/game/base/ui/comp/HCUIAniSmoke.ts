import { Component, stopTweens, tween } from '#engine'

/** Lets its node swell and shrink slowly while it is shown. */
export class HCUIAniSmoke extends Component {
  onEnable(): void {
    tween(this.node).to(1.5, { scale: 1.1 }).to(1.5, { scale: 0.9 }).repeat().start()
  }

  onDisable(): void {
    stopTweens(this.node)
  }
}
