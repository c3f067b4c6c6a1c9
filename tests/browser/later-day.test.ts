/*
 * Plays one long day through the page, from login to the next morning, and checks the outcome on
 * the role in the server as well as on labels. The steps build on each other: gifts sent early are
 * counted again after the restart, and gone after the change of day. A temporary folder for saves
 * carries the role from one server to the next.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { furnish } from '../../tools/gm'
import { openHouse } from './house'

/**
 * Made while the module loads, because the options of the house need the path before its server
 * starts. `restart` passes the same options again, so the new server finds the same folder.
 */
const saves = mkdtempSync(join(tmpdir(), 'saves-'))
afterAll(() => rmSync(saves, { recursive: true }))
const house = openHouse({ saves })

test('a day after some weeks: mail, friends, a dungeon, the guild, a restart of the server, tasks, and the next morning', async () => {
  const name = '坊主'
  // This has to wait for the test itself: `house.server` is set in a `beforeAll` hook.
  furnish(house.server, house.server.world.enrol(name).role)
  const player = await house.arrive(name)
  await player.write('login/DevLogin', 'username', name)
  await player.write('login/DevLogin', 'password', name)
  await player.tap('login/Login', 'policy')
  await player.tap('login/Login', 'btnStart')
  await player.tap('store/FirstPay', 'btnClose')

  await player.tap('city/City', 'mail')
  await player.tap('mail/Mail', 'btnGetAll')
  await player.putAway('notice/Reward')
  await player.tap('mail/Mail', 'btnClose')
  await player.tap('city/City', 'friend')
  await player.tap('friends/Friends', 'FriendsView.btnOneKey')
  await player.putAway('notice/Reward')
  // One tap has to reach all friends, so there are as many gifts as friends.
  expect(player.role.gifts.to).toHaveLength(player.role.friends.length)
  await player.tap('friends/Friends', 'btnClose')

  await player.tap('city/BottomBar', 'change')
  await player.tap('city/BottomBar', 'tab1.cells.1')
  await player.tap('dailyCopy/DailyCopy', 'list.cells.0.btnCheckpoint')
  await player.tap('position/PositionSet', 'btnSave')
  await player.fightUntil('battle/win/BattleWin')
  await player.tap('battle/win/BattleWin', 'sure')
  await player.tap('dailyCopy/DailyCopy', 'btnAll')
  await player.tap('notice/MsgBox', 'yes')
  await player.putAway('notice/Reward')
  await player.tap('city/BottomBar', 'change')

  await player.tap('city/BottomBar', 'tab0.cells.4')
  await player.tap('guild/Guild', 'btnBuild')
  await player.opened('guild/GuildBuild')
  // The message has to appear while the server is away. It is answered only after `restart` has
  // brought the server back on its old port.
  await house.restart(() => player.opened('notice/MsgBox'))
  await player.tap('notice/MsgBox', 'yes')
  await player.closed('guild/GuildBuild')

  // What was done before the restart still counts.
  await player.tap('city/City', 'task')
  // Taken after the restart, since `house.restart` puts a new server in place of the old one.
  const { role } = player
  expect(role.gifts.to).toHaveLength(role.friends.length)
  // Both rounds tap cell 0, so after the first reward another finished task has to be on top.
  for (let tasks = 0; tasks < 2; tasks++) {
    await player.tap('task/Task', 'TaskDailyView.list.cells.0.btnGet')
    await player.putAway('notice/Reward')
  }
  // A hidden label reads as null, which `Number` turns into 0, so the check below fails for it
  // too.
  const active = () => player.read('task/Task', 'TaskDailyView.labActive')
  expect(Number(await active())).toBeGreaterThan(0)
  player.days(1)
  await expect.poll(active).toBe('0')
  await player.tap('task/Task', 'btnClose')
  await player.tap('city/City', 'friend')
  expect(role.gifts.to).toEqual([])
}, 360000)
