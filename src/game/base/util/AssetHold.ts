import { type Asset, type AssetRef, bundles, Prefab } from '#engine'
import { Game } from '#game/Game'
import { TimerTool } from './TimerTool'

/** A window that lacks a picture for so long opens without it. */
const PATIENCE_MS = 10000

/** Loads assets together, and keeps them until it is released. */
export class AssetHold {
  private held: Asset[] = []
  private waiting: number
  private released = false

  /** `ready` is called once: at once when there is nothing to load, else when everything is there or takes too long. */
  constructor(
    refs: readonly AssetRef[],
    private ready: (() => void) | null,
  ) {
    this.waiting = refs.length
    if (!refs.length) {
      this.end()
      return
    }
    TimerTool.once(PATIENCE_MS, this, this.end)
    for (const { bundle, path, type } of refs) {
      const opened = bundles.get(bundle)
      if (opened) opened.load(path, type, (_error, asset) => this.take(asset))
      else this.take(null)
    }
  }

  private take(asset: Asset | null): void {
    if (asset && !this.released) this.held.push(asset.addRef())
    // Somebody else may be about to take it.
    else if (asset) TimerTool.frameOnce(1, this, this.drop, [asset], false)
    if (--this.waiting === 0) this.end()
  }

  private drop(asset: Asset): void {
    if (asset.refCount === 0) asset.release()
  }

  private end(): void {
    TimerTool.clear(this, this.end)
    const { ready } = this
    this.ready = null
    ready?.()
  }

  release(): void {
    this.released = true
    this.ready = null
    TimerTool.clear(this, this.end)
    for (const asset of this.held) asset.decRef()
    this.held = []
  }
}

/** Brings a window in with its pictures before anybody asks for it, and keeps them for the run. */
export function fetchWindow(path: string, done: (() => void) | null = null): void {
  Game.res.load(`prefab/${path}`, Prefab, (_error, prefab) => {
    new AssetHold(prefab?.addRef().needs() ?? [], done)
  })
}
