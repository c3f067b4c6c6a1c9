import { bundles, Component, clock, director, http, input, Node, type PrefabLayout } from '#engine'
import { UILayer } from '#game/base/ui/UILayer'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/modules'
import { findManager } from '../managers'
import { hero, item } from '../owned'
import { sampleFor } from '../samples'
import { enterPlay, type Session } from '../session'
import { startClient } from './client'

const layouts = import.meta.glob(['/assets/res/{prefab,kit}/**/*.tsx', '/tests/browser/*.tsx'])

/** Windows that a player sees before a role plays. */
const BEFORE_PLAY = ['preload', 'login']
const FRAME_MS = 16
/** Milliseconds in which entrances end. */
const ENTRANCE = 2000
/** Some windows leave by themselves before that: they are opened once more, and looked at after this time. */
const GLIMPSE = 500
const CITY_WAIT = 60000

/** Finds a layout by "task/Task", "kit/samples/Shop", or "kit" for the kit's sheet. */
async function findLayout(name: string): Promise<PrefabLayout<Component>> {
  const file = [
    `/assets/res/prefab/${name}.tsx`,
    `/assets/res/${name}.tsx`,
    `/assets/res/${name}/Sheet.tsx`,
    `/${name}.tsx`,
  ].find(f => layouts[f])
  if (!file) throw new Error(`no layout '${name}'`)
  const { default: layout } = (await layouts[file]!()) as { default?: PrefabLayout<Component> }
  if (!layout) throw new Error(`'${name}' exports no layout`)
  return layout
}

// ---- time ------------------------------------------------------------------------------------------

/** How far the client's clock is ahead: waiting is skipped, and drawn is only what is looked at. */
let ahead = 0
/** The time at which it stands still while a picture is drawn, which takes long on a busy machine. */
let stopped: number | null = null
clock.now = () => stopped ?? Date.now() + ahead

function pass(ms: number): void {
  for (const end = ahead + ms; ahead < end; ahead += FRAME_MS) director.tick()
}

/** Lets loads and answers come, and whatever they start, then some time. */
async function settle(after = ENTRANCE): Promise<void> {
  let heard = 0
  hold()
  const { exeMsg } = Game.msg
  Game.msg.exeMsg = message => {
    heard++
    exeMsg.call(Game.msg, message)
  }
  for (let quiet = 0, before = -1; quiet < 3; quiet = heard === before ? quiet + 1 : 0) {
    before = heard
    pass(100)
    await bundles.settled()
    await http.settled()
    await new Promise(resolve => setTimeout(resolve, 20))
  }
  Game.msg.exeMsg = exeMsg
  pass(after)
  await bundles.settled()
}

let draw = director.draw

/** What was drawn last stays: the machine has better things to do. */
function hold(): void {
  director.draw = () => {}
}

async function drawOn(): Promise<void> {
  stopped = clock.now()
  director.draw = draw
  for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame)
  stopped = null
}

// ---- the client ------------------------------------------------------------------------------------

let started: Promise<void> | null = null
let bare: Node | null = null

async function start(address: string): Promise<void> {
  await startClient(address)
  draw = director.draw
}

/** The role's data has come when the city opens. Later windows find the city as the first one did. */
async function enter(session: Session | undefined): Promise<void> {
  if (!session) throw new Error('this window needs a player')
  const { city, topBar, bottomBar } = Game.play
  if (!Game.data.login.roleId) enterPlay(session)
  else for (const man of [city, topBar, bottomBar]) man.open()
  // No time is skipped here: the client would take a busy machine's server for a lost one.
  for (const end = Date.now() + CITY_WAIT; !city.opened; director.tick()) {
    if (Date.now() > end) throw new Error('the city did not open')
    await new Promise(resolve => setTimeout(resolve, FRAME_MS))
  }
  await settle()
}

/** `args`: a script that answers them; it may ask for `hero(tid)` and `item(type, tid)`. */
const evaluate = (args: string): unknown => new Function('hero', 'item', 'Game', `return (${args})`)(hero, item, Game)

/** Opens a window, or shows a layout that is none; `args` go to the window, or to the view's fields. Layouts need no player. */
async function show(name: string, args?: string, session?: Session, after?: number): Promise<void> {
  await (started ??= start(session?.address ?? location.origin))
  bare?.destroy()
  bare = null
  const inPlay = !BEFORE_PLAY.includes(name.split('/')[0]!)
  const { city, topBar, bottomBar } = Game.play
  const kept: object[] = inPlay ? [city, topBar, bottomBar] : []
  for (const man of [...UIMan.doOpenList]) if (!kept.includes(man)) man.close()
  const manager = await findManager(name)
  if (manager) {
    if (inPlay) await enter(session)
    const param = args === undefined ? sampleFor(name) : evaluate(args)
    manager.open(param)
    await settle(after)
    pass(FRAME_MS * 2)
    if (!manager.opened) {
      manager.open(param)
      pass(GLIMPSE)
    }
    if (!manager.opened) throw new Error(`the window '${name}' did not open`)
  } else {
    const layout = await findLayout(name)
    bare = layout.create()
    const view = layout.viewOf(bare)
    if (view && args !== undefined) Object.assign(view, evaluate(args))
    UILayer.getIns().layer.addChild(bare)
    await settle()
  }
  await document.fonts.ready
  await drawOn()
}

/** A control of an open window, the uppermost first: "btnClose", or "list.cells.0". */
function control(path: string): Node {
  for (const { ui } of [...UIMan.doOpenList].reverse()) {
    const found = path.split('.').reduce<unknown>((from, key) => {
      if (from instanceof Map) return from.get(Number(key))
      return (from as Record<string, unknown> | null | undefined)?.[key]
    }, ui)
    const node = found instanceof Component ? found.node : found
    if (node instanceof Node && node.activeInHierarchy) return node
  }
  throw new Error(`no open window shows a control '${path}'`)
}

async function tap(path: string): Promise<void> {
  const { x, y, width, height } = control(path).worldBox()
  const point = { x: x + width / 2, y: y + height / 2 }
  input.down(0, point)
  pass(FRAME_MS)
  input.up(0, point)
  await settle()
  await drawOn()
}

const shot = { show, tap, hold }
export type ShotPage = typeof shot
Object.assign(window, { shot })
