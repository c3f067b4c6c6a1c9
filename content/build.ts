import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import type { BundleManifest, ManifestEntry } from '../src/engine/assets/manifest'
import { layOut, renderPicture, renderSheet } from './pipeline/render'
import { prepareSounds, renderSound } from './pipeline/sound'
import { writeWhole } from './pipeline/store'
import { picturesOfRows } from './pipeline/rows'
import { pathsInCode } from './pipeline/wanted'
import { pictureRecipes } from './pictures'
import { loadingBar } from './pictures/street'
import type { Picture } from './pictures/recipe'
import { skeletonRecipes } from './skeletons'
import { bowlRecipe } from './skeletons/bowl'
import type { SkeletonRecipe } from './skeletons/recipe'
import { sounds } from './sounds'
import { tables } from './table'
import { writeTables } from './write-tables'

const root = join(import.meta.dirname, '..')

/** One bundle's files and its manifest; what an earlier build left and this one doesn't name is removed. */
class Bundle {
  private readonly assets: BundleManifest['assets'] = {}
  private readonly folder: string

  constructor(name: string) {
    this.folder = join(root, 'generated', name)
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

  has(path: string): boolean {
    return path in this.assets
  }

  finish(): void {
    const sorted = Object.fromEntries(Object.entries(this.assets).sort(([a], [b]) => (a < b ? -1 : 1)))
    this.write('manifest.json', JSON.stringify({ assets: sorted } satisfies BundleManifest))
    const kept = new Set(['manifest.json', ...Object.values(sorted).flatMap(entry => ('file' in entry ? [entry.file] : []))])
    for (const entry of readdirSync(this.folder, { recursive: true, withFileTypes: true })) {
      if (!entry.isFile()) continue
      const file = join(entry.parentPath, entry.name)
      if (!kept.has(file.slice(this.folder.length + 1)) && !file.endsWith('.part')) rmSync(file)
    }
  }
}

/** Pictures below a folder named "atlas" share sheets; others are files of their own. */
async function addPictures(bundle: Bundle, pictures: Map<string, Picture>): Promise<void> {
  const atlases = new Map<string, [string, Picture][]>()
  const jobs: Promise<void>[] = []
  const entryOf = ({ width, height, insets }: Picture) => ({ type: 'picture', width, height, insets }) as const
  for (const [path, picture] of pictures) {
    const folder = /^.*\/atlas(?=\/)/.exec(path)?.[0]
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

function drawPictures(wanted: Iterable<string>): Map<string, Picture> {
  const pictures = new Map<string, Picture>()
  for (const path of new Set([...pictureRecipes.flatMap(recipe => recipe.paths), ...wanted])) {
    for (const recipe of pictureRecipes) {
      const parts = recipe.matches(path)
      const picture = parts && recipe.draw(path, parts)
      if (!picture) continue
      pictures.set(path, picture)
      break
    }
  }
  return pictures
}

/** Skeletons, and the pictures of their parts. */
async function addSkeletons(bundle: Bundle, recipes: SkeletonRecipe[], wanted: Iterable<string> = []): Promise<void> {
  const pictures = new Map<string, Picture>()
  const paths = new Set([...recipes.flatMap(recipe => recipe.paths), ...wanted])
  await Promise.all(
    [...paths].map(async path => {
      for (const recipe of recipes) {
        const skeleton = await recipe.make(path)
        if (!skeleton) continue
        const file = `spine/${path}.json`
        bundle.write(file, JSON.stringify(skeleton.data))
        bundle.add(`spine/${path}`, { type: 'skeleton', file })
        for (const [name, picture] of skeleton.pictures) pictures.set(name, picture)
        return
      }
    }),
  )
  await addPictures(bundle, pictures)
}

async function addSounds(bundle: Bundle): Promise<void> {
  await prepareSounds()
  for (const path of sounds.keys()) {
    const { seconds, bytes } = await renderSound(path)
    const file = `${path}.mp3`
    bundle.write(file, bytes)
    bundle.add(path, { type: 'audio', file, seconds })
  }
}

const fontFiles = {
  'font/NotoSansCJKsc-Medium': 'noto-sans-sc/files/noto-sans-sc-chinese-simplified-500-normal.woff2',
  'font/NotoSerifCJKsc-Bold': 'noto-serif-sc/files/noto-serif-sc-chinese-simplified-700-normal.woff2',
}

const materials = {
  '2d-sprite': 'normal',
  '2d-spine': 'normal',
  '2d-gray-sprite': 'gray',
  'sprite-hei': 'dark',
  'spine-hei': 'dark',
  gaussianBlur: 'blur',
} as const

function addFonts(bundle: Bundle): void {
  for (const [path, source] of Object.entries(fontFiles)) {
    const file = `${path}.woff2`
    bundle.write(file, readFileSync(join(root, 'node_modules/@fontsource', source)))
    bundle.add(path, { type: 'font', file, family: path.slice('font/'.length) })
  }
}

async function addTables(bundle: Bundle): Promise<void> {
  for (const [path, bytes] of Object.entries(await writeTables())) {
    const file = `${path}.bin`
    bundle.write(file, bytes)
    bundle.add(path, { type: 'bytes', file })
  }
}

const started = performance.now()
for (const name of ['resources', 'res', 'res1']) mkdirSync(join(root, 'generated', name), { recursive: true })
const resources = new Bundle('resources')
const res = new Bundle('res')
const res1 = new Bundle('res1')

await addPictures(resources, loadingBar)
await addSkeletons(resources, [bowlRecipe])

addFonts(res)
try {
  await addTables(res)
} catch (error) {
  // A wrong row fails the build, but whoever draws or builds windows goes on with the tables of the last one.
  console.error('content: the tables keep their last state:', error)
  process.exitCode = 1
  res.keepLast('template/')
}
for (const [name, kind] of Object.entries(materials)) res.add(`materials/${name}`, { type: 'material', kind })
const asked = new Set([...pathsInCode(), ...picturesOfRows(tables)])
await addPictures(res, drawPictures([...asked].filter(path => path.startsWith('img/'))))

await addSkeletons(
  res1,
  skeletonRecipes,
  [...asked].filter(path => path.startsWith('spine/')).map(path => path.slice('spine/'.length)),
)

await addSounds(res1)

for (const path of asked) if (![resources, res, res1].some(bundle => bundle.has(path))) console.warn(`content: nothing draws or plays ${path}`)
resources.finish()
res.finish()
res1.finish()
console.log(`content: built in ${((performance.now() - started) / 1000).toFixed(1)} s`)
