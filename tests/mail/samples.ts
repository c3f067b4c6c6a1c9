/*
 * Gives the detail view the first letter of the mailbox, or a made-up one if the mailbox is empty.
 */
import { Game } from '#game/Game'
import type { MailRecord } from '#game/play/mail/messages'

const letter: MailRecord = {
  uid: 'sample',
  read: 1,
  got: false,
  createTime: 0,
  contentId: 0,
  title: '隔壁来信',
  paramList: [{ type: 0, param: '汤好了，自己带碗来。' }],
  reward: { items: [{ type: 0, tid: 0, num: 500 }] },
}

export default {
  'mail/MailDetail': () => Game.data.mail.list[0] ?? letter,
}
