import { MsgSrvNotice } from '#game/base/msg/MsgDef'
import type {} from '#game/play/notice/messages'
import { refusals } from '../content/tables/texts'
import type { Player } from './feature'

/** Says no, with one of the texts of `refusals`, and answers false. Whoever asks for what isn't there hears the general one. */
export function refuse({ send }: Player, contentId: number = refusals.impossible): false {
  send(MsgSrvNotice.ToastRec, { contentId })
  return false
}
