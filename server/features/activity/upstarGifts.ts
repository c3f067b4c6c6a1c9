/*
 * Supplies the rows, packs and messages for the star activity that starGifts builds, and adds the
 * choice of items for a pack. A pack has up to three places, each with a fixed gift or an item
 * picked from a pool. Choices are kept in the run's state by row and place, and packOf reads them
 * when somebody wants to buy. Until the needed places are filled it answers null, which starGifts
 * turns into a refusal.
 */
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { UpstarRow } from '#game/play/activity/upstarGift/messages'
import { upstarHeroes } from '../../../content/tables/activities/upstar'
import type { Feature } from '../../feature'
import { parseItems } from '../../goods/items'
import { refuse } from '../../refuse'
import { findRow, rowOf, rowsOf } from '../../rows'
import { type StarRun, starGifts } from './starGifts'

/** In the columns `choosen0` to `choosen2`. */
const [FIXED, CHOSEN] = [0, 1]

/**
 * The lookup relies on configTid being a key of upstarHeroes, which holds because configTids is
 * made from those keys.
 */
const rowsFor = (configTid: number) =>
  rowsOf(TplType.upstarBase).filter(({ heroId }) => upstarHeroes[configTid]!.includes(heroId))

/**
 * The order matters: the client counts places from 1, so gridNo 1 is index 0 here, and chosen uses
 * the client's number.
 */
const places = ({ choosen0, choosen1, choosen2, gift0, gift1, gift2, pool0, pool1, pool2 }: UpstarRow) => [
  { kind: choosen0, gift: gift0, pool: pool0 },
  { kind: choosen1, gift: gift1, pool: pool1 },
  { kind: choosen2, gift: gift2, pool: pool2 },
]

/** All that is in a pack, once every free place is filled. */
function packOf(row: UpstarRow, { chosen }: StarRun) {
  // A free place without a choice gives null, and a place of another kind gives nothing. A fixed
  // gift beside an unfilled place makes [gift, null], so the whole pack is null.
  const parts = places(row).flatMap(({ kind, gift }, index) => {
    if (kind === FIXED) return [gift]
    return kind === CHOSEN ? [chosen[row.id]?.[index + 1] ?? null] : []
  })
  return parts.includes(null) ? null : parts.flatMap(part => parseItems(part))
}

const gifts = starGifts({
  funcId: FuncId.UpstarGift,
  configTids: Object.keys(upstarHeroes).map(Number),
  days: 7,
  every: 14,
  rows: rowsFor,
  pack: packOf,
  letter: { title: '升星豪礼', text: '升上去的星星不会掉，没领的奖励也不会。' },
  tell: (player, base, { configTid, reached, got, chosen }, bought) => {
    const packs = rowsFor(configTid).map(({ id }) => {
      const rewards = Object.entries(chosen[id] ?? {}).map(([place, item]) => [place, { items: parseItems(item) }])
      const pack = {
        available: reached.includes(id),
        got: got.includes(id),
        buyTimes: bought[id] ?? 0,
        rewardMap: Object.fromEntries(rewards),
      }
      return [id, pack] as const
    })
    player.send(MsgSrvActivity.UpstarGiftBaseRec, {
      commonStarUpGiftActivity: {
        base,
        enabledProtoIds: upstarHeroes[configTid]!,
        giftPackMap: Object.fromEntries(packs),
      },
    })
  },
})

/** Gifts for the stars of several heroes, with places that the player fills. */
export const upstarGifts: Feature = {
  ...gifts.feature,
  handlers: {
    [MsgSrvActivity.UpstarGiftGetFreeReq]: (player, { tid }) => gifts.claim(player, tid),
    [MsgSrvActivity.UpstarGiftBuyReq]: (player, { tid, num }) => gifts.buy(player, tid, num),
    [MsgSrvActivity.UpstarGiftSetChoosenReq]: (player, { tid, gridNo, reward }) => {
      const run = gifts.runFor(player)
      const row = findRow(TplType.upstarBase, tid)
      // A gridNo outside 1 to 3 finds no place, and the request is refused below.
      const place = row && places(row)[gridNo - 1]
      const pool = place?.kind === CHOSEN && place.pool ? rowOf(TplType.upstarPool, place.pool).pool : null
      // The reward must equal one entry of the pool exactly, as the text is stored and later
      // parsed into items.
      if (!run || !pool || !String(pool).split('#').includes(reward)) return void refuse(player)
      // Choosing again for the same place replaces the earlier item, and the spread keeps the
      // other places.
      run.chosen[tid] = { ...run.chosen[tid], [gridNo]: reward }
      gifts.tell(player)
    },
  },
}
