/*
 * Lets players fight a boss that changes weekly, and ranks them by the most damage done in one
 * fight. A challenge builds both sides, has the fight counted, and settle then stores the best,
 * gives the items and returns a function that tells the watcher. The player's part of a week sits
 * in role.worldBoss and is renewed lazily: weekOfPlayer resets it on first use in another week, so
 * code here that reads or changes it should go through that function. The ranking compares the
 * week itself instead.
 */
import { MsgSrvWorldBoss } from '#game/base/msg/MsgDef'
import { heroPower, heroState } from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { BattleRecord } from '#game/play/battle/record'
import type {} from '#game/play/wild/worldBoss/messages'
import { worldTables } from '../../../content/table'
import '../../../content/tables/wild/worldBoss'
import { refusals } from '../../../content/tables/texts'
import type { SideSetup } from '../../battle/fight'
import { sideOf, strengthened } from '../../battle/sides'
import { nobody, stageTeam } from '../../battle/teams'
import { countFight } from '../../battle/watched'
import { startOfWeek, weekOf } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { give } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { pay } from '../../goods/pay'
import { whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { attemptsLeft, mayTry, useAttemptOr } from '../buyNumToFunction/attempts'
import { forgetPlaces, type PlaceLetter, rewardPlaces } from '../rank/ranks'

declare module '../../feature' {
  interface Role {
    worldBoss: {
      /** The week that all this belongs to. */
      week: number
      /** The most damage of one fight, and that fight. */
      best: number
      /**
       * Belongs to the fight behind best, so the two are always set together.
       */
      replayUid: string
      /** How often the player encouraged the heroes. */
      buff: number
    }
  }
}

const funcId = FuncId.WorldBoss
const RANK = 1060
/** What townsfolk do to a boss for each point of their power. */
const TOWNSFOLK = 6

// ---- weeks ---------------------------------------------------------------------------------------

const newWeek = (week: number) => ({ week, best: 0, replayUid: '', buff: 0 })

/** The player's part in the present week. The last one was rewarded before it is forgotten. */
function weekOfPlayer({ role, world }: Pick<Player, 'role' | 'world'>): Role['worldBoss'] {
  // The reset writes into the same object, so what is returned is the live state and callers may
  // change it directly.
  const week = weekOf(world.now())
  if (role.worldBoss.week !== week) Object.assign(role.worldBoss, newWeek(week))
  return role.worldBoss
}

/**
 * The rows take turns by week: with 5 bosses, week 12 gives 12 % 5 = 2, the third row. Adding a
 * row shifts the turns.
 */
function bossAt(now: number) {
  const bosses = rowsOf(TplType.WorldBossID)
  return bosses[weekOf(now) % bosses.length]!
}

/**
 * Roles without an account are scored by power: 1000 points make 6000 damage. Others need a fight
 * in the very week asked for; a best of 0 or of another week gives no place. Nothing is reset
 * here, so a closed week can still be ranked.
 */
function scoreIn({ account, player, worldBoss }: Role, week: number) {
  if (!account) return { value: TOWNSFOLK * player.power }
  return worldBoss.week === week && worldBoss.best ? { value: worldBoss.best, replayUid: worldBoss.replayUid } : null
}

const letter: PlaceLetter = {
  title: '世界首领伤害奖励',
  text: place => `首领揉着肚子走了。论下手，你排在第${place}名。`,
  prizes: rowsOf(TplType.TopReward),
}

// ---- fights --------------------------------------------------------------------------------------

function tell(player: Player): void {
  const { world, role, send } = player
  const { best, buff } = weekOfPlayer(player)
  const now = world.now()
  send(MsgSrvWorldBoss.worldDataRec, {
    bossId: bossAt(now).id,
    endTime: startOfWeek(weekOf(now) + 1),
    best,
    buff,
    free: attemptsLeft(role, funcId),
  })
}

/**
 * Takes just the first of the team, so the boss stands alone; settle relies on that when it reads
 * the damage from fighters[0]. The attributes are worked out beforehand, and the boss's own att is
 * put on top.
 */
function bossSide({ name, enemy, att }: ReturnType<typeof bossAt>): SideSetup {
  const [boss] = stageTeam(enemy)
  const { attr: attrs } = heroPower(worldTables, heroState(boss!.hero))
  return strengthened(nobody(rowOf(TplType.LangText, name).text, [{ ...boss!, attrs }]), [att])
}

function challenge(player: Player): void {
  const boss = bossAt(player.now())
  // This only tests whether a try is possible. The attempt or ticket is used in the callback
  // below, once there is a record.
  if (!mayTry(player, funcId, boss.ticket)) return
  const { buff } = weekOfPlayer(player)
  // Stays undefined when the table has no row for the present count.
  const encouraged = findRow(TplType.WorldBossBuff, buff)?.att
  countFight(
    player,
    {
      story: { funcId, level: boss.id },
      sides: [strengthened(sideOf(player.role, funcId), [encouraged]), bossSide(boss)],
    },
    record => {
      useAttemptOr(player, funcId, boss.ticket)
      // The boss was picked before the fight, so its group fits the one fought even if the week
      // has changed since.
      return settle(player, boss.group, record)
    },
  )
}

function settle(player: Player, group: number, { uid, stat }: BattleRecord): (watcher: Player) => void {
  const mine = weekOfPlayer(player)
  const damage = stat![2]!.fighters[0]!.hurt
  // An equal result keeps the earlier replay.
  if (damage > mine.best) Object.assign(mine, { best: damage, replayUid: uid })
  // The last row reached pays, so the rows of a group must stand in rising order of damage. With
  // steps at 100, 500 and 1000, a damage of 700 pays the row of 500 alone.
  const reached = rowsOf(TplType.WorldBossReward).filter(row => row.group === group && row.damage <= damage)
  const items = parseItems(reached.at(-1)?.reward)
  give(player, items)
  countDeed(player.role, 'worldBoss')
  const { best } = mine
  // Goods and best are settled by now; this only sends messages, first the renewed state, then the
  // result.
  return watcher => {
    tell(watcher)
    watcher.send(MsgSrvWorldBoss.BattleResult, { damage, best, reward: { items } })
  }
}

/**
 * Each step has its own row and price, and the steps end where the rows do. The count rises only
 * after the payment went through.
 */
function encourage(player: Player): void {
  const mine = weekOfPlayer(player)
  const next = findRow(TplType.WorldBossBuff, mine.buff + 1)
  if (!next) return void refuse(player, refusals.soldOut)
  if (!pay(player, next.cost)) return
  mine.buff++
  tell(player)
}

/** Somebody too big to be beaten comes for a week, and whoever hurts it most is rewarded best. */
export const worldBoss: Feature = {
  // Week 0 is a placeholder: the first use in any other week replaces it.
  newRole: role => {
    role.worldBoss = newWeek(0)
  },
  // Another boss may come.
  sentAtMidnight: true,
  sharedDay: (_shared, turn) => {
    if (turn.week) rewardPlaces(turn, RANK, [letter])
  },
  // A stored week ahead of the clock is dropped, or its best could count again when the clock gets
  // there.
  clockBack: (role, now) => {
    const week = weekOf(now)
    if (role.worldBoss.week > week) role.worldBoss = newWeek(week)
    forgetPlaces(role, RANK, startOfWeek(week + 1))
  },
  ranks: { [RANK]: (role, _world, at) => scoreIn(role, weekOf(at)) },
  enter: tell,
  handlers: {
    [MsgSrvWorldBoss.worldDataReq]: tell,
    [MsgSrvWorldBoss.Challenge]: whenOpen(funcId, challenge),
    [MsgSrvWorldBoss.buyBuffReq]: whenOpen(funcId, encourage),
  },
}
