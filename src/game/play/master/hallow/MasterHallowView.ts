/*
 * Shows the selected hallow close up, beside a bar of all hallows, a refining panel and the ways
 * to the overview and the skills. The tab's index is the only selection kept; entries and current
 * are worked out from the config table and the player's records at each read, so they can't go
 * stale. A change of tab runs refresh, which redraws everything. Messages redraw only the refining
 * part or the dot.
 */
import type { Label, Node } from '#engine'
import { HALLOW_SKILL_DOT } from '#game/base/data/master/HallowData'
import { MsgCliBag, MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { DotType } from '#game/base/util/def/DotType'
import { Handler } from '#game/base/util/Handler'
import { MusicTool } from '#game/base/util/MusicTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { enter } from '../enter'
import type { HallowButton, HallowEntry } from './HallowButton'
import { MasterHallowOverviewMan } from './MasterHallowOverviewMan'
import { MasterHallowSkillOverviewMan } from './MasterHallowSkillOverviewMan'
import type { RefiningPanel } from './RefiningPanel'

const HELP = 750029

/** The leader's hallows, one of them close up. */
export class MasterHallowView extends TabPanelView {
  tab!: Tab
  buttons!: HallowButton[]
  model!: SpineEffect
  labName!: Label
  labType!: Label
  labType1!: Label
  refining!: RefiningPanel
  /** Stands in its place once there is nothing left to refine. */
  finished!: Node
  btnLeft!: Node
  btnRight!: Node
  btnOverview!: Node
  btnSkills!: Node
  tipBtn!: Node

  override getHandlers(): MsgHandlers {
    return {
      // Not a full refresh, since that would restart the model's entrance after each refining.
      [MsgCliPlayer.HallowFiningTimesChange]: () => this.showCurrent(),
      [MsgCliPlayer.HallowUnlockSkill]: () => this.showDot(),
      [MsgCliBag.ItemChangeNum]: () => this.showDot(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnLeft, () => this.step(-1)],
      [this.btnRight, () => this.step(1)],
      [this.btnOverview, () => MasterHallowOverviewMan.getIns().open()],
      [this.btnSkills, () => MasterHallowSkillOverviewMan.getIns().open({ hallowId: this.current?.tpl.id ?? 0 })],
      [this.tipBtn, () => Game.play.notice.showTip({ text: HELP })],
    ]
  }

  override onInit(): void {
    // A negative index means that nothing is selected, so there is nothing to draw.
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => index >= 0 && this.refresh())
  }

  override onOpen(): void {
    const { tab } = this
    // A selection that is still valid is kept, so the window comes back to the hallow last looked
    // at.
    if (!tab.isSelectValid()) tab.selectIndex = 0
    this.refresh()
    tab.checkHandler = new Handler((index: number) => this.checkUnlock(index))
    MusicTool.playSound('open_shengqi')
  }

  /**
   * Follows the order of the config table, and both the tab's indexes and the buttons rely on that
   * order.
   */
  private get entries(): HallowEntry[] {
    const { itemDics } = Game.data.player.hallowData
    return Game.tpl.getInfo(TplType.Hallow).map(tpl => ({ tpl, hallow: itemDics[tpl.id] }))
  }

  private get current(): HallowEntry | undefined {
    return this.entries[this.tab.selectIndex]
  }

  /**
   * Serves as the tab's check: true for an owned hallow, false with a toast for any other. An
   * index without an entry counts as not owned.
   */
  private checkUnlock(index: number): boolean {
    if (this.entries[index]?.hallow) return true
    Game.play.notice.showToast({ text: '未解锁' })
    return false
  }

  private step(by: number): void {
    const owned = Game.data.player.hallowData.items.length
    // Goes round within the number of owned hallows: with 3 of them, index 0 and by -1 give (0 - 1
    // + 3) % 3 = 2. The index itself points into the table, so this takes the owned ones to be its
    // first rows, and needs at least one.
    this.tab.selectIndex = (this.tab.selectIndex + by + owned) % owned
  }

  private refresh(): void {
    const { items } = Game.data.player.hallowData
    const { current } = this
    // With nothing owned at this index, the window keeps what it last showed.
    if (!current?.hallow) return
    this.btnLeft.active = this.btnRight.active = items.length > 1
    this.labType.string = LangTool.getStr(current.tpl.typeDesc)
    this.labType1.string = LangTool.getStr(current.tpl.typeDesc1)
    this.labName.string = LangTool.getStr(current.tpl.name)
    // Plays the entrance again, even if the same hallow is shown anew.
    enter(this.model, `${current.tpl.model}/ui`)
    this.showCurrent()
    this.showDot()
  }

  /** What refining changes. */
  private showCurrent(): void {
    const { entries, current } = this
    // Buttons beyond the last row of the table are hidden, and the others are redrawn even if the
    // current hallow isn't owned.
    this.buttons.forEach((button, i) => {
      const entry = entries[i]
      button.node.active = !!entry
      if (entry) button.data = entry
    })
    if (!current?.hallow) return
    this.refining.show(current.hallow)
    // Has to come after show, which decides whether the panel is active; this mark is simply the
    // opposite.
    this.finished.active = !this.refining.node.active
  }

  private showDot(): void {
    const hallow = this.current?.hallow
    // Without an owned hallow selected the dot is put out explicitly, so none is left over from
    // another one.
    const on = !!hallow && Game.data.player.hallowData.checkHallowDot(hallow)
    DotTool.setDot(DotType.HallowSkillEnter, HALLOW_SKILL_DOT, on)
  }
}
