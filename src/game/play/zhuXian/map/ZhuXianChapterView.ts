/*
 * Shows one chapter of the map and offers a way to it. The text and drops come from the chapter's
 * own row, the picture and rates from a stage chosen by stageOf. How far the chapter lies from the
 * one where the player earns decides whether the button is shown, greyed or hidden.
 */
import type { Label, Node, RichText } from '#engine'
import type { ZhuXianRow } from '#game/base/data/zhuXian/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { CostCell1 } from '#game/base/util/cell/CostCell1'
import type { Cost } from '#game/base/util/cell/costs'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { type ChanceDrop, chanceDrops, earningStage } from '../idle'
import { passedStage } from '../stages'
import { ZhuXianMapMan } from '../ZhuXianMapMan'

/** What a minute brings of one currency. */
export class ZhuXianRateCell extends CostCell1 {
  override typeStr = '{s0}/M'
}

/** The stage that stands for a chapter: where the player is, else its begin or end. */
function stageOf(chapterId: number): ZhuXianRow {
  const stages = Game.tpl.getInfo(TplType.ZhuXian, null, { chapterId })
  const passed = passedStage()
  // For a chapter with stages 11 to 20, passed 15 gives 15, passed 5 gives 11 and passed 30 gives
  // 20. This needs at least one stage, and the stages in rising order.
  return stages.find(({ id }) => id === passed) ?? (stages[0]!.id > passed ? stages[0]! : stages.at(-1)!)
}

/** A chapter: what it is about, and what it brings. */
export class ZhuXianChapterView extends UIView<{ chapterId: number }> {
  labTitle!: Label
  labDesc!: RichText
  picture!: NativeImg
  rates!: FullList<Cost>
  drops!: List<ChanceDrop>
  btnGo!: Node
  labGo!: Label
  /** Above 0: not reached yet; below: long past. */
  private ahead = 0

  override onOpen({ chapterId }: { chapterId: number }): void {
    const row = Game.tpl.getInfo(TplType.ZhuXianMap, chapterId)!
    const stage = stageOf(chapterId)
    this.labTitle.string = LangTool.getStr('第{s0}章:{s1}', [chapterId, LangTool.getStr(row.chapterName)])
    this.labDesc.string = LangTool.getStr(row.desc)
    this.picture.url = `img/battle/bg/${stage.bg}`
    // These are the plain table amounts; the bonus that idleIncome applies is not included.
    this.rates.datas = ItemTool.splitStr2Arr(stage.hangRwd)
    this.drops.datas = chanceDrops(row)
    // While earning in chapter 3, chapter 5 gives 2 and a grey button, chapter 3 gives 0 and an
    // active one, and chapter 2 gives -1 and none.
    this.ahead = chapterId - earningStage().chapterId
    this.btnGo.active = this.ahead >= 0
    this.labGo.string = this.ahead > 0 ? '未开启' : '前往'
    UITool.setNodeGray(this.btnGo, this.ahead > 0)
  }

  override getActions(): ClickActions {
    return [[this.btnGo, () => this.go()]]
  }

  private go(): void {
    // The grey button keeps its action, so a tap on a chapter not yet reached has to be answered
    // here.
    if (this.ahead > 0) {
      Game.play.notice.showToast({ text: '未开启' })
      return
    }
    this.emitClose()
    // The map is closed as well, since this window was only one layer of the way back.
    ZhuXianMapMan.getIns().close()
  }
}
