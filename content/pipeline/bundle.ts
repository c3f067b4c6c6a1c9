import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import type { BundleManifest, ManifestEntry } from '../../src/engine/assets/manifest'
import type { Picture } from '../pictures/recipe'
import { layOut, renderPicture, renderSheet } from './render'
import { writeWhole } from './store'

export const root = join(import.meta.dirname, '../..')

/** One bundle's files and its manifest; what an earlier build left and this one doesn't name is removed. */
export class Bundle {
  private readonly assets: BundleManifest['assets'] = {}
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
    const last = (JSON.parse(readFileSync(file, 'utf8')) as BundleManifest).assets
    for (const [path, entry] of Object.entries(last)) if (path.startsWith(prefix)) this.assets[path] = entry
  }

  /** Whether it holds this path, or others that begin with it: code names folders and beginnings too. */
  has(path: string): boolean {
    return path in this.assets || Object.keys(this.assets).some(other => other.startsWith(path))
  }

  finish(): void {
    const sorted = Object.fromEntries(Object.entries(this.assets).sort(([a], [b]) => (a < b ? -1 : 1)))
    this.write('manifest.json', JSON.stringify({ assets: sorted } satisfies BundleManifest))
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

/** Pictures below a folder named "atlas" or "items" share sheets; others are files of their own. */
export async function addPictures(bundle: Bundle, pictures: Map<string, Picture>): Promise<void> {
  const atlases = new Map<string, [string, Picture][]>()
  const jobs: Promise<void>[] = []
  const entryOf = ({ width, height, insets }: Picture) => ({ type: 'picture', width, height, insets }) as const
  for (const [path, picture] of pictures) {
    const folder = /^.*\/(?:atlas|items)(?=\/)/.exec(path)?.[0]
    if (folder) {
      if (!atlases.has(folder)) atlases.set(folder, [])
      atlases.get(folder)!.push([path, picture])
      continue
    }
    const file = `${path}.webp`
    bundle.add(path, { ...entryOf(picture), file })
    jobs.push(renderPicture(picture).then(bytes => bundle.write(file, bytes)))
  }
  for (const [folder, members] of atlases) {
    for (const [index, sheet] of layOut(members).entries()) {
      const file = `${folder}${index || ''}.webp`
      for (const { path, picture, x, y } of sheet.places) bundle.add(path, { ...entryOf(picture), file, x, y })
      jobs.push(renderSheet(sheet).then(bytes => bundle.write(file, bytes)))
    }
  }
  await Promise.all(jobs)
}
