/*
 * Fills the handbook of heroes, the bonds between them and their skins. Handbook rows are keyed by
 * protoId, and both bonds and skins refer to those keys, so a hero named there must also be in the
 * cast. The first-meeting reward grows with the born star: 10 shards at three stars, 30 at five.
 */
import { TplType } from '#game/base/tpl/TplType'
import { bonds } from '../bonds'
import { heroes } from '../cast'
import { attrs, gain } from '../goods'
import { level, opens } from '../opening'
import { heroTid, topStar } from '../stars'
import { defineTable, text } from '../table'
import { skins } from '../wardrobe'

opens(21900, '食灵羁绊', level(12), 'two-shadows_purple')

/** Every spirit that can be met, with a little thank-you for the first time. */
defineTable(
  TplType.Tujian,
  heroes.map(member => ({
    id: member.protoId,
    type: member.bornStar - 1,
    cardId: heroTid(member, member.bornStar),
    infoId: heroTid(member, topStar(member)),
    offset: '0:0',
    fullImg: String(member.protoId),
    reward: gain({ shards: 10 * (member.bornStar - 2) }),
    desc: text(member.personality),
  })),
  { cardId: TplType.Hero, infoId: TplType.Hero, reward: 'items', desc: 'text' },
)

/** The detail shows one after the other, closer than a screen apart, each a little higher or lower than the last. */
const APART = -580
/**
 * Even places get 0:20 and odd ones 0:-60, so three members stand at 20, -60 and 20.
 */
const step = (index: number) => `0:${index % 2 ? -60 : 20}`

// The columns joined with # run parallel to `members`: the same position means the same hero. In
// `offsetX` the first is 0 and each later one is APART, so three members give 0#-580#-580. A
// bond's position also sets its id, sort and icon, so a new bond put in the middle shifts those
// after it.
defineTable(
  TplType.TujianYoke,
  bonds.map(({ name, members, bonus }, index) => ({
    id: index + 1,
    sort: index + 1,
    name: text(name),
    icon: index + 1,
    heroIds: members.join('#'),
    attrUp: attrs(bonus),
    offsetX: members.map((_, place) => (place ? APART : 0)).join('#'),
    roleOffset: members.map((_, place) => step(place)).join('#'),
    nameOffset: members.map((_, place) => step(place)).join('#'),
    btnOffset: members.map((_, place) => step(place)).join('#'),
  })),
  {
    name: 'text',
    attrUp: 'attrs',
    // One cell holds several keys, so a plain table reference won't do. The cell is split, and
    // each part becomes a reference of its own to the handbook.
    heroIds: cell =>
      String(cell)
        .split('#')
        .map(key => ({ table: TplType.Tujian, key })),
  },
)

defineTable(
  TplType.HeroSkin,
  skins.map(({ id, protoId, name, desc }) => ({
    id,
    heroProtoId: protoId,
    name: text(name),
    desc: text(desc),
    portrait: `face${id}`,
    model: String(id),
    offset: '0:0',
  })),
  { heroProtoId: TplType.Tujian, name: 'text', desc: 'text' },
)
