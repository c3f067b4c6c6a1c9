/*
 * Shows the missions of the event and opens the shop, the ranking and the place rewards from
 * buttons. The cell adds a progress text to what MissionCell draws, and the page decides on
 * opening which buttons appear before MissionPage does the rest.
 */
import type { Label, Node } from '#engine'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { MissionCell } from '../missions/MissionCell'
import { MissionPage } from '../missions/MissionPage'
import { ActCRankRewardMan } from '../rankReward/ActCRankRewardMan'
import { ActCPointGoldRankMan } from './ActCPointGoldRankMan'
import { ActCPointGoldShopMan } from './ActCPointGoldShopMan'

const RULES = 750155

export class ActCPointGoldListCell extends MissionCell {
  labProgress!: Label
  protected readonly funcId = FuncId.PointGoldMission

  override updateData(): void {
    super.updateData()
    const { value, data } = this.data
    // The value is capped at the target: 130 of 100 reads "100/100", and 40 of 100 reads "40/100".
    this.labProgress.string = `${Math.min(value, data.target)}/${data.target}`
  }
}

/** Goals that everybody works on at once, with a shop and a ranking beside them. */
export class ActCPointGoldView extends MissionPage {
  btnShop!: Node
  btnRank!: Node
  btnReward!: Node
  btnTip!: Node
  protected readonly funcId = FuncId.PointGoldMission

  override getActions(): ClickActions {
    return [
      [this.btnShop, () => ActCPointGoldShopMan.getIns().open()],
      [this.btnRank, () => ActCPointGoldRankMan.getIns().open()],
      [this.btnReward, () => ActCRankRewardMan.getIns().open({ funcId: FuncId.PointGoldRank })],
      [this.btnTip, event => Game.play.notice.showTip({ text: RULES, event })],
    ]
  }

  override onOpen(): void {
    const { norShop, norRank } = Game.data.activity
    // The buttons are set only here, so a shop or ranking that starts or ends meanwhile shows at
    // the next opening.
    this.btnShop.active = !!norShop.getStopActivity(FuncId.PointGoldShop)
    const ranks = !!norRank.getRankActivity(FuncId.PointGoldRank)
    this.btnRank.active = ranks
    this.btnReward.active = ranks
    super.onOpen()
  }
}
