/*
 * Supplies the data with which the spice, spirit and treasure windows can be opened. Everything is
 * picked from the client's own bag when a function is called, so the bag has to be filled by then,
 * and a missing item shows up as undefined.
 */
import { Game } from '#game/Game'
import { heldBy, mayHold, suits } from '#game/play/bag/treasure/treasures'

/** Somebody who may wear everything. */
const seasoned = () => Game.data.bag.hero.list.find(({ tpl }) => tpl.star >= 5 && tpl.xlSkill)!
const spice = () => Game.data.bag.spices.list.find(({ tpl }) => tpl.quality > 1 && tpl.type)!
const treasure = () => Game.data.bag.treasure.list[0]!

/** A treasure that blesses as many as it can, one of them the player's strongest. */
function blessing() {
  const treasureData = treasure()
  // Only heroes whom the treasure suits and who may hold one are considered, and at least one has
  // to exist.
  const heroes = Game.data.bag.hero.list.filter(hero => suits(treasureData, hero) && mayHold(hero))
  // Prefers a hero who passes heldBy and otherwise takes the first that fits.
  const held = heroes.find(heldBy) ?? heroes[0]!
  // The link is kept on both ends: the treasure lists the uids of its heroes, and the hero has the
  // treasure itself in slot 1. Setting one end alone would leave the windows with two different
  // answers.
  treasureData.herosOn = [held.uid!]
  held.treasureDic[1] = treasureData
  return { treasureData, heroData: held }
}

/** One that has grown, with its copies in the bag. */
const spirit = (lv = 2) => Game.data.bag.spirit.list.find(({ tpl }) => tpl.lv === lv)!

/**
 * Some windows take the item itself and not an object around it, so their entries name the picking
 * function directly.
 */
export default {
  'bag/spices/HeroSpices': () => ({ heroData: seasoned() }),
  'bag/spices/SpicesAttrTypePreview': spice,
  'bag/spices/SpicesReturn': () => ({ exp: 1300, spicesData: spice(), data: [], cell: () => {} }),
  'bag/spices/SpicesStrengthen': () => ({ spicesData: spice() }),
  'bag/spices/SpicesSuit': seasoned,
  'bag/spices/SpicesSwitch': () => ({ heroData: seasoned(), pos: spice().tpl.pos }),
  'bag/spices/SpicesTip': () => ({ spicesData: spice(), from: 1 }),
  'bag/spices/SpicesWashs': () => ({ spicesData: spice() }),
  'bag/spirit/SpiritTip': () => ({ spiritData: spirit(), from: 1 }),
  'bag/spirit/SpiritSwitch': () => ({
    heroData: Game.data.bag.hero.list.find(({ tpl }) => tpl.protoId === spirit().tpl.hero),
  }),
  'bag/spirit/SpiritStrengthened': () => ({ spiritData: spirit(1) }),
  'bag/spirit/SpiritReset': () => ({ spiritData: spirit() }),
  'bag/spirit/SpiritDecomposed': () => ({ spiritData: spirit() }),
  'bag/treasure/TreasureTip': () => ({ ...blessing(), from: 2 }),
  'bag/treasure/TreasureSwitch': blessing,
  'bag/treasure/TreasureStrengthening': blessing,
  'bag/treasure/TreasureChange': blessing,
  'bag/treasure/TreasureReplace': () => ({
    ...blessing(),
    oldTreasureData: treasure(),
    newTreasureData: Game.data.bag.treasure.list[1],
  }),
  'bag/treasure/TreasureChoose': blessing,
}
