/*
 * Times a fight in a browser page: the median frame while it plays, and the jump to its end. The
 * fight itself is computed here by the server's code and handed to the page as data. Both numbers
 * come from one measurement, whose promise is kept in `measured`, so asking for the second opens
 * no other browser.
 */
import type { BattleRecord } from '#game/play/battle/record'
import { fight } from '../../server/battle/fight'
import { fixedTeam, nobody } from '../../server/battle/teams'
import { Studio } from '../browser'
import type { BattlePage } from '../pages/battle'

declare const battle: BattlePage

/** Two teams of six. */
function record(): BattleRecord {
  const [one, two] = [7, 8].map(id => ({ ...nobody('', fixedTeam(id)), leader: true }))
  return fight({ uid: '1', story: { funcId: 1100 }, sides: [one!, two!], seed: 1, now: 0 })
}

let measured: Promise<{ frame: number; skip: number }> | null = null

async function measure(): Promise<{ frame: number; skip: number }> {
  const studio = await Studio.open()
  try {
    const page = await studio.page('tools/pages/battle.html', { scale: 1, log: () => {} })
    await page.waitForFunction(() => 'battle' in window)
    const play = record()
    const times = await page.evaluate(async play => {
      await battle.openFight({ play })
      return battle.playOn(30_000)
    }, play)
    // Repeats the fight's own rounds in turn until there are 100: of a fight with 8 rounds, index
    // 8 is the first round again.
    const rounds = Array.from({ length: 100 }, (_, index) => play.rounds[index % play.rounds.length]!)
    const skip = await page.evaluate(play => battle.skipToEnd(play), { ...play, rounds, roundMax: 100 })
    return { frame: times.sort((a, b) => a - b)[times.length >> 1]!, skip }
  } finally {
    await studio.close()
  }
}

/** `frame`: script of a frame while a fight plays, the median; `skip`: opening a fight of 100 rounds at its last one. */
export async function benchBattle(what: 'frame' | 'skip'): Promise<number> {
  measured ??= measure()
  return (await measured)[what]
}
