import { EditBox, type KeyEvent, keyboard } from '#engine'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { GMView } from './GMView'
import { shortcuts } from './shortcuts'

/** Runs the server's test commands, and hears the developers' shortcuts. */
export class GMMan extends UIMan<GMView> {
  constructor() {
    super()
    keyboard.on('keyup', this.keyUp, this)
  }

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'gm/GM', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  private keyUp({ key, shift }: KeyEvent): void {
    // Nobody who writes a text means a shortcut, and before a role plays there is nothing to show.
    if (shift && !EditBox.focused && Game.data.player.uid) shortcuts[key]?.()
  }
}
