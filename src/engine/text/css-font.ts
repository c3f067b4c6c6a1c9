import { assetFiles } from '../assets/files'

/** Of each usual font, a small file with the characters of the first windows stands before the whole one. */
const first = (family: string) => `${family} first`
const usual = ['NotoSansCJKsc-Medium', 'NotoSerifCJKsc-Bold'] as const
const stack = (family: string) => `"${first(family)}", "${family}"`
const SANS = `${stack(usual[0])}, "Noto Sans SC", sans-serif`
const SERIF = `${stack(usual[1])}, "Noto Serif SC", serif`

/** The page's font for a label's: "sans", "serif" or a family. A family that is not loaded falls back. */
export function cssFont(font: string, size: number): string {
  return `${size}px ${font === 'sans' ? SANS : font === 'serif' ? SERIF : `"${font}", ${SANS}`}`
}

/** By the family that they stand before. */
const firstFaces = new Map<string, FontFace>()
let whole: Promise<void> | null = null

const faceOf = (family: string, file: string) =>
  new FontFace(family, `url("${assetFiles.address(`res/font/${file}`)}")`)

export function declareFonts(): void {
  for (const family of usual) {
    const face = faceOf(first(family), `${family}.first.otf`)
    firstFaces.set(family, face)
    document.fonts.add(face)
  }
}

/** Brings the usual fonts in whole, one after the other: they are larger than all that is seen until the city opens. */
export function loadWholeFonts(): Promise<void> {
  whole ??= typeof FontFace === 'undefined' ? Promise.resolve() : loadWhole()
  return whole
}

async function loadWhole(): Promise<void> {
  for (const family of usual) {
    const face = faceOf(family, `${family}.woff2`)
    // Before it loads: the page then tells when texts can be drawn anew.
    document.fonts.add(face)
    await face.load().catch(error => console.warn(`font ${family}: ${error}`))
  }
}

/** Brings a font in; of a usual one its first characters. */
export async function openFont(family: string, url: string): Promise<void> {
  const known = firstFaces.get(family.replace(/ first$/, ''))
  if (known) {
    await known.load().catch(error => console.warn(`font ${family}: ${error}`))
    return
  }
  const face = new FontFace(family, `url("${url}")`, { display: 'block' })
  // Before it loads: the page then tells when texts can be drawn anew.
  document.fonts.add(face)
  await face.load().catch(error => {
    document.fonts.delete(face)
    throw error
  })
}
