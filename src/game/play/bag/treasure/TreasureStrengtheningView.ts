/*
 * Shows one treasure with its blessed heroes, its attributes now and at the next level, and the
 * price of that level. onOpen keeps the treasure, starts the icon's floating and draws everything.
 * Nothing is changed here when the button is pressed: the request goes to the server, and the
 * window redraws when a client message about the same treasure comes in. A level-up redraws all
 * parts, a hero put on or taken off just the places.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import type { TreasureData } from '#game/base/data/bag/items'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { entriesOf } from '#game/base/rules/prices'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import type { Cost } from '#game/base/util/cell/costs'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { treasureStrengtheningCell } from './treasureStrengtheningCell'
import { type TreasureArgs, treasureIcon } from './treasures'

const FLOAT = 20

/** What waits at the next ten stars, by the level below which it does. */
const bands: [below: number, tip: string, skill: string][] = [
  [10, '强化至十星可激活', '食谱不到10星'],
  [20, '食谱二十星可激活', '食谱不到20星'],
  [30, '食谱三十星可激活', '食谱不到30星'],
]
const TIP_SIZE = { usual: 30, top: 60 }

export class TreasureStrengtheningView extends UIView<TreasureArgs> {
  close!: Node
  icon!: NativeImg
  cells!: treasureStrengtheningCell[]
  labName!: Label
  leftList!: Node
  rightList!: Node
  /** The stars to come, with their arrow. */
  rightStars!: Node
  attrs!: AttrCell[]
  labPlay!: Label
  labNextPlay!: Label
  nextPlay!: Node
  tip!: Label
  skill!: Label
  /** Price and button. */
  growing!: Node
  costItem!: FullList<Cost>
  str!: Node
  private treasure!: TreasureData

  override getHandlers(): MsgHandlers {
    // The optional access lets a message that arrives before onOpen pass without effect, as no tid
    // equals undefined.
    const held = ({ treasureData }: { treasureData: { tid: number } }) => {
      if (treasureData.tid === this.treasure?.tid) this.updateGrid()
    }
    return {
      // The redraw reads the treasure kept since onOpen, not the message, so that object must
      // already carry the new level's tpl when this arrives.
      [MsgCliHero.TreasureLevelUp]: ({ treasureTid }) => {
        if (treasureTid === this.treasure?.tid) this.updateAll()
      },
      [MsgCliHero.TreasureOn]: held,
      [MsgCliHero.TreasureOff]: held,
    }
  }

  override getActions(): ClickActions {
    const levelUp = () => Game.msg.sendSrv(MsgSrvHero.TreasureLevelUpReq, { treasureProtoId: this.treasure.tpl.proId! })
    return [
      [this.close, () => this.emitClose()],
      [this.str, levelUp],
    ]
  }

  override onOpen({ treasureData }: TreasureArgs): void {
    this.treasure = treasureData
    this.float()
    this.updateAll()
  }

  private float(): void {
    const { node } = this.icon
    // The floating never ends by itself, so a loop left from an earlier opening must go first, or
    // two would pull at the same y.
    stopTweens(node)
    // One second up to 20, one second down to -20, then the function calls itself for the next
    // swing.
    const up = () => tween(node).to(1, { y: FLOAT }).to(1, { y: -FLOAT }).call(up).start()
    up()
  }

  private updateAll(): void {
    this.icon.url = treasureIcon(this.treasure)
    this.updateGrid()
    this.updateAtt()
    this.updateCost()
  }

  private updateGrid(): void {
    const { treasure } = this
    this.cells.forEach((cell, index) => {
      // With a playNum of 2, places 0 and 1 are open and the later ones get no treasure, which the
      // cell shows as locked.
      const open = index < (treasure.tpl.playNum ?? 0)
      const heroData = (open && Game.data.bag.hero.getItem(treasure.herosOn[index] ?? '')) || null
      cell.data = { heroData, treasureData: open ? treasure : null }
    })
  }

  /** At the top there is no next level. */
  private get next() {
    // A row without a cost is the last level. Otherwise the next level is the row with the
    // following id, so the levels of a treasure must have consecutive ids in the table.
    const { cost, id } = this.treasure.tpl
    return isSet(cost) ? Game.tpl.getInfo(TplType.Treasure, id + 1) : null
  }

  private updateAtt(): void {
    const { next } = this
    const { name, lv, att, playNum } = this.treasure.tpl
    this.labName.string = LangTool.getStr(name)
    this.updateStar(this.leftList, lv ?? 0)
    this.rightStars.active = !!next
    if (next) this.updateStar(this.rightList, (lv ?? 0) + 1)
    // Both levels' attributes are paired by position, so the two rows must list them in the same
    // order. Without a next level, the second value stays undefined.
    const [now, then] = [att, next?.att].map(cell => AttrTool.splitStr2Arr(cell))
    this.attrs.forEach((cell, index) => {
      const attr = now![index]
      cell.node.active = !!attr
      if (attr) cell.data = { ...attr, next: then![index]?.value }
    })
    this.labPlay.string = String(playNum)
    this.nextPlay.active = !!next
    this.labNextPlay.string = String(next?.playNum)
    this.showBand(lv ?? 0)
  }

  private showBand(level: number): void {
    // The first band whose bound lies above the level wins. Level 9 takes the first, level 10
    // already the second, because the comparison is strict. From level 30 on none fits: the
    // default tip is written in size 60 and the skill line is hidden.
    const [, tip = '已满级', skill] = bands.find(([below]) => level < below) ?? []
    this.tip.string = tip
    this.tip.fontSize = skill ? TIP_SIZE.usual : TIP_SIZE.top
    this.skill.node.active = !!skill
    this.skill.string = skill ?? ''
  }

  /** Up to ten stars are counted, five of a colour; further ones are written on one. */
  updateStar(container: Node, level: number): void {
    // The loop runs over a copy, so it doesn't depend on a list that may change while its nodes
    // are destroyed.
    for (const old of [...container.children]) old.destroy()
    // Level 3 gives three stars of kind 4, level 8 three of kind 5, and level 13 a single star of
    // kind 6 with a 3 written on it. Level 0 leaves the container empty.
    const [count, kind] = level < 6 ? [level, 4] : level <= 10 ? [level - 5, 5] : [1, 6]
    for (let star = 0; star < count; star++) {
      const image = UITool.getImgNative()
      image.url = `img/base/atlas/star${kind}`
      container.addChild(image.node)
      if (level <= 10) continue
      const label = UITool.getLabel({ color: '#FFFFFF', lineColor: '#000000', fontSize: 30 })
      label.string = String(level - 10)
      image.node.addChild(label.node)
    }
  }

  private updateCost(): void {
    const { cost } = this.treasure.tpl
    // At the top there is nothing to pay, so the price and the button disappear together.
    this.growing.active = isSet(cost)
    this.costItem.datas = entriesOf(cost)
  }
}
