/*
 * Lets the player feed planks and other furniture to one piece and compares its present state with
 * the result. The class supplies the materials, says which of them need care and sends the
 * request, while the picked amount comes from the inherited `added`. `updateLvUp` works out the
 * result and keeps it in `fed`, which `missing` reads, so it has to run first. The server's answer
 * comes back through `risen`, which updates the piece and fills the window again.
 */
import type { Label, Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { FurnitureData } from '#game/base/data/bag/items'
import type { FurnitureGrowth } from '#game/base/data/heroRoom/records'
import { MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import { feedFurniture, furnitureWorth } from '#game/base/rules/furniture'
import { furnitureRaise } from '#game/base/rules/rooms'
import { TplType } from '#game/base/tpl/TplType'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import { QualityType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { FeedCell, FeedView, type Food, type Meal } from '../../bag/FeedView'
import { showIcon } from '../../bag/ItemTipView'

export class FurStrengthenCell extends FeedCell {}

/** Makes a piece better with planks and other furniture. Everything stands there twice: as it is, and as it will be. */
export class FurStrengthenView extends FeedView<{ furData: FurnitureData }> {
  ctn!: Node[]
  labName!: Label[]
  labLevel!: Label[]
  labStep!: Label[]
  labRaise!: Label[]
  progress!: ProgressBar
  labProgress!: Label
  /** All that is gone at the top level, and what says so. */
  growing!: Node
  grown!: Node
  btnClear!: ScaleBtn
  btnPick!: ScaleBtn
  btnUp!: ScaleBtn
  protected readonly words = {
    full: '已达到最高等级',
    nothing: '请先选择强化材料',
    precious: { text: '选中的材料里有传说以上的家具，拆了就没有了，是否继续？', notAgain: '家具强化' },
  }
  /** Where the picked materials lead. */
  private fed!: ReturnType<typeof feedFurniture>

  override getActions(): ClickActions {
    return [
      [this.btnClear, () => this.clear()],
      [this.btnPick, () => this.selectLevel()],
      [this.btnUp, () => this.confirm()],
    ]
  }

  override onOpen(args: { furData: FurnitureData }): void {
    this.args = args
    this.refill()
    this.list.scrollTo(0)
  }

  /** The piece may stand in a room: it is told here what became of it. */
  risen({ uid, level, exp }: FurnitureGrowth): void {
    const { furData } = this.args
    // The answer may be about another piece than the one shown, which then stays as it is.
    if (furData.uid !== uid) return
    // Written into the piece itself before the refill, so that the new sums start from the new
    // level and exp.
    Object.assign(furData, { level, exp })
    this.refill()
  }

  /** Planks, then furniture from the plainest on. */
  protected getFood(): Food[] {
    const { uid } = this.args.furData
    // The piece can't be its own material. `filter` also makes a new array, so the sorting below
    // leaves the bag's list in its order.
    const others = Game.data.bag.furniture.list
      .filter(fur => fur.uid !== uid)
      .map(fur => this.food(fur, furnitureWorth(Game.tpl, fur)))
      .sort((a, b) => a.worth - b.worth)
    return [...this.propsIn(TplType.FurRecovery), ...others]
  }

  /**
   * Index 0 of each label pair is the piece as it is, index 1 as it will be.
   */
  protected updateLvUp(): void {
    const { furData } = this.args
    const { level = 0 } = furData
    this.fed = feedFurniture(Game.tpl, furData, this.added)
    const { rest, needed } = this.fed
    // Feeding nothing tells where the piece stands now: no further need means the top level,
    // whatever has been picked.
    const grown = feedFurniture(Game.tpl, furData, 0).needed === null
    // The right side is at least one level ahead: at level 3 it shows 4 with nothing picked, and 6
    // if the materials lead to 6. At the top level both sides show the same.
    for (const [side, shown] of [level, grown ? level : Math.max(level + 1, this.fed.level)].entries()) {
      showIcon(furData, this.ctn[side]!)
      this.labName[side]!.string = LangTool.getStr(furData.name)
      this.labLevel[side]!.string = this.labStep[side]!.string = `+${shown}`
      this.labRaise[side]!.string = `+${furnitureRaise(Game.tpl, shown)}`
    }
    // At the top there is nothing to divide by, so the bar is full. Otherwise 30 of 120 gives
    // 0.25.
    this.progress.progress = needed === null ? 1 : rest / needed
    this.labProgress.string = needed === null ? 'Max' : `${rest}/${needed}`
    this.btnClear.node.active = this.added > 0
    this.grown.active = grown
    this.growing.active = !grown
  }

  /**
   * What is still lacking for the level after the one reached, such as 120 - 30 = 90; null when no
   * level is left.
   */
  protected get missing(): number | null {
    const { needed, rest } = this.fed
    return needed === null ? null : needed - rest
  }

  /** Quick selection takes planks and plain pieces that nobody has worked on. */
  protected override isSpared({ itemData }: Food): boolean {
    // A missing level counts like level 0, so planks pass this test too.
    return this.isPrecious(itemData) || !!(itemData as FurnitureData).level
  }

  protected isPrecious({ type, tpl }: ItemData): boolean {
    // Comparing the type keeps planks out, however high their quality is.
    return type === this.args.furData.type && tpl.quality >= QualityType.Q4
  }

  protected feed({ uids, items }: Meal): void {
    // Nothing changes here yet; the new level arrives with the answer.
    const uid = this.args.furData.uid!
    Game.msg.sendSrv(MsgSrvHeroRoom.FurUpLvReq, { uid, costUids: uids, consume: { items } })
  }
}
