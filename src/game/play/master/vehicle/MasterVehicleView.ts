/*
 * Runs the smithy's two pages over one shared set of nodes: target, cost list, main button and
 * experience lines. The pages' lists announce a choice by message; it is stored here and drawn by
 * showBlueprint or showVehicle, each of which does nothing unless its page is selected. Drawing
 * also sets forgeBtnState, which decides what the main button does. Forging goes to the server as
 * a request, and the messages that follow draw the page again.
 */
import type { Label, Node } from '#engine'
import type { VehicleData } from '#game/base/data/bag/items'
import { MsgCliPlayer, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { vehicleCap, vehicleLevel } from '#game/base/rules/vehicles'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { Game } from '#game/Game'
import { PropsellMan } from '../../bag/propsell/PropsellMan'
import { VehicleOperate } from '../../bag/propsell/vehicles'
import { smithNeeded } from './MasterVehicleForgeCell'
import { type BlueprintEntry, knowsHow } from './MasterVehicleForgeView'
import { MasterVehicleUpgradeMan } from './MasterVehicleUpgradeMan'
import { MasterVehicleYokeMan } from './MasterVehicleYokeMan'
import type { Smith } from './Smith'
import { nextStarOf, requestStar, starPrice, type VehicleCost } from './starPrice'

const HELP = 750032

/** What the main button does. */
const Mode = { default: 0, forge: 1, risingStar: 2, maxStar: 3 } as const

/** The smithy: forges vehicles from blueprints, and raises those that the player has. */
export class MasterVehicleView extends TabPanelView<{ type?: number } | null> {
  /** 0: blueprints, 1: the player's vehicles. */
  tab!: Tab
  smith!: Smith
  vNameL!: Label
  /** Receives what the work will bring. */
  targetCell!: Node
  vCostList!: FullList<VehicleCost>
  forgeBtn!: Node
  forgeLNode!: Node
  risingLNode!: Node
  getExpIronsmithL!: Label
  getExpYokeL!: Label
  upgradeBtn!: Node
  splitBtn!: Node
  backBtn!: Node
  wikiBtn!: Node
  tipBtn!: Node
  /** They come in again with each page. */
  tweenNodes!: Node[]
  /**
   * Written by whichever page was drawn last and read by work, so it must change together with
   * what is shown.
   */
  private forgeBtnState: number = Mode.default
  /**
   * Both choices are kept while the other page is shown, so switching back finds them again.
   */
  private cellData: BlueprintEntry | null = null
  private vehicleData: VehicleData | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.VehicleForgeSelect]: ({ cellData }) => {
        // Stored even when the other page is open; showBlueprint then returns without drawing.
        this.cellData = cellData
        this.showBlueprint()
      },
      [MsgCliPlayer.VehicleForgeRec]: () => {
        this.smith.refresh()
        // A new vehicle in the bag can make the blueprint's kind known, which hides the collection
        // experience.
        this.showBlueprint()
      },
      [MsgCliPlayer.VehicleBagSelect]: ({ cellData }) => {
        this.vehicleData = cellData.itemData
        this.showVehicle()
      },
      [MsgCliPlayer.VehicleDataUpdate]: () => this.smith.refresh(),
      // What was worked on may be gone, or another one by now.
      [MsgCliPlayer.VehicleDelete]: () => this.showVehicle(),
      [MsgCliPlayer.VehicleBack]: () => this.showVehicle(),
    }
  }

  override getActions(): ClickActions {
    // Gives back the click handler, so the split and back buttons differ only in the operate type.
    const batch = (operateType: number) => () => PropsellMan.getIns().open({ type: ItemType.Vehicle, operateType })
    return [
      [this.forgeBtn, () => this.work()],
      [this.upgradeBtn, () => this.enhance()],
      [this.splitBtn, batch(VehicleOperate.Split)],
      [this.backBtn, batch(VehicleOperate.Back)],
      [this.wikiBtn, () => MasterVehicleYokeMan.getIns().open()],
      [this.tipBtn, () => Game.play.notice.showTip({ text: HELP })],
    ]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, (page: number) => {
      if (page === 0) this.showBlueprint()
      else this.showVehicle()
      for (const node of this.tweenNodes) TweenTool.TweenBtn2(node)
    })
  }

  override onOpen(args: { type?: number } | null): void {
    // A tab that already has a valid selection keeps it, so args.type counts only when none has
    // been made; without args page 0 opens.
    if (!this.tab.isSelectValid()) this.tab.selectIndex = args?.type ?? 0
    this.smith.refresh()
    // Both can be called without asking which page is open, as only the selected one draws.
    this.showBlueprint()
    this.showVehicle()
  }

  /** What can be done with a vehicle that is there. */
  private showPage(forging: boolean): void {
    // These belong to the vehicle page and also hide when no vehicle is left. It reads
    // vehicleData, so that must be settled before the call.
    for (const node of [this.upgradeBtn, this.splitBtn, this.backBtn, this.risingLNode])
      node.active = !forging && !!this.vehicleData
    this.forgeLNode.active = forging
  }

  private showTarget(tid: number, name: string | number): void {
    this.vNameL.string = LangTool.getStr(name)
    GridTool.addItemGrid({ type: ItemType.Vehicle, tid, num: 1 }, this.targetCell)
  }

  private showBlueprint(): void {
    // Until a blueprint has been announced there is nothing to draw.
    if (this.tab.selectIndex !== 0 || !this.cellData) return
    const { tVF, tV } = this.cellData
    this.showPage(true)
    this.forgeBtnState = Mode.forge
    this.forgeBtn.active = true
    this.showTarget(tVF.id, tV.name)
    // Wrapped as bare items without rt or raised, so the cost cell counts what is owned through
    // ownedOf.
    this.vCostList.datas = ItemTool.splitStr2Arr(tVF.cost).map(item => ({ item }))
    this.getExpIronsmithL.node.active = true
    this.getExpIronsmithL.string = LangTool.getStr('铁匠经验 +{s0}', [tVF.exp])
    // Compared by protoId, not by template id: owning the same kind at another star already counts
    // as known, and the line for collection experience is hidden.
    const known = Game.data.bag.vehicle.list.some(({ tpl }) => tpl.protoId === tV.protoId)
    this.getExpYokeL.node.active = !known
    this.getExpYokeL.string = `图鉴经验 +${tVF.wikiExp}`
  }

  private showVehicle(): void {
    if (this.tab.selectIndex !== 1) return
    const { vehicle } = Game.data.bag
    // The remembered vehicle is looked up by uid. If it is gone, the bag's first takes its place,
    // and in an empty bag vehicleData becomes null.
    const kept = this.vehicleData && vehicle.getItem(this.vehicleData.uid!)
    this.vehicleData = kept ?? vehicle.list[0] ?? null
    this.showPage(false)
    this.getExpIronsmithL.node.active = false
    if (!this.vehicleData) {
      this.showNothing()
      return
    }
    const { tpl } = this.vehicleData
    // Without a next star the main button is hidden and the target shows the vehicle's own
    // template in place of the raised one.
    const next = nextStarOf(tpl)
    this.forgeBtnState = next ? Mode.risingStar : Mode.maxStar
    this.forgeBtn.active = !!next
    this.showTarget((next ?? tpl).id, (next ?? tpl).name)
    this.vCostList.datas = starPrice(this.vehicleData)
    this.getExpYokeL.node.active = !!next
    this.getExpYokeL.string = `图鉴经验 +${tpl.yokeExp ?? 0}`
  }

  private showNothing(): void {
    // In this state work has nothing to do, even if it were called.
    this.forgeBtnState = Mode.default
    this.forgeBtn.active = false
    this.vNameL.string = ''
    // The grid of the former target would otherwise stay on the page.
    GridTool.removeGrid(this.targetCell)?.destroy()
    this.vCostList.datas = []
    this.getExpYokeL.node.active = false
  }

  private work(): void {
    const { forgeBtnState, cellData, vehicleData } = this
    // An empty cost list means that nothing is on offer.
    if (!this.vCostList.datas.length) return
    // Passes the costs just as listed, so the request is based on what the player sees.
    if (forgeBtnState === Mode.risingStar && vehicleData) requestStar(vehicleData, this.vCostList.datas)
    if (forgeBtnState !== Mode.forge || !cellData) return
    const { tVF } = cellData
    // The level is checked again at the click; a smith who falls short gets a toast naming the one
    // needed, and nothing is sent.
    if (knowsHow(tVF)) Game.msg.sendSrv(MsgSrvPlayer.VehicleForgeReq, { tid: tVF.id })
    else Game.play.notice.showToast({ text: smithNeeded(tVF.lv) })
  }

  private enhance(): void {
    const vehicle = this.vehicleData
    if (!vehicle) return
    const { level, tpl } = vehicle
    // The order tells two limits apart: no row for level + 1 means fully enhanced, while a row
    // that exists beyond the cap means the conditions are not met. At level 10 with cap 10 and a
    // row for 11, the second toast appears.
    if (!vehicleLevel(Game.tpl, tpl.protoId, level + 1)) Game.play.notice.showToast({ text: '强化已满' })
    else if (level >= vehicleCap(Game.tpl, tpl)) Game.play.notice.showToast({ text: '未符合强化条件' })
    else MasterVehicleUpgradeMan.getIns().open({ cellData: vehicle })
  }
}
