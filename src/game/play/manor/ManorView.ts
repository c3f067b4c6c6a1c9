/*
 * Paints the manor map from `Game.data.manorData` and turns a touch on a building into a window, a
 * request, an offer or a toast. `onOpen` repaints everything through `updateAll`, whose steps can
 * also be called one by one. A building is known by its place in `buildings`, which `rowOf` turns
 * into a template row for both drawing and touching. The reward lines and the walking heroes are
 * both filled from `openBuildings`, so they follow the same buildings in the same order.
 */
import type { Label, Node } from '#engine'
import { ManorBuildingId as Id } from '#game/base/data/manor/ManorEnum'
import type { BuildingRecord } from '#game/base/data/manor/records'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { RankManorMan } from '../rank/RankManorMan'
import {
  ManorApartmentMan,
  ManorBakingHouseMan,
  ManorCaravanMan,
  ManorFarmMan,
  ManorRanchMan,
  ManorRestaurantMan,
  ManorTowerMan,
} from './buildingMans'
import { ManorHallMan } from './hall/ManorHallMan'
import { ManorLoungeMan } from './lounge/ManorLoungeMan'
import type { ManorReward } from './ManorReward'
import { BuildingState, type ManorBuilding, stateOf } from './map/ManorBuilding'
import type { ManorWalker } from './map/ManorWalker'
import type { WarehouseClock } from './map/WarehouseClock'
import { ManorTeahouseMan } from './teahouse/ManorTeahouseMan'

/** What a touch on a usable building does. */
const doors: Readonly<Record<number, () => void>> = {
  [Id.Lounge]: () => ManorLoungeMan.getIns().open(Id.Lounge),
  [Id.Tower]: () => ManorTowerMan.getIns().open(Id.Tower),
  [Id.Restaurant]: () => ManorRestaurantMan.getIns().open(Id.Restaurant),
  [Id.Teahouse]: () => ManorTeahouseMan.getIns().open(Id.Teahouse),
  [Id.Farm]: () => ManorFarmMan.getIns().open(Id.Farm),
  [Id.Ranch]: () => ManorRanchMan.getIns().open(Id.Ranch),
  [Id.Institute]: () => Game.play.manorInstituteMan.open(),
  [Id.BakingHouse]: () => ManorBakingHouseMan.getIns().open(Id.BakingHouse),
  [Id.Caravan]: () => ManorCaravanMan.getIns().open(Id.Caravan),
  [Id.Hall]: () => ManorHallMan.getIns().open(Id.Hall),
  [Id.Ranking]: () => RankManorMan.getIns().open(),
  [Id.Apartment]: () => ManorApartmentMan.getIns().open(Id.Apartment),
  // The warehouse has no window: a touch only asks the server for its reward.
  [Id.WareHouse]: () => Game.msg.sendSrv(MsgSrvManor.ManorWareHouseRewardReq),
}

/** The manor as one looks down on it: its buildings, and the heroes who serve there. */
export class ManorView extends UIView {
  name!: Label
  lv!: Label
  /** In the order of their ids. */
  buildings!: ManorBuilding[]
  walkers!: ManorWalker[]
  rewardList!: ManorReward[]
  /** On the teahouse: a mission is done. */
  receive!: Node
  /** On the teahouse: how much news there is. */
  smelting!: Node
  jdt!: ProgressBar
  smeltingNum!: Label
  clock!: WarehouseClock

  override onOpen(): void {
    this.updateAll()
  }

  updateAll(): void {
    this.updateName()
    this.updateOpen()
    this.updateBtnTeahouse()
    this.updateMareHouse()
    this.updateRewardList()
    this.updateWalkers()
  }

  updateName(): void {
    const { name, level } = Game.data.manorData.data
    this.name.string = LangTool.getStr(name)
    this.lv.string = `Lv.${level}`
  }

  /**
   * `show` is handed the number of buildings before this one whose `show` returned true. If the
   * second and the fourth return true, the second gets 0 and the fourth gets 1, so the loop has to
   * run in order.
   */
  updateOpen(): void {
    let locked = 0
    for (const [index, building] of this.buildings.entries()) if (building.show(this.rowOf(index), locked)) locked++
  }

  /**
   * Place 0 is the Lounge and each further place is the next id, so the ids must run without gaps
   * in the order of `buildings`. The row is asserted to exist.
   */
  private rowOf(index: number) {
    return Game.tpl.getInfo(TplType.ManorBuilding, Id.Lounge + index)!
  }

  /**
   * Needs `ManorTeahouseData` to be there already. A finished mission hides the news, so at most
   * one of the two signs is on.
   */
  updateBtnTeahouse(): void {
    const { manorData } = Game.data
    const teahouse = manorData.ManorTeahouseData!
    this.receive.active = teahouse.isTeaHouseReceive()
    this.smelting.active = !this.receive.active && teahouse.isTeaHouseSend()
    // The bar and its text belong to the news sign, so they are left as they were while it is off.
    // With 30 of 120 the bar stands at 0.25 and the text ends in 30/120.
    if (!this.smelting.active) return
    const [value, { gauge }] = [manorData.getinformationValueNum(), teahouse]
    this.jdt.progress = value / gauge
    this.smeltingNum.string = `情报值：${value}/${gauge}`
  }

  updateMareHouse(): void {
    this.clock.refresh()
  }

  /**
   * The list can hold empty places, so each record is checked before its `enabled` is read; the
   * cast then tells the compiler that none are left.
   */
  private get openBuildings(): BuildingRecord[] {
    return Game.data.manorData.getAllDataToList().filter(record => record && record.enabled) as BuildingRecord[]
  }

  /**
   * The opened buildings fill the lines from the top. Lines left over are switched off, and
   * buildings beyond the last line are not shown.
   */
  updateRewardList(): void {
    const opened = this.openBuildings
    for (const [index, line] of this.rewardList.entries()) {
      line.node.active = !!opened[index]
      if (opened[index]) line.show(opened[index].id, false)
    }
  }

  /**
   * Lines up the housekeeper and then the members of each opened building, dropping zeros so that
   * no walker is wasted on an empty seat. Seats 5, [0, 7] and 0, [9] give 5, 7, 9; a fourth walker
   * gets 0. Heroes beyond the number of walkers don't appear.
   */
  updateWalkers(): void {
    const serving = this.openBuildings.flatMap(({ housekeeper, members }) => [housekeeper, ...members]).filter(Boolean)
    for (const [index, walker] of this.walkers.entries()) walker.hero = serving[index] ?? 0
  }

  /**
   * A building and its plate share one action, so touching either enters the same place in
   * `buildings`.
   */
  override getActions(): ClickActions {
    // A name hangs over the building in front of its own.
    return this.buildings.flatMap((building, index) =>
      [building, building.plate].map((touched): ClickActions[number] => [touched, () => this.enter(index)]),
    )
  }

  /**
   * Works out the state anew at each touch instead of remembering what was drawn. `doors` is read
   * without a check, so each building that can become usable needs an entry there.
   */
  private enter(index: number): void {
    const row = this.rowOf(index)
    const state = stateOf(row)
    if (state === BuildingState.Usable) doors[row.id]!()
    else if (state === BuildingState.CanOpen) this.offer(row.id)
    else
      Game.play.notice.showToast({
        text: state === BuildingState.Locked ? `庄园${row.lv}级开放` : '此建筑还未开放哦~',
      })
  }

  /**
   * Shows the price and asks first; only the first entry of the cost string is put into the box.
   */
  private offer(buildingId: number): void {
    const { name, cost } = Game.tpl.getInfo(TplType.ManorBuilding, buildingId)!
    Game.play.notice.showMsgBox({
      text: LangTool.getStr('是否消耗{s0}开放{s1}', ['param0', LangTool.getStr(name)]),
      params: [{ type: 0, data: ItemTool.splitStr2Arr(cost)[0]! }],
      title: '开放建筑',
      type: 1,
      yesText: '开放',
      // Changes nothing here: the building's state has to come back with the server's data.
      yesCallback: () => Game.msg.sendSrv(MsgSrvManor.ManorOpenReq, { buildingId }),
    })
  }
}
