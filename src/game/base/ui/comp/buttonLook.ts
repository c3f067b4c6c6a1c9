import { Component, finishTweens, Label, type Node, stopTweens, type Tween, tween } from '#engine'
import { MusicTool } from '#game/base/util/MusicTool'
import { UITool } from '#game/base/util/tool/UITool'

/** What a button sounds like when it is released. */
export const scaleSoundType = {
  btn_base: 0,
  /** Close and back. */
  btn_close: 1,
  /** Small icons. */
  btn_coin: 2,
  /** Square icons: heads, equipment and other items. */
  btn_box: 3,
  none: 4,
} as const
export type ScaleSoundType = (typeof scaleSoundType)[keyof typeof scaleSoundType]

const SOUNDS: readonly (string | undefined)[] = ['btn_base', 'btn_close', 'btn_coin', 'btn_box']
/** Seconds of each step of a button's scale. */
const SCALE_TIME = 0.1

export function playScaleSound(type: ScaleSoundType): void {
  const sound = SOUNDS[type]
  if (sound) MusicTool.playSound(sound)
}

export function scaleTo(node: Node, ...scales: number[]): void {
  stopTweens(node)
  const steps = tween(node)
  for (const scale of scales) steps.to(SCALE_TIME, { scale })
  steps.start()
}

/** Scales a node under the finger, and back to the size that it had when the finger came. Mirrored nodes stay so. */
export class PressScale {
  /** Known from the touch until the node is back at it. */
  private rest: Readonly<Pick<Node, 'scaleX' | 'scaleY'>> | null = null
  private steps: Tween<Node> | null = null

  begin(node: Node, rate: number): void {
    if (!this.rest) {
      // It may still be on its way in, from nothing. Other movements of the node go on.
      finishTweens(node, 'scale', 'scaleX', 'scaleY')
      this.rest = { scaleX: node.scaleX, scaleY: node.scaleY }
    }
    this.run(node, this.rest, [rate])
  }

  end(node: Node, ...rates: number[]): void {
    if (this.rest) this.run(node, this.rest, [...rates, 1], () => void (this.rest = null))
  }

  private run(node: Node, { scaleX, scaleY }: NonNullable<typeof this.rest>, rates: number[], done = () => {}): void {
    this.steps?.stop()
    this.steps = tween(node)
    for (const rate of rates) this.steps.to(SCALE_TIME, { scaleX: scaleX * rate, scaleY: scaleY * rate })
    this.steps.call(done).start()
  }

  reset(node: Node): void {
    if (!this.rest) return
    this.steps?.stop()
    Object.assign(node, this.rest)
    this.rest = null
  }
}

/** A button that can look grey and carries a caption. Whoever hears its clicks asks `disabled`. */
export abstract class ButtonLook extends Component {
  /** What scales and carries the caption; null: the button's own node. */
  target: Node | null = null
  protected readonly pressed = new PressScale()
  private _disabled = false
  private _gray = false

  /** Greys the button and takes its feedback away; the node still sends its touches. */
  get disabled() {
    return this._disabled
  }
  set disabled(value: boolean) {
    if (value === this._disabled) return
    this._disabled = value
    if (!this.node) return
    UITool.setNodeGray(this.node, value)
    this.pressed.end(this.scaled)
  }
  /** Greys the button and nothing else. */
  get gray() {
    return this._gray
  }
  set gray(value: boolean) {
    if (value === this._gray) return
    this._gray = value
    if (this.node) UITool.setNodeGray(this.node, value)
  }
  set label(text: string) {
    const label = this.findLabel()
    if (label) label.string = text
  }
  /** The caption's node. */
  get labNode(): Node {
    return this.findLabel()!.node
  }

  protected get scaled(): Node {
    return this.target ?? this.node
  }

  private findLabel(): Label | null {
    for (const child of this.scaled.children) {
      const label = child.getComponentInChildren(Label)
      if (label) return label
    }
    return null
  }

  override designedKeys(): readonly string[] {
    return [...new Set([...this.designed, 'disabled', 'gray'])]
  }

  /** A layout sets these before there is a node to grey. */
  attached(): void {
    if (this._disabled || this._gray) UITool.setNodeGray(this.node, true)
  }

  onDisable(): void {
    this.pressed.reset(this.scaled)
  }
}
