/*
 * Hands out the goods of two store tables: rows of the one are delivered through `sells`, rows of
 * the other are exchanged at a cost when the client asks. The first exchange of a row is worth
 * more, so `role.exchanged` notes the rows used, and `tell` sends that map on entering and after
 * an exchange.
 */
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/store/messages'
import { FIRST_EXCHANGE } from '../../../content/tables/store/currency'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'

declare module '../../feature' {
  interface Role {
    /** Exchanges for shards that the player made before. */
    exchanged: Record<number, boolean>
  }
}

const tell = ({ role, send }: Player) => send(MsgSrvStore.StoreInfoRec, { tokenExchangeRecords: role.exchanged })

/** Diamonds for real money, and shards for diamonds. */
export const currency: Feature = {
  newRole: role => {
    role.exchanged = {}
  },
  enter: tell,
  sells: itemTid => {
    const row = rowsOf(TplType.StoreRechargeable).find(({ pay }) => pay === itemTid)
    return row && { deliver: (player, num) => void reward(player, parseItems(row.item, num)) }
  },
  handlers: {
    [MsgSrvStore.StoreBuReq]: (player, { configId }) => {
      const { role } = player
      const row = findRow(TplType.StoreConversion, configId)
      if (!row) return void refuse(player, refusals.soldOut)
      if (!pay(player, row.cost)) return
      // The mark is read here and set afterwards: a row's first exchange passes FIRST_EXCHANGE as
      // the count, later ones pass 1.
      reward(player, parseItems(row.item, role.exchanged[row.id] ? 1 : FIRST_EXCHANGE))
      role.exchanged[row.id] = true
      tell(player)
    },
  },
}
