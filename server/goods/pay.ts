import { MsgSrvNotice } from '#game/base/msg/MsgDef'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type { Player, Role } from '../feature'
import { countDeed } from '../tasks/groups'
import { remove } from './bag'
import { tellNumbers } from './changes'
import { type Items, parseItems, sumItems } from './items'
import { itemsOf, type OwnedItem, wanted } from './owned'

interface Need {
  type: number
  tid: number
  num: number
}

/** What may be spent on a need: the least improved first, never what is locked. */
function spendable(role: Role, { type, tid }: Need, spare?: string): OwnedItem[] {
  if (type === ItemType.Hero || wanted(type, tid)) throw new Error('heroes are paid with payChosen')
  const worth = ({ level = 0, exp = 0, grade = 0 }: OwnedItem) => level * 1e9 + grade * 1e8 + exp
  return itemsOf(role, type)
    .filter(item => item.tid === tid && item.uid !== spare && !item.lock && !item.herosOn?.length)
    .sort((a, b) => worth(a) - worth(b))
}

const short = (role: Role, needs: readonly Need[], spare?: string) =>
  needs.find(need => spendable(role, need, spare).reduce((sum, { num }) => sum + num, 0) < need.num)

export const canPay = (role: Role, price: Items, times = 1): boolean => !short(role, sumItems(parseItems(price, times)))

/**
 * Takes a price, all or nothing, and answers whether it was paid; whoever can't pay is told what is missing.
 * `spare` names a piece that must stay, such as the one that the price improves.
 */
export function pay(player: Player, price: Items, times = 1, spare?: string): boolean {
  const { role } = player
  const needs = sumItems(parseItems(price, times))
  const item = short(role, needs, spare)
  if (item) {
    player.send(MsgSrvNotice.ShortageRec, { item })
    return false
  }
  const smaller: OwnedItem[] = []
  const gone: string[] = []
  for (const need of needs) {
    let left = need.num
    for (const pile of spendable(role, need, spare)) {
      if (left <= 0) break
      const taken = Math.min(left, pile.num)
      left -= taken
      pile.num -= taken
      // A purse stays when it is empty.
      if (pile.num || need.type === ItemType.Wealth) smaller.push(pile)
      else gone.push(pile.uid)
    }
    if (need.type === ItemType.Wealth && need.tid === WealthType.W1) countDeed(role, 'spendShards', need.num)
  }
  tellNumbers(player, smaller)
  remove(player, gone)
  return true
}
