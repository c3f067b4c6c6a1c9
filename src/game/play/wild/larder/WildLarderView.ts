import type { Label, Node } from '#engine'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import type { List } from '#game/base/ui/comp/List'
import type { NamedTab, NamedTabs } from '#game/base/ui/comp/NamedTabs'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { CampType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BattleWinMan } from '../../battle/win/BattleWinMan'
import { BuyNumToFunctionMan } from '../../buyNumToFunction/BuyNumToFunctionMan'
import { RankTowerMan } from '../../rank/RankTowerMan'
import { LarderAutoingMan } from './LarderAutoingMan'
import { LarderNoviceTipsMan } from './LarderNoviceTipsMan'
import { LarderRewardMan } from './LarderRewardMan'
import { lineUpFor, towerName } from './towers'
import type { LarderFloor } from './WildLarderCell'

/** Global parameter: floors to pass by hand before the tower can be climbed without looking. */
const AUTO_FROM = 471

/** One tower at a time: its floors, what they bring, and who climbs them by themselves. */
export class WildLarderView extends UIView<number | null> {
  bg!: NativeImg
  labName!: Label
  labPassed!: Label
  labCamp!: Label
  tab!: NamedTabs
  list!: List<LarderFloor>
  labSweep!: Label
  btnAdd!: Node
  btnAuto!: Node
  btnAutoing!: Node
  btnReward!: Node
  btnGift!: Node
  gift!: BoxPrize
  btnRank!: Node
  close!: Node

  private get state() {
    return Game.data.wildLarderData
  }

  private get tower(): number {
    return this.tab.selectIndex + 1
  }

  override getHandlers(): MsgHandlers {
    return {
      [UIEventType.UIManClose]: ({ prefab }) => {
        if (this.opened && prefab === BattleWinMan.getIns().prefabName) this.checkFirst()
      },
    }
  }

  override onInit(): void {
    this.tab.names = Array.from({ length: this.state.maxType }, (_, index) => towerName(index + 1))
    this.tab.checkHandler = new Handler(index => this.mayShow(index + 1))
    this.tab.node.on(UIEventType.UISelectChange, this.showTower, this)
  }

  /** `tower`: null shows the one that was shown last. */
  override onOpen(tower: number | null): void {
    const { tab } = this
    tab.superSelect(tower ? tower - 1 : Math.max(tab.selectIndex, 0))
    this.showTower()
    this.checkFirst()
  }

  /** Climbing the first tower opens the others. */
  private mayShow(tower: number): boolean {
    const { mainLayer = 0 } = Game.tpl.getInfo(TplType.LarderConfig, tower) ?? {}
    if (!Game.play.func.checkOpen(this.state.getFunctionOpenNum(tower))) return false
    if (this.state.isLayer(mainLayer)) return true
    Game.play.notice.showToast({ text: LangTool.getStr('通关缚灵之塔{s0}层开启', [mainLayer]) })
    return false
  }

  private showTower(): void {
    this.updateAll()
    this.list.scrollTo(Math.max(this.state.getPassFloor(this.tower) - 1, 0))
    this.list.appearCell(0.05)
  }

  updateAll(): void {
    const { state, tower } = this
    const record = state.getWower(tower)
    const { maxLayer = 0, camps = 0 } = Game.tpl.getInfo(TplType.LarderConfig, tower) ?? {}
    const passed = state.getPassFloor(tower)
    this.bg.url = `img/wild/larder/bg${tower}`
    this.labName.string = towerName(tower)
    this.labPassed.string = LangTool.getStr('已通关{s0}/{s1}层', [passed, maxLayer])
    this.labCamp.string = camps ? LangTool.getStr('只有{s0}系食灵能进', [CampType.getName(camps)]) : '所有食灵都能进'
    this.labSweep.string = String(state.getSweepNum(tower))
    const climbing = !!record?.autoStatus.autoing
    this.btnAuto.active = !climbing && passed < maxLayer
    this.btnAutoing.active = climbing
    this.gift.state = state.isRewardDot(tower) ? 1 : 0
    for (const [index, cell] of this.tab.cells.entries()) (cell as NamedTab).dot!.active = state.isRewardDot(index + 1)
    this.list.datas = Game.tpl.getInfo(state.getTpl(tower)).map(tpl => ({ tower, tpl, passed }))
  }

  /** Whoever has just begun to climb hears once what the first floors bring. */
  private checkFirst(): void {
    const { state, tower } = this
    const { opened, opening } = BattleWinMan.getIns()
    if (state.hasEntered || !state.getPassFloor(tower) || opened || opening) return
    state.hasEntered = true
    Game.msg.sendSrv(MsgSrvWild.LarderFirstReq)
    LarderNoviceTipsMan.getIns().open(tower)
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.btnAdd, () => this.buy()],
      [this.btnAuto, () => this.climb()],
      [this.btnAutoing, () => this.showProgress()],
      [this.btnReward, () => LarderRewardMan.getIns().open(this.tower)],
      [this.btnGift, () => this.showGifts()],
      [this.btnRank, () => RankTowerMan.getIns().open()],
    ]
  }

  private buy(): void {
    const { state, tower } = this
    BuyNumToFunctionMan.getIns().open({
      funId: state.getFunctionOpenNum(tower),
      canBuyNum: state.getCanBuyNum(tower),
    })
  }

  private climb(): void {
    const { state, tower } = this
    const [passed, from] = [state.getPassFloor(tower), Number(Game.tpl.getGlobal(AUTO_FROM))]
    const floor = passed + 1
    if (passed < from) Game.play.notice.showToast({ text: LangTool.getStr('通关{s0}层后可自动挑战', [from]) })
    else lineUpFor(tower, floor, () => this.ask(tower, floor))
  }

  private ask(type: number, floor: number): void {
    Game.msg.sendSrv(MsgSrvWild.LarderChallengeReq, { type, floor, mop: false, auto: true })
  }

  private showProgress(): void {
    const autoStatus = this.state.getWower(this.tower)?.autoStatus
    if (autoStatus) LarderAutoingMan.getIns().open({ type: this.tower, autoStatus })
  }

  private showGifts(): void {
    const { tower } = this
    const { rewardGot = {} } = this.state.getWower(tower) ?? {}
    const waiting = Game.tpl.getInfo(TplType.LarderReward, null, { show: 1 }).some(({ id }) => !rewardGot[id])
    if (tower === 1 && waiting) LarderNoviceTipsMan.getIns().open(tower)
    else LarderRewardMan.getIns().open(tower)
  }
}
