/*
 * Applies server replies to single pieces of gear and announces the result. The caller finds the
 * piece, in the bags by uid, and goes through apply, which skips a missing one. The function
 * passed to it copies the values it is about and then sends a message with heroUid and pos as the
 * reply has them.
 */
import { MsgCliHero } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import type { BadgeData } from './BadgeData'
import type { EquipData, SpiritData } from './items'
import type { BadgeRecord, EquipRecord, GearRecord, SpicesRecord } from './records'
import type { SpicesData } from './SpicesData'

// A piece changes in the same way in its bag and on a hero. Each function takes over the server's answer and says so.

/** `heroUid` and `pos` are there when a hero wears the piece. */
interface GearReply {
  heroUid?: string
  pos?: number
}
export type EquipReply = GearReply & { equip: EquipRecord }
export type BadgeReply = GearReply & { rune: BadgeRecord }
export type SpicesReply = GearReply & { spice: SpicesRecord }
export type SpiritReply = GearReply & { fairy: GearRecord }

/** Does nothing for a piece that isn't there. */
export function apply<Item, Reply>(item: Item | undefined, reply: Reply, change: (item: Item, reply: Reply) => void) {
  // A missing piece causes no message either, as it is the change function that sends it.
  if (item) change(item, reply)
}

export function equipLevelUp(item: EquipData, { heroUid, pos, equip }: EquipReply): void {
  // Both values are overwritten as they come: an exp absent from the reply becomes undefined and
  // doesn't keep the old value.
  item.level = equip.level
  item.exp = equip.exp
  Game.msg.sendCli(MsgCliHero.EquipLevelUp, { heroUid, pos, equipUid: item.uid! })
}

export function equipGradeUp(item: EquipData, { heroUid, pos, equip }: EquipReply): void {
  item.grade = equip.grade
  // Taken from the same reply as the grade, so that grade and binding match.
  item.gradeHeroTid = equip.gradeHeroTid
  Game.msg.sendCli(MsgCliHero.EquipGradeUp, { heroUid, pos, equipUid: item.uid! })
}

export function equipMark(item: EquipData, { heroUid, pos, equip }: EquipReply): void {
  // The reply's campMark becomes the item's camp; a camp field in the reply isn't read.
  item.camp = equip.campMark
  Game.msg.sendCli(MsgCliHero.EquipMark, { heroUid, pos, equipUid: item.uid! })
}

export function equipRemark(item: EquipData, { heroUid, pos, equip }: EquipReply): void {
  // The same change as in equipMark; the message of its own lets listeners tell the two apart.
  item.camp = equip.campMark
  Game.msg.sendCli(MsgCliHero.EquipRemark, { heroUid, pos, equipUid: item.uid! })
}

export function badgeLvUp(item: BadgeData, { heroUid, pos, rune }: BadgeReply): void {
  item.updataAll(rune)
  Game.msg.sendCli(MsgCliHero.BadgeLevelUp, { heroUid, pos, badgeUid: item.uid! })
}

export function badgeBreakthrough(item: BadgeData, { heroUid, pos, rune }: BadgeReply): void {
  item.updataAll(rune)
  Game.msg.sendCli(MsgCliHero.BadgeBreakthrough, { heroUid, pos, badgeUid: item.uid! })
}

export function badgeRecastingRec(item: BadgeData, { heroUid, pos, rune }: BadgeReply): void {
  item.updataAll(rune)
  Game.msg.sendCli(MsgCliHero.BadgeRecasting, { heroUid, pos, badgeUid: item.uid! })
}

export function spicesLvUp(item: SpicesData, { heroUid, pos, spice }: SpicesReply): void {
  item.updataAll(spice)
  // The message carries the item itself, where those for equipment, badges and spirits carry a
  // uid. A listener that keeps it sees later changes too.
  Game.msg.sendCli(MsgCliHero.SpicesLvUp, { heroUid, pos, spicesData: item })
}

export function spicesWashRec(item: SpicesData, { heroUid, pos, spice }: SpicesReply): void {
  item.updataAll(spice)
  Game.msg.sendCli(MsgCliHero.SpicesWashs, { heroUid, pos, spicesData: item })
}

export function spiritLevelUp(item: SpiritData, { heroUid, pos, fairy }: SpiritReply): void {
  // A spirit's level lies in its tid, so the change must go through updateTid, which drops the
  // cached row and has the bags renew their groups.
  item.updateTid(fairy.tid)
  Game.msg.sendCli(MsgCliHero.SpiritLevelUp, { heroUid, pos, spiritUid: item.uid! })
}
