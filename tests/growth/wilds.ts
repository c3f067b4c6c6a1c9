/*
 * Plays the wild features for a simulated life: the sweet map, the larder towers, the trials, the
 * element temple, the world boss and the expedition. The routines that take a life first check
 * that a function is open, send a line-up where the fight needs one, and then fight through
 * life.fight or life.ask. Nothing is awaited: each loop reads its progress back from the role
 * straight after a request, so the role must already be changed when the call returns. Most
 * climbing rests on untilStopped, which repeats a step while a counter keeps rising.
 */
import { MsgSrvBattle, MsgSrvBattleRoyale, MsgSrvWild, MsgSrvWorldBoss } from '#game/base/msg/MsgDef'
import { emptyTeam } from '#game/base/rules/formation'
import { larderFights, larderFunction } from '#game/base/rules/larder'
import { firstBefore, passedIn } from '#game/base/rules/sweetMap'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { weekOf } from '../../server/calendar'
import type { Role } from '../../server/feature'
import { attemptsLeft } from '../../server/features/buyNumToFunction/attempts'
import { teamOf } from '../../server/features/position/formations'
import { towerOf, towers } from '../../server/features/wild/larder/towers'
import { runOf } from '../../server/features/wild/trial/runs'
import type { OwnedHero } from '../../server/goods/owned'
import { isOpen } from '../../server/opened'
import { rowOf, rowsOf } from '../../server/rows'
import { candidates, fighters, seated } from './heroes'
import type { Life } from './life'

const open = (life: Life, funcId: number) => isOpen(life.one.player, funcId)

/** Goes on as long as something comes of it. */
function untilStopped(count: () => number, step: () => void): void {
  // Starting at -1 lets the step run once even at a count of 0. With a count of 3 that a step
  // raises to 4 it goes round again; if the next step leaves it at 4, then 4 < 4 fails and the
  // loop ends. The count must therefore rise on success and stay put on failure.
  for (let before = -1; before < count(); ) {
    before = count()
    step()
  }
}

const levelOf = ({ level, shareLevel = 0 }: OwnedHero) => Math.max(level, shareLevel)
const characterOf = ({ tid }: OwnedHero) => rowOf(TplType.Hero, tid).protoId

function arrange(life: Life, funcId: number, teams: readonly OwnedHero[][]): void {
  // The first team builds on the role's present formation with its vehicle taken out; later ones
  // start from an empty team numbered from 2. All positions travel in one request.
  const positions = teams.map((team, index) => ({
    ...(index ? emptyTeam(index + 1) : { ...teamOf(life.role), vehicleUid: '' }),
    grids: seated(team),
  }))
  life.ask(MsgSrvBattle.PositionUpdateReq, { funcPosition: { funcId, positions } })
}

/** A team with so many of a camp; the others are those who always fight. */
function sendCamp(life: Life, funcId: number, camp: number, most: number): void {
  // The limit is applied before duplicates are dropped, so it caps the kin but does not promise
  // that many.
  const kin = candidates(life)
    .filter(({ tid }) => rowOf(TplType.Hero, tid).camp === camp)
    .toSorted((a, b) => levelOf(b) - levelOf(a))
    .slice(0, most)
  const team = [...kin, ...fighters(life)]
  const characters = team.map(characterOf)
  // Keeps the first hero of each character. Kin stand in front of the fighters, so a kin hero wins
  // over a fighter of the same character, and a hero found in both lists goes in once. Six at most
  // are sent.
  arrange(life, funcId, [team.filter((_, index) => characters.indexOf(characters[index]!) === index).slice(0, 6)])
}

/** Two teams of the same strength. */
function sendTwo(life: Life, funcId: number): void {
  const best = candidates(life)
    .toSorted((a, b) => levelOf(b) - levelOf(a))
    .slice(0, 12)
  // Deals the sorted heroes out in turn: levels 60, 59, 58, 57 become 60 and 58 against 59 and 57.
  arrange(
    life,
    funcId,
    [0, 1].map(team => best.filter((_, index) => index % 2 === team)),
  )
}

/** Follows the smell of food, and looks again where wishes were left open. */
export function followSmell(life: Life): void {
  const { role } = life
  if (!open(life, FuncId.FindSweetMap)) return
  const { sweetMap } = role
  const fight = (combatNum: number) => life.fight(MsgSrvWild.FsmLevelsChallengeReq, { combatNum }, FuncId.FindSweetMap)
  // The next fight is numbered across chapters: the fights before the open chapter, plus those
  // passed in it, plus one. Both parts are read anew for each step, so the number moves on after a
  // win.
  untilStopped(
    () => sweetMap.combatNumPass,
    () => fight(firstBefore(sweetMap.chapterOpen) + passedIn(sweetMap.chapterMap[sweetMap.chapterOpen]) + 1),
  )
  for (const { chapter, levelMap } of Object.values(sweetMap.chapterMap))
    if (chapter === sweetMap.chapterOpen)
      for (const { level, challenge } of Object.values(levelMap)) if (challenge.length < 3) fight(level)
  // A chest is asked for only if its chapter has been entered, has stars enough and shows no entry
  // for it yet.
  for (const { id, chapter, star } of rowsOf(TplType.FindSweetMapChest)) {
    const known = sweetMap.chapterMap[chapter]
    if (known && known.star >= star && !known.boxMap[id]) life.ask(MsgSrvWild.FsmBoxReceiveReq, { tid: id })
  }
  life.ask(MsgSrvWild.FsmSweepingReq, null)
}

/** Climbs each tower as high as it gets. */
export function climb(life: Life): void {
  const { role } = life
  for (const type of towers) {
    const { mainLayer, camps } = rowOf(TplType.LarderConfig, type)
    // Tower 1 is looked up afresh on each turn, so floors climbed on it earlier in this loop
    // already count towards the others.
    if (!open(life, larderFunction(type)) || towerOf(role, 1).passedFloor < mainLayer) continue
    if (camps) sendCamp(life, larderFights(type), camps, 6)
    const tower = towerOf(role, type)
    // Decided before the climb: a tower that passes floor 20 on the way up keeps its old line-up
    // until the next call.
    if (!camps && tower.passedFloor >= 20) sendTwo(life, larderFights(type))
    // Built anew for each request because the floor moves: with 12 floors passed, a challenge
    // names 13 and a mop repeats 12.
    const ask = (mop: boolean) => ({ type, floor: tower.passedFloor + (mop ? 0 : 1), mop, auto: false })
    untilStopped(
      () => tower.passedFloor,
      () => {
        life.fight(MsgSrvWild.LarderChallengeReq, ask(false), larderFights(type))
        life.ask(MsgSrvBattle.ResultReq, { funcId: larderFights(type), skip: true })
      },
    )
    if (tower.passedFloor && attemptsLeft(role, larderFunction(type)))
      life.ask(MsgSrvWild.LarderChallengeReq, ask(true))
    for (const { id, type: of, layer } of rowsOf(TplType.LarderReward))
      if (of === type && layer <= tower.passedFloor && !tower.rewardGot[id])
        life.ask(MsgSrvWild.LarderGetTierBonusesReq, { tid: id })
  }
}

/** Sees a run to its end, and takes whatever helps. */
function endure(
  life: Life,
  funcId: number,
  help: typeof MsgSrvWild.TrialOneChangeBuffReq | typeof MsgSrvWild.TrialAllChangeBuffReq,
): void {
  // The run is fetched again for each check, and it is over only when both lists are empty. The
  // results asked for below must empty them, or this would not end.
  while (runOf(life.role, funcId).optionIds.length || runOf(life.role, funcId).allChoseIds.length) {
    if (!runOf(life.role, funcId).curChoseId) life.ask(help, { index: 0 })
    life.ask(MsgSrvBattle.ResultReq, { funcId, skip: true })
  }
}

/** Sends the strongest alone, and those of the week's camp together. */
export function stand(life: Life): void {
  const { role } = life
  const { one, all } = role.trials
  if (!open(life, FuncId.WildTrialOne)) return
  // Goes by the hero's own level, without the shared one, and needs at least one fighter.
  const heroUid = fighters(life).toSorted((a, b) => b.level - a.level)[0]!.uid
  untilStopped(
    () => one.roundPass,
    () => {
      life.ask(MsgSrvWild.TrialOneChallengeReq, { heroUid })
      endure(life, FuncId.WildTrialOne, MsgSrvWild.TrialOneChangeBuffReq)
    },
  )
  // Ends when the attempts are used up, so each sweep has to cost one. With no round passed there
  // is nothing to sweep.
  while (one.roundPass && attemptsLeft(role, FuncId.WildTrialOne))
    life.ask(MsgSrvWild.TrialOneSweepReq, { round: one.roundPass })
  if (!open(life, FuncId.WildTrialAll)) return
  // Camps take turns by week, counted from 1: week 7 with five rows gives 7 % 5 + 1 = 3.
  const camp = (weekOf(life.one.now) % rowsOf(TplType.TrialAllCopy).length) + 1
  sendCamp(life, FuncId.WildTrialAll, camp, rowOf(TplType.TrialAllCopy, camp).heroNum)
  life.ask(MsgSrvWild.TrialAllChallengeReq, null)
  endure(life, FuncId.WildTrialAll, MsgSrvWild.TrialAllChangeBuffReq)
  for (const { round, levelPassMax, rewardGot } of Object.values(all[camp]?.roundInfos ?? {}))
    for (const level of [10, 20, 30])
      if (level <= levelPassMax && !rewardGot.includes(level))
        life.ask(MsgSrvWild.TrialAllRewardReq, { camp, round, level })
}

/** Looks into the rooms that are open today. */
export function pray(life: Life): void {
  const { role } = life
  if (!open(life, FuncId.ElementTemple)) return
  for (const { id: type } of rowsOf(TplType.ElementTemple)) {
    // A temple without an entry counts as layer 0, so its first fight is layer 1. Nothing is found
    // once the last layer is passed, and that type is skipped.
    const next = rowsOf(TplType.ElementTempleLayer).find(
      row => row.type === type && row.layer === (role.temple[type] ?? 0) + 1,
    )
    if (!next || !attemptsLeft(role, FuncId.ElementTemple)) continue
    sendCamp(life, FuncId.ElementTemple + type, type, next.num)
    life.fight(MsgSrvWild.ElementTempleAttCopyReq, { type, stage: next.layer, mop: false }, FuncId.ElementTemple + type)
  }
}

/** Hurts the week's guest, and goes on an expedition. */
export function hunt(life: Life): void {
  const { role } = life
  if (open(life, FuncId.WorldBoss))
    while (attemptsLeft(role, FuncId.WorldBoss)) life.fight(MsgSrvWorldBoss.Challenge, null, FuncId.WorldBoss)
  if (!open(life, FuncId.BattleRoyale)) return
  const funcId = FuncId.BattleRoyale
  const progress = () => expeditionOf(role)
  untilStopped(
    () => progress().levels.length,
    () => {
      const { chapter, levels } = progress()
      // The length of the list is the number of the newest level, and a win is noticed by the list
      // growing longer.
      life.fight(
        MsgSrvBattleRoyale.BattleRoyaleChallengeReq,
        { funcId, chapter, level: levels.length },
        FuncId.BattleRoyale,
      )
      for (let wave = 1; wave < 3; wave++) life.ask(MsgSrvBattle.ResultReq, { funcId: FuncId.BattleRoyale, skip: true })
    },
  )
  // Rewards are asked for before the unlocking, while the progress still names the chapter just
  // fought.
  life.ask(MsgSrvBattleRoyale.OneKeyGetRwdReq, { funcId, chapter: progress().chapter })
  life.ask(MsgSrvBattleRoyale.UnlockChapterReq, { funcId })
}

interface Expedition {
  chapter: number
  levels: { passed: boolean; rewardGot: boolean }[]
}

/**
 * Without a stored run the expedition stands at chapter 1 with one level not yet passed, so the
 * first challenge is for level 1.
 */
export const expeditionOf = ({ runs }: Role): Expedition =>
  (runs[FuncId.BattleRoyale]?.state as Expedition | undefined) ?? {
    chapter: 1,
    levels: [{ passed: false, rewardGot: false }],
  }
