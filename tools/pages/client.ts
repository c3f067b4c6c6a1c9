import { BytesAsset, bundles, loadWholeFonts } from '#engine'
import { startBrowser } from '#engine/browser'
import { Game } from '#game/modules'
import { runMainScene } from '../../src/launcher/mainScene'
import { localConfig } from '../session'

const openBundle = (name: string) => new Promise<void>(resolve => bundles.load(name, () => resolve()))

/** The client with its tables and fonts, before any window; it would play against the server at that address. */
export async function startClient(address: string): Promise<void> {
  globalThis.kvcfg = localConfig(address)
  await Promise.all([startBrowser(), openBundle('res'), openBundle('res1')])
  runMainScene()
  Game.init()
  // What is tested or shown opens alone, without the road through the login.
  Game.play.preload.close()
  for (const file of ['template/lang_cn', 'template/templates'])
    Game.res.load(file, BytesAsset, (_error, asset) => asset && Game.tpl.parse(asset.bytes))
  Game.res.loadDir('font', () => {})
  await Promise.all([loadWholeFonts(), bundles.settled()])
}
