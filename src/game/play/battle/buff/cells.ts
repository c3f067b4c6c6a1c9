/*
 * Draws the rows of the buff windows. A fighter's row shows its first few groups as pictures, and
 * a tap on that list opens all of them in the popup; the other two cells draw a single group, as a
 * picture with a count or in words.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { BuffGroup } from '../fighters'
import { BattleBuffOneMan } from './BattleBuffOneMan'
import type { HeroBuffs } from './BattleBuffView'

const SHOWN = 10

const iconOf = ({ tpl }: BuffGroup) => `img/icon/buff${tpl.icon}`

/** One fighter with its buffs. */
export class BattleBuffCell extends ListCell<HeroBuffs> {
  ctn!: Node
  die!: Node
  list!: FullList<BuffGroup>

  onLoad(): void {
    // The groups are gathered at the tap, so the popup gets those that the fighter has by then,
    // without the limit of `SHOWN`.
    this.list.node.on(TouchType.End, () => BattleBuffOneMan.getIns().open({ arr: this.groups }))
  }

  private get groups(): BuffGroup[] {
    // Sorted by key in a new array, so the fighter's own map keeps its order.
    return [...this.data.buffDic].sort(([a], [b]) => a - b).map(([, group]) => group)
  }

  override updateData(): void {
    const { heroData, die } = this.data
    if (heroData) GridTool.addItemGrid(heroData, this.ctn, this.ctn.width, this.ctn.height)
    this.die.active = die
    this.list.datas = this.groups.slice(0, SHOWN)
  }
}

/** One kind of buff, as a picture. */
export class BattleBuffCell1 extends ListCell<BuffGroup> {
  icon!: NativeImg
  num!: Label

  override updateData(): void {
    this.icon.url = iconOf(this.data)
    this.num.string = String(this.data.buffs.length)
  }
}

/** One kind of buff, in words. */
export class BattleBuffCell2 extends ListCell<BuffGroup> {
  icon!: NativeImg
  labName!: Label
  labCD!: Label
  labDesc!: Label

  override updateData(): void {
    const { tpl, buffs } = this.data
    this.icon.url = iconOf(this.data)
    this.labName.string = LangTool.getStr('【{s0}】*{s1}', [LangTool.getStr(tpl.name), buffs.length])
    this.labDesc.string = LangTool.getStr(tpl.desc)
    // The group lasts as long as its longest buff. The leading 0 covers an empty group, and an end
    // of 0 shows no countdown.
    const end = Math.max(0, ...buffs.map(({ roundRemove }) => roundRemove))
    // With `roundRemove` 5 and `roundIndex` 2, 5 - 2 - 1 leaves 2 rounds.
    const left = end - (Game.play.battle.ui?.roundIndex ?? 0) - 1
    this.labCD.string = end > 0 ? LangTool.getStr('{s0}回合后失效', [left]) : ''
  }
}
