/*
 * Explains the teahouse's level: what it allows, how many finished missions of which quality the
 * next one asks for, and which missions a later level adds. onOpen reads the stored teahouse data
 * and fills the conditions, then updateLookList looks up the preview through nextGroup.
 */
import type { Label, Node, RichText } from '#engine'
import type { ManorIntelligenceTaskRow } from '#game/base/data/manor/rows'
import { levelConditions } from '#game/base/rules/missions'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ManorTeahouseLookMan } from './ManorTeahouseLookMan'

/**
 * Indexed by quality, so the order matters: 0 is 白色 and 3 is 紫色.
 */
const colours = ['白色', '绿色', '蓝色', '紫色', '橙色', '红色']
const [LIMITS, NEXT, NOTHING_NEW] = [750150, 750151, 750152]

/** How many missions of a quality the next level asks for. */
export class LevelCondition extends Cell<{ quality: number; count: number; done: number }> {
  tip!: Label
  num!: Label
  lv!: NativeImg
  progress!: ProgressBar

  override updateData(): void {
    const { quality, count, done } = this.data
    this.tip.string = LangTool.getStr('完成{s0}任务{s1}个', [colours[quality]!, count])
    this.num.string = LangTool.getStr('{s0}/{s1}', [done, count])
    this.lv.url = `img/manor/base/lv${quality}`
    this.progress.progress = done / count
  }
}

/** The next group of missions that is told of, and the level for it. */
export function nextGroup(level: number): { lv: number; list: number } | null {
  const rows = Game.tpl.getInfo(TplType.ManorIntelligenceWeight)
  for (const [index, { lv, wig, list }] of rows.entries()) {
    if (lv < level || wig) continue
    // A row with no `wig` marks its list as closed at that level; the first later row of the same
    // list that has one opens it. At level 3, rows for list 7 with lv 3 and 4 at wig 0 and lv 5 at
    // wig 20 give the row with lv 5.
    const opening = rows.slice(index).find(row => row.list === list && row.wig)
    // A list that doesn't open further down is passed over and the search goes on with the next
    // row.
    if (opening) return opening
  }
  return null
}

/** What the teahouse's level is good for, and what the next one asks. */
export class ManorTeahouseLvView extends UIView<number> {
  lv!: Label
  tip!: RichText
  proList!: Node
  conditions!: LevelCondition[]
  max!: Node
  tip1!: RichText
  /** What the next group of missions brings. */
  preview!: Node
  list!: List<ManorIntelligenceTaskRow>
  openAll!: Node
  btnClose!: Node

  override getActions(): ClickActions {
    return [
      [this.openAll, () => this.showAll()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    const { data, limits } = Game.data.manorData.ManorTeahouseData!
    const level = data ? data.informationLevel : 0
    // A level that was bought asks for nothing: the next one is earned from the last that was earned.
    const earned = (data && data.condition.level) || level
    // With informationLevel 5 and condition.level 3, the conditions are looked up for 3, while the
    // heading and the preview go by 5.
    const asked = levelConditions(Game.tpl, earned)
    // Having no conditions means the top only above level 0.
    const isTop = !!earned && !asked.length
    this.lv.string = LangTool.getStr('情报等级Lv.{s0}', [level])
    this.tip.string = limits ? LangTool.getStr(LIMITS, [limits.has, limits.max]) : ''
    this.proList.active = !isTop
    this.max.active = isTop
    for (const [index, cell] of this.conditions.entries()) {
      const condition = asked[index]
      // Cells left over are hidden, and the loop skips them before their data is set.
      cell.node.active = !!condition
      if (!condition) continue
      // A quality with no entry among the completed tasks counts as 0 done.
      cell.data = { ...condition, done: (data && data.condition.completedTasks[condition.quality]) || 0 }
    }
    this.updateLookList(level)
  }

  private updateLookList(level: number): void {
    const next = nextGroup(level)
    this.tip1.string = next ? LangTool.getStr(NEXT, [next.lv]) : LangTool.getStr(NOTHING_NEW)
    this.preview.active = !!next
    if (!next) return
    // Takes two lookups: the group's rows give ids, and each id must lead to a mission row.
    this.list.datas = Game.tpl
      .getInfo(TplType.ManorIntelligenceRefWeight, null, { list: next.list })
      .map(({ id }) => Game.tpl.getInfo(TplType.ManorIntelligenceTask, id)!)
    this.list.scrollTo(0)
  }

  private showAll(): void {
    MusicTool.playSound(soundType.btn_base)
    ManorTeahouseLookMan.getIns().open()
  }
}
