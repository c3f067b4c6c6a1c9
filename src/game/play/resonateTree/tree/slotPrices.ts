/*
 * Asks the player to confirm a payment for a seat, to open it or to end its cooldown, and sends
 * the request on agreement. The entry points take both prices from the template row of the seat's
 * position and hand them to `ask`, which chooses by what the player owns and passes that choice on
 * to the request.
 */
import type { TreeReUpRow } from '#game/base/data/resonateTree/rows'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ownedOf } from '#game/base/util/cell/costs'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ResonateTool } from '../ResonateTool'
import { MOST_SLOTS } from './slots'

// Each seat has a price, and a second one for those who lack the first.

interface Question {
  /** Names the price, or the missing one and the second. */
  first: string
  second: string
  /** `type`: the price that the player agreed to. */
  yes: (type: number) => void
}

function ask(first: ItemsCell, second: ItemsCell, question: Question): void {
  const costs = ItemTool.splitStr2Arr(first)
  // The first price counts only if each of its costs is covered: 10 needed and 9 owned makes it
  // type 2. A cost without a number counts as 1.
  const type = costs.every(cost => ownedOf(cost) >= (cost.num ?? 1)) ? 1 : 2
  const text = type === 1 ? question.first : question.second
  // The icons must match the placeholders: a text with {s1} names the missing price and then the
  // second, one without it just the second.
  const both = text.includes('{s1}')
  const asked = type === 1 ? costs : both ? [...costs, ...ItemTool.splitStr2Arr(second)] : ItemTool.splitStr2Arr(second)
  Game.play.notice.showMsgBox({
    text: `<color=#615F59>${LangTool.getStr(text, ['param0', 'param1'])}</c>`,
    params: asked.map(data => ({ type: 0, data })),
    yesCallback: () => question.yes(type),
  })
}

const rowOf = (pos: number): TreeReUpRow => Game.tpl.getInfo(TplType.TreeReUp, pos)!
/**
 * Seats open in order, so with 12 open the next is 13.
 */
const nextPos = () => ResonateTool.reSum() + 1
const toast = (text: string) => Game.play.notice.showToast({ text })
const UNLOCK = '是否花费{s0}扩充1个食灵数量上限？'

function unlock(second: string, posOf: () => number): void {
  const { unlock1, unlock2 } = rowOf(posOf())
  // `posOf` runs again on agreement, so with `nextPos` the request names the seat that is next at
  // that moment.
  const yes = (type: number) => Game.msg.sendSrv(MsgSrvResonateTree.HeroFieldReq, { type, pos: posOf() })
  ask(unlock1, unlock2, { first: UNLOCK, second, yes })
}

/** The next seat, whichever that is. */
export function askToUnlock(): void {
  // Tested before any price is looked up: with 30 seats open the next would be 31.
  if (nextPos() > MOST_SLOTS) toast('栏位已全部解锁！')
  else unlock(UNLOCK, nextPos)
}

/** The seat that the player touched. */
export function askToUnlockSlot(pos: number): void {
  // With 12 open, a tap on 14 is refused and only 13 leads to the question.
  if (pos !== nextPos()) toast('前一个栏位还未解锁')
  else unlock('{s0}数量不足,是否花费{s1}扩充1个栏位数量上限？', () => pos)
}

export function askToRefresh(pos: number): void {
  const { re1, re2 } = rowOf(pos)
  ask(re1, re2, {
    first: '是否花费{s0}立即刷新冷却时间？',
    second: '{s0}数量不足,是否花费{s1}立即刷新冷却时间？',
    yes: type => Game.msg.sendSrv(MsgSrvResonateTree.DelCdReq, { type, pos }),
  })
}
