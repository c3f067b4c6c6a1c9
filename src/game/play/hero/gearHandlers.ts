/*
 * Builds one table of handlers that turns the many messages about worn things into a single
 * callback with the hero's uid. A new kind of gear message needs an entry here to be heard.
 */
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'

/** Hears of whatever changes about the things that a hero wears. */
export function gearHandlers(changed: (heroUid?: string) => void): MsgHandlers {
  // The uid may be missing; the callback still runs and has to cope with undefined.
  const own = ({ heroUid }: { heroUid?: string }) => changed(heroUid)
  return {
    [MsgCliHero.EquipOn]: own,
    [MsgCliHero.EquipOff]: own,
    [MsgCliHero.EquipLevelUp]: own,
    [MsgCliHero.EquipGradeUp]: own,
    [MsgCliHero.EquipMark]: own,
    [MsgCliHero.EquipRemark]: own,
    [MsgCliHero.SpiritOn]: own,
    [MsgCliHero.SpiritOff]: own,
    [MsgCliHero.SpiritLevelUp]: own,
    [MsgCliHero.TreasureOn]: own,
    [MsgCliHero.TreasureOff]: own,
    // One treasure message can concern several heroes, so the callback runs once for each, and not
    // at all without a list.
    [MsgCliHero.TreasureLevelUp]: ({ herosOn }) => {
      for (const heroUid of herosOn ?? []) changed(heroUid)
    },
    [MsgCliHero.BadgeOn]: own,
    [MsgCliHero.BadgeOff]: own,
    [MsgCliHero.BadgeLevelUp]: own,
    [MsgCliHero.BadgeLockChange]: own,
    [MsgCliHero.BadgeBreakthrough]: own,
    [MsgCliHero.BadgeRecasting]: own,
    [MsgCliHero.SpicesOn]: own,
    [MsgCliHero.SpicesOff]: own,
    [MsgCliHero.SpicesLvUp]: own,
    [MsgCliHero.SpicesWashs]: own,
  }
}
