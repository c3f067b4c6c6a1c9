/*
 * Fills one poster from the shared game data and keeps it current. `onTabSelect` stores the two
 * function ids and then draws the hero, the remaining time, the spending reward and the dots.
 * After that the message handlers redraw just the part that their message concerns. Nothing is
 * cached here: hero and mission are looked up again on each use, so a handler needs no data from
 * its message.
 */
import { type Label, type Node, type RichText, TouchType } from '#engine'
import { isWaiting, type MissionEntry } from '#game/base/data/activity/ACTTaskData'
import { MsgSrvActivity, MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { JobType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { HeroRadarChartMan } from '#game/play/hero/radarChart/HeroRadarChartMan'
import { onTasks } from '#game/play/task/onTasks'
import { countDown } from '../timeLeft'
import { ActCUpCallPosterPanelType } from './ActCUpCallPosterPanelType'
import { ActCUpCallPosterTool } from './ActCUpCallPosterTool'

/**
 * `s0` takes what has been spent and `s1` the target, so a value of 300 with a target of 1000
 * reads 300/1000.
 */
const SPENT =
  '<outline color=#000000 width=3>消费<color=#F2E33b>{s0}</color>/<color=#3FFF60>{s1}</color>碎钻可领取</outline>'

/** The usual poster: who the hero is, a reward for spending, and the ways to all that belongs to it. */
export class ActCUpCallPosterPanelType1 extends ActCUpCallPosterPanelType {
  heroName1!: Label
  heroType!: Label
  heroJob!: Label
  model!: SpineEffect
  labTime!: LabelCountDown
  btnGo!: Node
  btnGift!: Node
  btnShop!: Node
  btnState!: Node
  giftDot!: Node
  shopDot!: Node
  layAward!: Node
  /** Receives the reward's icon. */
  ctn!: Node
  rtAward!: RichText

  /**
   * The ids are read when a message arrives, not when the handlers are made, so the task filter
   * follows the latest `onTabSelect`.
   */
  override getHandlers(): MsgHandlers {
    return {
      ...onTasks(
        funcId => funcId === this.funcId,
        () => this.showAward(),
      ),
      [MsgSrvHeroCall.HeroUpBaseInfoRec]: () => this.showHero(),
      [MsgSrvHeroCall.HeroUpBaseInfoAllRec]: () => this.showHero(),
      [MsgSrvActivity.ActivityInfoRec]: () => this.showTime(),
      [MsgSrvHeroCall.HeroUpGiftRec]: () => this.showDots(),
      [MsgSrvActivity.NorShopActivityBaseRec]: () => this.showDots(),
    }
  }

  /**
   * The call window opens on tab 3 for `HeroUpHeroCall` and on tab 4 for any other call id. The
   * state button does nothing while there is no hero.
   */
  override getActions(): ClickActions {
    return [
      [this.btnGo, () => Game.play.heroCall.open({ toTab: this.upCallfuncId === FuncId.HeroUpHeroCall ? 3 : 4 })],
      [this.btnGift, () => ActCUpCallPosterTool.jumpToGiftWindow(this.funcId)],
      [this.btnShop, () => ActCUpCallPosterTool.jumpToShopWindow(this.funcId)],
      [this.btnState, () => this.hero && HeroRadarChartMan.getIns().open({ protoId: this.hero.protoId })],
    ]
  }

  /**
   * The listener sits on the container, which stays, while the icon inside it is set anew by
   * `showAward`.
   */
  override onInit(): void {
    this.ctn.on(TouchType.End, this.touchAward, this)
  }

  override onTabSelect(funcId: number, upCallfuncId: number): void {
    // The ids have to be stored first, since all four steps below look up their data by them.
    super.onTabSelect(funcId, upCallfuncId)
    this.showHero()
    this.showTime()
    this.showAward()
    this.showDots()
  }

  /**
   * Null while the call activity has no record; `showHero` then leaves the labels and the model as
   * they are.
   */
  private get hero() {
    const { heroUp } = Game.data.heroCallData
    return heroUp.getActivity(this.upCallfuncId) ? heroUp.getHeroTpl(this.upCallfuncId) : null
  }

  /** Asks for shards to be spent. */
  private get mission(): MissionEntry | undefined {
    // Takes the second entry of the second part of what `getMission` returns. It may be undefined,
    // so callers check before they use it.
    return Game.data.activity.norTask.getMission(this.funcId)[1][1]
  }

  private showHero(): void {
    const { hero } = this
    if (!hero) return
    this.heroName1.string = LangTool.getStr(hero.name1)
    this.heroType.string = LangTool.getStr(hero.type)
    this.heroJob.string = LangTool.getStr(JobType.getTip(hero.job))
    this.model.url = `${hero.model}/ui`
  }

  private showTime(): void {
    const record = Game.data.activity.norTask.getTaskActivity(this.funcId)
    if (!record) return
    // The countdown gets a duration, the end minus the server's time, so the player's own clock
    // doesn't matter. When it runs out, the whole circle window closes, not just this tab.
    countDown(this.labTime, record.base.endTime - Game.data.server.nowTime, () => Game.play.activityCircle.close())
  }

  private showAward(): void {
    const { mission } = this
    // Both a missing mission and a claimed reward hide the area, and the icon and text are then
    // left untouched.
    this.layAward.active = !!mission && !mission.rewardGot
    if (!mission || mission.rewardGot) return
    const grid = GridTool.addItemGrid(mission.data.reward[0]!, this.ctn)
    // The icon takes no touches itself, so that `touchAward` can decide between claiming and
    // showing the item.
    grid.touchEnabled = false
    grid.showRwdEffect = isWaiting(mission)
    this.rtAward.string = LangTool.getStr(SPENT, [mission.value, mission.data.target])
  }

  private touchAward(): void {
    const { mission } = this
    // A reward that waits is claimed. Otherwise the touch is handed to the icon, as if it had been
    // clicked directly. The `!` relies on `isWaiting` being false for a missing mission.
    if (isWaiting(mission)) Game.data.task.compelet(this.funcId, mission!.data.id)
    else GridTool.getChildGrid(this.ctn)?.clickHandle()
  }

  /**
   * The stored id is the poster's, but gifts and shop keep their state under ids of their own, so
   * it is converted for each before the question is asked.
   */
  private showDots(): void {
    const { callUpGift, callUpShop } = Game.data.activity
    this.giftDot.active = callUpGift.isAnyThingToGet(ActCUpCallPosterTool.exchangeFuncIdToGift(this.funcId))
    this.shopDot.active = callUpShop.isAnyThingToGet(ActCUpCallPosterTool.exchangeFuncIdToShop(this.funcId))
  }
}
