import type { ItemRecord } from '#game/base/data/bag/records'
import type { FoodTable } from '#game/base/rules/strengthen'
import { ItemType } from '#game/base/util/def/Type'
import { refusals } from '../../content/tables/texts'
import type { Player } from '../feature'
import { uidsIn } from '../given'
import { refuse } from '../refuse'
import { findRow } from '../rows'
import { remove } from './bag'
import { isCount } from './items'
import { findItem, type OwnedItem } from './owned'
import { pay } from './pay'

/** Pieces of one kind that may be used up for another: none that is worn or locked, each once. Null if one is not. */
export function spareItems(player: Player, type: number, uids: unknown, target?: OwnedItem): OwnedItem[] | null {
  const found = uidsIn(uids)?.map(uid => findItem(player.role, type, uid))
  const spare = found?.flatMap(other => (other && !other.hero && !other.item.lock ? other.item : []))
  return spare && spare.length === found!.length && !(target && spare.includes(target)) ? spare : null
}

/** What props add to a piece that is fed with them; null if some are no food. */
function worthOf(table: FoodTable, props: readonly ItemRecord[]): number | null {
  let sum = 0
  for (const { type, tid, num } of props) {
    const row = type === ItemType.Prop && findRow(table, tid)
    if (!row || !isCount(num)) return null
    sum += row.exp * num
  }
  return sum
}

interface Diner {
  type: number
  target: OwnedItem
  /** Lists the props. */
  table: FoodTable
  /** What a piece gives that is eaten. */
  worth(piece: OwnedItem): number
  /** What it costs besides, by the experience. */
  price?(exp: number): ItemRecord
}

/** Feeds a piece with others of its kind, and with props. Answers what was eaten, or null after a refusal: then nothing was. */
export function eat(player: Player, diner: Diner, uids: unknown, props: readonly ItemRecord[]) {
  const pieces = spareItems(player, diner.type, uids, diner.target)
  const byProps = worthOf(diner.table, props)
  if (!pieces || byProps === null) return refuse(player) || null
  const exp = pieces.reduce((sum, piece) => sum + diner.worth(piece), byProps)
  if (!exp) return refuse(player, refusals.nobodyChosen) || null
  if (!pay(player, [...(diner.price ? [diner.price(exp)] : []), ...props])) return null
  remove(
    player,
    pieces.map(({ uid }) => uid),
  )
  return { exp, pieces }
}
