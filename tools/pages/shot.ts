import { bundles, type Component, director, Node, type PrefabLayout } from '#engine'
import { startBrowser } from '#engine/browser'
import { Game } from '#game/Game'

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

const openBundle = (name: string) => new Promise<void>(resolve => bundles.load(name, () => resolve()))
const frames = (count: number): Promise<void> =>
  new Promise(resolve => {
    const step = () => (count-- > 0 ? requestAnimationFrame(step) : resolve())
    step()
  })

/** Shows one layout alone on the screen; `args` go to its view's fields. */
async function show(name: string, args: object): Promise<void> {
  await Promise.all([startBrowser(), openBundle('res'), openBundle('res1')])
  Game.res = bundles.get('res')!
  Game.res1 = bundles.get('res1')!
  const { scene } = director
  const canvas = new Node('Canvas')
  canvas.setSize(scene.width, scene.height)
  canvas.setPosition(scene.width / 2, scene.height / 2)
  scene.addChild(canvas)
  const layout = await find(name)
  const node = layout.create()
  const view = layout.viewOf(node)
  if (view) Object.assign(view, args)
  canvas.addChild(node)
  // Pictures load and entrances play before the picture is taken.
  await frames(3)
  await bundles.settled()
  await document.fonts.ready
  await new Promise(resolve => setTimeout(resolve, 500))
  await frames(3)
}

Object.assign(window, { show })
