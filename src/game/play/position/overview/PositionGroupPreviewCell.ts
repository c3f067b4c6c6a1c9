/*
 * Shows one mode as a card: a small board with the heroes of one team, the gear lent to it, and
 * tabs for its teams. The chosen team lives in `data.group`, which the tab handler writes and the
 * `team` getter reads, so the drawing and the windows opened from the card agree on it. The fourth
 * tab selects no team but opens the window for exchanging them.
 */
import { type Label, type Node, TouchType } from '#engine'
import { type Formation, MasterFucEnum, type Team } from '#game/base/data/position/PositionData'
import { emptyTeam } from '#game/base/rules/formation'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Handler } from '#game/base/util/Handler'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PositionHeadCell } from '../board/PositionHeadCell'
import { PositionMasterMan } from '../items/PositionMasterMan'
import { PositionTool } from '../PositionTool'
import { cellsOf } from '../teams'
import { PositionAjustMan } from './PositionAjustMan'

export interface GroupPreview {
  pData: Formation
  /** The team that the card shows, 1 to 3. */
  group: number
}

/**
 * Index of the tab after the three teams; it also bounds the loop in updateData, which therefore
 * leaves this tab alone.
 */
const ADJUST_TAB = 3
const ATLAS = 'img/position/preview/atlas/'

/** One mode: a team of it on a small board, and what the leader lends to it. */
export class PositionGroupPreviewCell extends ListCell<GroupPreview> {
  title!: Label
  /** The ten cells of the board, each with a mark where somebody could stand, and a head. */
  positions!: NativeImg[]
  adds!: Node[]
  heads!: PositionHeadCell[]
  /** Three teams, and a tab that exchanges them. */
  groupTab!: Tab
  btnArtifact!: Node
  btnAura!: Node
  btnVehicle!: Node
  vehicleCtn!: Node
  hallowIcon!: NativeImg
  haloIcon!: NativeImg

  onLoad(): void {
    const onTap = (node: Node, act: () => void) =>
      node.on(TouchType.End, () => {
        MusicTool.playSound(soundType.btn_base)
        act()
      })
    for (const { node } of this.positions) onTap(node, () => this.openSet())
    onTap(this.btnArtifact, () => this.openItems(MasterFucEnum.Hallow, FuncId.hallow))
    onTap(this.btnAura, () => this.openItems(MasterFucEnum.Halo, FuncId.halo))
    onTap(this.btnVehicle, () => Game.play.notice.showToast({ text: '敬请期待' }))
    this.groupTab.checkHandler = new Handler((index: number) => this.mayShow(index))
    this.groupTab.node.on(UIEventType.UISelectChange, (index: number) => {
      // A negative index means that no tab is selected, and would make a group of 0 or less.
      if (index < 0) return
      // Tabs count from 0 and teams from 1. Written into the list's own data, so that updateData
      // selects the same team when the cell is drawn again.
      this.data.group = index + 1
      this.showTeam()
    })
  }

  /**
   * A number without a team in the formation yields a new empty one, which isn't added to `pData`.
   */
  private get team(): Team {
    const { pData, group } = this.data
    return pData.positions.find(({ posNum }) => posNum === group) ?? emptyTeam(group)
  }

  override updateData(): void {
    const { pData, group } = this.data
    const count = Game.data.position.getGroupNum(pData.funcId)
    this.groupTab.node.active = count > 1
    // With 2 teams, tabs 0 and 1 are switched on and tab 2 off.
    for (let index = 0; index < ADJUST_TAB; index++) this.groupTab.activeCell(index, index < count)
    const [row] = Game.tpl.getInfo(TplType.PositionSet, null, { funcId: pData.funcId })
    this.title.string = LangTool.getStr(row?.name)
    this.groupTab.superSelect(group - 1)
    this.showTeam()
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }

  private showTeam(): void {
    const { tid, grids, vehicleUid, hallowType, haloType } = this.team
    const { hero, vehicle } = Game.data.bag
    // A team without a layout is drawn with layout 1.
    const open = cellsOf(tid || 1)
    for (const [index, image] of this.positions.entries()) {
      const isOpen = open.includes(index + 1)
      image.url = ATLAS + (isOpen ? 'tx0' : 'tx-hui')
      this.adds[index]!.active = isOpen
      // Every head is cleared before the heroes are set, or those of the team shown before would
      // remain in cells that the new one leaves free.
      this.heads[index]!.clear()
    }
    // Positions count from 1, so a hero at pos 4 goes to heads[3]. One who is no longer in the bag
    // leaves the head empty.
    for (const { uid, pos } of grids) this.heads[pos - 1]!.data = hero.getItem(uid) ?? null
    const carried = vehicleUid ? vehicle.getItem(vehicleUid) : null
    if (carried) GridTool.addItemGrid(carried, this.vehicleCtn).touchEnabled = false
    else GridTool.removeGrid(this.vehicleCtn)?.destroy()
    // The hallow's icon comes from its table row, while the halo's file name is built from the
    // type itself: type 2 gives haloIcon2_2. A type of 0 empties the image.
    const hallow = hallowType ? Game.tpl.getInfo(TplType.Hallow, hallowType) : null
    this.hallowIcon.url = hallow ? `img/icon/${hallow.icon}` : ''
    this.haloIcon.url = haloType ? `img/master/halo/atlas/haloIcon${haloType}_2` : ''
  }

  /**
   * Refusing the exchange tab keeps it from becoming the selected team, for which the handler
   * would set group 4. The formation is fetched anew by its funcId, and `sure` makes confirming
   * there go straight to the server.
   */
  private mayShow(index: number): boolean {
    if (index !== ADJUST_TAB) return true
    const data = Game.data.position.getPositionData(this.data.pData.funcId)
    if (data) PositionAjustMan.getIns().open({ data, sure: true })
    return false
  }

  private openSet(): void {
    const { pData, group } = this.data
    // Without an id the second argument is 1.
    const bg = PositionTool.getPositionBg(pData.funcId, (Game.data.zhuXian.id ?? 0) + 1)
    Game.play.positionSet.open({ funcId: pData.funcId, bg, notice: true, group })
  }

  /**
   * Gear can be chosen only for a team that has heroes. That is checked first, so an empty team
   * gets this toast whether or not the function is open.
   */
  private openItems(type: number, funcId: number): void {
    const { team } = this
    if (!team.grids.length) Game.play.notice.showToast({ text: '必须先上阵英雄!' })
    else if (Game.play.func.checkOpen(funcId)) PositionMasterMan.getIns().openType(type, team, true, this.data.pData)
  }
}
