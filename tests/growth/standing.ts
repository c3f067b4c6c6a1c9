import { FuncId } from '#game/base/util/def/FuncId'
import type { Role } from '../../server/feature'
import { towerOf, towers } from '../../server/features/wild/larder/towers'
import { expeditionOf } from './wilds'

const sum = (counts: readonly number[]) => counts.reduce((all, count) => all + count, 0)

/** How far a player has got in each feature beside the main story, by what the server knows. */
export const standing = (role: Role) => ({
  manor: role.manor.level,
  missions: role.deeds.mission ?? 0,
  donations: role.deeds.guildDonation ?? 0,
  talents: sum(Object.values(role.learnedTalents).map(tid => tid % 100)),
  guildBoss: role.deeds.guildBoss ?? 0,
  arena: role.arena.points,
  arenaBoxes: role.arena.boxes.length,
  division: role.race.division,
  guesses: role.deeds.guess ?? 0,
  sweetMap: role.sweetMap.combatNumPass,
  larder: towerOf(role, 1).passedFloor,
  campTowers: sum(towers.slice(1).map(tower => towerOf(role, tower).passedFloor)),
  trialAlone: role.trials.one.roundPass,
  trialTogether: sum(
    Object.values(role.trials.all).flatMap(({ roundInfos }) =>
      Object.values(roundInfos).map(({ levelPassMax }) => levelPassMax),
    ),
  ),
  temple: sum(Object.values(role.temple)),
  worldBoss: role.worldBoss.best,
  tree: role.treeBlessings.main,
  prayers: role.deeds.treePrayer ?? 0,
  expedition: expeditionOf(role).chapter,
  pass: (role.runs[FuncId.WarOrder]?.state as { baseGot: number[] } | undefined)?.baseGot.length ?? 0,
  milestones: sum(Object.values(role.milestones).map(({ length }) => length)),
})

export type Standing = ReturnType<typeof standing>
