/*
 * Plays the entrance of a title: one burst at once, the title shrinking from double size between
 * 0.3 and 0.4 seconds, then confetti and looping sparkles, and another burst at 0.5. Bursts are
 * made anew for each play, while the two sparkles are made once and put back.
 */
import { Component, type Node, stopTweens, tween } from '#engine'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UITool } from '#game/base/util/tool/UITool'

/** The title of a success drops in with a burst and then sparkles on. */
export class CommonSuccTitle extends Component {
  title!: Node
  playOnEnable = true
  /** Of the latest play. */
  private bursts: Node[] = []
  private sparkles: Node[] = []

  onEnable(): void {
    if (this.playOnEnable) this.playAni()
  }

  playAni(): void {
    const { title } = this
    // A replay may come in the middle of a play. The delayed calls hang on both this and the
    // title, so both are stopped, or the old run would add its effects to the new one.
    stopTweens(this)
    stopTweens(title)
    for (const burst of this.bursts) burst.destroy()
    this.bursts = []
    // Only detached, not destroyed, because sparkle adds the same nodes again once the title has
    // landed.
    for (const sparkle of this.sparkles) sparkle.detach()

    title.active = false
    title.scale = 2
    this.burst('ui/notice/gongxihuode', 0, -125.5, 0)
    tween<CommonSuccTitle>(this)
      .delay(0.5)
      .call(() => this.burst('ui/notice/zhuanquan', -195, -10))
      .start()
    tween(title)
      .delay(0.3)
      .set({ active: true })
      .to(0.1, { scale: 1 })
      .call(() => {
        this.burst('ui/common/confetti', 0, -160)
        this.sparkle()
      })
      .start()
  }

  override end(): void {
    // They stand outside the tree while the title is on its way.
    if (this.isValid) for (const sparkle of this.sparkles) sparkle.destroy()
    super.end()
  }

  private burst(url: string, x: number, y: number, index?: number): void {
    this.bursts.push(this.show(effect(url, false).node, x, y, index))
  }

  private sparkle(): void {
    if (!this.sparkles.length)
      this.sparkles = ['ui/notice/xingxing', 'ui/notice/lizi'].map(url => effect(url, true).node)
    this.sparkles.forEach((node, i) => void this.show(node, i ? 0 : 3, -80))
  }

  private show(node: Node, x: number, y: number, index?: number): Node {
    node.setPosition(x, y)
    return this.node.addChild(node, index)
  }
}

function effect(url: string, loop: boolean): SpineEffect {
  const made = UITool.getSpineEffect()
  made.init({ loop })
  made.url = url
  return made
}
