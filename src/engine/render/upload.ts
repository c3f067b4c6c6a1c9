import type { Texture, WebGLRenderer } from 'pixi.js'
import type { PictureSource } from '../assets/asset'
import { guarded } from '../errors'

/** Pixels of a picture that would hold up the frame which first draws it. */
const LARGE = 250_000
/** Rows that are sent together. */
const STRIP = 256
/** Milliseconds of a frame for sending. */
const SHARE = 5

/** Writes to a texture between two drawings. */
export function writeTo(renderer: WebGLRenderer, texture: Texture, write: (gl: WebGL2RenderingContext) => void): void {
  renderer.texture.bind(texture, 0)
  const { gl } = renderer
  // A texture that is bound already stays bound without its unit becoming the active one.
  const unit = gl.getParameter(gl.ACTIVE_TEXTURE) as number
  gl.activeTexture(gl.TEXTURE0)
  write(gl)
  gl.activeTexture(unit)
}

/**
 * Sends large pictures to the graphics card while their window still loads, a part of them with every frame. Whatever
 * opens the window would else send all of them at once.
 */
export class Uploads {
  private readonly waiting: { parts: Iterator<void>; done: () => void }[] = []

  constructor(private readonly renderer: WebGLRenderer) {}

  /** Ends when the picture is there; at once for others, and while the page is hidden and has no frames. */
  send({ pixels }: PictureSource, texture: Texture | null): Promise<void> | undefined {
    const strips = pixels instanceof ImageBitmap && this.renderer.context.webGLVersion === 2
    if (!texture || !strips || pixels.width * pixels.height < LARGE || document.hidden) return
    return new Promise(done => {
      this.waiting.push({ parts: this.parts(texture, pixels), done })
      if (this.waiting.length === 1) requestAnimationFrame(this.next)
    })
  }

  private *parts(texture: Texture, pixels: ImageBitmap): Generator<void, void> {
    const { renderer } = this
    const { source } = texture
    const { uploadMethodId } = source
    // Only makes room. Should the card forget it, the picture is sent as a whole.
    source.uploadMethodId = 'room'
    renderer.texture.initSource(source)
    source.uploadMethodId = uploadMethodId
    const { width, height } = pixels
    for (let y = 0; y < height; y += STRIP) {
      writeTo(renderer, texture, gl => {
        gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y)
        const rows = Math.min(STRIP, height - y)
        gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, y, width, rows, gl.RGBA, gl.UNSIGNED_BYTE, pixels)
        gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0)
      })
      yield
    }
    writeTo(renderer, texture, gl => gl.generateMipmap(gl.TEXTURE_2D))
  }

  private readonly next = () => {
    const end = performance.now() + SHARE
    while (this.waiting.length && performance.now() < end) {
      const { parts, done } = this.waiting[0]!
      let ended = true
      guarded('picture upload', () => {
        ended = !!parts.next().done
      })
      if (!ended) continue
      this.waiting.shift()
      done()
    }
    if (this.waiting.length) requestAnimationFrame(this.next)
  }
}
