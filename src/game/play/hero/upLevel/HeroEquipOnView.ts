/*
 * Lets the player go through a hero's equipment slots and see what is worn and what could be worn
 * instead. The chosen slot number is the shared state: it marks the cell, picks the worn item and
 * fills the list. Messages about putting on or taking off redraw the cells and the slot, while
 * choosing another slot redraws only the latter.
 */
import type { Label, Node, Widget } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { EquipChoice, HeroEquipOnCell, HeroEquipOnCell1 } from './equipOnCells'
import { equipsFor } from './equips'

/** Distance of the list from its window's upper edge; what is worn stands between, as one more row. */
const LIST_TOP = 584

export interface EquipOnArgs {
  heroData: HeroData
  /** The slot to begin with. */
  type: number
}

/** What to wear, slot by slot. */
export class HeroEquipOnView extends UIView<EquipOnArgs> {
  close!: Node
  model!: SpineEffect
  labName!: Label
  equipCells!: HeroEquipOnCell[]
  curOnEquip!: HeroEquipOnCell1
  list!: List<EquipChoice>
  listPlace!: Widget
  none!: Node
  private hero!: HeroData
  private slot = 1

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.EquipOn]: () => this.refresh(),
      [MsgCliHero.EquipOff]: () => this.refresh(),
    }
  }

  override getActions(): ClickActions {
    // The type is read at the click, so it does not matter whether onInit has numbered the cells
    // by now.
    const slots = this.equipCells.map(cell => [cell, () => this.choose(cell.type)] as const)
    return [[this.close, () => this.emitClose()], ...slots]
  }

  override onInit(): void {
    // Slot numbers start at 1: the first cell gets 1, the same number that is looked up in
    // equipDic.
    this.equipCells.forEach((cell, index) => void (cell.type = index + 1))
  }

  override onOpen({ heroData, type }: EquipOnArgs): void {
    this.hero = heroData
    this.slot = type
    this.labName.string = LangTool.getStr('【{s0}装备】', [LangTool.getStr(heroData.tpl.name)])
    this.model.url = `${heroData.tpl.model}/ui`
    this.refresh()
  }

  private choose(slot: number): void {
    MusicTool.playSound(soundType.btn_base)
    // Tapping the chosen slot again keeps the list and its scroll position.
    if (slot === this.slot) return
    this.slot = slot
    this.showSlot()
  }

  private refresh(): void {
    // A message may arrive before the first opening has set a hero.
    if (!this.hero) return
    for (const cell of this.equipCells) cell.data = this.hero
    this.showSlot()
  }

  private showSlot(): void {
    const { hero: heroData, slot, list } = this
    for (const cell of this.equipCells) cell.updateSelect(cell.type === slot)
    const worn = heroData.equipDic[slot]
    this.curOnEquip.node.active = !!worn
    if (worn) {
      const cp = HeroTool.getEquipCP(worn, heroData)
      this.curOnEquip.data = { equipData: worn, heroData, cp, on: true }
    }
    // With a worn row 120 high and a spacing of 10, the list starts at 584 + 130 = 714; with
    // nothing worn, at 584.
    this.listPlace.top = LIST_TOP + (worn ? this.curOnEquip.node.height + list.spaceY : 0)
    this.listPlace.updateAlignment()
    // Highest `cp` first.
    const choices = equipsFor(heroData, slot).sort((a, b) => b.cp - a.cp)
    list.datas = choices.map(choice => ({ ...choice, heroData, on: false }))
    list.scrollTo(0)
    // The empty note needs both: nothing worn and nothing to choose.
    this.none.active = !worn && !choices.length
  }
}
