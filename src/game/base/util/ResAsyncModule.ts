/*
 * Turns a bundle's callback loading into promises and logs how long each load took; init has to
 * come before load.
 */
import { type Asset, type AssetType, type Bundle, clock } from '#engine'

/** Loads from one bundle, with a promise for the asset. */
export class ResAsyncModule {
  bundle!: Bundle

  init(bundle: Bundle): void {
    this.bundle = bundle
  }

  load<T extends Asset>(path: string, type: AssetType<T>): Promise<T> {
    const begun = clock.now()
    return new Promise((resolve, reject) => {
      this.bundle.load(path, type, (error: Error | null, asset: T | null) => {
        console.log(`${path} 加载耗时:${clock.now() - begun}`)
        // The asset alone decides: an error that comes with one is ignored.
        if (asset) resolve(asset)
        else reject(error ?? new Error(`${path} is missing`))
      })
    })
  }
}
