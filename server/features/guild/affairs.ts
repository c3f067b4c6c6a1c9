/*
 * Runs the errands a player does for a guild: a few are on offer, some are under way, and finished
 * ones bring goods and points towards the next level. All of it lives on the role, so it survives
 * a change of guild, but each request needs guildWhere to answer with one. offer refills the
 * choice for a new role, a new day, a refresh and after collecting.
 */
import type { GuildAffairs } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { guildRefusals } from '../../../content/tables/guild'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import { MINUTE } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems, sumItems } from '../../goods/items'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, globalNumber, globalOf, rowOf, rowsOf } from '../../rows'
import { guildWhere } from './membership'
import { tellGuild } from './news'

declare module '../../feature' {
  interface Role {
    /** What the player looks after, in whichever guild. */
    affairs: GuildAffairs
  }
}

/** Global parameters. */
const [AT_ONCE, FREE_A_DAY, REFRESH_PRICE] = [10003, 10004, 10005]

/** New affairs, none of which is under way. */
function offer(affairs: GuildAffairs): void {
  // Errands under way are left out, so the same one can't be started a second time beside itself.
  // Whatever was on offer before is replaced.
  const busy = affairs.processTask.list.map(({ taskId }) => taskId)
  const fitting = rowsOf(TplType.GuildAffairsTask).filter(
    ({ id, level }) => level <= affairs.level && !busy.includes(id),
  )
  // The same parameter sets how many are offered and how many may run at once. If fewer fit, the
  // choice is smaller.
  affairs.taskIds = freshDice()
    .pick(fitting, globalNumber(AT_ONCE))
    .map(({ id }) => id)
}

function start(player: Player, taskId: number): void {
  if (!guildWhere(player)) return
  const { affairs } = player.role
  const { list } = affairs.processTask
  if (!affairs.taskIds.includes(taskId)) return void refuse(player)
  if (list.length >= globalNumber(AT_ONCE)) return void refuse(player, guildRefusals.busy)
  // Only the start is stored; when it ends follows from the minutes in the table, worked out in
  // collect.
  const task = { taskId, startTime: player.now() }
  list.push(task)
  affairs.taskIds = affairs.taskIds.filter(id => id !== taskId)
  player.send(MsgSrvGuild.AffairsTaskStartRes, { taskIds: affairs.taskIds, task })
}

/** All that is done brings its reward, and new affairs come in. */
function collect(player: Player): void {
  if (!guildWhere(player)) return
  const { affairs } = player.role
  // An errand of 30 minutes started at 10:00 is done at 10:30 sharp.
  const isDone = ({ taskId, startTime }: GuildAffairs['processTask']['list'][number]) =>
    startTime + rowOf(TplType.GuildAffairsTask, taskId).minutes * MINUTE <= player.now()
  const done = affairs.processTask.list.filter(isDone).map(({ taskId }) => rowOf(TplType.GuildAffairsTask, taskId))
  if (!done.length) return void refuse(player, refusals.nothingToClaim)
  affairs.processTask.list = affairs.processTask.list.filter(task => !isDone(task))
  affairs.accumulate += done.reduce((sum, { accumulate }) => sum + accumulate, 0)
  // This comes after the finished errands have left the list, so they can be offered again.
  offer(affairs)
  tellGuild(player)
  reward(player, sumItems(done.flatMap(({ rwd }) => parseItems(rwd))))
}

function refresh(player: Player): void {
  if (!guildWhere(player)) return
  const { affairs } = player.role
  // Free refreshes are used up before anything is paid. If pay answers false, the offer stays as
  // it was.
  if (affairs.freeTime > 0) affairs.freeTime--
  else if (!pay(player, globalOf(REFRESH_PRICE))) return
  offer(affairs)
  const { taskIds, freeTime } = affairs
  player.send(MsgSrvGuild.AffairsTaskRefreshRes, { taskIds, freeTime })
}

function levelUp(player: Player): void {
  if (!guildWhere(player)) return
  const { affairs } = player.role
  // The price of a step stands in the row of the current level; the next row only has to exist.
  const needed = rowOf(TplType.GuildAffairsLevel, affairs.level).accumulate
  if (!findRow(TplType.GuildAffairsLevel, affairs.level + 1)) return void refuse(player, refusals.alreadyDone)
  if (affairs.accumulate < needed) return void refuse(player, refusals.notYet)
  // What is left over counts towards the next level: with 130 points and 100 needed, 30 remain.
  // One request climbs one level.
  affairs.accumulate -= needed
  affairs.level++
  player.send(MsgSrvGuild.AffairsLevelUpRes, { affairs })
}

/** Small errands of the guild that each member sees to. */
export const guildAffairs: Feature = {
  newRole: role => {
    role.affairs = {
      level: 1,
      accumulate: 0,
      taskIds: [],
      processTask: { list: [] },
      freeTime: globalNumber(FREE_A_DAY),
    }
    // offer reads the level and the running list, so both must be in place by now.
    offer(role.affairs)
  },
  // Errands under way go on past midnight; just the free refreshes and the offer are new.
  newDay: ({ affairs }) => {
    affairs.freeTime = globalNumber(FREE_A_DAY)
    offer(affairs)
  },
  // A start that lies ahead of a clock set back would hold the errand up until the clock caught
  // up.
  clockBack: ({ affairs }, now) => noLater(now, 'startTime', affairs.processTask.list),
  guildRecord: ({ role }) => ({ affairs: role.affairs }),
  handlers: {
    [MsgSrvGuild.AffairsTaskStartReq]: (player, { taskId }) => start(player, taskId),
    [MsgSrvGuild.AffairsTaskGetAllReq]: collect,
    [MsgSrvGuild.AffairsTaskRefreshReq]: refresh,
    [MsgSrvGuild.AffairsLevelUpReq]: levelUp,
  },
}
