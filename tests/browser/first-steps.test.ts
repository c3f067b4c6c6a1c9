import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { openHouse } from './house'

const saves = mkdtempSync(join(tmpdir(), 'saves-'))
afterAll(() => rmSync(saves, { recursive: true }))
const house = openHouse({ saves })

test('a new player is led from the first picture into the story, loses the server for a while, and comes back', async () => {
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
  await player.closed('guide/Guide')
  await player.putAway('notice/Reward')
  const after = ['小灶', '2', '11248']
  expect(await topBar()).toEqual(after)

  await house.restart(() => player.opened('notice/MsgBox'))
  const { role } = player
  await player.tap('notice/MsgBox', 'yes')
  await expect.poll(() => house.server.world.isOnline(role)).toBe(true)

  await player.page.reload()
  await player.write('login/DevLogin', 'username', '新来的')
  await player.write('login/DevLogin', 'password', '一二三')
  await player.tap('login/Login', 'btnStart')
  await player.opened('city/TopBar')
  expect(await topBar()).toEqual(after)
}, 180000)
