/*
 * Takes one player through the arena, the race and the tournament on a server with a chosen date.
 * After each touch that starts something, the test waits for the server's role to change and then
 * reads from it what the screen should show. The tournament comes last, because letting two days
 * pass moves the whole server.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'

/** Wednesday, 3 January 2024, at noon in the servers' time zone. */
const start = Date.UTC(2024, 0, 3, 4) - Date.now()
/**
 * The offset is taken once, so the clock begins at that noon and then runs on at its normal pace;
 * a fixed time would stand still.
 */
const house = openHouse({ now: () => start + Date.now() })

test('a fight in the arena, one in the race, a guess, and two days later the tournament has moved on and can be watched', async () => {
  const player = await house.enter('city/City', '坊主', 'level 30', 'item 1 20104 1')
  const { role } = player
  await player.tap('city/BottomBar', 'change')
  await player.tap('city/BottomBar', '#zx_jingji')
  await player.tap('sports/Sports', 'list.cells.0')
  await player.tap('sports/Point', 'rivals.0.btnFight')
  await player.tap('position/PositionSet', 'btnOneKey')
  await player.tap('position/PositionSet', 'btnSave')
  await expect.poll(() => role.arena.fights).toBe(1)
  // The outcome of the fight is not fixed. The server has recorded it by now, since the poll above
  // saw the fight counted, and the record tells which window to expect.
  const result = role.arena.records[0]!.win ? 'sports/PointWin' : 'sports/PointLose'
  await player.fightUntil(result)
  await player.tap(result, 'sure')
  await expect.poll(() => player.read('sports/Point', 'labFights')).toBe('1')
  await player.tap('sports/Point', 'btnClose')

  await player.tap('sports/Sports', 'list.cells.2')
  await player.tap('sports/SportStage/SportStage', 'btnFight')
  await expect.poll(() => role.race.fights).toBe(1)
  // No stars means a lost race, which ends in another window.
  const raced = role.race.stars ? 'battle/win/BattleWin' : 'battle/lose/BattleLose'
  await player.fightUntil(raced)
  await player.tap(raced, 'sure')
  await player.tap('sports/SportStage/SportStage', 'btnClose')

  await player.tap('sports/Sports', 'list.cells.1')
  const page = (index: number) => player.tap('sports/Classic', `tab.cells.${index}`)
  await page(2)
  for (const row of [0, 1, 2]) await player.tap('sports/Classic', `ClassicGuessPage.list.cells.${row}.btnGuess.0`)
  await expect.poll(() => Object.keys(role.classic.guesses).length).toBe(3)
  // The three guesses must have reached the server before this, or the days would pass without
  // them.
  player.days(2)

  const right = () => Object.values(role.classic.guesses).filter(guess => guess.right).length
  await expect.poll(right).toBeGreaterThan(0)
  // One letter for each guess that came true: two right guesses must have brought two letters, and
  // the wrong ones none.
  expect(role.mails.filter(({ title }) => title === '猜中了')).toHaveLength(right())
  await page(1)
  const firstRound = () => player.read('sports/Classic', 'ClassicBracketPage.list.cells.0.labRound')
  await expect.poll(firstRound).toBe('8强赛')
  await player.tap('sports/Classic', 'ClassicBracketPage.tab.cells.1')
  // The same first row is read again, so the change of its label shows that the tab turned the
  // bracket to the earlier round.
  await expect.poll(firstRound).toBe('16强赛')
  await player.tap('sports/Classic', 'ClassicBracketPage.list.cells.0.btnPlay')
  await player.opened('battle/Battle')
}, 180000)
