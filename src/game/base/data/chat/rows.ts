import type { TplType } from '#game/base/tpl/TplType'
import type { TextCell } from '../rows/cells'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.SystemNotice]: {
      id: number
      /** In the format of chat texts, with markup. */
      content: TextCell
      /** "param:action:text": a param that leads somewhere. */
      link?: string | null
      /** Colours the tag before the text, 0 to 4. */
      prefixType?: number | null
    }
    [TplType.ChatChannelBase]: { id: number; name: TextCell; sort?: number | null }
    [TplType.ChatChannelLevel]: { id: number; channel: number; openDay: number; openLevel: number }
  }
}
