/*
 * Lets players learn talents in a guild and lets heroes wear them in slots. Learning moves
 * role.learnedTalents from one level row to the next, and wearNext carries the new level to heroes
 * that wear the old one. A hero's slot must be unlocked with a payment before putOn can fill it;
 * takeOff empties it but leaves it unlocked. The learned rows also feed support and background, as
 * long as the role has a guildLevel.
 */
import { GuildRoom } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { type AttrDic, addText } from '#game/base/rules/attrs'
import { type TalentSlot, talentSlotPrice, talentSlots } from '#game/base/rules/talent'
import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/hero/messages'
import type {} from '#game/play/hero/talent/messages'
import type { HeroPayment } from '#game/play/hero/upStar/messages'
import { worldTables } from '../../../content/table'
import '../../../content/tables/kinship'
import '../../../content/tables/talents'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { ownIn } from '../../given'
import { reward } from '../../goods/bag'
import { payChosen } from '../../goods/chosen'
import { leftovers } from '../../goods/growth'
import { findHero } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { rowOf, rowsOf } from '../../rows'
import { guildWith } from './membership'

declare module '../../feature' {
  interface Role {
    /** What the player learned in guilds: line to the row of its level. */
    learnedTalents: Record<string, number>
  }
}

/** The hero and its slot, if there are both. */
function slotOf({ role }: Player, uid: string, pos: number) {
  // A hero without talents gets a fresh, empty record here that is not yet attached to it. Only
  // unlock stores it, so a refused request leaves the hero unchanged.
  const hero = findHero(role, uid)
  if (!hero || !talentSlots.includes(pos as TalentSlot)) return null
  const talent = hero.talentOn ?? { map: {}, mapPos: {} }
  return { hero, talent, slot: pos as TalentSlot }
}

function unlock(player: Player, uid: string, pos: number, payment: HeroPayment): void {
  const { hero, talent, slot } = slotOf(player, uid, pos) ?? {}
  // mapPos marks the unlocked slots, map holds what is worn in them. A slot that is already open
  // is refused before anything is paid.
  if (!hero || !slot || talent!.mapPos[slot]) return void refuse(player)
  if (rowOf(TplType.Hero, hero.tid).star < rowOf(TplType.TalentGridOpen, slot).needStar)
    return void refuse(player, refusals.notYet)
  const { heroes, items } = talentSlotPrice(worldTables, hero.tid, slot)
  const eaten = payChosen(player, [...items, ...heroes].join('#'), payment, uid)
  if (!eaten) return
  // Attaches the record that slotOf may just have created; without this, the first slot a hero
  // unlocks would be lost.
  hero.talentOn = talent
  talent!.mapPos[slot] = true
  player.send(MsgSrvGuild.TalentGridUnlockRes, { uid, pos })
  reward(player, leftovers(eaten))
}

/** A talent is worn once: it leaves the slot where it was. */
function putOn(player: Player, uid: string, pos: number, line: number): void {
  const { hero, talent, slot } = slotOf(player, uid, pos) ?? {}
  // The client names the line, and the level worn is the one the player has learned, so a request
  // can't ask for a higher one.
  const tid = ownIn(player.role.learnedTalents, line)
  if (!hero || !slot || !talent!.mapPos[slot]) return void refuse(player)
  if (!tid || !player.role.guildLevel) return void refuse(player, refusals.notLearned)
  if (rowOf(TplType.Talent, tid).job !== rowOf(TplType.Hero, hero.tid).job) return void refuse(player)
  // Object.entries makes its list before the loop starts, so takeOff may delete from map
  // meanwhile. The chosen slot is left out because it is overwritten below.
  for (const [other, worn] of Object.entries(talent!.map))
    if (rowOf(TplType.Talent, worn).protoId === line && Number(other) !== slot) takeOff(player, uid, Number(other))
  talent!.map[slot] = tid
  player.send(MsgSrvGuild.HeroTalentUpdateRes, { uid, pos, tid })
}

function takeOff(player: Player, uid: string, pos: number): void {
  const { talent, slot } = slotOf(player, uid, pos) ?? {}
  if (!slot || !talent!.map[slot]) return void refuse(player)
  delete talent!.map[slot]
  // A tid of 0 tells the client that the slot is empty.
  player.send(MsgSrvGuild.HeroTalentUpdateRes, { uid, pos, tid: 0 })
}

/**
 * The comparison is strict, so a line that isn't a number equal to some protoId finds no levels,
 * and learn refuses it.
 */
const levelsOf = (line: unknown) => rowsOf(TplType.Talent).filter(({ protoId }) => protoId === line)

/** The first level is unlocked, all further ones are upgrades; each has its price. */
function learn(player: Player, line: number, first: boolean): void {
  const { role } = player
  if (!guildWith(player, GuildRoom.Talent)) return
  const levels = levelsOf(line)
  const learned = ownIn(role.learnedTalents, line)
  // Unlocking demands that nothing of the line is learned yet, upgrading that something is; a
  // request of the wrong sort is refused.
  if (!levels.length || first !== !learned) return void refuse(player)
  const next = levels.find(({ id }) => id === (learned ?? line) + 1)
  if (!next) return void refuse(player, refusals.alreadyDone)
  if (!pay(player, `${next.upWealth}#${next.upSkillBook}`)) return
  role.learnedTalents[line] = next.id
  player.send(MsgSrvGuild.TalentUpdateResp, { tid: line, curTid: next.id })
  // Worn slots hold the id of a level, not the line, so they have to be moved along. After a first
  // unlock nobody can wear the line yet.
  if (learned) wearNext(player, learned, next.id)
}

/** Heroes that wear the talent go on with its new level. */
function wearNext({ role, send }: Player, before: number, tid: number): void {
  for (const { uid, talentOn } of role.heroes)
    for (const [pos, worn] of Object.entries(talentOn?.map ?? {}))
      if (worn === before) {
        talentOn!.map[Number(pos)] = tid
        send(MsgSrvGuild.HeroTalentUpdateRes, { uid, pos: Number(pos), tid })
      }
}

/** What was learned in guilds helps only while the player is in one, whichever. */
const learnedRows = ({ learnedTalents, guildLevel }: Role) =>
  guildLevel ? Object.values(learnedTalents).map(tid => rowOf(TplType.Talent, tid)) : []

/** What heroes wear of all that guilds teach. */
export const talents: Feature = {
  newRole: role => {
    role.learnedTalents = {}
  },
  support: role => {
    const attrs: AttrDic = {}
    for (const { extraAttr } of learnedRows(role)) addText(attrs, extraAttr as string)
    return { attrs: [attrs] }
  },
  // Adds up the levels of all learned lines: one at level 3 and one at level 2 give 5, and a role
  // outside any guild gives 0.
  background: role => ({ talentLevel: learnedRows(role).reduce((sum, { level }) => sum + level, 0) }),
  guildRecord: ({ role }) => {
    // Every line starts at -1, which stands for not learned, and the spread of learnedTalents then
    // overwrites those the player has. Rows of one line share a key, so repeats collapse.
    const lines = rowsOf(TplType.Talent).map(({ protoId }) => [protoId, -1] as const)
    return { talent: { talentMap: { ...Object.fromEntries(lines), ...role.learnedTalents } } }
  },
  handlers: {
    [MsgSrvGuild.TalentUnlockReq]: (player, { tid }) => learn(player, tid, true),
    [MsgSrvGuild.TalentUpgradeReq]: (player, { tid }) => learn(player, tid, false),
    [MsgSrvGuild.TalentGridUnlockReq]: (player, { uid, pos, ...payment }) => unlock(player, uid, pos, payment),
    // The tid of this message is passed on as the line, not as the row of a level.
    [MsgSrvGuild.TalentOnReq]: (player, { uid, pos, tid }) => putOn(player, uid, pos, tid),
    [MsgSrvGuild.TalentOffReq]: (player, { uid, pos }) => takeOff(player, uid, pos),
  },
}
