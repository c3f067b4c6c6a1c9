/*
 * Raises the crests of the six camps, each of which strengthens the heroes of its camp. The next
 * step of a crest decides the way forward: a step without a logo is filled by charges, one with a
 * logo is paid for at once through levelUp. Both ways check with stepOf, pay, and end in advance,
 * which changes the crest and tells the player.
 */
import type { FamilyCrest } from '#game/base/data/familyCrest/FamilyCrestData'
import { MsgSrvFamilyCrest } from '#game/base/msg/MsgDef'
import { chargesOf, crestAttrs, crestHeld, crestStep } from '#game/base/rules/crest'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/hero/familyCrest/messages'
import type { HeroPayment } from '#game/play/hero/upStar/messages'
import { worldTables } from '../../../content/table'
import '../../../content/tables/kinship'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { reward } from '../../goods/bag'
import { payChosen } from '../../goods/chosen'
import { leftovers } from '../../goods/growth'
import { pay } from '../../goods/pay'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'

declare module '../../feature' {
  interface Role {
    /** One for each camp, in their order. */
    crests: FamilyCrest[]
  }
}

const CAMPS = [1, 2, 3, 4, 5, 6]

/** The crest of a camp and the step before it, if the player may work on it. */
function stepOf(player: Player, camp: number) {
  // Null covers three cases alike: no crest for that camp, the feature not yet open, and no
  // further step to take.
  const crest = player.role.crests.find(({ type }) => type === camp)
  const step = crest && isOpen(player, FuncId.FamilyCrest) ? crestStep(worldTables, crest) : undefined
  return crest && step ? { crest, step } : null
}

function advance({ send }: Player, crest: FamilyCrest, level: number, times: number): void {
  // The old level must be read before the assignment, as the message carries both.
  const oldLevel = crest.level
  Object.assign(crest, { level, times })
  send(MsgSrvFamilyCrest.FamilyCrestNAndURec, { type: crest.type, oldLevel, newLevel: level, times })
}

function charge(player: Player, camp: number): void {
  const { crest, step } = stepOf(player, camp) ?? {}
  if (!crest || !step || step.logo) return void refuse(player, refusals.notYet)
  if (!pay(player, step.cost)) return
  // Charges count up to what the step asks for, then start again at 0 on the next level. If a step
  // needs 5, the charge at 4 raises the level, and the one at 3 only stores 4.
  const times = crest.times + 1
  if (times >= chargesOf(step)) advance(player, crest, crest.level + 1, 0)
  else advance(player, crest, crest.level, times)
}

function levelUp(player: Player, camp: number, payment: HeroPayment): void {
  const { crest, step } = stepOf(player, camp) ?? {}
  if (!crest || !step?.logo) return void refuse(player, refusals.notYet)
  // Even a crest whose next step is ready can be held back, depending on the player's level; this
  // is checked before the payment is taken.
  if (crestHeld(worldTables, crest, player.role.player.level)) return void refuse(player, refusals.notYet)
  const eaten = payChosen(player, step.cost, payment)
  if (!eaten) return
  advance(player, crest, crest.level + 1, 0)
  reward(player, leftovers(eaten))
}

/** Crests that strengthen all heroes of their camp. */
export const crests: Feature = {
  newRole: role => {
    role.crests = CAMPS.map(type => ({ type, level: 1, times: 0 }))
  },
  enter: ({ role, send }) => send(MsgSrvFamilyCrest.FamilyCrestDataRec, { data: { list: role.crests } }),
  support: ({ crests }, { camp }) => {
    // Finds the crest by position, not by type, so role.crests must stay in the order of CAMPS:
    // camp 3 is at index 2.
    const attrs = crestAttrs(worldTables, crests[camp - 1]!)
    return { attrs: [Object.fromEntries(attrs.map(({ type, value }) => [type, value]))] }
  },
  handlers: {
    [MsgSrvFamilyCrest.FamilyCrestNoteToReq]: (player, { type }) => charge(player, type),
    [MsgSrvFamilyCrest.FamilyCrestUpLvReq]: (player, { type, ...payment }) => levelUp(player, type, payment),
  },
}
