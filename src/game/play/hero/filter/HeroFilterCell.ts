import { clock } from '#engine'
import { TabCell1 } from '#game/base/ui/comp/TabCell'

const BLINK_MS = 1000

/** One value to filter by. While it is chosen, its two lights fade into each other once a second. */
export class HeroFilterCell extends TabCell1 {
  update(): void {
    const first = this.select && this.selectNode?.getChildByName('select1')
    const second = this.select && this.selectNode?.getChildByName('select2')
    if (!first || !second) return
    const half = BLINK_MS / 2
    const away = Math.abs((clock.now() % BLINK_MS) - half) / half
    first.opacity = 255 * away
    second.opacity = 255 * (1 - away)
  }
}
