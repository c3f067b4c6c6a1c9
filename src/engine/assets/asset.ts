import { live } from '../core/loop'

/** Something loaded from a bundle. It is released when its last reference is given back. */
export abstract class Asset {
  refCount = 0
  isValid = true
  /** Called once, when the asset is released. */
  onRelease: (() => void) | null = null
  /** Whoever keeps the asset for later requests; told before `onRelease` runs. */
  keeper: { forget(asset: Asset): void } | null = null

  /** `uuid` names the asset across all bundles, `path` within its own. */
  constructor(
    readonly uuid: string,
    readonly path: string,
  ) {
    live.assets++
  }

  addRef(): this {
    this.refCount++
    return this
  }

  decRef(): void {
    if (this.refCount > 0) this.refCount--
    if (this.refCount === 0) this.release()
  }

  release(): void {
    if (!this.isValid) return
    this.isValid = false
    live.assets--
    this.keeper?.forget(this)
    this.onRelease?.()
  }
}

export type AssetType<T extends Asset = Asset> = abstract new (...args: never[]) => T

/** A picture, or a part of one. `source` is what the drawing side makes a texture from. */
export class SpriteFrame extends Asset {
  width = 0
  height = 0
  /** Nine-part borders: left, top, right, bottom, in pixels. */
  insets: readonly [number, number, number, number] = [0, 0, 0, 0]
  /** Place within a larger picture; null: the whole picture. */
  rect: { x: number; y: number } | null = null
  source: PictureSource = { url: '' }
  /** The drawing side's own texture. */
  texture: unknown = null
}

/** An address to load, or pixels that are there already. Frames of one sheet share one source object. */
export interface PictureSource {
  url: string
  pixels?: TexImageSource
  /** How many loaded frames show it; at 0 the drawing side can free `base`. */
  users?: number
  /** The drawing side's own object for the whole picture. */
  base?: unknown
}

/** Several named pictures that were loaded together; rich text draws its images from one. */
export class Atlas extends Asset {
  frames = new Map<string, SpriteFrame>()
}

export class Font extends Asset {
  family = ''
}

export class AudioClip extends Asset {
  url = ''
  seconds = 0
}

export class BytesAsset extends Asset {
  bytes = new Uint8Array()
}

/** A way to draw pictures, labels and skeletons. */
export type MaterialKind = 'normal' | 'gray' | 'dark' | 'blur'

export class Material extends Asset {
  kind: MaterialKind = 'normal'
}

export class SkeletonAsset extends Asset {
  data: SkeletonData = { width: 0, height: 0, parts: [], animations: {} }
  /** The pictures of the parts, by the name that the data gives them. */
  pictures = new Map<string, SpriteFrame>()
}

/** A cut-out puppet: flat parts that hang on each other, and animations that move them. y runs up. */
export interface SkeletonData {
  width: number
  height: number
  parts: SkeletonPart[]
  animations: Record<string, SkeletonAnimation>
}

export interface SkeletonPart {
  name: string
  /** An earlier part that carries this one; absent: the skeleton's own origin. */
  parent?: string
  /** Picture path in the same bundle; absent: a joint that draws nothing. */
  picture?: string
  /** Where the part hangs on its parent. */
  x: number
  y: number
  /** The point of the picture that stays there, 0 to 1 from the lower left. */
  pivotX: number
  pivotY: number
  scale?: number
  angle?: number
  opacity?: number
  /** Drawing order, low first; absent: the order of the list. */
  z?: number
}

export interface SkeletonAnimation {
  seconds: number
  /** By part name, then by property: pairs of time and value, time in seconds rising. Offsets are added to the part's rest. */
  tracks: Record<string, Partial<Record<'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'opacity', [number, number][]>>>
}
