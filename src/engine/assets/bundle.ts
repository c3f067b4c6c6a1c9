import type { Component } from '../core/component'
import { guarded } from '../errors'
import type { PrefabLayout } from '../jsx/layout'
import { patiently } from '../net/patience'
import { openFont } from '../text/css-font'
import {
  type Asset,
  type AssetType,
  Atlas,
  AudioClip,
  BytesAsset,
  Font,
  Material,
  type PictureSource,
  SkeletonAsset,
  type SkeletonData,
  SpriteFrame,
} from './asset'
import { assetFiles, readJson } from './files'
import type { Entries, ManifestEntry, PictureEntry } from './manifest'
import { neutralFrame, pictures } from './pictures'
import { Prefab } from './prefab'

export type Loaded<T> = (...result: [error: null, asset: T] | [error: Error, asset: null]) => void
/** Fetches the module of a layout file; the layout is its default export. */
export type LayoutFile = () => Promise<unknown>

const TYPES: Record<ManifestEntry['type'], AssetType> = {
  picture: SpriteFrame,
  skeleton: SkeletonAsset,
  bytes: BytesAsset,
  audio: AudioClip,
  font: Font,
  material: Material,
}

const suits = (found: AssetType, asked: AssetType) => found === asked || found.prototype instanceof asked

/** Work under way, so that a test can wait for it. */
export const loading = new Set<Promise<unknown>>()

export function track<T>(work: Promise<T>): Promise<T> {
  loading.add(work)
  const end = () => loading.delete(work)
  work.then(end, end)
  return work
}

/**
 * Layouts, pictures, sounds and data under their paths. What is loaded once is shared by all who ask, until its last
 * reference is given back. Answers to `load` come later, never within the call.
 */
export class Bundle {
  private readonly assets = new Map<string, Asset>()
  private readonly loads = new Map<string, Promise<Asset>>()
  private readonly sheets = new Map<string, Promise<PictureSource>>()
  private readonly reported = new Set<string>()
  private readonly folders = new Set<string>()
  /** Pictures that stand in for failed ones, and what is made of them: the next request tries again. */
  private readonly makeshift = new WeakSet<Asset>()
  /**
   * Hears which layout could not be loaded for somebody who waits for it. Pages remember a script that failed: only a
   * new start of the client fetches it again.
   */
  static layoutLost = (_path: string): void => {}

  constructor(
    readonly name: string,
    private readonly entries: Entries,
    private readonly layouts: Map<string, LayoutFile>,
  ) {
    for (const path in entries) {
      if (entries[path]!.type !== 'picture') continue
      for (let end = path.lastIndexOf('/'); end > 0; end = path.lastIndexOf('/', end - 1))
        this.folders.add(path.slice(0, end))
    }
  }

  load<T extends Asset>(path: string, type: AssetType<T>, done: Loaded<T>): void {
    const answer = (...result: Parameters<Loaded<T>>) =>
      guarded(`load of ${this.name}/${path}`, () => void done(...result))
    track(this.fetch(path, type)).then(
      asset => {
        // An earlier receiver of the same load may have released it again.
        if (asset.isValid) answer(null, asset)
        else this.load(path, type, done)
      },
      (error: Error) => {
        answer(error, null)
        if (this.layouts.has(path) && this.has(path, type)) Bundle.layoutLost(path)
      },
    )
  }

  /** Loads everything below a folder, of one type when it is given. */
  loadDir(path: string, done: Loaded<Asset[]>): void
  loadDir<T extends Asset>(path: string, type: AssetType<T>, done: Loaded<T[]>): void
  loadDir(path: string, type: AssetType | Loaded<Asset[]>, done?: Loaded<Asset[]>): void {
    const asked = done && (type as AssetType)
    const paths = [...this.layouts.keys(), ...Object.keys(this.entries)].filter(
      p => p.startsWith(`${path}/`) && (!asked || suits(this.typeOf(p)!, asked)),
    )
    this.loadAll(paths, done ?? (type as Loaded<Asset[]>))
  }

  /** Loads ahead, so that later loads of these paths are quick. */
  preload(paths: readonly string[], done?: (error: Error | null) => void): void {
    this.loadAll(paths, (...result) => void done?.(result[0]))
  }

  private loadAll(paths: readonly string[], done: Loaded<Asset[]>): void {
    const all = Promise.all(paths.map(p => this.fetch(p, this.typeOf(p) ?? SpriteFrame)))
    track(all).then(
      assets => guarded(`load of ${this.name}`, () => void done(null, assets)),
      (error: Error) => guarded(`load of ${this.name}`, () => void done(error, null)),
    )
  }

  /** Offers a layout that has no file in the bundle's folder, for example a test's own. */
  addLayout<V extends Component>(path: string, layout: PrefabLayout<V>): void {
    this.layouts.set(path, () => Promise.resolve({ default: layout }))
  }

  /** An asset that is loaded already; starts no load. */
  get<T extends Asset>(path: string, type: AssetType<T>): T | null {
    const asset = this.assets.get(path)
    return asset instanceof type ? asset : null
  }

  /** How many assets are loaded now. */
  get assetCount(): number {
    return this.assets.size
  }

  /** Whether the bundle lists such an asset, loaded or not. */
  has(path: string, type: AssetType): boolean {
    const found = this.typeOf(path)
    return !!found && suits(found, type)
  }

  /** What is known of an asset without loading it. */
  info(path: string, type: AssetType): { uuid: string; path: string } | null {
    return this.has(path, type) ? { uuid: this.uuidOf(path), path } : null
  }

  forget(asset: Asset): void {
    if (this.assets.get(asset.path) === asset) this.assets.delete(asset.path)
  }

  private uuidOf(path: string): string {
    return `${this.name}/${path}`
  }

  private typeOf(path: string): AssetType | null {
    if (this.layouts.has(path)) return Prefab
    const entry = Object.hasOwn(this.entries, path) ? this.entries[path] : undefined
    if (entry) return TYPES[entry.type]
    return this.folders.has(path) ? Atlas : null
  }

  private async fetch<T extends Asset>(path: string, type: AssetType<T>): Promise<T> {
    const known = this.assets.get(path)
    if (known instanceof type) return known
    const found = this.typeOf(path)
    if (found && !suits(found, type)) throw this.report(path, `is no ${type.name} but a ${found.name}`)
    let load = this.loads.get(path)
    if (!load) {
      load = this.make(path, type)
        .then(asset => {
          asset.keeper ??= this
          if (!this.makeshift.has(asset)) this.assets.set(path, asset)
          return asset
        })
        .finally(() => this.loads.delete(path))
      this.loads.set(path, load)
    }
    const asset = await load
    if (!(asset instanceof type)) throw this.report(path, `is no ${type.name}`)
    return asset
  }

  /** One clear line for each path. */
  private report(path: string, what: string): Error {
    const error = new Error(`${this.name}/${path} ${what}`)
    if (!this.reported.has(path)) console.warn(`asset ${error.message}`)
    this.reported.add(path)
    return error
  }

  private async make(path: string, type: AssetType): Promise<Asset> {
    const found = this.typeOf(path)
    try {
      if (found) return await this.build(path)
      this.report(path, 'does not exist')
    } catch (error) {
      this.report(path, `cannot be loaded: ${error instanceof Error ? error.message : error}`)
      if (found !== SpriteFrame) throw error
    }
    if (type === SpriteFrame) {
      const frame = await neutralFrame(this.uuidOf(path), path)
      if (found) this.makeshift.add(frame)
      return frame
    }
    throw new Error(`${this.name}/${path} does not exist`)
  }

  private async build(path: string): Promise<Asset> {
    const uuid = this.uuidOf(path)
    const layout = this.layouts.get(path)
    if (layout) {
      // After a reload Safari answers once more with the failure of the page before, and fetches only then.
      const { default: made } = (await patiently(layout().catch(layout))) as { default?: PrefabLayout<Component> }
      if (!made) throw new Error('the file exports no layout')
      return new Prefab(uuid, path, made)
    }
    const entry = this.entries[path]
    if (!entry) return this.atlas(uuid, path)
    if (entry.type === 'picture') return this.picture(uuid, path, entry)
    if (entry.type === 'skeleton') return this.skeleton(uuid, path, entry.file)
    if (entry.type === 'material') return Object.assign(new Material(uuid, path), { kind: entry.kind })
    const file = `${this.name}/${entry.file}`
    if (!('seconds' in entry || 'family' in entry)) {
      const bytes = await assetFiles.read(file)
      return Object.assign(new BytesAsset(uuid, path), { bytes })
    }
    const url = assetFiles.address(file)
    if ('seconds' in entry) return Object.assign(new AudioClip(uuid, path), { url, seconds: entry.seconds })
    const { family } = entry
    if (typeof FontFace !== 'undefined') await patiently(openFont(family, url))
    return Object.assign(new Font(uuid, path), { family })
  }

  private async picture(uuid: string, path: string, entry: PictureEntry): Promise<SpriteFrame> {
    const source = await this.sheet(entry.file)
    source.users!++
    const frame = new SpriteFrame(uuid, path)
    Object.assign(frame, { source, width: entry.width, height: entry.height, insets: entry.insets ?? frame.insets })
    if (entry.x !== undefined && entry.y !== undefined) frame.rect = { x: entry.x, y: entry.y }
    frame.keeper = {
      forget: asset => {
        this.forget(asset)
        if (--source.users! === 0) this.sheets.delete(entry.file)
      },
    }
    return frame
  }

  /** Frames of one file share one source. */
  private sheet(file: string): Promise<PictureSource> {
    let sheet = this.sheets.get(file)
    if (!sheet) {
      const url = assetFiles.address(`${this.name}/${file}`)
      sheet = this.open(url)
      sheet.catch(() => this.sheets.delete(file))
      this.sheets.set(file, sheet)
    }
    return sheet
  }

  private async open(url: string): Promise<PictureSource> {
    const { pixels } = await pictures.open(url)
    const source = { url, pixels, users: 0 }
    await pictures.prepare(source)
    return source
  }

  /** The pictures that an asset is made of live as long as it does. */
  private async parts(owner: Asset, paths: readonly string[]): Promise<SpriteFrame[]> {
    const frames = await Promise.all(paths.map(p => this.fetch(p, SpriteFrame)))
    for (const frame of frames) frame.addRef()
    if (frames.some(frame => this.makeshift.has(frame))) this.makeshift.add(owner)
    owner.keeper = {
      forget: asset => {
        this.forget(asset)
        for (const frame of frames) frame.decRef()
      },
    }
    return frames
  }

  private async atlas(uuid: string, path: string): Promise<Atlas> {
    const atlas = new Atlas(uuid, path)
    const isPart = (entry: ManifestEntry) => entry.type === 'picture' && !entry.late
    const paths = Object.keys(this.entries).filter(p => p.startsWith(`${path}/`) && isPart(this.entries[p]!))
    const frames = await this.parts(atlas, paths)
    frames.forEach((frame, i) => void atlas.frames.set(paths[i]!.slice(path.length + 1), frame))
    return atlas
  }

  private async skeleton(uuid: string, path: string, file: string): Promise<SkeletonAsset> {
    const data = await readJson<SkeletonData>(`${this.name}/${file}`)
    const skeleton = Object.assign(new SkeletonAsset(uuid, path), { data })
    const paths = [...new Set(data.parts.flatMap(p => p.picture ?? []))]
    const frames = await this.parts(skeleton, paths)
    frames.forEach((frame, i) => void skeleton.pictures.set(paths[i]!, frame))
    return skeleton
  }
}
