/*
 * Keeps what a player was given to wear and decides what may be put on. Props arrive through
 * `activate` and VIP frames through `settled`; both ask `owns` before `grant`, which adds without
 * looking. Granted things lie in `role.decorations` by kind, while what is worn lies in
 * `role.player`, so a handler checks first, then writes the worn part and echoes it to the client.
 * Honours also bring experience, which `claimLevel` turns into rewards.
 */
import type { HonorProgress, OwnedDecoration } from '#game/base/data/decorate/records'
import { MsgSrvDecorate, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { attrsOfAll, isUnlocked } from '#game/base/rules/decorations'
import { TplType } from '#game/base/tpl/TplType'
import { ActiveType, DecorateType } from '#game/base/util/def/Type'
import type {} from '#game/play/space/messages'
import '../../../content/tables/decorations'
import { notices, refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'

declare module '../../feature' {
  interface Role {
    /** What items and deeds gave the player to put on, by kind. */
    decorations: Record<number, OwnedDecoration[]>
    honours: HonorProgress
  }
}

const { Head, Frame, Avatar, Title, HeroSkin, Honor } = DecorateType
/**
 * Marks a thing without an end; nothing here compares it with the clock.
 */
const FOR_GOOD = -1

/**
 * Makes the kind's list on first use, so even a question such as `owns` can leave an empty list in
 * the role. It returns the stored list itself, which is why the push in `grant` lasts.
 */
const ownedOf = ({ decorations }: Role, kind: number): OwnedDecoration[] => (decorations[kind] ??= [])
export const owns = (role: Role, kind: number, tid: number) => ownedOf(role, kind).some(owned => owned.tid === tid)
export const skinsOf = (role: Role): number => ownedOf(role, HeroSkin).length

/**
 * Callers must have ruled out that the thing is owned: a second grant of an honour would list it
 * twice and add its experience again.
 */
function grant(player: Player, type: number, tid: number): void {
  const { role, send, now } = player
  // Spreading `false` adds no fields, so only honours carry an `activeTime`.
  const item = { tid, expireTime: FOR_GOOD, ...(type === Honor && { activeTime: now() }) }
  ownedOf(role, type).push(item)
  send(MsgSrvDecorate.ActiveRec, { type, item })
  // False for other kinds, and empty for an honour without a row: either way the thing is owned by
  // now, but no experience is added.
  const row = type === Honor && findRow(TplType.Honor, tid)
  if (!row) return
  role.honours.exp += row.exp
  role.honours.collectTids.push(tid)
  send(MsgSrvDecorate.HonorDataRec, role.honours)
}

/** Gives for good what a prop decorates with; whoever has it gets something else. Answers whether the prop has a use. */
export function activate(player: Player, prop: number): boolean {
  const row = findRow(TplType.DecorateActiveItem, prop)
  if (!row) return false
  // A prop whose decoration is owned already still has a use: it pays `returnRwd` and the answer
  // is true. False means only that the prop has no row in this table.
  if (owns(player.role, row.type, row.itemId)) {
    reward(player, row.returnRwd)
    return true
  }
  grant(player, row.type, row.itemId)
  player.send(MsgSrvNotice.ToastRec, { contentId: notices.decorated })
  return true
}

/** Whether the player may wear a head or a figure; frames and titles are worn by whoever owns them. */
function mayWear(role: Role, kind: typeof Head | typeof Avatar, tid: number): boolean {
  // Being on the owned list is just one of the facts handed to `isUnlocked`, next to the VIP
  // level, characters met and hero skins. A tid without a row can't be worn.
  const row = findRow(kind === Head ? TplType.Head : TplType.Avatar, tid)
  return (
    !!row &&
    isUnlocked(row, {
      vip: role.player.vip,
      met: protoId => protoId in role.met,
      hasSkin: skin => owns(role, HeroSkin, skin),
      owns: id => owns(role, kind, id),
    })
  )
}

// ---- honours -----------------------------------------------------------------------------------------

const SLOTS = [1, 2, 3]

/**
 * An honour hangs in one slot at a time, so moving it means taking it off first. A slot in use is
 * overwritten; the honour that hung there stays on the owned list.
 */
function putOnHonour(player: Player, tid: number, pos: number): void {
  const { role, send } = player
  const { pendants } = role.player
  const honour = ownedOf(role, Honor).find(owned => owned.tid === tid)
  if (!honour || !SLOTS.includes(pos)) return void refuse(player)
  if (SLOTS.some(slot => pendants[slot]?.tid === tid)) return void refuse(player, refusals.alreadyDone)
  pendants[pos] = honour
  send(MsgSrvDecorate.ChangeHonorRec, { pendants })
}

function takeOffHonour(player: Player, pos: number): void {
  const { pendants } = player.role.player
  if (!SLOTS.includes(pos) || !pendants[pos]) return void refuse(player)
  delete pendants[pos]
  player.send(MsgSrvDecorate.ChangeHonorRec, { pendants })
}

function claimLevel(player: Player): void {
  const { honours } = player.role
  // Levels are claimed one by one and in order: after level 2 the row of level 3 is looked up, and
  // past the last row nothing is left to claim. Experience isn't spent, so `exp` is compared as a
  // running total.
  const row = findRow(TplType.HonorLv, honours.rwdGotLevel + 1)
  if (!row) return void refuse(player, refusals.nothingToClaim)
  if (honours.exp <= row.exp) return void refuse(player, refusals.notYet)
  honours.rwdGotLevel = row.id
  reward(player, row.reward)
  player.send(MsgSrvDecorate.HonorDataRec, honours)
}

/** Heads, frames, titles and the like that players collect and wear. */
export const decorations: Feature = {
  newRole: role => {
    role.decorations = { [Frame]: [{ tid: 1001, expireTime: FOR_GOOD }] }
    role.honours = { exp: 0, collectTids: [], rwdGotLevel: 0 }
  },
  grow: ({ player, createTime }, dice) => {
    // One medal for every full 50 levels: level 120 gives floor(2.4) = 2, hung in slots 1 and 2,
    // and below level 50 there is none.
    const medals = dice.pick(rowsOf(TplType.Honor), Math.floor(player.level / 50))
    for (const [index, { id: tid }] of medals.entries())
      player.pendants[index + 1] = { tid, expireTime: FOR_GOOD, activeTime: createTime }
    if (player.level > 100) player.title = { tid: dice.pick(rowsOf(TplType.Title), 1)[0]!.id }
  },
  enter: ({ role, send }) => {
    const owned = (kind: number) => ({ list: ownedOf(role, kind) })
    send(MsgSrvDecorate.DataRec, {
      data: {
        headIcon: owned(Head),
        headFrame: owned(Frame),
        avartar: owned(Avatar),
        title: owned(Title),
        heroSkin: owned(HeroSkin),
        pendant: { ...owned(Honor), ...role.honours },
      },
    })
  },
  // Titles and honours add their attributes by being owned, whether or not they are worn.
  support: role => ({
    attrs: [
      attrsOfAll(ownedOf(role, Title).map(({ tid }) => findRow(TplType.Title, tid))),
      attrsOfAll(ownedOf(role, Honor).map(({ tid }) => findRow(TplType.Honor, tid))),
    ],
  }),
  // Frames that need no item come by themselves.
  settled: player => {
    // `owns` keeps a repeated call from granting a frame twice, and a VIP level that jumps ahead
    // brings the frames of the levels between as well.
    const { role } = player
    for (const { id, needType, needValue } of rowsOf(TplType.Frame))
      if (needType === ActiveType.Vip && role.player.vip >= needValue! && !owns(role, Frame, id))
        grant(player, Frame, id)
  },
  handlers: {
    [MsgSrvDecorate.ChangeHeadReq]: (player, { tid }) => {
      if (!mayWear(player.role, Head, tid)) return void refuse(player)
      player.role.player.headIcon = { tid }
      player.send(MsgSrvDecorate.ChangeHeadRec, { headIcon: { tid } })
    },
    [MsgSrvDecorate.ChangeFrameReq]: (player, { tid }) => {
      if (!owns(player.role, Frame, tid)) return void refuse(player)
      player.role.player.headFrame = { tid }
      player.send(MsgSrvDecorate.ChangeFrameRec, { headFrame: { tid } })
    },
    [MsgSrvDecorate.ChangeAvatarReq]: (player, { tid }) => {
      if (!mayWear(player.role, Avatar, tid)) return void refuse(player)
      player.role.player.avatar = { tid }
      player.send(MsgSrvDecorate.ChangeAvatarRec, { avatar: { tid } })
    },
    [MsgSrvDecorate.ChangeTitleReq]: (player, { tid }) => {
      if (!owns(player.role, Title, tid)) return void refuse(player)
      player.role.player.title = { tid }
      player.send(MsgSrvDecorate.ChangeTitleRec, { title: { tid } })
    },
    [MsgSrvDecorate.OnHonorReq]: (player, { tid, pos }) => putOnHonour(player, tid, pos),
    [MsgSrvDecorate.OffHonorReq]: (player, { pos }) => takeOffHonour(player, pos),
    [MsgSrvDecorate.GetHonorRwdReq]: claimLevel,
  },
}
