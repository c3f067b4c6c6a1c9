import { haloLevels } from '#game/base/rules/halos'
import { TENANT_STAR } from '#game/base/rules/rooms'
import { TplType } from '#game/base/tpl/TplType'
import { DecorateType, ItemType, WealthType } from '#game/base/util/def/Type'
import { heroes } from '../content/cast'
import { propIds } from '../content/goods'
import { heroTid, topStar } from '../content/stars'
import { worldTables } from '../content/table'
import { Dice } from '../server/battle/dice'
import type { Player, Role } from '../server/feature'
import { tell } from '../server/features/chat/privateChat'
import { befriend } from '../server/features/friend/friends'
import { runCommand } from '../server/features/gm/gm'
import { givePacket } from '../server/features/guild/givenPackets'
import { admit, openGuild } from '../server/features/guild/joining'
import { guildOf } from '../server/features/guild/membership'
import { sendMail } from '../server/features/mail/mail'
import { winHallow } from '../server/features/master/hallows'
import { activate } from '../server/features/space/decorations'
import { elementTemple } from '../server/features/wild/elementTemple'
import { sweetMap } from '../server/features/wild/findSweetMap'
import { larder } from '../server/features/wild/larder/larder'
import { trials } from '../server/features/wild/trial/trials'
import { give, remove } from '../server/goods/bag'
import { inPiles, type Kind, kinds } from '../server/goods/kinds'
import { itemsOf } from '../server/goods/owned'
import { say } from '../server/neighbours'
import { features } from '../server/registry'
import { rowOf, rowsOf } from '../server/rows'
import type { GameServer } from '../server/server'

/** The role's player, also while nobody plays it. */
function playerOf({ world }: GameServer, role: Role): Player {
  const { account, srvId } = role
  const away = { role, account, srvId, world, playing: false, now: world.now, send: () => {}, close: () => {} }
  return world.playerOf(role) ?? away
}

/** Gives a role something by the server's test commands, as in "item 3 100010 50" or "stage 30"; it needn't be playing. */
export function runGM(server: GameServer, role: Role, line: string): void {
  const player = playerOf(server, role)
  const [cmd = '', ...params] = line.trim().split(/\s+/)
  if (!runCommand(player, cmd, params)) throw new Error(`the server knows no test command '${line}'`)
  for (const { settled } of features) settled?.(player)
}

/** As much of each kind as fills a window, and no more. */
const PIECES = 15
const HEROES = 20
const MONEY = 500000
/** Experience and VIP points would raise levels. */
const atOnce: number[] = [WealthType.W3, WealthType.W16]

const rarest = <Row extends { quality: number }>(rows: Row[]): Row =>
  rows.reduce((best, row) => (row.quality >= best.quality ? row : best))

function someOf<Row extends { quality: number }>(type: number, rows: Row[]): Row[] {
  if (type === ItemType.Wealth) return rows
  // Of each treasure there is one in the world.
  if (type === ItemType.Treasure) return rowsOf(TplType.TreasureList) as unknown as Row[]
  // From the plainest to the best.
  if (type === ItemType.Spices) return rows.filter((_, index) => index % 3 === 0)
  return [...new Set([...rows.slice(0, PIECES), rarest(rows)])]
}

/** Somebody who can rise no further, and gear that has grown for nobody else. */
function raiseOne(player: Player): void {
  const member = heroes.findLast(({ bornStar }) => bornStar === 5)!
  const tid = heroTid(member, topStar(member))
  const { maxLevel: level, maxGrade: grade, camp, job } = rowOf(TplType.Hero, tid)
  const [hero] = give(player, [{ type: ItemType.Hero, tid, num: 1 }])
  Object.assign(hero!, { level, grade })
  const gear = rarest(rowsOf(TplType.Equip).filter(row => row.job === job))
  const grown = { level: 10, grade: 3, gradeHeroTid: tid, campMark: camp }
  give(player, [{ type: ItemType.Equip, tid: gear.id, num: 1 }], grown)
}

const HOUSED = 3

/** Heroes who may have rooms: some live among furniture already. */
function moveIn(player: Player): void {
  const { role } = player
  const tenants = heroes.filter(({ bornStar }) => bornStar === 4).slice(0, HOUSED + 2)
  give(
    player,
    tenants.map(member => ({ type: ItemType.Hero, tid: heroTid(member, TENANT_STAR), num: 1 })),
  )
  const rooms = role.housing.buildings.flatMap(({ floors }) => floors)
  const [first, second] = role.heroes.filter(({ tid }) => rowOf(TplType.Hero, tid).star === TENANT_STAR)
  rooms[0]!.heroUid = first!.uid
  rooms[1]!.heroUid = second!.uid
  const furniture = itemsOf(role, ItemType.Furniture)
  const taken = furniture.splice(0, 7)
  rooms[1]!.furs = Object.fromEntries(taken.map(piece => [rowOf(TplType.Furniture, piece.tid).posId, piece]))
  remove(
    player,
    taken.map(({ uid }) => uid),
  )
}

const FRIENDS = 8

/** Friends who write and bring something, and others who would like to be friends or are shut out. */
function meetPeople({ world }: GameServer, role: Role): void {
  const people = world.people.townsfolk().slice(0, FRIENDS + 5)
  const ids = people.map(({ id }) => id)
  for (const [i, friend] of people.slice(0, FRIENDS).entries()) {
    befriend(world, friend, role)
    if (i % 3 === 0) tell(world, friend, role, say('greeting'))
    if (i % 2 === 0) role.gifts.from[friend.id] = { senderUid: friend.id, recv: false }
  }
  role.gifts.to = ids.slice(0, 2)
  role.applicants = ids.slice(FRIENDS, FRIENDS + 3)
  role.blackList = ids.slice(FRIENDS + 3)
  for (const title of ['隔壁借盐', '灶台检修', '试吃请柬'])
    sendMail(world, role, {
      title,
      text: '东西放门口了，别让猫看见。',
      items: title === '试吃请柬' ? '0:0:500' : undefined,
    })
}

/** A guild of its own, in which others work and at whose door two wait. */
function leadGuild({ world }: GameServer, role: Role): void {
  const look = { name: '招牌菜', declaration: '菜谱可以借，锅不行。', banner: { backgroundId: 2, patternId: 1 } }
  const guild = openGuild(world, look, role)
  guild.exp = 2000
  role.learnedTalents = { 2100: 2103, 2110: 2111, 2200: 2205, 2420: 2422 }
  role.guildBoss.best = { level: 1, damage: 31000 }
  guild.boss = { level: 1, harm: { [role.id]: 31000 } }
  const free = world.people.townsfolk().filter(other => !guildOf(world, other))
  const members = free.splice(0, 6)
  for (const other of members) admit(world, guild, other)
  for (const [index, other] of members.slice(0, 3).entries()) givePacket(world, guild, other, index + 1)
  for (const { id: uid, name } of members.slice(2)) guild.packets![0]!.takers.push({ uid, name })
  guild.applicants = free.slice(0, 2).map(({ id }) => id)
}

/** Looks and honours that were collected on the way. */
function dress(player: Player): void {
  const { titleCard, frameCard, skinCards, medalCards } = propIds
  for (const card of [titleCard, frameCard, skinCards, medalCards, medalCards + 1, medalCards + 4])
    activate(player, card)
  const { player: looks, decorations } = player.role
  Object.assign(looks, { title: { tid: 1001 }, headFrame: { tid: 1003 } })
  looks.pendants = { 1: decorations[DecorateType.Honor]![0]! }
}

/** Makes a role look like one of some weeks: heroes of all ranks, something of every kind, friends, and a good part of the story. */
export function furnish(server: GameServer, role: Role): void {
  const player = playerOf(server, role)
  for (const type of Object.keys(kinds).map(Number) as Kind[]) {
    if (type === ItemType.Hero) continue
    const rows = rowsOf(kinds[type].table).filter(({ id }) => type !== ItemType.Wealth || !atOnce.includes(Number(id)))
    const num = type === ItemType.Wealth ? MONEY : inPiles(type) ? 60 : 1
    give(
      player,
      someOf(type, rows).map(({ id }) => ({ type, tid: Number(id), num })),
    )
  }
  const team = heroes.slice(0, HEROES).map((member, i) => ({
    type: ItemType.Hero,
    tid: heroTid(member, member.bornStar + (i % 3)),
    num: 1,
  }))
  give(player, team)
  for (const [i, hero] of role.heroes.entries()) Object.assign(hero, { level: 40 - i, grade: i < 20 ? 1 : 0 })
  raiseOne(player)
  role.player.grade = 5
  for (const type of [1, 2]) winHallow(player, type)
  // Of both the second one is finished.
  role.hallows[1]!.grade = rowsOf(TplType.HallowUpgrade).findLast(({ type }) => type === 2)!.grade
  role.halos.push({ type: 1, level: 3 }, { type: 2, level: haloLevels(worldTables, 2).at(-1)!.lv })
  // A manor with some life in it.
  const serving = heroes.slice(0, 7).map(({ protoId }) => protoId)
  const seats = { 101: serving.slice(0, 4), 104: serving.slice(4), 107: [] }
  role.manor = { ...role.manor, level: 8, since: server.world.now() - 5 * 3600000, seats }
  // Some are back from a mission of the teahouse, others are on their way.
  const mission = (taskId: number, hours: number, hero: number) => ({
    _idHex: `mission${taskId}`,
    taskId,
    startTime: server.world.now() - hours * 3600000,
    heroIds: [role.heroes[hero]!.uid],
  })
  const out = [mission(1101, 3, 8), mission(1202, 1, 9)]
  Object.assign(role.teahouse, { level: 6, offer: [1302, 1201, 1003], out })
  // By now everything was explained.
  role.guides = []
  moveIn(player)
  dress(player)
  meetPeople(server, role)
  leadGuild(server, role)
  for (const line of ['level 60', `stage ${Math.min(30, rowsOf(TplType.ZhuXian).length)}`]) runGM(server, role, line)
  for (const { grow } of [sweetMap, elementTemple, larder, trials]) grow!(role, new Dice(1))
}
