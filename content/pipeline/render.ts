import sharp from 'sharp'
import type { Picture } from '../pictures/recipe'
import { cached } from './store'

/** `sharp` edges between strong colours take three times as long: worth it for controls and icons. */
const webp = (quality: number, crisp: boolean) => ({ quality, alphaQuality: 92, effort: 3, smartSubsample: crisp })

/** The first sheets come before anything can be touched: small files count there. */
const sheetQuality = { quality: 82, alphaQuality: 80, effort: 5 }

/** Raise when the way of rendering changes, so that nothing old is taken from the cache. */
const edition = 3

export const renderPicture = ({ svg, quality = 90 }: Picture): Promise<Uint8Array> =>
  cached(`picture ${edition} ${quality} ${svg}`, () =>
    sharp(Buffer.from(svg))
      .webp(webp(quality, quality > 88))
      .toBuffer(),
  )

export interface SheetPlace {
  path: string
  picture: Picture
  x: number
  y: number
}
export interface Sheet {
  width: number
  height: number
  /** Equal pictures have one place under several paths; only the first is drawn. */
  places: SheetPlace[]
}

const widest = 2048
/** Each frame's outermost pixels are repeated around it, so that scaling draws no seam. */
const rim = 1
const gap = 2 * rim + 1

/** Lays pictures on as few sheets as needed, tallest first, in rows. */
export function layOut(pictures: [string, Picture][]): Sheet[] {
  const area = pictures.reduce((sum, [, { width, height }]) => sum + (width + gap) * (height + gap), 0)
  const widestPicture = Math.max(...pictures.map(([, { width }]) => width)) + gap
  const width = Math.min(widest, Math.max(widestPicture, Math.ceil(Math.sqrt(area * 1.08))))
  const sheets: Sheet[] = []
  let sheet: Sheet | null = null
  let x = rim
  let y = rim
  let rowHeight = 0
  const placed = new Map<string, { sheet: Sheet; x: number; y: number }>()
  for (const [path, picture] of [...pictures].sort((a, b) => b[1].height - a[1].height || (a[0] < b[0] ? -1 : 1))) {
    const twin = placed.get(picture.svg)
    if (twin) {
      twin.sheet.places.push({ path, picture, x: twin.x, y: twin.y })
      continue
    }
    if (x + picture.width + rim > width) {
      x = rim
      y += rowHeight + gap
      rowHeight = 0
    }
    if (!sheet || y + picture.height + rim > widest) {
      sheet = { width, height: 0, places: [] }
      sheets.push(sheet)
      x = y = rim
      rowHeight = 0
    }
    sheet.places.push({ path, picture, x, y })
    placed.set(picture.svg, { sheet, x, y })
    x += picture.width + gap
    rowHeight = Math.max(rowHeight, picture.height)
    sheet.height = Math.max(sheet.height, y + picture.height + rim)
  }
  return sheets
}

export function renderSheet({ width, height, places }: Sheet): Promise<Uint8Array> {
  const drawn = [...new Map(places.map(place => [place.picture.svg, place])).values()]
  const key = drawn.map(({ picture, x, y }) => `${x} ${y} ${picture.svg}`).join('\n')
  return cached(`sheet ${edition} ${JSON.stringify(sheetQuality)} ${width} ${height} ${key}`, async () => {
    const pixels = Buffer.alloc(width * height * 4)
    await Promise.all(
      drawn.map(async ({ picture, x, y }) => {
        const raw = await sharp(Buffer.from(picture.svg)).ensureAlpha().raw().toBuffer()
        for (let row = -rim; row < picture.height + rim; row++) {
          const from = Math.min(picture.height - 1, Math.max(0, row)) * picture.width * 4
          const to = ((y + row) * width + x) * 4
          raw.copy(pixels, to, from, from + picture.width * 4)
          raw.copy(pixels, to - 4, from, from + 4)
          raw.copy(pixels, to + picture.width * 4, from + (picture.width - 1) * 4, from + picture.width * 4)
        }
      }),
    )
    return sharp(pixels, { raw: { width, height, channels: 4 } })
      .webp({ ...sheetQuality, smartSubsample: places[0]!.path.startsWith('img/') })
      .toBuffer()
  })
}
