/*
 * Draws the effects of a label with one fragment shader that reads nothing but the alpha of the
 * finished label. From back to front it lays down glow, shadow, the outline's shadow, outline,
 * letters and a moving band of light. applyLabelEffect puts the filter on a view, widens the
 * filtered area by what reach answers and copies the component's values into the uniforms. Both
 * the shader's declarations and the uniform group are built from TYPES, and values are matched by
 * name.
 */
import { defaultFilterVert, Filter, GlProgram, Rectangle, UniformGroup } from 'pixi.js'
import type { Label, LabelEffectValues } from '../components/label'
import { boxOf } from './paint-sprite'
import type { NodeView } from './view'

const COLOR = 'vec4<f32>'
const PAIR = 'vec2<f32>'
const TYPES = {
  i_resolution: PAIR,
  i_shadow: 'f32',
  i_shadowOffset: PAIR,
  i_shadowColor: COLOR,
  i_outline: 'f32',
  i_outlineWidth: PAIR,
  i_outlineColor: COLOR,
  i_olShadow: 'f32',
  i_olShadowOffset: PAIR,
  i_olShadowColor: COLOR,
  i_gradient: 'f32',
  i_color1: COLOR,
  i_color2: COLOR,
  i_color3: COLOR,
  i_flowLight: 'f32',
  i_flTime: 'f32',
  i_flRot: 'f32',
  i_flWidth: 'f32',
  i_flColor: COLOR,
  i_glow: 'f32',
  i_glowWidth: PAIR,
  i_glowDepth: 'f32',
  i_glowColor: COLOR,
  /** Room around the label's area, as a share of it. */
  margin: PAIR,
} as const

/**
 * The uniform group takes WGSL names of types, the shader's declarations need the GLSL ones.
 */
const GLSL = { f32: 'float', [PAIR]: 'vec2', [COLOR]: 'vec4' } as const

/** Points are shares of the label's area, from its upper left corner. */
const fragment = `
  in vec2 vTextureCoord;
  out vec4 finalColor;
  uniform sampler2D uTexture;
  uniform highp vec4 uInputSize;
  uniform highp vec4 uOutputFrame;
  ${Object.entries(TYPES)
    .map(([name, type]) => `uniform ${GLSL[type]} ${name};`)
    .join('\n')}

  float ink(vec2 point) {
    vec2 share = (point + margin) / (1.0 + 2.0 * margin);
    if (share != clamp(share, 0.0, 1.0)) return 0.0;
    return texture(uTexture, share * uOutputFrame.zw * uInputSize.zw).a;
  }

  float outlined(vec2 point) {
    float most = ink(point);
    for (int i = 0; i < 16; i++) {
      float turn = float(i) * 0.3926991;
      most = max(most, ink(point + i_outlineWidth * vec2(cos(turn), sin(turn))));
    }
    return most;
  }

  float glowing(vec2 point) {
    float sum = 0.0;
    float count = 0.0;
    for (int ring = 1; ring <= 6; ring++) {
      if (float(ring) > i_glow * 2.0) break;
      vec2 radius = i_glowWidth * float(ring) / (i_glow * 2.0);
      for (int i = 0; i < 12; i++) {
        float turn = (float(i) + 0.5 * float(ring)) * 0.5235988;
        sum += ink(point + radius * vec2(cos(turn), sin(turn)));
        count++;
      }
    }
    return min(1.0, sum / count * i_glowDepth);
  }

  vec4 letters(float down) {
    if (i_gradient < 0.5) return i_color1;
    if (i_gradient < 1.5) return mix(i_color1, i_color2, down);
    return down < 0.5 ? mix(i_color1, i_color2, down * 2.0) : mix(i_color2, i_color3, down * 2.0 - 1.0);
  }

  void lay(vec4 color, float cover) {
    float alpha = color.a * cover;
    finalColor = vec4(color.rgb * alpha, alpha) + finalColor * (1.0 - alpha);
  }

  void main() {
    vec2 point = vTextureCoord * uInputSize.xy / uOutputFrame.zw * (1.0 + 2.0 * margin) - margin;
    finalColor = vec4(0.0);
    if (i_glow > 0.5) lay(i_glowColor, glowing(point));
    if (i_shadow > 0.5) lay(i_shadowColor, ink(point + i_shadowOffset));
    if (i_outline > 0.5) {
      if (i_olShadow > 0.5) lay(i_olShadowColor, outlined(point + i_olShadowOffset));
      lay(i_outlineColor, outlined(point));
    }
    float letter = ink(point);
    lay(letters(clamp(point.y, 0.0, 1.0)), letter);
    if (i_flowLight > 0.5) {
      // The band comes in on the left, leaves on the right and rests half a way.
      float middle = fract(i_flTime / 2.0) * 2.0 - i_flWidth;
      float away = abs(point.x - middle - (0.5 - point.y) * tan(radians(i_flRot)));
      lay(i_flColor, letter * max(0.0, 1.0 - 2.0 * away / i_flWidth));
    }
  }`

/**
 * GlProgram.from keeps programs by their source, so the filters share one.
 */
const program = () => GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'label-effect' })

/**
 * Each filter has a group of its own, so that labels can differ in their values while they share
 * the program.
 */
function emptyValues() {
  const zero = (type: string) => (type === 'f32' ? 0 : new Float32Array(type === PAIR ? 2 : 4))
  return new UniformGroup(
    Object.fromEntries(Object.entries(TYPES).map(([name, type]) => [name, { type, value: zero(type) }])),
  )
}

class LabelFilter extends Filter {
  readonly values: ReturnType<typeof emptyValues>

  constructor() {
    // Made ahead of super, where `this` cannot be used yet, and kept as a field so that the values
    // can be changed later.
    const values = emptyValues()
    // The shader takes the output frame for the whole label plus its margin. A frame cropped at
    // the edge of the screen would shift every share.
    super({ glProgram: program(), resources: { values }, resolution: 'inherit', clipToViewport: false })
    this.values = values
  }
}

/** Gives a label's view the shader that its component asks for, or takes it away. */
export function applyLabelEffect(view: NodeView, { node, effect }: Label): void {
  const [width, height] = effect?.i_resolution ?? [0, 0]
  // A side of 0 would make the margin below a division by zero.
  if (!effect || !width || !height) {
    view.filters = []
    return
  }
  // A filter from an earlier painting stays and only gets new values.
  let filter = view.filters?.find(f => f instanceof LabelFilter)
  if (!filter) view.filters = [(filter = new LabelFilter())]
  const room = reach(effect)
  const { left, top } = boxOf(node)
  view.filterArea = new Rectangle(left - room, top - room, width + room * 2, height + room * 2)
  // A label 200 wide with a room of 20 is filtered at a width of 240. Its margin is 0.1, so the
  // shader's points run from -0.1 to 1.1 and the letters keep 0 to 1.
  Object.assign(filter.values.uniforms, effect, { margin: [room / width, room / height] })
  filter.values.update()
}

/** How far the drawn effect reaches beyond the label, in design units. */
function reach(values: LabelEffectValues): number {
  const [width, height] = values.i_resolution
  // Offsets are shares of the label. In one of 200 by 40, the pair 0.05 and 0.1 means 10 and 4
  // units; the larger one serves for all four sides.
  const units = ([x, y]: readonly [number, number]) => Math.max(Math.abs(x * width), Math.abs(y * height))
  const outline = values.i_outline ? units(values.i_outlineWidth) : 0
  // The outline's shadow is a shifted outline, so those two add up; the other effects start from
  // the letters and only the widest counts. Shadow 5, outline 3 with its shadow 4 and glow 6 give
  // 7, and 9 with the spare 2.
  return Math.ceil(
    Math.max(
      values.i_shadow ? units(values.i_shadowOffset) : 0,
      outline + (values.i_olShadow ? units(values.i_olShadowOffset) : 0),
      values.i_glow ? units(values.i_glowWidth) : 0,
    ) + 2,
  )
}
