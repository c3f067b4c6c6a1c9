import {
  bundles,
  type Component,
  director,
  input,
  live,
  type Node,
  type Point,
  type PrefabLayout,
  tweenCount,
} from '#engine'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/modules'
import { scheduledCount } from '../../src/engine/core/schedule'
import { runMainScene } from '../../src/launcher/mainScene'
import { frame, newScene } from '../engine/stage'

/** The client's services and main scene, without a server and without a login. */
export async function startGame(): Promise<void> {
  globalThis.kvcfg = {
    debug: false,
    loginType: 2,
    lang: 'cn',
    loginUrl: '',
    srvListUrl: '',
    gameSrvUrl: '',
    announceUrl: '',
    errorReportUrl: '',
    httpVideoUrl: '',
  }
  newScene()
  runMainScene()
  for (const name of ['res', 'res1']) bundles.load(name, () => {})
  await bundles.settled()
  Game.init()
  // Tests touch faster than fingers do; those about second touches install the gate again.
  input.gate = null
  // What is tested or shown opens alone, without the road through the login.
  Game.play.preload.close()
}

export function addWindow<V extends Component>(path: string, layout: PrefabLayout<V>): void {
  Game.res.addLayout(`prefab/${path}`, layout)
}

/** Runs frames for some time of the client's clock. */
export function pass(ms: number, step = 16): void {
  for (let left = ms; left > 0; left -= step) frame(Math.min(step, left))
}

/** Lets loads end, and those that they start. */
export async function loaded(): Promise<void> {
  for (let round = 0; round < 3; round++) {
    await bundles.settled()
    frame()
  }
}

function middle(node: Node): Point {
  const { x, y, width, height } = node.worldBox()
  return { x: x + width / 2, y: y + height / 2 }
}

export function press(node: Node): void {
  input.down(0, middle(node))
}

export function release(node: Node): void {
  input.up(0, middle(node))
}

export function tap(node: Node): void {
  press(node)
  release(node)
}

/** Everything that a window could leave behind. */
export function counts() {
  let listeners = 0
  director.scene.walk(node => {
    listeners += node.listeners.size
  })
  let handlers = 0
  for (const list of Game.msg['msgHandlers'].values()) handlers += list.length
  const timers = TimerTool['times'].handlers.length + TimerTool['frames'].handlers.length
  let references = 0
  for (const bundle of [Game.res, Game.res1])
    for (const asset of bundle['assets'].values()) references += asset.refCount
  const [schedules, tweens] = [scheduledCount(), tweenCount()]
  return { nodes: live.nodes, assets: live.assets, references, listeners, handlers, timers, schedules, tweens }
}

export { frame, Game }
