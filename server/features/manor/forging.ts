/*
 * Merges a set of equal badges into another one, with a chance to fail, and counts what is melted
 * on the way. `forge` adds to `meltingNum` in the role's badge counts, and `claim` takes from it
 * in exchange for a reward badge. Both finish by sending the new counts.
 */
import { MsgSrvHero, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ManorBuildingId } from '#game/base/util/def/ManorBuildingId'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/badge/messages'
import type {} from '#game/play/hero/messages'
import type {} from '#game/play/notice/messages'
import { notices, refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import type { Feature, Player } from '../../feature'
import { remove, reward } from '../../goods/bag'
import { spareItems } from '../../goods/meals'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, globalOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { findBadge } from '../bag/badges'
import { sendCounts } from '../bag/recasting'

/** The badge that enough smelting makes, and how much that is. */
const REWARD = 701
/**
 * Like `REWARD`, the id of a global row that holds the value, not the value itself.
 */
const NEEDED = 702

const badge = (tid: number) => [{ type: ItemType.Badge, tid, num: 1 }]

/** Better badges leave more. */
const leftBy = (tid: number, count: number) => count * 2 ** (tid - 1)

/**
 * `type` and `uids` come straight from the client, so everything is checked before anything is
 * taken.
 */
function forge(player: Player, type: unknown, uids: unknown): void {
  const { role, send } = player
  if (!role.manor.seats[ManorBuildingId.Institute]) return void refuse(player, refusals.notYet)
  const row = findRow(TplType.BadgeForging, Number(type))
  const badges = spareItems(player, ItemType.Badge, uids)
  // When `spareItems` gives no list, the length is undefined and differs from the row's number, so
  // this refuses too.
  if (!row || badges?.length !== row.number || badges.some(({ tid }) => tid !== row.otherid)) return void refuse(player)
  // Paid before the badges go, so a player who cannot pay keeps them.
  if (!pay(player, row.cost)) return
  remove(
    player,
    badges.map(({ uid }) => uid),
  )
  const worked = freshDice().chance(row.success)
  // A failure still gives one badge of the kind put in; the cost and the rest are gone.
  const [made] = reward(player, badge(worked ? row.targetid : row.otherid))
  if (!worked) send(MsgSrvNotice.ToastRec, { contentId: notices.forgingFailed })
  // Counts whether it worked or not: three badges of tid 2 add 3 * 2 = 6.
  role.badgeCounts.meltingNum += leftBy(row.otherid, row.number)
  countDeed(role, 'badgeSynthesis')
  // A copy, so later changes to the badge in the bag do not reach the message.
  send(MsgSrvHero.BadgeSyntheticRec, { rune: structuredClone(findBadge(player, made!.uid)!.item) })
  sendCounts(player)
}

function claim(player: Player): void {
  const { badgeCounts } = player.role
  const needed = Number(globalOf(NEEDED))
  if (badgeCounts.meltingNum < needed) return void refuse(player, refusals.nothingToClaim)
  // Takes off the price and keeps the rest: at 130 with 100 needed, 30 remain. One request gives
  // one badge, however much has piled up.
  badgeCounts.meltingNum -= needed
  reward(player, badge(Number(globalOf(REWARD))))
  sendCounts(player)
}

/** The manor's institute merges badges into better ones. */
export const forging: Feature = {
  handlers: {
    [MsgSrvHero.BadgeSyntheticReq]: (player, { type, uids }) => forge(player, type, uids),
    [MsgSrvHero.BadgeSmeltingRewardReq]: claim,
  },
}
