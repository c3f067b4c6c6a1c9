/*
 * Builds all generated content into three bundles: pictures, skeletons, sounds, fonts, tables and
 * materials. The helpers each write files into a bundle and enter them under the path that the
 * game uses. `buildWorld` sets their order, gathers the paths that code and table rows ask for,
 * and checks at the end that some bundle answers each. Finishing a bundle must come after
 * everything is added, since it writes the manifest and deletes files that no entry names.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { pictureRecipes } from '../pictures'
import type { Picture } from '../pictures/recipe'
import { loadingBar } from '../pictures/street'
import { skeletonRecipes } from '../skeletons'
import { bowlRecipe } from '../skeletons/bowl'
import type { SkeletonRecipe } from '../skeletons/recipe'
import { sounds } from '../sounds'
import { tables } from '../table'
import { writeTables } from '../write-tables'
import { addPictures, Bundle, root } from './bundle'
import { firstCharacters, fontOf } from './font'
import { picturesOfRows } from './rows'
import { prepareSounds, renderSound } from './sound'
import { pathsInCode } from './wanted'

/** `wanted`: by path, the path whose recipe draws it. */
function drawPictures(wanted: Iterable<[path: string, drawnAs: string]>): Map<string, Picture> {
  const pictures = new Map<string, Picture>()
  const always = pictureRecipes.flatMap(recipe => recipe.paths).map(path => [path, path] as const)
  // Later pairs win in a Map, so a wanted path that names another to be drawn as replaces the
  // plain pair from the recipes.
  for (const [path, drawnAs] of new Map([...always, ...wanted])) {
    // The first recipe that matches and also draws something wins, so the order of
    // `pictureRecipes` matters. A path that none draws is left out here without a word.
    for (const recipe of pictureRecipes) {
      const parts = recipe.matches(drawnAs)
      const picture = parts && recipe.draw(drawnAs, parts)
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
  // These paths lack the `spine/` in front; it is added when the skeleton is stored.
  const paths = new Set([...recipes.flatMap(recipe => recipe.paths), ...wanted])
  await Promise.all(
    [...paths].map(async path => {
      // Recipes are asked one after another, and the first that makes a skeleton ends the search
      // for this path.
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
  // Waits until all skeletons are made: pictures of the same name are then drawn once, and those
  // that share a sheet are laid out together.
  await addPictures(bundle, pictures)
}

async function addSounds(bundle: Bundle): Promise<void> {
  for (const path of sounds.keys()) {
    // Usually just read from the store, as `prepareSounds` has run before; what it left out is
    // made here, one at a time.
    const { seconds, bytes } = await renderSound(path)
    const file = `${path}.mp3`
    bundle.write(file, bytes)
    bundle.add(path, { type: 'audio', file, seconds })
  }
}

/**
 * Each needs a `.woff` of the same name beside it, because `addFonts` changes the ending to cut
 * the small font: the parser there doesn't read woff2 by itself.
 */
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

/** A heavy face for the numbers of a battle: it writes nothing else. */
const numbers = {
  family: 'NotoSerifCJKsc-Black',
  source: 'noto-serif-sc/files/noto-serif-sc-chinese-simplified-900-normal.woff',
  characters: '0123456789+-暴击吸收闪避',
}

async function addFonts(bundle: Bundle): Promise<void> {
  const { text, title } = firstCharacters()
  for (const [path, source] of Object.entries(fontFiles)) {
    const family = path.slice('font/'.length)
    const file = `${path}.woff2`
    bundle.write(file, readFileSync(join(root, 'node_modules/@fontsource', source)))
    bundle.add(path, { type: 'font', file, family })
    // The small font has its own family, such as `NotoSansCJKsc-Medium first`, so it can be loaded
    // next to the whole one without taking its name. The serif face gets only the characters of
    // titles, the other one those of all texts.
    const start = `${path}.first.otf`
    bundle.write(
      start,
      await fontOf(`${family} first`, source.replace('.woff2', '.woff'), path.includes('Serif') ? title : text),
    )
    bundle.add(`${path}.first`, { type: 'font', file: start, family: `${family} first` })
  }
  const { family, source, characters } = numbers
  const file = `font/${family}.otf`
  bundle.write(file, await fontOf(family, source, characters))
  bundle.add(`font/${family}`, { type: 'font', file, family })
}

async function addTables(bundle: Bundle): Promise<void> {
  // `writeTables` ends before the first file is written, so when it throws, the bundle holds no
  // mixture of new and old tables.
  for (const [path, bytes] of Object.entries(await writeTables())) {
    const file = `${path}.bin`
    bundle.write(file, bytes)
    bundle.add(path, { type: 'bytes', file })
  }
}

/** Writes all bundles; false when something had to keep its last state, or is asked for and not there. */
export async function buildWorld(): Promise<boolean> {
  // Turns false without stopping the build, so one wrong row or absent picture still leaves usable
  // bundles.
  let whole = true
  const resources = new Bundle('resources')
  const res = new Bundle('res')
  const res1 = new Bundle('res1')

  // Other processes make the sounds while this one draws.
  const soundsReady = prepareSounds()

  await addPictures(resources, loadingBar)
  await addSkeletons(resources, [bowlRecipe])

  await addFonts(res)
  try {
    await addTables(res)
  } catch (error) {
    // A wrong row fails the build, but whoever draws or builds windows goes on with the tables of the last one.
    console.error('content: the tables keep their last state:', error)
    // The old table files are still in the folder; taking over their entries also keeps `finish`
    // from deleting them.
    whole = false
    res.keepLast('template/')
  }
  for (const [name, kind] of Object.entries(materials)) res.add(`materials/${name}`, { type: 'material', kind })
  // Rows come after code so that their pairs win: a path found in both is drawn as the rows say.
  const asked = new Map([...[...pathsInCode()].map(path => [path, path] as const), ...picturesOfRows(tables)])
  // The filter looks at the path asked for, not at the one it is drawn as.
  await addPictures(res, drawPictures([...asked].filter(([path]) => path.startsWith('img/'))))

  // Skeleton paths are handed over without their first part: `spine/a/b` becomes `a/b`.
  await addSkeletons(
    res1,
    skeletonRecipes,
    [...asked.keys()].filter(path => path.startsWith('spine/')).map(path => path.slice('spine/'.length)),
  )

  // Without this wait, `addSounds` would make sounds that the other processes are still working
  // on.
  await soundsReady
  await addSounds(res1)

  for (const path of asked.keys()) {
    // `has` also accepts the beginning of a longer path: `img/icon/head` passes as soon as
    // `img/icon/head12` is there.
    if ([resources, res, res1].some(bundle => bundle.has(path))) continue
    console.error(`content: nothing draws or plays ${path}`)
    whole = false
  }
  // Manifests are written only from here on, also when `whole` is false. If anything above throws,
  // the ones of the last build stay in place.
  resources.finish()
  res.finish()
  res1.finish()
  return whole
}
