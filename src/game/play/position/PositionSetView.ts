/*
 * Lets the player arrange up to three teams for a mode, and its defence if the mode has one.
 * Opening applies the mode's arguments, loads the teams and selects a tab; the tab's event then
 * makes showTeam draw the board, bindings, power and enemies. Messages and buttons change the
 * current team object, which the team getter finds through the shared PositionTool.curGroup, and
 * the affected parts are drawn again from it. Saving waits for the PositionSetChange messages
 * before the callback runs and the window closes, while a mode with saveType NO gets a hero's uid
 * at once.
 */
import { guarded, type Label, type Node } from '#engine'
import type { Team } from '#game/base/data/position/PositionData'
import { MsgCliBattle, MsgCliPosition, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { CommonTool } from '#game/base/util/tool/CommonTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ZhuXianMissionInfoMan } from '../zhuXian/ZhuXianMissionInfoMan'
import { guestsOf, PositionSaveTypeEnum, type PositionSetArgs } from './args'
import { PositionToastMan } from './bindings/PositionToastMan'
import type { PositionSetGroup } from './board/PositionSetGroup'
import { changeLayout, EditedTeams } from './EditedTeams'
import { Enemies } from './Enemies'
import type { PositionItems } from './items/PositionItems'
import { PositionAjustMan } from './overview/PositionAjustMan'
import type { PositionHeroList } from './PositionHeroList'
import { PositionMatrixMan } from './PositionMatrixMan'
import type { PositionSetTop } from './PositionSetTop'
import { MOST_HEROES, PositionTool } from './PositionTool'
import type { PositionWishes } from './PositionWishes'
import { lineUp } from './placing'
import { campsOf } from './teams'

/**
 * Also the number of team tabs: cells 0 to 2 are teams, and freshGroupTab loops up to this index.
 */
const EXCHANGE_TAB = 3
/** Own and enemy board stand that far from the middle. */
const BESIDE = 300

/** Who fights, where, and with whom. */
export class PositionSetView extends UIView<PositionSetArgs | null> {
  imgBg!: NativeImg
  selfGroup!: PositionSetGroup
  enemyGroup!: PositionSetGroup
  top!: PositionSetTop
  heroes!: PositionHeroList
  wishes!: PositionWishes
  /** Three teams, and a fourth tab that exchanges them. */
  tab!: Tab
  /** Attack and defence. */
  tabKind!: Tab
  btnSave!: Node
  labSave!: Label
  btnBack!: Node
  btnOneKey!: Node
  btnMission!: Node
  btnMatrix!: NativeImg
  items!: PositionItems
  private args: PositionSetArgs = {}
  private callback: PositionSetArgs['callback'] | null = null
  private readonly teams = new EditedTeams()
  /**
   * How many teams this opening offers; saving passes the same number on.
   */
  private showGroupNum = 0
  /** Of attack and defence, what the server hasn't taken yet: it may refuse one of them. */
  private unsaved = new Set<number>()
  private enemies!: Enemies

  private get funcId(): number {
    return this.args.funcId || FuncId.ZhuXian
  }

  /**
   * Depends on maxNum, which initConfig has to set before anything asks.
   */
  private get single(): boolean {
    return PositionTool.maxNum === 1
  }

  /**
   * Looked up at each use, because another tab, another kind or an exchange can put a different
   * object in this place.
   */
  private get team(): Team {
    return this.teams.teamAt(PositionTool.curGroup)
  }

  override getHandlers(): MsgHandlers {
    return {
      // A closed window stays loaded: what is saved elsewhere is not its business.
      [MsgCliBattle.PositionSetChange]: ({ funcId }) => this.opened && this.saved(funcId),
      [MsgCliPosition.ChangeMatrix]: ({ tid }) => this.opened && this.changeMatrix(tid),
      [MsgCliPosition.SettingChanged]: quiet => this.settingChanged(quiet),
      [MsgCliPosition.GroupExchangeSave]: teams => this.opened && this.exchange(teams),
      [MsgCliPosition.OffHero]: ({ role, group }) => this.offHero(role.data?.uid, group),
      [MsgCliPosition.ChangeVehicle]: ({ id }) => this.opened && this.lend({ vehicleUid: id }),
      [MsgCliPosition.ChangeHallow]: ({ id }) => this.opened && this.lend({ hallowType: id }),
      [MsgCliPosition.ChangeHalo]: ({ id }) => this.opened && this.lend({ haloType: id }),
      [MsgSrvBattle.CalcEnemyCpRec]: ({ powers }) => this.enemies.weigh(powers, PositionTool.curGroup),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnSave, () => this.eventSave()],
      [this.btnBack, () => this.emitClose()],
      [this.btnOneKey, () => this.oneKey()],
      [this.btnMission, () => this.showMission()],
      [this.btnMatrix, () => PositionMatrixMan.getIns().open(this.team.tid)],
    ]
  }

  override onInit(): void {
    // Can't be built at its declaration: the board and the top part are assigned from outside the
    // class.
    this.enemies = new Enemies(this.enemyGroup, this.top)
    this.heroes.board = this.selfGroup
    this.tab.checkHandler = new Handler((index: number) => this.mayShow(index))
    this.tab.node.on(UIEventType.UISelectChange, this.showTeam, this)
    // Switching the kind goes back to the first team, since refresh gets no group: from attack
    // team 3 the player lands on defence team 1.
    this.tabKind.node.on(UIEventType.UISelectChange, (kind: number) => {
      this.teams.select(kind)
      this.refresh()
    })
  }

  // ---- opening and closing -------------------------------------------------------------------------

  override onOpen(args: PositionSetArgs | null): void {
    this.args = args ?? {}
    this.callback = this.args.callback ?? null
    this.unsaved.clear()
    // Has to come first: freshGroupTab reads the enemy count set here, and refresh reads single,
    // which rests on maxNum.
    guarded('the arguments of a formation', () => this.initConfig(this.args))
    const { bg, defenceFuncId, group = 1 } = this.args
    this.imgBg.url = bg ? `img/battle/bg/${bg}` : 'img/battle/bg/kitchen'
    // Attack first, defence second, which is the order of the tabs in tabKind.
    this.teams.load(defenceFuncId ? [this.funcId, defenceFuncId] : [this.funcId])
    this.heroes.initBaseHeroList()
    this.tabKind.superSelect(0)
    this.freshGroupTab()
    this.heroes.filter.reset()
    this.refresh(group)
  }

  private initConfig(args: PositionSetArgs): void {
    this.heroes.guests = guestsOf(args)
    this.heroes.filter.setCampFilter(this.heroes.guests.camps)
    this.labSave.string = LangTool.getStr(args.saveText ?? '保存')
    this.btnMission.active = !!args.mission
    this.tabKind.node.active = !!args.defenceFuncId
    // A missing heroNum or 0 means the full six; 3 stays 3, and 9 is cut to 6.
    PositionTool.maxNum = Math.min(args.heroNum || MOST_HEROES, MOST_HEROES)
    this.selfGroup.showSingle(this.single)
    this.items.node.active = this.btnMatrix.node.active = !this.single
    this.wishes.show(args)

    this.enemies.load(args)
    // The enemies must be loaded by now. With any, the own board moves to -300 to make room; with
    // none it stands in the middle at 0.
    this.selfGroup.node.x = this.enemies.count ? -BESIDE : 0
    this.enemyGroup.node.x = BESIDE
  }

  override onClose(): void {
    this.callback = null
    this.args = {}
    this.heroes.clear()
    // maxNum is static and outlives the window, so a mode's limit of 1 would otherwise still hold
    // for whoever reads it next.
    PositionTool.maxNum = MOST_HEROES
  }

  // ---- which team is shown -------------------------------------------------------------------------

  private freshGroupTab(): void {
    // Enemy line-ups decide first: two of them give two tabs, whatever number the mode's own data
    // has. That number counts only when there are no enemies.
    this.showGroupNum = this.enemies.count || Game.data.position.getGroupNum(this.funcId)
    this.heroes.teamCount = this.showGroupNum
    for (let index = 0; index < EXCHANGE_TAB; index++) this.tab.activeCell(index, index < this.showGroupNum)
    // Exchanging needs at least two teams. With two shown, cells 0, 1 and 3 are active and cell 2
    // is not.
    this.tab.activeCell(EXCHANGE_TAB, this.showGroupNum > 1)
  }

  /**
   * Here group counts from 1, while curGroup and the tab index count from 0, so group 3 becomes
   * index 2.
   */
  private refresh(group = 1): void {
    this.teams.teamAt(Math.max(this.showGroupNum, group) - 1)
    if (this.single) this.teams.keepSingles()
    // Must be set before wishes.showChallenge below, because the team getter reads it.
    PositionTool.curGroup = group - 1
    this.heroes.updateAvailableHeroList()
    this.heroes.filter.showAll = false
    this.heroes.freshHeroList(true)
    this.heroes.list.scrollTo(0)
    this.wishes.showChallenge(this.team)
    // Deselecting first makes the next line a real change even if the same tab was selected
    // before, so showTeam runs for the new data too.
    this.tab.superSelect(-1)
    this.tab.selectIndex = group - 1
  }

  /** The last tab is a button. */
  private mayShow(index: number): boolean {
    if (index !== EXCHANGE_TAB) return true
    // The other window gets a copy, so nothing done there touches the edited teams until
    // GroupExchangeSave brings the result back to exchange.
    const positions = CommonTool.deepCopy(PositionTool.positionList)
    PositionAjustMan.getIns().open({
      data: { funcId: this.funcId, positions },
      sure: false,
      groupNum: this.showGroupNum,
    })
    return false
  }

  private exchange(teams: readonly Team[]): void {
    this.teams.replace(teams)
    this.heroes.updateAvailableHeroList()
    // The tab keeps its number but may hold another team now, so it is drawn anew.
    this.showTeam(PositionTool.curGroup)
    this.heroes.freshHeroList()
  }

  private showTeam(index: number): void {
    // A cleared selection, as refresh makes on its way to the real one, shows nothing.
    if (index < 0) return
    PositionTool.curGroup = index
    this.freshGroup()
    this.items.show(this.team)
    this.enemies.show(index)
  }

  private freshGroup(): void {
    const { team, top } = this
    this.selfGroup.setSelfGroup(team)
    // Besides serving the display, this stores what settingChanged later compares with. Bindings
    // that a team already has when it is shown are therefore not announced as new.
    PositionTool.updateCurBindings(team.grids, team.posNum)
    top.updateBind(team)
    top.updateCp(team, this.single)
    this.wishes.showNeeds(team)
    this.showLayout()
    this.heroes.list.refresh()
    this.heroes.checkHasAvailablHero()
  }

  private showLayout(): void {
    const { icon } = Game.tpl.getInfo(TplType.PositionBase, this.team.tid) ?? {}
    this.btnMatrix.url = `img/position/set/atlas/lineup_icon_${icon}`
  }

  // ---- changes -------------------------------------------------------------------------------------

  private settingChanged(quiet: boolean): void {
    const { team, top } = this
    // Has to be read before updateCurBindings stores the new list in its place. The old array
    // itself is not altered, so the comparison below still works.
    const before = PositionTool.getCurrentBind(PositionTool.curGroup)
    const active = PositionTool.updateCurBindings(team.grids, team.posNum)
    this.wishes.showChallenge(team)
    this.wishes.showNeeds(team)
    this.heroes.freshHeroList()
    top.updateBind(team)
    top.updateCp(team, this.single)
    // With [3] before and [3, 7] now, 7 is the earned one. If several are new, the first is
    // announced; a quiet change announces none.
    const earned = quiet ? undefined : active.find(id => !before.includes(id))
    const row = earned && Game.tpl.getInfo(TplType.PositionBinding, earned)
    if (!row) return
    top.showBindingEffect()
    if (row.skill && row.circleEffect) this.selfGroup.showBindingEffect(String(row.circleEffect))
    PositionToastMan.getIns().open({ camps: PositionTool.getCampDic(campsOf(team.grids)), tpl: row })
  }

  private offHero(uid: string | undefined, team: Team): void {
    const grid = team.grids.find(entry => entry.uid === uid)
    if (!grid) return
    const hero = Game.data.bag.hero.getItem(grid.uid)
    // Compares by identity, so exactly the entry found above leaves, and the old array stays as it
    // was.
    team.grids = team.grids.filter(entry => entry !== grid)
    // The bag may no longer have the hero; the place on the board is cleared all the same.
    if (hero) this.heroes.mark({ hero }, -1)
    this.selfGroup.clearHero(grid.pos)
    // True means quiet: settingChanged updates bindings, power and wishes without celebrating a
    // binding.
    Game.msg.sendCli(MsgCliPosition.SettingChanged, true)
  }

  private changeMatrix(tid: number): void {
    const { team } = this
    if (tid === team.tid) return
    changeLayout(team, tid)
    this.heroes.updateAvailableHeroList()
    this.heroes.freshHeroList()
    this.wishes.showChallenge(team)
    this.freshGroup()
  }

  private oneKey(): void {
    const { team, heroes, args } = this
    // The heroRec of args is an object with joined text; it is overridden by the list of numbers
    // that guestsOf made of it, or null.
    lineUp(team, heroes, { ...args, heroRec: heroes.guests.heroesRec })
    this.items.show(team)
    this.showLayout()
    this.selfGroup.setSelfGroup(team)
    heroes.freshHeroList(true)
    // Not quiet, so a binding that the new line-up earns is announced.
    this.settingChanged(false)
  }

  /** Something of the leader's. */
  private lend(item: Partial<Team>): void {
    const { team } = this
    Object.assign(team, item)
    this.items.show(team)
    // The power takes the halo into account, so it is shown anew. Bindings follow from the grids
    // alone and need no update here.
    this.top.updateCp(team, this.single)
  }

  private showMission(): void {
    const data = Game.play.zhuXian.ui?.recordData ?? null
    // The mission is present whenever this button can be seen, as initConfig hides it otherwise.
    ZhuXianMissionInfoMan.getIns().open({ tpl: this.args.mission!.tpl, data })
  }

  // ---- the end -------------------------------------------------------------------------------------

  private eventSave(): void {
    const { saveType, defenceFuncId, notice } = this.args
    if (saveType === PositionSaveTypeEnum.NO) {
      // Nothing is saved in this case; the first team goes straight to choose.
      this.choose(this.teams.result(this.showGroupNum)[0]!.positions[0])
      return
    }
    // Filled before saving, so that answers meet the new set. With a defence both ids must come
    // in: the first message leaves one, the second empties the set and finishes. Without a defence
    // the set is empty and the first message finishes. Saving again waits for both anew.
    this.unsaved = new Set(defenceFuncId ? [this.funcId, defenceFuncId] : [])
    this.teams.save(this.showGroupNum, !!notice)
  }

  private saved(funcId: number): void {
    this.unsaved.delete(funcId)
    if (!this.unsaved.size) this.finish()
  }

  /** The mode wants to know only who goes. */
  private choose(team: Team | undefined): void {
    // An empty team has no first entry, so the player gets a toast and the window stays open.
    const uid = team?.grids[0]?.uid
    if (!uid) Game.play.notice.showToast({ text: '必须上阵至少1个英雄' })
    else if (this.callback) this.finish(uid)
  }

  private finish(...heroUid: [] | [string]): void {
    // Taken out of the field before it runs, so that a second call can't run it again. After
    // saving it gets no argument; from choose it gets the uid.
    const { callback } = this
    this.callback = null
    // Whatever the mode does wrong, the window closes.
    guarded('the callback of a formation', () => (callback as Handler<string[]> | null)?.run(...heroUid))
    this.emitClose()
  }
}
