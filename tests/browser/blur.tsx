/*
 * A plain box as ground and an empty window that opens over it with a blurred background. `turn`
 * is put on the global object, since a script run in the page can reach it only there.
 */
import { Box, Graphics, prefab, use } from '#engine'
import { UIShowType } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

class BlurMan extends SingleUIMan {
  override initUIInfo() {
    this.uiInfo = { prefab: 'sample/Blur', showType: UIShowType.BgBlur }
  }
}

const Ground = prefab(null, () => <Box width={100} height={100} add={[use(Graphics)]} />)

const blank = prefab(UIView, () => <Box width={200} height={200} />)

/** Opens and closes a window on a blurred picture of the screen. */
export function turn(open: boolean): void {
  // The layout has to be known under the path the window asks for before it is opened.
  Game.res.addLayout('prefab/sample/Blur', blank)
  if (open) BlurMan.getIns().open()
  else BlurMan.getIns().close()
}
Object.assign(globalThis, { turn })

export default Ground
