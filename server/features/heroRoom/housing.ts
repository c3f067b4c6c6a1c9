/*
 * Keeps the rooms where heroes live: adds floors, moves tenants, places and strengthens furniture,
 * and turns it into attributes for the hero of the room. The state is role.housing, buildings with
 * floors, and the lookups hand out its live records, so writing to one changes the role. A placed
 * piece leaves the bag and is kept in its floor's furs, so a search for a piece has to cover both
 * places.
 */
import type { FurnitureRecord, ItemRecord } from '#game/base/data/bag/records'
import type { FloorRecord, HousingRecord, TenancyChange } from '#game/base/data/heroRoom/records'
import { MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import { feedFurniture, furnitureWorth, planksFor } from '#game/base/rules/furniture'
import { BUILDINGS, FLOORS, furnitureAttr, PLACES, TENANT_STAR } from '#game/base/rules/rooms'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/heroRoom/messages'
import { furnitureTid, roomsAt } from '../../../content/furniture'
import { worldTables } from '../../../content/table'
import { housingRefusals } from '../../../content/tables/furniture'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { recordsIn } from '../../given'
import { put, remove, reward } from '../../goods/bag'
import { eat } from '../../goods/meals'
import { findHero, findItem, type OwnedItem } from '../../goods/owned'
import { refuse } from '../../refuse'
import { findRow, rowOf } from '../../rows'
import { carve } from './furniture'

declare module '../../feature' {
  interface Role {
    housing: HousingRecord
  }
}

const floorsOf = ({ housing }: Role): FloorRecord[] => housing.buildings.flatMap(({ floors }) => floors)
const roomOf = (role: Role, heroUid: string) => floorsOf(role).find(floor => floor.heroUid === heroUid)
const find = (role: Role, buildingNo: number, no: number) =>
  floorsOf(role).find(floor => floor.buildingNo === buildingNo && floor.no === no)

/**
 * 0 stands for a hero whom the role doesn't have, so moveIn and settled can test ownership and
 * star with one number.
 */
const starOf = (role: Role, heroUid: string): number => {
  const hero = findHero(role, heroUid)
  return hero ? rowOf(TplType.Hero, hero.tid).star : 0
}

const newFloor = (buildingNo: number, no: number): FloorRecord => ({ no, buildingNo, heroUid: null, furs: {} })
const tenancy = ({ no, buildingNo, heroUid }: FloorRecord) => ({ no, buildingNo, heroUid })

const tellAll = ({ role, send }: Player) => send(MsgSrvHeroRoom.FloorRep, { data: structuredClone(role.housing) })

/** One more floor on the last building, or the first one of the next. */
function extend(player: Player): void {
  const { housing, player: leader } = player.role
  const rooms = floorsOf(player.role).length
  if (rooms >= BUILDINGS * FLOORS) return void refuse(player, housingRefusals.fullyBuilt)
  if (rooms >= roomsAt(leader.level)) return void refuse(player, housingRefusals.noRoomYet)
  if (housing.buildings.at(-1)!.floors.length >= FLOORS) {
    housing.buildings.push({ floors: [] })
  }
  // Read again, because a new building may just have been added. If a building held five floors
  // and the only one were full, the new room would be building 2, floor 1, as both numbers count
  // from 1.
  const { floors } = housing.buildings.at(-1)!
  const [buildingNo, floor] = [housing.buildings.length, floors.length + 1]
  floors.push(newFloor(buildingNo, floor))
  player.send(MsgSrvHeroRoom.UnlockRoomRep, { buildingNo, floor })
}

/** Whoever lived there moves to where the new tenant comes from. */
function moveIn(player: Player, heroUid: string, buildingNo: number, no: number): void {
  const { role } = player
  const [star, room] = [starOf(role, heroUid), find(role, buildingNo, no)]
  if (!star || !room || room.heroUid === heroUid) return void refuse(player)
  if (star !== TENANT_STAR) return void refuse(player, housingRefusals.notATenant)
  const before = roomOf(role, heroUid)
  // Must come before the next line, which overwrites the old tenant. If A lives in 1-1 and B in
  // 1-2, moving A to 1-2 puts B into 1-1; if 1-2 was empty, 1-1 becomes empty.
  if (before) before.heroUid = room.heroUid
  room.heroUid = heroUid
  // Built after both writes, so it shows the new tenants. stayout is left out when the hero had no
  // room before.
  const change: TenancyChange = { livein: tenancy(room), ...(before && { stayout: tenancy(before) }) }
  player.send(MsgSrvHeroRoom.InHeroRep, change)
}

const fits = (piece: OwnedItem | undefined, pos: number) =>
  !!piece && findRow(TplType.Furniture, piece.tid)?.posId === pos

/** All of it, or nothing. */
function furnish(
  player: Player,
  buildingNo: number,
  no: number,
  given: readonly { pos: number; uid?: string }[],
): void {
  const { role } = player
  const room = find(role, buildingNo, no)
  // A move without a uid clears its place. One whose uid isn't found has no piece and doesn't
  // clear either, so the check below refuses it.
  const moves = recordsIn(given).map(({ pos, uid }) => ({
    pos,
    piece: uid ? findItem(role, ItemType.Furniture, uid)?.item : undefined,
    clears: !uid,
  }))
  const places = new Set(moves.map(({ pos }) => pos))
  // Two moves to one place would let the second overwrite the first and lose a piece.
  if (!room || !moves.length || places.size < moves.length) return void refuse(player)
  const isPlace = (pos: number) => Number.isInteger(pos) && pos >= 1 && pos <= PLACES
  if (!moves.every(({ pos, piece, clears }) => isPlace(pos) && (clears || fits(piece, pos))))
    return void refuse(player, housingRefusals.wrongPlace)
  const furs = (room.furs ??= {})
  // Collected before the loop overwrites the places; these pieces go back to the bag at the end.
  const back = moves.flatMap(({ pos }) => (furs[pos] as OwnedItem | undefined) ?? [])
  // The new pieces leave the bag before they are placed, so none is in both.
  remove(
    player,
    moves.flatMap(({ piece }) => piece?.uid ?? []),
  )
  for (const { pos, piece } of moves) {
    if (piece) furs[pos] = piece
    else delete furs[pos]
  }
  if (back.length) put(player, back)
  player.send(MsgSrvHeroRoom.PutFurRep, { floor: structuredClone(room) })
}

function strengthen(player: Player, uid: string, uids: unknown, props: readonly ItemRecord[]): void {
  const { role } = player
  const placed = floorsOf(role).flatMap(({ furs = {} }): FurnitureRecord[] => Object.values(furs))
  // The piece may lie in the bag or stand in a room; a placed one is strengthened where it stands.
  const piece = findItem(role, ItemType.Furniture, uid)?.item ?? placed.find(piece => piece.uid === uid)
  if (!piece) return void refuse(player)
  // Fed with 0 just to ask whether a further level exists; needed is null at the top.
  if (feedFurniture(worldTables, piece, 0).needed === null) return void refuse(player, refusals.gearFinished)
  const worth = (other: OwnedItem) => furnitureWorth(worldTables, other)
  const diner = { type: ItemType.Furniture, target: piece as OwnedItem, table: TplType.FurRecovery, worth }
  const meal = eat(player, diner, uids, props)
  if (!meal) return
  const { level, rest, needed } = feedFurniture(worldTables, piece, meal.exp)
  // At the top level no experience is kept: a rest of 70 leaves exp at 0 and is paid out as planks
  // below.
  Object.assign(piece, { level, exp: needed === null ? 0 : rest })
  player.send(MsgSrvHeroRoom.FurUpLvRep, { uid, level, exp: piece.exp! })
  if (needed === null) reward(player, planksFor(worldTables, rest))
}

/** Where heroes live among their furniture. */
export const housing: Feature = {
  newRole: role => {
    role.housing = { buildings: [{ floors: [newFloor(1, 1), newFloor(1, 2)] }] }
  },
  grow: (role, dice) => {
    const tenants = role.heroes.filter(({ tid }) => rowOf(TplType.Hero, tid).star === TENANT_STAR)
    // Tenants and floors are paired by position; floors beyond the last tenant are left as they
    // are.
    floorsOf(role).forEach((floor, index) => {
      if (!tenants[index]) return
      floor.heroUid = tenants[index].uid
      for (let pos = 1; pos <= PLACES; pos++) {
        // Places count from 1, the index of the piece from 0.
        const tid = furnitureTid(1, pos - 1)
        // The uid joins tenant and place, so it differs for each piece set here and needs no
        // random source.
        floor.furs![pos] = {
          type: ItemType.Furniture,
          tid,
          num: 1,
          uid: `${floor.heroUid}-${pos}`,
          ...carve(tid, dice),
        }
      }
    })
  },
  enter: tellAll,
  support: (role, { uid, tid }) => {
    // A hero without a uid, a room or furniture in it adds no attributes.
    const furs = uid ? roomOf(role, uid)?.furs : undefined
    if (!furs) return {}
    return { attrs: [furnitureAttr(worldTables, Object.values(furs), rowOf(TplType.Hero, tid))] }
  },
  // A hero who is gone, or has lost the stars for a room, frees it.
  settled: ({ role, send }) => {
    for (const room of floorsOf(role)) {
      if (!room.heroUid || starOf(role, room.heroUid) >= TENANT_STAR) continue
      // Cleared before the message is built, so stayout tells of an empty room.
      room.heroUid = null
      send(MsgSrvHeroRoom.InHeroRep, { stayout: tenancy(room) })
    }
  },
  handlers: {
    [MsgSrvHeroRoom.UnlockRoomReq]: extend,
    [MsgSrvHeroRoom.InHeroReq]: (player, { heroUid, buildingNo, floor }) => moveIn(player, heroUid, buildingNo, floor),
    [MsgSrvHeroRoom.PutFurReq]: (player, { buildingNo, floor, furs }) => furnish(player, buildingNo, floor, furs),
    [MsgSrvHeroRoom.FurUpLvReq]: (player, { uid, costUids, consume }) =>
      strengthen(player, uid, costUids, recordsIn(consume?.items)),
  },
}
