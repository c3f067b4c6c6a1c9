/*
 * Shows the next stage and the reward that grows while the player waits. Opening the window or a
 * change of stage runs updateInfo, which redraws the stage, rates and badge and asks the server
 * for the stage's records. Apart from that, update redraws the waiting time from the server clock.
 * Collecting and fighting end in requests to the server; the campers and the reward badge are left
 * to helpers made in onLoad.
 */
import type { Label, Node, RichText } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgCliPosition, MsgCliZhuXian, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { RankZhuXianMan } from '#game/play/rank/RankZhuXianMan'
import { ZhuXianHeroStrategyMan } from '#game/play/zhuXian/strategy/ZhuXianHeroStrategyMan'
import { ZhuXianFastProvisionMan } from '#game/play/zhuXian/ZhuXianFastProvisionMan'
import { ZhuXianMapMan } from '#game/play/zhuXian/ZhuXianMapMan'
import { Campers } from './Campers'
import { idleIncome, unlessTeaOverflows } from './idle'
import type { StageRecords } from './messages'
import { PassRewardBadge } from './PassRewardBadge'
import { nextStage, passedStage } from './stages'

/**
 * In milliseconds; serves both as the unit of the waiting limit and as the shortest wait that can
 * be collected.
 */
const MINUTE = 60000
/** Longer waiting fills a larger dish. */
const SUPPER_MS = 8 * TimeTool.ONEHOURMILLISECONDS
const BEFORE_FIGHT = 1

/** The player's home between two fights: the next stage, and the pot that fills while nobody looks. */
export class ZhuXianView extends UIView {
  imgBg!: NativeImg
  labChapter!: Label
  labStage!: Label
  /** What waiting brings in a minute. */
  rates!: FullList<ItemRecord>
  /** Stands in their place until a stage is passed. */
  noRates!: Node
  labTime!: Label
  barTime!: ProgressBar
  dish!: SpineEffect
  steam!: SpineEffect
  leader!: SpineEffect
  companions!: SpineEffect[]
  /** The next pass reward, and what is missing for it. */
  rwdCtn!: Node
  labRwd!: RichText
  btnBattle!: Node
  btnPosition!: Node
  btnQuick!: Node
  btnRank!: Node
  btnPassReward!: Node
  btnHeroStrategy!: Node
  btnGetRwd!: Node
  btnAdventureFund!: Node
  btnWolrd!: Node
  /**
   * Replaced as a whole by each AdventureRecordResp, which answers the request from updateInfo.
   */
  private records: StageRecords | null = null
  private campers!: Campers
  private badge!: PassRewardBadge

  /** Who passed the next stage; null until the server has said so. */
  get recordData(): StageRecords | null {
    return this.records
  }

  onLoad(): void {
    // Both helpers are used by onOpen, so they must exist before the window first opens.
    this.campers = new Campers(this.leader, this.companions)
    this.badge = new PassRewardBadge(this.rwdCtn, this.labRwd)
  }

  override onOpen(): void {
    this.updateInfo()
    this.campers.show()
  }

  override onClose(): void {
    this.campers.hide()
  }

  override getHandlers(): MsgHandlers {
    return {
      // A new stage redraws everything and asks for its records; a changed reward status touches
      // the badge alone.
      [MsgCliZhuXian.IDChange]: () => this.updateInfo(),
      [MsgCliZhuXian.PassRewardStatusChange]: () => this.badge.checkPassRwdDot(),
      [MsgSrvZhuXian.AdventureRecordResp]: records => {
        this.records = records
      },
    }
  }

  // ---- the next stage ------------------------------------------------------------------------------

  private updateInfo(): void {
    const { id, chapterId, chapterName, section, bg } = nextStage()
    this.imgBg.url = `img/battle/bg/${bg}`
    this.labChapter.string = `第${chapterId}章 ${chapterName}`
    this.labStage.string = `关卡(${section})`
    this.showRates()
    this.badge.checkPassRwdDot()
    // The answer arrives later through getHandlers, so nothing here may count on the new records.
    Game.msg.sendSrv(MsgSrvZhuXian.AdventureRecordReq, { combatNum: id })
  }

  private showRates(): void {
    const row = Game.tpl.getInfo(TplType.ZhuXian, passedStage())
    this.noRates.active = !row
    // Without a passed stage there is no row to read hangRwd from, and noRates stands in for the
    // list.
    if (!row) return
    // idleIncome counts one minute by default and rounds down: 5 a minute with a bonus of 12000
    // gives 6.
    this.rates.datas = idleIncome(row.hangRwd)
  }

  // ---- what waiting brought ------------------------------------------------------------------------

  update(): void {
    // Runs every frame, so the clock needs no timer of its own; a closed window skips the work.
    if (this.opened) this.showIdle()
  }

  private showIdle(): void {
    const { server, zhuXian, store } = Game.data
    const hours = Game.tpl.getInfo(TplType.VipPrivilege, store.vipData.vipLevel)?.offlineTime ?? 0
    // One unit of offlineTime is worth 60000 ms, so 600 limits the wait to 36000000 ms, or ten
    // hours. Without a privilege row the limit is 0.
    const most = hours * MINUTE
    // The inner max keeps a start time ahead of the server clock from giving a negative wait; the
    // outer min stops the growth at the limit. A missing start time counts as 0 and so ends at the
    // limit.
    const elapsed = Math.min(Math.max(server.nowTime - (zhuXian.lastHangGotTime ?? 0), 0), most)
    this.labTime.string = TimeTool.getCdTimeStrBySec(Math.floor(elapsed / 1000))
    // A limit of 0 would mean 0 / 0, so the bar is set to 0 instead.
    this.barTime.progress = most ? elapsed / most : 0
    // The limit applies here too: below one minute of allowed waiting, the button never shows.
    const ready = elapsed >= MINUTE
    for (const { node } of [this.dish, this.steam]) node.active = ready
    this.btnGetRwd.active = ready
    // Exactly eight hours still gives the small dish; the larger one needs more than that.
    if (ready) this.serve(elapsed > SUPPER_MS ? 'zhu' : 'ji')
  }

  private serve(dish: 'ji' | 'zhu'): void {
    const url = `ui/zhuxian/maoxian_ui_${dish}`
    // showIdle comes here every frame once the wait is ready, so an unchanged dish must leave
    // early and not set its effects again.
    if (this.dish.url === url) return
    this.dish.url = url
    // The url is emptied first and set again last, so that the animation name already fits the
    // dish when the new url arrives.
    this.steam.url = ''
    this.steam.defaultAnimation = `default_${dish}`
    this.steam.url = url
  }

  private collect(): void {
    MusicTool.playSound(soundType.btn_base)
    const ask = () => Game.msg.sendSrv(MsgSrvZhuXian.AdventureHangReq)
    // The request is passed on as a callback and not sent here, since the teahouse may have to
    // come first.
    unlessTeaOverflows(Game.data.zhuXian.lastHangGotTime ?? 0, ask)
  }

  // ---- buttons -------------------------------------------------------------------------------------

  override getActions(): ClickActions {
    return [
      [this.btnBattle, () => this.challenge()],
      [this.btnPosition, () => this.arrange()],
      [this.btnQuick, () => ZhuXianFastProvisionMan.getIns().open()],
      [this.btnRank, () => RankZhuXianMan.getIns().open()],
      [this.btnPassReward, () => this.badge.touch()],
      [this.btnHeroStrategy, () => ZhuXianHeroStrategyMan.getIns().open()],
      [this.btnGetRwd, () => this.collect()],
      [this.btnAdventureFund, () => Game.play.notice.showToast({ text: '功能未开启哦~' })],
      [this.btnWolrd, () => ZhuXianMapMan.getIns().open()],
    ]
  }

  private arrange(): void {
    Game.msg.sendCli(MsgCliPosition.SettingOpen, { funcId: FuncId.ZhuXian, bg: nextStage().bg })
  }

  /** Formation, then what is said before the fight, then the fight. */
  private challenge(): void {
    // A truthy checkBattle ends the tap before the formation window opens.
    if (Game.play.zhuXian.checkBattle()) return
    const tpl = nextStage()
    const fight = () => Game.msg.sendSrv(MsgSrvZhuXian.BattleReq)
    // With stage 12 passed, stage 13 gives task 13; a stage that isn't beyond the last passed one
    // gives 0.
    const task = tpl.id > passedStage() ? tpl.id : 0
    // Each step holds the next as its callback: the formation window gets talk, and the scenario
    // gets fight, which sends the request.
    const talk = () => Game.play.scenario.open({ task, timing: BEFORE_FIGHT, callback: new Handler(fight) })
    // Empty enemy columns are dropped, so the list can be shorter than three.
    Game.play.positionSet.open({
      funcId: FuncId.ZhuXian,
      callback: new Handler(talk),
      enemy: [tpl.enemy, tpl.enemy2, tpl.enemy3].filter(enemy => !!enemy) as string[],
      enemyConfig: { name: `${LangTool.getStr(tpl.chapterName)} ${tpl.section}` },
      mission: { tpl },
      saveText: '出战',
      bg: tpl.bg,
    })
  }
}
