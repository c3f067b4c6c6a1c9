/*
 * Follows the leader's growth through requests: grades, the road's stages, hallows, clothes, halos
 * and vehicles. Each test starts from a new player at level 40 with plenty of materials, sends
 * requests and compares goods, messages and strength before and after. Fights are computed anew
 * from the current role, so a change shows in the next one. Features learn of changes made by hand
 * only through `settle`, which is why it precedes the requests that build on them.
 */
import { beforeEach, expect, it } from 'vitest'
import { MsgSrvBattle, MsgSrvMasterLu, MsgSrvNotice, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { vehicleLevel } from '#game/base/rules/vehicles'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { HPChangeReason, ResultType } from '#game/play/battle/record'
import { goals } from '../../content/deeds'
import { propIds } from '../../content/goods'
import { worldTables } from '../../content/table'
import { refusals } from '../../content/tables/texts'
import { fight } from '../../server/battle/fight'
import { sideOf } from '../../server/battle/sides'
import { stageFight } from '../../server/battle/teams'
import { teamOf } from '../../server/features/position/formations'
import { give } from '../../server/goods/bag'
import { parseItems } from '../../server/goods/items'
import { gainExp } from '../../server/goods/leader'
import { countOf, itemsOf } from '../../server/goods/owned'
import { rowOf } from '../../server/rows'
import { powerOfLeader, powerOfTeam } from '../../server/strength'
import { countDeed } from '../../server/tasks/groups'
import { TestPlayer } from './player'

/**
 * This is the player under test, not vitest's function of that name; the tests here are declared
 * with `it`.
 */
let test: TestPlayer
const prop = (tid: number, num: number) => ({ type: ItemType.Prop, tid, num })

beforeEach(() => {
  test = new TestPlayer()
  test.role.stage = 30
  test.role.player.level = 40
  give(test.player, [
    prop(propIds.oldAsh, 500),
    prop(propIds.recipePage, 100),
    prop(propIds.wheelNut, 500),
    prop(propIds.flame, 500),
    { type: ItemType.Wealth, tid: 0, num: 1e7 },
  ])
})

/**
 * Seed and time are fixed, so two fights differ only by what has changed in the role between them.
 */
const myFight = () => fight({ uid: '', seed: 1, now: 0, ...stageFight(7, sideOf(test.role)) })
/** What the leader of side 1 did, round by round. */
const deeds = () =>
  myFight().rounds.map(({ actions }) => actions.filter(({ actorPid }) => actorPid === 100).map(({ tid }) => tid))

it('passes the level at which a grade ends only by the next grade, and nothing learnt is lost', () => {
  const { role, player } = test
  role.player.level = 19
  role.player.exp = 0
  gainExp(player, 50000)
  // The experience would carry the leader further, but level 20 ends grade 1. The surplus is kept
  // and raises the level as soon as the grade is passed.
  expect(role.player.level).toBe(20)
  test.ask(MsgSrvPlayer.UpgradeReq, null)
  expect(test.told(MsgSrvPlayer.UpgradeRec)).toEqual([{ oldGrade: 1, newGrade: 2 }])
  expect(role.player.level).toBeGreaterThan(20)
  // At level 21 the leader is short of the end of grade 2, so the next request must be refused
  // with a toast.
  role.player.level = 21
  test.ask(MsgSrvPlayer.UpgradeReq, null)
  expect(role.player.grade).toBe(2)
  expect(test.told(MsgSrvNotice.ToastRec)).not.toHaveLength(0)
})

/** Walks the stage to its end, whatever it asks for. */
function finishStage(): number {
  // Takes the newest road message since the last look. If none has come, `stage` is null and the
  // loop below throws, so a settle or a claimed stage must precede each call.
  const [{ stage } = { stage: null }] = test.told(MsgSrvMasterLu.NowDataRec).slice(-1)
  for (const { tid } of stage!.tasks) {
    const goal = goals.get(tid)!
    // Goals on level and grade are read from the leader, not counted, so deeds cannot fulfil them;
    // the player must already meet them.
    if (goal.on !== 'level' && goal.on !== 'leaderGrade') countDeed(test.role, goal.on as 'fight', 100)
  }
  // Lets the features notice the deeds counted above before the prizes are claimed.
  test.settle()
  test.ask(MsgSrvMasterLu.AllPrizeReq, { stageId: stage!.stageId })
  return stage!.stageId
}

it('the road pays each stage once, with prizes left lying, and grants a hallow that fights and strengthens', () => {
  test.settle()
  expect(finishStage()).toBe(5)
  expect(test.role.taskGroups[FuncId.MasterLu]!.claimed).toHaveLength(3)
  expect(finishStage()).toBe(10)
  // Stage 10 was already claimed, so this must bring no third message: the list below holds one
  // entry for stage 5 and one for stage 10.
  test.ask(MsgSrvMasterLu.AllPrizeReq, { stageId: 10 })
  expect(test.told(MsgSrvMasterLu.AllPrizeRec).map(({ hallowsType }) => hallowsType)).toEqual([0, 1])
  expect(test.told(MsgSrvPlayer.HallowUnlockRec)).toHaveLength(1)

  const weak = powerOfLeader(test.role).cp
  // A grade takes four refinings: after times 1, 2 and 3 the fourth leads to grade 2 with times 0,
  // and the fifth counts as its first.
  for (let i = 0; i < 5; i++) test.ask(MsgSrvPlayer.HallowRefiningReq, { type: 1 })
  expect(test.told(MsgSrvPlayer.HallowRefiningRec).map(({ grade, times }) => [grade, times])).toEqual([
    [1, 1], [1, 2], [1, 3], [2, 0], [2, 1],
  ]) // biome-ignore format: one line
  expect(powerOfLeader(test.role).cp).toBeGreaterThan(weak)

  const choice = { type: 1, level: 1, no: 2 }
  // Refused while the leader is still of grade 1; the same choice succeeds after the upgrade
  // below.
  test.ask(MsgSrvPlayer.HallowUnlockSkillReq, choice)
  expect(test.told(MsgSrvPlayer.HallowUnlockSkillRec)).toEqual([])
  test.ask(MsgSrvPlayer.UpgradeReq, null)
  test.ask(MsgSrvPlayer.HallowUnlockSkillReq, choice)
  test.ask(MsgSrvPlayer.HallowChooseSkillReq, { ...choice, no: 3 })
  test.ask(MsgSrvPlayer.HallowUnlockSkillReq, { ...choice, no: 7 })
  // Skill 3 was never unlocked and 7 is refused, so only 2 is there. It is also the chosen one,
  // since unlocking it chose it.
  expect(test.role.hallows[0]!.skills[1]).toMatchObject({ unlockedSkills: [2], chooseSkill: 2 })

  expect(deeds()[0]).toEqual([])
  const [team] = test.role.formations[FuncId.ZhuXian]!.positions
  const wear = (hallowType: number) =>
    test.ask(MsgSrvBattle.PositionUpdateReq, {
      funcPosition: { funcId: FuncId.ZhuXian, positions: [{ ...team!, hallowType }] },
    })
  // The player does not own hallow 2, so the leader still does nothing in the first round.
  wear(2)
  expect(deeds()[0]).toEqual([])
  wear(1)
  expect(deeds()[0]).toEqual([72011100])
})

it('whoever has walked the road to its end wears other clothes, which count', () => {
  const { role } = test
  Object.assign(role.player, { level: 60, grade: 4 })
  role.road.stage = 50
  // Sends the stage set by hand, which `finishStage` needs to find.
  test.settle()
  const { cp } = powerOfLeader(role)
  finishStage()
  expect(test.told(MsgSrvPlayer.BaseDataRec).map(({ data }) => data.leaderSkin)).toEqual([1003 + role.sex])
  expect(powerOfLeader(role).cp).toBeGreaterThan(cp)
})

it('a halo is woken by its emblem, warms the team that carries it, and gives back what its levels cost', () => {
  const { role, player } = test
  test.ask(MsgSrvPlayer.HaloUnlockReq, { type: 1 })
  expect(role.halos).toEqual([])
  give(player, [prop(100063, 1)])
  test.ask(MsgSrvPlayer.HaloUnlockReq, { type: 1 })
  const [team] = role.formations[FuncId.ZhuXian]!.positions
  const plain = powerOfTeam(role, team!)
  // Set directly on the formation, so the comparison shows the halo's effect on the team alone.
  team!.haloType = 1
  const warm = powerOfTeam(role, team!)
  expect(warm).toBeGreaterThan(plain)
  // Counted after waking and before the levels, so it is exactly what the rebirth must restore.
  const gold = countOf(role, ItemType.Wealth, 0)
  for (let i = 0; i < 4; i++) test.ask(MsgSrvPlayer.HaloUpgradeReq, { type: 1 })
  expect(powerOfTeam(role, team!)).toBeGreaterThan(warm)
  expect(deeds()[0]).toEqual([71000101])
  test.ask(MsgSrvPlayer.HaloRebornReq, { type: 1 })
  // Clears older toasts, so the one checked below belongs to the second rebirth, which has nothing
  // left to give back.
  test.told(MsgSrvNotice.ToastRec)
  test.ask(MsgSrvPlayer.HaloRebornReq, { type: 1 })
  expect([role.halos[0]!.level, countOf(role, ItemType.Wealth, 0)]).toEqual([1, gold])
  expect(test.told(MsgSrvNotice.ToastRec)).toEqual([{ contentId: refusals.nothingBack }])
})

it('a smith builds vehicles, raises the best one with the others, and rides it into fights', () => {
  const { role } = test
  // Brings no vehicle at this point: the three found below are all of tid 8001.
  test.ask(MsgSrvPlayer.VehicleForgeReq, { tid: 8201 })
  for (let i = 0; i < 3; i++) test.ask(MsgSrvPlayer.VehicleForgeReq, { tid: 8001 })
  const [first, second, third] = itemsOf(role, ItemType.Vehicle).map(({ uid }) => uid) as [string, string, string]
  // Only the first of a line is new to the collection.
  expect(role.forge).toEqual({ level: 2, exp: 60, wikiLevel: 1, wikiExp: 40 })

  // Gives levels to the vehicle that will be used up, so that their return can be seen.
  test.ask(MsgSrvPlayer.VehicleUpgradeReq, { uid: second })
  const raise = (uidList: string[]) =>
    test.ask(MsgSrvPlayer.VehicleRisingStarReq, {
      uid: first,
      cs: { options: [{ type: ItemType.Vehicle, tid: 8001, uidList }] },
      consume: { items: [] },
    })
  // These three are refused: no vehicle offered, the raised one offered for itself, and one too
  // many. Only a single other vehicle fits.
  raise([])
  raise([first])
  raise([second, third])
  expect(test.told(MsgSrvPlayer.VehicleRisingStarRec)).toEqual([])
  const nuts = countOf(role, ItemType.Prop, propIds.wheelNut)
  raise([second])
  expect(test.told(MsgSrvPlayer.VehicleRisingStarRec)).toEqual([{ data: { uid: first, tid: 8002 } }])
  // The levels of a vehicle that was used up come back.
  expect(countOf(role, ItemType.Prop, propIds.wheelNut)).toBe(nuts + 4)

  expect([teamOf(role).vehicleUid, teamOf(role, FuncId.Integral).vehicleUid]).toEqual([first, first])
  const hits = myFight()
    .rounds[2]!.actions.find(({ actorPid, tid }) => actorPid === 100 && tid === 73000000)!
    .results!.filter(result => result.type === ResultType.HP_CHANGE && result.reason === HPChangeReason.PVP)
  // Needed because `every` is true for an empty list. A hit may differ from 609 only where it
  // brings the target to 0.
  expect(hits.length).toBeGreaterThan(0)
  expect(hits.every(hit => 'val' in hit && (hit.val === -609 || hit.hp === 0))).toBe(true)

  // The repeated uid must count once and the unknown one not at all. The raised vehicle falls back
  // to 8001 and the one it consumed returns, which makes three with the untouched third.
  test.ask(MsgSrvPlayer.VehicleBackReq, { uids: [first, first, 'nobody'] })
  expect(itemsOf(role, ItemType.Vehicle).map(({ tid }) => tid)).toEqual([8001, 8001, 8001])
  for (let i = 0; i < 2; i++) test.ask(MsgSrvPlayer.VehicleUpgradeReq, { uid: third })
  expect(itemsOf(role, ItemType.Vehicle).map(({ level }) => level)).toContain(2)
  const { protoId, sell } = rowOf(TplType.Vehicle, 8001)
  // The price of both vehicles plus what level 2 of the third gives back. All `num` values are
  // added up, so this holds only while these cells name wheel nuts.
  const back = [sell, sell, vehicleLevel(worldTables, protoId, 2)!.splitOrBackGet].flatMap(cell => parseItems(cell))
  const left = countOf(role, ItemType.Prop, propIds.wheelNut)
  test.ask(MsgSrvPlayer.VehicleSplitReq, { uids: [first, third] })
  // What its levels took comes back with what it is worth.
  expect(countOf(role, ItemType.Prop, propIds.wheelNut) - left).toBe(back.reduce((sum, { num }) => sum + num!, 0))
  expect(itemsOf(role, ItemType.Vehicle)).toHaveLength(1)
  const [last] = itemsOf(role, ItemType.Vehicle)
  // The team's vehicle was split, so the one left takes its place.
  expect(teamOf(role).vehicleUid).toBe(last!.uid)

  // What was forged, raised and taken back before teaches the collection nothing new.
  test.ask(MsgSrvPlayer.VehicleSplitReq, { uids: [last!.uid] })
  for (let i = 0; i < 2; i++) test.ask(MsgSrvPlayer.VehicleForgeReq, { tid: 8001 })
  const [again, used] = itemsOf(role, ItemType.Vehicle).map(({ uid }) => uid) as [string, string]
  test.ask(MsgSrvPlayer.VehicleRisingStarReq, {
    uid: again,
    cs: { options: [{ type: ItemType.Vehicle, tid: 8001, uidList: [used] }] },
    consume: { items: [] },
  })
  expect(test.told(MsgSrvPlayer.VehicleRisingStarRec)).toEqual([{ data: { uid: again, tid: 8002 } }])
  // Forging the first 8001 gave 40 and raising it to 8002 gave 10. Doing both again adds nothing.
  expect(role.forge.wikiExp).toBe(50)
})
