/*
 * Builds the chapters of the map, their star chests and their checkpoints from sweetChapters.
 * Checkpoints are numbered on through all chapters, and that running number, not the place in the
 * chapter, drives gold, experience and the wish. Each enemy team is put together first, and both
 * its power and its line-up are then taken from the same team, so the two agree.
 */
import { CHECKPOINTS, firstBefore } from '#game/base/rules/sweetMap'
import { TplType } from '#game/base/tpl/TplType'
import { crowd, lineUp, memberOf, powerAgainst } from '../../enemies'
import { gain, prop, round } from '../../goods'
import { level, opens } from '../../opening'
import { sweetChapters } from '../../sweetMap'
import { defineTable } from '../../table'
import '../challenges'

opens(5200, '寻香之旅', level(12), 'treasure-map_brown', 1801)

/** Stars that open the chests of a chapter. */
const chests = [10, 20, 30]
/** Guests wish for something different each time; the last wish is always that nobody falls. */
const wishes = ['5:6:4', '5:7:4', '5:8:4', '5:9:4', '5:10:4']

defineTable(
  TplType.FindSweetMapChapter,
  sweetChapters.map(({ place, day }, index) => ({ id: index + 1, day, bg: place, nextStar: 18 })),
)

// Numbered on across chapters: the third chest of chapter 2 is 6. A change in the number of chests
// would shift the ids of later chapters.
defineTable(
  TplType.FindSweetMapChest,
  sweetChapters.flatMap((_, index) =>
    chests.map((star, place) => ({
      id: chests.length * index + place + 1,
      chapter: index + 1,
      star,
      reward: [
        gain({ shards: 60 + 40 * place + 10 * index }, prop.spicePaste(6 + 4 * place)),
        ...(place === 2 ? [prop.grandInvitation(1)] : []),
      ].join('#'),
    })),
  ),
  { chapter: TplType.FindSweetMapChapter, reward: 'items' },
)

defineTable(
  TplType.FindSweetMapChapterCheckpoint,
  sweetChapters.flatMap(({ place, host, pests, level: from }, index) =>
    Array.from({ length: CHECKPOINTS }, (_, at) => {
      const chapter = index + 1
      // Levels climb faster in later chapters: in the third the slope is 0.94, so its eleventh
      // checkpoint lies 9 levels above the start.
      const [id, layer, level] = [firstBefore(chapter) + at + 1, at + 1, from + Math.round(at * (0.7 + 0.12 * index))]
      const team = crowd(pests, 3 + Math.floor(at / 4), level, at)
      // On the last checkpoint the host takes the first pest's place, one level higher. This has
      // to come before the row is made, or the power and the line-up would miss the host.
      if (layer === CHECKPOINTS) team[0] = { member: memberOf(host), level: level + 1 }
      // Multiplies before rounding: checkpoint 1 gives 74 gold for one star and 222 for three,
      // each then rounded by itself.
      const pay = (stars: number) =>
        gain({ gold: round((60 + 14 * id) * stars), heroExp: round((40 + 10 * id) * stars) })
      return {
        id,
        chapter,
        layer,
        challengeID: wishes[id % wishes.length]!,
        power: powerAgainst(team),
        reward: gain({ shards: 20 + 2 * chapter, gold: round(2000 + 600 * id) }, prop.spicePaste(3 + chapter)),
        monster: `主角实例=0&${lineUp(team)}`,
        bg: place,
        one: pay(1),
        two: pay(2),
        // Only who did everything right smells the spices.
        three: `${pay(3)}${layer % 5 ? '' : `#${prop.spicePaste(1)}`}`,
      }
    }),
  ),
  { chapter: TplType.FindSweetMapChapter, reward: 'items', one: 'items', two: 'items', three: 'items' },
)
