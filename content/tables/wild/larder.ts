/*
 * Describes seven towers in one list and derives from it their settings, a table of floors for
 * each and the prizes for certain heights. Number and id of a tower follow from its place in the
 * list. Camp 0 marks the tower that is open to all, and the code asks for it wherever that tower
 * differs: in its extra rewards, its second team and its prizes. The other six give essences of
 * their own camp instead.
 */
import { floorTable } from '#game/base/rules/larder'
import { TplType } from '#game/base/tpl/TplType'
import { crowd, lineUp } from '../../enemies'
import { essence, gain, prop, round } from '../../goods'
import type { PlaceName } from '../../looks'
import { level, opens } from '../../opening'
import { defineTable, text } from '../../table'

opens(1080, '美食神殿', level(16), 'greek-temple_gold', 1000)
opens(1081, '神殿六塔', level(28), 'tower-flag_gold', 1000)

interface Tower {
  name: string
  place: PlaceName
  floors: number
  /** The floor of the first tower that opens it. */
  from: number
  /** Whose heroes may enter; 0 for all. */
  camp: number
  /** Of the enemies on the first floor, and what each further one adds. */
  level: number
  step: number
}

/** In the order of their numbers. */
const towers: Tower[] = [
  { name: '缚灵之塔', place: 'larder', floors: 60, from: 0, camp: 0, level: 14, step: 4 },
  { name: '灼热之境', place: 'ember', floors: 30, from: 5, camp: 2, level: 20, step: 4 },
  { name: '水月之间', place: 'lake', floors: 30, from: 8, camp: 1, level: 20, step: 4 },
  { name: '苍翠之渊', place: 'bamboo', floors: 30, from: 11, camp: 3, level: 24, step: 4 },
  { name: '厚土之柱', place: 'dough', floors: 30, from: 14, camp: 4, level: 24, step: 4 },
  { name: '圣辉之耀', place: 'lantern', floors: 30, from: 17, camp: 5, level: 28, step: 4 },
  { name: '永暗之棺', place: 'night', floors: 30, from: 20, camp: 6, level: 28, step: 4 },
]

/**
 * Keeps the order of the towers, so tower 1 is at index 0.
 */
export const towerNames = towers.map(({ name }) => name)

/** What thrives where nobody cleans. */
const pests = [90100, 90200, 90300, 90400, 90500]
/** Higher up, the first tower asks for a second team. */
const ONE_TEAM = 20

defineTable(
  TplType.LarderConfig,
  towers.map(({ name, floors, from, camp }, index) => ({
    id: index + 1,
    name: text(name),
    maxLayer: floors,
    mainLayer: from,
    camps: camp,
  })),
  { name: 'text' },
)

// Each tower has a table of its own, chosen by floorTable, which is why floor ids may start at 1
// again in every one. The row count and maxLayer above both come from floors and so agree.
for (const [index, { place, floors, camp, level: first, step }] of towers.entries())
  defineTable(
    floorTable(index + 1),
    Array.from({ length: floors }, (_, at) => {
      const [floor, strength] = [at + 1, Math.round(first + step * at)]
      // The argument only chooses the two kinds of pests, two places apart and wrapping around.
      // Number and strength depend on the floor, so a second team is as strong as the first. The
      // number grows by one every four floors and stops at 6, reached on floor 13.
      const team = (from: number) =>
        lineUp(
          crowd(
            [pests[from % pests.length]!, pests[(from + 2) % pests.length]!],
            Math.min(3 + Math.floor(at / 4), 6),
            strength,
            at,
          ),
        )
      // Every fifth floor adds an extra to the shards. The second team appears from floor 21, in
      // the tower for all only, and takes the next pests in the row, so the two teams aren't
      // alike.
      return {
        level: floor,
        id: floor,
        bg: place,
        addReward: [
          gain({ shards: 20 + 2 * floor }),
          ...(floor % 5 ? [] : [camp ? essence(camp, 3) : prop.starSand(1)]),
        ].join('#'),
        reward: gain({ larder: 10 + floor, gold: round(2000 + 500 * floor) }),
        monsterId1: team(at),
        monsterId2: !camp && floor > ONE_TEAM ? team(at + 1) : null,
        monsterId3: null,
      }
    }),
    { addReward: 'items', reward: 'items' },
  )

/** Floors of the first tower that are worth the climb, three of which newcomers are told about. */
const heights = [5, 10, 20, 30, 45, 60]
const SHOWN = 3
/**
 * Read by position alongside the heights above: both lists need the same length, or a height would
 * be left without its prize.
 */
const prizes = [
  prop.grandInvitation(2),
  prop.equipCrate(1),
  prop.grandInvitation(10),
  prop.starCandy(1),
  prop.starCandy(2),
  prop.starCandy(4),
]
const otherHeights = [5, 10, 20, 30]

// The third height of tower 2 is row 203: floor 20, with 150 shards and 15 essences. The reversal
// puts the prize in front of the shards.
defineTable(
  TplType.LarderReward,
  towers.flatMap(({ camp }, index) =>
    (camp ? otherHeights : heights).map((layer, at) => ({
      id: (index + 1) * 100 + at + 1,
      type: index + 1,
      layer,
      reward: [gain({ shards: 50 + 5 * layer }), camp ? essence(camp, 5 * (at + 1)) : prizes[at]!].reverse().join('#'),
      show: !camp && at < SHOWN ? 1 : null,
    })),
  ),
  { reward: 'items' },
)
