/*
 * Handles the vehicles in a role's items: forging, levelling, raising stars, splitting and
 * resetting them, and giving them to teams. Each request looks the vehicles up among the role's
 * own items, checks tables and price, and then changes the items and answers. Forging and new
 * stars also feed the forge, whose levels are derived from total experience. On entering and
 * settling, the highest stars are noted; settling then also hands the best vehicles to the
 * formations. The order matters: rewards for a first star are decided before that star is noted.
 */
import { randomUUID } from 'node:crypto'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { ForgeRecord } from '#game/base/data/master/records'
import { MsgSrvBattle, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { vehicleCap, vehicleDamage, vehicleLevel, vehicleStar } from '#game/base/rules/vehicles'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/messages'
import type { VehicleStarRequest } from '#game/play/master/messages'
import { worldTables } from '../../../content/table'
import { recordsIn, uidsIn } from '../../given'
import '../../../content/tables/vehicles'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { remove, reward } from '../../goods/bag'
import { parseItems, sumItems } from '../../goods/items'
import { findItem, itemsOf, type OwnedItem } from '../../goods/owned'
import { canPay, pay } from '../../goods/pay'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, rowOf } from '../../rows'
import { countDeed } from '../../tasks/groups'

declare module '../../feature' {
  interface Role {
    /**
     * `exp` and `wikiExp` are running totals that are never spent; `rise` derives both levels from
     * them.
     */
    forge: ForgeRecord
    /** The highest star that the player had of each line: every star teaches once. */
    vehicleStars: Record<number, number>
  }
}

const vehiclesOf = (role: Role) => itemsOf(role, ItemType.Vehicle)
const rowOfVehicle = ({ tid }: OwnedItem) => rowOf(TplType.Vehicle, tid)

/**
 * Turns what a client sent into items of the role. Uids that match no vehicle of the role drop out
 * silently, so callers must check for an empty result or compare what is left.
 */
const owned = (role: Role, uids: unknown): OwnedItem[] =>
  (uidsIn(uids) ?? []).flatMap(uid => findItem(role, ItemType.Vehicle, uid)?.item ?? [])

/** Experience counts from the beginning, and levels follow it. */
function learn({ role, send }: Player, exp: number, wikiExp: number): void {
  const { forge } = role
  forge.exp += exp
  forge.wikiExp += wikiExp
  rise(forge)
  send(MsgSrvPlayer.VehicleDataRec, { data: forge })
}

/**
 * Raises both levels as far as the totals reach, several at once if need be. If levels 2, 3 and 4
 * ask for 100, 200 and 400, a total of 250 leads from level 1 to 3. A missing next row counts as
 * Infinity and ends the loop at the top level. Levels never fall here.
 */
function rise(forge: ForgeRecord): void {
  while (forge.exp >= (findRow(TplType.MasterIronsmithLv, forge.level + 1)?.totalExp ?? Infinity)) forge.level++
  while (forge.wikiExp >= (findRow(TplType.VehicleYoke, forge.wikiLevel + 1)?.needExp ?? Infinity)) forge.wikiLevel++
}

function build(player: Player, tid: number): void {
  const { role, send } = player
  const plan = findRow(TplType.VehicleForge, tid)
  if (!plan || !isOpen(player, FuncId.vehicle)) return void refuse(player, refusals.notYet)
  if (role.forge.level < plan.lv) return void refuse(player, refusals.notYet)
  // Payment is the last thing that can fail; the vehicle is made only after it succeeds.
  if (!pay(player, plan.cost)) return
  const vehicle = { type: ItemType.Vehicle, tid, num: 1, uid: randomUUID(), level: 0 }
  role.items.push(vehicle)
  countDeed(role, 'vehicleForge')
  send(MsgSrvPlayer.VehicleForgeRec, { data: { ...vehicle } })
  // The new vehicle isn't in `vehicleStars` yet, as `noteStars` runs on entering and settling. So
  // the first one brings wiki experience, and later ones bring only forge experience.
  learn(player, plan.exp, role.vehicleStars[tid] ? 0 : plan.wikiExp)
}

function enhance(player: Player, uid: string): void {
  const vehicle = owned(player.role, [uid])[0]
  if (!vehicle) return void refuse(player)
  const row = rowOfVehicle(vehicle)
  const level = vehicle.level ?? 0
  const now = vehicleLevel(worldTables, row.protoId, level)
  // The row of the present level holds the price of the next one, but the next row must exist too,
  // or the vehicle is at its last level.
  if (!now || !vehicleLevel(worldTables, row.protoId, level + 1)) return void refuse(player, refusals.gearFinished)
  if (level >= vehicleCap(worldTables, row)) return void refuse(player, refusals.notYet)
  if (!pay(player, now.cost)) return
  vehicle.level = level + 1
  player.send(MsgSrvPlayer.VehicleUpgradeRec, { data: { uid, level: level + 1 } })
}

/** What the levels of a vehicle cost. */
const levelsBack = (vehicle: OwnedItem): ItemRecord[] =>
  parseItems(vehicleLevel(worldTables, rowOfVehicle(vehicle).protoId, vehicle.level ?? 0)?.splitOrBackGet)

/**
 * Uses up other vehicles and materials to turn a vehicle into the row of its line with one more
 * star. It keeps its uid and level; only the tid changes.
 */
function raise(player: Player, { uid, cs }: VehicleStarRequest): void {
  const { role, send } = player
  const vehicle = owned(role, [uid])[0]
  const row = vehicle && rowOfVehicle(vehicle)
  const next = row && vehicleStar(worldTables, row.protoId, row.star + 1)
  if (!next) return void refuse(player, refusals.gearFinished)
  const price = parseItems(row.cost)
  const materials = price.filter(({ type }) => type !== ItemType.Vehicle)
  // The vehicle being raised can't be its own material, so it is taken out by identity.
  const used = owned(
    role,
    recordsIn(cs?.options).flatMap(({ uidList }) => uidList ?? []),
  ).filter(item => item !== vehicle)
  // Writes each vehicle in the price out once per piece: tid 101 with num 2 becomes [101, 101].
  // Sorted and joined, this must equal the tids offered, so one too many is refused just like one
  // too few.
  const wanted = price.flatMap(({ type, tid, num = 1 }) => (type === ItemType.Vehicle ? Array(num).fill(tid) : []))
  const sorted = (tids: number[]) => tids.toSorted((a, b) => a - b).join()
  if (sorted(used.map(({ tid }) => tid)) !== sorted(wanted) || !canPay(role, materials))
    return void refuse(player, refusals.gearNotReady)
  // `canPay` has already approved the materials, so the result needs no check here. Vehicles were
  // left out of this price because `remove` takes the chosen ones by uid.
  pay(player, materials)
  const leftovers = sumItems(used.flatMap(levelsBack))
  remove(
    player,
    used.map(item => item.uid),
  )
  vehicle!.tid = next.id
  send(MsgSrvPlayer.VehicleRisingStarRec, { data: { uid, tid: next.id } })
  // Compares with the highest star noted so far, so a second vehicle of the line that reaches the
  // same star teaches nothing.
  if (next.star > (role.vehicleStars[row.protoId] ?? 0)) learn(player, 0, row.yokeExp ?? 0)
  reward(player, leftovers)
}

/** Takes vehicles apart. */
function split(player: Player, uids: readonly string[]): void {
  const gone = owned(player.role, uids)
  if (!gone.length) return void refuse(player)
  const gains = gone.flatMap(vehicle => [...parseItems(rowOfVehicle(vehicle).sell), ...levelsBack(vehicle)])
  remove(
    player,
    gone.map(({ uid }) => uid),
  )
  reward(player, sumItems(gains))
}

/** Takes vehicles back to their first star; what made them better comes back. */
function takeBack(player: Player, uids: readonly string[]): void {
  const list = owned(player.role, uids).filter(vehicle => vehicle.level || rowOfVehicle(vehicle).star > 1)
  if (!list.length) return void refuse(player, refusals.nothingBack)
  // Must be worked out before the reset below: `backGet` depends on the present tid and
  // `levelsBack` on the present level, and both are overwritten there.
  const gains = list.flatMap(vehicle => [...parseItems(rowOfVehicle(vehicle).backGet), ...levelsBack(vehicle)])
  for (const vehicle of list) Object.assign(vehicle, { tid: rowOfVehicle(vehicle).protoId, level: 0 })
  player.send(MsgSrvPlayer.VehicleBackRec, { uids: list.map(({ uid }) => uid) })
  reward(player, sumItems(gains))
}

/**
 * The noted star only goes up. Splitting or resetting a vehicle doesn't lower it, so its star
 * can't be learnt again.
 */
function noteStars(role: Role): void {
  for (const vehicle of vehiclesOf(role)) {
    const { protoId, star } = rowOfVehicle(vehicle)
    role.vehicleStars[protoId] = Math.max(role.vehicleStars[protoId] ?? 0, star)
  }
}

/** The best ones first, as the smithy lists them. */
function best(role: Role): OwnedItem[] {
  const worth = (vehicle: OwnedItem) => {
    const { quality, star } = rowOfVehicle(vehicle)
    // Quality counts before star and star before level, as long as star and level stay below 100.
    // Quality 4, star 3 and level 20 give 40320, which beats quality 3, star 9 and level 99 with
    // 30999.
    return 10000 * quality + 100 * star + (vehicle.level ?? 0)
  }
  return vehiclesOf(role).toSorted((a, b) => worth(b) - worth(a))
}

/** Players can't choose a vehicle for a team: the leader takes the best one to each. Answers whether any changed. */
function mount(role: Role): boolean {
  // Each formation starts again from the best vehicle, so one vehicle may serve in several
  // formations but not twice in the same one. Teams beyond the number of vehicles get an empty
  // uid.
  const vehicles = best(role)
  let changed = false
  for (const { positions } of Object.values(role.formations))
    for (const [index, team] of positions.entries()) {
      const uid = vehicles[index]?.uid ?? ''
      // A missing uid and an empty one count as the same, or teams without a vehicle would be
      // reported as changed.
      if ((team.vehicleUid ?? '') === uid) continue
      team.vehicleUid = uid
      changed = true
    }
  return changed
}

/** The wandering kitchen itself: built, improved, and ridden into fights. */
export const vehicles: Feature = {
  newRole: role => {
    role.forge = { level: 1, exp: 0, wikiLevel: 0, wikiExp: 0 }
    role.vehicleStars = {}
  },
  enter: ({ role, send }) => {
    noteStars(role)
    // Levels may ask for less than when this was learnt.
    rise(role.forge)
    send(MsgSrvPlayer.VehicleDataRec, { data: role.forge })
  },
  settled: player => {
    const { role, send } = player
    noteStars(role)
    if (isOpen(player, FuncId.vehicle) && mount(role))
      send(MsgSrvBattle.PositionRec, { funcPositions: role.formations })
  },
  // The skill comes from the vehicle's level, and its damage also from the forge's `wikiLevel`. A
  // vehicle that the role doesn't own brings none.
  leaderSkills: (role, { vehicleUid = '' }) => {
    const [vehicle] = owned(role, [vehicleUid])
    if (!vehicle) return []
    const row = rowOfVehicle(vehicle)
    const level = vehicle.level ?? 0
    const tid = vehicleLevel(worldTables, row.protoId, level)?.skill
    return tid ? [{ tid, damage: vehicleDamage(worldTables, row, level, role.forge.wikiLevel) }] : []
  },
  handlers: {
    [MsgSrvPlayer.VehicleForgeReq]: (player, { tid }) => build(player, tid),
    [MsgSrvPlayer.VehicleUpgradeReq]: (player, { uid }) => enhance(player, uid),
    [MsgSrvPlayer.VehicleRisingStarReq]: raise,
    [MsgSrvPlayer.VehicleSplitReq]: (player, { uids }) => split(player, uids),
    [MsgSrvPlayer.VehicleBackReq]: (player, { uids }) => takeBack(player, uids),
  },
}
