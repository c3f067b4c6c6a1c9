/*
 * Lets friends send each other one gift a day and turns received gifts into friendship points.
 * Each role holds what arrived, keyed by sender, and the ids it has sent to. Giving passes the
 * notYet and leftToday checks before give delivers to players at once; townsfolk may answer later
 * through thank. Taking only flips recv, so an entry stays until newDay clears it.
 */
import type { FriendGift, GiftRecord } from '#game/base/data/friend/records'
import { MsgSrvFriend } from '#game/base/msg/MsgDef'
import type {} from '#game/play/friend/messages'
import { gain } from '../../../content/goods'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { isTownsfolk, later, say } from '../../neighbours'
import { refuse } from '../../refuse'
import { globalNumber } from '../../rows'
import { countDeed } from '../../tasks/groups'
import type { World } from '../../world'
import { tell } from '../chat/privateChat'

declare module '../../feature' {
  interface Role {
    /** Today's: what came, by who gave it, and who got one. */
    gifts: { from: Record<string, FriendGift>; to: string[] }
  }
}

/** Friendship points in a gift. */
const WORTH = 10
/**
 * The id of a global parameter, not the limit itself; leftToday looks the number up.
 */
const PER_DAY = 401

export const giftsOf = ({ gifts }: Role): GiftRecord => ({
  items: gifts.from,
  sentToday: gifts.to.length,
  sentMap: Object.fromEntries(gifts.to.map(uid => [uid, true])),
})

const leftToday = ({ gifts }: Role) => globalNumber(PER_DAY) - gifts.to.length

/**
 * There is one entry per sender, so a new gift overwrites an older one from the same role.
 */
function bring(world: World, from: Role, to: Role): void {
  const item = { senderUid: from.id, recv: false }
  to.gifts.from[from.id] = item
  world.changed(to)
  world.playerOf(to)?.send(MsgSrvFriend.GiftRec, { item })
}

/**
 * Callers pass ids from notYet and check leftToday first: find is trusted to succeed, and slice(0,
 * -1) would still let ids through. With 2 left and 5 ids, the first 2 get a gift.
 */
function give(player: Player, uids: readonly string[]): void {
  const { role, world, send } = player
  for (const uid of uids.slice(0, leftToday(role))) {
    role.gifts.to.push(uid)
    countDeed(role, 'friendGift')
    const friend = world.people.find(uid)!
    if (!isTownsfolk(friend)) bring(world, role, friend)
    else if (freshDice().chance(60)) later(() => thank(world, friend, role))
  }
  const { sentToday, sentMap } = giftsOf(role)
  send(MsgSrvFriend.GiveRec, { sentToday, sentMap })
}

/** A dish for a dish. */
function thank(world: World, neighbour: Role, role: Role): void {
  // This runs after a delay, in which the friendship may have ended.
  if (!role.friends.includes(neighbour.id)) return
  tell(world, neighbour, role, say('thanks'))
  // A gift already there is left alone, taken or not; replacing a taken one would make it
  // claimable again.
  if (!role.gifts.from[neighbour.id]) bring(world, neighbour, role)
}

/** Answers whether something was there to take. */
function take(player: Player, uids: readonly string[]): boolean {
  const { from } = player.role.gifts
  // The ids may come from the client, so hasOwn keeps inherited names such as "constructor" out.
  const taken = uids.filter(uid => Object.hasOwn(from, uid) && !from[uid]!.recv)
  if (!taken.length) return false
  for (const uid of taken) from[uid]!.recv = true
  player.send(MsgSrvFriend.ReceiveRec, { items: Object.fromEntries(taken.map(uid => [uid, from[uid]!])) })
  reward(player, gain({ friendship: WORTH * taken.length }))
  return true
}

/** Friends who can get something today. */
const notYet = ({ role: { friends, gifts }, world }: Player) =>
  friends.filter(uid => !gifts.to.includes(uid) && world.people.find(uid))

/** Friends send each other a small dish a day. */
export const friendGifts: Feature = {
  newRole: role => {
    role.gifts = { from: {}, to: [] }
  },
  newDay: (role, { world }) => {
    const early = world.people.townsfolk().filter(({ id }) => role.friends.includes(id) && freshDice().chance(40))
    // What nobody has taken yet stays: it may have come this morning.
    const waiting = Object.entries(role.gifts.from).filter(([, { recv }]) => !recv)
    // Waiting gifts come last and so win over a new one from the same sender. New ones have no
    // recv, which counts as untaken.
    role.gifts = { from: Object.fromEntries([...early.map(({ id }) => [id, { senderUid: id }]), ...waiting]), to: [] }
  },
  handlers: {
    [MsgSrvFriend.GiveReq]: (player, { uid }) => {
      if (!notYet(player).includes(uid)) return void refuse(player, refusals.alreadyDone)
      if (leftToday(player.role) > 0) give(player, [uid])
      else refuse(player, refusals.noGiftsLeft)
    },
    [MsgSrvFriend.ReceiveReq]: (player, { uid }) => {
      if (!take(player, [uid])) refuse(player, refusals.nothingToClaim)
    },
    [MsgSrvFriend.Onekeygive]: player => {
      const taken = take(player, Object.keys(player.role.gifts.from))
      const friends = notYet(player)
      // Taking came first, so a refusal goes out only if nothing was taken and nothing can be
      // given.
      if (friends.length && leftToday(player.role) > 0) give(player, friends)
      else if (!taken) refuse(player, friends.length ? refusals.noGiftsLeft : refusals.allGiven)
    },
  },
}
