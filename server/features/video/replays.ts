/*
 * Answers requests about recorded fights: watching, listing, admiring, collecting, sharing and
 * looking at a single hero. Fights are looked up on the shelf of the player's world, which also
 * keeps the public counts. What a player admired or collected lies in the role's own `replays`.
 * Handlers that need the fight itself go through `find`, which already tells the player when it is
 * gone, so they simply stop on undefined.
 */
import { MsgSrvBattle, MsgSrvVideo } from '#game/base/msg/MsgDef'
import { powerOf } from '#game/base/rules/attrs'
import { ItemType } from '#game/base/util/def/Type'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import { Attr, Fighter } from '../../battle/fighter'
import { noLater } from '../../clock'
import type { Feature, Player } from '../../feature'
import { noBackground } from '../../people'
import { refuse } from '../../refuse'
import { type Counts, type Replay, recordOf, shelfOf } from './shelf'

/**
 * Most replays that one player can keep in the collection.
 */
const COLLECTED_MOST = 20

/** The replay that a request names, or a word to the player that it is gone. */
function find(player: Player, uid: string): Replay | undefined {
  const replay = shelfOf(player.world).find(uid)
  if (!replay) refuse(player, refusals.replayGone)
  return replay
}

function count({ world }: Player, uid: string, what: keyof Counts): void {
  const shelf = shelfOf(world)
  // Counts are kept only for fights that can be found, so made-up uids leave no entries behind.
  // Nothing is said to the player here.
  if (shelf.find(uid)) shelf.countsOf(uid)[what]++
}

function collect(player: Player, replayUid: string): void {
  const { collected } = player.role.replays
  const replay = find(player, replayUid)
  if (!replay) return
  // Checked before the limit, so a player with a full collection who picks a fight twice hears
  // that it is already there.
  if (collected.some(({ uid }) => uid === replayUid)) return void refuse(player, refusals.alreadyDone)
  if (collected.length >= COLLECTED_MOST) return void refuse(player, refusals.collectionFull)
  // The whole setup is kept, not just its uid. The shelf also searches the collections, so the
  // fight can still be found after it has dropped out of its owner's list.
  collected.unshift(replay)
  player.send(MsgSrvVideo.CollectRes, { replayUid })
}

/** Fights to watch again: lists of them, what players think of them, and the records themselves. */
export const replays: Feature = {
  newRole: role => {
    role.replays = { own: [], collected: [], admired: [] }
  },
  clockBack: ({ replays }, now) => noLater(now, 'now', replays.own),
  documents: {
    '/replay/find/json/': (name, world) => {
      // A name that isn't a number becomes NaN, which equals no replay number, so the answer is
      // null.
      const replay = shelfOf(world).byNumber(Number(name))
      return replay ? recordOf(replay) : null
    },
  },
  handlers: {
    [MsgSrvBattle.VideoReq]: (player, { replayUid }) => {
      const replay = find(player, replayUid)
      if (replay) player.send(MsgSrvBattle.VideoRec, { play: recordOf(replay) })
    },
    [MsgSrvBattle.BattleReportReq]: (player, { replayUid }) => {
      const replay = find(player, replayUid)
      if (replay) player.send(MsgSrvBattle.BattleReportRec, { play: recordOf(replay) })
    },
    [MsgSrvVideo.GroupDataReq]: (player, { group }) => {
      const { role } = player
      // Goes out before the list, so the client already knows which entries the player admired.
      player.send(MsgSrvVideo.AdmireUpdateRes, { admireUids: role.replays.admired })
      player.send(MsgSrvVideo.GroupDataRes, { group: { group, list: shelfOf(player.world).list(role, group) } })
    },
    [MsgSrvVideo.AdmireReq]: (player, { group, replayUid }) => {
      const { admired } = player.role.replays
      if (!find(player, replayUid)) return
      // Each player can raise the count of a fight only once; `admired` is what remembers it.
      if (admired.includes(replayUid)) return void refuse(player, refusals.alreadyDone)
      admired.push(replayUid)
      count(player, replayUid, 'admiredTimes')
      player.send(MsgSrvVideo.AdmireRes, { group, replayUid })
      player.send(MsgSrvVideo.AdmireUpdateRes, { admireUids: admired })
    },
    [MsgSrvVideo.CollectReq]: (player, { replayUid }) => collect(player, replayUid),
    [MsgSrvVideo.CancelCollectReq]: (player, { replayUid }) => {
      const { replays } = player.role
      // Removing a fight that was not collected changes nothing and is confirmed all the same.
      replays.collected = replays.collected.filter(({ uid }) => uid !== replayUid)
      player.send(MsgSrvVideo.CancelCollectRes, { replayUid })
    },
    [MsgSrvVideo.PlayReq]: (player, { group, replayUid }) => {
      // The reply follows even if the fight is gone; `count` then just skips it. Sharing works the
      // same way.
      count(player, replayUid, 'playedTimes')
      player.send(MsgSrvVideo.PlayRes, { group, replayUid })
    },
    [MsgSrvVideo.ShareReq]: (player, { group, replayUid }) => {
      count(player, replayUid, 'sharedTimes')
      player.send(MsgSrvVideo.ShareRes, { group, replayUid })
    },
    [MsgSrvVideo.HeroReq]: (player, { replayUid, team, pos }) => {
      const replay = find(player, replayUid)
      if (!replay) return
      // Teams are numbered from 1, sides from 0: team 2 reads `sides[1]`. A team or position that
      // doesn't exist is refused below.
      const setup = replay.sides[team - 1]?.fighters.find(fighter => fighter.pos === pos)
      if (!setup) return void refuse(player)
      // A fighter is built from the stored setup just to read its attributes, so the client sees
      // the hero as it entered that fight and not as it is today.
      const fighter = new Fighter(team, 0, setup)
      const raw = Object.fromEntries(Object.values(Attr).map(type => [type, Math.round(fighter.get(type))]))
      const hero = { ...setup.hero, type: ItemType.Hero }
      // Power is derived from the rounded attributes, the same numbers that the client receives.
      const power = Math.floor(powerOf(worldTables, raw))
      player.send(MsgSrvVideo.HeroRes, { hero: { hero, attr: { raw }, power, bg: setup.bg ?? noBackground } })
    },
  },
}
