/*
 * Shows the tree in its two stages: first the offering heroes and the level they share, later the
 * tree's own level and the cost of raising it, with the seats below in both. Opening asks the
 * server for the record but draws at once from what is held, and ResonateTreeInIt draws everything
 * again through updataUI. The seats are worked out from the shared record at each drawing, so this
 * view keeps no copy of them that could go stale.
 */
import { type Label, type Node, NodeEvent, type RichText } from '#engine'
import { MsgCliBag, MsgCliResonateTree, MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { entriesOf } from '#game/base/rules/prices'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell2 } from '#game/base/util/cell/CostCell2'
import type { Cost } from '#game/base/util/cell/costs'
import { ItemType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { serverNow } from '#game/base/util/tool/refreshRule'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { ResonateTool } from '../ResonateTool'
import { askToUnlock } from './slotPrices'
import { OFFERING, type SlotEntry, slotEntries } from './slots'

const VISIT = 5
const Words = { first: 700159, second: 700160, capped: 700161, highest: 700438, help: 750003 } as const
const [AT_TREE_LEVEL, ABOVE] = ['#2DFDFF', '#FFFFFF']

/** Six heroes lend their level to the tree, and the tree lends it to all who sit below it. */
export class TreeView extends TabPanelView {
  list!: List<SlotEntry>
  heroMod!: SpineEffect[]
  /** Below each of them. */
  lvText!: Label[]
  consume!: FullList<Cost>
  heroNum!: Label
  wordTreeLv!: Label
  proJiaBtn!: Node
  TwoUpBtn!: Node
  /** Of the second stage, and of the first. */
  TwoPanel!: Node
  heroModPanel!: Node
  explainText!: RichText
  propNum!: Label
  cost2!: CostCell2
  TS!: Node
  /** What opens more seats. */
  readonly propData = { type: ItemType.Prop, tid: 100007, num: 1 }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliResonateTree.ResonateTreeInIt]: () => this.updataUI(),
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        if (type === ItemType.Prop) this.showProp()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.proJiaBtn, () => askToUnlock()],
      [this.TwoUpBtn, () => this.grow()],
      [this.TS, event => Game.play.notice.showTip({ text: Words.help, event })],
    ]
  }

  override onInit(): void {
    // How many locked seats fill the page depends on the list's height, so a new size needs a new
    // list.
    this.list.node.on(NodeEvent.SizeChanged, this.showSlots, this)
  }

  override onOpen(): void {
    const { resonateTreeData: tree } = Game.data
    Game.msg.sendSrv(MsgSrvResonateTree.ResonateTreeDataReq)
    this.list.appearCell(tree.IsTween ? 0.01 : 0)
    // Used up by this opening: the next one passes 0 unless the flag is set again.
    tree.IsTween = false
    Game.data.task.recordTask(VISIT)
    this.list.scrollTo(0)
    this.updataUI()
  }

  private get share() {
    return Game.data.resonateTreeData.data.heroShare
  }

  updataUI(): void {
    const { share } = this
    // The record may not have come yet; the view then stays as it is until a message leads here
    // again.
    if (!share) return
    // The one switch between the stages: it picks the panel, the explanation, the heading and how
    // seats are counted.
    const second = !!share.secondeGrade
    this.TwoPanel.active = second
    this.heroModPanel.active = !second
    this.explainText.string = LangTool.getStr(second ? Words.second : Words.first)
    if (second) this.showGrowth()
    else this.showOffering(share.lst, share.shareLvl)
    this.showProp()
    this.cost2.data = this.propData
    // The first stage leaves the six offering seats out of the total: with a sum of 14 the label
    // ends in 8, in the second stage in 14.
    const kept = second ? 0 : OFFERING
    this.heroNum.string = LangTool.getStr('{s0}/{s1}', [ResonateTool.reSelect(), ResonateTool.reSum() - kept])
    this.showSlots()
  }

  private showProp(): void {
    this.propNum.string = String(Game.data.bag.getNum(this.propData.type, this.propData.tid))
  }

  private showSlots(): void {
    // A resize can arrive before the record does.
    if (this.share) this.list.datas = slotEntries(this.share, this.list.node.height, serverNow())
  }

  // ---- the first stage -----------------------------------------------------------------------------

  private showOffering(uids: readonly string[], level: number): void {
    this.wordTreeLv.string = `Lv.${level}`
    // A uid without a hero in the bag drops out and those behind it move up: of three uids with
    // the second unknown, the first two models are used and the third is hidden.
    const heroes = uids.flatMap(uid => {
      const hero = Game.data.bag.hero.getItem(uid)
      if (!hero) console.warn('英雄不存在,uid:', uid)
      return hero ? [hero] : []
    })
    for (const [index, model] of this.heroMod.entries()) {
      const hero = heroes[index]
      // Label and model are paired by index, so `lvText` needs an entry for each model.
      const label = this.lvText[index]!
      model.node.active = label.node.active = !!hero
      if (!hero) continue
      model.init({ loop: true, defaultAnimation: 'idle' })
      model.url = `${hero.tpl.model}/battle`
      label.string = `Lv.${hero.level}`
      // Tells the heroes that are exactly at the shared level from the others: with the tree at
      // 100, a hero at 100 gets the first colour and one at 120 the second.
      label.node.color = hero.level === level ? AT_TREE_LEVEL : ABOVE
    }
  }

  // ---- the second ----------------------------------------------------------------------------------

  private showGrowth(): void {
    const { resonateTreeData: tree } = Game.data
    const [level, cap] = [tree.getTreeLv(), tree.getTreeMaxLv()]
    this.wordTreeLv.string = LangTool.getStr('Lv.{s0}/{s1}', [level, cap])
    // The row of the present level holds the price of the next step: at 40 of 60 the row for 40 is
    // read, at 60 of 60 the list is emptied.
    this.consume.datas = level < cap ? entriesOf(Game.tpl.getInfo(TplType.TreeUp, level)?.consume) : []
    // `grow` checks the level again for itself, since it also has to find the words for a refusal.
    UITool.setNodeGray(this.TwoUpBtn, level >= cap)
  }

  private grow(): void {
    const { resonateTreeData: tree } = Game.data
    const level = tree.getTreeLv()
    // The final limit is tested before the present one, because a tree at its final level may meet
    // both. With limits of 100 and 60, level 60 is told that it is capped and level 100 that it is
    // the highest; 0 stands for no refusal.
    const refusal = level >= tree.getMaxLv() ? Words.highest : level >= tree.getTreeMaxLv() ? Words.capped : 0
    if (refusal) Game.play.notice.showToast({ text: LangTool.getStr(refusal) })
    else Game.msg.sendSrv(MsgSrvResonateTree.SecondUpReq)
  }
}
