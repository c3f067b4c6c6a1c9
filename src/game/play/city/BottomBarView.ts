import { type Node, stopTweens, tween } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType, UIShowType } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'

const ROW_HEIGHT = 180
const SLIDE_SECONDS = 0.15
const TABS_IN_ROW = 5

interface TabTarget {
  window?(): Pick<UIMan, 'open' | 'opened' | 'opening'>
  /** Answers whether the player may choose the tab, and tells why not. */
  check?(): boolean
}

const needs = (funcId: number) => () => Game.play.func.checkOpen(funcId)

function notBuilt(): boolean {
  Game.play.notice.showToast({ text: '功能开发中，敬请期待' })
  return false
}

/** By row, the lobby's first. An index of -1 has no target: it selects nothing. */
const targets: readonly (readonly TabTarget[])[] = [
  [
    { window: () => Game.play.city },
    { window: () => Game.play.hero },
    { window: () => Game.play.master },
    { window: () => Game.play.manor, check: needs(FuncId.Manor) },
    { window: () => Game.play.guild, check: needs(FuncId.Guild) },
  ],
  [
    { window: () => Game.play.zhuXian },
    { window: () => Game.play.dailyCopy, check: needs(FuncId.DailyCopy) },
    { check: notBuilt },
    { window: () => Game.play.wild },
    { window: () => Game.play.sports },
  ],
]

const screens = () => UIMan.doOpenList.filter(({ uiInfo }) => uiInfo.showType === UIShowType.FullScreen)

/** Answers whether a window opens: the tab's own, or another one that stands for it. */
function openWindow({ window }: TabTarget): boolean {
  const before = screens()
  const man = window?.()
  man?.open()
  return !!man && (man.opened || man.opening || screens().some(other => !before.includes(other)))
}

export class BottomBarView extends UIView {
  /** The lobby row. */
  tab0!: Tab
  /** The battle row. */
  tab1!: Tab
  /** Turns to the other row. */
  change!: Node
  /** Captions of the switch: back to the lobby, and out to battle. */
  change0!: Node
  change1!: Node
  changeBg!: Node
  /** Keeps touches away while the rows slide. */
  block!: Node
  private shownRow: 0 | 1 = 0
  private readonly marked = [0, 0]

  private get rows(): [Tab, Tab] {
    return [this.tab0, this.tab1]
  }

  override onInit(): void {
    this.rows.forEach((row, index) => {
      const own = targets[index]!
      row.node.on(UIEventType.UISelectChange, (tab: number) => this.choose(index, tab))
      row.checkHandler = new Handler((tab: number) => own[tab]?.check?.() ?? true)
      row.superSelect(0)
    })
    this.tab0.node.setPosition(0, 0)
    this.tab1.node.y = ROW_HEIGHT
    this.showCaptions()
    this.block.active = false
  }

  override getActions(): ClickActions {
    return [[this.change, () => this.turn()]]
  }

  private turn(): void {
    const toBattle = this.mainType === 0
    MusicTool.playSound(toBattle ? soundType.btn_battle : soundType.btn_hall)
    this.mainType = toBattle ? 1 : 0
    const row = this.rows[this.mainType]
    // Opens the row's first window, also when its tab is selected already.
    row.selectAnew(0)
  }

  /** 0: the lobby row is shown, 1: the battle row. */
  get mainType(): 0 | 1 {
    return this.shownRow
  }
  set mainType(row: 0 | 1) {
    if (row === this.shownRow) return
    this.shownRow = row
    this.slide()
  }

  /** Marks a tab of either row without opening anything. */
  mark(tab: number): void {
    const row = tab < TABS_IN_ROW ? 0 : 1
    this.mainType = row
    this.marked[row] = tab % TABS_IN_ROW
    this.rows[row].superSelect(this.marked[row]!)
  }

  /** A tab stays marked only if its window opens. */
  private choose(row: number, tab: number): void {
    const target = targets[row]![tab]
    if (!target || openWindow(target)) this.marked[row] = tab
    else this.rows[row]!.superSelect(this.marked[row]!)
  }

  /** Opens the window of the selected tab, over which others then open. */
  selectCurrent(): void {
    targets[this.mainType]![this.rows[this.mainType].selectIndex]?.window?.().open()
  }

  private slide(): void {
    const { tab0, tab1, changeBg, block } = this
    const battle = this.mainType === 1
    for (const node of [tab0.node, tab1.node, changeBg]) stopTweens(node)
    block.active = true
    const move = (node: Node, y: number) => tween(node).to(SLIDE_SECONDS, { y })
    const entering = move(battle ? tab1.node : tab0.node, 0)
    entering.call(() => void (block.active = false)).start()
    move(battle ? tab0.node : tab1.node, battle ? -ROW_HEIGHT : ROW_HEIGHT).start()
    tween(changeBg)
      .to(SLIDE_SECONDS, { angle: battle ? 180 : 0 })
      .call(() => this.showCaptions())
      .start()
  }

  private showCaptions(): void {
    const battle = this.mainType === 1
    this.change0.active = battle
    this.change1.active = !battle
    this.changeBg.angle = battle ? 180 : 0
  }
}
