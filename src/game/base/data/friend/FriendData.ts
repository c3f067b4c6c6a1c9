/*
 * Holds one friend record that is replaced whole through the `data` setter and then patched in
 * place as single changes arrive. Parts of the record may be absent: writers create them, readers
 * fall back to empty. Changes to friends and gifts send `FriendChange`, those to applications and
 * the black list `FriendAdm`, after the record is up to date. The chat is kept in step when the
 * list is replaced or a friend removed.
 */
import { MsgCliFriend, MsgCliNotice, MsgSrvFriend } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { BlackEntry, FriendEntry, FriendGift, FriendRecord } from './records'

/** Global parameters. */
const FriendLimit = { friends: 400, giftsPerDay: 401, applications: 403, blackList: 404 } as const

export const friendLimit = (of: keyof typeof FriendLimit): number => Number(Game.tpl.getGlobal(FriendLimit[of]))

/**
 * Takes a text id or the text itself, so a refusal can be either.
 */
const toast = (text: string | number) => Game.msg.sendCli(MsgCliNotice.Toast, { text: LangTool.getStr(text) })

/** The player's friends, whoever wants to be one, whoever is shut out, and today's gifts. */
export class FriendData {
  /** Asked in this run, without an answer yet. */
  add: string[] = []
  private record: Partial<FriendRecord> = {}

  get data(): Partial<FriendRecord> {
    return this.record
  }

  /**
   * Assigning the object that is already held tells nobody, so edits made in place have to be
   * announced by whoever makes them.
   */
  set data(data: Partial<FriendRecord>) {
    if (data === this.record) return
    this.record = data
    this.changed()
    Game.data.chat.updataFriendChat(data.list)
  }

  init(data: FriendRecord): void {
    this.data = data
  }

  private changed(): void {
    Game.msg.sendCli(MsgCliFriend.FriendChange)
  }

  /** Applications or the black list are other ones now. */
  private admChanged(): void {
    Game.msg.sendCli(MsgCliFriend.FriendAdm, { tw: true })
  }

  // ---- friends -------------------------------------------------------------------------------------

  get list(): readonly FriendEntry[] {
    return this.record.list ?? []
  }

  getFriend(uid: string): FriendEntry | undefined {
    return this.list.find(({ it }) => it.uid === uid)
  }

  remove(uid: string): void {
    const index = this.list.findIndex(({ it }) => it.uid === uid)
    if (index < 0) return
    // A found index means that the list exists, since `list` falls back to an empty array only
    // without one.
    this.record.list!.splice(index, 1)
    // The server forgets it too.
    Game.data.chat.clearPriveteId(uid)
    this.changed()
  }

  /** Asks a player; says why when it can't. */
  AddFriend(uid: string): boolean {
    const refusal = this.refusal(uid)
    if (refusal) {
      toast(refusal)
      return false
    }
    this.add.push(uid)
    Game.msg.sendSrv(MsgSrvFriend.FriendAddReq, { uid })
    toast(700135)
    return true
  }

  /**
   * The first reason that applies wins, and null lets the request go out. The limit itself counts
   * as full: with a limit of 50, the 50th friend blocks the next request.
   */
  private refusal(uid: string): string | number | null {
    if (this.list.length >= friendLimit('friends')) return 700134
    if (this.checkIsBlock(uid)) return 700147
    return this.add.includes(uid) ? '正在等待对方同意!' : null
  }

  FriendAdd({ friend }: MsgBody<typeof MsgSrvFriend.FriendNewAddRec>): void {
    this.record.list ??= []
    this.record.list.push(friend)
    toast(`成功添加了${friend.it.base.name}为好友`)
    this.dropApplications([friend.it.uid])
    this.changed()
  }

  // ---- applications --------------------------------------------------------------------------------

  /** Each player is listed once. */
  addApplication(item: MsgBody<typeof MsgSrvFriend.FriendAddRec>['item']): void {
    this.record.apply ??= { items: [] }
    const { items } = this.record.apply
    // A repeated application keeps the first entry and sends no message.
    if (items.some(({ applicant }) => applicant.uid === item.applicant.uid)) return
    items.push(item)
    this.admChanged()
  }

  settleApplications(uids: readonly string[]): void {
    this.dropApplications(uids)
    this.admChanged()
  }

  /**
   * Sends nothing itself, so callers announce the change; uids that never applied are passed over.
   */
  private dropApplications(uids: readonly string[]): void {
    const { apply } = this.record
    if (apply) apply.items = apply.items.filter(({ applicant }) => !uids.includes(applicant.uid))
  }

  // ---- black list ----------------------------------------------------------------------------------

  checkIsBlock(uid: string): boolean {
    const items = this.record.blackList?.items
    // Own keys only, so a uid that matches an inherited property name isn't taken for blocked.
    return !!items && Object.hasOwn(items, uid)
  }

  AddBlack(entry: BlackEntry): void {
    this.record.blackList ??= { items: {} }
    // Keyed by uid: blocking someone again replaces the entry and leaves the count as it was.
    this.record.blackList.items[entry.it.uid] = entry
    this.admChanged()
  }

  DelBlack({ uid }: { uid: string }): void {
    delete this.record.blackList?.items[uid]
    this.admChanged()
  }

  GetBlackNum(): number {
    return Object.keys(this.record.blackList?.items ?? {}).length
  }

  // ---- gifts ---------------------------------------------------------------------------------------

  private get gift() {
    this.record.gift ??= { items: {}, sentMap: {} }
    return this.record.gift
  }

  GiveRec({ sentToday, sentMap }: MsgBody<typeof MsgSrvFriend.GiveRec>): void {
    // Leaves `items` alone, so gifts received survive news about gifts sent.
    Object.assign(this.gift, { sentToday, sentMap })
    this.changed()
  }

  GiftRec({ item }: { item: FriendGift }): void {
    // One gift per sender: a later one replaces the earlier, along with its `recv` mark.
    this.gift.items[item.senderUid] = item
    this.changed()
  }

  /** Those that are named were taken. */
  received(items: Readonly<Record<string, unknown>>): void {
    for (const uid of Object.keys(items)) {
      const gift = this.gift.items[uid]
      // Taken gifts stay in the record and are only marked; of three gifts with one taken,
      // `getGiftNum` gives 2.
      if (gift) gift.recv = true
    }
    this.changed()
  }

  get sentToday(): number {
    return this.record.gift?.sentToday ?? 0
  }

  /** Gifts that wait to be taken. */
  getGiftNum(): number {
    return Object.values(this.record.gift?.items ?? {}).filter(({ recv }) => !recv).length
  }

  /** Friends who got nothing today. */
  getSend(): FriendEntry[] {
    // Without a `sentMap` nobody counts as served, so the whole list comes back.
    return this.list.filter(({ it }) => !this.record.gift?.sentMap?.[it.uid])
  }
}
