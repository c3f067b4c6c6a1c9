/*
 * Keeps the owned decorations in one list per kind and answers questions about them by tid. The
 * public methods for each kind are thin wrappers: the work is done by shared private methods that
 * find the right list through the kinds table. Each gain or loss changes the list, then recomputes
 * the attribute totals of titles and honours, then sends the message, so that listeners find the
 * new totals already in place. The lists stay undefined until init or the first gain.
 */
import { MsgCliDecorate } from '#game/base/msg/MsgDef'
import { attrsOfAll } from '#game/base/rules/decorations'
import { TplType } from '#game/base/tpl/TplType'
import { DecorateType } from '#game/base/util/def/Type'
import type { AttrDic } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'
import type { DecorateRecord, HonorProgress, OwnedDecoration } from './records'

const { Head, Frame, Avatar, Title, HeroSkin, Honor } = DecorateType

/** Where each kind is kept, and who hears of it. */
const kinds = {
  [Head]: { list: 'headArr', gone: MsgCliDecorate.DelateHead },
  [Frame]: { list: 'frameArr', gone: MsgCliDecorate.DelateFrame },
  [Avatar]: { list: 'avartarArr', gone: MsgCliDecorate.DelateAvartar },
  [Title]: { list: 'titleArr', gone: MsgCliDecorate.DelateTitle },
  [HeroSkin]: { list: 'skinArr', gone: MsgCliDecorate.DelateSkin },
  [Honor]: { list: 'honorArr', gone: MsgCliDecorate.DelateHonor },
} as const
/**
 * Follows from the table, so a kind added there also needs a list field of the same name in the
 * class.
 */
type Kind = keyof typeof kinds
type Owned = OwnedDecoration | null | undefined

const never = -1

/** The decorations that the player owns. What is worn stands in the player's own record. Only the server takes one away. */
export class DecorateData {
  headArr?: OwnedDecoration[]
  frameArr?: OwnedDecoration[]
  avartarArr?: OwnedDecoration[]
  titleArr?: OwnedDecoration[]
  skinArr?: OwnedDecoration[]
  honorArr?: OwnedDecoration[]
  honorData?: DecorateRecord['pendant']
  /** What all titles, and all honours, give to every hero. */
  titleAttrDic: AttrDic = {}
  honorAttrDic: AttrDic = {}

  init(data: DecorateRecord): void {
    // The lists are taken over without copying, so later gains and losses change the arrays of the
    // record that was passed in.
    this.headArr = data.headIcon.list
    this.frameArr = data.headFrame.list
    this.avartarArr = data.avartar.list
    this.titleArr = data.title.list
    this.skinArr = data.heroSkin.list
    this.honorArr = data.pendant.list
    // Shares its list with honorArr, so an honour added or removed there shows in honorData as
    // well.
    this.honorData = data.pendant
    this.sumUp()
    Game.msg.sendCli(MsgCliDecorate.Init)
  }

  private sumUp(): void {
    // The list is passed even when empty, because a call without one returns the stored total and
    // nothing would be recomputed.
    this.titleAttrDic = this.getTitleAttr(this.titleArr ?? [])
    this.honorAttrDic = this.getHonorAttr(this.honorArr ?? [])
  }

  /** The sum over all that are owned, unless others are named. */
  getTitleAttr(list?: readonly OwnedDecoration[]): AttrDic {
    // Without a list this returns the stored object itself, not a fresh sum.
    return list ? attrsOfAll(list.map(({ tid }) => Game.tpl.getInfo(TplType.Title, tid))) : this.titleAttrDic
  }

  getHonorAttr(list?: readonly OwnedDecoration[]): AttrDic {
    return list ? attrsOfAll(list.map(({ tid }) => Game.tpl.getInfo(TplType.Honor, tid))) : this.honorAttrDic
  }

  // ---- gains and losses ----------------------------------------------------------------------------

  /** A decoration that is owned already is replaced in its place. `tell` hears whether it is new. */
  private add(kind: Kind, record: Owned, tell: (record: OwnedDecoration, isNew: boolean) => void): void {
    if (!record) return
    // Creates the list when a gain arrives before init.
    const list = (this[kinds[kind].list] ??= [])
    // Matched by tid, so a decoration whose expiry was extended takes the place of its old record
    // and is reported as not new.
    const index = list.findIndex(({ tid }) => tid === record.tid)
    if (index < 0) list.push(record)
    else list[index] = record
    this.sumUp()
    tell(record, index < 0)
  }

  addHead(record: Owned): void {
    this.add(Head, record, (head, isNew) => Game.msg.sendCli(MsgCliDecorate.AddHead, { head, new: isNew }))
  }

  addFrame(record: Owned): void {
    this.add(Frame, record, (frame, isNew) => Game.msg.sendCli(MsgCliDecorate.AddFrame, { frame, new: isNew }))
  }

  addAvartar(record: Owned): void {
    this.add(Avatar, record, (avartar, isNew) => Game.msg.sendCli(MsgCliDecorate.AddAvartar, { avartar, new: isNew }))
  }

  addTitle(record: Owned): void {
    this.add(Title, record, (title, isNew) => Game.msg.sendCli(MsgCliDecorate.AddTitle, { title, new: isNew }))
  }

  addSkin(record: Owned): void {
    this.add(HeroSkin, record, (skin, isNew) => Game.msg.sendCli(MsgCliDecorate.AddSkin, { skin, new: isNew }))
  }

  addHonor(record: Owned): void {
    this.add(Honor, record, (honor, isNew) => Game.msg.sendCli(MsgCliDecorate.AddHonor, { honor, new: isNew }))
  }

  delete({ type, tids }: { type: number; tids: number[] }): void {
    // Types outside the table are ignored, which also makes the cast to Kind below hold.
    if (!Object.hasOwn(kinds, type)) return
    const { list: name, gone } = kinds[type as Kind]
    const list = this[name]
    if (!list) return
    for (const tid of tids) {
      // The index is searched again for each tid, since every splice shifts the ones behind it.
      // Tids that aren't owned are passed over.
      const index = list.findIndex(owned => owned.tid === tid)
      if (index >= 0) list.splice(index, 1)
    }
    this.sumUp()
    // Carries all the tids that were asked for, including those that weren't in the list.
    Game.msg.sendCli(gone, { tids })
  }

  /**
   * Arrow fields keep their this, so they can be handed over as callbacks without binding.
   */
  readonly deleteHead = (tids: number[]) => this.delete({ type: Head, tids })
  readonly deleteFrame = (tids: number[]) => this.delete({ type: Frame, tids })
  readonly deleteAvartar = (tids: number[]) => this.delete({ type: Avatar, tids })
  readonly deleteTitle = (tids: number[]) => this.delete({ type: Title, tids })
  readonly deleteSkin = (tids: number[]) => this.delete({ type: HeroSkin, tids })
  readonly deleteHonor = (tids: number[]) => this.delete({ type: Honor, tids })

  // ---- questions -----------------------------------------------------------------------------------

  private find(kind: Kind, tid: number): OwnedDecoration | undefined {
    return this[kinds[kind].list]?.find(owned => owned.tid === tid)
  }

  private forever(kind: Kind, tid: number): boolean {
    // A negative expiry means that it never runs out. What isn't owned falls back to 0 and so is
    // not forever.
    return (this.find(kind, tid)?.expireTime ?? 0) < 0
  }

  /** -1 also for what isn't owned. */
  private expiry(kind: Kind, tid: number): number {
    return this.find(kind, tid)?.expireTime ?? never
  }

  /**
   * The same four questions follow for each kind. An expiry of -1 alone doesn't prove ownership:
   * for a tid that isn't owned the expiry is -1, yet both isGot answers are false.
   */
  readonly getHead = (tid: number) => this.find(Head, tid)
  readonly isGotHead = (tid: number) => !!this.find(Head, tid)
  readonly isGotHeadForever = (tid: number) => this.forever(Head, tid)
  readonly getHeadExpireTime = (tid: number) => this.expiry(Head, tid)

  readonly getFrame = (tid: number) => this.find(Frame, tid)
  readonly isGotFrame = (tid: number) => !!this.find(Frame, tid)
  readonly isGotFrameForever = (tid: number) => this.forever(Frame, tid)
  readonly getFrameExpireTime = (tid: number) => this.expiry(Frame, tid)

  readonly getAvartar = (tid: number) => this.find(Avatar, tid)
  readonly isGotAvartar = (tid: number) => !!this.find(Avatar, tid)
  readonly isGotAvartarForever = (tid: number) => this.forever(Avatar, tid)
  readonly getAvartarExpireTime = (tid: number) => this.expiry(Avatar, tid)

  readonly getTitle = (tid: number) => this.find(Title, tid)
  readonly isGotTitle = (tid: number) => !!this.find(Title, tid)
  readonly isGotTitleForever = (tid: number) => this.forever(Title, tid)
  readonly getTitleExpireTime = (tid: number) => this.expiry(Title, tid)

  readonly getSkin = (tid: number) => this.find(HeroSkin, tid)
  readonly isGotSkin = (tid: number) => !!this.find(HeroSkin, tid)
  readonly isGotSkinForever = (tid: number) => this.forever(HeroSkin, tid)
  readonly getSkinExpireTime = (tid: number) => this.expiry(HeroSkin, tid)

  readonly getHonor = (tid: number) => this.find(Honor, tid)
  readonly isGotHonor = (tid: number) => !!this.find(Honor, tid)
  readonly isGotHonorForever = (tid: number) => this.forever(Honor, tid)
  readonly getHonorExpireTime = (tid: number) => this.expiry(Honor, tid)

  getSkinNum(): number {
    return this.skinArr?.length ?? 0
  }

  getHonorData(): DecorateRecord['pendant'] | undefined {
    return this.honorData
  }

  setHonorData({ exp, collectTids, rwdGotLevel }: HonorProgress): void {
    // Progress that comes before init is dropped, as there is no record to put it in.
    if (!this.honorData) return
    // Only these three fields are overwritten. The object stays the same, so its list and whoever
    // holds a reference to it are kept.
    Object.assign(this.honorData, { exp, collectTids, rwdGotLevel })
    Game.msg.sendCli(MsgCliDecorate.HonorDataChange)
  }
}
