/*
 * Gives sample arguments for the windows of the heroes' rooms, keyed by path. They are looked up
 * in the live game data when an entry is called, so furniture and at least two tenants should be
 * there by then.
 */
import type { FurnitureData } from '#game/base/data/bag/items'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { item } from '../../tools/owned'

const piece = () => item<FurnitureData>(ItemType.Furniture)
/** Heroes who live somewhere. */
const tenants = () =>
  Game.data.furData.floors.flatMap(({ heroUid }) => (heroUid ? (Game.data.bag.hero.getItem(heroUid) ?? []) : []))

export default {
  'heroRoom/FurAttr': () => tenants()[1],
  'heroRoom/FurnitureTips': () => ({ FurData: piece(), from: 1 }),
  'heroRoom/FurStreng': () => ({ furData: piece() }),
  'heroRoom/HeroRoom': () => ({ source: 'hero', heroData: tenants()[1] }),
  'heroRoom/Remind': () => ({ hero: tenants()[0], obj: tenants()[1], fun: () => {}, scope: {} }),
  'heroRoom/SelectTenants': () => ({ building: 1, floor: 1, heroData: tenants()[0] }),
  'heroRoom/ViewRewards': () => ({ gainCnt: 195 }),
}
