/*
 * Plays through an evening's activities by touch in one long test, with a role that is prepared
 * before entering. Taps go through the browser, while the outcome is mostly checked on the
 * server's role. The parts build on one another: goods pay for later steps, and the fight comes
 * last.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'

const house = openHouse()

test('an evening in the kitchen: summon, feed, dress, buy, talk, line up, fight and collect, all by touch', async () => {
  // One command for each job, from "item 2 111 1" to "item 2 161 1".
  const gear = [1, 2, 3, 4, 5, 6].map(job => `item 2 1${job}1 1`)
  const goods = ['item 0 0 90000', 'item 0 4 90000', 'item 3 100010 10', ...gear]
  const player = await house.enter('city/City', '坊主', 'stage 4', ...goods, role => (role.idleSince -= 120000))
  const { role } = player
  // Noted as a number now, because the list on the role grows with the summons.
  const heroes = role.heroes.length

  await player.tap('city/City', 'zhaohuan')
  await player.tap('heroCall/HeroCall', '#call_ten')
  await player.watchSummons()
  await player.tap('heroCall/CallResult', 'btnConfirm')
  await player.putAway('notice/Reward')
  expect(role.heroes.length).toBeGreaterThanOrEqual(heroes + 10)
  await player.tap('heroCall/HeroCall', '#call_back')

  await player.tap('city/BottomBar', '#zjm_shiling')
  await player.tap('hero/Hero', '#yx_diyige')
  // Searches anew at each call, as levels change; among equals the first one stays.
  const best = () => role.heroes.reduce((a, b) => (b.level > a.level ? b : a))
  // One tap is expected to bring five levels. Waiting for 6 before tapping again keeps the two
  // requests apart.
  for (const level of [6, 11]) {
    await player.tap('hero/HeroDevelop', 'levelView.lvUp')
    await expect.poll(() => best().level).toBe(level)
  }
  await player.tap('hero/HeroDevelop', 'levelView.onAll')
  // Without equipment the map may be absent, which counts as 0 until the server has put the piece
  // on.
  await expect.poll(() => Object.keys(best().equipsOn?.equipMap ?? {}).length).toBe(1)
  await player.tap('hero/HeroDevelop', 'btnClose')

  await player.tap('city/BottomBar', '#d_dating')
  await player.tap('city/City', 'shop')
  await player.tap('shop/Shop', 'pages.0.list.cells.0.goumai')
  await player.tap('shop/goumai', 'goumaicg')
  await player.putAway('notice/Reward')
  await player.tap('shop/Shop', 'btnClose')

  await player.tap('city/City', 'chat')
  await player.write('chat/Chat', 'input.inputFrame', '今晚吃什么？')
  await player.tap('chat/Chat', 'btnSend')
  await player.tap('chat/Chat', 'btnClose')

  await player.tap('city/BottomBar', 'change')
  await player.tap('zhuxian/ZhuXian', 'btnGetRwd')
  await expect.poll(() => role.deeds.idleReward).toBe(1)
  await player.putAway('zhuxian/ZhuXianHangRwd')
  await player.tap('zhuxian/ZhuXian', 'btnBattle')
  await player.tap('position/PositionSet', 'btnOneKey')
  await player.tap('position/PositionSet', 'btnSave')
  await player.fightUntil('battle/win/BattleWin')
  // The role entered at stage 4, so one win makes it 5.
  expect(role.stage).toBe(5)
}, 180000)
