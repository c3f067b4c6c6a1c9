import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvMail } from '#game/base/msg/MsgDef'
import type { TextParam } from '#game/base/util/tool/LangTool'

export interface MailRecord {
  uid: string
  read: 0 | 1
  /** The attachment is claimed. */
  got: boolean
  reward?: { items: ItemRecord[] }
  createTime: number
  /** Row of the mail texts; 0 for a mail that brings its own title, with its text as the first parameter. */
  contentId: number
  title: string
  paramList: TextParam[]
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvMail.MaillListRec]: { data: { list: MailRecord[] } }
    [MsgSrvMail.MailAdd]: { mail: MailRecord }
    [MsgSrvMail.MailopoReq]: { readList?: string[]; gotList?: string[] }
    [MsgSrvMail.MailopoRec]: { updates: MailRecord[] }
    [MsgSrvMail.MailDelReq]: { deleteRead?: boolean; deleteGot?: boolean; uidList?: string[] }
    [MsgSrvMail.MailDelRec]: { deletedIdHexList: string[] }
  }
}
