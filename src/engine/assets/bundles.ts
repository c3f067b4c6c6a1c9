import { guarded } from '../errors'
import { Bundle, type LayoutFile, type Loaded, loading, track } from './bundle'
import { MissingFile, readJson } from './files'
import { type BundleManifest, type Entries, entriesOf } from './manifest'

function findLayouts(): Record<string, LayoutFile> {
  try {
    return import.meta.glob('/assets/*/prefab/**/*.tsx')
  } catch {
    // Run without the build tool, as some scripts are: they import the layouts that they need.
    return {}
  }
}

/** Layout files of a bundle by the path under which they are asked for: "prefab/task/Task". */
function layoutsOf(bundle: string): Map<string, LayoutFile> {
  const start = `/assets/${bundle}/`
  const found = new Map<string, LayoutFile>()
  for (const [file, open] of Object.entries(findLayouts()))
    if (file.startsWith(start)) found.set(file.slice(start.length, -'.tsx'.length), open)
  return found
}

async function open(name: string): Promise<Bundle> {
  const code = bundles.code.get(name)
  if (code) {
    await code()
    return new Bundle(name, {}, layoutsOf(name))
  }
  let entries: Entries = {}
  try {
    entries = entriesOf(await readJson<BundleManifest>(`${name}/manifest.json`))
  } catch (error) {
    // Its content is not written yet: the game then runs with neutral pictures.
    if (!(error instanceof MissingFile)) throw error
    console.warn(`bundle '${name}' has no content yet`)
  }
  return new Bundle(name, entries, layoutsOf(name))
}

const opened = new Map<string, Bundle>()
const opening = new Map<string, Promise<Bundle>>()

export const bundles = {
  /** Bundles of code by name, with what loads them. They hold no files. */
  code: new Map<string, () => Promise<unknown>>(),

  /** Opens a bundle, once for all who ask. The answer comes later, never within the call. */
  load(name: string, done: Loaded<Bundle>): void {
    let work = opening.get(name)
    if (!work) {
      work = track(open(name))
      opening.set(name, work)
      work.then(
        bundle => void opened.set(name, bundle),
        // The next call tries again.
        () => void opening.delete(name),
      )
    }
    work.then(
      bundle => guarded(`bundle ${name}`, () => void done(null, bundle)),
      (error: Error) => guarded(`bundle ${name}`, () => void done(error, null)),
    )
  },

  /** A bundle that is open already. */
  get: (name: string): Bundle | null => opened.get(name) ?? null,

  /** How many assets are loaded now, in all bundles. */
  get assetCount(): number {
    return [...opened.values()].reduce((sum, { assetCount }) => sum + assetCount, 0)
  },

  /** Resolves when no load is under way any more; for tests, which move the clock only then. */
  async settled(): Promise<void> {
    while (loading.size) await Promise.allSettled(loading)
    await Promise.resolve()
  },
}
