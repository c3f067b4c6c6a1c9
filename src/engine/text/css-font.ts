const SANS = '"NotoSansCJKsc-Medium", "Noto Sans SC", sans-serif'
const SERIF = '"NotoSerifCJKsc-Bold", "Noto Serif SC", serif'

/** The page's font for a label's: "sans", "serif" or a family. A family that is not loaded falls back. */
export function cssFont(font: string, size: number): string {
  return `${size}px ${font === 'sans' ? SANS : font === 'serif' ? SERIF : `"${font}", ${SANS}`}`
}
