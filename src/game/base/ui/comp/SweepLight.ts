import { Component, Label, type Node } from '#engine'
import { UITool } from '#game/base/util/tool/UITool'

export const StringOrColor = { String: 0, Color: 1 } as const
export type StringOrColor = (typeof StringOrColor)[keyof typeof StringOrColor]

/** The size at which the light was drawn. */
const LIGHT_WIDTH = 552
const LIGHT_FONT_SIZE = 47

/** Plays a sweep of light over a label when its text or colour changes. The first value after it is shown plays none. */
export class SweepLight extends Component {
  /** Where the light plays; null: on the component's own node. */
  target: Node | null = null
  /** Null: the own node's. */
  lab: Label | null = null
  /** What is watched. */
  stringOrColor: StringOrColor = StringOrColor.String
  /** Null: the next value is only remembered. */
  private lastString: string | null = null
  private lastColor: string | null = null

  onEnable(): void {
    this.lastString = this.lastColor = null
  }

  private get label(): Label | null {
    this.lab ??= this.getComponent(Label)
    return this.lab
  }

  set string(text: string) {
    const { label } = this
    if (!label) return
    label.string = text
    if (this.stringOrColor === StringOrColor.Color) return
    const changed = this.lastString !== null && this.lastString !== label.string
    this.lastString = label.string
    if (changed) this.play()
  }

  set color(color: string) {
    const { label } = this
    if (!label) return
    label.node.color = color
    if (this.stringOrColor === StringOrColor.String) return
    const changed = this.lastColor !== null && this.lastColor !== color.toLowerCase()
    this.lastColor = color.toLowerCase()
    if (changed) this.play()
  }

  /** The label's text was written directly. */
  refreshStr(): void {
    if (this.label) this.string = this.label.string
  }

  play(): void {
    const target = this.target ?? this.node
    // Lights that nobody sees would all play when their window comes back.
    if (!target.activeInHierarchy) return
    const effect = UITool.getSpineEffect()
    effect.init({ loop: false })
    effect.url = 'ui/sweepLight/qianghuasaoguang'
    const { node } = effect
    node.scaleX = target.width / LIGHT_WIDTH + 0.2
    node.scaleY = (this.label?.fontSize ?? LIGHT_FONT_SIZE) / LIGHT_FONT_SIZE
    node.x = target.anchorX === 0 ? target.width / 2 : 0
    target.addChild(node)
  }
}
