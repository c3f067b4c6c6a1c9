/*
 * Makes furniture to order, one or ten pieces at a time, and takes pieces apart for planks. An
 * order is paid first, then its pieces are drawn by weighted make and evenly spread shape. Its
 * size moves role.furnitureDraws along the reward stages, and pieces and stage rewards are handed
 * over together. A new piece gets its random traits from carve.
 */
import { MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import { furnitureWorth, planksFor } from '#game/base/rules/furniture'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/heroRoom/messages'
import { bonusesOf, CARVED_MAKE, carvedFor, furnitureTid, makeOf, pieces, shares } from '../../../content/furniture'
import { worldTables } from '../../../content/table'
import { type Dice, freshDice, luck } from '../../battle/dice'
import type { Feature, Player } from '../../feature'
import { uidsIn } from '../../given'
import { remove, reward } from '../../goods/bag'
import { parseItems, sumItems } from '../../goods/items'
import { itemsOf } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { pickWeighted } from '../heroCall/draws'

declare module '../../feature' {
  interface Role {
    /** Pieces that were made to order since the last stage was reached. */
    furnitureDraws: number
  }
}

const everyMake = shares.map((_, make) => make)

/** Whom a new piece serves is chance. */
export function carve(tid: number, dice: Dice) {
  // heroAttrStr is split off so that only the carved make gets it, together with a hero. For other
  // makes own is false, which spreads to nothing.
  const { heroAttrStr, ...bonuses } = bonusesOf(tid)
  // Gives 1 to 6; a roll of 0.5 makes 1 + 3 = 4.
  const side = () => 1 + Math.floor(dice.roll() * 6)
  const own = makeOf(tid) === CARVED_MAKE && { heroProtoId: dice.pick(carvedFor, 1)[0]!, heroAttrStr }
  return { level: 0, exp: 0, camp: side(), job: side(), ...bonuses, ...own }
}

const drawPiece = (dice: Dice, makes: readonly number[]): number =>
  furnitureTid(
    pickWeighted(dice, makes, make => shares[make]!),
    Math.floor(dice.roll() * pieces.length),
  )

/** That many pieces; of ten at least one isn't of the plainest make. */
export function drawFurniture(dice: Dice, count: number): number[] {
  const tids = Array.from({ length: count }, () => drawPiece(dice, everyMake))
  // Only the first piece is drawn again, from the makes after the plainest, whose weights keep
  // their proportions.
  if (count >= 10 && tids.every(tid => makeOf(tid) === 0)) tids[0] = drawPiece(dice, everyMake.slice(1))
  return tids
}

const tellDraws = ({ role, send }: Player) =>
  send(MsgSrvHeroRoom.GetFurDataRep, { data: { gainCnt: role.furnitureDraws } })

/** Counts pieces, and answers what the stages that they reach pay. After the last stage the count begins anew. */
function countPieces({ role }: Player, count: number): string[] {
  const stages = rowsOf(TplType.FurReward)
  const end = stages.at(-1)!.second
  const [before, after] = [role.furnitureDraws, role.furnitureDraws + count]
  role.furnitureDraws = after % end
  // With stages at 10, 30 and 50, going from 45 to 65 pays the stage at 50 by the first test and
  // the one at 10 by the second, as 10 + 50 is within 65. The count then goes on from 15.
  return stages
    .filter(({ second }) => (second > before && second <= after) || second + end <= after)
    .map(({ reward }) => reward)
}

function order(player: Player, type: number): void {
  // Type 1 orders one piece and type 2 orders ten; another type finds no row and is refused.
  const mode = rowsOf(TplType.GetFurMode).find(({ here }) => here === [1, 10][type - 1])
  if (!mode) return void refuse(player)
  if (!pay(player, mode.consume)) return
  const made = drawFurniture(luck, mode.here).map(tid => ({ type: ItemType.Furniture, tid, num: 1 }))
  const earned = countPieces(player, mode.here).flatMap(items => parseItems(items))
  reward(player, [...made, ...sumItems(earned)])
  countDeed(player.role, 'furniture', mode.here)
  player.send(MsgSrvHeroRoom.GetFurRep)
  tellDraws(player)
}

function recycle(player: Player, uids: unknown): void {
  const wanted = uidsIn(uids)
  // Goes through the owned pieces, not the request, so a uid sent twice counts once and an unknown
  // one not at all.
  const gone = itemsOf(player.role, ItemType.Furniture).filter(({ uid }) => wanted?.includes(uid))
  if (!gone.length) return void refuse(player)
  remove(
    player,
    gone.map(({ uid }) => uid),
  )
  reward(
    player,
    planksFor(
      worldTables,
      gone.reduce((sum, piece) => sum + furnitureWorth(worldTables, piece), 0),
    ),
  )
}

/** Furniture that is made to order, and taken apart again. */
export const furniture: Feature = {
  newRole: role => {
    role.furnitureDraws = 0
  },
  born: { [ItemType.Furniture]: tid => carve(tid, freshDice()) },
  handlers: {
    [MsgSrvHeroRoom.GetFurDataReq]: tellDraws,
    [MsgSrvHeroRoom.GetFurReq]: (player, { type }) => order(player, type),
    [MsgSrvHeroRoom.FurRecoveryReq]: (player, { uids }) => recycle(player, uids),
  },
}
