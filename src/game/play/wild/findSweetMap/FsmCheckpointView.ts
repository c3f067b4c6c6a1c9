/*
 * Shows one chapter's checkpoints on a path of a few cells that are used again for every stretch
 * of it. On opening it picks the first checkpoint to show and fills the cells, either at once or
 * after a short entrance. Dragging moves the cells between neighbouring places. A full step
 * changes `first` and fills the cells anew, and letting go glides them back to rest. The chests
 * and the sweep count are drawn apart from the path, by `updateBox`. What is shown comes from the
 * shared `findSweetMapData`, whose `isOne` flag also decides whether the cells rise in.
 */
import { type Label, type Node, stopTweens, type TouchEvent, TouchType, tween } from '#engine'
import { MsgSrvSpicesMaking } from '#game/base/msg/MsgDef'
import { CHAPTER_STARS, CHECKPOINTS, checkpointsOf, chestsOf, firstBefore } from '#game/base/rules/sweetMap'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { RankWildLarderMan } from '../../rank/RankWildLarderMan'
import { shopId } from '../../shop/ShopMan'
import type { FsmCheckpointCell } from './FsmCheckpointCell'
import { FsmRewardMan } from './FsmRewardMan'
import { FsmSweepingFillStarMan } from './FsmSweepingFillStarMan'
import { firstSeen, type Place, placeBetween, placesOf, STEP } from './path'

const HELP = 750122
const ENTRANCE_MS = 500
/** The path may be moved so far that its last two places are empty. */
const LAST_FIRST = 8

const toast = (text: string) => Game.play.notice.showToast({ text })

/** The checkpoints of a chapter along a path that a finger moves, and the chests for their stars. */
export class FsmCheckpointView extends TabPanelView {
  container!: Node
  cells!: FsmCheckpointCell[]
  /** Where scents rise when the map comes in. */
  entrance!: Node
  labSweep!: Label
  labStar!: Label
  bar!: ProgressBar
  chests!: BoxPrize[]
  chestDots!: Node[]
  tip!: Node
  btnBook!: Node
  btnRank!: Node
  btnShop!: Node
  btnSweep!: Node
  btnMaking!: Node
  /** The number of the checkpoint that stands nearest. */
  private first = 1
  /**
   * Where the cells rest, with one more place at either end. Index 0 lies before the first cell,
   * so a cell's `id`, counted from 1, is also the index of its own place.
   */
  private places: Place[] = []
  private touchY = 0

  private get state() {
    return Game.data.findSweetMapData
  }

  override onInit(): void {
    // The places are read from the layout once, before any drag has moved the nodes.
    this.places = placesOf(this.cells.map(({ node }) => node))
    this.container.on(TouchType.Start, ({ location }: TouchEvent) => void (this.touchY = location.y), this)
    this.container.on(TouchType.Move, this.onMove, this)
    this.container.on(TouchType.End, this.onRelease, this)
    this.container.on(TouchType.Cancel, this.onRelease, this)
  }

  override onOpen(): void {
    const { state } = this
    // An entrance still waiting from an earlier opening must not run into this one.
    TimerTool.clear(this, this.enter)
    // This comes before `first` is worked out, so that the path is measured with the chapter
    // already set.
    if (state.isOne) state.chapterOpen = state.data.chapterOpen
    this.first = firstSeen(state.getLayerLength())
    if (!state.isOne) {
      this.updateAll()
      return
    }
    // Whoever looks at another chapter meanwhile stays there.
    state.isOne = false
    this.updateBox()
    UITool.showSpineEffect(this.entrance, 'ui/common/steam', false)
    // The cells stay hidden until `enter` runs, because `updateView` switches the container on
    // again.
    this.container.active = false
    TimerTool.once(ENTRANCE_MS, this, this.enter)
  }

  override onClose(): void {
    TimerTool.clear(this, this.enter)
  }

  /**
   * Lends `isOne` to `updateView` so that the cells rise in, then takes it back. Left on, it would
   * make the next redraw during a drag play the entrance again, and the next `onOpen` would reset
   * the chapter.
   */
  private enter(): void {
    this.state.isOne = true
    this.updateView()
    this.state.isOne = false
  }

  updateAll(): void {
    this.enter()
    this.updateBox()
  }

  // ---- the path ------------------------------------------------------------------------------------

  /** Whether the checkpoint after so many is the one to fight for. */
  isCan(passed: number): boolean {
    return passed === this.state.getLayerLength()
  }

  updateView(): void {
    const { isOne, shown } = this.state
    const { chapter, levelMap } = shown
    const rows = checkpointsOf(Game.tpl, chapter)
    this.container.active = true
    for (const [index, cell] of this.cells.entries()) {
      // With `first` at 4, the cell at index 2 has id 3 and shows checkpoint 6.
      const [id, levelNum] = [index + 1, this.first + index]
      // Past the chapter's end a cell still gets data, without a row. `placeOf` reads `levelNum`
      // from it and keeps the cell invisible, so the data must be set before `put`.
      cell.data =
        levelNum > CHECKPOINTS
          ? { chanpter: 0, id, levelNum, isCan: false }
          : {
              chanpter: chapter,
              tpl: rows[levelNum - 1],
              levelMap: levelMap[firstBefore(chapter) + levelNum],
              id,
              levelNum,
              isCan: this.isCan(levelNum - 1),
            }
      // A glide begun by `onRelease` would otherwise go on moving the cell away from its place.
      stopTweens(cell.node)
      this.put(cell, 0)
      if (isOne) riseIn(cell, 0.1 * id)
    }
  }

  /** `way`: from its resting place to the next one beyond (1) or before (-1). */
  private put(cell: FsmCheckpointCell, way: number): void {
    Object.assign(cell.node, this.placeOf(cell, way))
  }

  private placeOf({ data: { id, levelNum } }: FsmCheckpointCell, way: number): Place {
    const place = placeBetween(this.places, id, way)
    // Scale and opacity stay 0 on the way too, so an empty cell doesn't show up while it is
    // dragged.
    return levelNum > CHECKPOINTS ? { ...place, scale: 0, opacity: 0 } : place
  }

  private onMove({ location }: TouchEvent): void {
    // If the touch began at y 300 and is now at 400, `way` is 0.5 and each cell stands halfway to
    // the next place beyond.
    const way = (location.y - this.touchY) / STEP
    if (Math.abs(way) < 1) {
      for (const cell of this.cells) {
        stopTweens(cell.node)
        this.put(cell, way)
      }
      return
    }
    // Moving towards greater y brings earlier checkpoints. From `first` 4, a step of 1 gives 3,
    // and the checkpoint that had been dragged from place 1 to place 2 is now drawn by the second
    // cell at rest there, so the change isn't seen. A jump of several steps still counts as one.
    const first = this.first - Math.sign(way)
    // At either end the cells stay where the last shorter move left them until the finger comes
    // back or lets go.
    if (first < 1 || first > LAST_FIRST) return
    // The next step is measured from here, otherwise the following move would count the same
    // distance again.
    this.touchY = location.y
    this.first = first
    this.updateView()
  }

  private onRelease({ location }: TouchEvent): void {
    // The way back takes time in proportion to the distance: 100 of 200 gives 0.15 seconds, and
    // 0.3 is the most.
    const seconds = 0.3 * Math.min(Math.abs(location.y - this.touchY) / STEP, 1)
    for (const cell of this.cells) {
      stopTweens(cell.node)
      tween(cell.node).to(seconds, this.placeOf(cell, 0)).start()
    }
  }

  // ---- the chapter's chests, and the buttons -------------------------------------------------------

  updateBox(): void {
    const { shown, sweeps } = this.state
    const { star, chapter, boxMap } = shown
    this.labSweep.string = `扫荡${sweeps.left}/${sweeps.max}`
    this.labStar.string = `星级奖励(${star}/${CHAPTER_STARS})`
    this.bar.progress = star / CHAPTER_STARS
    const rows = chestsOf(Game.tpl, chapter)
    for (const [index, chest] of this.chests.entries()) {
      // There may be fewer rows than chests. A chest without a row gets state 0 and no dot.
      const row = rows[index]
      const claimed = !!row && !!boxMap[row.id]
      const ready = !!row && !claimed && star >= row.star
      // 2 is claimed, 1 can be claimed, 0 is still short of stars. `touchChest` relies on the 2.
      chest.state = claimed ? 2 : ready ? 1 : 0
      UITool.setNodeGray(chest.node, claimed)
      this.chestDots[index]!.active = ready
    }
  }

  onBox(): void {
    FsmRewardMan.getIns().open({ chapterMap: this.state.shown, goType: 1 })
  }

  override getActions(): ClickActions {
    return [
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.btnBook, () => toast('暂无图鉴功能')],
      [this.btnRank, () => RankWildLarderMan.getIns().open()],
      [this.btnShop, () => Game.play.shop.open({ shopID: shopId.shop_yapin })],
      [this.btnSweep, () => this.openSweeps()],
      [this.btnMaking, () => Game.msg.sendSrv(MsgSrvSpicesMaking.SpicesMakingAllRecordReq)],
      ...this.chests.map((chest, index) => [chest, () => this.touchChest(index)] as const),
    ]
  }

  private touchChest(index: number): void {
    // A claimed chest doesn't react. One that is still short of stars does open the list, which
    // shows how many are needed.
    if (this.chests[index]!.state !== 2) this.onBox()
  }

  private openSweeps(): void {
    if (this.state.data.combatNumPass) FsmSweepingFillStarMan.getIns().open()
    else toast('没有可扫荡的关卡')
  }
}
