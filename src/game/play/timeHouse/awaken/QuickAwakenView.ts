/*
 * Shows a list of prepared awakenings and sends those that were not left out as one request. Each
 * cell writes the player's tap straight into its plan, and confirm reads the same plans back from
 * the list. The price is split by position among the payers, so the order of heroList matters.
 */
import { type Node, TouchType } from '#engine'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { entriesOf } from '#game/base/rules/prices'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Game } from '#game/Game'
import { showPayer } from '../../hero/upStar/candidates'
import { payments, written } from '../../hero/upStar/HeroCosts'
import type { AwakenPlan } from '../TimeHouseTool'

/** The first two pay for the first entry of the price. */
const FIRST = 2

export class QuickAwakenView extends UIView<AwakenPlan[]> {
  list!: List<AwakenPlan>
  yesBtn!: Node
  close!: Node

  override getActions(): ClickActions {
    return [
      [this.yesBtn, () => this.confirm()],
      [this.close, () => this.emitClose()],
    ]
  }

  override onOpen(plans: AwakenPlan[]): void {
    this.list.datas = plans
    this.list.scrollTo(0)
  }

  private confirm(): void {
    // The flag is inverted here: select means left out, so a plan without it is sent.
    const list = this.list.datas.filter(({ select }) => !select).map(requestOf)
    if (list.length) Game.msg.sendSrv(MsgSrvHero.StarUpReq, { list })
    else Game.play.notice.showToast({ text: '没有选中任何食灵' })
    // The window closes in either case, even when nothing was left to send.
    this.emitClose()
  }
}

function requestOf({ heroSelfe, heroList }: AwakenPlan) {
  // With four payers, indexes 0 and 1 go into the first group and 2 and 3 into the second.
  const [first, second] = [payments(heroList.slice(0, FIRST)), payments(heroList.slice(FIRST))]
  // The first payer stands for the first price entry, so its type and tid are used for the whole
  // first option.
  const { type, tid } = heroList[0]!
  const options = [
    { type, tid, uidList: first.uidList },
    { ...written(entriesOf(heroSelfe.tpl.costHero1)[0]!), uidList: second.uidList },
  ]
  return { uid: heroSelfe.uid!, cs: { options }, dogCost: { items: second.items } }
}

export class QuickAwakenCell extends ListCell<AwakenPlan> {
  main!: Node
  materials!: Node[]
  result!: Node
  gou!: Node
  /** Takes the tap that leaves the plan out. */
  tick!: Node

  onLoad(): void {
    // The listener is added once but reads data at the moment of the tap, so it acts on whichever
    // plan the cell then holds.
    this.tick.on(TouchType.End, () => {
      this.data.select = !this.data.select
      this.gou.active = !this.data.select
    })
  }

  override updateData(): void {
    const { heroSelfe, heroList, select } = this.data
    GridTool.addItemGrid(heroSelfe, this.main).touchEnabled = false
    // Spots and payers are matched by index, so a plan must have at least as many payers as there
    // are spots.
    for (const [index, spot] of this.materials.entries()) showPayer(heroList[index]!, spot)
    // The result is drawn from the next form's id, as the hero itself has not changed yet.
    const next = { type: ItemType.Hero, tid: heroSelfe.tpl.nextId!, num: 1 }
    GridTool.addItemGrid(next, this.result).touchEnabled = false
    this.gou.active = !select
  }
}
