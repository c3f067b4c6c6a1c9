import './launcher/kvcfg'
import './launcher/kvsdk'
import { bundles, Prefab } from '#engine'
import { startBrowser } from '#engine/browser'
import { runMainScene } from './launcher/mainScene'

declare global {
  /** The page's own: says why the game doesn't start, by default that it didn't load. */
  function stuck(...lines: string[]): void
}

/** Loads a layout with what it shows, so that whoever opens it finds all of it there. */
function fetchLayout(name: string, path: string, done = () => {}): void {
  bundles.load(name, (_error, bundle) =>
    bundle?.load(path, Prefab, (_error, prefab) => {
      const own = prefab?.needs().filter(need => need.bundle === name) ?? []
      bundle.preload(
        own.map(need => need.path),
        done,
      )
    }),
  )
}

/** What the first windows of the game wait for, in the order in which they open. */
function fetchBeginning(): void {
  fetchLayout('res', 'prefab/preload/Preload')
  bundles.load('res', (_error, res) => {
    res?.preload([`template/lang_${kvcfg.lang}`, 'template/templates', 'img/base/atlas'])
    res?.preload(['font/NotoSansCJKsc-Medium', 'font/NotoSerifCJKsc-Bold'])
  })
  for (const window of ['login/Login', 'login/DevLogin']) fetchLayout('res', `prefab/${window}`)
}

bundles.code.set('game', () => import('#game/modules'))
// All this comes while the drawing starts. The page shows the launcher's screen before that is there.
fetchLayout('resources', 'prefab/Boot')
fetchBeginning()
for (const name of ['game', 'res', 'res1']) bundles.load(name, () => {})
try {
  await startBrowser(document.getElementById('game')!)
  runMainScene({
    boot: true,
    shown: () => document.getElementById('welcome')?.remove(),
    failed: () => stuck(),
  })
} catch (error) {
  console.warn('no drawing', error)
  stuck('游戏画面需要 WebGL', '请换用新版浏览器，或开启硬件加速')
}
