/*
 * Offers test commands to the client and runs them on the player who sends them. The commands
 * table feeds both handlers: the menu gets its descriptions, and execution looks up a name, turns
 * the parameters into numbers and calls run. Tasks are updated after each command that ran.
 */
import { MsgSrvGM } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type { GMCommand } from '#game/play/gm/messages'
import '../../content/tables/money'
import '../../content/tables/props'
import type { Feature, Player } from '../feature'
import { findRow } from '../rows'
import { give } from './bag'
import { sendStory } from './story'
import { updateTasks } from './tasks'

/**
 * The name is left out because the key in the table holds it; the menu puts it back.
 */
interface Command extends Omit<GMCommand, 'cmd'> {
  run(player: Player, params: number[]): void
}

/**
 * Builds run for one type of item. An id without a row does nothing, and a missing amount counts
 * as 1.
 */
const addItem = (type: number, table: typeof TplType.Wealth | typeof TplType.Prop): Command['run'] => {
  return (player, [tid = 0, num = 1]) => {
    if (findRow(table, tid)) give(player, [{ type, tid, num }])
  }
}

/** They change the role of whoever gives them, and no other. */
const commands: Record<string, Command> = {
  money: {
    type: '物品',
    name: '加货币',
    description: '货币编号（0金币，1碎钻）、数量',
    paramNum: 2,
    run: addItem(ItemType.Wealth, TplType.Wealth),
  },
  prop: {
    type: '物品',
    name: '加道具',
    description: '道具编号、数量',
    paramNum: 2,
    run: addItem(ItemType.Prop, TplType.Prop),
  },
  exp: {
    type: '进度',
    name: '加主角经验',
    description: '数量',
    paramNum: 1,
    run: (player, [num = 0]) => give(player, [{ type: ItemType.Wealth, tid: WealthType.W3, num }]),
  },
  stage: {
    type: '进度',
    name: '主线通过到',
    description: '关卡编号，从1数起',
    paramNum: 1,
    run: (player, [stage = 0]) => {
      player.role.stage = stage
      sendStory(player)
    },
  },
}

/** Test commands for developers. */
export const gm: Feature = {
  handlers: {
    [MsgSrvGM.MenuReq]: player => {
      const menuList = Object.entries(commands).map(([cmd, { run: _run, ...command }]) => ({ ...command, cmd }))
      player.send(MsgSrvGM.MenuRec, { menuList })
    },
    [MsgSrvGM.ExecuteReq]: (player, { cmd, params }) => {
      // Inherited names such as "toString" must not pass for commands.
      const command = Object.hasOwn(commands, cmd) ? commands[cmd] : undefined
      const numbers = params.map(Number)
      // One bad parameter stops the whole command before it changes anything: "abc" becomes NaN,
      // and "1.5" and "-1" fail too. An empty list passes, and run falls back on its defaults.
      if (!command || !numbers.every(num => Number.isSafeInteger(num) && num >= 0)) return
      command.run(player, numbers)
      updateTasks(player)
    },
  },
}
