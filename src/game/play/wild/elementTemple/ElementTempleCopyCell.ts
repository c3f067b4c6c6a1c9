/*
 * Shows one stage of a temple room and starts what its buttons ask for. `type`, `first` and `dot`
 * come ready in the data, and the cell only turns them into visible nodes. Fighting and sweeping
 * both pass through `tryTo`, which looks at the attempts, and both end in `ask`, which sends one
 * kind of request with a different `mop`. A fight takes a detour through the line-up window first.
 */
import { type Label, type Node, TouchType } from '#engine'
import { ElementTempleType } from '#game/base/data/wild/ElementTempleData'
import type { TempleStageRow } from '#game/base/data/wild/elementTempleRows'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { FuncId } from '#game/base/util/def/FuncId'
import { CampType } from '#game/base/util/def/Type'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BuyNumToFunctionMan } from '../../buyNumToFunction/BuyNumToFunctionMan'

export interface TempleStage {
  tpl: TempleStageRow
  type: ElementTempleType
  /** Not passed yet: the first reward still waits. */
  first: boolean
  dot: boolean
}

/** A stage of a room: to fight for, to sweep, or still locked. */
export class ElementTempleCopyCell extends ListCell<TempleStage> {
  labTip!: Label
  labLayer!: Label
  shoutong!: Node
  rewards!: FullList<CellItem | null>
  btnChallenge!: Node
  btnSweep!: Node
  btnNo!: Node
  dotChallenge!: Node
  dotSweep!: Node

  onLoad(): void {
    // The closures read `this.data` when they run, so binding them once here serves whatever stage
    // the cell is given later.
    this.btnChallenge.on(TouchType.End, () => this.tryTo(() => this.lineUp()), this)
    this.btnSweep.on(TouchType.End, () => this.tryTo(() => this.ask(true)), this)
    this.btnNo.on(TouchType.End, () => Game.play.notice.showToast({ text: '请先通关前面的关卡' }), this)
  }

  override updateData(): void {
    const { tpl, type, first, dot } = this.data
    this.labTip.string = LangTool.getStr('本关卡需要上阵{s0}位{s1}系英雄', [tpl.num, CampType.getName(tpl.camp)])
    this.labLayer.string = String(tpl.layer)
    this.shoutong.active = first
    this.rewards.datas = ItemTool.splitStr2Arr(first ? tpl.firstReward : tpl.reward)
    this.btnChallenge.active = type === ElementTempleType.CanChallenge
    this.btnSweep.active = type === ElementTempleType.HasChallenge
    this.btnNo.active = type === ElementTempleType.NoChallenge
    this.dotChallenge.active = this.dotSweep.active = dot
  }

  /** Whoever has no attempt left is offered one first; the server takes its price with what follows. */
  private tryTo(act: () => void): void {
    const { elementTempleData } = Game.data
    // With an attempt left `act` runs at once. Otherwise it travels along as the callback of the
    // purchase window, so the player needn't tap the stage again.
    if (elementTempleData.getCanTZNum() > 0) act()
    else
      BuyNumToFunctionMan.getIns().open({
        funId: FuncId.ElementTemple,
        canBuyNum: elementTempleData.getCanBuyTZNum(),
        callback: new Handler(act),
      })
  }

  private lineUp(): void {
    const { type, camp, num, bg } = this.data.tpl
    Game.play.positionSet.open({
      funcId: FuncId.ElementTemple + type,
      needCamps: [{ [camp]: num }],
      callback: new Handler(() => this.ask(false)),
      bg,
    })
  }

  private ask(mop: boolean): void {
    const { type, layer } = this.data.tpl
    Game.msg.sendSrv(MsgSrvWild.ElementTempleAttCopyReq, { type, stage: layer, mop })
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
