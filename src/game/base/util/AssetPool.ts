import { type Asset, clock } from '#engine'
import { Singleton } from './Singleton'
import { TimerTool } from './TimerTool'

const KEEP_MS = 30000
const SWEEP_MS = 10000

/** Shares loaded pictures: one reference for all users together, given back half a minute after the last one left. */
export class AssetPool extends Singleton {
  private packDic = new Map<string, { asset: Asset; users: Set<object> }>()
  /** When an asset without users is released, in device time. */
  private clearDelayDic = new Map<string, number>()

  constructor() {
    super()
    TimerTool.loop(SWEEP_MS, this, this.clearLoop)
  }

  addRef(asset: Asset, user: object): void {
    let pack = this.packDic.get(asset.uuid)
    if (!pack) {
      pack = { asset: asset.addRef(), users: new Set() }
      this.packDic.set(asset.uuid, pack)
    }
    pack.users.add(user)
    this.clearDelayDic.delete(asset.uuid)
  }

  delRef(asset: Asset, user: object): void {
    const pack = this.packDic.get(asset.uuid)
    if (!pack) {
      console.error('意外的删除资源缓冲')
      return
    }
    pack.users.delete(user)
    if (!pack.users.size) this.clearDelayDic.set(asset.uuid, clock.now() + KEEP_MS)
  }

  clearLoop(): void {
    for (const [uuid, due] of this.clearDelayDic) {
      if (due > clock.now()) continue
      this.clearDelayDic.delete(uuid)
      this.packDic.get(uuid)?.asset.decRef()
      this.packDic.delete(uuid)
    }
  }
}
