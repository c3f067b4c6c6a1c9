/*
 * Builds a goal, a shop and star gifts for each of two rhythms and joins them into one feature.
 * Goals and shops are only handed over as plans, which the general task and shop features find
 * through `activityPlans`. The star gifts bring their own entering, settling and selling, so those
 * calls are passed on to them here, and a player's request reaches the right party by the function
 * id of its gifts.
 */
import { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { posterLadders } from '../../../content/tables/activities/heroUp'
import type { Feature } from '../../feature'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import { encore, season } from '../heroCall/guests'
import type { ActivityPlan } from './activities'
import { eventTasks } from './eventTasks'
import { starGifts } from './starGifts'

/** What goes along with a guest of honour: a goal, a shop, and gifts for the guest's stars. */
function party(
  { configTids, ...rhythm }: Omit<ActivityPlan, 'funcId'>,
  [poster, shop, gift]: readonly [poster: number, shop: number, gift: number],
) {
  // Ladders are found by position while cids count from 1: cid 3 takes `posterLadders[2]`, so the
  // order of that list must follow the cids.
  const goal = eventTasks(
    { ...rhythm, funcId: poster, configTids: configTids.map(cid => posterLadders[cid - 1]!) },
    { title: '限时召唤', text: '贵客已经走了，这是你花碎钻攒下的。' },
  )
  // Event shops read what is sold from `reward`, so `item` is renamed; the other columns pass
  // unchanged, except `cid`, which only selects the run's rows.
  const goods = (configTid: number) =>
    rowsOf(TplType.heroUpShop).flatMap(({ cid, item, ...row }) => (cid === configTid ? [{ ...row, reward: item }] : []))
  const stars = starGifts({
    ...rhythm,
    funcId: gift,
    configTids,
    rows: configTid => rowsOf(TplType.heroUpStarGift).filter(({ cid }) => cid === configTid),
    pack: ({ gift }) => gift,
    letter: { title: '专属升星礼包', text: '贵客留给你的，忘在柜台上了。' },
    // Reached gifts go out as keys rather than a list: [4, 7] becomes { 4: true, 7: true }.
    tell: (player, base, { reached, got }, buyRecords) =>
      player.send(MsgSrvHeroCall.HeroUpGiftRec, {
        heroStarUpGiftActivity: {
          base,
          availableGet: Object.fromEntries(reached.map(tid => [tid, true])),
          getRecords: got,
          buyRecords,
        },
      }),
  })
  return { goal, stars, gift, shop: { ...rhythm, funcId: shop, configTids, goods } }
}

const parties = [
  party(season, [FuncId.HeroUpPoster, FuncId.HeroUpLimitShop, FuncId.HeroUpStarGift]),
  party(encore, [FuncId.HeroUpPosterEx, FuncId.HeroUpLimitShopEx, FuncId.HeroUpStarGiftEx]),
]
/**
 * Only the function id of the gifts finds a party; that of a goal or shop gives undefined, and the
 * request is refused.
 */
const giftsOf = (funcId: number) => parties.find(({ gift }) => gift === funcId)?.stars

export const heroUp: Feature = {
  activities: parties.flatMap(({ goal, stars, shop }) => [...goal.activities, ...stars.feature.activities, shop]),
  taskGroups: parties.flatMap(({ goal }) => goal.taskGroups),
  enter: player => {
    for (const { stars } of parties) stars.feature.enter(player)
  },
  settled: player => {
    for (const { stars } of parties) stars.feature.settled(player)
  },
  // Both parties are asked even when the first one answers; if both would sell the item, that of
  // `season` wins.
  sells: (...asked) => parties.map(({ stars }) => stars.feature.sells(...asked)).find(Boolean),
  handlers: {
    [MsgSrvHeroCall.HeroUpGiftGetFreeReq]: (player, { funcId, tid }) => {
      const gifts = giftsOf(funcId)
      if (gifts) gifts.claim(player, tid)
      else refuse(player)
    },
    [MsgSrvHeroCall.HeroUpGiftBuyReq]: (player, { funcId, tid }) => {
      const gifts = giftsOf(funcId)
      if (gifts) gifts.buy(player, tid)
      else refuse(player)
    },
  },
}
