import { MsgSrvDecorate, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { OwnedDecoration } from '#game/play/space/messages'
import '../../content/tables/decorations'
import { notices } from '../../content/tables/texts'
import type { Feature, Player } from '../feature'
import { reward } from '../goods/bag'
import { findRow } from '../rows'

declare module '../feature' {
  interface Role {
    /** What the player can put on, by kind. */
    decorations: Record<number, OwnedDecoration[]>
  }
}

const FOR_GOOD = -1

/** Gives for good what a prop decorates with; whoever has it gets something else. Answers whether the prop has a use. */
export function activate(player: Player, prop: number): boolean {
  const row = findRow(TplType.DecorateActiveItem, prop)
  if (!row) return false
  const { type, itemId, returnRwd } = row
  const owned = (player.role.decorations[type] ??= [])
  if (owned.some(({ tid }) => tid === itemId)) {
    reward(player, returnRwd)
    return true
  }
  const item = { tid: itemId, expireTime: FOR_GOOD }
  owned.push(item)
  player.send(MsgSrvDecorate.ActiveRec, { type, item })
  player.send(MsgSrvNotice.ToastRec, { contentId: notices.decorated })
  return true
}

/** Heads, frames, titles and the like that players collect. */
export const decorations: Feature = {
  newRole: role => {
    role.decorations = {}
  },
}
