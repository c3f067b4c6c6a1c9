import { GuildPostion } from '#game/base/data/guild/records'
import { TplType } from '#game/base/tpl/TplType'
import { guildLog, townGuilds } from '../../../content/tables/guild'
import type { Role } from '../../feature'
import { rowOf } from '../../rows'
import type { World } from '../../world'
import { type Guild, guildOf, isFull, writeLog } from './membership'

const LEVELS = [1, 3, 5, 7, 10]
/** One in so many townsfolk belongs to no guild. */
const FREE = 6

const isFree = (index: number) => index % FREE === FREE - 1

/** The guilds of a new server, where neighbours of one level meet; the strongest leads. */
export function foundTownGuilds(world: World): Guild[] {
  const town = world.people.townsfolk()
  const size = Math.ceil(town.length / townGuilds.length)
  return townGuilds.map(({ name, declaration, level }, index) => {
    const folk = town.slice(index * size, (index + 1) * size).filter((_, place) => !isFree(index * size + place))
    const joinTime = world.openTime
    const guild: Guild = {
      uid: `town-${index + 1}`,
      name,
      banner: { backgroundId: index + 1, patternId: index + 1 },
      declaration,
      exp: rowOf(TplType.GuildLevel, LEVELS[index]!).exp,
      active: Array<number>(7).fill(100 + 10 * index),
      // One of them wants to be asked.
      join: { level, free: index !== 1 },
      members: Object.fromEntries(
        folk.map(({ id }, place) => [id, { position: postAt(folk.length - 1 - place), active: 0, joinTime }]),
      ),
      applicants: [],
      log: [],
    }
    writeLog(guild, joinTime, guildLog.founded, folk.at(-1)!.name)
    return guild
  })
}

function postAt(rank: number): GuildPostion {
  const { President, VicePresident, Elder, Member } = GuildPostion
  return rank === 0 ? President : rank === 1 ? VicePresident : rank <= 3 ? Elder : Member
}

/** Somebody of the town who might like to join. */
export function findNeighbour(world: World, guild: Guild): Role | undefined {
  if (isFull(guild)) return undefined
  return world.people
    .townsfolk()
    .find(role => role.player.level >= guild.join.level && !guild.applicants.includes(role.id) && !guildOf(world, role))
}
