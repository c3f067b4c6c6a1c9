/*
 * Builds the values a label's text effect is drawn with from plain fields that other code may set
 * at will. Setting a field does nothing by itself: `feed` makes a new `effect` object out of all
 * of them, on load and again in each update. On the way lengths become shares of the node's size
 * and colours go from 0–255 to 0–1. The time added up in `update` moves the light.
 */
import { Component, type EffectColor, Label } from '#engine'

export const GradientMode = {
  /** The node's colour. */
  None: 0,
  OneColor: 1,
  TwoColor: 2,
  TriColor: 3,
} as const
export type GradientMode = (typeof GradientMode)[keyof typeof GradientMode]

/** How finely an outer glow is drawn. It costs much drawing time: `Lowp` will mostly do. */
export const GlowLevel = { None: 0, Lowp: 1, Mediump: 2, Highp: 3 } as const
export type GlowLevel = (typeof GlowLevel)[keyof typeof GlowLevel]

/** Red, green, blue, alpha: 0 to 255. */
type Color = readonly [number, number, number, number]
type Pair = readonly [x: number, y: number]

const BLACK: Color = [0, 0, 0, 255]
const SHADE: Color = [0, 0, 0, 150]
const WHITE: Color = [255, 255, 255, 255]
const DEGREE = Math.PI / 180

const shares = (color: Color): EffectColor => [color[0] / 255, color[1] / 255, color[2] / 255, color[3] / 255]

/** Draws the label of its node with shadow, outline, sweeping light, gradient and glow. Lengths in design units. */
export class LabelEffect extends Component {
  shadowUse = false
  shadowOffset: Pair = [1, 1]
  shadowColor = SHADE
  outlineUse = false
  outlineWidth = 1
  outlineColor = BLACK
  /** The outline's own shadow. */
  olShadowUse = false
  olShadowOffset: Pair = [1, 1]
  olShadowColor = SHADE
  flowLightUse = false
  /** Units in a sixtieth of a second. */
  flSpeed = 1
  /** In degrees. */
  flRot = 0
  flWidth = 15
  flColor = WHITE
  gradient: GradientMode = GradientMode.None
  color1: Color = [255, 0, 0, 255]
  color2: Color = [0, 255, 0, 255]
  color3: Color = [0, 0, 255, 255]
  glow: GlowLevel = GlowLevel.None
  glowWidth = 10
  /** 1 to 32. */
  glowDepth = 2
  glowColor = WHITE
  private time = 0

  onLoad(): void {
    this.feed()
  }

  update(dt: number): void {
    this.time += dt
    this.feed()
  }

  /**
   * The label may outlive this component and would otherwise keep the last effect.
   */
  onDestroy(): void {
    const label = this.getComponent(Label)
    if (label) label.effect = null
  }

  private feed(): void {
    const label = this.getComponent(Label)
    const { width, height, color } = this.node
    // Width and height are divisors below; while either is 0 the label keeps the effect it had.
    if (!label || !width || !height) return
    const share = (x: number, y = x): Pair => [x / width, y / height]
    // Both signs turn: [1, 1] on a node of 100 by 50 becomes [-0.01, -0.02].
    const shadowAt = ([x, y]: Pair): Pair => [-x / width, -y / height]
    // Reads two hex digits of a "#rrggbb" string: for "#ff8000", positions 1, 3 and 5 give 255,
    // 128 and 0.
    const byte = (at: number) => Number.parseInt(color.slice(at, at + 2), 16)
    // Without a gradient the node's colour, at full alpha, stands in for `color1`, and
    // `i_gradient` goes out as -1.
    const one = this.gradient === GradientMode.None
    // The light's way is a share of the width: speed 1 after 2 seconds on a width of 240 gives 120
    // / 240 = 0.5. Its angle is fitted to the node's proportions: 45 degrees on 100 by 50 becomes
    // about 26.6.
    label.effect = {
      i_resolution: [width, height],
      i_shadow: Number(this.shadowUse),
      i_shadowOffset: shadowAt(this.shadowOffset),
      i_shadowColor: shares(this.shadowColor),
      i_outline: Number(this.outlineUse),
      i_outlineWidth: share(Math.max(1, this.outlineWidth)),
      i_outlineColor: shares(this.outlineColor),
      i_olShadow: Number(this.olShadowUse),
      i_olShadowOffset: shadowAt(this.olShadowOffset),
      i_olShadowColor: shares(this.olShadowColor),
      i_gradient: this.gradient - 1,
      i_color1: shares(one ? [byte(1), byte(3), byte(5), 255] : this.color1),
      ...(one ? null : { i_color2: shares(this.color2), i_color3: shares(this.color3) }),
      i_flowLight: Number(this.flowLightUse),
      i_flTime: (this.flSpeed * this.time * 60) / width,
      i_flRot: Math.atan((Math.tan(this.flRot * DEGREE) * height) / width) / DEGREE,
      i_flWidth: Math.max(1, this.flWidth) / width,
      i_flColor: shares(this.flColor),
      i_glow: this.glow,
      i_glowWidth: share(Math.max(1, this.glowWidth)),
      i_glowDepth: Math.min(32, Math.max(1, this.glowDepth)),
      i_glowColor: shares(this.glowColor),
    }
  }
}
