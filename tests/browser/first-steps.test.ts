/*
 * Follows a new player from the login through the guided first steps, then through a restart of
 * the server and a reload of the page. The test goes where the guide points, so its order is that
 * of the guide and the main tasks, and a step left out would stall the next. At the end the name,
 * level and gold must be the same as before the restart.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { openHouse } from './house'

const saves = mkdtempSync(join(tmpdir(), 'saves-'))
// Vitest runs such hooks in reverse order, so one registered before the house opens removes the
// folder after the house has closed.
afterAll(() => rmSync(saves, { recursive: true }))
const house = openHouse({ saves })

test('the first hour: a new player is led from the first picture through a fight, a summons and growth, loses the server for a while, and comes back', async () => {
  // Only arrives at the login, unlike a test that starts in a given window: registering and
  // creating the role belong to what is tested.
  const player = await house.arrive('新来的')
  /** The name, the level and the gold. */
  const topBar = () => Promise.all(['labName', 'labLevel', 'labW0'].map(label => player.read('city/TopBar', label)))

  await player.write('login/DevLogin', 'username', '新来的')
  await player.write('login/DevLogin', 'password', '一二三')
  await player.tap('login/Login', 'policy')
  await player.tap('login/Login', 'btnStart')
  await player.tap('login/CreateRole', 'tabGender.cells.1')
  await player.write('login/CreateRole', 'edit', '小灶')
  await player.tap('login/CreateRole', 'sure')

  // The helper leads to a present, which brings the first level, and on into the first fight.
  await player.tap('guide/Guide', 'nodeTip')
  await player.tap('guide/Guide', 'spot')
  await player.putAway('notice/Reward')
  await player.putAway('master/MasterLevelUp')
  await player.tap('guide/Guide', 'nodeTip')
  // The guide uses the same `spot` for each step, so the next window must be open before the spot
  // is tapped again.
  for (const window of ['zhuxian/ZhuXian', 'position/PositionSet', 'zhuxian/Scenario']) {
    await player.tap('guide/Guide', 'spot')
    await player.opened(window)
  }
  await player.skipTalk()
  await player.fightUntil('battle/win/BattleWin')
  await player.tap('battle/win/BattleWin', 'sure')
  await player.tap('zhuxian/Scenario', 'btnSkip')
  await player.tap('guide/Guide', 'spot')
  await player.opened('city/City')
  await player.tap('guide/Guide', 'spot')
  await player.opened('notice/Reward')
  // The guide has to be gone before the reward is put away, which shows that this part of it has
  // ended.
  await player.closed('guide/Guide')
  await player.putAway('notice/Reward')
  expect(await topBar()).toEqual(['小灶', '2', '11248'])

  /** What the main task asks for is done: the player is in the city and takes the reward. */
  const claim = async () => {
    // Works only from the city; callers must have left other windows first.
    await player.tap('city/City', 'MainTaskView.back')
    await player.putAway('notice/Reward')
  }

  // The second fight, without the helper.
  await player.tap('city/City', 'MainTaskView.back')
  await player.tap('zhuxian/ZhuXian', 'btnBattle')
  await player.tap('position/PositionSet', 'btnSave')
  await player.tap('zhuxian/Scenario', 'btnSkip')
  await player.fightUntil('battle/win/BattleWin')
  await player.tap('battle/win/BattleWin', 'sure')
  await player.putAway('master/MasterLevelUp')
  // The fight ends outside of the city, and the button that leads out also leads back.
  await player.tap('city/BottomBar', 'change')
  await claim()

  // The helper shows how to ask others in, and how to feed them.
  await player.tap('guide/Guide', 'nodeTip')
  await player.tap('guide/Guide', 'spot')
  await player.opened('heroCall/HeroCall')
  await player.tap('guide/Guide', 'spot')
  await player.watchSummons()
  await player.tap('heroCall/CallResult', 'btnConfirm')
  await player.putAway('notice/Reward')
  // This tap follows the guide out of the summons, so that the task can be claimed in the city.
  await player.tap('guide/Guide', 'spot')
  await claim()
  for (const window of ['hero/Hero', 'hero/HeroDevelop']) {
    await player.tap('guide/Guide', 'spot')
    await player.opened(window)
  }
  await player.tap('guide/Guide', 'spot')
  // Asks the server's role for the highest level, whichever hero the guide chose; above 1 means
  // that the feeding arrived.
  await expect.poll(() => Math.max(...player.role.heroes.map(({ level }) => level))).toBeGreaterThan(1)
  await player.tap('hero/HeroDevelop', 'btnClose')
  await player.tap('city/BottomBar', '#d_dating')
  await claim()

  // Two riceballs stand in for what a star costs.
  await player.tap('guide/Guide', 'nodeTip')
  await player.tap('guide/Guide', 'spot')
  // The last one is among the plainest.
  await player.tap('hero/Hero', `HeroBagView.list.cells.${player.role.heroes.length - 1}`)
  await player.tap('hero/HeroDevelop', 'tab.cells.1')
  await player.tap('hero/HeroDevelop', 'starView.heroCostCells.0')
  // Tapped one after the other, as both must be chosen before the "yes" below.
  for (const riceball of [0, 1]) await player.tap('hero/HeroUpStarCost', `list.cells.${riceball}`)
  await player.tap('hero/HeroUpStarCost', 'yes')
  await player.tap('hero/HeroDevelop', 'starView.starUp')
  await player.putAway('hero/HeroUpStarSucc')
  await player.tap('hero/HeroDevelop', 'btnClose')
  await player.tap('city/BottomBar', '#d_dating')
  await claim()
  // Read before the restart, when the last reward is in, to compare with what the reloaded page
  // shows.
  const after = await topBar()

  // The restart is given the wait for the message box, so the loss must have been noticed by the
  // page.
  await house.restart(() => player.opened('notice/MsgBox'))
  // Taken after the restart, so that it belongs to the world that is asked below.
  const { role } = player
  await player.tap('notice/MsgBox', 'yes')
  await expect.poll(() => house.server.world.isOnline(role)).toBe(true)

  // A fresh page holds nothing from before. This login goes straight to the city without creating
  // a role, so the role must come from what the server kept.
  await player.page.reload()
  await player.write('login/DevLogin', 'username', '新来的')
  await player.write('login/DevLogin', 'password', '一二三')
  await player.tap('login/Login', 'btnStart')
  await player.opened('city/TopBar')
  expect(await topBar()).toEqual(after)
}, 360000)
