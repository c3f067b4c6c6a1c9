/*
 * Keeps a mailbox for each role, and tells the client about changes to it. `sendMail` stores a
 * letter and announces it if the role's player is there; otherwise the letter waits for the list
 * sent on entering. Opening marks mails as read, claiming also pays out what they hold, and both
 * answer with the changed records. New mails go to the end, so the list runs from oldest to
 * newest, and `tidy` relies on this when it makes room.
 */
import { randomUUID } from 'node:crypto'
import { MsgSrvMail } from '#game/base/msg/MsgDef'
import type { MailRecord } from '#game/play/mail/messages'
import { gain, prop } from '../../../content/goods'
import '../../../content/tables/kinship'
import '../../../content/tables/mail'
import { refusals } from '../../../content/tables/texts'
import { DAY } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { uidsIn } from '../../given'
import { reward } from '../../goods/bag'
import { type Items, parseItems, sumItems } from '../../goods/items'
import { refuse } from '../../refuse'
import type { World } from '../../world'

declare module '../../feature' {
  interface Role {
    mails: MailRecord[]
  }
}

/** The row of the first letter. */
const WELCOME = 1
/**
 * In milliseconds. A mail of exactly this age is already too old.
 */
const VALID = 28 * DAY
/**
 * Not a hard limit: mails that are not done may fill the box beyond it.
 */
const ROOM = 100

export interface Letter {
  /** Row of the mail texts; without one, `title` and `text` are the mail's own. */
  contentId?: number
  title?: string
  text?: string
  /** What fills the row's text. */
  params?: MailRecord['paramList']
  items?: Items
}

/**
 * With a reward, a mail is done once claimed, and reading it is not enough; without one, reading
 * does it.
 */
const isDone = ({ reward, got, read }: MailRecord) => (reward ? got : !!read)

/** Throws away what is too old or too much, and answers it. */
function tidy({ mails }: Role, now: number, room = ROOM): string[] {
  // Age spares nothing: an unclaimed reward goes with its mail.
  const gone = mails.filter(({ createTime }) => now - createTime >= VALID)
  // What holds something unclaimed stays even in a full box.
  const done = mails.filter(mail => isDone(mail) && !gone.includes(mail))
  // With 103 mails, one of them too old, 102 remain and the two oldest done ones go as well; if
  // just one is done, 101 stay. The max keeps a negative count from slicing off the wrong end, and
  // turns endless room into 0.
  gone.push(...done.slice(0, Math.max(0, mails.length - gone.length - room)))
  for (const mail of gone) mails.splice(mails.indexOf(mail), 1)
  return gone.map(({ uid }) => uid)
}

/**
 * Without a row, the text travels as the single parameter and `params` is ignored. The `reward`
 * key is left out when nothing is attached, which `isDone` and `claim` depend on.
 */
function write({ contentId = 0, title = '', text = '', params = [], items }: Letter, createTime: number): MailRecord {
  const attached = sumItems(parseItems(items))
  return {
    uid: randomUUID(),
    read: 0,
    got: false,
    createTime,
    contentId,
    title,
    paramList: contentId ? params : [{ type: 0, param: text }],
    ...(attached.length && { reward: { items: attached } }),
  }
}

/** Sends a mail to anybody, whether playing or not. */
export function sendMail(world: World, role: Role, letter: Letter): void {
  const mail = write(letter, world.now())
  role.mails.push(mail)
  // Runs after the push, so the new mail counts towards the room, though it is not done and cannot
  // be dropped to make some.
  const gone = tidy(role, world.now())
  world.changed(role)
  const player = world.playerOf(role)
  player?.send(MsgSrvMail.MailAdd, { mail })
  if (player) tellGone(player, gone)
}

function tellGone({ send }: Player, uids: string[]): void {
  if (uids.length) send(MsgSrvMail.MailDelRec, { deletedIdHexList: uids })
}

const sendList = ({ role, send }: Player) => send(MsgSrvMail.MaillListRec, { data: { list: role.mails } })

/**
 * Leaves rewards alone; uids that are not in the box are passed over.
 */
function open(player: Player, uids: readonly string[]): void {
  const updates = player.role.mails.filter(mail => uids.includes(mail.uid))
  for (const mail of updates) mail.read = 1
  player.send(MsgSrvMail.MailopoRec, { updates })
}

function claim(player: Player, uids: readonly string[]): void {
  // Mails may have run out since the client got its list. It is told which ones, and the claim
  // goes on with the rest.
  const gone = uids.filter(uid => !player.role.mails.some(mail => mail.uid === uid))
  tellGone(player, gone)
  if (gone.length === uids.length) return void refuse(player, refusals.letterGone)
  // Skipping what is already claimed keeps a repeated request from paying twice. A uid named twice
  // does no harm either, since the filter walks the mails and not the uids.
  const updates = player.role.mails.filter(mail => uids.includes(mail.uid) && mail.reward && !mail.got)
  for (const mail of updates) Object.assign(mail, { got: true, read: 1 })
  player.send(MsgSrvMail.MailopoRec, { updates })
  reward(player, sumItems(updates.flatMap(mail => mail.reward!.items)))
}

/**
 * A mail with an unclaimed reward stays, even when it is named by uid. The reply is sent even if
 * nothing was deleted.
 */
function remove({ role, send }: Player, chosen: (mail: MailRecord) => boolean): void {
  const deleted = role.mails.filter(mail => isDone(mail) && chosen(mail))
  role.mails = role.mails.filter(mail => !deleted.includes(mail))
  send(MsgSrvMail.MailDelRec, { deletedIdHexList: deleted.map(({ uid }) => uid) })
}

/** Letters with things in them. */
export const mail: Feature = {
  newRole: role => {
    const params = [{ type: 0, param: role.name }]
    const items = gain({ gold: 3000, shards: 100 }, prop.expBento(3))
    role.mails = [write({ contentId: WELCOME, params, items }, role.createTime)]
  },
  // A `createTime` ahead of the clock would give `tidy` a negative age and keep the mail longer
  // than its time.
  clockBack: ({ mails }, now) => noLater(now, 'createTime', mails),
  enter: player => {
    // Before the list is sent, so the client needs no separate word about what went.
    tidy(player.role, player.now())
    sendList(player)
  },
  /** Letters also run out while their player is here. What is too much stays, or a letter would go while it is read. */
  settled: player => tellGone(player, tidy(player.role, player.now(), Number.POSITIVE_INFINITY)),
  handlers: {
    [MsgSrvMail.MainListReq]: sendList,
    [MsgSrvMail.MailopoReq]: (player, { readList, gotList }) => {
      const [read, got] = [uidsIn(readList), uidsIn(gotList)]
      // One list may be empty, but not both.
      if (!read || !got || !(read.length + got.length)) return void refuse(player)
      if (read.length) open(player, read)
      if (got.length) claim(player, got)
    },
    // With a `uidList` the two flags do not matter. Without one, either flag picks every done
    // mail, read or claimed alike.
    [MsgSrvMail.MailDelReq]: (player, { deleteRead, deleteGot, uidList }) =>
      remove(player, ({ uid }) => (Array.isArray(uidList) ? uidList.includes(uid) : !!(deleteRead || deleteGot))),
  },
}
