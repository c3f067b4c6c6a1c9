import { assetFiles } from '../assets/files'

const SANS = '"NotoSansCJKsc-Medium", "Noto Sans SC", sans-serif'
const SERIF = '"NotoSerifCJKsc-Bold", "Noto Serif SC", serif'

/** The page's font for a label's: "sans", "serif" or a family. A family that is not loaded falls back. */
export function cssFont(font: string, size: number): string {
  return `${size}px ${font === 'sans' ? SANS : font === 'serif' ? SERIF : `"${font}", ${SANS}`}`
}

/** Names the two usual fonts to the page, which fetches each when a text first needs it. */
export function declareFonts(): void {
  for (const family of ['NotoSansCJKsc-Medium', 'NotoSerifCJKsc-Bold'])
    document.fonts.add(new FontFace(family, `url("${assetFiles.address(`res/font/${family}.woff2`)}")`))
}
