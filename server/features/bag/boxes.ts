/*
 * Opens boxes of equipment and badges for which the player may choose the contents. Both ways work
 * out and check the contents first, then take the box itself as payment, and last hand over the
 * reward together with the chosen or drawn camp or skills. A refused choice therefore leaves the
 * box in the bag.
 */
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { BoxType, campsOf, jobsOf, piecesOf } from '#game/base/rules/boxes'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/messages'
import { worldTables } from '../../../content/table'
import '../../../content/tables/badges'
import '../../../content/tables/choices'
import { freshDice } from '../../battle/dice'
import type { Feature, Player } from '../../feature'
import { numbersIn } from '../../given'
import { reward } from '../../goods/bag'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'

/**
 * A badge from a box carries exactly this many skills.
 */
const SKILLS = 2

/**
 * The client's wishes for a gear box; which of them count depends on the kind of box.
 */
interface Order {
  tid: number
  job: number
  /** The slot of the chosen piece. */
  pos?: number
  /** The camp of the mark. */
  campMark?: number
}

function openGearBox(player: Player, { tid, job, pos, campMark }: Order): void {
  const box = findRow(TplType.EquipBox, tid)
  if (!box || !jobsOf(box).includes(job)) return void refuse(player)
  const dice = freshDice()
  const all = piecesOf(worldTables, box, job)
  const { camps, free, chosen } = campsOf(box)
  // A random box draws its camp even where the camp could otherwise be chosen.
  const byChoice = chosen && box.type !== BoxType.Random
  // The chosen camp must be among those of the box, and unless the choice is free it must be the
  // first of them.
  if (byChoice && (!campMark || !camps.includes(campMark) || (!free && campMark !== camps[0])))
    return void refuse(player)
  const camp = byChoice ? campMark : dice.pick(camps, 1)[0]
  // A random box draws one piece of all those for the job; otherwise the slot in pos decides.
  const one = box.type === BoxType.Random ? dice.pick(all, 1)[0] : all.find(({ type }) => type === pos)
  // A whole set ignores the single piece above. A slot that matches nothing leaves the list empty,
  // which is refused before payment.
  const pieces = box.type === BoxType.WholeSet ? all : one ? [one] : []
  if (!pieces.length) return void refuse(player)
  if (!pay(player, [{ type: ItemType.Prop, tid, num: 1 }])) return
  const items = pieces.map(({ id }) => ({ type: ItemType.Equip, tid: id, num: 1 }))
  reward(player, items, camp ? { campMark: camp } : undefined)
}

function openBadgeBox(player: Player, tid: number, given: unknown): void {
  const box = findRow(TplType.BadgeCustom, tid)
  const wanted = numbersIn(given)
  if (!box || !wanted) return void refuse(player)
  const offered = rowsOf(TplType.BadgeSkill)
    .filter(({ group }) => group === box.group)
    .map(({ skillid }) => skillid)
  // A random box draws from the skills of its group and ignores the wishes, though the request
  // must still hold a readable list.
  const skillIds = box.random ? freshDice().pick(offered, SKILLS) : wanted
  // Drawn and chosen skills pass the same check, so a group with too few skills is refused as
  // well.
  if (skillIds.length !== SKILLS || !skillIds.every(id => offered.includes(id))) return void refuse(player)
  if (pay(player, [{ type: ItemType.Prop, tid, num: 1 }]))
    reward(player, [{ type: ItemType.Badge, tid: box.badgeid, num: 1 }], { skillIds })
}

/** Boxes of gear that the player may decide about. */
export const boxes: Feature = {
  handlers: {
    [MsgSrvBag.PropEquipZxReq]: openGearBox,
    [MsgSrvBag.PropBadgeZxReq]: (player, { tid, skills }) => openBadgeBox(player, tid, skills),
  },
}
