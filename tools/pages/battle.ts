import { bundles, clock, director } from '#engine'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/modules'
import { VideoType } from '#game/play/battle/BattleDef'
import type { BattleOpenArgs } from '#game/play/battle/BattleView'
import { startClient } from './client'

let now = clock.now()
let started: Promise<void> | null = null

/** Waits until the graphics card is done, so that its work isn't counted as script. */
function settle(): void {
  const gl = document.querySelector('canvas')!.getContext('webgl2')!
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4))
}

/** Opens a fight on a clock that only `playOn` moves, at a speed of 1, 2 or 3. */
async function openFight(args: Partial<BattleOpenArgs> & Pick<BattleOpenArgs, 'play'>, speed = 1): Promise<void> {
  await (started ??= startClient(''))
  clock.now = () => now
  Game.data.battle.playRate = speed
  Game.play.battle.updatePlayRate()
  Game.play.battle.open({
    funcId: FuncId.BattleTest,
    videoType: VideoType.Replay,
    endClose: false,
    skip: true,
    ...args,
  })
  await bundles.settled()
}

/** Runs frames for some time, and answers the milliseconds of script that each took. */
async function playOn(ms: number, frameMs = 1000 / 60): Promise<number[]> {
  const times: number[] = []
  for (const end = now + ms; now < end; ) {
    now += frameMs
    const start = performance.now()
    director.tick()
    times.push(performance.now() - start)
    settle()
    await bundles.settled()
  }
  return times
}

/** Milliseconds that a fight takes to be read, skipped to its last round, and drawn. */
async function skipToEnd(play: BattleOpenArgs['play']): Promise<number> {
  await openFight({ play })
  const start = performance.now()
  const view = Game.play.battle.ui!
  view.play!.parse(play)
  view.gotoRound(play.rounds.length - 1)
  director.tick()
  return performance.now() - start
}

const battle = { openFight, playOn, skipToEnd, Game }
export type BattlePage = typeof battle
Object.assign(window, { battle })
