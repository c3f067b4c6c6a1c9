/*
 * Draws one row of the pass: a level with its free and paid rewards or, when the step has no table
 * entry, the box for experience beyond the last level. It hands each reward cell the item with its
 * state, a claim function or null, and a look function. So what a touch does is decided here and
 * carried out by the reward cell. Claiming sends a request and marks nothing as claimed; that
 * comes with new data.
 */
import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { PassLevelRow } from '#game/base/data/warorder/rows'
import { MsgCliWarOrder, MsgSrvWarOrder } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { slideIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { ItemType } from '#game/base/util/def/Type'
import { MusicTool } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { PassStep } from './steps'
import type { PassReward, WarorderMainItemCell } from './WarorderMainItemCell'
import { WarorderRewardMan } from './WarorderRewardMan'

/** A level with its free reward and those of the pass. */
export class WarorderMainCell extends ListCell<PassStep> {
  labLevel!: Label
  /** Holds the level. */
  plate!: Node
  base!: WarorderMainItemCell
  list!: FullList<PassReward | null>
  /** Over the rewards of the pass. */
  lock!: Node

  onLoad(): void {
    this.node.on(TouchType.End, this.touched, this)
  }

  /** Whoever has no pass sees what it would bring. */
  private touched({ location }: TouchEvent): void {
    // Only the part to the right of the row's origin reacts, and only without a pass. Touches on
    // the reward cells don't get here, since those stop the event.
    if (this.data.advance || this.node.toLocal(location).x <= 0) return
    MusicTool.playSound('btn_base')
    WarorderRewardMan.getIns().open()
  }

  override updateData(): void {
    const { tpl, advance } = this.data
    this.lock.active = !advance
    this.plate.active = !!tpl
    if (tpl) this.showLevel(tpl)
    else this.showOverflow()
  }

  private showLevel(tpl: PassLevelRow): void {
    const { level, baseGot, advance, advanceGot } = this.data
    const { warOrder } = Game.data
    const active = warOrder.level >= level
    const claim = () => Game.msg.sendSrv(MsgSrvWarOrder.WarOrderGetLevelRwdReq, { funcId: warOrder.funcId, level })
    // With a pass a touch on either side claims both.
    const reward = (item: ItemRecord, got: boolean, unlock: boolean, open: boolean): PassReward => ({
      item,
      got,
      active,
      unlock,
      claim: active && open ? claim : null,
      look: () => this.showHero(item, tpl),
    })
    // Only the first item of the free reward has a place; an empty reward clears the cell.
    const [free] = ItemTool.splitStr2Arr(tpl.baseRwd)
    this.labLevel.string = String(level)
    this.base.data = free ? reward(free, baseGot, true, !baseGot) : null
    // All paid items share one claimed state. With a pass they can be claimed while either side is
    // open: if the free one is taken and these are not, a touch still claims. The free item only
    // claims while it is itself unclaimed, and after that a touch looks at it.
    this.list.datas = ItemTool.splitStr2Arr(tpl.adReward).map(item =>
      reward(item, advanceGot, advance, advance && (!baseGot || !advanceGot)),
    )
  }

  private showOverflow(): void {
    const { row, curOrder, funcId } = Game.data.warOrder
    const { advance } = this.data
    // Cleared before the check below, so a cell that showed a level before doesn't keep its free
    // reward.
    this.base.data = null
    if (!row || !curOrder) return
    const { overFlowExp } = curOrder.level
    const items = ItemTool.splitStr2Arr(row.extraRwd)
    // The amounts grow with the full boxes earned: 250 experience at 100 a box counts twice. Below
    // one box the factor is 1, so the player sees what the box would hold.
    ItemTool.numItems(items, Math.max(1, Math.floor(overFlowExp / row.extraExp)))
    // At least one whole box must be earned; claiming it also needs a pass.
    const active = overFlowExp >= row.extraExp
    const claim = () => Game.msg.sendSrv(MsgSrvWarOrder.WarOrderGetBoxReq, { funcId })
    this.list.datas = items.map(item => ({
      item,
      got: false,
      active,
      unlock: advance,
      claim: active && advance ? claim : null,
      look: () => {},
    }))
  }

  /** A hero among the rewards stands in the window while the player looks at it. */
  private showHero({ type, tid }: ItemRecord, { scale, pos }: PassLevelRow): void {
    // A fragment stands for the hero it merges into, while a hero item names its hero by its own
    // tid. Items of other types are never looked up as heroes, as their tid could match one by
    // chance.
    const heroTid = type === ItemType.Frag ? Game.tpl.getInfo(TplType.Fragment, tid)?.mergeHeroId : tid
    const hero = type === ItemType.Hero || type === ItemType.Frag ? Game.tpl.getInfo(TplType.Hero, heroTid ?? 0) : null
    if (hero) Game.msg.sendCli(MsgCliWarOrder.ChangeModel, { model: String(hero.model), scale, pos })
  }

  override appear(delay: number): void {
    slideIn(this, delay, -100, 5)
  }
}
