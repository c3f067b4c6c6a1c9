/*
 * Gathers the stores of the player's items and routes each request to one of them by item type.
 * Reads and changes go through `typeDic`, which holds the same objects as the named fields, so
 * both ways see the same state. An unknown type is logged and the request then comes to nothing.
 * Gift pack progress and gift use counts are kept beside the stores and are replaced as a whole.
 */
import { MsgCliBag, MsgCliPlayer } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { HeroBagData } from './HeroBagData'
import type { ChangeNumBody, DeleteBody, ItemBagData } from './ItemBagData'
import type { ItemData } from './ItemData'
import {
  BadgeBagData,
  EquipBagData,
  FragBagData,
  FurnitureBagData,
  PropBagData,
  SpicesBagData,
  SpiritBagData,
  WealthBagData,
} from './kindBags'
import { TreasureBagData } from './TreasureBagData'
import { VehicleBagData } from './VehicleBagData'

/** Serial gift packs: each step opens after the one before. */
export interface LianKaiLiBao {
  /** By the uid of a pack, its last step that was claimed. */
  packs: Record<string, { tid: number }>
}

/** Everything that the player owns, one store per kind. It changes only as the server says. */
export class BagData {
  readonly wealth = new WealthBagData()
  readonly hero = new HeroBagData()
  readonly equip = new EquipBagData()
  readonly prop = new PropBagData()
  readonly frag = new FragBagData()
  readonly spirit = new SpiritBagData()
  readonly badge = new BadgeBagData()
  readonly treasure = new TreasureBagData()
  readonly furniture = new FurnitureBagData()
  readonly vehicle = new VehicleBagData()
  readonly spices = new SpicesBagData()
  /**
   * Has to stay below the stores: fields are initialised in order, and a store declared later
   * would be undefined in here. A new kind needs an entry, or the methods below won't find it.
   */
  readonly typeDic: Readonly<Record<number, ItemBagData>> = {
    [ItemType.Wealth]: this.wealth,
    [ItemType.Hero]: this.hero,
    [ItemType.Equip]: this.equip,
    [ItemType.Prop]: this.prop,
    [ItemType.Frag]: this.frag,
    [ItemType.Badge]: this.badge,
    [ItemType.Spices]: this.spices,
    [ItemType.Spirit]: this.spirit,
    [ItemType.Furniture]: this.furniture,
    [ItemType.Treasure]: this.treasure,
    [ItemType.Vehicle]: this.vehicle,
  }
  lianKaiLiBao?: LianKaiLiBao
  /** How often each gift prop was used. */
  giftTimesData?: Record<string, number>

  getItem(uid: string, type: number): ItemData | undefined {
    return this.store(type, 'bag.getItem,不存在的ItemType:')?.getItem(uid)
  }

  getItemList(type: number): ItemData[] | null {
    // Null stands for an unknown type.
    return this.store(type, 'bag.getItemList,不存在的ItemType:')?.list ?? null
  }

  getNum(type: number, tid: number | string): number {
    // An unknown type counts as 0, which callers can't tell from owning none.
    return this.store(type, 'bag.getNum,不存在的ItemType:')?.getNum(tid) ?? 0
  }

  changeNum(body: ChangeNumBody): void {
    this.store(body.type, 'bag.changeNum,不存在的ItemType：')?.changeNum(body)
  }

  delete(body: DeleteBody): void {
    this.store(body.type, 'bag.delete,不存在的ItemType:')?.delete(body)
    // Sent after the store has handled the deletion, so listeners shouldn't expect to find the
    // vehicle there.
    if (body.type === ItemType.Vehicle) Game.msg.sendCli(MsgCliPlayer.VehicleDelete)
  }

  kuoRong({ capacity, expandTimes }: { capacity: Record<string, number>; expandTimes: Record<string, number> }): void {
    for (const type of Object.keys(capacity)) {
      // Object keys are strings, hence the conversion. Both maps are read with the same key, and a
      // type without a store is passed over without a log entry.
      this.typeDic[Number(type)]?.kuoRong(capacity[type], expandTimes[type])
    }
  }

  lianKaiLiBaoUpdate({ data }: { data: LianKaiLiBao }): void {
    // Stored before the message goes out, so that listeners read the new steps.
    this.lianKaiLiBao = data
    Game.msg.sendCli(MsgCliBag.LianKaiLiBaoUpdate)
  }

  giftTimesUpdate({ packUseTimes }: { packUseTimes: Record<string, number> }): void {
    // Sends no message, unlike the update of the serial packs.
    this.giftTimesData = packUseTimes
  }

  private store(type: number, complaint: string): ItemBagData | undefined {
    // The one place that looks up a type on behalf of the methods above; `complaint` tells in the
    // log which of them asked.
    const store = this.typeDic[type]
    if (!store) console.error(`${complaint}${type}`)
    return store
  }
}
