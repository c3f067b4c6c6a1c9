/*
 * Defines the privileges a player can buy, what they pay at once and each day, and how long they
 * last. Three cost diamonds and run for `DAYS`; the fourth costs money and, having no entry in
 * `privilegeDays`, never ends. The descriptions draw their numbers from `globals`, `WINDOW_SEAT`
 * and `DAYS`, so changing a setting changes the words too.
 */
import type { PrivilegeRow } from '#game/base/data/store/rows'
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import type { Icon } from '../../looks'
import { WINDOW_SEAT } from '../../missions'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'
import { globals } from '../globals'

type Words = readonly [title: string, icon: Icon, desc: string, detail: string]

/**
 * The id also serves as the sort order and forms the guide name, 'tequan3' for id 3. `more` is
 * spread last, so a row may override these defaults. It must supply `type`, the one field that the
 * signature insists on and that has no default.
 */
const privilege = (
  id: number,
  [title, icon, desc, detail]: Words,
  more: Pick<PrivilegeRow, 'type'> & Partial<PrivilegeRow>,
): PrivilegeRow => ({
  id,
  order: id,
  title: text(title),
  desc: text(desc),
  detail: text(detail),
  icon,
  guide: `tequan${id}`,
  ...more,
})

/**
 * Wraps words in a clickable link whose parameter is '0:' followed by the action, as in '0:200'.
 * The spice link passes 1900, the same number that the spice feature hands to `opens`.
 */
const link = (action: number, words: string) =>
  `<on click="handler" param="0:${action}"><color=#2f86c9><u>${words}</u></color></on>`

/** Brings what comes on each day. */
export const privilegeMail = { title: '特权小菜', text: '每天一份，一天也没少，趁热。' }

/**
 * Feeds both the durations below and the wording of the descriptions, so the promise on screen
 * can't drift from the entries that use it.
 */
const DAYS = 30
/** Days that each lasts, by its id; what isn't here lasts for ever. */
export const privilegeDays: Readonly<Record<number, number>> = { 3: DAYS, 4: DAYS, 5: DAYS }
/** So many days before its end it can be bought once more. */
export const REMIND_DAYS = 3

// `award` is the share on purchase and `awardDay` the daily one. The mill gives 20 spice paste at
// once and 2 a day, so 20 + 30 × 2 = 80 over a full term. A privilege priced in items sets `cost`,
// one priced in money sets `pay`. A new timed privilege also needs its id in `privilegeDays`, or
// it counts as lasting for ever.
defineTable(
  TplType.StorePrivilege,
  [
    privilege(
      3,
      [
        '跑堂特权',
        'running-shoe_orange',
        `每天多${globals[120009]}次免费的快速补给，还能多买${globals[120005]}次。<br/>${link(200, '去补给看看')}`,
        `请一位腿快的跑堂，持续${DAYS}天。<br/>快速补给每天多${globals[120009]}次免费，还能多买${globals[120005]}次。<br/>每天的饭点，他顺手给你带一份小菜。`,
      ],
      {
        type: 1,
        cost: gain({ diamonds: 300 }),
        award: gain({ gold: 250000 }),
        awardDay: gain({ shards: 20 }),
        recommend: 1,
      },
    ),
    privilege(
      4,
      [
        '磨坊特权',
        'mortar_gold',
        `香料制坊每天多磨${globals[120006]}回金币香料。<br/>${link(1900, '去磨香料')}`,
        `磨盘上了油，持续${DAYS}天。<br/>香料制坊每天可以多用金币磨${globals[120006]}回。`,
      ],
      { type: 1, cost: gain({ diamonds: 200 }), award: prop.spicePaste(20), awardDay: prop.spicePaste(2) },
    ),
    privilege(
      5,
      [
        '茶楼雅座',
        'teapot_green',
        `茶楼里留一张靠窗的桌子，情报等级直升${WINDOW_SEAT}级。<br/>${link(701, '去茶楼坐坐')}`,
        `掌柜给你留了雅座，持续${DAYS}天。<br/>茶楼的情报等级直升${WINDOW_SEAT}级，还听得到红色的神话情报。`,
      ],
      { type: 1, cost: gain({ diamonds: 200 }), award: prop.newsTicket(10), awardDay: prop.newsTicket(1) },
    ),
    privilege(
      6,
      [
        '终身食客',
        'crown_purple',
        '一次办理，永远有效：每天都有一份碎钻。',
        '从今往后，厨房永远给你留一副碗筷。<br/>每天都有一份碎钻，没有期限，也没有小字。',
      ],
      {
        type: 2,
        pay: payment(201, 98),
        award: gain({ diamonds: 980 }, prop.grandInvitation(5)),
        awardDay: gain({ shards: 60 }),
      },
    ),
  ],
  {
    title: 'text',
    desc: 'text',
    detail: 'text',
    award: 'items',
    awardDay: 'items',
    cost: 'items',
    pay: TplType.StorePay,
  },
)
