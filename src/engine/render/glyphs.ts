import { ImageSource, Texture, type WebGLRenderer } from 'pixi.js'
import { cssFont } from '../text/css-font'
import { writeTo } from './upload'

/** One drawn character. Sizes in device pixels, measured from the left end of its base line, y down. */
export interface Glyph {
  texture: Texture
  x: number
  y: number
  width: number
  height: number
  u0: number
  v0: number
  u1: number
  v1: number
}

const PAGE = 1024
/** Beyond this many pages all characters are dropped and those in use drawn again. */
const MAX_PAGES = 8

interface Shelf {
  y: number
  height: number
  /** Where the next character goes. */
  x: number
  /** Where the part begins that the graphics card does not have yet. */
  sent: number
}

/** A sheet of characters, filled in rows of similar height. */
class Page {
  readonly canvas = document.createElement('canvas')
  readonly pen: CanvasRenderingContext2D
  readonly texture: Texture
  private readonly shelves: Shelf[] = []
  private bottom = 0
  private uploaded = false

  constructor() {
    this.canvas.width = this.canvas.height = PAGE
    this.pen = this.canvas.getContext('2d', { willReadFrequently: true })!
    this.pen.fillStyle = this.pen.strokeStyle = '#ffffff'
    this.pen.lineJoin = 'round'
    this.texture = new Texture({ source: new ImageSource({ resource: this.canvas, autoGarbageCollect: false }) })
  }

  place(width: number, height: number): { x: number; y: number } | null {
    const rounded = Math.ceil(height / 8) * 8
    let shelf = this.shelves.find(s => s.height === rounded && s.x + width <= PAGE)
    if (!shelf) {
      if (this.bottom + rounded > PAGE) return null
      shelf = { y: this.bottom, height: rounded, x: 0, sent: 0 }
      this.bottom += rounded
      this.shelves.push(shelf)
    }
    const place = { x: shelf.x, y: shelf.y }
    shelf.x += width
    return place
  }

  /** Sends the new characters to the graphics card. */
  upload(renderer: WebGLRenderer): void {
    const fresh = this.shelves.filter(s => s.sent < s.x)
    if (!fresh.length) return
    const { source } = this.texture
    if (this.uploaded) {
      writeTo(renderer, this.texture, gl => {
        const premultiply = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL) as boolean
        gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true)
        for (const s of fresh) {
          const pixels = this.pen.getImageData(s.sent, s.y, s.x - s.sent, s.height)
          gl.texSubImage2D(gl.TEXTURE_2D, 0, s.sent, s.y, gl.RGBA, gl.UNSIGNED_BYTE, pixels)
        }
        gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, premultiply)
      })
    } else source.update()
    this.uploaded = true
    for (const s of fresh) s.sent = s.x
  }
}

/** The characters of one font, size and kind of stroke. */
export class GlyphSet {
  private readonly glyphs = new Map<string, Glyph>()
  private readonly font: string

  /** `stroke`: width of an outline around the letters; `blur`: of a shadow. Both in device pixels. */
  constructor(
    private readonly sheets: GlyphSheets,
    font: string,
    size: number,
    private readonly stroke: number,
    private readonly blur: number,
  ) {
    this.font = cssFont(font, size)
  }

  get(char: string): Glyph {
    let glyph = this.glyphs.get(char)
    if (!glyph) {
      glyph = this.draw(char)
      this.glyphs.set(char, glyph)
    }
    return glyph
  }

  private draw(char: string): Glyph {
    const { sheets, stroke, blur } = this
    const ruler = sheets.ruler
    ruler.font = this.font
    const ink = ruler.measureText(char)
    const edge = Math.ceil(stroke + blur) + 1
    const x = -Math.ceil(ink.actualBoundingBoxLeft) - edge
    const y = -Math.ceil(ink.actualBoundingBoxAscent) - edge
    const width = Math.ceil(ink.actualBoundingBoxRight) + edge - x
    const height = Math.ceil(ink.actualBoundingBoxDescent) + edge - y
    const { page, place } = sheets.place(width, height)
    const { pen, texture } = page
    pen.font = this.font
    const left = place.x - x
    const base = place.y - y
    // Of a shadow only the blur is wanted: the letters themselves lie outside of the sheet.
    const away = blur ? PAGE * 2 : 0
    pen.shadowColor = blur ? '#ffffff' : 'transparent'
    pen.shadowBlur = blur
    pen.shadowOffsetX = away
    if (stroke) {
      pen.lineWidth = stroke * 2
      pen.strokeText(char, left - away, base)
    }
    pen.fillText(char, left - away, base)
    return {
      texture,
      x,
      y,
      width,
      height,
      u0: place.x / PAGE,
      v0: place.y / PAGE,
      u1: (place.x + width) / PAGE,
      v1: (place.y + height) / PAGE,
    }
  }
}

/** All characters that are drawn so far, shared by all texts. White, so that each text can colour them. */
export class GlyphSheets {
  private pages: Page[] = []
  private readonly sets = new Map<string, GlyphSet>()
  readonly ruler = document.createElement('canvas').getContext('2d')!

  /** Too much is held; the owner clears the sheets and has all texts painted again. */
  get full(): boolean {
    return this.pages.length > MAX_PAGES
  }

  set(font: string, size: number, stroke = 0, blur = 0): GlyphSet {
    const key = `${font}|${size}|${stroke}|${blur}`
    let set = this.sets.get(key)
    if (!set) {
      set = new GlyphSet(this, font, size, stroke, blur)
      this.sets.set(key, set)
    }
    return set
  }

  place(width: number, height: number): { page: Page; place: { x: number; y: number } } {
    const w = Math.min(width, PAGE)
    const h = Math.min(height, PAGE)
    for (const page of this.pages) {
      const place = page.place(w, h)
      if (place) return { page, place }
    }
    const page = new Page()
    this.pages.push(page)
    return { page, place: page.place(w, h)! }
  }

  upload(renderer: WebGLRenderer): void {
    for (const page of this.pages) page.upload(renderer)
  }

  clear(): void {
    for (const { texture } of this.pages) texture.source.unload()
    this.pages = []
    this.sets.clear()
  }
}
