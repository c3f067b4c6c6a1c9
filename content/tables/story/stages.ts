import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { chapters, continents, stagesIn } from '../../chapters'
import { crowd, type Enemy, lineUp, memberOf, powerOfTeam } from '../../enemies'
import { fragment, gain, prop, round } from '../../goods'
import { pictureNames } from '../../looks'
import { MANOR_STAGE } from '../../manor'
import { opens, stage } from '../../opening'
import { along, type Steps } from '../../pace'
import { defineTable, text } from '../../table'
import { kit } from '../crates'

opens(1003, '快速补给', stage(8), 'stopwatch_orange', 200)

/** What a stage is part of, by its id. */
const stages = chapters.flatMap((chapter, index) =>
  Array.from({ length: stagesIn(index + 1) }, (_, place) => ({ chapter, chapterId: index + 1, place: place + 1 })),
)

/**
 * How strong the enemies of some stages are; between them the road rises evenly. At the eighth stage heroes must have
 * been fed. From there on whoever uses all that makes a team stronger goes on every day, and nobody else does for long.
 */
const steps: Steps = [
  [1, 1],
  [4, 3],
  [7, 11],
  [8, 14],
  [12, 18],
  [25, 26],
  [40, 42],
  [60, 54],
  [80, 68],
  [110, 98],
  [140, 124],
  [158, 150],
  [175, 170],
  [192, 184],
  [210, 197],
  [246, 220],
  [280, 246],
  [316, 270],
  [356, 296],
  [396, 312],
  [434, 324],
  [472, 335],
  [540, 350],
]

/** The road dresses a team: in each of these chapters whole sets of gear wait, of a quality that can be worn there. */
const kits: [chapterId: number, quality: number][] = [
  [1, 2],
  [2, 3],
  [3, 4],
  [5, 5],
]
const LAST_KITS = 6

function kitAt(chapterId: number, place: number): string | null {
  if (chapterId >= 7 && chapterId <= 14) return place === 10 ? kit(LAST_KITS) : null
  const quality = kits.find(([id]) => id === chapterId)?.[1]
  return quality && place >= 15 && place % 5 === 0 ? kit(quality) : null
}

/** A single fighter at first, a full table soon. */
function enemiesOf(stage: number): Enemy[] {
  const { chapter, place } = stages[stage - 1]!
  const level = along(steps, stage)
  const count = 1 + [2, 5, 7, 8, 12].filter(from => stage >= from).length
  const team = crowd(chapter.pests, count, level, stage - 1)
  if (place % 10 === 0)
    team[0] = { member: memberOf(chapter.bosses[place / 10 - 1]!), level: level + (stage > 20 ? 2 : 1) }
  return team
}

defineTable(
  TplType.ZhuXian,
  stages.map(({ chapter, chapterId, place }, index) => {
    const id = index + 1
    const team = enemiesOf(id)
    const isBoss = place % 10 === 0
    return {
      id,
      chapterId,
      chapterName: chapter.name,
      section: `${chapterId}-${place}`,
      bg: chapter.place,
      enemy: lineUp(team),
      recPower: powerOfTeam(team),
      isBoss: isBoss ? 1 : 0,
      bossLh: isBoss ? pictureNames(team[0]!.member.protoId).lihui : null,
      lhOffset: isBoss ? '0:0' : null,
      hangRwd: gain({
        gold: 20 + id * 3,
        leaderExp: 2 + Math.floor(id / 4),
        heroExp: 12 + id * 2,
        ...(id >= MANOR_STAGE && { news: 10 }),
      }),
      dropID: `${ItemType.Prop}:${Math.ceil(chapterId / 6)}`,
      newdropRwd: isBoss ? prop.flame(1) : null,
      dropRwd: `${prop.expBento(1)}#${prop.goldJar(1)}`,
      extraRwd:
        [kitAt(chapterId, place), isBoss && gain({ shards: 50 }, prop.invitation(1))].filter(Boolean).join('#') || null,
      sectionRwd: gain(
        { gold: round(300 + id * 60), leaderExp: round(40 + id * 12), heroExp: round(150 + id * 30) },
        ...(isBoss ? [prop.grandInvitation(1)] : []),
      ),
    }
  }),
  { hangRwd: 'items', newdropRwd: 'items', dropRwd: 'items', extraRwd: 'items', sectionRwd: 'items' },
)

defineTable(
  TplType.ZhuXianMap,
  continents.flatMap(({ name: continent, chapters: own }, index) =>
    own.map(({ name, desc, bosses }, place) => ({
      chapterId: index * own.length + place + 1,
      chapterName: text(name),
      desc: text(desc),
      camp: index + 1,
      chapter: place + 1,
      continent: index + 1,
      conName: text(continent),
      newdropRwd: bosses.at(-1)! < 90000 ? fragment(bosses.at(-1)!) : prop.grandInvitation(1),
      dropRwd: `${prop.flame(1)}#${prop.expBento(1)}`,
    })),
  ),
  { chapterName: 'text', desc: 'text', conName: 'text', newdropRwd: 'items', dropRwd: 'items' },
)
