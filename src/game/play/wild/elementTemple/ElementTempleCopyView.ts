/*
 * Draws one temple room: backdrop, boss, attempts and the ladder of stages. `onOpen` keeps the
 * room number in `type`, and later redraws through `updateAll` rely on it, since they get no
 * argument. Progress and attempts are read afresh from `elementTempleData` each time, the fixed
 * rows from the templates. `updateAll` has to run before the scrolling, which needs the length of
 * the filled list.
 */
import type { Label, Node } from '#engine'
import { ElementTempleType } from '#game/base/data/wild/ElementTempleData'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BuyNumToFunctionMan } from '../../buyNumToFunction/BuyNumToFunctionMan'
import { looks } from './colours'
import type { TempleStage } from './ElementTempleCopyCell'

/** One room: who waits there, and its ladder of stages. */
export class ElementTempleCopyView extends UIView<number> {
  bg1!: NativeImg
  /** The boss. */
  js1!: NativeImg
  icon!: NativeImg
  labName!: Label
  /** "属性克制" and "BOSS属性加成". */
  captions!: Label[]
  labList!: Label[]
  attList!: Label[]
  list!: List<TempleStage>
  close!: Node
  btnAdd!: Node
  num!: Label
  private type = 1

  private get state() {
    return Game.data.elementTempleData
  }

  override onOpen(type: number): void {
    this.type = type
    this.updateAll()
    const { roundPass } = this.state.getOneDataByType(type)
    const all = this.list.datas.length
    // Goes to the stage passed last, so that the next one is close by: with 10 stages and
    // `roundPass` 4 that is index 3. A fresh room stays at 0. Once all 10 are passed the target is
    // 10, one past the last index.
    this.list.scrollTo(roundPass < all ? Math.max(roundPass - 1, 0) : roundPass)
    this.list.appearCell(0.1)
  }

  updateAll(): void {
    this.updateList()
    this.num.string = String(this.state.getCanTZNum())
    this.updateBg()
  }

  private updateList(): void {
    const { roundPass } = this.state.getOneDataByType(this.type)
    const ready = this.state.getCanTZNum() > 0
    this.list.datas = Game.tpl.getInfo(TplType.ElementTempleLayer, null, { type: this.type }).map(tpl => {
      const { layer } = tpl
      // With `roundPass` 4, stages 1 to 4 can be swept, 5 can be fought for and 6 onwards is
      // locked. While attempts are left, the dots stand on 4 and 5.
      const first = layer > roundPass
      const { HasChallenge, CanChallenge, NoChallenge } = ElementTempleType
      return {
        tpl,
        type: !first ? HasChallenge : layer === roundPass + 1 ? CanChallenge : NoChallenge,
        first,
        dot: ready && (layer === roundPass || layer === roundPass + 1),
      }
    })
  }

  private updateBg(): void {
    const { type } = this
    const room = Game.tpl.getInfo(TplType.ElementTemple, type)!
    this.bg1.url = `img/wild/elementTemple/bg${type}`
    this.icon.url = `img/wild/elementTemple/atlas/wz${type}`
    write(this.labList, String(room.restraint).split('#'))
    this.paint()
    // A room without a status asks for plan 0. Where no plan or no hero row turns up, the portrait
    // is hidden, the title is the room's name alone, and the rest of the method is skipped.
    const plan = Game.tpl.getInfo(TplType.ElementTempleBoss, this.state.getStatusByType(type)?.bossPlanId ?? 0)
    const boss = plan && Game.tpl.getInfo(TplType.Hero, null, { protoId: plan.proId })[0]
    this.js1.node.active = !!boss
    this.labName.string = [room.name, ...(boss ? [boss.name] : [])].map(name => LangTool.getStr(name)).join('-')
    write(
      this.attList,
      AttrTool.splitStr2Arr(plan?.att).map(
        ({ type, value }) => AttrTool.getTypeStr(type) + AttrTool.getValueStr(type, value),
      ),
    )
    if (!boss) return
    this.js1.url = `img/hero/${boss.lihui}`
    // Place and scale come from the boss plan and not from the hero row, so one hero can stand
    // differently in two plans.
    const { posx: x, posy: y, scalex: scaleX, scaley: scaleY } = plan
    Object.assign(this.js1.node, { x, y, scaleX, scaleY })
  }

  private paint(): void {
    // Rooms count from 1 and `looks` from 0, so room 6 takes the last of its six entries.
    const { name, caption, entry } = looks[this.type - 1]!
    const groups = [
      [[this.labName], name],
      [this.captions, caption],
      [[...this.labList, ...this.attList], entry],
    ] as const
    for (const [labels, [color, outline]] of groups)
      for (const label of labels) {
        label.node.color = color
        label.outline = { color: outline, width: 3 }
      }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.btnAdd, () => this.buy()],
    ]
  }

  private buy(): void {
    BuyNumToFunctionMan.getIns().open({ funId: FuncId.ElementTemple, canBuyNum: this.state.getCanBuyTZNum() })
  }
}

/** One text to a label, as far as there are labels. */
function write(labels: readonly Label[], texts: readonly string[]): void {
  for (const [index, label] of labels.entries()) {
    // A spare label is hidden as well as emptied, so nothing stays behind from a room with more
    // texts.
    label.node.active = index < texts.length
    label.string = texts[index] ?? ''
  }
}
