import { expect, test } from 'vitest'
import { openHouse } from './house'
import { fightUntil, skipTalk, touch } from './player'

const house = openHouse()

test('a player goes out from the city, wins a fight, reads its statistics, comes home and watches it again', async () => {
  const { page, role } = await house.enter('city/City')

  await touch(page, 'city/BottomBar', 'change')
  await touch(page, 'zhuxian/ZhuXian', 'btnBattle')
  await touch(page, 'position/PositionSet', 'btnSave')
  await skipTalk(page)
  await fightUntil(page, 'battle/win/BattleWin')
  expect(role.stage).toBe(1)
  await touch(page, 'battle/win/BattleWin', 'statistics')
  await page.waitForFunction(`client.UIMan.getManByPrefab('battle/stat/BattleStat')?.opened`)
  await page.mouse.click(180, 4)
  await touch(page, 'battle/win/BattleWin', 'sure')
  await touch(page, 'zhuxian/Scenario', 'btnSkip')
  await expect.poll(() => page.evaluate(`kvgm_Game.play.zhuXian.ui.labStage.string`)).toBe('关卡(1-2)')

  await touch(page, 'city/BottomBar', 'change')
  await touch(page, 'city/City', 'video')
  await touch(page, 'video/Video', 'tab.cells.2')
  await touch(page, 'video/Video', 'list.cells.0.btnPlay')
  const [fought] = role.replays.own
  const played = `kvgm_Game.play.battle.ui?.play?.origin.uid`
  await expect.poll(() => page.evaluate(played), { timeout: 20000 }).toBe(fought!.uid)
}, 180000)
