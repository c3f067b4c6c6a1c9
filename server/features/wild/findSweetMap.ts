/*
 * Leads players through chapters of checkpoints, where each win can add stars for the conditions
 * it met. A challenge is checked and shown as a fight, and its record comes back to be settled,
 * which updates the chapter, may open the next one and pays the first win. Sweeps and chests draw
 * on that same chapter record. The star total, summed from the chapters, feeds both the standings
 * and the rank list.
 */
import type { SweetCheckpointRow } from '#game/base/data/wild/sweetMapRows'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { CHECKPOINTS, chapterOf, newChapter, passedIn, type SweetChapter, sweepPrizes } from '#game/base/rules/sweetMap'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { BattleRecord } from '#game/play/battle/record'
import type { SweetMapRecord } from '#game/play/wild/findSweetMap/messages'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import '../../../content/tables/wild/sweetMap'
import type { Dice } from '../../battle/dice'
import { sideOf } from '../../battle/sides'
import { nobody, stageTeam } from '../../battle/teams'
import { showFight } from '../../battle/watched'
import { metConditions } from '../../battle/wishes'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { parseItems, sumItems } from '../../goods/items'
import { dayOfServer, isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, globalNumber, rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'

declare module '../../feature' {
  interface Role {
    sweetMap: SweetMapRecord
  }
}

const funcId = FuncId.FindSweetMap
const SWEEPS = 30003
const STARS_RANK = 1009

const starsOf = ({ sweetMap }: Role) => Object.values(sweetMap.chapterMap).reduce((sum, { star }) => sum + star, 0)

/**
 * Creates the chapter at its first use and stores it, so that changes to the answer land in the
 * role. Code that only checks reads chapterMap directly and leaves no empty chapters behind.
 */
const chapterIn = ({ sweetMap }: Role, chapter: number): SweetChapter =>
  (sweetMap.chapterMap[chapter] ??= newChapter(chapter))

/**
 * Sends the refusal itself, so callers only have to stop on a false answer.
 */
const enters = (player: Player): boolean => isOpen(player, funcId) || refuse(player, refusals.notYet)

// ---- fights --------------------------------------------------------------------------------------

/** Chapters open one after the other, each from its day on; so do the checkpoints within. */
function canFight({ role, world }: Player, { chapter, layer }: SweetCheckpointRow): boolean {
  const { sweetMap } = role
  if (chapter > sweetMap.chapterOpen || rowOf(TplType.FindSweetMapChapter, chapter).day > dayOfServer(world))
    return false
  // Passed checkpoints stay open for another try, plus the one that follows: with 4 passed, layers
  // 1 to 5 can be fought.
  return layer <= passedIn(sweetMap.chapterMap[chapter]) + 1
}

function challenge(player: Player, row: SweetCheckpointRow): void {
  const { role } = player
  if (!canFight(player, row)) return void refuse(player, refusals.notYet)
  const enemies = nobody('循香而来的捣蛋鬼', stageTeam(row.monster))
  showFight(player, { story: { funcId, level: row.id }, sides: [sideOf(role, funcId), enemies] }, settle)
}

/**
 * Works from the record alone: the checkpoint is found by the level that the challenge put into
 * the story.
 */
function settle(player: Player, record: BattleRecord): void {
  const { role, send } = player
  const { sweetMap } = role
  const row = rowOf(TplType.FindSweetMapChapterCheckpoint, record.story.level!)
  const chapter = chapterIn(role, row.chapter)
  // The old entry has to be read before the win overwrites it; it decides on the prize and on the
  // number of new stars.
  const [win, before] = [record.winner === 1, chapter.levelMap[row.id]]
  const items = win && !before ? parseItems(row.reward) : []
  let met = before?.challenge ?? []
  if (win) {
    // Conditions met once are kept for good, and only new ones add stars. With 1 and 3 met before
    // and 3 and 4 now, the union holds three, so the chapter gains 3 - 2 = 1 star.
    met = [...new Set([...met, ...metConditions(row.challengeID, record)])]
    chapter.star += met.length - (before?.challenge.length ?? 0)
    chapter.levelMap[row.id] = { level: row.id, challenge: met }
    sweetMap.todayPassed++
    // Winning an earlier checkpoint again must not lower the furthest one.
    sweetMap.combatNumPass = Math.max(sweetMap.combatNumPass, row.id)
    // Has to follow the changes to stars and levelMap, since it judges by both.
    openNext(role)
    countDeed(role, 'sweetMap')
    // The map is drawn anew with the result.
    send(MsgSrvWild.FsmChapterDataRec, { data: chapter })
    give(player, items)
  }
  // Read only now, so that the answer carries a chapter just opened and the raised counts.
  const { chapterOpen, todayPassed, combatNumPass } = sweetMap
  send(MsgSrvWild.FsmLevelsChallengeRec, {
    win,
    reward: items.length ? { items } : {},
    challenge: met,
    chapterOpen,
    todayPassed,
    combatNumPass,
  })
}

/**
 * Looks at the latest open chapter only and opens at most one more. All its checkpoints must be
 * passed, its stars must reach nextStar, and a next chapter must exist. As every win comes through
 * here, stars gathered later on a repeated checkpoint can still open it.
 */
function openNext({ sweetMap }: Role): void {
  const last = sweetMap.chapterMap[sweetMap.chapterOpen]
  if (!last || passedIn(last) < CHECKPOINTS || !findRow(TplType.FindSweetMapChapter, last.chapter + 1)) return
  if (last.star >= rowOf(TplType.FindSweetMapChapter, last.chapter).nextStar) sweetMap.chapterOpen++
}

// ---- sweeps and chests ---------------------------------------------------------------------------

function sweep(player: Player): void {
  const { sweetMap } = player.role
  if (!sweetMap.combatNumPass) return void refuse(player, refusals.notYet)
  if (sweetMap.todayMopTimes >= globalNumber(SWEEPS)) return void refuse(player, refusals.noAttempts)
  // Each prize is parsed by itself and the lists are joined; equal items are summed when they are
  // handed out.
  const prizes = sweepPrizes(worldTables, sweetMap.chapterMap).flatMap(prize => parseItems(prize))
  // An empty sweep is refused before the count goes up, so it costs none of the day's sweeps.
  if (!prizes.length) return void refuse(player, refusals.nothingToClaim)
  sweetMap.todayMopTimes++
  countDeed(player.role, 'sweetMap')
  reward(player, sumItems(prizes))
  player.send(MsgSrvWild.FsmSweepingRec, { todayMopTimes: sweetMap.todayMopTimes })
}

function openChest(player: Player, tid: number): void {
  const row = rowsOf(TplType.FindSweetMapChest).find(({ id }) => id === tid)
  const chapter = row && player.role.sweetMap.chapterMap[row.chapter]
  if (!chapter || chapter.star < row.star) return void refuse(player, refusals.notYet)
  // Chests are marked by id in their chapter, so each pays once.
  if (chapter.boxMap[row.id]) return void refuse(player, refusals.alreadyDone)
  chapter.boxMap[row.id] = true
  reward(player, row.reward)
  player.send(MsgSrvWild.FsmChapterDataRec, { data: chapter })
}

/** As far as players of that level get, with some wishes left open. */
function grow(role: Role, dice: Dice): void {
  // Level 20 gives 20 * 0.45 = 9 checkpoints, taken from the top of the table.
  const passed = rowsOf(TplType.FindSweetMapChapterCheckpoint).slice(0, Math.floor(role.player.level * 0.45))
  for (const { id, challengeID } of passed) {
    // A roll of 0.5 asks for 1 + 1 = 2 of the checkpoint's conditions; there is one star for each
    // picked.
    const challenge = dice.pick(challengeID.split(':').map(Number), 1 + Math.floor(dice.roll() * 3))
    const chapter = chapterIn(role, chapterOf(id))
    chapter.levelMap[id] = { level: id, challenge }
    chapter.star += challenge.length
    // Overwritten at each step, so the last checkpoint passed decides both values.
    Object.assign(role.sweetMap, { chapterOpen: chapter.chapter, combatNumPass: id })
  }
}

/** Chapters of checkpoints that give stars for wishes fulfilled. */
export const sweetMap: Feature = {
  newRole: role => {
    role.sweetMap = { chapterMap: {}, chapterOpen: 1, todayMopTimes: 0, todayPassed: 0, combatNumPass: 0 }
  },
  // The stars, chapters and furthest checkpoint outlast the day.
  newDay: ({ sweetMap }) => {
    Object.assign(sweetMap, { todayMopTimes: 0, todayPassed: 0 })
  },
  enter: ({ role, send }) => send(MsgSrvWild.FsmAllDataRec, { data: role.sweetMap }),
  standings: { sweetMapStars: starsOf },
  ranks: {
    [STARS_RANK]: role => ({ value: starsOf(role), extraValue: role.sweetMap.combatNumPass }),
  },
  grow,
  handlers: {
    [MsgSrvWild.FsmLevelsChallengeReq]: (player, { combatNum }) => {
      const row = rowsOf(TplType.FindSweetMapChapterCheckpoint).find(({ id }) => id === combatNum)
      if (!row) refuse(player)
      else if (enters(player)) challenge(player, row)
    },
    [MsgSrvWild.FsmSweepingReq]: player => {
      if (enters(player)) sweep(player)
    },
    [MsgSrvWild.FsmBoxReceiveReq]: (player, { tid }) => {
      if (enters(player)) openChest(player, tid)
    },
  },
}
