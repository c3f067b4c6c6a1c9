/*
 * Gathers the state of the store's offers in one object, which other code reaches as
 * `Game.data.store`. The parts are created with it and their fields are readonly, so new data goes
 * into an existing part instead of replacing it, and a reference to a part stays good.
 */
import { StoreCoincatData } from './StoreCoincatData'
import { StoreFirstPayData } from './StoreFirstPayData'
import { StoreFundData } from './StoreFundData'
import { StoreHeroCheapData } from './StoreHeroCheapData'
import { StoreMonthData } from './StoreMonthData'
import { StorePrivilegeData } from './StorePrivilegeData'
import { StoreSpreeData } from './StoreSpreeData'
import { StoreStoreData } from './StoreStoreData'
import { StoreVipData } from './StoreVipData'

/** What the server last said of each offer of the store. */
export class StoreData {
  readonly vipData = new StoreVipData()
  readonly firstPayData = new StoreFirstPayData()
  readonly fundData = new StoreFundData()
  readonly spreeData = new StoreSpreeData()
  readonly storeData = new StoreStoreData()
  readonly monthData = new StoreMonthData()
  readonly privilegeData = new StorePrivilegeData()
  readonly coincatData = new StoreCoincatData()
  readonly heroCheap = new StoreHeroCheapData()
}
