/*
 * Maps the prefab path of a store window to a function that makes the data for opening it. As
 * functions they touch tables and items when called, not at import.
 */
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

export default {
  'flashGift/flashGift': () => ({ tid: 2 }),
  'store/HeroCheapTip': () => ItemTool.getData({ type: ItemType.Frag, tid: 310200 }),
  'store/PrivilegeDetail': () => Game.tpl.getInfo(TplType.StorePrivilege, 3),
  'store/Reward': () => ({
    reward: { items: ItemTool.splitStr2Arr('0:1:20') },
    extra: ItemTool.toDatas('0:88:100#3:100011:2'),
    type: '购买高级成长基金后可额外获得',
  }),
}
