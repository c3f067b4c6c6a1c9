/** Writes `src/engine/text/advances.ts` from the metrics of the two fonts that ship: `npx tsx tools/advances.ts`. */
import { readFileSync, writeFileSync } from 'node:fs'
import { inflateSync } from 'node:zlib'

const FONTS = {
  sans: 'noto-sans-sc/files/noto-sans-sc-chinese-simplified-500-normal.woff',
  serif: 'noto-serif-sc/files/noto-serif-sc-chinese-simplified-700-normal.woff',
}

/** The tables of a WOFF file by their four-letter tag. */
function readTables(file: Buffer): Record<string, Buffer> {
  const tables: Record<string, Buffer> = {}
  // The number of tables stands at byte 12 of the header.
  for (let i = 0; i < file.readUInt16BE(12); i++) {
    // The header has 44 bytes and each entry 20, so the third entry begins at 84. It holds tag,
    // offset, packed length and full length in this order.
    const entry = 44 + i * 20
    const start = file.readUInt32BE(entry + 4)
    const packed = file.readUInt32BE(entry + 8)
    const data = file.subarray(start, start + packed)
    // A table is compressed only if its packed length is the smaller one; inflating one stored as
    // it is would fail.
    tables[file.toString('latin1', entry, entry + 4)] =
      packed < file.readUInt32BE(entry + 12) ? inflateSync(data) : data
  }
  return tables
}

/** Glyph numbers by character, from the table's list of segments (format 4). */
function readCharacters(cmap: Buffer): Map<number, number> {
  const glyphs = new Map<number, number>()
  for (let i = 0; i < cmap.readUInt16BE(2); i++) {
    const start = cmap.readUInt32BE(4 + i * 8 + 4)
    // Other formats are passed over. If several lists have format 4, a later one overwrites equal
    // characters.
    if (cmap.readUInt16BE(start) !== 4) continue
    // Twice the number of segments, which is the size in bytes of each of the four parallel
    // arrays.
    const bytes = cmap.readUInt16BE(start + 6)
    // The last characters come first, then two bytes of padding, the first characters, the deltas
    // and the offsets. With 3 segments these start at 14, 22, 28 and 34.
    for (let at = start + 14; at < start + 14 + bytes; at += 2) {
      const last = cmap.readUInt16BE(at)
      const first = cmap.readUInt16BE(at + 2 + bytes)
      const delta = cmap.readUInt16BE(at + 2 + bytes * 2)
      const offsetAt = at + 2 + bytes * 3
      const offset = cmap.readUInt16BE(offsetAt)
      // 0xffff only closes the list and is no character.
      for (let code = first; code <= last && code < 0xffff; code++) {
        // A range offset counts from the place where it is stored itself; with 0 the character
        // code is used directly.
        const glyph = offset ? cmap.readUInt16BE(offsetAt + offset + (code - first) * 2) : code
        // Glyph 0 from the array means missing and gets no delta. The sum wraps at 65536: code 65
        // with delta 65507 gives glyph 36.
        if (glyph || !offset) glyphs.set(code, (glyph + delta) & 0xffff)
      }
    }
  }
  return glyphs
}

function readAdvances(path: string): [number, number][] {
  const tables = readTables(readFileSync(path))
  const unitsPerEm = tables.head!.readUInt16BE(18)
  const longMetrics = tables.hhea!.readUInt16BE(34)
  return [...readCharacters(tables.cmap!)]
    .map(([code, glyph]): [number, number] => {
      // Glyphs past the last long metric share its advance, and each metric takes four bytes.
      const advance = tables.hmtx!.readUInt16BE(Math.min(glyph, longMetrics - 1) * 4)
      return [code, Math.round((advance * 1000) / unitsPerEm)]
    })
    .filter(([, advance]) => advance !== 1000)
    .sort(([a], [b]) => a - b)
}

/** Runs of neighbouring characters: "first code:width width …". */
function pack(advances: [number, number][]): string {
  let text = ''
  // No character code follows -2, so the first one always opens a run.
  let last = -2
  for (const [code, advance] of advances) {
    // Needs codes in rising order: 65, 66 and 70 with 600, 650 and 500 become "65:600 650;70:500".
    text += code === last + 1 ? ` ${advance}` : `${text && ';'}${code}:${advance}`
    last = code
  }
  return text
}

/**
 * The path is relative, so the tool has to be started in the project's root.
 */
const fields = Object.entries(FONTS).map(
  ([name, file]) => `  ${name}:\n    '${pack(readAdvances(`node_modules/@fontsource/${file}`))}',\n`,
)
writeFileSync(
  'src/engine/text/advances.ts',
  `/** Written by \`tools/advances.ts\` from the fonts: widths in thousandths of the font size, runs of "first character code:widths". Every other character is 1000 wide. */\nexport const ADVANCES = {\n${fields.join('')}}\n`,
)
