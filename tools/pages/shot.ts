import { bundles, type Component, type PrefabLayout } from '#engine'
import { UILayer } from '#game/base/ui/UILayer'
import { Game } from '#game/modules'
import { findManager } from '../managers'
import { enterPlay, type Session } from '../session'
import { startClient } from './client'

const layouts = import.meta.glob(['/assets/res/{prefab,kit}/**/*.tsx', '/tests/browser/*.tsx'])

/** Finds a layout by "task/Task", "kit/samples/Shop", or "kit" for the kit's sheet. */
async function find(name: string): Promise<PrefabLayout<Component>> {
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

/** Windows that a player sees before a role plays. */
const BEFORE_PLAY = ['preload', 'login']

const frames = (count: number): Promise<void> =>
  new Promise(resolve => {
    const step = () => (count-- > 0 ? requestAnimationFrame(step) : resolve())
    step()
  })

/** The role's data has come when the city opens. */
async function enter(session: Session | undefined): Promise<void> {
  if (!session) throw new Error('this window needs a player')
  enterPlay(session)
  while (!Game.play.city.opened) await frames(1)
}

/** Opens a window, or shows a layout that is none; `args` go to the window, or to the view's fields. Layouts need no player. */
async function show(name: string, args: object, session?: Session): Promise<void> {
  await startClient(session?.address ?? location.origin)
  const manager = await findManager(name)
  if (manager) {
    if (!BEFORE_PLAY.includes(name.split('/')[0]!)) await enter(session)
    manager.open(args)
  } else {
    const layout = await find(name)
    const node = layout.create()
    const view = layout.viewOf(node)
    if (view) Object.assign(view, args)
    UILayer.getIns().layer.addChild(node)
  }
  // Pictures load and entrances play before the picture is taken.
  await frames(3)
  await bundles.settled()
  await document.fonts.ready
  await new Promise(resolve => setTimeout(resolve, 500))
  await frames(3)
}

Object.assign(window, { show })
