/*
 * Gives kinds of items bags of their own: the constructors fix the type, while storage, lookup and
 * counting come from ItemBagData. A reply about one piece is routed by the uid in its record: the
 * bag finds the item and mostly hands it, with the whole body, to the function in gear that makes
 * the change and sends the message. An unknown uid is passed over silently. BadgeBagData also
 * keeps counters that belong to no single badge.
 */
import { MsgCliHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'
import { type BadgeData, badgeScore } from './BadgeData'
import * as gear from './gear'
import { ItemBagData } from './ItemBagData'
import type { EquipData, FragData, FurnitureData, PropData, SpiritData, WealthData } from './items'
import type { BadgeAttrs, BadgeRecord } from './records'
import type { SpicesData } from './SpicesData'

export class WealthBagData extends ItemBagData<WealthData> {
  constructor() {
    super(ItemType.Wealth)
  }

  get w0(): number {
    // 0 is an ordinary tid here; the sum is 0 when the bag has no such item.
    return this.getNum(0)
  }

  get w1(): number {
    return this.getNum(1)
  }
}

export class PropBagData extends ItemBagData<PropData> {
  constructor() {
    super(ItemType.Prop)
  }
}

export class FragBagData extends ItemBagData<FragData> {
  constructor() {
    super(ItemType.Frag)
  }
}

export class FurnitureBagData extends ItemBagData<FurnitureData> {
  constructor() {
    super(ItemType.Furniture)
  }
}

/**
 * Folds two numbers into one key that a Map can match: type 3 and job 2 give 302. Keys stay apart
 * while job is between 0 and 99. It reads the template alone, as grouped demands, and being one
 * fixed function it finds its stored groups again.
 */
function typeAndJob({ tpl }: EquipData): number {
  return tpl.type * 100 + tpl.job
}

export class EquipBagData extends ItemBagData<EquipData> {
  constructor() {
    super(ItemType.Equip)
  }

  getEquipByTypeAndJob(type: number, job: number): EquipData[] {
    // Copied so that the caller may sort or cut the array without touching the cached group. The
    // items in it are still the bag's own.
    return [...this.grouped(typeAndJob, type * 100 + job)]
  }

  equipLevelUp(body: gear.EquipReply): void {
    // The last argument is the function in gear, not this method. The body goes along whole
    // because heroUid and pos end up in the message.
    gear.apply(this.getItem(body.equip.uid!), body, gear.equipLevelUp)
  }

  equipGradeUp(body: gear.EquipReply): void {
    gear.apply(this.getItem(body.equip.uid!), body, gear.equipGradeUp)
  }

  equipMark(body: gear.EquipReply): void {
    gear.apply(this.getItem(body.equip.uid!), body, gear.equipMark)
  }

  equipRemark(body: gear.EquipReply): void {
    gear.apply(this.getItem(body.equip.uid!), body, gear.equipRemark)
  }
}

export class BadgeBagData extends ItemBagData<BadgeData> {
  /** Lucky recasts used, by the badge row's `resetid`. */
  map: Record<string, number> = {}
  meltingNum = 0
  times = 0

  constructor() {
    super(ItemType.Badge)
  }

  badgeDataRec({ data }: { data: Pick<BadgeBagData, 'map' | 'meltingNum' | 'times'> }): void {
    // Replaced, not merged: entries absent from the reply are gone. All three values are set
    // before ShowInstitute is called.
    this.map = data.map
    this.meltingNum = data.meltingNum
    this.times = data.times
    Game.data.manorData.ShowInstitute()
  }

  getScoreNum(record: BadgeAttrs): number | undefined {
    return badgeScore(record)
  }

  /** One badge attribute as a window shows it. */
  getAttString(attrId: number): { type: string; value: string; url: string } {
    const { type, value } = AttrTool.splitStr(Game.tpl.getInfo(TplType.BadgeAtt, attrId)?.attr ?? '')
    return {
      type: AttrTool.getTypeStr(type),
      value: AttrTool.getValueStr(type, value),
      url: AttrTool.getTypeSpriteFrame(type),
    }
  }

  badgeLvUp(body: gear.BadgeReply): void {
    gear.apply(this.getItem(body.rune.uid!), body, gear.badgeLvUp)
  }

  badgeBreakthrough(body: gear.BadgeReply): void {
    gear.apply(this.getItem(body.rune.uid!), body, gear.badgeBreakthrough)
  }

  badgeRecastingRec(body: gear.BadgeReply): void {
    gear.apply(this.getItem(body.rune.uid!), body, gear.badgeRecastingRec)
  }

  badgeLock({ uid, lock, heroUid }: { uid: string; lock: boolean; heroUid?: string }): void {
    const item = this.getItem(uid)
    if (!item) return
    item.updataLock({ lock })
    // Names the hero and not the badge; heroUid is undefined when the reply has none.
    Game.msg.sendCli(MsgCliHero.BadgeLockChange, { heroUid })
  }

  badgeSyntheticRec({ rune }: { rune: BadgeRecord }): void {
    const item = this.getItem(rune.uid!)
    if (!item) return
    // Done here and not through gear: this reply has no heroUid or pos, and the message carries no
    // data.
    item.updataAll(rune)
    Game.msg.sendCli(MsgCliHero.BadgeSynthetic)
  }
}

export class SpicesBagData extends ItemBagData<SpicesData> {
  constructor() {
    super(ItemType.Spices)
  }

  spicesLvUp(body: gear.SpicesReply): void {
    gear.apply(this.getItem(body.spice.uid!), body, gear.spicesLvUp)
  }

  spicesWashRec(body: gear.SpicesReply): void {
    // A wash takes over the whole record, so level and exp are renewed along with the attributes.
    gear.apply(this.getItem(body.spice.uid!), body, gear.spicesWashRec)
  }
}

export class SpiritBagData extends ItemBagData<SpiritData> {
  constructor() {
    super(ItemType.Spirit)
  }

  spiritLevelUp(body: gear.SpiritReply): void {
    // The lookup works before and after the change, as the uid stays while the tid moves on.
    gear.apply(this.getItem(body.fairy.uid!), body, gear.spiritLevelUp)
  }
}
