/** What the content build writes for each bundle, as `generated/<bundle>/manifest.json`. */
export interface BundleManifest {
  /** By path without file extension, as the game asks for it, for example "img/base/atlas/纯白". */
  assets: Record<string, ManifestEntry>
}

export type ManifestEntry =
  | {
      type: 'picture'
      /** File below the bundle's folder. */
      file: string
      width: number
      height: number
      /** Nine-part borders: left, top, right, bottom. */
      insets?: [number, number, number, number]
      /** Upper left corner of the frame within a sheet that several entries name as their file. */
      x?: number
      y?: number
    }
  | { type: 'skeleton' | 'bytes'; file: string }
  | { type: 'audio'; file: string; seconds: number }
  | { type: 'font'; file: string; family: string }
  | { type: 'material'; kind: 'normal' | 'gray' | 'dark' | 'blur' }
