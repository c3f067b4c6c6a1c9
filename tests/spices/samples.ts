import { Game } from '#game/Game'

/** Somebody who may wear everything. */
const seasoned = () => Game.data.bag.hero.list.find(({ tpl }) => tpl.star >= 5 && tpl.xlSkill)!
const spice = () => Game.data.bag.spices.list.find(({ tpl }) => tpl.quality > 1 && tpl.type)!

export default {
  'bag/spices/HeroSpices': () => ({ heroData: seasoned() }),
  'bag/spices/SpicesAttrTypePreview': spice,
  'bag/spices/SpicesReturn': () => ({ exp: 1300, spicesData: spice(), data: [], cell: () => {} }),
  'bag/spices/SpicesStrengthen': () => ({ spicesData: spice() }),
  'bag/spices/SpicesSuit': seasoned,
  'bag/spices/SpicesSwitch': () => ({ heroData: seasoned(), pos: spice().tpl.pos }),
  'bag/spices/SpicesTip': () => ({ spicesData: spice(), from: 1 }),
  'bag/spices/SpicesWashs': () => ({ spicesData: spice() }),
}
