/*
 * Keeps an atlas of the characters a player has met and of the bonds between them. Heroes enter it
 * through gained, or on entering the game if they are already owned, and each card then yields one
 * reward. Met characters can be activated in a bond; once all its members are, the bond's own
 * reward can be claimed. Activated members also add to the attributes that blessings returns.
 */
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { type AttrDic, addText } from '#game/base/rules/attrs'
import { membersOf } from '#game/base/rules/bonds'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/hero/messages'
import '../../../content/tables/atlas'
import { gain } from '../../../content/goods'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { ownIn } from '../../given'
import { reward } from '../../goods/bag'
import { isHero } from '../../goods/changes'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, rowOf } from '../../rows'

interface Bond {
  tid: number
  active: boolean
  got: boolean
  actives: number[]
}

declare module '../../feature' {
  interface Role {
    /** Every character the player has had, and whether its reward was claimed. */
    met: Record<string, boolean>
    /** The bonds in which a member was activated. */
    bonds: Record<string, Bond>
  }
}

const BOND_REWARD = gain({ shards: 100 })

/**
 * Heroes with different tids but one protoId share a card, so the atlas is keyed by protoId.
 */
const protoOf = (tid: number) => rowOf(TplType.Hero, tid).protoId

/** Whoever joins the player for the first time gets a place in the atlas. */
function meet({ role, send }: Player, heroTid: number): void {
  const protoId = protoOf(heroTid)
  // Testing for the key rather than its value matters: false means met but not claimed, and such a
  // card must not be announced again.
  if (protoId in role.met || !findRow(TplType.Tujian, protoId)) return
  role.met[protoId] = false
  send(MsgSrvHero.TujianNewRec, { protoId })
}

function claimCard(player: Player, protoId: number): void {
  const { role, send } = player
  const card = findRow(TplType.Tujian, protoId)
  // Three states meet here: a missing entry was never met, true is already claimed, and only false
  // can be claimed.
  if (!card || role.met[protoId] !== false) return void refuse(player, refusals.nothingToClaim)
  role.met[protoId] = true
  reward(player, card.reward)
  send(MsgSrvHero.TujianRewardRec, { protoId })
}

function activate(player: Player, tid: number, protoId: number): void {
  const { role, send } = player
  const row = findRow(TplType.TujianYoke, tid)
  const members = row ? membersOf(row).map(Number) : []
  if (!isOpen(player, FuncId.TujianYoke) || !members.includes(protoId)) return void refuse(player, refusals.notYet)
  if (!(protoId in role.met)) return void refuse(player, refusals.neverMet)
  // The record of a bond is created with its first activation, after all checks on the bond and
  // the character have passed.
  role.bonds[tid] ??= { tid, active: false, got: false, actives: [] }
  const bond = role.bonds[tid]
  if (bond.actives.includes(protoId)) return void refuse(player, refusals.alreadyDone)
  bond.actives.push(protoId)
  // The bond becomes active with its last member: of three members, two leave it false and the
  // third turns it true. The duplicate check above keeps one character from counting twice.
  bond.active = bond.actives.length >= members.length
  send(MsgSrvHero.TujianYokeActiveRec, { tid, protoId })
}

function claimBond(player: Player, tid: number): void {
  const bond = ownIn(player.role.bonds, tid)
  if (!bond?.active || bond.got) return void refuse(player, refusals.nothingToClaim)
  bond.got = true
  reward(player, BOND_REWARD)
  player.send(MsgSrvHero.TujianYokeRewardRec, { tid })
}

/** Which characters the player has met, and what they have in common. */
export const atlas: Feature = {
  newRole: role => {
    role.met = {}
    role.bonds = {}
  },
  enter: ({ role, send }) => {
    // Catches up on heroes that are owned but have no entry. The ??= leaves true and false alone,
    // so no claimed reward opens again.
    for (const { tid } of role.heroes) role.met[protoOf(tid)] ??= false
    const cards = Object.entries(role.met).map(([id, active]) => [id, { protoId: Number(id), active }] as const)
    send(MsgSrvHero.TujianRec, { data: Object.fromEntries(cards) })
  },
  blessings: ({ bonds }) => {
    const attrs: AttrDic = {}
    // Bonds count before they are complete: the number of activated members goes along with the
    // attributes, so one of three already contributes.
    for (const { tid, actives } of Object.values(bonds))
      addText(attrs, rowOf(TplType.TujianYoke, tid).attrUp, actives.length)
    return attrs
  },
  gained: (player, things) => {
    for (const { tid } of things.filter(isHero)) meet(player, tid)
  },
  handlers: {
    [MsgSrvHero.TujianYokeReq]: ({ role, send }) => send(MsgSrvHero.TujianYokeRec, { yokeGots: role.bonds }),
    [MsgSrvHero.TujianRewardReq]: (player, { protoId }) => claimCard(player, protoId),
    // Bond members are compared as numbers, hence the conversion.
    [MsgSrvHero.TujianYokeActiveReq]: (player, { tid, protoId }) => activate(player, tid, Number(protoId)),
    [MsgSrvHero.TujianYokeRewardReq]: (player, { tid }) => claimBond(player, tid),
  },
}
