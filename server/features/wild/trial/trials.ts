/*
 * Keeps a player's progress in two kinds of wave bouts and supplies the rules by which a run of
 * waves is fought. A challenge checks what is open, then builds a Trial whose closures hold the
 * bout and hands it to beginRun; the run calls back for the side, the passed waves and the win.
 * Progress lives in role.trials: passed waves raise levelPassMax, a win moves roundPass on, and
 * sweeps, claims and rankings read both. When a week turns, the ranking of the camp that just
 * closed is rewarded.
 */
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { shownLevel } from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { TrialCopyRecord, TrialGlobalRecord, TrialOneRecord } from '#game/play/wild/trial/messages'
import { refusals } from '../../../../content/tables/texts'
import { sideFrom, sideOf } from '../../../battle/sides'
import { HOUR, startOfDay, TO_MONDAY, weekOf } from '../../../calendar'
import type { Feature, Player, Role } from '../../../feature'
import { give, reward } from '../../../goods/bag'
import { parseItems } from '../../../goods/items'
import { findHero } from '../../../goods/owned'
import { dayOfServer, isOpen } from '../../../opened'
import { refuse } from '../../../refuse'
import { globalNumber, rowOf, rowsOf } from '../../../rows'
import { countDeed } from '../../../tasks/groups'
import { attemptsOf, useAttempt } from '../../buyNumToFunction/attempts'
import { teamOf } from '../../position/formations'
import { inPlace, rewardPlaces } from '../../rank/ranks'
import { beginRun, choose, giveUp, resumeRun, runOf, type Trial } from './runs'

/**
 * The part of a copy that is stored; camp, uid and the running battle are added when a record is
 * sent.
 */
type Copy = Pick<TrialCopyRecord, 'roundPass' | 'roundInfos'>

declare module '../../../feature' {
  interface Role {
    trials: {
      one: Pick<TrialOneRecord, 'roundPass' | 'roundInfos'>
      /** By camp. */
      all: Record<number, Copy>
    }
  }
}

const [ONE, ALL] = [FuncId.WildTrialOne, FuncId.WildTrialAll]
/**
 * Also the number of camps: openCopy, the ranks and grow all count camps from 1 to this.
 */
const COPIES = 4
/** Bouts that a hero has to pass alone before teams may try. */
const TEAMS_FROM = 40002
/** The list of each copy stands under this number and the copy's. */
const RANKS = 1030
/** Where one hero stands. */
const ALONE = { tid: 4, pos: 1 }
/** Waves between two offers. */
const TEAM_OFFERS = 5

// ---- what is open --------------------------------------------------------------------------------

/** The copies take turns, a week each. */
function openCopy(now: number): TrialGlobalRecord {
  // Week 6 gives 6 % 4 = 2 and so camp 3; the added 1 is needed because camps start at 1.
  const week = weekOf(now)
  const endTime = startOfDay((week + 1) * 7 - TO_MONDAY)
  // Challenges stop an hour before the copy closes. Only the start is checked against this, so a
  // run already going may be fought on.
  return { camp: (week % COPIES) + 1, endTime, stopChallengeTime: endTime - HOUR }
}

/**
 * Makes the entry on first use, so even asking for a copy adds it to trials.all, and tellTeams
 * then lists it. Code that must not leave such a trace reads trials.all itself.
 */
const copyOf = ({ trials }: Role, camp: number): Copy => (trials.all[camp] ??= { roundPass: 0, roundInfos: {} })

const mayTryTeams = (player: Player) =>
  isOpen(player, ALL) && player.role.trials.one.roundPass >= globalNumber(TEAMS_FROM)

/**
 * The battle is idle unless the role's present run is of this kind, since a role has one run at a
 * time for both kinds.
 */
const oneRecord = (role: Role): TrialOneRecord => ({
  ...role.trials.one,
  playTimes: attemptsOf(role, ONE),
  battle: runOf(role, ONE),
})

const copyRecord = (role: Role, camp: number): TrialCopyRecord => ({ camp, ...copyOf(role, camp), uid: role.id })

const tellOne = ({ role, send }: Player) => send(MsgSrvWild.TrialOneDataRec, { data: oneRecord(role) })

function tellTeams({ role, send }: Player): void {
  // Object.keys turns the camps into strings, hence the way back through Number.
  const fbInfos = Object.fromEntries(Object.keys(role.trials.all).map(camp => [camp, copyRecord(role, Number(camp))]))
  send(MsgSrvWild.TrialAllDataRec, { data: { fbInfos, battle: runOf(role, ALL) } })
}

// ---- one hero ------------------------------------------------------------------------------------

const alone = (bout: number, uid: string): Trial => ({
  funcId: ONE,
  waves: rowsOf(TplType.TrialOneCheckpoint).filter(({ sessionId }) => sessionId === bout),
  every: 1,
  // Asked again before each wave, so the hero is looked up anew: one who left the role in the
  // middle of a run leaves the grids empty.
  side: role => {
    const grids = findHero(role, uid) ? [{ uid, pos: ALONE.pos }] : []
    return sideFrom(role, { ...teamOf(role), tid: ALONE.tid, grids })
  },
  tellRun: ({ send }, battle) => send(MsgSrvWild.TrialOneChallengesSateRec, { battle }),
  tellResult: ({ send }, result) => send(MsgSrvWild.TrialOneChallengeRec, result),
  // Keeps the best try: after 4 waves once, a later try that gets to 2 still leaves 4.
  passed: ({ role: { trials } }, waves) => {
    const levelPassMax = Math.max(waves, trials.one.roundInfos[bout]?.levelPassMax ?? 0)
    trials.one.roundInfos[bout] = { round: bout, levelPassMax }
  },
  // The last wave has just gone through passed, which wrote an entry for this bout; it is dropped
  // here because roundPass now says the same. The items are given before the result is sent, and
  // the returned list only shows them.
  won: player => {
    const { one } = player.role.trials
    delete one.roundInfos[bout]
    one.roundPass = bout
    countDeed(player.role, 'trial')
    const items = parseItems(rowOf(TplType.TrialOneSession, bout).firstReward)
    give(player, items)
    return { items }
  },
  tellAll: tellOne,
})

/**
 * The level may come from any hero of the role, not just the one sent to fight. After the last
 * bout there is no row for the next number, which is refused as not yet open.
 */
function challengeAlone(player: Player, heroUid: string): void {
  const { role } = player
  const bout = role.trials.one.roundPass + 1
  const row = rowsOf(TplType.TrialOneSession).find(({ id }) => id === bout)
  if (!findHero(role, heroUid)) refuse(player)
  else if (!row || !isOpen(player, ONE) || !role.heroes.some(hero => shownLevel(hero) >= row.openLv))
    refuse(player, refusals.notYet)
  else beginRun(player, alone(bout, heroUid))
}

/**
 * Only the last bout passed can be swept, and none while roundPass is 0. The attempt is used after
 * that check, so a wrong round costs nothing.
 */
function sweep(player: Player, round: number): void {
  const { roundPass } = player.role.trials.one
  if (!roundPass || round !== roundPass) return void refuse(player, refusals.notYet)
  if (!useAttempt(player, ONE)) return
  countDeed(player.role, 'trial')
  reward(player, rowOf(TplType.TrialOneSession, roundPass).sweepReward)
  tellOne(player)
}

// ---- teams ---------------------------------------------------------------------------------------

const wavesOf = (camp: number, bout: number) =>
  rowsOf(TplType.TrialAllCheckpoint).filter(({ comp, session }) => comp === camp && session === bout)

/**
 * Camp and bout are fixed when the run begins, so a run that lasts into the next week still writes
 * to the camp it was started for.
 */
const together = (camp: number, bout: number): Trial => ({
  funcId: ALL,
  waves: wavesOf(camp, bout),
  every: TEAM_OFFERS,
  subType: camp,
  side: role => sideOf(role, ALL),
  tellRun: ({ send }, battle) => send(MsgSrvWild.TrialAllChallengesSateRec, { battle }),
  tellResult: ({ send }, result) => send(MsgSrvWild.TrialAllChallengeRec, result),
  passed: ({ role, send }, waves) => {
    const { roundInfos } = copyOf(role, camp)
    const { levelPassMax = 0, rewardGot = [] } = roundInfos[bout] ?? {}
    // The entry is replaced as a whole, so rewardGot has to be carried over; without it, waves
    // already claimed could be claimed again.
    roundInfos[bout] = { round: bout, levelPassMax: Math.max(waves, levelPassMax), rewardGot }
    send(MsgSrvWild.TrialAllOneCopyRec, { fb: copyRecord(role, camp) })
  },
  // Brings nothing at once, because the rewards of waves are fetched through claim. For that
  // reason the bout's entry stays, unlike the one of a lone hero.
  won: ({ role }) => {
    copyOf(role, camp).roundPass = bout
    countDeed(role, 'trial')
    return {}
  },
  tellAll: tellTeams,
})

function challengeTogether(player: Player): void {
  const { role, now } = player
  const { camp, stopChallengeTime } = openCopy(now())
  const trial = together(camp, copyOf(role, camp).roundPass + 1)
  // A bout without waves means that the camp's last one is passed. A start at exactly
  // stopChallengeTime still counts.
  if (!mayTryTeams(player) || !trial.waves.length || now() > stopChallengeTime)
    return void refuse(player, refusals.notYet)
  // Heroes of other camps may fight along, as long as enough of the open camp are there.
  const ownCamp = trial.side(role).fighters.filter(({ hero }) => rowOf(TplType.Hero, hero.tid).camp === camp)
  if (ownCamp.length < rowOf(TplType.TrialAllCopy, camp).heroNum) refuse(player, refusals.wrongCamps)
  else beginRun(player, trial)
}

/**
 * Works for a camp that is closed this week, too, as only the stored progress counts. The wave is
 * noted as taken before the reward is handed out.
 */
function claim(player: Player, camp: number, bout: number, wave: number): void {
  const row = wavesOf(camp, bout).find(({ monsterWave, reward }) => monsterWave === wave && reward)
  if (!row) return void refuse(player)
  const round = player.role.trials.all[camp]?.roundInfos[bout]
  if (!round || round.levelPassMax < wave) return void refuse(player, refusals.notYet)
  if (round.rewardGot.includes(wave)) return void refuse(player, refusals.alreadyDone)
  round.rewardGot.push(wave)
  reward(player, row.reward)
  player.send(MsgSrvWild.TrialAllSessionDataRec, { camp, round })
}

/** The bout that a player has reached, and the waves passed in it. */
function placeIn({ trials }: Role, camp: number) {
  // Read without copyOf, so that ranking somebody creates no empty copy.
  const { roundPass = 0, roundInfos = {} } = trials.all[camp] ?? {}
  const bouts = Object.keys(roundInfos).length
  if (!bouts) return null
  // With roundPass 2 and entries for bouts 1, 2 and 3, the place is bout 3 with the waves of that
  // entry. Right after winning bout 2 it is bout 2 with all its waves.
  const reached = Math.max(roundPass, ...Object.keys(roundInfos).map(Number))
  const extraValue = roundInfos[reached]?.levelPassMax ?? 0
  return { value: reached, extraValue, second: extraValue }
}

const letter = { title: '试炼之都排行奖励', text: inPlace }

/** Bouts of waves: for one hero, and for teams that fight for one camp a week. */
export const trials: Feature = {
  newRole: role => {
    role.trials = { one: { roundPass: 0, roundInfos: {} }, all: {} }
  },
  // Another copy opens, sweeps come back.
  sentAtMidnight: true,
  sharedDay: (_shared, turn) => {
    if (!turn.week) return
    // The new week has begun by now, so the moment just before it is what yields the camp to be
    // rewarded.
    const closing = turn.now - 1
    const { camp } = openCopy(closing)
    // Matches minDay in the prize table: up to day 30 of the server the rows for 1 apply, from day
    // 31 on those for 31.
    const age = dayOfServer(turn.world, closing) > 30 ? 31 : 1
    const prizes = rowsOf(TplType.TrialRankReward).filter(({ comp, minDay }) => comp === camp && minDay === age)
    rewardPlaces(turn, RANKS + camp, [{ ...letter, prizes }])
  },
  // The run is resumed last, after the records that describe it have been sent.
  enter: player => {
    const { send, now } = player
    send(MsgSrvWild.TrialAllGlobalDataRec, { data: openCopy(now()) })
    if (mayTryTeams(player)) tellTeams(player)
    tellOne(player)
    resumeRun(player)
  },
  ranks: Object.fromEntries(
    Array.from({ length: COPIES }, (_, index) => [RANKS + index + 1, (role: Role) => placeIn(role, index + 1)]),
  ),
  // Makes up progress that fits the role's level. Teams get theirs only if the bouts of one hero
  // would have opened them.
  grow: (role, dice) => {
    const { level } = role.player
    const best = Math.max(...role.heroes.map(({ level = 1 }) => level))
    // The count of open bouts serves as the number of the last one passed, which needs bouts
    // numbered from 1 without gaps and opening in order.
    role.trials.one.roundPass = rowsOf(TplType.TrialOneSession).filter(({ openLv }) => openLv <= best).length
    if (role.trials.one.roundPass < globalNumber(TEAMS_FROM)) return
    for (let camp = 1; camp <= COPIES; camp++) {
      // Counts 30 waves to a bout. Level 82 and a factor of 0.7 make 35 waves: bout 1 passed and 5
      // waves into bout 2. The cap of 89 ends one wave short of a third bout passed.
      const waves = Math.min(89, Math.floor(Math.max(0, level - 32) * (0.5 + 0.4 * dice.roll())))
      const copy = copyOf(role, camp)
      copy.roundPass = Math.floor(waves / 30)
      const round = copy.roundPass + 1
      copy.roundInfos[round] = { round, levelPassMax: waves % 30, rewardGot: [] }
    }
  },
  handlers: {
    [MsgSrvWild.TrialOneChallengeReq]: (player, { heroUid }) => challengeAlone(player, heroUid),
    // The kind goes along because both share one run per role: a choice meant for the other kind
    // is refused.
    [MsgSrvWild.TrialOneChangeBuffReq]: (player, { index }) => choose(player, ONE, index),
    [MsgSrvWild.TrialOneExitReq]: player => giveUp(player, ONE),
    [MsgSrvWild.TrialOneSweepReq]: (player, { round }) => sweep(player, round),
    [MsgSrvWild.TrialAllChallengeReq]: challengeTogether,
    [MsgSrvWild.TrialAllChangeBuffReq]: (player, { index }) => choose(player, ALL, index),
    [MsgSrvWild.TrialAllExitReq]: player => giveUp(player, ALL),
    // What the request calls round and level are the bout and the wave here.
    [MsgSrvWild.TrialAllRewardReq]: (player, { camp, round, level }) => claim(player, camp, round, level),
  },
}
