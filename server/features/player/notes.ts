import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { noLater } from '../../clock'
import type { Feature } from '../../feature'

declare module '../../feature' {
  interface Role {
    /** What the client asks the server to remember, such as how far a conversation was read. */
    notes: Record<string, unknown>
  }
}

const MOST = 500
const LONGEST = 1000

export const notes: Feature = {
  newRole: role => {
    role.notes = {}
  },
  // How far something was read.
  clockBack: ({ notes }, now) => {
    for (const key of Object.keys(notes)) noLater(now, key, [notes as Record<string, number>])
  },
  enter: ({ role, send }) => send(MsgSrvPlayer.NoteBookRec, { data: { book: role.notes } }),
  handlers: {
    [MsgSrvPlayer.NoteBookWriteReq]: ({ role }, { key, value }) => {
      if (typeof key !== 'string' || key.length > 100 || key === '__proto__') return
      if ((JSON.stringify(value) ?? '').length > LONGEST) return
      if (Object.hasOwn(role.notes, key) || Object.keys(role.notes).length < MOST) role.notes[key] = value
    },
  },
}
