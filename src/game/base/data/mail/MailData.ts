import { MsgCliMail } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import type { MailRecord } from '#game/play/mail/messages'

/** What the mailbox sorts by: what waits for the player, then what is new. */
export function byUrgency(a: MailRecord, b: MailRecord): number {
  return (
    a.read - b.read ||
    Number(!!a.reward) - Number(!!b.reward) ||
    Number(a.got) - Number(b.got) ||
    b.createTime - a.createTime
  )
}

/** The player's mailbox. */
export class MailData {
  private box: { list: MailRecord[] } | null = null

  /** Null until the server has sent it. */
  get data(): { list: MailRecord[] } | null {
    return this.box
  }
  set data(data: { list: MailRecord[] } | null) {
    if (data === this.box) return
    this.box = data
    this.changed()
  }

  get list(): MailRecord[] {
    return this.box?.list ?? []
  }

  private changed(): void {
    Game.msg.sendCli(MsgCliMail.MailChange)
  }

  init(data: { list: MailRecord[] }): void {
    this.data = data
  }

  mailAdd(mail: MailRecord): void {
    this.box ??= { list: [] }
    this.box.list.push(mail)
    this.changed()
  }

  mailOperation(updates: readonly MailRecord[]): void {
    for (const mail of updates) {
      const index = this.list.findIndex(({ uid }) => uid === mail.uid)
      if (index >= 0) this.list[index] = mail
    }
    this.changed()
  }

  delMail(uids: readonly string[]): void {
    if (this.box) this.box.list = this.box.list.filter(({ uid }) => !uids.includes(uid))
    this.changed()
  }

  /** Those still to be read. */
  GetReadMail(): string[] {
    return this.list.filter(({ read }) => !read).map(({ uid }) => uid)
  }

  /** Those whose things are still to be claimed. */
  GetRewardMail(): string[] {
    return this.list.filter(({ reward, got }) => reward && !got).map(({ uid }) => uid)
  }

  GetMail(uid: string): MailRecord | false {
    return this.list.find(mail => mail.uid === uid) ?? false
  }
}
