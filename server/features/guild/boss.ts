/*
 * Lets the members of a guild fight a shared boss, each for a share of its reward. The guild keeps
 * the boss's level, the day's harm and whether it fell; the role keeps its own best fight and last
 * call. Requests pass atTheDoor, then fight works out damage and prize, updates both records and
 * lets fell announce a first win. A sweep pays the best fight again without touching the harm.
 * sharedDay brings the next boss.
 */
import { type GuildBossRecord, type GuildBossState, GuildRoom } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { heroPower, heroState } from '#game/base/rules/hero'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { RankEntry } from '#game/play/rank/messages'
import { worldTables } from '../../../content/table'
import { guildLog, guildRefusals } from '../../../content/tables/guild'
import '../../../content/tables/guildBoss'
import { refusals } from '../../../content/tables/texts'
import '../../../content/tables/vip'
import type { SideSetup } from '../../battle/fight'
import { Attr } from '../../battle/fighter'
import { sideOf } from '../../battle/sides'
import { nobody, stageTeam } from '../../battle/teams'
import { countFight } from '../../battle/watched'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { give } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { isTownsfolk } from '../../neighbours'
import { isOpen } from '../../opened'
import { snapshotOf } from '../../people'
import { refuse } from '../../refuse'
import { findRow, globalNumber, rowOf, textOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import type { World } from '../../world'
import { attemptsOf, useOrBuyAttempt } from '../buyNumToFunction/attempts'
import { GUILD, post } from '../chat/chat'
import { type Guild, guildOf, guildWith, membersOf, writeLog } from './membership'
import { tellBasic, tellMembers } from './news'

type BossRow = TplRow<typeof TplType.GuildBoss>

interface Boss {
  /**
   * Also the id of the boss's row in its table.
   */
  level: number
  /** The day's best harm, by the ids of roles. */
  harm: Record<string, number>
  /** Somebody sent it home today: another one comes tomorrow. */
  felled?: boolean
}

declare module './membership' {
  interface Guild {
    /**
     * Absent until first needed; go through bossOf, which fills it in.
     */
    boss?: Boss
  }
}

declare module '../../feature' {
  interface Role {
    guildBoss: {
      /** The day's best fight, in whichever guild; a sweep repeats it. */
      best?: { level: number; damage: number }
      /**
       * The new day leaves this alone, so the pause between calls runs on across midnight.
       */
      lastHornTime?: number
    }
  }
}

const funcId = FuncId.GuildBoss
/** A global parameter: milliseconds between two calls. */
const CALL_PAUSE = 10043
const CALL = 20041
/** How much harm townsfolk might do, for what they are worth. */
const TOWN_HARM = 5

const bossOf = (guild: Guild): Boss => (guild.boss ??= { level: 1, harm: {} })

const stateOf = (guild: Guild): GuildBossState => {
  const { level, felled = false } = bossOf(guild)
  return { bossLevel: level, felled }
}

/**
 * The client gets the damage of the best fight but not its level, which only matters for working
 * out prizes here.
 */
const ownRecord = (role: Role): GuildBossRecord => ({
  playTimes: attemptsOf(role, funcId),
  lastHornTime: role.guildBoss.lastHornTime,
  best: role.guildBoss.best?.damage ?? 0,
})

const tellOwn = ({ role, send }: Player) => send(MsgSrvGuild.BossMyDataRes, { data: ownRecord(role) })

/** It comes alone, and can take far more than others of its kind. */
function bossSide({ bossName, monst, maxHp }: BossRow): SideSetup {
  // Only the first of the stage's team is used. Its attributes are worked out as for a hero, then
  // Health is replaced by maxHp; it must come after the spread, or the hero's own value would win.
  const [boss] = stageTeam(monst)
  const { attr } = heroPower(worldTables, heroState(boss!.hero))
  return nobody(textOf(bossName), [{ ...boss!, attrs: { ...attr, [Attr.Health]: maxHp } }])
}

/** Whoever hurts it gets that share of what it would leave behind. */
function prizeOf(level: number, damage: number) {
  // Damage of 250 out of 1000 turns 100 pieces into 25, while 3 pieces come to 0.75 and are
  // dropped. An item without a number counts as 1, so only full damage brings it. Damage above
  // maxHp would pay more than the row holds, so callers cap it.
  const { rwd, maxHp } = rowOf(TplType.GuildBoss, level)
  return parseItems(rwd)
    .map(item => ({ ...item, num: Math.floor(((item.num ?? 1) * damage) / maxHp) }))
    .filter(({ num }) => num > 0)
}

function fight(player: Player, guild: Guild): void {
  const { role, world } = player
  const { level } = bossOf(guild)
  const row = rowOf(TplType.GuildBoss, level)
  const side = sideOf(role, funcId)
  // An empty formation is refused before an attempt is used or bought.
  if (!side.fighters.length) return void refuse(player, refusals.emptyFormation)
  if (!useOrBuyAttempt(player, funcId)) return
  countFight(player, { story: { funcId, level }, sides: [side, bossSide(row)] }, ({ winner, stat }) => {
    const win = winner === 1
    // A win counts as all of maxHp. Otherwise the harm is what the boss, alone on the second side,
    // has suffered, capped so that the prize can't exceed the row.
    const damage = win ? row.maxHp : Math.min(row.maxHp, stat![2].fighters[0]!.hurt)
    const items = prizeOf(level, damage)
    const { best } = role.guildBoss
    // Shares are compared, not plain numbers, because the best may stem from a boss of another
    // level: 500 of 1000 beats 800 of 2000. On a tie the newer fight is kept.
    if (!best || damage / row.maxHp >= best.damage / rowOf(TplType.GuildBoss, best.level).maxHp)
      role.guildBoss.best = { level, damage }
    // bossOf is asked anew because sharedDay puts a new object on the guild.
    const { harm } = bossOf(guild)
    // The ranking goes by the best single fight, not the sum: 300 and then 200 leaves 300.
    harm[role.id] = Math.max(harm[role.id] ?? 0, damage)
    countDeed(role, 'guildBoss')
    give(player, items)
    if (win) fell(world, guild, role, row)
    // Everything that changes state is done above; the returned function only sends messages.
    return present => {
      tellOwn(present)
      present.send(MsgSrvGuild.BossFightRes, { mop: false, win, damage, reward: { items } })
    }
  })
}

function fell(world: World, guild: Guild, { name }: Role, { bossName }: BossRow): void {
  const boss = bossOf(guild)
  // A felled boss can still be fought that day, so later wins end here and the log and the news
  // come once.
  if (boss.felled) return
  boss.felled = true
  writeLog(guild, world.now(), guildLog.felled, name, textOf(bossName))
  tellBasic(world, guild)
  tellMembers(world, guild, MsgSrvGuild.BossDataRes, stateOf(guild))
}

/** The day's best fight once more, without looking. */
function sweep(player: Player): void {
  const { best } = player.role.guildBoss
  if (!best) return void refuse(player, guildRefusals.unfought)
  if (!useOrBuyAttempt(player, funcId)) return
  // The level comes from the best fight, not from the guild's present boss, so the prize stays the
  // same after a change of guild.
  const items = prizeOf(best.level, best.damage)
  countDeed(player.role, 'guildBoss')
  give(player, items)
  tellOwn(player)
  player.send(MsgSrvGuild.BossFightRes, { mop: true, win: false, damage: best.damage, reward: { items } })
}

function callAll(player: Player): void {
  const { role, world } = player
  const now = player.now()
  // Someone who has never called counts as having called at time 0, so the pause is long over.
  const { lastHornTime = 0 } = role.guildBoss
  if (now - lastHornTime < globalNumber(CALL_PAUSE)) return void refuse(player, guildRefusals.called)
  role.guildBoss.lastHornTime = now
  post(world, role, { channel: GUILD, contentId: CALL, params: [] })
  tellOwn(player)
}

/** The stronger the more, but they leave the last blow to players. */
const townHarm = ({ player }: Role, maxHp: number) => {
  const force = player.power * TOWN_HARM
  // With a power of 1000 the force is 5000, and against 10000 health that makes 3333. More power
  // brings the result closer to maxHp without reaching it.
  return Math.floor((maxHp * force) / (maxHp + force))
}

/** Members by the harm they did today; townsfolk do what one expects of them. */
function rank({ role, world, send }: Player, guild: Guild): void {
  const { level, harm } = bossOf(guild)
  const { maxHp } = rowOf(TplType.GuildBoss, level)
  // Harm of townsfolk is worked out on each request and never stored in the boss's record.
  const harmOf = (member: Role) => (isTownsfolk(member) ? townHarm(member, maxHp) : (harm[member.id] ?? 0))
  const list: RankEntry[] = membersOf(world, guild)
    .map(member => ({ owner: { uid: member.id, ...snapshotOf(member) }, value: harmOf(member), admireNum: 0 }))
    .filter(({ value }) => value > 0)
    .sort((a, b) => b.value - a.value)
  // Without harm the player isn't in the list: the index is -1, so my is undefined and myRank is
  // 0.
  const place = list.findIndex(({ owner }) => owner.uid === role.id)
  send(MsgSrvGuild.BossRankRes, { list, my: list[place], myRank: place + 1, admireTimes: 0 })
}

/** Runs for members whose guild is great enough to have a boss at its door. */
const atTheDoor =
  <Body>(act: (player: Player, guild: Guild, body: Body) => void) =>
  (player: Player, body: Body): void => {
    // The feature must be open for the player before the guild is looked at. If guildWith gives
    // none, act doesn't run.
    if (!isOpen(player, funcId)) return void refuse(player, refusals.notYet)
    const guild = guildWith(player, GuildRoom.Boss)
    if (guild) act(player, guild, body)
  }

/** A boss that all members of a guild fight, each for as much as they can. */
export const guildBoss: Feature = {
  newRole: role => {
    role.guildBoss = {}
  },
  newDay: role => {
    delete role.guildBoss.best
  },
  clockBack: ({ guildBoss }, now) => {
    // Without a call there is no time to correct.
    if (guildBoss.lastHornTime) noLater(now, 'lastHornTime', [guildBoss])
  },
  sharedDay: ({ guilds }) => {
    for (const guild of guilds) {
      const { level, felled } = bossOf(guild)
      // A felled boss of level 3 makes way for level 4; at the last level, or if it held out, the
      // level stays. The new object also clears the harm and the felled mark.
      guild.boss = { level: felled && findRow(TplType.GuildBoss, level + 1) ? level + 1 : level, harm: {} }
    }
  },
  attempts: { [funcId]: ({ player }) => ({ buy: findRow(TplType.VipPrivilege, player.vip)?.assoBossNum ?? 0 }) },
  enter: player => {
    tellOwn(player)
    // Another boss may have come overnight.
    const guild = guildOf(player.world, player.role)
    if (guild) player.send(MsgSrvGuild.BossDataRes, stateOf(guild))
  },
  handlers: {
    [MsgSrvGuild.BossDataReq]: atTheDoor(({ send }, guild) => send(MsgSrvGuild.BossDataRes, stateOf(guild))),
    [MsgSrvGuild.BossRankReq]: atTheDoor(rank),
    [MsgSrvGuild.BossFightReq]: atTheDoor((player, guild, { mop }) => (mop ? sweep(player) : fight(player, guild))),
    [MsgSrvGuild.BossJiJieReq]: atTheDoor(callAll),
  },
}
