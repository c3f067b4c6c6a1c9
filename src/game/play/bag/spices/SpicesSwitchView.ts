/*
 * Offers the spices that fit one position of a hero, with the worn one on top. The view gathers
 * the choices from the hero and the bag, and gives each cell the hero and the position along with
 * its spice, so that a cell can send its request alone. Putting on or taking off closes the window
 * at once, without waiting for the server's answer.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { writeLines } from '../writeLines'
import { attrLine, bestFirst, plainAttrs, randomAttr } from './attributes'
import { SpicesSwitchMan } from './SpicesSwitchMan'

interface Place {
  heroData: HeroData
  pos: number
}
type Choice = Place & { spicesData: SpicesData }

/**
 * Told by uid, so another spice of the same kind isn't taken for the worn one.
 */
const isWorn = ({ spicesData, heroData, pos }: Choice) => heroData.spicesDic[pos]?.uid === spicesData.uid

export class SpicesSwitchCell extends ListCell<Choice> {
  ctn!: Node
  labName!: Label
  attr!: Label[]
  random!: Node
  skill!: Label[]
  btnOn!: ScaleBtn
  btnOff!: ScaleBtn

  onLoad(): void {
    // The handlers read the cell's data at the tap, so they act on the choice shown at that time.
    this.btnOn.node.on(TouchType.End, this.putOn, this)
    this.btnOff.node.on(TouchType.End, this.takeOff, this)
  }

  override updateData(): void {
    const { spicesData } = this.data
    const { randomAttrs = [] } = spicesData
    GridTool.addItemGrid(spicesData, this.ctn)
    this.labName.string = LangTool.getStr(spicesData.name)
    writeLines(this.attr, plainAttrs(spicesData).map(attrLine))
    writeLines(
      this.skill,
      randomAttrs.map(attr => attrLine(randomAttr(attr))),
    )
    // Hides the whole block of random attributes when the spice has none.
    this.random.active = randomAttrs.length > 0
    // Exactly one of the two buttons shows: off for the worn spice, on for the others.
    this.btnOff.node.active = isWorn(this.data)
    this.btnOn.node.active = !isWorn(this.data)
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }

  private putOn(): void {
    const { heroData, spicesData, pos } = this.data
    // The same request serves an empty place and an exchange; the position tells the server where
    // the spice goes.
    Game.msg.sendSrv(MsgSrvHero.SpicesOnReq, { heroUid: heroData.uid!, spiceUid: spicesData.uid!, pos })
    SpicesSwitchMan.getIns().close()
  }

  private takeOff(): void {
    const { heroData, spicesData, pos } = this.data
    // The server takes a list of positions; here it holds just this one.
    Game.msg.sendSrv(MsgSrvHero.SpicesOffReq, { heroUid: heroData.uid!, spiceUid: spicesData.uid!, posList: [pos] })
    SpicesSwitchMan.getIns().close()
  }
}

export class SpicesSwitchView extends UIView<Place> {
  close!: Node
  list!: List<Choice>
  no!: Node

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }

  override onOpen({ heroData, pos }: Place): void {
    const worn = heroData.spicesDic[pos]
    // "3#5" gives the kinds 3 and 5. String also copes with a lone number. Without a row for the
    // position the result is [NaN], which matches no kind, so at most the worn spice is offered.
    const kinds = String(Game.tpl.getInfo(TplType.SpicesField, pos)?.proId).split('#').map(Number)
    const fitting = Game.data.bag.spices.list
      .filter(({ tpl }) => tpl.pos === pos && kinds.includes(tpl.proID ?? 0))
      .sort(bestFirst)
    // The worn spice goes in front after the sorting, so it leads even when better ones follow.
    const choices = worn ? [worn, ...fitting] : fitting
    this.list.datas = choices.map(spicesData => ({ spicesData, heroData, pos }))
    this.list.scrollTo(0)
    this.list.appearCell()
    // The note about an empty list appears when nothing is worn and nothing in the bag fits.
    this.no.active = !choices.length
  }
}
