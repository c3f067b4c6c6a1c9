import type { Label } from '#engine'
import { FuncId } from '#game/base/util/def/FuncId'
import { StrTool } from '#game/base/util/tool/StrTool'
import { MissionCell } from './MissionCell'
import { MissionPage } from './MissionPage'

export class ActCAccRechargeListCell extends MissionCell {
  protected readonly funcId = FuncId.AccRecharge
}

/** Rewards for all that was paid within some days. */
export class ActCAccRechargeView extends MissionPage {
  labPay!: Label
  protected readonly funcId = FuncId.AccRecharge

  protected override refresh(): void {
    // The last goal counts on when the others are reached.
    this.labPay.string = StrTool.num2Str(this.missions.at(-1)?.value ?? 0)
    super.refresh()
  }
}
