import { Component, type Template } from '#engine'
import { MathTool } from '#game/base/util/tool/MathTool'

const MOST = 8
const BESIDE = 100

/** Lets guests come into the lounge, from the left and the right by turns, while it is shown. */
export class LoungeGuests extends Component {
  proMove!: Template
  private side = -1

  onEnable(): void {
    this.side = -1
    this.come(200, 0)
    this.come(-200, 0)
    this.schedule(this.fill, 1)
    this.schedule(this.sort, 0.5)
  }

  onDisable(): void {
    this.unscheduleAll()
    for (const guest of [...this.node.children]) guest.destroy()
  }

  private come(x: number, y: number): void {
    const guest = this.node.addChild(this.proMove.create())
    guest.setPosition(x, y)
  }

  private fill(): void {
    if (this.node.children.length >= MOST) return
    const { width, height } = this.node
    this.come(this.side * (width / 2 + BESIDE), MathTool.randomInt(-height / 2, height / 2))
    this.side = -this.side
  }

  /** Whoever stands further down is nearer. */
  private sort(): void {
    for (const guest of this.node.children) guest.zIndex = Math.round(-guest.y)
  }
}
