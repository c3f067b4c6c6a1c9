/*
 * Plays a complete fight in a real browser and compares what the player sees with what the server
 * worked out. The fight is computed here and sent into the page as JSON inside a script, which
 * opens it, moves time on second by second and notes the round labels. The script first opens the
 * fight once if the game is not up yet, because its message listener needs the game and must be
 * registered before the fight that counts.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { fight } from '../../server/battle/fight'
import { fixedTeam, nobody } from '../../server/battle/teams'
import { Studio } from '../../tools/browser'

let studio: Studio

beforeAll(async () => {
  studio = await Studio.open()
}, 120000)
// The question mark covers a browser that failed to open, so that the first error stays the
// visible one.
afterAll(() => studio?.close())

/** As text: the test runner rewrites imports and calls in functions. */
const watch = (play: unknown, speed: number) => `(async () => {
  const { openFight, playOn, Game } = battle
  let ended = 0
  const listener = {}
  Game.play || (await openFight({ play: ${JSON.stringify(play)} }))
  Game.msg.regMsg('battle.battleEnd', listener, () => ended++)
  await openFight({ play: ${JSON.stringify(play)} }, ${speed})
  const rounds = new Set()
  for (let second = 0; second < 200 && !ended; second++) {
    await playOn(1000, 100)
    rounds.add(Game.play.battle.ui.head.labRound.string)
  }
  const standing = [...Game.play.battle.ui.heroDic.values()].filter(({ data }) => !data.dead)
  return { ended, rounds: [...rounds], sides: [...new Set(standing.map(({ data }) => data.team))] }
})()`

test('two teams of six fight to the end before the eyes of the player', async () => {
  const [one, two] = [7, 8].map(id => ({ ...nobody('', fixedTeam(id)), leader: true }))
  const play = fight({ uid: '1', story: { funcId: 1100 }, sides: [one!, two!], seed: 1, now: 0 })
  const broken: string[] = []
  // Collects only log lines that mention an error; the test ends by demanding that there were
  // none.
  const log = (line: string) => void (/error/i.test(line) && broken.push(line))
  const page = await studio.page('tools/pages/battle.html', { scale: 1, log })
  // The page sets `battle` once its scripts have run, and the watching script depends on it.
  await page.waitForFunction(() => 'battle' in window)
  const seen = (await page.evaluate(watch(play, 3))) as { ended: number; rounds: string[]; sides: number[] }
  expect(seen.ended).toBe(1)
  // Labels are read once for each second played, so this proves that the last round was really
  // shown.
  expect(seen.rounds).toContain(`第${play.rounds.length}/${play.roundMax}回合`)
  // Whoever still stands must belong to the winning side, and to no other.
  expect(seen.sides).toEqual([play.winner])
  expect(broken).toEqual([])
}, 180000)
