import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import '../../../content/tables/halos'
import type { Role } from '../../feature'
import { type Items, parseItems } from '../../goods/items'
import { countOf } from '../../goods/owned'
import { findRow } from '../../rows'
import type {} from '../master/halos'
import { owns } from '../space/decorations'

/** Whether goods that have a use only once have done their work, or wait in the bag; null for all others. */
export function hasAlready(role: Role, goods: Items): boolean | null {
  const [only, more] = parseItems(goods)
  if (!only || more || only.type !== ItemType.Prop) return null
  const emblem = findRow(TplType.PropHaloTip, only.tid)
  const card = findRow(TplType.DecorateActiveItem, only.tid)
  if (!emblem && !card) return null
  return (
    countOf(role, only.type, only.tid) > 0 ||
    role.halos.some(({ type }) => type === emblem?.type) ||
    (!!card && owns(role, card.type, card.itemId))
  )
}
