/*
 * Draws one position of a hero's spices: the worn spice, an invitation to add one, or a lock. The
 * hero and the position come in as the cell's data, and what is worn is read from the hero at each
 * use, so drawing and tapping agree. A tap leads on to the tip, to the choice of spices, or to a
 * toast about the missing star.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { SpicesGrid } from '#game/base/util/grid/gearGrids'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { SpicesSwitchMan } from './SpicesSwitchMan'
import { SpicesTipMan } from './SpicesTipMan'

const RACK_FULL = 700449
const FROM_HERO = 2

/** One of a hero's eight places for spices. */
export class HeroSpicesCell extends Cell<{ heroData: HeroData; pos: number }> {
  circle!: NativeImg
  /** Receives the icon. */
  ctn!: Node
  /** What tastes belong here. */
  quan!: Label
  labLevel!: Label
  /**
   * Shown while the place is empty and the hero may wear a spice there.
   */
  jia!: Node
  /**
   * Shown while the place is empty and the hero may not wear one yet.
   */
  suo!: Node
  dot1!: Node

  onLoad(): void {
    this.circle.node.on(TouchType.End, this.tap, this)
  }

  private get worn(): SpicesData | undefined {
    return this.data.heroData.spicesDic[this.data.pos]
  }

  override updateData(): void {
    const { worn } = this
    const { heroData, pos } = this.data
    const open = HeroTool.getSpicesCanWear(heroData)
    this.quan.string = LangTool.getStr(Game.tpl.getInfo(TplType.SpicesField, pos)?.pos).slice(0, 1)
    this.circle.url = `img/hero/spices/atlas/pz${worn?.tpl.quality ?? 0}`
    this.jia.active = !worn && open
    this.suo.active = !worn && !open
    this.dot1.active = HeroTool.canSpicesBetter(heroData, pos)
    // The label's parent is hidden without a level, so the text written below for an empty place
    // is not seen.
    this.labLevel.node.parent!.active = !!worn?.level
    this.labLevel.string = `Lv.${worn?.level}`
    if (worn) this.showSpice(worn)
    else GridTool.removeGrid(this.ctn)?.destroy()
  }

  private showSpice(spice: SpicesData): void {
    const grid = GridTool.addItemGrid(spice, this.ctn) as SpicesGrid
    // The grid must not answer touches itself: the tap belongs to the circle around it.
    grid.touchEnabled = false
    grid.hideBg()
    grid.hideLevel()
    grid.hideBiaoqian()
  }

  private tap(): void {
    const { worn } = this
    const { heroData, pos } = this.data
    MusicTool.playSound(worn ? soundType.btn_box : soundType.btn_base)
    if (worn) SpicesTipMan.getIns().open({ spicesData: worn, heroData, pos, from: FROM_HERO })
    else if (HeroTool.getSpicesCanWear(heroData)) SpicesSwitchMan.getIns().open({ heroData, pos })
    else this.explainLock(heroData.tpl.star)
  }

  /** Tells which star makes more room, and how much. */
  private explainLock(star: number): void {
    // With rows of star 5 for 2 spices and star 6 for 4, a hero of star 5 is told of star 6 and 2
    // more places. At the last row there is no next one, and nothing is said.
    const limits = Game.tpl.getInfo(TplType.SpicesLimit)
    const index = limits.findIndex(row => row.star === star)
    const [now, next] = [limits[index], limits[index + 1]]
    // The current row is tested first: a star without a row gives index -1, and index + 1 would
    // then point at the first row as if it came next.
    if (!now) console.error('香料穿戴判定数量出错了')
    else if (next) Game.play.notice.showToast({ text: LangTool.getStr(RACK_FULL, [next.star, next.num - now.num]) })
  }
}
