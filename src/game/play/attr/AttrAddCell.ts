import { stopTweens, tween } from '#engine'
import { bodyOf } from '#game/base/ui/comp/entrance'
import { AttrCell } from '#game/base/util/cell/AttrCell'

/** One gain: it slides in, stays for a second and rises away. */
export class AttrAddCell extends AttrCell {
  override typeStr = '{s0}'
  override labStr = '+{s0}'

  override appear(delay: number): void {
    const body = bodyOf(this)
    if (!body) return
    stopTweens(body)
    body.opacity = 0
    body.setPosition(-60, 0)
    tween(body)
      .delay(delay)
      .to(0.15, { opacity: 255, x: 20 })
      .to(0.05, { x: 0 })
      .delay(1)
      .to(0.2, { opacity: 0, y: 40 })
      .start()
  }
}
