/*
 * Gathers the characters that the login windows and the message box use, and cuts fonts down to a
 * given set of characters. The caller takes the sets from `firstCharacters` and hands one to
 * `fontOf`, which makes a font only if the store has none for the same family, source and
 * characters.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import { cached } from './store'

/**
 * An ES module has no `require` of its own; this one loads the font library only when a font must
 * be made, and finds font files inside packages.
 */
const require = createRequire(import.meta.url)

const root = join(import.meta.dirname, '../..')

/** Every character that the windows before the city show by themselves: in all their texts, and in titles alone. */
export function firstCharacters(): { text: string; title: string } {
  const folders = ['assets/res/prefab/login', 'src/game/play/login']
  // The listing doesn't go into subfolders and each entry is read as text, so both folders must
  // hold files only.
  const files = folders.flatMap(folder => readdirSync(join(root, folder)).map(file => join(root, folder, file)))
  const sources = [...files, join(root, 'assets/res/prefab/notice/MsgBox.tsx')].map(file => readFileSync(file, 'utf8'))
  const titles = sources.flatMap(source => [...source.matchAll(/ title="([^"]+)"/g)].map(([, title]) => title!))
  return { text: charactersOf(sources), title: charactersOf(['提示', ...titles]) }
}

function charactersOf(words: readonly string[]): string {
  const ascii = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index))
  // Spreading a string keeps characters beyond 16 bits whole. Line breaks fall out by the filter,
  // and sorting keeps the text, and so the key in `fontOf`, the same when sources merely change
  // their order.
  return [...new Set([...ascii, ...words.join('')])]
    .filter(character => character >= ' ')
    .sort()
    .join('')
}

/** A font that holds only some characters: for a face that writes a few words and numbers. */
export function fontOf(family: string, source: string, characters: string): Promise<Uint8Array> {
  return cached(`font ${family} ${source} ${characters}`, async () => {
    const { parse, Font, Glyph, Path } = require('opentype.js') as typeof import('opentype.js')
    const file = readFileSync(require.resolve(`@fontsource/${source}`))
    // A Buffer can be a window on a larger block of memory, so only its own stretch goes to the
    // parser.
    const whole = parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.length))
    const { unitsPerEm, ascender, descender } = whole
    const glyphs = [...characters].map(character => {
      const { name, advanceWidth, path } = whole.charToGlyph(character)
      return new Glyph({ name: name ?? character, unicode: character.codePointAt(0)!, advanceWidth, path })
    })
    // OpenType expects the glyph for unknown characters at index 0, hence its place before the
    // others.
    const missing = new Glyph({ name: '.notdef', advanceWidth: unitsPerEm, path: new Path() })
    const styleName = 'Regular'
    const font = new Font({
      familyName: family,
      styleName,
      unitsPerEm,
      ascender,
      descender,
      glyphs: [missing, ...glyphs],
    })
    return new Uint8Array(font.toArrayBuffer())
  })
}
