/*
 * Shows the current chapter of the event and lets the player pick a level, set up teams, fight,
 * claim and unlock. Data flow one way: a button sends a request, the answer changes
 * Game.data.battleRoyale, and the client messages that follow lead to refresh, which draws the
 * page from that state. refresh settles the chapter first, then showLevels settles the selection,
 * and selectMission and refreshPanel fill in the selected level. Once all levels are finished, the
 * page shows the chapter after the current one, with its price or, when there is none, the window
 * of completion.
 */
import type { Label, Node, Toggle } from '#engine'
import type { BattleRoyaleMissionRow } from '#game/base/data/battleRoyale/rows'
import { MsgCliBattleRoyale, MsgSrvBattleRoyale } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { FuncId } from '#game/base/util/def/FuncId'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { Handler } from '#game/base/util/Handler'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { RewardMan } from '../notice/RewardMan'
import { PositionTool } from '../position/PositionTool'
import type { Level } from './BattleRoyaleBossCell'
import { BattleRoyaleCompleteMan } from './BattleRoyaleCompleteMan'
import { BattleRoyaleReplayMan } from './BattleRoyaleReplayMan'
import type { BattleRoyaleRwdCell } from './BattleRoyaleRwdCell'
import { bossOf, chapterRow, enemiesOf, eventRow, levelRows } from './levels'
import type { LevelRecord } from './messages'

const funcId = FuncId.BattleRoyale
const Text = {
  ClaimAll: 904722,
  NextChapter: 904723,
  Boss: 904724,
  Enemy: 904725,
  Expired: 904728,
  Help: 1200023,
} as const

/** A chapter of the event: its levels, who guards them, and the way into the next one. */
export class BattleRoyaleView extends UIView {
  imgBg!: NativeImg
  labTitle!: Label
  labTime!: LabelCountDown
  levels!: List<Level>
  levelCenter!: ListAutoCenter
  labBoss!: Label
  model!: SpineEffect
  recCP!: Label
  tabTeam!: Tab
  enemies!: FullList<CellItem | null>
  rewards!: FullList<BattleRoyaleRwdCell['data']>
  skip!: Toggle
  btnChallenge!: Node
  btnReward!: Node
  btnFinish!: Node
  btnUnlock!: Node
  costUnlock!: CostCell1
  btnPosition!: Node
  btnReplay!: Node
  btnTip!: Node
  btnClose!: Node
  /** The shown chapter; 0 before there is one. */
  private chapter = 0
  /** The selected level; -1 for none. */
  private curLevel = -1
  /**
   * The row of the level selected last. clearSelection leaves it as it is, so it can outlast
   * curLevel.
   */
  private curTplMission: BattleRoyaleMissionRow | null = null
  /** Waits until the player has seen its reward. */
  private rwdCallback: (() => void) | null = null

  private get state() {
    return Game.data.battleRoyale
  }

  override onInit(): void {
    this.costUnlock.clickEnabled = false
    this.levels.node.on(UIEventType.UISelectChange, this.selectMission, this)
    this.tabTeam.node.on(UIEventType.UISelectChange, this.showTeam, this)
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliBattleRoyale.DataUpdate]: () => {
        this.refresh()
        // While the page is closed the flag stays set, and onOpen tells of it later.
        if (this.opened) this.tellExpired()
      },
      [MsgCliBattleRoyale.LevelDataUpdate]: () => this.refresh(),
      [MsgCliBattleRoyale.ChapterChange]: () => this.clearSelection(),
      [MsgCliBattleRoyale.AllLevelFinishNotice]: finished => {
        // A run that is over has no next chapter to offer. Otherwise the notice waits until the
        // reward window is gone.
        if (finished && this.opened && !this.state.curBattle?.over) this.afterReward(() => this.openNextChapter())
      },
      [MsgSrvBattleRoyale.BattleRoyaleRecordResp]: ({ record }) => {
        // Whoever has left the page meanwhile no longer asks for it.
        if (this.opened) BattleRoyaleReplayMan.getIns().open(record)
      },
      [UIEventType.UIManClose]: ({ prefab }) => {
        // Other windows send this message when they close too; the reward window's is the one that
        // counts.
        if (prefab !== RewardMan.getIns().prefabName) return
        const { rwdCallback } = this
        // Emptied before the call, so the action runs once, and one that it might set itself isn't
        // wiped out.
        this.rwdCallback = null
        rwdCallback?.()
      },
    }
  }

  override onOpen(): void {
    this.refresh()
    this.tellExpired()
    // Whoever missed the notice, because the page was closed when the last level was finished,
    // gets it on opening.
    if (this.state.allFinish) this.openNextChapter()
  }

  override onClose(): void {
    // Otherwise closing the reward window later would bring up the next chapter over a page that
    // was left.
    this.rwdCallback = null
  }

  // ---- the chapter ---------------------------------------------------------------------------------

  private refresh(): void {
    const { curBattle, allFinish } = this.state
    if (!curBattle) return
    // Compares with the chapter shown so far, so it has to stand before the assignment below. A
    // chapter of 0 means that nothing was shown yet and nothing needs clearing.
    if ((this.chapter > 0 && this.chapter !== curBattle.chapter) || allFinish) this.clearSelection()
    // With chapter 3 finished this is 4, even though the server still has the player in 3.
    // showLevels, refreshPanel and the notices read it, so it is set before they run.
    this.chapter = curBattle.chapter + (allFinish ? 1 : 0)
    this.imgBg.url = `img/battle/bg/${eventRow().bg}`
    // After the last chapter there is no row for the next one, and the title stays that of the
    // finished chapter.
    const title = (chapterRow(this.chapter) ?? chapterRow(curBattle.chapter))?.name
    if (title) this.labTitle.string = LangTool.getStr(title)
    // The records belong to the finished chapter. Their level numbers could match those of the
    // next one, so none are passed on.
    this.showLevels(allFinish ? [] : curBattle.levels)
    this.labTime.updateLeftTime('[DD]天[hh]时[mm]分', curBattle.nextRefreshTime - Game.data.server.nowTime)
  }

  private tellExpired(): void {
    if (!this.state.isExpire) return
    // Reset before the message, so that one expiry is told once, whichever of the two callers
    // comes first. Both run refresh beforehand, which sets the chapter that the text names.
    this.state.isExpire = false
    Game.play.notice.showMsgBox({ text: LangTool.getStr(Text.Expired, [this.chapter]), type: 2 })
  }

  private showLevels(records: readonly LevelRecord[]): void {
    const levels = levelRows(this.chapter).map(
      (tpl): Level => ({
        record: records.find(({ level }) => level === tpl.level) ?? null,
        tpl,
        hero: bossOf(tpl) ?? null,
      }),
    )
    // The new record of the level that was selected: undefined when none was, null when the player
    // hasn't got to it.
    const chosen = levels.find(({ tpl }) => tpl.level === this.curLevel)?.record
    // A new run of the event knows nothing of the levels that were open in the last one.
    const closed = !chosen && !!this.levels.getData(this.levels.selectIndex)?.record
    // A level whose reward was taken gives up the selection, so that the next one to play is
    // looked for below. Both this and the check for closed levels need the list's old datas, which
    // are replaced further down.
    if (chosen?.rewardGot || closed) this.clearSelection()
    else if (chosen) this.refreshPanel(chosen)
    this.levelCenter.updateLength(levels.length)
    this.levels.datas = levels
    // The selection survived, and its panel was brought up to date above.
    if (this.curLevel >= 0) return
    // The first level that the player has got to and whose reward is still to be taken. With level
    // 1 claimed and level 2 open this gives index 1; with nothing to claim or play it gives -1,
    // which becomes 0 below.
    const next = levels.findIndex(({ record }) => record && !record.rewardGot)
    this.levels.selectIndex = Math.max(next, 0)
    // After the last chapter there is no level to select.
    if (levels.length) return
    // With no level to select, nothing else would redraw the buttons or hide the team tabs of the
    // level shown before.
    this.refreshPanel(null)
    this.tabTeam.node.active = false
  }

  private clearSelection(): void {
    this.curLevel = -1
    this.levels.selectIndex = -1
  }

  // ---- the selected level --------------------------------------------------------------------------

  private selectMission(index: number): void {
    const level = index >= 0 ? this.levels.getData(index) : null
    // An index of -1, as clearSelection sets it, or one beyond the list leaves the panel as it
    // was.
    if (!level) return
    const { tpl, record, hero } = level
    // Set before refreshPanel, which shows a level's buttons just when the record's number equals
    // curLevel. The row is needed early as well, since showTeam reads it.
    this.curLevel = tpl.level
    this.curTplMission = tpl
    this.refreshPanel(record)
    this.recCP.string = String(tpl.recCP)
    const teams = enemiesOf(tpl).length
    this.tabTeam.node.active = teams > 1
    // With two line-ups, cells 0 and 1 are on and the others off. With one, the whole tab is
    // hidden by the line above.
    for (const team of this.tabTeam.cells.keys()) this.tabTeam.activeCell(team, team < teams)
    this.tabTeam.selectAnew(0)
    this.rewards.datas = ItemTool.splitStr2Arr(tpl.rwd).map(item => ({ item, got: !!record?.rewardGot }))
    this.labBoss.string = LangTool.getStr(Text.Boss, [LangTool.getStr(hero?.name ?? '')])
    this.model.url = hero ? `${hero.model}/ui` : ''
  }

  private showTeam(team: number): void {
    // The index counts the line-ups that exist, since enemiesOf drops empty ones: with enemy and
    // enemy3 filled, team 1 is enemy3. Without a line-up for the team the list keeps what it
    // shows.
    const code = team >= 0 && this.curTplMission && enemiesOf(this.curTplMission)[team]
    if (code) this.enemies.datas = HeroTool.parseEnemyInstanceStr(code)?.grids.map(({ hero }) => hero)
  }

  private refreshPanel(record: LevelRecord | null): void {
    const { btnChallenge, btnReward, btnFinish, btnUnlock } = this
    for (const button of [btnChallenge, btnReward, btnFinish, btnUnlock]) button.active = false
    // Counts once all levels are finished, when this.chapter is the next chapter. The price then
    // takes the place of the level's own buttons, whatever the record says.
    const cost = this.state.allFinish && chapterRow(this.chapter)?.cost
    if (cost) {
      btnUnlock.active = true
      this.costUnlock.data = ItemTool.splitStr2Arr(cost)[0]!
    } else if (record?.level === this.curLevel) {
      // Last means that no level of the chapter has a higher number; the order of the rows doesn't
      // matter.
      const last = !levelRows(this.chapter).some(({ level }) => level > this.curLevel)
      // In a chapter of levels 1 to 5, a claimed level 5 shows the finish button, while a claimed
      // level 4 shows the reward button in grey. A level passed but not claimed shows the reward
      // button in colour, and one not passed shows the challenge button.
      btnFinish.active = record.rewardGot && last
      btnReward.active = record.passed && !btnFinish.active
      btnChallenge.active = !record.passed
      UITool.setNodeGray(btnReward, record.rewardGot)
    }
  }

  // ---- buttons -------------------------------------------------------------------------------------

  override getActions(): ClickActions {
    return [
      [this.btnChallenge, () => this.clickChallenge()],
      [this.btnReward, () => Game.msg.sendSrv(MsgSrvBattleRoyale.BattleRoyaleGetRewardReq, this.request())],
      [this.btnFinish, () => this.finishChapter()],
      [this.btnUnlock, () => this.unlockChapter()],
      [this.btnPosition, () => Game.play.positionSet.open({ funcId, bg: PositionTool.getPositionBg(funcId) })],
      [this.btnReplay, () => Game.msg.sendSrv(MsgSrvBattleRoyale.BattleRoyaleRecordReq, this.request())],
      [this.btnTip, event => Game.play.notice.showTip({ text: Text.Help, event })],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  private request() {
    return { funcId, chapter: this.chapter, level: this.curLevel }
  }

  private clickChallenge(): void {
    // The request is put together when this runs, not when it is made: at once if fights are
    // skipped, otherwise when the position window runs its callback.
    const fight = () => Game.msg.sendSrv(MsgSrvBattleRoyale.BattleRoyaleChallengeReq, this.request())
    if (this.skip.isChecked) fight()
    else
      Game.play.positionSet.open({
        funcId,
        enemy: enemiesOf(this.curTplMission!),
        bg: PositionTool.getPositionBg(funcId),
        enemyConfig: { name: LangTool.getStr(Text.Enemy, [this.chapter, this.curLevel]) },
        callback: new Handler(fight),
      })
  }

  /** Who lost wants to change the teams. */
  freshSkipToggle(): void {
    // With the toggle off, the next challenge goes through the position window again instead of
    // sending its request at once.
    this.skip.isChecked = false
  }

  private finishChapter(): void {
    // With everything finished there is nothing left to claim. Otherwise the player is asked
    // first, and one request claims for the whole chapter.
    if (this.state.allFinish) this.openNextChapter()
    else
      Game.play.notice.showMsgBox({
        text: LangTool.getStr(Text.ClaimAll),
        yesCallback: () => Game.msg.sendSrv(MsgSrvBattleRoyale.OneKeyGetRwdReq, { chapter: this.chapter, funcId }),
      })
  }

  private unlockChapter(): void {
    const cost = chapterRow(this.chapter)?.cost
    if (!cost) return
    // Names the first item of the cost, the same one that refreshPanel puts on the button.
    const [price] = ItemTool.splitStr2Arr(cost)
    Game.play.notice.showMsgBox({
      text: LangTool.getStr('是否花费{s0}{s1}解锁本章节', [price!.num, LangTool.getStr(ItemTool.getItemName(price!))]),
      yesCallback: () => Game.msg.sendSrv(MsgSrvBattleRoyale.UnlockChapterReq, { funcId }),
    })
  }

  // ---- the next chapter ----------------------------------------------------------------------------

  private afterReward(action: () => void): void {
    const { opened, opening } = RewardMan.getIns()
    // A reward window that is still on its way counts as well; otherwise the action would run just
    // before it appears.
    if (opened || opening) this.rwdCallback = action
    else action()
  }

  private openNextChapter(): void {
    // The notice comes before the news that it follows from.
    this.refresh()
    // After the refresh this is the chapter following the finished one. With three chapters,
    // finishing the third makes it 4, for which there is no row, so the window of completion opens
    // instead of the notice.
    if (chapterRow(this.chapter))
      Game.play.notice.showMsgBox({ text: LangTool.getStr(Text.NextChapter, [this.chapter]), type: 2 })
    else BattleRoyaleCompleteMan.getIns().open({ configTid: this.state.curBattle!.base.configTid })
  }
}
