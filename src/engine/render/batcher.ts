import {
  type BatchableElement,
  Batcher,
  type BatcherOptions,
  BatchGeometry,
  type BLEND_MODES,
  colorBitGl,
  compileHighShaderGlProgram,
  ExtensionType,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  type IndexBufferArray,
  Shader,
  type Texture,
} from 'pixi.js'

/** How the pixels of a run are drawn, as a sum. */
export const Draw = {
  /** Corners lie on whole device pixels: keeps texts sharp. */
  Snap: 1,
  Gray: 2,
  Dark: 4,
  /** Only the opaque half of the picture counts; for the shapes of masks. */
  Cutout: 8,
} as const

const toneBit = {
  name: 'tone-bit',
  vertex: {
    header: `
      out float vTone;
      vec2 snap(vec2 position, vec2 size) {
        // Just below one half: corners that lie between two pixels all go the same way.
        return floor((position * 0.5 + 0.5) * size + 0.49) / size * 2.0 - 1.0;
      }`,
    end: `
      float flags = aTextureIdAndRound.x;
      vTone = floor(flags / 2.0);
      if (mod(flags, 2.0) == 1.0) gl_Position.xy = snap(gl_Position.xy, uResolution);`,
  },
  fragment: {
    header: 'in float vTone;',
    end: `
      if (vTone > 3.5) { if (finalColor.a < 0.5) discard; }
      else if (vTone > 1.5) finalColor.rgb *= 0.4;
      else if (vTone > 0.5) finalColor.rgb = vec3(dot(finalColor.rgb, vec3(0.3, 0.59, 0.11)));`,
  },
}

/** The library's own bit rounds where the flags are exactly 1; ours replaces that. */
function textureBit(maxTextures: number) {
  const bit = generateTextureBatchBitGl(maxTextures)
  return { ...bit, vertex: { ...bit.vertex, end: '' } }
}

let sharedShader: Shader | null = null

function shaderFor(maxTextures: number): Shader {
  sharedShader ??= new Shader({
    glProgram: compileHighShaderGlProgram({
      name: 'node-batch',
      bits: [colorBitGl, textureBit(maxTextures), toneBit],
    }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  })
  return sharedShader
}

/** What a run needs to know of the view that it belongs to. */
export interface RunOwner {
  groupTransform: { a: number; b: number; c: number; d: number; tx: number; ty: number }
  groupAlpha: number
  groupBlendMode: BLEND_MODES
}

/** Quads of one view that share a texture. Corners run clockwise from the upper left. */
export class Run implements BatchableElement {
  readonly batcherName = 'node'
  readonly topology = 'triangle-list'
  readonly packAsQuad = false
  attributeSize = 0
  indexSize = 0
  /** x, y, u, v of each corner, measured from the node's anchor, y down. */
  corners = new Float32Array(0)
  /** One colour of each corner, as 0xAABBGGRR. */
  colors = new Uint32Array(0)
  flags = 0
  _textureId = 0
  _attributeStart = 0
  _indexStart = 0
  _batcher!: Batcher
  _batch!: BatchableElement['_batch']

  constructor(
    readonly owner: RunOwner,
    public texture: Texture,
  ) {}

  get blendMode(): BLEND_MODES {
    return this.owner.groupBlendMode
  }
}

/** Packs runs into the shared buffers. */
export class NodeBatcher extends Batcher {
  static extension = { type: [ExtensionType.Batcher], name: 'node' } as const
  name = 'node'
  geometry = new BatchGeometry()
  shader: Shader
  protected vertexSize = 6

  constructor(options: BatcherOptions) {
    super(options)
    this.shader = shaderFor(options.maxTextures)
  }

  // The base class declares the library's own element types; every element here is a run.
  packAttributes(element: unknown, floats: Float32Array, ints: Uint32Array, index: number, textureId: number): void {
    const { owner, corners, colors, flags } = element as Run
    const { a, b, c, d, tx, ty } = owner.groupTransform
    const alpha = owner.groupAlpha
    // A text that turns or grows would tremble if its corners snapped.
    const used = flags & Draw.Snap && (b !== 0 || c !== 0 || a !== 1 || d !== 1) ? flags - Draw.Snap : flags
    const idAndFlags = (textureId << 16) | used
    for (let i = 0, k = 0; i < colors.length; i++, k += 4) {
      const x = corners[k]!
      const y = corners[k + 1]!
      const color = colors[i]!
      floats[index++] = a * x + c * y + tx
      floats[index++] = b * x + d * y + ty
      floats[index++] = corners[k + 2]!
      floats[index++] = corners[k + 3]!
      ints[index++] = alpha === 1 ? color : (color & 0xffffff) | (((color >>> 24) * alpha) << 24)
      ints[index++] = idAndFlags
    }
  }

  packQuadAttributes(): void {}

  packIndex(element: unknown, indices: IndexBufferArray, index: number, first: number): void {
    const end = first + (element as Run).attributeSize
    for (let corner = first; corner < end; corner += 4) {
      indices[index++] = corner
      indices[index++] = corner + 1
      indices[index++] = corner + 2
      indices[index++] = corner
      indices[index++] = corner + 2
      indices[index++] = corner + 3
    }
  }
}
