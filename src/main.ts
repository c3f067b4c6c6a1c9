import './launcher/kvcfg'
import './launcher/kvsdk'
import { type Bundle, bundles, Prefab } from '#engine'
import { startBrowser } from '#engine/browser'
import { runMainScene } from './launcher/mainScene'

/** Layouts with all that they show. */
function fetchWindows(bundle: Bundle, paths: readonly string[]): void {
  for (const path of paths)
    bundle.load(path, Prefab, (_error, prefab) => {
      const needs = prefab?.needs().filter(need => need.bundle === bundle.name) ?? []
      bundle.preload(needs.map(need => need.path))
    })
}

bundles.code.set('game', () => import('#game/modules'))
// They come while the drawing starts; the launcher and the first windows then find them there.
bundles.load('resources', (_error, bundle) => bundle && fetchWindows(bundle, ['prefab/Boot']))
bundles.load('game', () => {})
bundles.load('res', (_error, bundle) => {
  if (!bundle) return
  bundle.preload(['prefab/preload/Preload', `template/lang_${kvcfg.lang}`, 'template/templates', 'img/base/atlas'])
  bundle.preload(['font/NotoSansCJKsc-Medium', 'font/NotoSerifCJKsc-Bold'])
  fetchWindows(bundle, ['prefab/login/Login'])
})
bundles.load('res1', () => {})
await startBrowser(document.getElementById('game')!)
runMainScene({ boot: true, shown: () => document.getElementById('welcome')?.remove() })
