import type { PropData } from '#game/base/data/bag/items'
import { MsgCliBag, MsgCliFunc, MsgSrvAstrology } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { UIMan } from '#game/base/ui/UIMan'
import { ownedOf } from '#game/base/util/cell/costs'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { fittingProps, pieces } from '../hero/upStar/candidates'
import type { AstrologyView } from './AstrologyView'
import type { Board } from './messages'

/** Light and dark. */
const exchangeCamps = [5, 6]

/** The house with the two boards of prizes. */
export class AstrologyMan extends UIMan<AstrologyView> {
  /** What the server said last of either board, while the window is open. */
  lastBoard: Board | null = null

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'astrology/Astrology', funcId: FuncId.Astrology, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    const update = () => this.showDot()
    return {
      [MsgSrvAstrology.AstrologyUpdateDot]: update,
      [MsgCliBag.ItemChangeNum]: update,
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === FuncId.Astrology) update()
      },
    }
  }

  /** Nobody leaves before a draw has shown what it brings. */
  override back(): boolean {
    return !!this.ui?.mask.active || super.back()
  }

  override onClose(): void {
    super.onClose()
    this.lastBoard = null
  }

  showDot(): void {
    const [ordinary, advanced] = [this.getXYDot(), this.getQYDot()]
    DotTool.setDot(DotType.AstrologyMakeAWash, '占星屋许愿', ordinary)
    DotTool.setDot(DotType.AstrologyWash, '占星屋祈愿', advanced)
    DotTool.setDot(DotType.Astrology, '占星屋入口', ordinary || advanced)
  }

  /** Whether ten draws on the ordinary board can be paid. */
  getXYDot(): boolean {
    return this.checkOpen(null, false) && canDraw(2)
  }

  getQYDot(): boolean {
    return this.checkOpen(null, false) && (this.getisCanTen() || this.getIsCanHecheng())
  }

  /** Whether ten draws on the advanced board can be paid. */
  getisCanTen(): boolean {
    return canDraw(4)
  }

  getIsCanHecheng(): boolean {
    return exchangeCamps.some(camp =>
      Game.tpl.getInfo(TplType.AstrologyHunJing, null, { camp }).some(row => this.getCanSelectItem(row)),
    )
  }

  getCanSelectItem(row: ExchangeRow): boolean {
    return exchangeable(row).length >= (priceOf(row).num ?? 1)
  }
}

export type ExchangeRow = TplRow<typeof TplType.AstrologyHunJing>

/** What a draw costs, by its type from 1 to 4. */
export const drawPrice = (type: number) =>
  ItemTool.parseItemStr(String(Game.tpl.getInfo(TplType.AstrologyType, type)?.cost))

function canDraw(type: number): boolean {
  const price = drawPrice(type)
  return ownedOf(price) >= (price.num ?? 1)
}

export const priceOf = ({ cost }: ExchangeRow) => ItemTool.parseItemStr(String(cost))

/** The props that an exchange takes, each as often as it is there. */
export const exchangeable = (row: ExchangeRow): PropData[] => fittingProps(priceOf(row)).flatMap(prop => pieces(prop))
