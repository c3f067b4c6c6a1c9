/*
 * Lets the player browse characters and looks and ask the server for one. Selections run down a
 * chain: the camp tab fills the character list, the chosen character fills the list of looks, and
 * the chosen look sets the preview and the button. Each link reacts to UISelectChange, so every
 * refill must be followed by a new selection. The view closes when the change of character is
 * announced, not when the request is sent.
 */
import type { Label, Node } from '#engine'
import { MsgCliCoverGirl, MsgSrvCoverGirl } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { type CoverHero, type CoverSkin, coverHeroes, isLocked } from './covers'

export class SwitchCoverView extends UIView {
  model!: SpineEffect
  modelBg!: SpineEffect
  listHero!: List<CoverHero>
  /** Its node stands on the panel of looks. */
  listSkin!: List<CoverSkin>
  skinSize!: ListAutoCenter
  skinPanel!: Node
  sure!: ScaleBtn
  close!: Node
  /** All camps, then each one. */
  filter!: Tab
  camp!: NativeImg
  job!: NativeImg
  labName!: Label
  labName1!: Label

  /**
   * These listeners must be in place before onOpen selects a tab, or the chain would not start.
   */
  override onInit(): void {
    this.filter.node.on(UIEventType.UISelectChange, this.showCamp, this)
    this.listHero.node.on(UIEventType.UISelectChange, this.showHero, this)
    this.listSkin.node.on(UIEventType.UISelectChange, this.showSkin, this)
  }

  override onOpen(): void {
    this.filter.selectAnew(0)
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliCoverGirl.CoverGilrChange]: () => this.changed(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.sure, () => this.choose()],
    ]
  }

  /**
   * The cells read the look in use while drawing, so both lists are redrawn to move their marks.
   */
  private changed(): void {
    this.listHero.refresh()
    this.listSkin.refresh()
    this.emitClose()
  }

  /**
   * Sends the id of the selected look and changes nothing here; the view waits for
   * CoverGilrChange.
   */
  private choose(): void {
    const skin = this.listSkin.selectData
    if (skin) Game.msg.sendSrv(MsgSrvCoverGirl.SetReq, { boardId: skin.coverTpl.id })
  }

  private showCamp(camp: number): void {
    if (camp < 0) return
    const heroes = coverHeroes(camp)
    this.listHero.datas = heroes
    const { tid } = Game.data.coverGirl
    // If the look in use belongs to another camp, findIndex gives -1 and the first character is
    // selected.
    select(
      this.listHero,
      heroes.findIndex(({ list }) => list.some(({ id }) => id === tid)),
    )
  }

  private showHero(index: number): void {
    const hero = index < 0 ? null : this.listHero.selectData
    if (!hero) return
    const { heroTpl, list } = hero
    this.labName.string = LangTool.getStr(heroTpl.name)
    this.labName1.string = LangTool.getStr(heroTpl.name1)
    this.camp.url = `img/base/atlas/hero/camp_a${heroTpl.camp}`
    this.job.url = `img/base/atlas/hero/job${heroTpl.job}`
    // A single look needs no choice, so its panel is hidden. The list is still filled and selected
    // below, since showSkin draws the preview from it.
    this.skinPanel.active = list.length > 1
    this.skinSize.updateLength(list.length)
    this.listSkin.datas = list.map(coverTpl => ({ heroTpl, coverTpl }))
    select(
      this.listSkin,
      list.findIndex(({ id }) => id === Game.data.coverGirl.tid),
    )
  }

  private showSkin(index: number): void {
    // A negative index means that nothing is selected; the preview then stays as it was.
    const skin = index < 0 ? null : this.listSkin.selectData
    if (!skin) return
    const { coverTpl } = skin
    this.modelBg.url = `kanbanbg/${coverTpl.bgRes}/kanban_beijing`
    this.model.url = `${coverTpl.res}/kanban`
    // Only its colour: the server decides.
    this.sure.gray = isLocked(coverTpl)
  }
}

/** Selects an entry, or the first one, so that the view hears of it in any case. */
function select(list: List, found: number): void {
  // A found index of 4 stays 4, while -1 becomes 0. An empty list gets 0 too, which is why the
  // listeners check selectData as well.
  const index = Math.max(0, found)
  list.selectAnew(index)
  list.scrollTo(index)
}
