/*
 * Runs a timed event of chapters, each a chain of levels that are fought, claimed and then left
 * behind by paying for the next chapter. Requests to fight or claim pass through reached, which
 * finds the run and the level; a fight reports back through a callback to beaten, which opens the
 * next level. Progress lives in the run's state and is changed in place, so the helpers work on
 * the object that progressOf hands out. When the run ends, close mails the unclaimed rewards and
 * shows the player what comes next.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { BattleRoyaleMissionRow } from '#game/base/data/battleRoyale/rows'
import { MsgSrvBattleRoyale } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { ActivityBase } from '#game/play/activity/messages'
import type { BattleRecord } from '#game/play/battle/record'
import type { EventRecord, LevelRecord } from '#game/play/battleRoyale/messages'
import { expeditionMail } from '../../../content/tables/expedition'
import { refusals } from '../../../content/tables/texts'
import { sideOf } from '../../battle/sides'
import { nobody, stageTeam } from '../../battle/teams'
import { showWaves } from '../../battle/watched'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { pay } from '../../goods/pay'
import { isOpen } from '../../opened'
import { notePass, type PassedStage, recordsOf } from '../../passes'
import { refuse } from '../../refuse'
import { rowOf, rowsOf } from '../../rows'
import { type ActivityPlan, runOf } from '../activity/activities'
import { sendMail } from '../mail/mail'

/**
 * Holds the current chapter only, with the levels opened so far in it. Unlocking a chapter
 * replaces the list.
 */
interface Progress {
  chapter: number
  levels: LevelRecord[]
}

const funcId = FuncId.BattleRoyale
const DAYS = 14

const firstLevel = (): LevelRecord => ({ level: 1, passed: false, rewardGot: false })

/**
 * The row is looked up anew each time and added beside the state, not into it, so it doesn't
 * become part of the stored progress.
 */
const withRow = (run: { base: ActivityBase; state: Progress }) => ({
  ...run,
  row: rowOf(TplType.BattleRoyale, run.base.configTid),
})

/**
 * A run that has no state yet starts at chapter 1 with its first level open. Without a run the
 * answer is falsy, which callers have to check.
 */
function progressOf({ role, now }: Player) {
  const run = runOf<Progress>(role, funcId, now(), () => ({ chapter: 1, levels: [firstLevel()] }))
  return run && withRow(run)
}

type Run = NonNullable<ReturnType<typeof progressOf>>

/**
 * Passes the state's own levels on, uncopied.
 */
const recordOf = ({ base, state }: Run): EventRecord => ({
  base,
  chapter: state.chapter,
  over: false,
  levels: state.levels,
  nextRefreshTime: base.endTime,
})

const tell = ({ send }: Player, run: Run) =>
  send(MsgSrvBattleRoyale.BattleRoyaleDataResp, { data: recordOf(run), expire: false })

const chapterOf = ({ row }: Run, chapter: number) =>
  rowsOf(TplType.BattleRoyaleChapter).find(entry => entry.group === row.group && entry.chapter === chapter)

const missionOf = ({ row }: Run, chapter: number, level: number) =>
  rowsOf(TplType.BattleRoyaleMission).find(
    entry => entry.group === row.group && entry.chapter === chapter && entry.level === level,
  )

// ---- fights --------------------------------------------------------------------------------------

const fightsOf = ({ id, enemy, enemy2, enemy3 }: BattleRoyaleMissionRow, role: Role) =>
  [enemy, enemy2, enemy3].flatMap((code, index) =>
    code
      ? {
          story: { funcId, level: id },
          sides: [sideOf(role, funcId, index + 1), nobody('远征守关人', stageTeam(code))] as [
            ReturnType<typeof sideOf>,
            ReturnType<typeof nobody>,
          ],
        }
      : [],
  )

/** A level as people speak of it. */
const fame = (mission: BattleRoyaleMissionRow): PassedStage => ({
  key: `expedition-${mission.id}`,
  // Only roles whose level reaches the one that opens the event count for this stage; a row
  // without a level lets everybody in.
  by: ({ player }) => player.level >= (rowOf(TplType.FuncOpen, funcId).level ?? 0),
  fights: role => fightsOf(mission, role),
})

/**
 * The outcome arrives in the callback, possibly more than once. Reports are sent only with the
 * final one, and only a final win changes progress.
 */
function challenge(player: Player, mission: BattleRoyaleMissionRow): void {
  showWaves(player, fightsOf(mission, player.role), (present, { reports, win, over }) => {
    present.send(MsgSrvBattleRoyale.BattleRoyaleChallengeResultResp, {
      over,
      win,
      combatId: mission.id,
      ...(over && { reports }),
    })
    if (over && win) beaten(present, mission, reports)
  })
}

function beaten(player: Player, mission: BattleRoyaleMissionRow, reports: readonly BattleRecord[]): void {
  const run = progressOf(player)
  const { chapter, level } = mission
  // The run is fetched afresh because it may have moved on since the fight began. If it is gone,
  // or stands at another chapter, the win is dropped without progress.
  const record = run?.state.chapter === chapter && run.state.levels.find(entry => entry.level === level)
  if (!run || !record) return
  record.passed = true
  // Opens level 3 after level 2 if the tables have it. The check for an existing entry keeps a
  // second win on the same level from adding it twice.
  if (missionOf(run, chapter, level + 1) && !run.state.levels.some(entry => entry.level === level + 1))
    run.state.levels.push({ ...firstLevel(), level: level + 1 })
  // Uses the same key as the record request below, which is how the reports are found again.
  notePass(player.role, fame(mission).key, reports)
  tell(player, run)
}

// ---- rewards -------------------------------------------------------------------------------------

/** The rewards of the levels that are beaten, which count as claimed then; the last one brings that of the event. */
function take(run: Run, levels: readonly LevelRecord[]): ItemRecord[] {
  const { chapter } = run.state
  const ready = levels.filter(({ passed, rewardGot }) => passed && !rewardGot)
  // Has to come before isFinished is asked, as that reads these very marks. It also keeps a second
  // claim from finding the same levels ready.
  for (const record of ready) record.rewardGot = true
  const prizes = ready.map(({ level }) => missionOf(run, chapter, level)!.rwd)
  // The reward of the whole event is added when the last open level is claimed and no further
  // chapter exists. Asking for ready.length keeps a repeated claim, which finds nothing new, from
  // bringing it again.
  if (ready.length && isFinished(run) && !chapterOf(run, chapter + 1)) prizes.push(run.row.rwd)
  return prizes.flatMap(prize => parseItems(prize))
}

function claim(player: Player, run: Run, levels: readonly LevelRecord[]): void {
  const prizes = take(run, levels)
  if (!prizes.length) return void refuse(player, refusals.alreadyDone)
  // First what came: what follows from it waits until the player has seen it.
  reward(player, prizes)
  // A claim over several levels sends the whole run; a claim for one needs only that level's
  // record.
  if (levels.length > 1) tell(player, run)
  else player.send(MsgSrvBattleRoyale.BattleRoyaleLevelDataResp, { data: levels[0]! })
}

/**
 * Looks only at opened levels. That is enough, because beaten opens the next level on a win,
 * before the reward can be claimed: after claiming level 1 of 3, level 2 already stands in the
 * list unclaimed.
 */
const isFinished = ({ state }: Run) => state.levels.every(({ rewardGot }) => rewardGot)

function unlock(player: Player, run: Run): void {
  const next = chapterOf(run, run.state.chapter + 1)
  // Comes before the payment, so a chapter that isn't finished, or has none after it, costs
  // nothing.
  if (!next || !isFinished(run)) return void refuse(player, refusals.notYet)
  if (!pay(player, next.cost)) return
  // Writes into the existing state object instead of replacing it, since nothing here stores the
  // run back.
  Object.assign(run.state, { chapter: next.chapter, levels: [firstLevel()] })
  tell(player, run)
}

/** What was earned comes by mail. Who looks on is told that the chapter closed, and sees the new run. */
const close: ActivityPlan['ended'] = (role, state, world, base) => {
  const run = withRow({ base, state: state as Progress })
  // Also marks the levels as claimed, and that has to happen before isFinished is asked further
  // down.
  const items = take(run, run.state.levels)
  if (items.length) sendMail(world, role, { ...expeditionMail, items })
  // The mail goes out either way; the messages below need a player who is present.
  const player = world.playerOf(role)
  if (!player) return
  const { chapter } = run.state
  const next = isFinished(run) ? chapterOf(run, chapter + 1)?.chapter : undefined
  // Made for the message only, the stored state isn't touched. With chapter 2 finished and a third
  // in the tables it shows chapter 3, otherwise chapter 2 from its first level.
  const left = { ...run, state: { chapter: next ?? chapter, levels: [firstLevel()] } }
  player.send(MsgSrvBattleRoyale.BattleRoyaleDataResp, { data: recordOf(left), expire: true })
  // Sent after the closing message, so that the new run isn't overwritten on the player's side by
  // the expired one.
  const fresh = progressOf(player)
  if (fresh) tell(player, fresh)
}

/** The event's run if the player may take part, and the level that a request names, as far as the player has got. */
function reached(player: Player, chapter: number, level: number) {
  const run = isOpen(player, funcId) ? progressOf(player) : null
  // A request for another chapter gets an empty list, so a wrong chapter, a level not yet opened
  // and a closed event all end in the same refusal.
  const levels = run && run.state.chapter === chapter ? run.state.levels : []
  const record = levels.find(entry => entry.level === level)
  if (run && record) return { run, record, mission: missionOf(run, chapter, level)! }
  refuse(player, refusals.notYet)
  return null
}

/** The event of chapters whose levels are guarded by ever more teams. */
export const expedition: Feature = {
  activities: [{ funcId, configTids: [1], days: DAYS, ended: close }],
  enter: player => {
    const run = progressOf(player)
    // Without a run an empty list is sent, not nothing.
    player.send(MsgSrvBattleRoyale.AllBattleRoyaleDataResp, { data: run ? [recordOf(run)] : [] })
  },
  handlers: {
    [MsgSrvBattleRoyale.BattleRoyaleChallengeReq]: (player, { chapter, level }) => {
      const found = reached(player, chapter, level)
      // A beaten level can't be fought again. When nothing was found, reached has already told the
      // player, so neither branch answers.
      if (found?.record.passed) refuse(player, refusals.alreadyDone)
      else if (found) challenge(player, found.mission)
    },
    [MsgSrvBattleRoyale.BattleRoyaleGetRewardReq]: (player, { chapter, level }) => {
      const found = reached(player, chapter, level)
      if (found) claim(player, found.run, [found.record])
    },
    [MsgSrvBattleRoyale.OneKeyGetRwdReq]: (player, { chapter }) => {
      // Level 1 is in the list of every chapter from its start, so asking for it checks only that
      // the chapter is the current one.
      const found = reached(player, chapter, 1)
      if (found) claim(player, found.run, found.run.state.levels)
    },
    [MsgSrvBattleRoyale.UnlockChapterReq]: player => {
      // The request names no chapter; unlock goes on from the one in the state.
      const run = isOpen(player, funcId) ? progressOf(player) : null
      if (run) unlock(player, run)
      else refuse(player, refusals.notYet)
    },
    [MsgSrvBattleRoyale.BattleRoyaleRecordReq]: (player, { chapter, level }) => {
      // Doesn't go through reached: the records of any level in the event's tables can be seen,
      // also of those the player hasn't opened.
      const run = progressOf(player)
      const mission = run && missionOf(run, chapter, level)
      if (!mission) return void refuse(player, refusals.notYet)
      player.send(MsgSrvBattleRoyale.BattleRoyaleRecordResp, {
        record: { chapter, level, funcId, ...recordsOf(player.world, fame(mission)) },
      })
    },
  },
}
