/*
 * Sweeps a whole dungeon in one go, after asking the player. `sweepAll` chooses between free
 * sweeps only and free plus paid ones by the dungeon's `spendMark`. Each way checks what is left,
 * and either explains with a toast why nothing can be done or asks for confirmation. The request
 * goes out only when the player says yes.
 */
import { MsgSrvDailyCopy } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayMan } from '../bag/getWay/GetWayMan'

const BOTH = '本次一键扫荡包含{s0}次免费扫荡和{s1}次钻石扫荡,共消耗{s2},是否确定执行一键扫荡?'

const toast = (text: string) => Game.play.notice.showToast({ text })

/** Asks, and then sweeps a dungeon as often as it is possible today. */
export function sweepAll(type: number): void {
  const { dailyCopyData } = Game.data
  // With no record the dungeon counts as having no stage won, which ends in the toast below.
  const { combatNumPass = 0, spendMark = false } = dailyCopyData.getDungeon(type - 1) ?? {}
  if (!combatNumPass) toast('当前没有可扫荡的关卡')
  else if (spendMark) sweepPaid(type)
  else sweepFree(type)
}

function ask(type: number, pay: boolean, text: string, data?: ReturnType<typeof ItemTool.parseItemStr>): void {
  Game.play.notice.showMsgBox({
    text,
    params: data && [{ type: 0, data }],
    // The server is told only the dungeon and whether paying is allowed. The counts and the cost
    // in the text are not sent.
    yesCallback: () => Game.msg.sendSrv(MsgSrvDailyCopy.DailyCopyAllSweepingReq, { type, pay }),
  })
}

function sweepFree(type: number): void {
  const free = Game.data.dailyCopyData.getFreeRemainingNum(type - 1)
  if (free <= 0) toast('暂无免费扫荡次数')
  else ask(type, false, `本次一键扫荡包含${free}次免费扫荡,是否确定执行一键扫荡`)
}

function sweepPaid(type: number): void {
  const { dailyCopyData } = Game.data
  const [free, bought] = [dailyCopyData.getFreeRemainingNum(type - 1), dailyCopyData.getBuyRemainingNum(type - 1)]
  if (free + bought <= 0) {
    toast(usedUp())
    return
  }
  const [price] = ItemTool.splitStr2Arr(Game.tpl.getInfo(TplType.DailyCopy, null, { type })[0]!.cost)
  // Only the bought sweeps cost something: at a price of 20, with 2 free and 3 bought ones, the
  // cost is 60. With none to buy it is 0, and the check below lets it pass.
  const cost = { ...price!, num: price!.num! * bought }
  if (ItemTool.getNumByType(cost.type, cost.tid) < cost.num) {
    const item = ItemTool.getData(cost)
    toast(LangTool.getStr('{s0}不足', [LangTool.getStr(item.name)]))
    // Besides the toast, the player is shown where to get the missing item, and no question is
    // asked.
    GetWayMan.getIns().open(item)
    return
  }
  // `param0` goes into the text as it stands, in the place of the cost. The cost itself travels
  // separately, as the first entry of the box's `params`.
  ask(type, true, LangTool.getStr(BOTH, [free, bought, 'param0']), cost)
}

/** Regular guests of the next level may sweep more often, perhaps. */
function usedUp(): string {
  const { vipLevel } = Game.data.store.vipData
  // Compares this level's allowance with the next one's: if `dungeonNum` grows from 2 to 3, the
  // toast names the next level. At the highest level there is no next row, and the toast only says
  // that the sweeps are used up. A missing row for the current level counts as 0.
  const [now, next] = [vipLevel, vipLevel + 1].map(level => Game.tpl.getInfo(TplType.VipPrivilege, level))
  return next && next.dungeonNum! > (now?.dungeonNum ?? 0)
    ? LangTool.getStr('需要VIP达到{s0}可兑换', [`VIP${vipLevel + 1}`])
    : '今日扫荡次数已经全部用完'
}
