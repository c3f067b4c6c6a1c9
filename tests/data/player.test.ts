/*
 * Follows the leader's data from the first server record through levels, grades and VIP, then
 * covers the main story, the task lists and the server clock. Before each test a new state is
 * built and the player is initialised, which already raises messages. Tests that compare messages
 * therefore call heard first or check those initial ones. Bonuses from privileges, manor and
 * windows are replaced by small functions where a test needs them.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { clock } from '#engine'
import type { PlayerData, PlayerRecord } from '#game/base/data/player/PlayerData'
import { MsgCliPlayer, MsgCliTask, MsgCliZhuXian, MsgSrvGuide, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { StorageTool } from '#game/base/util/StorageTool'
import { ZoneDate } from '#game/base/util/ZoneDate'
import { Game } from '#game/Game'
import { MasterLevelUpMan } from '#game/play/master/MasterLevelUpMan'
import { startState } from './state'

let state: ReturnType<typeof startState>
let player: PlayerData
/**
 * Returns what was raised so far and empties the same array, so the next check sees later messages
 * only.
 */
const heard = () => state.raised.splice(0)

beforeEach(() => {
  // Level 1 gives 100 of attribute 2, every later level 10 of attribute 1. The last level has exp
  // -1, as there is nothing to rise to.
  const levels = Array.from({ length: 40 }, (_, i) => ({
    id: i + 1,
    upAttr: i ? '1:10' : '2:100',
    exp: i === 39 ? -1 : i,
  }))
  const vip = { protagonistExpUp: 1.5, coinUp: 1.2, heroExpUp: 1 }
  state = startState({
    [TplType.Attr]: [
      { id: 1, cp: 2 },
      { id: 2, cp: 5 },
      { id: 16, percent: 1, additionTarget: 1 },
    ],
    [TplType.MasterUpGrade]: levels,
    [TplType.MasterGrade]: [
      { id: 1, upAttr: '1:100#16:1000', nextLV: 31, reward: '3:7:1' },
      { id: 2, upAttr: '1:50', nextLV: 40, reward: '3:8:1' },
    ],
    [TplType.VipPrivilege]: [0, 1, 2].map(id => ({ id, ...vip })),
    [TplType.BuyNumToFinction]: [{ id: 1, funId: 1003, freeNum: 1 }],
    [TplType.Global]: [{ id: 120009, param: 2 }],
  })
  player = state.data.player
  // Has to be in place before baseDataInit, which hands the uid to the storage.
  vi.spyOn(StorageTool.instance, 'setUserID').mockImplementation(() => {})
  // A tid of 0 marks a free place, so place 1 is open and honour 6 sits in place 2.
  const pendants = { 1: { tid: 0 }, 2: { tid: 6 } }
  const data = { uid: 'u', level: 30, exp: 5, grade: 1, power: 900, vip: 0, vipPoint: 0, pendants }
  player.baseDataInit({ data: data as unknown as PlayerRecord })
})

describe('the player', () => {
  it('arrives without a level-up, then rises with one', () => {
    const open = vi.spyOn(MasterLevelUpMan.getIns(), 'open').mockImplementation(() => {})
    // These stem from the set-up; init: true lets listeners tell the first arrival from a real
    // change.
    expect(heard()).toEqual([
      [MsgCliPlayer.LevelChange, { init: true }],
      [MsgCliPlayer.BaseDataInit],
      [MsgCliPlayer.CPChange, { init: true }],
      [MsgCliPlayer.VipChange],
      [MsgCliPlayer.VipChange],
    ])
    expect(StorageTool.instance.setUserID).toHaveBeenCalledWith('u')

    player.lvExpChange({ exp: 7, level: 30 })
    // The level is still 30, so only the experience is announced and no window opens.
    expect([player.exp, heard()]).toEqual([7, [[MsgCliPlayer.LevelExpChange]]])
    expect(open).not.toHaveBeenCalled()

    player.lvExpChange({ exp: 0, level: 31 })
    expect(heard()).toEqual([[MsgCliPlayer.LevelChange, { init: false }], [MsgCliPlayer.LevelExpChange]])
    expect(open).toHaveBeenCalledWith(expect.objectContaining({ oldLevel: 30, newLevel: 31, tpl: expect.anything() }))
  })

  it('is raised by percentages in what the levels gave alone', () => {
    // Levels: 29 x 10 = 290, plus a tenth; the grade's 100 stay as they are. Hit points carry no leader power.
    expect(player.masterAttr).toEqual({ 1: 419, 2: 100, 16: 1000 })
    // Attack alone counts: 419 x 2 = 838. The 100 of attribute 2 would have added 500 more.
    expect(player.masterCp).toBe(838)
    heard()
    player.upgrade({ oldGrade: 1, newGrade: 2 })
    const attrDic = [
      { 1: 419, 2: 100, 16: 1000 },
      { 1: 469, 2: 100, 16: 1000 },
    ]
    // The reward is that of the grade just reached. Grade attributes add up, so 419 grows by the
    // new 50 to 469, and both states are sent along.
    expect(heard()).toEqual([[MsgCliPlayer.GradeChange, { grade: [1, 2], attrDic, rewardStr: '3:8:1' }]])
  })

  it('says a change once', () => {
    heard()
    player.upgradeVip({ vipLevel: 2, vipPoint: 0 })
    player.vip = 2
    // 900 is the power the player arrived with; setting an equal value, like setting vip to 2
    // again, raises nothing.
    player.cp = 900
    expect([heard(), player.vipTpl?.id]).toEqual([[[MsgCliPlayer.VipChange]], 2])
  })

  it('knows its honours, levels and notes', () => {
    expect([player.getHonorPos(6), player.isOnHonor(7), player.getHonorCanPos()]).toEqual([2, false, 1])
    // The steps up to a level are summed: 0 + 1 + 2 + 3 = 6. For level 40 the sum is 0 to 38, and
    // the closing -1 is left out.
    expect([player.getTotalExp(4), player.getTotalExp(40)]).toEqual([6, 741])
    expect(player.isMaxLevel()).toBe(false)
    player.lvExpChange({ exp: 0, level: 31 })
    // The cap belongs to the grade: 31 in grade 1, 40 in grade 2, so rising in grade frees the
    // level again.
    expect(player.isMaxLevel()).toBe(true)
    player.grade = 2
    expect(player.isMaxLevel()).toBe(false)
    player.writeNoteBook('seen', 5)
    // The note can be read at once, without waiting for an answer to the request. A name that
    // plain objects inherit, such as constructor, must not pass for a note.
    expect([player.readNoteBook('seen'), player.readNoteBook('constructor')]).toEqual([5, undefined])
    expect(state.sent).toEqual([[MsgSrvPlayer.NoteBookWriteReq, { key: 'seen', value: 5 }]])
  })
})

describe('the main story', () => {
  const record = { combatIdPassed: 101, passRewardGot: [1], playTimes: { freeTimes: { 1: 1 } }, lastHangGotTime: 0 }

  it('says what changed and marks free provisions', async () => {
    const { DotTool } = await import('#game/base/util/tool/DotTool')
    const { DotType } = await import('#game/base/util/def/DotType')
    const { zhuXian, store } = state.data
    heard()
    zhuXian.update(record)
    zhuXian.update({ ...record, playTimes: { freeTimes: { 1: 1 }, buyTimes: { 1: 2, 2: 1 } } })
    // The stage is the same in both updates and is announced once, while the other two messages
    // follow each update.
    expect(heard().map(([id]) => id)).toEqual([
      MsgCliZhuXian.IDChange,
      ...Array(2).fill([MsgCliZhuXian.PassRewardStatusChange, MsgCliZhuXian.QuickFightTimesChange]).flat(),
    ])
    // One free and three bought runs make 4.
    expect([zhuXian.getTotalTimes(), zhuXian.isPassRewardGot(1), zhuXian.isPassRewardGot(2)]).toEqual([4, true, false])
    // The single free run has been used, so nothing is marked.
    expect(DotTool.isShow(DotType.ZhuxianFast)).toBe(false)
    store.privilegeData.getState = id => (id === 3 ? 1 : 0)
    // The extra run from privilege 3 shows only after this call works the mark out again.
    zhuXian.checkFastDot()
    expect(DotTool.isShow(DotType.ZhuxianFast)).toBe(true)
  })

  it('adds what VIP and manor give to idle rewards', () => {
    const { zhuXian, manorData } = state.data
    // Shares are in ten-thousandths: the VIP factor 1.2 for coins becomes 12000.
    expect(zhuXian.getHangBonus()).toEqual({ 0: 12000, 3: 15000, 4: 10000 })
    manorData.getAllBonusByIdToList = () => [{ id: 0, bonus: 500 }]
    // The manor's 500 is added to the VIP share; multiplied in, it would give 12600.
    expect(zhuXian.getHangBonus()).toEqual({ 0: 12500, 3: 15000, 4: 10000 })
  })
})

describe('tasks', () => {
  const item = (tid: number, done: boolean, rewardGot = false) => ({ tid, value: 1, done, rewardGot })

  it('move between under way and done', () => {
    const { task } = state.data
    // With no task data yet the update is dropped, and reading gives an empty but enabled group.
    task.updateItem(5, [item(1, true)])
    expect(task.getTaskDataByFuncId(5)).toEqual({ funcId: 5, enabled: true, ingList: [], doneList: [] })

    task.taskData = { groupList: [], funcGuide: { guideIdList: [9] } }
    heard()
    task.updateItem(5, [item(1, false), item(2, true)])
    expect(heard()).toEqual([[MsgCliTask.TaskChange, { funcId: 5, changes: [item(1, false), item(2, true)] }]])
    // Both items swap lists, so an item can also go back from done to under way.
    task.updateItem(5, [item(1, true), item(2, false)])
    expect(task.getTaskDataByFuncId(5)).toMatchObject({ ingList: [{ tid: 2 }], doneList: [{ tid: 1 }] })
    // Item 1 is done but unclaimed: checkComplete asks for the first, isCompleted for the claimed
    // reward.
    expect([task.checkComplete(5, 1), task.isCompleted(5, 1), task.checkComplete(5, 2)]).toEqual([true, false, false])

    task.updateGroup({ ...task.createFuncIdTask(5), doneList: [item(1, true, true)] })
    // A group update replaces the lists as a whole, so item 2, absent from it, is gone.
    expect([task.isCompleted(5, 1), task.getTaskItem(5, 2)]).toEqual([true, undefined])

    // Guide 8 is not in the player's guide list, so no request leaves; 9 is and does.
    task.compeletGuid(8)
    task.compeletGuid(9)
    expect(state.sent).toEqual([[MsgSrvGuide.CompleteReq, { tid: 9 }]])
  })

  it('lead with what can be claimed', () => {
    const entries = [
      { data: item(1, true, true), tpl: { id: 1 } },
      { data: item(2, false), tpl: { id: 2, sort: 2 } },
      { data: null, tpl: { id: 7, sort: 1 } },
      { data: null, tpl: { id: 6, sort: 3 } },
      { data: item(4, true), tpl: { id: 5 } },
      { data: item(4, true), tpl: { id: 4 } },
    ]
    // Claimable tasks lead, ordered by template id on a tie, and claimed ones close the list.
    // Entries without data stand between them, like unfinished ones.
    expect(entries.sort(Game.data.task.sortFun).map(({ tpl }) => tpl.id)).toEqual([4, 5, 2, 6, 7, 1])
  })
})

describe('the server clock', () => {
  // The fixed offset matches the zone set below, so the results do not depend on the machine's own
  // zone.
  const at = (text: string) => Date.parse(`${text}+08:00`)

  it('counts days from the midnight of the opening day, as stamps arrive', () => {
    // The local clock stands still, so each assigned stamp is read back unchanged until the mock
    // moves.
    const now = vi.spyOn(clock, 'now').mockReturnValue(1000)
    ZoneDate.serverZoneStr = '8'
    const { server } = state.data
    server.openTime = at('2024-01-01T15:00')
    server.mergeTime = 0
    expect(server.openTimeZero).toBe(at('2024-01-01T00:00'))
    const dayAt = (text: string) => {
      server.nowTime = at(text)
      return server.openDay
    }
    // Part days are rounded up from midnight: exactly 24 hours still give day 1, one millisecond
    // more gives day 2.
    expect(['2024-01-01T23:59:59.999', '2024-01-02T00:00', '2024-01-02T00:00:00.001'].map(dayAt)).toEqual([1, 1, 2])

    now.mockReturnValue(1000 + 5 * 86400000)
    // The time runs on from the last stamp with the local clock, but the day number is renewed
    // only when a stamp is assigned, so it stays 2.
    expect([server.nowTime, server.openDay]).toEqual([at('2024-01-07T00:00:00.001'), 2])
    expect([server.isMerge(), server.mergeDay]).toEqual([false, 0])
    server.mergeTime = at('2024-01-02T10:00')
    server.nowTime = at('2024-01-03T10:00')
    // The merge day is also counted from midnight: 34 hours after it make day 2, although just 24
    // have passed since the merge itself.
    expect([server.isMerge(), server.mergeDay, server.openDay]).toEqual([true, 2, 3])
  })
})
