/*
 * Builds the table of stages and the map of chapters. All chapters are laid out into one list of
 * stages, and the position in it, counted from 1, is the stage id. From id, chapter and place each
 * row derives its enemies, its recommended power and its rewards, so there are no numbers per
 * stage to keep up by hand. Every tenth place of a chapter is a boss stage, and several columns
 * rest on that.
 */
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { chapters, continents, stagesIn } from '../../chapters'
import { crowd, type Enemy, lineUp, memberOf, powerAgainst } from '../../enemies'
import { gain, prop, round } from '../../goods'
import { pictureNames } from '../../looks'
import { MANOR_STAGE } from '../../manor'
import { opens, stage } from '../../opening'
import { enemiesAt } from '../../pace'
import { defineTable, text } from '../../table'
import { kit } from '../crates'

opens(1003, '快速补给', stage(8), 'stopwatch_orange', 200)

/** What a stage is part of, by its id. */
const stages = chapters.flatMap((chapter, index) =>
  Array.from({ length: stagesIn(index + 1) }, (_, place) => ({ chapter, chapterId: index + 1, place: place + 1 })),
)

/** The road dresses a team: in each of these chapters whole sets of gear wait, of a quality that can be worn there. */
const kits: [chapterId: number, quality: number][] = [
  [1, 2],
  [2, 3],
  [3, 4],
  [5, 5],
]
const LAST_KITS = 6

function kitAt(chapterId: number, place: number): string | null {
  // These chapters leave before the list is searched, so an entry for one of them in kits would
  // have no effect.
  if (chapterId >= 7 && chapterId <= 14) return place === 10 ? kit(LAST_KITS) : null
  const quality = kits.find(([id]) => id === chapterId)?.[1]
  // In a listed chapter the sets wait at places 15, 20, 25 and so on. Chapters 4 and 6 are not in
  // the list, so quality is undefined and the answer null.
  return quality && place >= 15 && place % 5 === 0 ? kit(quality) : null
}

/** A single fighter at first, a full table soon. */
function enemiesOf(stage: number): Enemy[] {
  const { chapter, place } = stages[stage - 1]!
  const level = enemiesAt(stage)
  // One fighter plus one for each threshold reached: stage 1 has 1, stage 5 has 3, stage 10 has 5,
  // and from stage 12 on it is 6.
  const count = 1 + [2, 5, 7, 8, 12].filter(from => stage >= from).length
  const team = crowd(chapter.pests, count, level, stage - 1)
  // The boss replaces the first fighter, so the size of the team stays the same. Place 20 takes
  // the second entry of bosses, which needs one for every ten places. He is one level above the
  // others at stage 20 and two at stage 30.
  if (place % 10 === 0)
    team[0] = { member: memberOf(chapter.bosses[place / 10 - 1]!), level: level + (stage > 20 ? 2 : 1) }
  return team
}

/** What waiting brings now and then, and every hour. */
const drops = { rare: prop.flame(1), any: `${prop.expBento(1)}#${prop.goldJar(1)}` }

defineTable(
  TplType.ZhuXian,
  stages.map(({ chapter, chapterId, place }, index) => {
    const id = index + 1
    const team = enemiesOf(id)
    const isBoss = place % 10 === 0
    // bossLh reads the first fighter, which is the boss only because enemiesOf tests for the same
    // tenth place. Waiting at stage 10 brings 50 gold, 4 leaderExp and 32 heroExp. In extraRwd
    // missing parts are filtered out, and an empty result becomes null instead of an empty string.
    return {
      id,
      chapterId,
      chapterName: chapter.name,
      section: `${chapterId}-${place}`,
      bg: chapter.place,
      enemy: lineUp(team),
      recPower: powerAgainst(team),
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
      newdropRwd: drops.rare,
      dropRwd: drops.any,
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

// chapterId is reckoned from the length of the continent at hand, so it matches the stages only
// while all continents have equally many chapters. With six each, the first chapter of the second
// continent gets 1 * 6 + 0 + 1 = 7.
defineTable(
  TplType.ZhuXianMap,
  continents.flatMap(({ name: continent, chapters: own }, index) =>
    own.map(({ name, desc }, place) => ({
      chapterId: index * own.length + place + 1,
      chapterName: text(name),
      desc: text(desc),
      camp: index + 1,
      chapter: place + 1,
      continent: index + 1,
      conName: text(continent),
      newdropRwd: drops.rare,
      dropRwd: drops.any,
    })),
  ),
  { chapterName: 'text', desc: 'text', conName: 'text', newdropRwd: 'items', dropRwd: 'items' },
)
