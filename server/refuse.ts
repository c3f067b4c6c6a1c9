import { MsgSrvNotice } from '#game/base/msg/MsgDef'
import type {} from '#game/play/notice/messages'
import type { Player } from './feature'

/** Says no, with one of the texts of `refusals`, and answers false. */
export function refuse({ send }: Player, contentId: number): false {
  send(MsgSrvNotice.ToastRec, { contentId })
  return false
}
