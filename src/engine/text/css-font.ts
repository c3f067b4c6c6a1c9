import { assetFiles } from '../assets/files'

const SANS = '"NotoSansCJKsc-Medium", "Noto Sans SC", sans-serif'
const SERIF = '"NotoSerifCJKsc-Bold", "Noto Serif SC", serif'

/** The page's font for a label's: "sans", "serif" or a family. A family that is not loaded falls back. */
export function cssFont(font: string, size: number): string {
  return `${size}px ${font === 'sans' ? SANS : font === 'serif' ? SERIF : `"${font}", ${SANS}`}`
}

/** The two usual fonts, which the page fetches when a text first needs them. */
const usual = new Map<string, FontFace>()

export function declareFonts(): void {
  for (const family of ['NotoSansCJKsc-Medium', 'NotoSerifCJKsc-Bold']) {
    const face = new FontFace(family, `url("${assetFiles.address(`res/font/${family}.woff2`)}")`)
    usual.set(family, face)
    document.fonts.add(face)
  }
}

/** Brings a font in. Nobody waits for a usual one: until it is there, texts stand in the system's. */
export async function openFont(family: string, url: string): Promise<void> {
  const known = usual.get(family)
  if (known) {
    known.load().catch(error => console.warn(`font ${family}: ${error}`))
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
