import { ImageSource, Texture } from 'pixi.js'
import type { PictureSource, SpriteFrame } from '../assets/asset'
import { Change } from '../core/changes'
import type { Node } from '../core/node'

/** A frame's texture and its part of it, in shares of the whole picture. */
export interface Region {
  texture: Texture
  u0: number
  v0: number
  u1: number
  v1: number
}

/** What the drawing side keeps in `PictureSource.base`. */
class Picture {
  texture: Texture | null = null
  /** Nodes that asked before the pixels were there. */
  readonly waiting = new Set<Node>()

  constructor(private readonly source: PictureSource) {
    if (source.pixels) this.show(source.pixels)
    else if (source.url) void this.load()
  }

  private async load(): Promise<void> {
    const { url } = this.source
    try {
      const image = new Image()
      image.crossOrigin = 'anonymous'
      image.src = url
      await image.decode()
      this.show(await createImageBitmap(image))
    } catch {
      console.warn(`no picture at ${url}`)
    }
  }

  private show(resource: TexImageSource): void {
    const premultiplied = resource instanceof ImageBitmap
    const options = { resource: resource as ImageBitmap, autoGenerateMipmaps: true, mipmapFilter: 'linear' as const }
    const source = new ImageSource({
      ...options,
      alphaMode: premultiplied ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload',
    })
    this.texture = new Texture({ source })
    for (const node of this.waiting) node.touch(Change.Content)
    this.waiting.clear()
  }
}

const pictureOf = (source: PictureSource) => (source.base ??= new Picture(source)) as Picture

/** Makes a frame's source from a texture that was drawn, not loaded. */
export function drawnPicture(texture: Texture): PictureSource {
  const source: PictureSource = { url: '' }
  const picture = new Picture(source)
  picture.texture = texture
  source.base = picture
  return source
}

/** Gives the memory of a released frame back. A sprite that still shows it would upload it once more. */
function release(frame: SpriteFrame): void {
  const { source } = frame
  frame.texture = null
  if (source.users) return
  const picture = source.base as Picture | undefined
  picture?.texture?.source.unload()
  source.base = undefined
}

/** Of the whole picture; null while it loads. */
export const textureOf = (source: PictureSource): Texture | null => pictureOf(source).texture

/** Answers what to draw of a frame; null while its picture loads, after which the node is drawn again. */
export function regionOf(frame: SpriteFrame, node: Node): Region | null {
  const known = frame.texture as Region | null
  if (known) return known
  const { source } = frame
  const picture = pictureOf(source)
  const { texture } = picture
  if (!texture) {
    picture.waiting.add(node)
    return null
  }
  const { width, height } = texture.source
  const { rect } = frame
  const region: Region = rect
    ? {
        texture,
        u0: rect.x / width,
        v0: rect.y / height,
        u1: (rect.x + frame.width) / width,
        v1: (rect.y + frame.height) / height,
      }
    : { texture, u0: 0, v0: 0, u1: 1, v1: 1 }
  if (frame.isValid) {
    frame.texture = region
    const earlier = frame.onRelease
    frame.onRelease = () => {
      release(frame)
      earlier?.()
    }
  }
  return region
}
