/*
 * Brings the owned heroes and their worn items in line with server messages. Putting something on
 * builds a new item from the record and places it in the hero's slot; taking it off deletes the
 * slot. Upgrades first find the worn item through `inSlot` and then hand it to `gear.apply` with
 * the change to make. Client messages go out after the data has changed, so listeners can read the
 * new state. Treasures need a second step, because the treasure bag must also learn who wears
 * them.
 */
import { MsgCliHero } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { BadgeData } from './BadgeData'
import * as gear from './gear'
import type { HeroData, Worn } from './HeroData'
import { type DeleteBody, ItemBagData } from './ItemBagData'
import { EquipData, SpiritData, TreasureData } from './items'
import type {
  BadgeRecord,
  EquipRecord,
  GearRecord,
  HeroBaseRecord,
  HeroLock,
  HeroRecord,
  SpicesRecord,
  TreasureRecord,
} from './records'
import { SpicesData } from './SpicesData'

/** The slot of spirit and treasure. */
const ONLY = 1

interface PosList {
  heroUid: string
  posList: number[]
}

function takeOff(worn: Worn<unknown>, slots: readonly (number | string)[]): void {
  // Changes the hero's own map in place; a slot that is already empty does no harm.
  for (const slot of slots) delete worn[slot]
}

/** The piece in a slot, if it is still the one that the server speaks of. */
function inSlot<T extends { uid?: string }>(
  worn: Worn<T> | undefined,
  pos: number | undefined,
  { uid }: GearRecord,
): T | undefined {
  // A missing hero or `pos` leads to undefined as well. The uid check keeps a reply about a piece
  // that has since been swapped from changing its successor.
  const item = worn?.[pos!]
  return item?.uid === uid ? item : undefined
}

/** Applies the server's answers to heroes and to what they wear. Heroes that aren't owned are passed over. */
export class HeroBagData extends ItemBagData<HeroData> {
  constructor() {
    super(ItemType.Hero)
  }

  /** A treasure never leaves its bag: it stays when its hero goes, and others may wear it. */
  override delete(body: DeleteBody): void {
    // Must come before `super.delete`, while the heroes can still be looked up with what they
    // wear.
    for (const uid of body.uidList) {
      const heroData = this.getItem(uid)
      const treasureData = heroData?.treasureDic[ONLY]
      if (treasureData) Game.data.bag.treasure.treasureOff({ treasureData, heroData })
    }
    super.delete(body)
  }

  updateBase(body: HeroBaseRecord): void {
    this.getItem(body.uid)?.updateBase(body)
  }

  lockChange({ lock }: { lock: HeroLock }): void {
    const hero = this.getItem(lock.ownerUid)
    if (!hero) return
    hero.lock = lock
    Game.msg.sendCli(MsgCliHero.LockChange, { heroUid: lock.ownerUid })
  }

  shareLevelReset({ heroUids }: { heroUids: string[] }): void {
    for (const uid of heroUids) {
      const hero = this.getItem(uid)
      // Sets the level directly and sends no message from here.
      if (hero) hero.level = 1
    }
  }

  transfer({ source, target }: { source: HeroRecord; target: HeroRecord }): void {
    // Both heroes are refilled before the one message, so listeners don't meet a half-finished
    // transfer. The message goes out even if one of them isn't owned.
    this.getItem(source.uid!)?.init(source)
    this.getItem(target.uid!)?.init(target)
    Game.msg.sendCli(MsgCliHero.Transfer, { sourceUid: source.uid!, targetUid: target.uid! })
  }

  equipOn({ heroUid, equipMap }: { heroUid: string; equipMap: Record<string, EquipRecord> }): void {
    const hero = this.getItem(heroUid)
    if (!hero) return
    // Touches just the slots in `equipMap`; the others keep their pieces.
    for (const [slot, record] of Object.entries(equipMap)) hero.equipDic[slot] = new EquipData(record)
    // The keys are strings, so "1" and "3" are sent as the numbers 1 and 3.
    Game.msg.sendCli(MsgCliHero.EquipOn, { heroUid, typeList: Object.keys(equipMap).map(Number) })
  }

  equipOff({ heroUid, posList }: PosList): void {
    const hero = this.getItem(heroUid)
    if (!hero) return
    takeOff(hero.equipDic, posList)
    Game.msg.sendCli(MsgCliHero.EquipOff, { heroUid, typeList: posList })
  }

  equipLevelUp(body: gear.EquipReply): void {
    // The four equipment upgrades share this path and differ in the last argument, the function
    // that makes the change.
    gear.apply(this.equipOf(body), body, gear.equipLevelUp)
  }

  equipGradeUp(body: gear.EquipReply): void {
    gear.apply(this.equipOf(body), body, gear.equipGradeUp)
  }

  equipMark(body: gear.EquipReply): void {
    gear.apply(this.equipOf(body), body, gear.equipMark)
  }

  equipRemark(body: gear.EquipReply): void {
    gear.apply(this.equipOf(body), body, gear.equipRemark)
  }

  spiritOn({ heroUid, fairy }: { heroUid: string; fairy: GearRecord }): void {
    const hero = this.getItem(heroUid)
    if (!hero) return
    hero.spiritDic[ONLY] = new SpiritData(fairy)
    // Carries the server's record, not the `SpiritData` that was just put into the slot.
    Game.msg.sendCli(MsgCliHero.SpiritOn, { heroUid, spiritData: fairy })
  }

  spiritOff({ heroUid, fairy }: { heroUid: string; fairy: GearRecord }): void {
    const hero = this.getItem(heroUid)
    if (!hero) return
    takeOff(hero.spiritDic, [ONLY])
    Game.msg.sendCli(MsgCliHero.SpiritOff, { heroUid, spiritData: fairy })
  }

  spiritLevelUp(body: gear.SpiritReply): void {
    // Spirits are worn in slot 1, yet the slot is read from `body.pos`, so a reply with another
    // `pos` finds nothing.
    gear.apply(inSlot(this.getItem(body.heroUid!)?.spiritDic, body.pos, body.fairy), body, gear.spiritLevelUp)
  }

  treasureOn(body: { heroUid: string; treasure: TreasureRecord }): void {
    const hero = this.getItem(body.heroUid)
    if (!hero) return
    const old = hero.treasureDic[ONLY]
    // The old treasure is released while the slot still holds it. Once the slot is overwritten,
    // the treasure bag could no longer be told which one this hero gave up.
    if (old) Game.data.bag.treasure.treasureOff({ treasureData: old, heroData: hero })
    hero.treasureDic[ONLY] = new TreasureData(body.treasure)
    Game.data.bag.treasure.treasureOn(body)
    Game.msg.sendCli(MsgCliHero.TreasureOn, { heroUid: body.heroUid, treasureData: body.treasure })
  }

  treasureOff({ heroUid, treasure }: { heroUid: string; treasure: TreasureRecord }): void {
    const hero = this.getItem(heroUid)
    if (!hero) return
    takeOff(hero.treasureDic, [ONLY])
    // Works with the treasure from the message and not with the one in the slot, which is already
    // empty by now.
    Game.data.bag.treasure.treasureOff({ treasureData: treasure, heroData: hero })
    Game.msg.sendCli(MsgCliHero.TreasureOff, { heroUid, treasureData: treasure })
  }

  /** All heroes that wear the treasure share one item. */
  treasureLevelUp(body: { data: TreasureRecord }): void {
    // A record without `herosOn` ends here, before the treasure bag hears of it; an empty list
    // goes on to the bag.
    if (!body.data.herosOn) return
    const treasure = new TreasureData(body.data)
    for (const uid of body.data.herosOn) {
      const hero = this.getItem(uid)
      // The slots hold the same object, so a change made through one hero shows on the others too.
      if (hero) hero.treasureDic[ONLY] = treasure
    }
    Game.data.bag.treasure.treasureLevelUp(body)
  }

  badgeOn({ heroUid, pos, rune }: { heroUid: string; pos: number; rune: BadgeRecord }): void {
    const hero = this.getItem(heroUid)
    if (!hero) return
    // Replaces whatever was in the slot; an earlier badge there isn't handed back to a bag here.
    hero.badgeDic[pos] = new BadgeData(rune)
    Game.msg.sendCli(MsgCliHero.BadgeOn, { heroUid, badgeData: rune })
  }

  badgeOff({ heroUid, pos }: { heroUid: string; pos: number }): void {
    const hero = this.getItem(heroUid)
    if (!hero) return
    takeOff(hero.badgeDic, [pos])
    Game.msg.sendCli(MsgCliHero.BadgeOff, { heroUid })
  }

  badgeLvUp(body: gear.BadgeReply): void {
    // The badge upgrades work like those of equipment, with the piece found by `badgeOf`.
    gear.apply(this.badgeOf(body), body, gear.badgeLvUp)
  }

  badgeBreakthrough(body: gear.BadgeReply): void {
    gear.apply(this.badgeOf(body), body, gear.badgeBreakthrough)
  }

  badgeRecastingRec(body: gear.BadgeReply): void {
    gear.apply(this.badgeOf(body), body, gear.badgeRecastingRec)
  }

  badgeLock({ heroUid, pos, lock }: { heroUid: string; pos: number; lock: boolean }): void {
    // Goes by the slot alone, as the message names no uid to compare. An empty slot ends it
    // without a message.
    const badge = this.getItem(heroUid)?.badgeDic[pos]
    if (!badge) return
    badge.updataLock({ lock })
    Game.msg.sendCli(MsgCliHero.BadgeLockChange, { heroUid })
  }

  spicesOn({ heroUid, pos, spice }: { heroUid: string; pos: number; spice: SpicesRecord }): void {
    const hero = this.getItem(heroUid)
    if (!hero) return
    // `pos` is the slot, and the message repeats it next to the record.
    hero.spicesDic[pos] = new SpicesData(spice)
    Game.msg.sendCli(MsgCliHero.SpicesOn, { heroUid, spicesData: spice, pos })
  }

  spicesOff({ heroUid, posList }: PosList): void {
    const hero = this.getItem(heroUid)
    if (!hero) return
    // Several slots can be emptied at once, with a single message for all of them.
    takeOff(hero.spicesDic, posList)
    Game.msg.sendCli(MsgCliHero.SpicesOff, { heroUid, posList })
  }

  spicesLvUp(body: gear.SpicesReply): void {
    gear.apply(this.spicesOf(body), body, gear.spicesLvUp)
  }

  spicesWashRec(body: gear.SpicesReply): void {
    gear.apply(this.spicesOf(body), body, gear.spicesWashRec)
  }

  talentGridUnlock({ uid, pos }: { uid: string; pos: number; reward?: unknown }): void {
    const hero = this.getItem(uid)
    if (!hero) return
    // A hero may come without talents, so both maps are created on first use. `mapPos` marks the
    // unlocked places and `map` holds the talent chosen for a place.
    hero.talent ??= { map: {}, mapPos: {} }
    hero.talent.mapPos[pos] = true
    Game.msg.sendCli(MsgCliHero.TalentGridUnlock, { uid, pos })
  }

  talentUpdate(body: { uid: string; pos: number; tid: number }): void {
    const hero = this.getItem(body.uid)
    if (!hero) return
    hero.talent ??= { map: {}, mapPos: {} }
    // A `tid` of 0 or less empties the place: 305 at `pos` 2 sets `map[2]` to 305, and a later 0
    // removes that key. The mark in `mapPos` stays, so the place remains unlocked.
    if (body.tid > 0) hero.talent.map[body.pos] = body.tid
    else delete hero.talent.map[body.pos]
    Game.msg.sendCli(MsgCliHero.TalentUpdate, body)
  }

  private equipOf(body: gear.EquipReply): EquipData | undefined {
    // Gives undefined if the hero isn't owned, the slot is empty or another piece is in it.
    // `badgeOf` and `spicesOf` follow the same rule with their own slots and records.
    return inSlot(this.getItem(body.heroUid!)?.equipDic, body.pos, body.equip)
  }

  private badgeOf(body: gear.BadgeReply): BadgeData | undefined {
    return inSlot(this.getItem(body.heroUid!)?.badgeDic, body.pos, body.rune)
  }

  private spicesOf(body: gear.SpicesReply): SpicesData | undefined {
    return inSlot(this.getItem(body.heroUid!)?.spicesDic, body.pos, body.spice)
  }
}
