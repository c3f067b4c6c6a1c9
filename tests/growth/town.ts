import {
  MsgSrvActivity,
  MsgSrvClassic,
  MsgSrvGuild,
  MsgSrvManor,
  MsgSrvPoint,
  MsgSrvRank,
  MsgSrvResonateTree,
  MsgSrvWarOrder,
} from '#game/base/msg/MsgDef'
import { charactersOf, ratings } from '#game/base/rules/manor'
import { milestoneTables } from '#game/base/rules/milestones'
import { campsOf } from '#game/base/rules/missions'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ManorBuildingId } from '#game/base/util/def/ManorBuildingId'
import { DIVISION_RACE } from '#game/play/sports/messages'
import { worldTables } from '../../content/table'
import { attemptsLeft } from '../../server/features/buyNumToFunction/attempts'
import { canPay } from '../../server/goods/pay'
import { isOpen } from '../../server/opened'
import { rowOf, rowsOf } from '../../server/rows'
import { candidates, fighters } from './heroes'
import type { Life } from './life'

/** Builds, sends heroes to work and to find things out, and empties the warehouse. */
export function keepHouse(life: Life): void {
  const { role } = life
  life.ask(MsgSrvManor.ManorWareHouseRewardReq, null)
  while (role.manor.level < role.player.level && canPay(role, rowOf(TplType.ManorBasis, role.manor.level).money)) {
    const { level } = role.manor
    life.ask(MsgSrvManor.ManorLvUpReq, null)
    if (role.manor.level === level) break
  }
  const busy = new Set<number>()
  for (const buildingId of [ManorBuildingId.Lounge, ManorBuildingId.Institute, ManorBuildingId.Teahouse]) {
    if (!role.manor.seats[buildingId]) life.ask(MsgSrvManor.ManorOpenReq, { buildingId })
    const { own, all } = ratings(worldTables, buildingId)
    const seats = rowsOf(TplType.ManorGridOpen).filter(
      row => row.buildingId === buildingId && row.lv <= role.manor.level,
    )
    const staff = candidates(life)
      .map(({ tid }) => rowOf(TplType.Hero, tid))
      .filter(({ protoId, star }) => !busy.has(protoId) && star >= own!.star && charactersOf(all!).includes(protoId))
      .slice(0, seats.length)
    for (const { protoId } of staff) busy.add(protoId)
    if (staff.length) life.ask(MsgSrvManor.ManorMemberReq, { buildingId, heroTids: staff.map(({ id }) => id) })
  }
  findOut(life)
}

function findOut(life: Life): void {
  const { teahouse } = life.role
  if (teahouse.out.length) life.ask(MsgSrvManor.ManorTeahouseAllRewardReq, null)
  if (!teahouse.offer.length && teahouse.free) life.ask(MsgSrvManor.ManorTeahouseRefreshReq, { refreshMode: 0 })
  for (const taskId of [...teahouse.offer]) {
    const row = rowOf(TplType.ManorIntelligenceTask, taskId)
    const away = new Set(teahouse.out.flatMap(({ heroIds }) => heroIds))
    const free = candidates(life).filter(({ uid }) => !away.has(uid))
    // The best of each camp that is asked for.
    const party = campsOf(row).map(camp => free.find(({ tid }) => rowOf(TplType.Hero, tid).camp === camp))
    if (party.every(hero => !!hero))
      life.ask(MsgSrvManor.ManorTeahouseAcceptTaskReq, { taskId, heroIds: party.map(({ uid }) => uid) })
  }
}

/** Joins others, gives what it can spare, learns from them and helps against what sits at the door. */
export function meetGuild(life: Life): void {
  const { role } = life
  if (!isOpen(life.one.player, FuncId.Guild)) return
  if (!role.guildLevel) life.ask(MsgSrvGuild.QuickJoinReq, null)
  for (let times = role.guildDonations.donateTimes; times < 3; times++) life.ask(MsgSrvGuild.DoDonateReq, { tid: 1 })
  for (const { id } of rowsOf(TplType.GuildDonateActiveRwd)) life.ask(MsgSrvGuild.GetBuildChestReq, { boxId: id })
  const jobs = new Set(fighters(life).map(({ tid }) => rowOf(TplType.Hero, tid).job))
  for (const { id, protoId, job, level, upWealth, upSkillBook } of rowsOf(TplType.Talent)) {
    if (!jobs.has(job) || (role.learnedTalents[protoId] ?? protoId) !== id - 1) continue
    // Most of the gold feeds heroes.
    if (!canPay(role, upWealth, 4) || !canPay(role, upSkillBook)) continue
    life.ask(level === 1 ? MsgSrvGuild.TalentUnlockReq : MsgSrvGuild.TalentUpgradeReq, { tid: protoId })
  }
  if (attemptsLeft(role, FuncId.GuildBoss)) life.fight(MsgSrvGuild.BossFightReq, { mop: false }, FuncId.GuildBoss)
  while (role.guildBoss.best && attemptsLeft(role, FuncId.GuildBoss)) life.ask(MsgSrvGuild.BossFightReq, { mop: true })
}

/** Fights as often as it is free, and bets on others. */
export function compete(life: Life): void {
  const { role } = life
  const { world } = life.one
  if (!isOpen(life.one.player, FuncId.Integral)) return
  while (attemptsLeft(role, FuncId.Integral)) {
    life.ask(MsgSrvPoint.GetOpponentReq, null)
    const [weakest] = role.arena.offered
      .map(uid => world.people.find(uid)!)
      .toSorted((a, b) => a.player.power - b.player.power)
    life.fight(MsgSrvPoint.Challenge, { uid: weakest!.id }, FuncId.Integral)
  }
  for (const { id, times } of rowsOf(TplType.PointWeekBox))
    if (role.arena.fights >= times && !role.arena.boxes.includes(id)) life.ask(MsgSrvPoint.seasonBoxReq, { id })
  life.ask(MsgSrvPoint.GetpsReq, null)
  while (attemptsLeft(role, DIVISION_RACE)) life.fight(MsgSrvPoint.OkamiReq, { uid: role.race.offered }, DIVISION_RACE)
  const round = life.hear(MsgSrvClassic.ClassicGuessRoundReq, null, MsgSrvClassic.ClassicGuessRoundRec)
  for (const { uid } of round?.fights ?? []) life.ask(MsgSrvClassic.ClassicGuessReq, { uid, side: 1 })
}

/** Takes what fell from the world tree, hangs notes into it, and seats whoever has no place in the team. */
export function tendTree(life: Life): void {
  const { role } = life
  if (!isOpen(life.one.player, FuncId.Tree)) return
  life.ask(MsgSrvResonateTree.ReceiveRewardReq, null)
  for (const [pos, { endTime }] of Object.entries(role.treePrayers.boxes))
    if (endTime <= life.one.now) life.ask(MsgSrvResonateTree.ReceivePrayReq, { pos: Number(pos) })
  life.ask(MsgSrvResonateTree.QuickPrayReq, { noteId: 1 })
  for (let before = -1; before !== role.treeBlessings.main; ) {
    before = role.treeBlessings.main
    life.ask(MsgSrvResonateTree.BlessingUpReq, null)
  }
  for (const { tid } of fighters(life)) life.ask(MsgSrvResonateTree.CareerUpReq, { job: rowOf(TplType.Hero, tid).job })
  const { seats } = role.treeSeats
  for (const [index, { heroUid }] of seats.entries()) {
    const guest = candidates(life).find(
      hero => !fighters(life).includes(hero) && seats.every(seat => seat.heroUid !== hero.uid),
    )
    if (index >= 6 && !heroUid && guest) life.ask(MsgSrvResonateTree.HeroPutReq, { heroUid: guest.uid, pos: index + 1 })
  }
}

/** What comes by itself to whoever looks: the pass, the first week's presents, and what the best of the town reached. */
export function celebrate(life: Life): void {
  const { role } = life
  life.ask(MsgSrvWarOrder.WarOrderBatchGotReq, { funcId: FuncId.WarOrder })
  for (const { id } of rowsOf(TplType.sevenDayLogin)) life.ask(MsgSrvActivity.ActivityLoginGetReq, { itemTid: id })
  if (!isOpen(life.one.player, FuncId.Rank)) return
  for (const rankId of Object.keys(milestoneTables).map(Number)) {
    const reached = life.hear(MsgSrvRank.RankRewardDataReq, { rankId }, MsgSrvRank.RankRewardDataRec)?.recordMap ?? {}
    for (const rewardId of Object.keys(reached).map(Number))
      if (!role.milestones[rankId]?.includes(rewardId)) life.ask(MsgSrvRank.RankRewardReceiveReq, { rankId, rewardId })
  }
}
