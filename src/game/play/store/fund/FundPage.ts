/*
 * Gives fund pages their common parts: the words, the diamond total and a single button to buy or
 * to claim. A subclass supplies row, standing and claimAll(), and calls showWords(), showSum() and
 * refreshBtnShow() itself when its data changes. Row and standing are read at the moment of use,
 * so they have to give the present state.
 */
import type { Label, Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { List } from '#game/base/ui/comp/List'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { STOTool } from '../STOTool'

/**
 * Texts may be given as strings or as numeric ids. The pay field is the id of a payment, from
 * which the price is looked up.
 */
export interface FundWords {
  title1: string | number
  title2: string | number
  desc: string | number
  pay: number
}

/** What the pages of all funds have in common: the words above, the list, one button below. */
export abstract class FundPage<Item> extends TabPanelView {
  title1!: Label
  title2!: Label
  desc!: Label
  /** What the fund pays in all. */
  labSum!: Label
  list!: List<Item>
  btnBuy!: ScaleBtn
  labBuy!: Label
  btnAll!: ScaleBtn
  dotAll!: Node

  protected abstract readonly row: FundWords | null
  /** Bought, and whether there is something to claim. */
  protected abstract readonly standing: { active: boolean; waiting: boolean }
  protected abstract claimAll(): void

  override getActions(): ClickActions {
    // Does nothing while there is no row, as there is no payment to ask for.
    return [
      [this.btnBuy, () => this.row && Game.play.pay.payReq(this.row.pay)],
      [this.btnAll, () => this.claimAll()],
    ]
  }

  protected showWords({ title1, title2, desc, pay }: FundWords): void {
    this.title1.string = LangTool.getStr(title1)
    this.title2.string = LangTool.getStr(title2)
    this.desc.string = LangTool.getStr(desc)
    this.labBuy.string = LangTool.getStr('￥{s0}购买', [StrTool.num2Str(STOTool.getPriceBuyPayID(pay))])
  }

  /** All diamonds among the rewards. */
  protected showSum(rewards: readonly ItemData[]): void {
    // Both type and tid must match. Rewards of 100 and 200 diamonds and 50 of something else give
    // 300; a missing num adds 0.
    const diamonds = rewards.filter(({ type, tid }) => type === ItemType.Wealth && tid === WealthType.W88)
    this.labSum.string = String(diamonds.reduce((sum, { num }) => sum + (num ?? 0), 0))
  }

  /**
   * Before the purchase the buy button stands alone. Afterwards the claim button takes its place,
   * disabled and without a dot until something is waiting.
   */
  protected refreshBtnShow(): void {
    const { active, waiting } = this.standing
    this.btnBuy.node.active = !active
    this.btnAll.node.active = active
    this.btnAll.disabled = !waiting
    this.dotAll.active = waiting
  }
}
