/*
 * Shows the guild's current boss with its reward, the player's best result and the attempts left,
 * and starts fights, sweeps, purchases and calls. Opening asks the server for boss data and draws
 * what is already held; the three guild events later redraw everything through refresh. Fight and
 * sweep both pass through attempt, which runs the action at once, puts a paid confirmation before
 * it, or refuses it. The counts come from bossAttempts and the boss row from currentBoss, so the
 * view keeps no state of its own besides its nodes.
 */
import type { Label, Node } from '#engine'
import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { BuyNumToFunctionMan } from '../../buyNumToFunction/BuyNumToFunctionMan'
import { bossAttempts } from './attempts'
import { currentBoss } from './currentBoss'
import { GuildBossRankMan } from './GuildBossRankMan'

const funcId = FuncId.GuildBoss
const USED_UP = '今日次数已用完'
const LEFT = '[mm]:[ss]'

export class GuildBossView extends UIView {
  bg!: NativeImg
  model!: SpineEffect
  labName!: Label
  labHealth!: Label
  labBest!: Label
  felled!: Node
  rewards!: FullList<CellItem | null>
  labTimes!: Label
  btnAdd!: Node
  btnFight!: Node
  btnSweep!: Node
  btnCall!: Node
  labCall!: LabelCountDown
  btnRank!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    return {
      [MsgCliGuild.UpdateBoss]: refresh,
      [MsgCliGuild.UpdateMyBoss]: refresh,
      [MsgCliGuild.UpdateMyBossTimes]: refresh,
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnAdd, () => this.buy()],
      [this.btnFight, () => this.attempt(() => this.prepare())],
      [this.btnSweep, () => this.attempt(() => Game.msg.sendSrv(MsgSrvGuild.BossFightReq, { mop: true }))],
      [this.btnCall, () => this.call()],
      [this.btnRank, () => GuildBossRankMan.getIns().open()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    // Sent without waiting for an answer, so the draw that follows uses whatever the guild data
    // holds at this moment.
    Game.msg.sendSrv(MsgSrvGuild.BossDataReq)
    this.refresh()
  }

  private refresh(): void {
    const { bg, bossName, protoId, maxHp, rwd } = currentBoss()
    const { boss, myGuildData } = Game.data.guild
    // Zero covers both a missing record and no result yet; it selects the placeholder text and
    // hides the sweep button below.
    const best = myGuildData.boss?.best ?? 0
    this.bg.url = `img/battle/bg/${bg}`
    this.model.url = `${Game.tpl.getInfo(TplType.Hero, null, { protoId })[0]?.model}/battle`
    this.labName.string = LangTool.getStr(bossName)
    this.labHealth.string = StrTool.num2Str(maxHp)
    this.labBest.string = best ? StrTool.num2Str(best) : '还没出手'
    this.felled.active = boss.felled
    this.rewards.datas = ItemTool.splitStr2Arr(rwd)
    this.labTimes.string = `${bossAttempts().left}`
    this.btnSweep.active = best > 0
    this.showCall()
  }

  private showCall(): void {
    const wait = myCallPause()
    // Every refresh comes through here, so a countdown that still runs is stopped before it is
    // hidden or started again from the present remainder.
    this.labCall.stop()
    this.labCall.node.active = wait > 0
    if (!wait) return
    // The label hides itself at the end, because no guild event has to arrive at that moment to
    // redraw the view.
    this.labCall.endCallback = new Handler(() => void (this.labCall.node.active = false))
    this.labCall.updateLeftTime(LEFT, wait)
  }

  private call(): void {
    // Read again at the tap, so a call goes out as soon as the pause is over, whatever the label
    // shows.
    const wait = myCallPause()
    if (wait) Game.play.notice.showToast({ text: `${TimeTool.getCdTimeStrByMs(wait, LEFT)}后可再次召集` })
    else Game.msg.sendSrv(MsgSrvGuild.BossJiJieReq)
  }

  // ---- attempts ------------------------------------------------------------------------------------

  private buy(): void {
    const { left, bought, canBuy } = bossAttempts()
    if (!left && !canBuy) Game.play.notice.showToast({ text: USED_UP })
    else BuyNumToFunctionMan.getIns().open({ funId: funcId, canBuyNum: canBuy, hasBuyNum: bought })
  }

  /** Whoever has no attempt left is asked to pay for this one. */
  private attempt(yesCallback: () => void): void {
    // With left 0, bought 2 and canBuy 3 the box appears, priced for 2 earlier purchases; with
    // canBuy 0 there is only the toast and yesCallback is dropped.
    const { left, bought, canBuy } = bossAttempts()
    if (left) return void yesCallback()
    if (!canBuy) return void Game.play.notice.showToast({ text: USED_UP })
    const [first] = Game.tpl.getInfo(TplType.BuyCostToFinction, null, { funId: funcId })
    const [price] = ItemTool.splitStr2Arr(first?.cost)
    // The cost row decides which item is paid, but its amount is replaced by this one, which
    // depends on how many were bought before.
    const num = BuyNumToFunctionMan.getIns().getCostNum(funcId, bought)
    Game.play.notice.showMsgBox({
      text: '次数用完了。花param0再去会会它？',
      params: [{ type: 0, data: price && { ...price, num } }],
      yesCallback,
    })
  }

  /**
   * Opens the line-up window against the boss; the fight request leaves only from that window's
   * callback, so reaching this point sends nothing yet.
   */
  private prepare(): void {
    const { bg, bossName, monst } = currentBoss()
    Game.play.positionSet.open({
      funcId,
      enemy: monst,
      enemyConfig: { name: LangTool.getStr(bossName) },
      saveText: '出战',
      bg,
      callback: new Handler(() => Game.msg.sendSrv(MsgSrvGuild.BossFightReq, { mop: false })),
    })
  }
}

const myCallPause = () => Game.data.guild.myGuildData.getJiJieCdTime()
