import './launcher/kvcfg'
import './launcher/kvsdk'
import { bundles } from '#engine'
import { startBrowser } from '#engine/browser'
import { runMainScene } from './launcher/mainScene'

bundles.code.set('game', () => import('#game/modules'))
// They come while the drawing starts; the launcher then finds them there.
bundles.load('resources', (_error, bundle) => bundle?.preload(['prefab/Boot']))
bundles.load('res', (_error, bundle) => bundle?.preload(['prefab/preload/Preload']))
for (const name of ['game', 'res1']) bundles.load(name, () => {})
await startBrowser(document.getElementById('game')!)
runMainScene({ boot: true })
