/*
 * Feeds the server's bag messages into the bag data and keeps the red dots in step. Server
 * messages go to the bag itself or to the store of their item kind. Client messages about items
 * then refresh the dots by item type, and a level change refreshes the serial pack dot.
 */
import { MsgCliBag, MsgCliPlayer, MsgSrvBag } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { BagView } from './BagView'
import { updateFragDot, updatePropDot, updateSerialPackDot } from './bagDots'

/**
 * Props and fragments have dots of their own; for other item types nothing happens.
 */
function updateDot({ type }: { type: number }): void {
  if (type === ItemType.Prop) updatePropDot()
  else if (type === ItemType.Frag) updateFragDot()
}

/** Everything the player owns, but heroes, comes and goes through here. */
export class BagMan extends UIMan<BagView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/Bag',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      soundName: 'open_beibao',
    }
  }

  override getHandlers(): MsgHandlers {
    // The bag is looked up once, when the handlers are made, while its stores are read anew at
    // each message.
    const { bag } = Game.data
    return {
      // The messages that change a number, delete or enlarge go to the bag as a whole, not to one
      // store.
      [MsgSrvBag.ChangeNumRec]: body => bag.changeNum(body),
      [MsgSrvBag.DeleteRec]: body => bag.delete(body),
      [MsgSrvBag.KuoRongRec]: body => bag.kuoRong(body),
      [MsgSrvBag.LianKaiLiBaoDataRec]: body => {
        // The data goes in before the dot is refreshed, so that the dot can reflect the new state.
        bag.lianKaiLiBaoUpdate(body)
        updateSerialPackDot()
      },
      [MsgSrvBag.GiftTimesRec]: body => bag.giftTimesUpdate(body),

      // The Init messages of the stores are unwrapped to their data, while those for new items
      // pass the whole body on. A new kind of item needs both handlers here.
      [MsgSrvBag.WealthInitRec]: ({ data }) => bag.wealth.init(data),
      [MsgSrvBag.WealthNewRec]: body => bag.wealth.addNew(body),
      [MsgSrvBag.PropInitRec]: ({ data }) => bag.prop.init(data),
      [MsgSrvBag.PropNewRec]: body => bag.prop.addNew(body),
      [MsgSrvBag.FragInitRec]: ({ data }) => bag.frag.init(data),
      [MsgSrvBag.FragNewRec]: body => bag.frag.addNew(body),
      [MsgSrvBag.EquipInitRec]: ({ data }) => bag.equip.init(data),
      [MsgSrvBag.EquipNewRec]: body => bag.equip.addNew(body),
      [MsgSrvBag.SpiritInitRec]: ({ data }) => bag.spirit.init(data),
      [MsgSrvBag.SpiritNewRec]: body => bag.spirit.addNew(body),
      [MsgSrvBag.BadgeInitRec]: ({ data }) => bag.badge.init(data),
      [MsgSrvBag.BadgeNewRec]: body => bag.badge.addNew(body),
      [MsgSrvBag.TreasureInitRec]: ({ data }) => bag.treasure.init(data),
      [MsgSrvBag.TreasureNewRec]: body => bag.treasure.addNew(body),
      [MsgSrvBag.FurInitRec]: ({ data }) => bag.furniture.init(data),
      [MsgSrvBag.FurAddRec]: body => bag.furniture.addNew(body),
      [MsgSrvBag.SpicesInitRec]: ({ data }) => bag.spices.init(data),
      [MsgSrvBag.SpicesAddRec]: body => bag.spices.addNew(body),
      [MsgSrvBag.VehicleInitRec]: ({ data }) => bag.vehicle.init(data),
      [MsgSrvBag.VehicleAddRec]: body => bag.vehicle.addNew(body),

      [MsgCliBag.ItemInit]: updateDot,
      [MsgCliBag.ItemAddNew]: updateDot,
      [MsgCliBag.ItemDel]: updateDot,
      // Unlike the three events above, a changed number refreshes the dot for fragments alone; for
      // a prop this handler does nothing.
      [MsgCliBag.ItemChangeNum]: ({ type }) => type === ItemType.Frag && updateFragDot(),
      [MsgCliPlayer.LevelChange]: updateSerialPackDot,
    }
  }
}
