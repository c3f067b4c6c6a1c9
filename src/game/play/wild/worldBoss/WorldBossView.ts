/*
 * Draws this week's boss and the player's standing from worldBossData, and passes clicks on to
 * managers or the server. Opening draws what is known and then asks for fresh data. The answer
 * goes to WorldBossMan, which stores it and sends updateData, and that brings updateAll() round
 * again. Changes in the bag redraw only the tickets.
 */
import type { Label, Node } from '#engine'
import { MsgCliBag, MsgCliWorldBoss, MsgSrvWorldBoss } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import type { CostCell3 } from '#game/base/util/cell/CostCell3'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { SportsPrizeMan } from '../../sports/SportsPrizeMan'
import { placePrizes } from '../../sports/SportsPrizeView'
import { WorldBossRankMan } from './WorldBossRankMan'

const HELP = 300011
/**
 * Has to equal bigRankId in WorldBossRankView, or the dot would speak for another ranking than the
 * one that opens.
 */
const RANK = 1060

/** Who came this week, how hard the player hit it, and the ways to hit harder. */
export class WorldBossView extends UIView {
  background!: NativeImg
  model!: SpineEffect
  labName!: Label
  labTime!: LabelCountDown
  labBest!: Label
  labBoxes!: Label
  labFree!: Label
  tickets!: CostCell3
  btnTicket!: Node
  labBuff!: Label
  /** What the next encouragement costs. */
  price!: CostCell1
  btnBuff!: Node
  btnFight!: Node
  btnRank!: Node
  rankDot!: Node
  btnBoxes!: Node
  btnPlaces!: Node
  btnHelp!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWorldBoss.updateData]: () => this.updateAll(),
      // Tickets can change in number or come into the bag as a new item, hence the two messages.
      [MsgCliBag.ItemChangeNum]: () => this.showTickets(),
      [MsgCliBag.ItemAddNew]: () => this.showTickets(),
    }
  }

  override getActions(): ClickActions {
    const { worldBoss, notice } = Game.play
    return [
      [this.btnFight, () => worldBoss.challenge()],
      [this.btnTicket, () => worldBoss.findTickets()],
      [this.btnBuff, () => Game.msg.sendSrv(MsgSrvWorldBoss.buyBuffReq)],
      [this.btnRank, () => WorldBossRankMan.getIns().open()],
      [this.btnBoxes, () => this.showBoxes()],
      [
        this.btnPlaces,
        () =>
          SportsPrizeMan.getIns().open({ title: '排名奖励', prizes: placePrizes(Game.tpl.getInfo(TplType.TopReward)) }),
      ],
      [this.btnHelp, event => notice.showTip({ text: HELP, event })],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    // Named before updateAll() gives the model its url.
    this.model.defaultAnimation = 'idle'
    // Shows the data at hand without waiting for the answer to the request below.
    this.updateAll()
    Game.msg.sendSrv(MsgSrvWorldBoss.worldDataReq)
  }

  /**
   * Fills the whole window from the current state. It may run any number of times, and does
   * nothing while no boss is known; the next updateData then tries again.
   */
  private updateAll(): void {
    const { worldBossData: state, server } = Game.data
    const { boss, data } = state
    if (!boss) return
    this.background.url = `img/battle/bg/${boss.map}`
    // The boss borrows its model from the hero table, where the first row with its proId as
    // protoId is taken.
    this.model.url = `${Game.tpl.getInfo(TplType.Hero, null, { protoId: boss.proId })[0]?.model}/ui`
    this.labName.string = LangTool.getStr(boss.name)
    // The label gets the time that is left, not the moment of the end, measured by the server's
    // clock.
    this.labTime.updateLeftTime('[DD]天[hh]时[mm]分后离开', data.endTime - server.nowTime)
    this.labBest.string = StrTool.num2Str(data.best)
    // Boxes go by the best single fight: 3 opened of 10 reads 3/10.
    const { opened, all } = state.boxesFor(data.best)
    this.labBoxes.string = `${opened}/${all}`
    this.labFree.string = String(data.free)
    this.rankDot.active = Game.play.rank.getRankDot(RANK)
    this.showTickets()
    this.showBuff(data.buff)
  }

  /**
   * Runs on its own for bag messages too, so it has to cope with a boss that is not known yet.
   */
  private showTickets(): void {
    const ticket = Game.data.worldBossData.boss?.ticket
    if (ticket) this.tickets.data = ticket
  }

  private showBuff(times: number): void {
    // The row of the current count holds the whole bonus, of which the first attribute is shown.
    // Without one, the text says that there was no encouragement yet.
    const [attr] = AttrTool.splitStr2Arr(Game.tpl.getInfo(TplType.WorldBossBuff, times)?.att)
    this.labBuff.string = attr
      ? AttrTool.getTypeStr(attr.type) + AttrTool.getValueStr(attr.type, attr.value)
      : '还没有鼓舞'
    // The price stands in the row of the next step: after 2 encouragements, row 3 is read. If it
    // does not exist, the last step is reached, and button and price disappear together.
    const next = Game.tpl.getInfo(TplType.WorldBossBuff, times + 1)
    this.btnBuff.active = this.price.node.active = !!next
    if (next) this.price.data = next.cost
  }

  /**
   * Lists one entry for each damage threshold in the order of the rewards, under a title made from
   * its damage.
   */
  private showBoxes(): void {
    const prizes = Game.data.worldBossData.rewards.map(({ damage, reward }) => ({
      name: LangTool.getStr('伤害{s0}', [StrTool.num2Str(damage)]),
      reward,
    }))
    SportsPrizeMan.getIns().open({ title: '伤害奖励', prizes })
  }
}
