import type { TplCell } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../goods'
import { defineTable } from '../table'

/** Single numbers that the client asks for by id, and texts name. */
export const globals: Readonly<Record<number, TplCell>> = {
  /** Levels from which a hero may hand its level over. */
  200: 30,
  /** Friends, gifts a day, applications, people on the black list. */
  400: 50,
  401: 20,
  403: 30,
  404: 30,
  /** Room for more heroes: price, its step, expansions in a step, places in an expansion. */
  421: 100,
  422: 50,
  424: 2,
  425: 10,
  /** What a hero must reach to wear equipment (level), a spirit and a treasure (stars). */
  430: 10,
  431: 6,
  432: 7,
  /** Replays that a player may like. */
  444: 3,
  /** From this floor on, the temple's victory window leads to the next. */
  471: 3,
  /** Smelting: the badge it pays, points needed, badges in a set and at most. */
  701: 5,
  702: 100,
  703: 3,
  704: 5,
  /** Breaking a badge through. */
  706: gain({ gold: 50000 }, prop.badgePolish(20)),
  /** Above this star a hero may have spices; locking one row or both while washing them. */
  800: 4,
  801: [prop.clingFilm(1), prop.clingFilm(3)].join('#'),
  901: 4,
  /** Rebirth: prices, last free day, lowest level; exile and roll-back. */
  1000: '50#100#200#300',
  1001: 7,
  1002: 2,
  1003: 20,
  1004: 7,
  1005: 3,
  1006: 10,
  /** Seconds between two words in the chat. */
  1206: 5,
  /** What a camp gains against the one it beats; how far from the average a proposed team may lie, in percent. */
  1301: '8:1500',
  1302: 30,
  /** From this level a hero may be only so far ahead of the world tree. */
  1400: 100,
  1401: 40,
  /** Free renames and the price of the next. */
  1501: 1,
  1502: prop.renameCard(1),
  /** Minutes that one fast provision is worth. */
  1603: 120,
  /** Stages passed before battles run at speed 3 and 2. */
  1701: 40,
  1702: 5,
  /** Founding a guild; donations a day. */
  10001: gain({ shards: 300 }),
  10002: 3,
  /** Affairs: on offer and under way at once, refreshes a day, and what another one costs. */
  10003: 3,
  10004: 3,
  10005: gain({ shards: 10 }),
  /** Red packets a day; milliseconds between two calls to rally. */
  10030: 10,
  10043: 600000,
  /** Seconds that the pointing hand stays; stages from which victory leads straight on. */
  14001: 60,
  14002: 10,
  30003: 3,
  40002: 5,
  40008: 100,
  /** Free tries in each daily dungeon. */
  50000: 2,
  /** The teahouse: refreshing, its ticket, what evaporates in a day, hurrying by an hour. */
  80000: gain({ shards: 20 }),
  80001: prop.newsTicket(1),
  80002: gain({ news: 1000 }),
  80003: gain({ shards: 10 }),
  /** Summons that open the wish list; how much each blessing of a month takes; the tree's level that adds the last. */
  90001: 20,
  90002: '150#200#200',
  90003: 250,
  /** The spice workshop: free draws, room, draws for gold, whether gold is taken, and the star that may use it all. */
  110000: 3,
  110003: 30,
  110004: 10,
  110005: 1,
  110006: 1,
  110007: 5,
  /** What store privileges add. */
  120005: 2,
  120006: 5,
  120009: 1,
  // Its goods belong to no camp, which the row of camps would ask for.
  120014: 0,
}

defineTable(
  TplType.Global,
  Object.entries(globals).map(([id, param]) => ({ id: Number(id), param })),
)
