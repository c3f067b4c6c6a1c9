/*
 * Offers test commands for goods, level, time and story progress. The commands table describes
 * each one for the menu and holds the function that carries it out. Every execution goes through
 * runCommand, which checks name and parameters and answers with a boolean; the message handler
 * turns false into a refusal.
 */
import { MsgSrvGM, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type { GMCommand } from '#game/play/gm/messages'
import '../../../content/tables/leader'
import { DAY, passMidnight } from '../../calendar'
import type { Feature, Player } from '../../feature'
import { give } from '../../goods/bag'
import { isKind, kinds } from '../../goods/kinds'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import { sendStory } from '../zhuXian/story'

interface Command extends Omit<GMCommand, 'cmd'> {
  run(player: Player, params: number[]): void
}

/** They change the role of whoever gives them, and no other. */
const commands: Record<string, Command> = {
  item: {
    type: '物品',
    name: '加物品',
    description: '种类（0货币，1食灵，2装备，3道具，4碎片，5徽章，6香料，7灵器，13家具，14宝物，16载具）、编号、数量',
    paramNum: 3,
    // isKind comes first because kinds is indexed by the type. An unknown type or id gives
    // nothing, yet runCommand still answers true.
    run: (player, [type = 0, tid = 0, num = 1]) => {
      if (isKind(type) && findRow(kinds[type].table, tid)) give(player, [{ type, tid, num }])
    },
  },
  exp: {
    type: '进度',
    name: '加主角经验',
    description: '数量',
    paramNum: 1,
    run: (player, [num = 0]) => give(player, [{ type: ItemType.Wealth, tid: WealthType.W3, num }]),
  },
  level: {
    type: '进度',
    name: '主角等级',
    description: '等级',
    paramNum: 1,
    run: ({ role: { player }, send }, [level = 0]) => {
      // Only levels with a row in the table are accepted, so 0 or one past the end changes
      // nothing.
      if (!findRow(TplType.MasterUpGrade, level)) return
      Object.assign(player, { level, exp: 0 })
      send(MsgSrvPlayer.LvExpChangeRec, { exp: 0, level })
    },
  },
  days: {
    type: '进度',
    name: '过几天',
    description: '天数，服务器的时间不能倒流',
    paramNum: 1,
    run: (player, [days = 0]) => {
      // No more than 365 days pass at once: 1000 counts as 365. The clock moves before
      // passMidnight, which is there to deal with the days gone by.
      player.world.skip(Math.min(days, 365) * DAY)
      passMidnight(player)
    },
  },
  stage: {
    type: '进度',
    name: '主线通过到',
    description: '关卡编号，从1数起',
    paramNum: 1,
    run: (player, [stage = 0]) => {
      // The stage stops at the number of rows: with 100 rows, 250 becomes 100.
      player.role.stage = Math.min(stage, rowsOf(TplType.ZhuXian).length)
      sendStory(player)
    },
  },
}

/** Answers whether there is such a command and it takes these parameters. */
export function runCommand(player: Player, cmd: string | number, params: readonly string[]): boolean {
  const command = Object.hasOwn(commands, cmd) ? commands[cmd] : undefined
  const numbers = params.map(Number)
  // All parameters are checked before run, so a bad one leaves the player as they were. True means
  // that the command ran, not that it had an effect.
  if (!command || !numbers.every(num => Number.isSafeInteger(num) && num >= 0)) return false
  command.run(player, numbers)
  return true
}

/** Test commands for developers. */
export const gm: Feature = {
  handlers: {
    [MsgSrvGM.MenuReq]: player => {
      const menuList = Object.entries(commands).map(([cmd, { run: _run, ...command }]) => ({ ...command, cmd }))
      player.send(MsgSrvGM.MenuRec, { menuList })
    },
    [MsgSrvGM.ExecuteReq]: (player, { cmd, params }) => {
      // A params that is no array is refused here, since runCommand would fail on its map.
      if (!Array.isArray(params) || !runCommand(player, cmd, params)) refuse(player)
    },
  },
}
