type Size = [width: number, height: number]
/** Nine-part borders. */
type Insets = [left: number, top: number, right: number, bottom: number]

/** Pictures that share a file, by the end of their path: size, place, and borders where they have some. */
export interface Sheet {
  /** What the paths begin with, for example "img/base/atlas/". */
  start: string
  /** Nothing before the city needs it: an atlas is there without the pictures of this sheet. */
  late?: true
  pictures: Record<string, [...Size, x: number, y: number, ...([] | Insets)]>
}

/** What the content build writes for each bundle, as `generated/<bundle>/manifest.json`: small, as it comes first. */
export interface BundleManifest {
  /** By file. */
  sheets: Record<string, Sheet>
  /** Pictures with a file of their own, by path without file extension. */
  pictures: Record<string, [...Size, ...([] | Insets)]>
  /** All else by path, as the game asks for it. */
  assets: Record<string, Exclude<ManifestEntry, PictureEntry>>
}

export interface PictureEntry {
  type: 'picture'
  /** File below the bundle's folder. */
  file: string
  width: number
  height: number
  insets?: Insets
  /** Upper left corner of the frame within a sheet that several entries name as their file. */
  x?: number
  y?: number
  late?: boolean
}

export type ManifestEntry =
  | PictureEntry
  | { type: 'skeleton' | 'bytes'; file: string }
  | { type: 'audio'; file: string; seconds: number }
  | { type: 'font'; file: string; family: string }
  | { type: 'material'; kind: 'normal' | 'gray' | 'dark' | 'blur' }

export type Entries = Record<string, ManifestEntry>

const insetsOf = (list: [] | Insets) => (list.length ? { insets: list } : {})

/** Everything that a bundle holds, by path. */
export function entriesOf({ sheets, pictures, assets }: BundleManifest): Entries {
  const entries: Entries = { ...assets }
  for (const [file, { start, late = false, pictures }] of Object.entries(sheets))
    for (const [end, [width, height, x, y, ...insets]] of Object.entries(pictures))
      entries[start + end] = { type: 'picture', file, width, height, x, y, late, ...insetsOf(insets) }
  for (const [path, [width, height, ...insets]] of Object.entries(pictures))
    entries[path] = { type: 'picture', file: `${path}.webp`, width, height, ...insetsOf(insets) }
  return entries
}
