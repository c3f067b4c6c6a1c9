/*
 * Lets the player pick a province and a city from two drop-down lists. Tapping a head opens its
 * list, filled at that moment, and closes the other. Picking a province also picks its first city,
 * and both paths end in chooseCity, which shows the pair and sends it at once. The two buttons
 * therefore just close the window: there is nothing left to confirm or to take back.
 */
import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import { MsgSrvDecorate } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

interface Region {
  id: number
  name: string | number
  /** It is the chosen one. */
  on: boolean
}

export class AreaSettingCell extends ListCell<Region> {
  labName!: Label
  tick!: Node

  override updateData(): void {
    this.labName.string = LangTool.getStr(this.data.name)
    this.tick.active = this.data.on
  }
}

export class AreaSettingView extends UIView {
  headProvince!: Node
  labProvince!: Label
  /** The lists that drop down, with what lies behind them. */
  boxProvince!: Node
  provinces!: List<Region>
  headCity!: Node
  labCity!: Label
  boxCity!: Node
  cities!: List<Region>
  btnYes!: Node
  btnNo!: Node
  private province = 0
  private city = 0

  /**
   * The heads pass their touch event on, because toggle has to stop it from reaching the listener
   * on the whole view.
   */
  override getActions(): ClickActions {
    return [
      [this.headProvince, event => this.toggle(event, this.boxProvince)],
      [this.headCity, event => this.toggle(event, this.boxCity)],
      [this.btnYes, () => this.emitClose()],
      [this.btnNo, () => this.emitClose()],
    ]
  }

  override onInit(): void {
    // A touch that ends elsewhere in the view closes whichever list is open.
    this.node.on(TouchType.End, () => this.drop(null))
    this.provinces.node.on(UIEventType.UICellClick, (_index: number, { id }: Region) => this.chooseProvince(id))
    this.cities.node.on(UIEventType.UICellClick, (_index: number, { id }: Region) => this.chooseCity(id))
  }

  override onOpen(): void {
    // A player without a region starts from 0 for both.
    const { province = 0, city = 0 } = Game.data.player
    this.province = province
    this.city = city
    this.drop(null)
    this.showChosen()
  }

  private citiesOf(father: number) {
    return Game.tpl.getInfo(TplType.City, null, { father })
  }

  private showChosen(): void {
    // An id that finds no row leaves its label empty.
    const [province, city] = [
      Game.tpl.getInfo(TplType.Province, this.province),
      Game.tpl.getInfo(TplType.City, this.city),
    ]
    this.labProvince.string = province ? LangTool.getStr(province.name) : ''
    this.labCity.string = city ? LangTool.getStr(city.name) : ''
  }

  /** At most one list is open. */
  private drop(box: Node | null): void {
    // Comparing both boxes with the one argument keeps them exclusive: null closes both, and
    // either box closes the other.
    this.boxProvince.active = box === this.boxProvince
    this.boxCity.active = box === this.boxCity
  }

  private toggle(event: TouchEvent, box: Node): void {
    // Without this the touch would bubble to the view's own listener, which would close the list
    // just opened.
    event.stopPropagation()
    MusicTool.playSound(soundType.btn_base)
    this.drop(box.active ? null : box)
    // From here on box.active is the new state, so a list that was just closed is not filled.
    if (!box.active) return
    if (box === this.boxProvince) fill(this.provinces, Game.tpl.getInfo(TplType.Province), this.province)
    else fill(this.cities, this.citiesOf(this.province), this.city)
  }

  /** With its first city. */
  private chooseProvince(id: number): void {
    if (id === this.province) return
    this.province = id
    // The province is stored before this call because chooseCity sends both fields. A province
    // without cities gives 0.
    this.chooseCity(this.citiesOf(id)[0]?.id ?? 0)
  }

  private chooseCity(id: number): void {
    if (id === this.city) return
    this.city = id
    this.showChosen()
    const { province, city } = this
    Game.msg.sendSrv(MsgSrvDecorate.ChangeAreaReq, { province, city })
  }
}

/**
 * Marks the chosen row and scrolls to it. For rows with ids 11, 12 and 13 and 13 chosen, the marks
 * are false, false, true and the list scrolls to index 2; if no row matches, findIndex gives -1
 * and Math.max turns that into 0.
 */
function fill(list: List<Region>, rows: readonly Omit<Region, 'on'>[], chosen: number): void {
  list.selectIndex = -1
  list.datas = rows.map(({ id, name }) => ({ id, name, on: id === chosen }))
  list.scrollTo(
    Math.max(
      0,
      rows.findIndex(({ id }) => id === chosen),
    ),
  )
}
