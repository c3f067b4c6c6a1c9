/*
 * Keeps each role's friends, applicants and blacklist, and tells the clients concerned about
 * changes. A request enters through ask, which refuses it, settles it at once, leaves it to a
 * neighbour's delayed considerFriend, or puts it on the other's applicant list for answer. Both
 * ways of accepting end in befriend, which writes both roles, as part does when a friendship ends.
 * On entering, a player gets all lists in one message, and friends hear of it.
 */
import type { FriendEntry } from '#game/base/data/friend/records'
import { MsgSrvFriend } from '#game/base/msg/MsgDef'
import type {} from '#game/play/friend/messages'
import '../../../content/tables/friends'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import type { Feature, Player, Role } from '../../feature'
import { isTownsfolk, later, say } from '../../neighbours'
import { refuse } from '../../refuse'
import { globalNumber } from '../../rows'
import type { World } from '../../world'
import { tell } from '../chat/privateChat'
import { briefOf } from './brief'
import { giftsOf } from './friendGifts'

declare module '../../feature' {
  interface Role {
    /** Of townsfolk only the player's side is kept. */
    friends: string[]
    /** Who wants to be a friend. */
    applicants: string[]
    blackList: string[]
  }
}

/** Global parameters. */
const Limit = { friends: 400, applicants: 403, blackList: 404 } as const
/**
 * The list's name picks both the array on the role and the parameter with its limit, so the keys
 * of Limit must match the fields of Role.
 */
const isFull = (role: Role, list: keyof typeof Limit) => role[list].length >= globalNumber(Limit[list])

const PROPOSED = 8
const FOUND = 20

const entryOf = (world: World, role: Role, friend: Role): FriendEntry => ({
  it: briefOf(world, friend),
  chatList: role.talks[friend.id] ?? [],
})

/**
 * Changes the list in place and answers whether the id was there; callers use that to decide
 * whether anything has to be reported.
 */
function without(list: string[], uid: string): boolean {
  const index = list.indexOf(uid)
  if (index >= 0) list.splice(index, 1)
  return index >= 0
}

// ---- finding -----------------------------------------------------------------------------------------

/** Strangers, those first who are as far as the player. */
function propose({ role, world, send }: Player): void {
  const known = [role.id, ...role.friends, ...role.applicants, ...role.blackList]
  const distance = ({ player }: Role) => Math.abs(player.level - role.player.level)
  const strangers = world.people.list().filter(({ id }) => !known.includes(id))
  // The 24 nearest by level are kept and 8 of them drawn, so asking again can bring other faces.
  // The sort works on the array that filter made, not on the world's list.
  const near = strangers.sort((a, b) => distance(a) - distance(b)).slice(0, 3 * PROPOSED)
  send(MsgSrvFriend.FriendRecRec, {
    list: freshDice()
      .pick(near, PROPOSED)
      .map(other => briefOf(world, other)),
  })
}

function search({ role, world, send }: Player, text: unknown): void {
  // The text comes from the client and may not be a string. A blank one finds nobody; without that
  // check it would match every name.
  const name = typeof text === 'string' ? text.trim() : ''
  const found = name ? world.people.list().filter(other => other !== role && other.name.includes(name)) : []
  send(MsgSrvFriend.FriendSeaRec, { list: found.slice(0, FOUND).map(other => briefOf(world, other)) })
}

// ---- becoming friends --------------------------------------------------------------------------------

/** Whether one of two doesn't want to hear of the other. */
const apart = (a: Role, b: Role) => a.blackList.includes(b.id) || b.blackList.includes(a.id)

/**
 * Limits are not checked here, so callers see to them first. A blacklist on either side stops it
 * quietly. Applications are removed on both sides, which also settles two that crossed.
 */
export function befriend(world: World, a: Role, b: Role): void {
  if (apart(a, b)) return
  for (const [role, friend] of [
    [a, b],
    [b, a],
  ] as const) {
    // biome-ignore format: a table
    without(role.applicants, friend.id)
    // Befriending twice adds no second entry, though the message goes out again.
    if (!role.friends.includes(friend.id)) role.friends.push(friend.id)
    world.changed(role)
    world.playerOf(role)?.send(MsgSrvFriend.FriendNewAddRec, { friend: entryOf(world, role, friend) })
  }
}

function ask(player: Player, uid: string): void {
  const { role, world, send } = player
  const other = world.people.find(uid)
  if (!other || other === role) return void refuse(player)
  // The first reason that fits wins; if none does, the chain ends in false and the request goes
  // on.
  const refusal = role.blackList.includes(uid)
    ? refusals.shutOut
    : role.friends.includes(uid)
      ? refusals.alreadyFriends
      : isFull(role, 'friends') && refusals.tooManyFriends
  if (refusal) {
    refuse(player, refusal)
    // The client waits for an answer.
    send(MsgSrvFriend.refuse, { rejectUid: uid })
    return
  }
  // If the other has already applied, asking back counts as a yes.
  if (role.applicants.includes(uid)) befriend(world, role, other)
  else if (isTownsfolk(other)) later(() => considerFriend(world, other, role))
  else if (other.blackList.includes(role.id) || isFull(other, 'applicants'))
    send(MsgSrvFriend.refuse, { rejectUid: uid })
  else if (!other.applicants.includes(role.id)) {
    other.applicants.push(role.id)
    world.changed(other)
    world.playerOf(other)?.send(MsgSrvFriend.FriendAddRec, { item: { applicant: briefOf(world, role) } })
  }
}

/** Most people in town like company. */
function considerFriend(world: World, neighbour: Role, role: Role): void {
  // Time has passed since the request, so friendship and blacklists are looked at again.
  if (role.friends.includes(neighbour.id) || apart(role, neighbour)) return
  if (!isFull(role, 'friends') && freshDice().chance(85)) {
    befriend(world, neighbour, role)
    tell(world, neighbour, role, say('greeting'))
  } else world.playerOf(role)?.send(MsgSrvFriend.refuse, { rejectUid: neighbour.id })
}

function answer(player: Player, uid: string | undefined, ok: boolean): void {
  const { role, world, send } = player
  // Without an id all applicants are settled. The filter also makes a copy, which the loop needs
  // because without shortens role.applicants on the way.
  const settled = role.applicants.filter(applicant => uid === undefined || applicant === uid)
  if (!settled.length) return void refuse(player)
  for (const applicant of settled) {
    const other = world.people.find(applicant)
    // Applicants who don't fit stay on the list. With room for one friend and three waiting, the
    // first is accepted, the second brings the refusal and ends the loop, and two remain. If only
    // the other is full, the loop goes on to the next.
    if (ok && (isFull(role, 'friends') || (other && isFull(other, 'friends')))) {
      refuse(player, refusals.tooManyFriends)
      if (isFull(role, 'friends')) return
      continue
    }
    // An applicant who can no longer be found is still removed and reported, with nobody to
    // befriend or refuse.
    without(role.applicants, applicant)
    send(MsgSrvFriend.FriendApplyRec, { applicantIdHex: [applicant] })
    if (other && ok) befriend(world, role, other)
    else if (other) world.playerOf(other)?.send(MsgSrvFriend.refuse, { rejectUid: role.id })
  }
}

// ---- parting -----------------------------------------------------------------------------------------

function part(world: World, role: Role, uid: string): void {
  const other = world.people.find(uid)
  // Each side is handled on its own: one that is missing or doesn't list the friend is passed over
  // without a message. The chat kept under the friend's id goes with the friendship.
  for (const [one, friend] of [
    [role, uid],
    [other, role.id],
  ] as const) {
    // biome-ignore format: a table
    if (!one || !without(one.friends, friend)) continue
    delete one.talks[friend]
    world.changed(one)
    world.playerOf(one)?.send(MsgSrvFriend.FriendDelRec, { uid: friend })
  }
}

function shutOut(player: Player, uid: string): void {
  const { role, world, send } = player
  const other = world.people.find(uid)
  if (!other || other === role || role.blackList.includes(uid)) return void refuse(player)
  if (isFull(role, 'blackList')) return void refuse(player, refusals.blackListFull)
  // The friendship ends first, with its messages to both, then applications in either direction
  // are dropped, so that nothing stays open between the two once the id is on the blacklist.
  part(world, role, uid)
  without(role.applicants, uid)
  without(other.applicants, role.id)
  world.changed(other)
  role.blackList.push(uid)
  send(MsgSrvFriend.AddblackRec, { friend: { it: briefOf(world, other) } })
}

/** Friends see who comes and goes. */
function tellFriends(role: Role, world: World): void {
  for (const uid of role.friends) {
    const friend = world.roles.get(uid)
    if (friend) world.playerOf(friend)?.send(MsgSrvFriend.FriendUpData, { it: briefOf(world, role) })
  }
}

/** Who knows whom. */
export const friends: Feature = {
  newRole: role => {
    role.friends = []
    role.applicants = []
    role.blackList = []
  },
  standings: { friends: role => role.friends.length },
  newDay: (role, { world }) => {
    // With three or more waiting, nobody new comes, so unanswered applications from town don't
    // pile up.
    if (isTownsfolk(role) || isFull(role, 'applicants') || role.applicants.length > 2) return
    const near = world.people.townsfolk().filter(({ id, player }) => {
      const known = role.friends.includes(id) || role.applicants.includes(id) || role.blackList.includes(id)
      // A player at level 40 can hear from townsfolk of levels 16 to 64.
      return !known && Math.abs(player.level - role.player.level) < 25
    })
    role.applicants.push(
      ...freshDice()
        .pick(near, 1)
        .map(({ id }) => id),
    )
  },
  enter: ({ role, world, send }) => {
    // Ids that no longer lead to a role are left out, here and in what the client sees, but stay
    // in the stored lists.
    const people = (uids: readonly string[]) => uids.flatMap(uid => world.people.find(uid) ?? [])
    send(MsgSrvFriend.FriendDataRec, {
      data: {
        list: people(role.friends).map(friend => entryOf(world, role, friend)),
        apply: { items: people(role.applicants).map(other => ({ applicant: briefOf(world, other) })) },
        blackList: {
          items: Object.fromEntries(people(role.blackList).map(other => [other.id, { it: briefOf(world, other) }])),
        },
        gift: giftsOf(role),
      },
    })
    tellFriends(role, world)
  },
  left: tellFriends,
  handlers: {
    [MsgSrvFriend.FriendRecReq]: propose,
    [MsgSrvFriend.FriendSeaReq]: (player, { name }) => search(player, name),
    [MsgSrvFriend.FriendAddReq]: (player, { uid }) => ask(player, uid),
    [MsgSrvFriend.FriendApplyReq]: (player, { applicantIdHex, ok }) => answer(player, applicantIdHex, ok),
    [MsgSrvFriend.FriendDelReq]: (player, { tarIdHex }) => {
      const { role, world } = player
      if (role.friends.includes(tarIdHex)) part(world, role, tarIdHex)
      else refuse(player)
    },
    [MsgSrvFriend.AddblackReq]: (player, { uid }) => shutOut(player, uid),
    // Only the blacklist changes; a friendship that shutOut ended does not come back.
    [MsgSrvFriend.DelblackReq]: (player, { uid }) => {
      if (without(player.role.blackList, uid)) player.send(MsgSrvFriend.DelblackRec, { uid })
      else refuse(player)
    },
  },
}
