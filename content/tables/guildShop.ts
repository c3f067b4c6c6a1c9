/*
 * Describes the two guild shops and what they sell for honour. The wares are grouped by shop id,
 * and the last table flattens them into rows. The bare imports are there for their effects, which
 * come before `nameOf` is asked for the wares' names.
 */
import type { GuildShopGoodsRow } from '#game/base/data/guild/rows'
import { TplType } from '#game/base/tpl/TplType'
import { essence, gain, prop } from '../goods'
import { nameOf } from '../links'
import { defineTable } from '../table'
import './money'
import './props'

const honour = (guildHonour: number) => gain({ guildHonour })

/** The treasury, and the house of books that talents are learned from. */
defineTable(
  TplType.GuildShop,
  [
    { id: 1, openLevel: 1, moneyType: honour(1) },
    { id: 2, openLevel: 2, moneyType: honour(1) },
  ],
  { moneyType: 'items' },
)

type Ware = readonly [goods: string, cost: string, more?: Partial<GuildShopGoodsRow>]

/**
 * Meant to be spread into a ware's extras, where other fields such as `guildLv` can join it.
 */
const daily = (limitTimes: number) => ({ limitType: '2:1', limitTimes })
const weekly = (limitTimes: number) => ({ limitType: '3:1', limitTimes })
const monthly = (limitTimes: number) => ({ limitType: '4:1', limitTimes })

/**
 * Keys are the shop ids above. The cost is already the reduced one, and `discount` tells the
 * tenths that are left: two skill books at 50 would be 100, so 60 goes with a 6.
 */
const wares: Record<number, readonly Ware[]> = {
  1: [
    [prop.expBento(2), honour(30), daily(5)],
    [prop.flame(10), honour(40), daily(5)],
    [prop.goldJar(1), honour(25)],
    [prop.invitation(1), honour(120), daily(2)],
    [prop.campInvitation(1), honour(300), { ...weekly(3), discount: 8 }],
    [prop.starSand(1), honour(150), weekly(5)],
    [prop.equipCrate(1), honour(800), { ...weekly(1), guildLv: 3 }],
    [prop.grandInvitation(1), honour(600), { ...weekly(2), guildLv: 5 }],
    [essence(5, 5), honour(1500), { ...monthly(2), guildLv: 8 }],
    [essence(6, 5), honour(1500), { ...monthly(2), guildLv: 8 }],
  ],
  2: [
    [prop.skillBook(2), honour(60), { ...daily(10), discount: 6 }],
    [prop.skillBook(1), honour(50)],
    [prop.masterBook(1), honour(240), { ...daily(5), guildLv: 4 }],
    [prop.masterBook(5), honour(960), { ...weekly(2), discount: 8, guildLv: 6 }],
  ],
}

// The third ware of shop 2 gets id 203, so a shop has room for 99. `more` is spread last and wins
// over the fields before it; a ware without it has no limit.
defineTable(
  TplType.GuildShopInfo,
  Object.entries(wares).flatMap(([shopId, list]) =>
    list.map(([rwd, cost, more], index) => ({
      id: Number(shopId) * 100 + index + 1,
      shopId: Number(shopId),
      name: nameOf(rwd),
      rwd,
      cost,
      sort: index + 1,
      ...more,
    })),
  ),
  { rwd: 'items', cost: 'items' },
)
