/*
 * Raises heroes to their next star and gives back what the heroes spent on it leave behind. A
 * request names several heroes, each with its own payment, and each goes through the same step:
 * price, pay, change the hero's tid in place. One reply at the end covers those that succeeded, so
 * a failed payment doesn't undo the others.
 */
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { HeroPayment, StarUpReply } from '#game/play/hero/upStar/messages'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { recordsIn } from '../../given'
import { give } from '../../goods/bag'
import { payChosen } from '../../goods/chosen'
import { leftovers } from '../../goods/growth'
import { parseItems } from '../../goods/items'
import { findHero, type OwnedHero } from '../../goods/owned'
import { refuse } from '../../refuse'
import { rowOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { bindToWearer } from '../bag/equipment'
import { tellBase } from './growth'

/** Answers the heroes that were used up for the next star, or null. */
function starUp(player: Player, hero: OwnedHero, payment: HeroPayment): OwnedHero[] | null {
  const { nextId, costItem, costItem1, costHero, costHero1 } = rowOf(TplType.Hero, hero.tid)
  if (!nextId) {
    refuse(player, refusals.gearFinished)
    return null
  }
  const price = [costItem, costItem1, costHero, costHero1].flatMap(cell => parseItems(cell))
  const eaten = payChosen(player, price, payment, hero.uid)
  if (!eaten) return null
  // Changed only once the payment went through, so a hero whose payment failed stays as it was.
  hero.tid = nextId
  const equipMap = bindToWearer(hero)
  tellBase(player, hero)
  if (Object.keys(equipMap).length)
    player.send(MsgSrvHero.EquipOnRec, { heroUid: hero.uid, equipMap: structuredClone(equipMap) })
  countDeed(player.role, 'heroStarUp')
  return eaten
}

function starUpAll(player: Player, requests: readonly ({ uid: string } & HeroPayment)[]): void {
  const list: StarUpReply['list'] = []
  const eaten: OwnedHero[] = []
  const wanted = recordsIn(requests)
  if (!wanted.some(({ uid }) => findHero(player.role, uid))) return void refuse(player)
  for (const { uid, ...payment } of wanted) {
    // Looked up inside the loop, since an earlier star of the same request may have used up this
    // hero; it is then skipped.
    const hero = findHero(player.role, uid)
    // Read before starUp, which overwrites hero.tid with the next row's id.
    const tidOld = hero?.tid ?? 0
    const used = hero && starUp(player, hero, payment)
    if (!used) continue
    list.push({ uid, tidOld })
    eaten.push(...used)
  }
  if (!list.length) return
  // Worked out once from the used-up heroes of the whole request, so the reply carries a single
  // reward.
  const items = leftovers(eaten)
  give(player, items)
  player.send(MsgSrvHero.StarUpRec, { list, reward: { empty: !items.length, tplRwd: { items }, insRwd: {} } })
}

/** How heroes gain stars. */
export const stars: Feature = {
  handlers: {
    [MsgSrvHero.StarUpReq]: (player, { list }) => starUpAll(player, list),
  },
}
