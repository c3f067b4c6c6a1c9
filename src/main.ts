import './launcher/kvcfg'
import './launcher/kvsdk'
import { bundles } from '#engine'
import { startBrowser } from '#engine/browser'
import { runMainScene } from './launcher/mainScene'

bundles.code.set('game', () => import('#game/modules'))
await startBrowser()
runMainScene({ boot: true })
