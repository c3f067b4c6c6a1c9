/*
 * Updates treasures in place when one levels up or a hero puts one on or takes it off. Unknown
 * uids are passed over without an error. Putting on and taking off change herosOn alone and send
 * no message.
 */
import { MsgCliHero } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { ItemBagData } from './ItemBagData'
import type { TreasureData } from './items'
import type { TreasureRecord } from './records'

/** A treasure stays in its bag while heroes wear it; `herosOn` names them. */
export class TreasureBagData extends ItemBagData<TreasureData> {
  constructor() {
    super(ItemType.Treasure)
  }

  treasureLevelUp({ data }: { data: TreasureRecord }): void {
    const item = this.getItem(data.uid!)
    if (!item) return
    // The new level is a new tid under the same uid; updateTid drops the old row and makes the
    // bags renew their groups.
    item.updateTid(data.tid)
    Game.msg.sendCli(MsgCliHero.TreasureLevelUp, { herosOn: data.herosOn, treasureTid: data.tid })
  }

  treasureOn({ treasure, heroUid }: { treasure: TreasureRecord; heroUid: string }): void {
    const holders = this.getItem(treasure.uid!)?.herosOn
    // The check keeps a hero from being listed twice if the same reply comes again.
    if (holders && !holders.includes(heroUid)) holders.push(heroUid)
  }

  treasureOff({ treasureData, heroData }: { treasureData: { uid?: string }; heroData: { uid?: string } }): void {
    const item = this.getItem(treasureData.uid!)
    if (item) item.herosOn = item.herosOn.filter(uid => uid !== heroData.uid)
  }
}
