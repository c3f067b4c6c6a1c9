/*
 * Pairs the paths of manor windows with functions that return an argument for opening them, in
 * many cases just a building's id.
 */
import { TplType } from '#game/base/tpl/TplType'
import { UILayer } from '#game/base/ui/UILayer'
import { Game } from '#game/Game'

/**
 * The values are functions so that the templates and the UI layer are asked for when a sample is
 * used, not when this module is imported.
 */
export default {
  'manor/teahouse/ManorTeahouseTask': () => ({ tpl: Game.tpl.getInfo(TplType.ManorIntelligenceTask, 1302) }),
  'manor/teahouse/ManorTeahouseLv': () => 104,
  'manor/lounge/ManorLounge': () => 101,
  'manor/tower/ManorTower': () => 102,
  'manor/restaurant/ManorRestaurant': () => 103,
  'manor/farm/ManorFarm': () => 105,
  'manor/ranch/ManorRanch': () => 106,
  'manor/bakingHouse/ManorBakingHouse': () => 108,
  'manor/caravan/ManorCaravan': () => 109,
  'manor/apartment/ManorApartment': () => 112,
  'manor/wareHouse/ManorWareHouseHangRwd': () => ({ times: 480, reward: { items: [{ type: 0, tid: 9, num: 12000 }] } }),
  'manor/institute/badge/BadgesSynthesis': () => ({ bornNode: UILayer.getIns().layer, id: 107 }),
  'manor/hall/ManorHallBonusUp': () => 101,
  'manor/hall/ManorHallStrengthen': () => 101,
}
