/*
 * Turns the list of expeditions into chapters and the guards of each into levels. teamsOf makes
 * the enemy teams of a level, and both the recommended power and the enemy columns are taken from
 * that one result.
 */
import { TplType } from '#game/base/tpl/TplType'
import { crowd, type Enemy, lineUp, memberOf, powerAgainstAll } from '../enemies'
import { type Expedition, expeditions } from '../expedition'
import { gain, prop } from '../goods'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'

opens(110000, '奇味远征', level(13), 'treasure-map_brown', 4309)

/** Brings what was won and not fetched before the event closed. */
export const expeditionMail = { title: '远征的行囊', text: '远征收摊了，你打赢没拿的奖励都装在这儿。' }

/**
 * Ties the event, its chapters and its levels together, so all three tables must use it.
 */
const GROUP = 1

defineTable(
  TplType.BattleRoyale,
  [{ id: 1, group: GROUP, icon: 'treasure-map_brown', name: text('奇味远征'), bg: 'night', rwd: prop.titleCard(1) }],
  { name: 'text', rwd: 'items' },
)

// The price triples with each chapter: 10000, 30000, 90000 gold.
defineTable(
  TplType.BattleRoyaleChapter,
  expeditions.map(({ name }, index) => ({
    id: index + 1,
    group: GROUP,
    chapter: index + 1,
    name: text(name),
    cost: gain({ gold: 10000 * 3 ** index }),
  })),
  { name: 'text', cost: 'items' },
)

/** The guard and its helpers; teams of a level grow a little from one to the next. */
function teamsOf({ level, step, guards, pests, teams }: Expedition, at: number): Enemy[][] {
  // Only the last guard fights with the full number of teams. Keep that number within three, since
  // a level has three enemy columns.
  const count = at === guards.length - 1 ? teams : Math.min(teams, 2)
  return Array.from({ length: count }, (_, team) => {
    const strength = level + step * at + team * 2
    // The first of the six is dropped to make room for the guard.
    const [, ...others] = crowd(pests, 6, strength, at + team)
    // The first team is led by the level's own guard, the one in showHero; later teams take the
    // next guards in turn, starting over at the end.
    return [{ member: memberOf(guards[(at + team) % guards.length]!), level: strength + 2 }, ...others]
  })
}

defineTable(
  TplType.BattleRoyaleMission,
  expeditions.flatMap((expedition, index) =>
    expedition.guards.map((guard, at) => {
      const teams = teamsOf(expedition, at)
      // With fewer than three teams the remaining names are undefined.
      const [enemy, enemy2, enemy3] = teams.map(lineUp)
      return {
        id: (index + 1) * 100 + at + 1,
        group: GROUP,
        chapter: index + 1,
        level: at + 1,
        showHero: `${guard}:0`,
        recCP: powerAgainstAll(teams),
        enemy: enemy!,
        enemy2,
        enemy3,
        rwd: `${gain({ shards: 30 * (index + 1), gold: 5000 * (index + 1) * (at + 1) })}#${
          at === expedition.guards.length - 1 ? prop.grandInvitation(2 + index) : prop.flame(10 * (index + 1))
        }`,
      }
    }),
  ),
  { rwd: 'items' },
)
