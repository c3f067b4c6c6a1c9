import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { type BundleManifest, type Entries, entriesOf, type ManifestEntry } from '../../src/engine/assets/manifest'
import type { Picture } from '../pictures/recipe'
import { layOut, renderPicture, renderSheet } from './render'
import { writeWhole } from './store'

export const root = join(import.meta.dirname, '../..')

/** One bundle's files and its manifest; what an earlier build left and this one doesn't name is removed. */
export class Bundle {
  private readonly assets: Entries = {}
  private readonly folder: string

  constructor(name: string) {
    this.folder = join(root, 'generated', name)
    mkdirSync(this.folder, { recursive: true })
  }

  add(path: string, entry: ManifestEntry): void {
    this.assets[path] = entry
  }

  write(file: string, bytes: Uint8Array | string): void {
    writeWhole(join(this.folder, file), bytes)
  }

  /** Takes the entries below a path from the last build, for what can't be made now. */
  keepLast(prefix: string): void {
    const file = join(this.folder, 'manifest.json')
    if (!existsSync(file)) return
    const last = entriesOf(JSON.parse(readFileSync(file, 'utf8')) as BundleManifest)
    for (const [path, entry] of Object.entries(last)) if (path.startsWith(prefix)) this.assets[path] = entry
  }

  /** Whether it holds this path, or others that begin with it: code names folders and beginnings too. */
  has(path: string): boolean {
    return path in this.assets || Object.keys(this.assets).some(other => other.startsWith(path))
  }

  finish(): void {
    const sorted = Object.fromEntries(Object.entries(this.assets).sort(([a], [b]) => (a < b ? -1 : 1)))
    this.write('manifest.json', JSON.stringify(manifestOf(sorted)))
    const kept = new Set([
      'manifest.json',
      ...Object.values(sorted).flatMap(entry => ('file' in entry ? [entry.file] : [])),
    ])
    for (const entry of readdirSync(this.folder, { recursive: true, withFileTypes: true })) {
      if (!entry.isFile()) continue
      const file = join(entry.parentPath, entry.name)
      if (!kept.has(file.slice(this.folder.length + 1)) && !file.endsWith('.part')) rmSync(file, { force: true })
    }
  }
}

function manifestOf(entries: Entries): BundleManifest {
  const manifest: BundleManifest = { sheets: {}, pictures: {}, assets: {} }
  for (const [path, entry] of Object.entries(entries)) {
    if (entry.type !== 'picture') {
      manifest.assets[path] = entry
      continue
    }
    const { file, width, height, x, y, insets = [], late } = entry
    if (x === undefined || y === undefined) {
      manifest.pictures[path] = [width, height, ...insets]
      continue
    }
    const start = sheetFolder(path)!
    const sheet = (manifest.sheets[file] ??= { start, ...(late && { late }), pictures: {} })
    sheet.pictures[path.slice(start.length)] = [width, height, x, y, ...insets]
  }
  return manifest
}

/** Pictures below a folder named "atlas" or "items" share sheets. */
const sheetFolder = (path: string): string | undefined => /^.*\/(?:atlas|items)\//.exec(path)?.[0]

/**
 * What the windows before the city show of the atlases that everything uses: it lies on small sheets of its own, so that
 * a new player's first touch doesn't wait for the rest.
 */
const early = new Set(
  [
    'base/atlas/纯白',
    ...['button', 'button_quiet', 'check_off', 'check_on', 'input', 'line', 'popup', 'ribbon', 'round_quiet', 'toast']
      .concat('veil', 'white_round')
      .map(name => `kit/atlas/${name}`),
  ].map(path => `img/${path}`),
)

/** Pictures below a folder named "atlas" or "items" share sheets; others are files of their own. */
export async function addPictures(bundle: Bundle, pictures: Map<string, Picture>): Promise<void> {
  const atlases = new Map<string, [string, Picture][]>()
  const jobs: Promise<void>[] = []
  const entryOf = ({ width, height, insets }: Picture) => ({ type: 'picture', width, height, insets }) as const
  for (const [path, picture] of pictures) {
    const folder = sheetFolder(path)?.slice(0, -1)
    if (folder) {
      const atlas = early.has(path) ? `${folder}_first` : folder
      if (!atlases.has(atlas)) atlases.set(atlas, [])
      atlases.get(atlas)!.push([path, picture])
      continue
    }
    const file = `${path}.webp`
    bundle.add(path, { ...entryOf(picture), file })
    jobs.push(renderPicture(picture).then(bytes => bundle.write(file, bytes)))
  }
  for (const [atlas, members] of atlases) {
    const late = atlases.has(`${atlas}_first`)
    for (const [index, sheet] of layOut(members).entries()) {
      const file = `${atlas}${index || ''}.webp`
      for (const { path, picture, x, y } of sheet.places) bundle.add(path, { ...entryOf(picture), file, x, y, late })
      jobs.push(renderSheet(sheet).then(bytes => bundle.write(file, bytes)))
    }
  }
  await Promise.all(jobs)
}
