import 'pixi.js/filters'
import { BlurFilter, Container, extensions, Matrix, RenderTexture, Sprite, StencilMask, WebGLRenderer } from 'pixi.js'
import { SpriteFrame } from '../assets/asset'
import { pictures } from '../assets/pictures'
import { changes } from '../core/changes'
import { director } from '../core/director'
import { screen } from '../screen'
import { NodeBatcher } from './batcher'
import { ClipPipe } from './clip'
import { GlyphSheets } from './glyphs'
import { Mirror } from './mirror'
import { drawnPicture, textureOf } from './textures'
import { Uploads } from './upload'
import { NodePipe } from './view'

extensions.add(NodeBatcher, NodePipe, ClipPipe, StencilMask)

/** Smooth edges cost a machine that draws in software more than they are worth. */
export function hasGraphicsCard(): boolean {
  const probe = document.createElement('canvas').getContext('webgl2')
  const names = probe?.getExtension('WEBGL_debug_renderer_info')
  const card = names ? String(probe!.getParameter(names.UNMASKED_RENDERER_WEBGL)) : ''
  probe?.getExtension('WEBGL_lose_context')?.loseContext()
  return !/swiftshader|llvmpipe|software|basic render/i.test(card)
}

/** The canvas that shows the scene. */
export class Stage {
  private readonly renderer = new WebGLRenderer()
  private readonly container = new Container()
  private readonly glyphs = new GlyphSheets()
  private readonly mirror = new Mirror(this.container, this.glyphs)
  private stale = true

  /** `width` and `height` in device pixels. */
  async start(canvas: HTMLCanvasElement, width: number, height: number): Promise<void> {
    await this.renderer.init({
      canvas,
      width,
      height,
      resolution: 1,
      antialias: hasGraphicsCard(),
      backgroundColor: 0x000000,
      // Events, accessibility and the like: the engine has its own or needs none.
      skipExtensionImports: true,
    })
    this.resize(width, height)
    changes.nodes = []
    const uploads = new Uploads(this.renderer)
    pictures.prepare = source => uploads.send(source, textureOf(source))
    canvas.addEventListener('webglcontextrestored', () => {
      // The library forgets the textures of the first 16 units only.
      this.renderer.texture.resetState()
      this.stale = true
    })
    // Characters drawn before their font was there look like the system's.
    document.fonts.addEventListener('loadingdone', () => this.redrawTexts())
  }

  /** Device pixels. The screen's design size must be up to date. */
  resize(width: number, height: number): void {
    const scale = width / screen.width
    this.renderer.resize(width, height)
    this.container.scale.set(scale)
    this.container.y = height
    if (this.mirror.texts.scale !== scale) {
      this.mirror.texts.scale = scale
      this.redrawTexts()
    }
    this.stale = true
  }

  private redrawTexts(): void {
    this.glyphs.clear()
    this.mirror.repaintTexts()
  }

  private update(): boolean {
    if (this.glyphs.full) this.redrawTexts()
    const changed = this.mirror.update(director.scene)
    if (changed) this.glyphs.upload(this.renderer)
    return changed
  }

  /** Draws a frame if anything changed since the last one. */
  draw(): void {
    if (!this.update() && !this.stale) return
    this.stale = false
    this.renderer.render(this.container)
  }

  /** A picture of what the screen shows, `scale` times as large and blurred by so many of its own pixels. */
  snapshot(scale: number, blur: number): SpriteFrame {
    this.update()
    this.stale = true
    const width = Math.ceil(screen.width * scale)
    const height = Math.ceil(screen.height * scale)
    let target = RenderTexture.create({ width, height })
    const transform = new Matrix(scale, 0, 0, scale, 0, height)
    this.renderer.render({ container: this.container, target, transform, clear: true })
    if (blur > 0) {
      const sharp = new Sprite(target)
      const filter = new BlurFilter({ strength: blur, quality: 3 })
      // Else the edges fade into black.
      filter.repeatEdgePixels = true
      sharp.filters = [filter]
      const soft = RenderTexture.create({ width, height })
      this.renderer.render({ container: sharp, target: soft, clear: true })
      sharp.destroy()
      filter.destroy()
      target.destroy(true)
      target = soft
    }
    const frame = new SpriteFrame('', 'snapshot')
    frame.width = width
    frame.height = height
    frame.source = drawnPicture(target)
    // Also when the picture was never shown.
    frame.onRelease = () => target.destroy(true)
    return frame
  }
}
