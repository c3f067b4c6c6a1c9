/*
 * Plays the modes outside the city, each from the list in the wild to its result, and compares the
 * windows with the server's role. The players enter with level and stage already raised, and in
 * three of the tests with stronger heroes as well. The first test also leaves and comes back, to
 * see what a climb does while nobody is there.
 */
import { expect, test } from 'vitest'
import type { Role } from '../../server/feature'
import { openHouse } from './house'

const house = openHouse()
/**
 * Changes the heroes in place on the server's role while the player enters, so no fight begins
 * before it.
 */
const strengthen = (role: Role) => {
  for (const hero of role.heroes) Object.assign(hero, { level: 60, grade: 3 })
}

test('a player passes a floor of the larder temple, then lets a team climb alone, which is paid once for each floor', async () => {
  const player = await house.enter('wild/Wild', '小满', 'level 60', 'stage 30', strengthen)
  const { role } = player
  // A role without this item has no entry for it, which counts as 0.
  const tokens = () => role.items.find(({ type, tid }) => type === 0 && tid === 13)?.num ?? 0
  const passed = () => role.larder.towers[1]!.passedFloor
  await player.tap('wild/Wild', 'list.cells.0')
  await player.tap('wild/larder/WildLarder', 'list.cells.0.btnChallenge')
  await player.tap('position/PositionSet', 'btnSave')
  await player.fightUntil('battle/win/BattleWin')
  // The first floor has paid 11; the sum at the end starts from these.
  expect([passed(), tokens()]).toEqual([1, 11])
  await player.tap('battle/win/BattleWin', 'sure')
  await player.putAway('wild/larder/LarderNoviceTips')

  // Set by hand, so floors 2 and 3 pay nothing and the team goes on with floor 4.
  role.larder.towers[1]!.passedFloor = 3
  await player.page.close()
  // The same name leads back to the same role, so `role`, `passed` and `tokens` still hold.
  const back = await house.enter('wild/larder/WildLarder', '小满')
  await back.tap('wild/larder/WildLarder', 'btnAuto')
  await back.tap('position/PositionSet', 'btnSave')
  await back.tap('wild/larder/WildLarder', 'btnAutoing')
  await expect
    .poll(() => back.read('wild/larder/LarderAutoing', 'labPassed'), { timeout: 60000 })
    .toBe('已通过层数:1层')
  await back.page.close()
  // The floor may be read only after the server has noticed the departure; until then the team
  // could still climb.
  await expect.poll(() => house.server.world.isOnline(role)).toBe(false)
  const floor = passed()
  await new Promise(resolve => setTimeout(resolve, 11000))
  // Floor 4 pays 14 and each further one 1 more. If the team left at floor 5, the length is 2 and
  // the sum 11 + 14 + 15 = 40. The wait before this must have added neither floors nor tokens.
  const paid = Array.from({ length: floor - 3 }, (_, index) => 14 + index).reduce((sum, reward) => sum + reward, 11)
  expect([passed(), tokens()]).toEqual([floor, paid])
}, 240000)

test('a hero passes a trial of two waves with a choice between them', async () => {
  const player = await house.enter('wild/Wild', '阿豆', 'level 60', 'stage 30', strengthen)
  await player.tap('wild/Wild', 'list.cells.2')
  await player.tap('wild/trial/Trial', 'TrialOneView.list.cells.0.btnChallenge')
  await player.tap('position/PositionSet', 'btnSave')
  await player.tap('wild/trial/TrialBuffChange', 'slots.0.change')
  await player.opened('battle/Battle')
  // The choice window opens a second time between the waves, which is how the end of the first
  // wave is noticed.
  await player.fightUntil('wild/trial/TrialBuffChange')
  await player.tap('wild/trial/TrialBuffChange', 'slots.2.change')
  // The old window has to be gone before the count of remaining waves is read.
  await player.closed('wild/trial/TrialBuffChange')
  expect(await player.read('wild/trial/TrialFighting', 'remaining')).toBe('0')
  await player.fightUntil('battle/win/BattleWin')
  expect(player.role.trials.one.roundPass).toBe(1)
  await player.tap('battle/win/BattleWin', 'return')
  // One round is passed, so the screen stands at the second with none of its waves done.
  await expect.poll(() => player.read('wild/trial/Trial', 'TrialOneView.num')).toBe('第2场0波')
}, 240000)

test('a player goes out by touch and wins a checkpoint of the journey after scents', async () => {
  const player = await house.enter('city/City', '坊主', 'level 60', 'stage 30', strengthen)
  await player.tap('city/BottomBar', 'change')
  await player.tap('city/BottomBar', '#zx_yewai')
  await player.tap('wild/Wild', 'list.cells.1')
  await player.tap('wild/findSweetMap/FindSweetMap', 'FsmCheckpointView.cells.0')
  await player.tap('wild/findSweetMap/FsmCheckpointTip', 'btnChallenge')
  await player.tap('position/PositionSet', 'btnSave')
  await player.fightUntil('battle/win/FindSweetMapWin')
  // The chapter's record must hold the first checkpoint and no other.
  expect(Object.keys(player.role.sweetMap.chapterMap[1]!.levelMap)).toEqual(['1'])
}, 180000)

test('a player fights the world boss: overlay, result, rank list and reward name the same damage', async () => {
  const player = await house.enter('wild/Wild', '阿福', 'level 60', 'stage 30')
  await player.tap('wild/Wild', 'list.cells.4')
  await player.tap('wild/worldBoss/WorldBoss', 'btnFight')
  await player.tap('position/PositionSet', 'btnSave')
  await player.opened('wild/worldBoss/WorldBossSpecial')
  await player.fightUntil('wild/worldBoss/WorldBossResult')
  const damage = player.role.worldBoss.best
  expect(damage).toBeGreaterThan(0)
  // The number is compared here as a number; the labels below are compared with each other as
  // text, so their format does not matter.
  expect(await player.page.evaluate('kvgm_Game.play.worldBossSpecial.damage')).toBe(damage)
  const told = await player.read('wild/worldBoss/WorldBossResult', 'labDamage')
  const boxes = await player.read('wild/worldBoss/WorldBossResult', 'labBoxes')
  await player.tap('wild/worldBoss/WorldBossResult', 'return')
  await expect.poll(() => player.read('wild/worldBoss/WorldBoss', 'labBest')).toBe(told)
  // The two windows write the boxes differently: '3/10' in one is cut at the slash and becomes
  // 'x3', as the other has it.
  expect(`x${(await player.read('wild/worldBoss/WorldBoss', 'labBoxes'))!.split('/')[0]}`).toBe(boxes)
  await player.tap('wild/worldBoss/WorldBoss', 'btnRank')
  await expect.poll(() => player.read('wild/worldBoss/WorldBossRank', 'labValue')).toBe(told)
}, 180000)
