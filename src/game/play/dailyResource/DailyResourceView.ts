/*
 * Shows the daily supply packs, the time left today and the score. Opening draws all of it from
 * the table and Game.data.dailyResource, and a data message from the server draws it again, while
 * a change of the score item in the bag refreshes just the score. Buying happens in the cells; the
 * shop button opens the window where the score is spent.
 */
import type { Node } from '#engine'
import { MsgCliBag, MsgSrvDailyResource } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell3 } from '#game/base/util/cell/CostCell3'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import type { PackEntry } from './DailyResourceCell'
import { DailyResourceShopMan } from './DailyResourceShopMan'

const TIP = 904730

/** Supply packs that are sold a few times a day, and give a score back. */
export class DailyResourceView extends TabPanelView {
  rwdList!: List<PackEntry>
  btnShop!: Node
  btnTip!: Node
  cdLab!: LabelCountDown
  scoreNum!: CostCell3

  override getHandlers(): MsgHandlers {
    return {
      // Other items change their number too; comparing the type keeps them from redrawing the
      // score.
      [MsgCliBag.ItemChangeNum]: ({ type }) => type === Game.data.dailyResource.scoreItem.type && this.showScore(),
      [MsgSrvDailyResource.DailyResourceDataResp]: () => this.draw(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnShop, () => DailyResourceShopMan.getIns().open()],
      [this.btnTip, () => Game.play.notice.showTip({ text: TIP })],
    ]
  }

  override onOpen(): void {
    // Drawn first, so that the list has its entries when the cells are told to appear.
    this.draw()
    this.rwdList.appearCell(0.05)
  }

  private draw(): void {
    const { resourceData } = Game.data.dailyResource
    this.rwdList.datas = Game.tpl
      .getInfo(TplType.DailyResource)
      .map(tpl => ({ tpl, buyNum: resourceData[tpl.id]?.buyNum ?? 0 }))
    this.cdLab.updateLeftTime('[hh]:[mm]:[ss]', TimeTool.getTodayTimeLeft())
    this.showScore()
  }

  private showScore(): void {
    // A shallow copy, so the cell does not hold the shared score object itself.
    this.scoreNum.data = { ...Game.data.dailyResource.scoreItem }
  }
}
