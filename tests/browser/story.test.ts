/*
 * Leads a new player through the first stage and home again, then into a recorded fight of others.
 * The server's stage and the label on the map are both checked after the win.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'

const house = openHouse()

test('a player goes out from the city, wins a fight, reads its statistics, comes home and watches how others fought', async () => {
  const player = await house.enter('city/City')

  await player.tap('city/BottomBar', 'change')
  await player.tap('zhuxian/ZhuXian', 'btnBattle')
  await player.tap('position/PositionSet', 'btnSave')
  await player.skipTalk()
  await player.fightUntil('battle/win/BattleWin')
  expect(player.role.stage).toBe(1)
  await player.tap('battle/win/BattleWin', 'statistics')
  await player.putAway('battle/stat/BattleStat')
  await player.tap('battle/win/BattleWin', 'sure')
  // One touch is enough here: `skipTalk` has ticked the box that does away with the question.
  await player.tap('zhuxian/Scenario', 'btnSkip')
  await expect.poll(() => player.read('zhuxian/ZhuXian', 'labStage')).toBe('关卡(1-2)')

  await player.tap('city/BottomBar', 'change')
  await player.tap('city/City', 'video')
  await player.tap('video/Video', 'tab.cells.1')
  await player.tap('video/Video', 'list.cells.0.btnPlay')
  const chosen = await player.look('video/Video', view => view.list.datas[0].replayProfile.replayUid as string)
  // The optional chaining gives undefined until the battle has its window and its play, so the
  // poll simply goes on.
  await expect.poll(() => player.page.evaluate(`kvgm_Game.play.battle.ui?.play?.origin.uid`)).toBe(chosen)
}, 180000)
