/*
 * Shows one opened building in the hall's list, with its output and bonus, and offers two ways on.
 * One opens the bonus window for it, the other goes into the building itself. Both read `data` at
 * the touch, so they follow the record the cell holds then.
 */
import { type Label, type Node, type RichText, TouchType } from '#engine'
import { ManorBuildingId as Id } from '#game/base/data/manor/ManorEnum'
import type { BuildingRecord } from '#game/base/data/manor/records'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { CostCell2 } from '#game/base/util/cell/CostCell2'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ManorLoungeMan } from '../lounge/ManorLoungeMan'
import { ManorTeahouseMan } from '../teahouse/ManorTeahouseMan'
import { getCeilingTime, outputOf, percent } from '../texts'
import { ManorHallBonusUpMan } from './ManorHallBonusUpMan'
import { ManorHallMan } from './ManorHallMan'

/**
 * The buildings that can be entered from the hall. For others `go` does nothing and the hall stays
 * open.
 */
const doors: Readonly<Record<number, () => void>> = {
  [Id.Lounge]: () => ManorLoungeMan.getIns().open(Id.Lounge),
  [Id.Teahouse]: () => ManorTeahouseMan.getIns().open(Id.Teahouse),
  [Id.Institute]: () => Game.play.manorInstituteMan.open(),
}

/** An opened building: what it makes, how much more than by itself, and the ways to it. */
export class ManorHallCell extends ListCell<BuildingRecord> {
  labName!: Label
  img!: NativeImg
  resource!: CostCell2
  output!: RichText
  cap!: Label
  total!: Label
  max!: Label
  btnUp!: Node
  dot!: Node
  btnGo!: Node

  /**
   * The bonus window is opened without closing the hall, unlike the way through `go`.
   */
  onLoad(): void {
    this.btnUp.on(TouchType.End, () => ManorHallBonusUpMan.getIns().open(this.data.id))
    this.btnGo.on(TouchType.End, this.go, this)
  }

  /**
   * The hall closes only once a door was found and used, so a building without one leaves the
   * player where they are.
   */
  private go(): void {
    const door = doors[this.data.id]
    if (!door) return
    door()
    ManorHallMan.getIns().close()
  }

  /**
   * Paints everything anew from the record's id; the figures come from `manorData` and `outputOf`,
   * not from the record.
   */
  override updateData(): void {
    const { id } = this.data
    const { manorData } = Game.data
    const name = LangTool.getStr(Game.tpl.getInfo(TplType.ManorBuilding, id)!.name)
    const { base, extra } = outputOf(id)
    this.labName.string = name
    this.img.url = `img/manor/hall/${id}`
    this.resource.data = manorData.getResourcesById(id)
    // The colour marks the extra if there is one, otherwise the base: 100 and 20 give :100+20 with
    // 20 coloured, while 100 and 0 give :100 coloured whole.
    this.output.string = extra ? `:${base}+<color=#138a7f>${extra}</c>` : `:<color=#138a7f>${base}</c>`
    this.cap.string = getCeilingTime()
    this.total.string = `（${name}总加成:${percent(manorData.getAllBonusById(id))}）`
    this.max.string = `(Max${percent(manorData.getMaxBonusById(id))})`
    // `HallDotList` may not be there yet; the dot is then off.
    this.dot.active = !!manorData.HallDotList?.[id]
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
