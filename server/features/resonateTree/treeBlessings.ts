/*
 * Keeps the blessing levels of the world tree, one main level and one for each job, and hands out
 * dew when heroes of certain characters gain stars. Raising is paid for first and only then
 * changes the role; the main level limits how far jobs can go, through `lvMax` of its row. Each
 * time a player is settled, `breathe` compares the stars of the heroes with what `breaths`
 * remembers and gives the difference. What fell is also gathered in `unseen` until `takeBreath`
 * fetches it. The levels reach battle through `support`.
 */
import type { BlessingRecord, Breath } from '#game/base/data/resonateTree/ResonateTreeData'
import { MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import { blessingAttr, jobSkills } from '#game/base/rules/tree'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/resonateTree/messages'
import { heroes as cast } from '../../../content/cast'
import { gain } from '../../../content/goods'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import '../../../content/tables/worldTree/blessings'
import { dewOfStar } from '../../../content/tables/worldTree/growth'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { pay } from '../../goods/pay'
import { whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, rowOf } from '../../rows'

declare module '../../feature' {
  interface Role {
    treeBlessings: {
      main: number
      /** By job. */
      jobs: Record<number, number>
      /** What each legend gave so far, and the highest star that it gave for. */
      breaths: Record<number, Breath>
      /** What the player hasn't seen falling yet, by hero tid. */
      unseen: Record<number, number>
    }
  }
}

const jobs = [1, 2, 3, 4, 5, 6]
const levelOf = ({ treeBlessings }: Role, job: number) => treeBlessings.jobs[job] ?? 0

function recordOf(role: Role): BlessingRecord {
  // All six jobs are listed, with level 0 for those never raised. The breaths are cloned, so later
  // changes to the role can't reach into a record already handed over.
  const { main, breaths } = role.treeBlessings
  const jobBlessingMap = Object.fromEntries(jobs.map(job => [job, { job, level: levelOf(role, job) }]))
  return { data: { level: main, jobBlessingMap }, items: structuredClone(breaths) }
}

const tell = ({ role, send }: Player) => send(MsgSrvResonateTree.BlessingDataRep, recordOf(role))

// ---- breath --------------------------------------------------------------------------------------

/** Characters that are born with five stars. */
const legends = new Map(
  cast.filter(({ bornStar }) => bornStar === 5).map(({ protoId, bornStar }) => [protoId, bornStar]),
)

/** A legend gives for each star once, however often it is rolled back and rises again. */
function breathe(player: Player): void {
  const { heroes, treeBlessings } = player.role
  const { breaths, unseen } = treeBlessings
  let fallen = 0
  for (const { tid } of heroes) {
    const { protoId, star } = rowOf(TplType.Hero, tid)
    const born = legends.get(protoId)
    if (!born || star <= born) continue
    // Breaths are kept by character, not by hero, so a second copy gives nothing until it passes
    // the highest star of the first.
    const known = breaths[protoId]
    let drops = 0
    // Starts one above the highest star already paid for, or above the born star. A legend first
    // seen with 7 stars gives for 6 and 7; at 8 it gives for 8 alone, and after falling to 5 and
    // rising to 7 the loop doesn't run.
    for (let next = (known ? rowOf(TplType.Hero, known.higestHeroTid!).star : born) + 1; next <= star; next++)
      drops += dewOfStar(next)
    if (!drops) continue
    // Remembers the hero tid rather than the star: the next call reads the star back from that
    // hero's row.
    breaths[protoId] = { itemsNum: (known?.itemsNum ?? 0) + drops, higestHeroTid: tid }
    unseen[tid] = (unseen[tid] ?? 0) + drops
    fallen += drops
  }
  if (!fallen) return
  give(player, gain({ treeDew: fallen }))
  tell(player)
}

/** What fell since the player last looked. */
export function takeBreath({ treeBlessings }: Role): Record<number, number> {
  const { unseen } = treeBlessings
  // A new object takes its place instead of the old one being emptied, so the caller keeps the
  // amounts.
  treeBlessings.unseen = {}
  return unseen
}

// ---- levels --------------------------------------------------------------------------------------

function raiseMain(player: Player): void {
  const { treeBlessings } = player.role
  const next = findRow(TplType.TreeBlessing, treeBlessings.main + 1)
  if (!next) return void refuse(player, refusals.alreadyDone)
  if (!pay(player, next.consume)) return
  treeBlessings.main++
  player.send(MsgSrvResonateTree.BlessingUpRep, { level: treeBlessings.main })
}

/**
 * Raising and resetting both end here, so the stored level and the one the client hears are the
 * same.
 */
function setJob({ role, send }: Player, job: number, level: number): void {
  role.treeBlessings.jobs[job] = level
  send(MsgSrvResonateTree.CareerDataReq, { data: { job, level } })
}

function raiseJob(player: Player, job: number): void {
  const level = levelOf(player.role, job)
  const { lvMax } = rowOf(TplType.TreeBlessing, player.role.treeBlessings.main)
  // With `lvMax` 5 a job at level 4 can still rise, and one at 5 is refused until the main level
  // brings a row that allows more. A missing next row is refused in the same way.
  const next = level < lvMax && findRow(TplType.TreeCampBl, level + 1)
  if (!next) return void refuse(player, refusals.notYet)
  if (pay(player, next.upgradecon)) setJob(player, job, level + 1)
}

function resetJob(player: Player, job: number): void {
  const level = levelOf(player.role, job)
  // Cost and refund both come from the row of the level being given up, so they are read before
  // `setJob` puts it to 0.
  const { resetcon, resetre } = rowOf(TplType.TreeCampBl, level)
  if (!level) return void refuse(player, refusals.notYet)
  if (!pay(player, resetcon)) return
  setJob(player, job, 0)
  reward(player, resetre)
}

const forJob = (act: (player: Player, job: number) => void) =>
  whenOpen(FuncId.Tree, (player, { job }: { job: number }) => {
    // The job comes from the client and becomes a key in `jobs`, so numbers other than 1 to 6 are
    // turned away before anything is paid or stored.
    if (jobs.includes(job)) act(player, job)
    else refuse(player)
  })

/** What the world tree gives to all heroes, and to those of each job. */
export const treeBlessings: Feature = {
  newRole: role => {
    role.treeBlessings = { main: 0, jobs: {}, breaths: {}, unseen: {} }
  },
  grow: role => {
    // Player level 40 gives a main level of (40 - 28) / 2 = 6 and 3 for each job; level 33 gives 2
    // and 1. Below level 30 everything stays at 0.
    const level = Math.max(0, Math.floor((role.player.level - 28) / 2))
    role.treeBlessings.main = level
    for (const job of jobs) role.treeBlessings.jobs[job] = Math.floor(level / 2)
  },
  // Attributes depend on the main level and the job's level together, skills on the job's level
  // alone.
  support: (role, { job }) => ({
    attrs: [blessingAttr(worldTables, { main: role.treeBlessings.main, job, jobLevel: levelOf(role, job) })],
    skills: jobSkills(worldTables, job, levelOf(role, job)),
  }),
  background: (role, job) => ({ worldTreeLevel: role.treeBlessings.main, worldTreeJobLevel: levelOf(role, job) }),
  enter: tell,
  settled: breathe,
  handlers: {
    [MsgSrvResonateTree.BlessingDataReq]: tell,
    [MsgSrvResonateTree.BlessingUpReq]: whenOpen(FuncId.Tree, raiseMain),
    [MsgSrvResonateTree.CareerUpReq]: forJob(raiseJob),
    [MsgSrvResonateTree.CareerResetReq]: forJob(resetJob),
  },
}
