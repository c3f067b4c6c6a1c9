import { expect, test } from 'vitest'
import type { Role } from '../../server/feature'
import { openHouse } from './house'

const house = openHouse()
const strengthen = (role: Role) => {
  for (const hero of role.heroes) Object.assign(hero, { level: 60, grade: 3 })
}

test('a player passes a floor of the larder temple, then lets a team climb alone, which is paid once for each floor', async () => {
  const player = await house.enter('wild/Wild', '小满', 'level 60', 'stage 30', strengthen)
  const { role } = player
  const tokens = () => role.items.find(({ type, tid }) => type === 0 && tid === 13)?.num ?? 0
  const passed = () => role.larder.towers[1]!.passedFloor
  await player.tap('wild/Wild', 'list.cells.0')
  await player.tap('wild/larder/WildLarder', 'list.cells.0.btnChallenge')
  await player.tap('position/PositionSet', 'btnSave')
  await player.fightUntil('battle/win/BattleWin')
  expect([passed(), tokens()]).toEqual([1, 11])
  await player.tap('battle/win/BattleWin', 'sure')
  await player.putAway('wild/larder/LarderNoviceTips')

  role.larder.towers[1]!.passedFloor = 3
  await player.page.close()
  const back = await house.enter('wild/larder/WildLarder', '小满')
  await back.tap('wild/larder/WildLarder', 'btnAuto')
  await back.tap('position/PositionSet', 'btnSave')
  await back.tap('wild/larder/WildLarder', 'btnAutoing')
  await expect
    .poll(() => back.read('wild/larder/LarderAutoing', 'labPassed'), { timeout: 60000 })
    .toBe('已通过层数:1层')
  await back.page.close()
  await expect.poll(() => house.server.world.isOnline(role)).toBe(false)
  const floor = passed()
  await new Promise(resolve => setTimeout(resolve, 11000))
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
  await player.fightUntil('wild/trial/TrialBuffChange')
  await player.tap('wild/trial/TrialBuffChange', 'slots.2.change')
  await player.closed('wild/trial/TrialBuffChange')
  expect(await player.read('wild/trial/TrialFighting', 'remaining')).toBe('0')
  await player.fightUntil('battle/win/BattleWin')
  expect(player.role.trials.one.roundPass).toBe(1)
  await player.tap('battle/win/BattleWin', 'return')
  await expect.poll(() => player.read('wild/trial/Trial', 'TrialOneView.num')).toBe('第2场0波')
}, 240000)
