import type { TouchEvent } from '#engine'
import { RichTextHandler } from '#game/base/ui/comp/RichTextClick'
import { GameAction } from '#game/play/common/GameAction'

const JUMP = '0'

/** Links of a rich text that lead into features: a param of "0:3201" runs that jump action. */
export class STORichTextClickAction extends RichTextHandler {
  handler(_event: TouchEvent, param: string): void {
    for (const part of param.split('#')) {
      const [kind, action] = part.split(':')
      if (kind === JUMP) GameAction.do(Number(action))
    }
  }
}
