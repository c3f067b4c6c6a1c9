import { guarded } from '../errors'
import { download } from '../net/patience'
import { type PictureSource, SpriteFrame } from './asset'

export interface OpenedPicture {
  width: number
  height: number
  pixels?: TexImageSource
}

const NEUTRAL = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100"><rect x="4" y="4" width="92" height="92" rx="16" fill="#e9dcc3" stroke="#cbb892" stroke-width="4"/></svg>',
)}`

/** Decodes in the background: an image element is decoded by its first drawing, which holds that frame up. */
async function openInBrowser(address: string): Promise<OpenedPicture> {
  const { status, body } = await download(address)
  if (status !== 200) throw new Error(`no picture at '${address.slice(0, 200)}'`)
  try {
    const pixels = await createImageBitmap(body, { premultiplyAlpha: 'premultiply' })
    return { width: pixels.width, height: pixels.height, pixels }
  } catch {
    return openElement(address)
  }
}

/** For what only an element shows: drawings made of shapes, and old browsers. */
function openElement(address: string): Promise<OpenedPicture> {
  return new Promise((resolve, reject) => {
    const image = new Image()
    image.crossOrigin = 'anonymous'
    image.onload = () => resolve({ width: image.naturalWidth, height: image.naturalHeight, pixels: image })
    image.onerror = () => reject(new Error(`no picture at '${address.slice(0, 200)}'`))
    image.src = address
  })
}

/** Opens the picture at an address. Where nothing draws there are no pixels, and a picture from outside has a stand-in size. */
export const pictures = {
  open:
    typeof Image === 'undefined'
      ? (_address: string): Promise<OpenedPicture> => Promise.resolve({ width: 100, height: 100 })
      : openInBrowser,
  /** Readies loaded pixels for their first drawing; the drawing side's own. */
  prepare: (_source: PictureSource): Promise<void> | undefined => undefined,
}

let neutral: Promise<PictureSource> | null = null

/** Stands in for a picture that is missing, so that a window still draws. */
export async function neutralFrame(uuid: string, path: string): Promise<SpriteFrame> {
  neutral ??= pictures.open(NEUTRAL).then(({ pixels }) => ({ url: NEUTRAL, pixels }))
  const frame = new SpriteFrame(uuid, path)
  frame.source = await neutral
  frame.width = frame.height = 100
  frame.insets = [24, 24, 24, 24]
  return frame
}

/** Loads a picture from an outside address, for example a player's portrait. */
export function loadRemotePicture(
  address: string,
  done: (...result: [error: null, frame: SpriteFrame] | [error: Error, frame: null]) => void,
): void {
  pictures.open(address).then(
    ({ width, height, pixels }) => {
      const frame = new SpriteFrame(address, address)
      Object.assign(frame, { width, height, source: { url: address, pixels, users: 1 } })
      frame.keeper = { forget: () => void frame.source.users!-- }
      guarded('remote picture', () => void done(null, frame))
    },
    (error: Error) => guarded('remote picture', () => void done(error, null)),
  )
}
