/*
 * Fills the manor's tables from the lists in `../manor`: levels, buildings, keepers, seats, extra
 * raises and idle income. Most ids are put together from decimal digits, building first, so each
 * part has room for a limited number of values. The reference maps behind the rows tie them to
 * buildings and conditions defined here too.
 */
import type { ManorBasisRow } from '#game/base/data/manor/rows'
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { gain, propIds, round } from '../goods'
import { buildings, conditions, keepers, MANOR_LEVEL, MANOR_STAGE, raises, seatLevels } from '../manor'
import { opens } from '../opening'
import { defineTable, text } from '../table'
import './props'

opens(3500, '庄园', { level: MANOR_LEVEL, zhuXianId: MANOR_STAGE }, 'farmer_green', 700)

const HELP = 750000
const APPOINTING = 750100
text(
  '最高星的那一位来当值，每人只能去一处。<br/>标着<color=#A24F19>专属管家</color>的坐管家席，产出最多。庄园升级会多开座位。',
  APPOINTING,
)
// Each help text gets the building's id added to `HELP`, so building ids must stay below 100 or
// they run into `APPOINTING`.
for (const { id, desc } of buildings) text(desc, HELP + id)

const LEVELS = 30

defineTable(
  TplType.ManorBasis,
  Array.from({ length: LEVELS }, (_, index): ManorBasisRow => {
    const id = index + 1
    // One figure feeds seven columns, from 200 at level 1 to 6000 at level 30. The price in
    // capital grows faster: 1500 at first, 1860 next, then 24% more each time.
    const bonus = 200 * id
    return {
      id,
      exp: bonus,
      heroExp: bonus,
      manorMoney: bonus,
      igValue: bonus,
      gold: bonus,
      wing: bonus,
      stepstone: bonus,
      money: gain({ capital: round(1500 * 1.24 ** index) }),
      hangRwd: gain({ capital: 20 + 4 * id, treeDew: 8 + 2 * id }),
    }
  }),
  { money: 'items', hangRwd: 'items' },
)

// A building without `opening` gets null in `manualOpen`, and the spread adds nothing. With one,
// its fields become columns of the row.
defineTable(
  TplType.ManorBuilding,
  buildings.map(({ id, name, makes, stored, opening }) => ({
    id,
    name: text(name),
    resources: makes,
    isAcc: stored ? 1 : null,
    manualOpen: opening ? 1 : null,
    ...opening,
  })),
  { name: 'text', resources: 'items', cost: 'items' },
)

const everybody = heroes.map(({ protoId }) => protoId).join('#')

// Two rows a building: its own keepers count 1000 in `ypos`, everybody 500. The second list
// includes the keepers as well. Building 3 gets ids 31 and 32.
defineTable(
  TplType.ManorHousekeeperAddition,
  Object.entries(keepers).flatMap(([building, own]) => {
    const buildingId = Number(building)
    return [
      { id: buildingId * 10 + 1, buildingId, type: 1, hero: own.join('#'), star: 3, ypos: 1000, npos: 150 },
      { id: buildingId * 10 + 2, buildingId, type: 2, hero: everybody, star: 3, ypos: 500, npos: 150 },
    ]
  }),
  { buildingId: TplType.ManorBuilding },
)

// Seat 2 of building 3 is id 32. An eleventh seat would take the id of the next building's first.
defineTable(
  TplType.ManorGridOpen,
  Object.keys(keepers).flatMap(building =>
    seatLevels.map((lv, index) => ({
      id: Number(building) * 10 + index + 1,
      buildingId: Number(building),
      grid: index + 1,
      lv,
    })),
  ),
  { buildingId: TplType.ManorBuilding },
)

defineTable(
  TplType.ValueQuery,
  conditions.map(({ id, name, text: words }) => ({ id, text: text(words), name: text(name) })),
  { text: 'text', name: 'text' },
)

// Building 2 with bonus 3 starts at id 230, then 231 and so on, asking 300, 600, 900. More than
// ten steps, or a bonus id of ten or more, would make ids collide.
defineTable(
  TplType.ManorOtherAddition,
  raises.flatMap(([buildingId, bonusId, counts]) =>
    counts.map((conditionsOk, index) => ({
      id: (buildingId * 10 + bonusId) * 10 + index,
      buildingId,
      bonusId,
      conditionsOk,
      conditionsNum: 300 * (index + 1),
      lv: index + 1,
    })),
  ),
  { buildingId: TplType.ManorBuilding, bonusId: TplType.ValueQuery },
)

// The spans join without a gap: each begins where the one before ends.
defineTable(TplType.ManorHangUp, [
  { id: 1, time: '0:240' },
  { id: 2, time: '240:480' },
  { id: 3, time: '480:1440' },
])

/** By continent of the main story: how much copper dust the institute sweeps together in a minute. */
defineTable(
  TplType.DropCof,
  Array.from({ length: 6 }, (_, index) => ({
    id: index + 1,
    cof: `3:${propIds.copperDust}:1=${index + 2}&1=${2 * index + 4}`,
  })),
)
