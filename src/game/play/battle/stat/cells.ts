/*
 * Draws the statistics of one side of a fight. TeamStatCell takes the whole TeamStats, fills in
 * the name, the head and the colours of victory or defeat, and passes the parts on by setting the
 * data of its child cells. Each hero gets figures, shares and growing bars, while the leader gets
 * plain numbers.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { MasterFucEnum } from '#game/base/data/position/PositionData'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../../player/PlayerHeadCell'
import type { PositionSetPlayerCell } from '../../position/PositionSetPlayerCell'
import type { FighterEntry, TeamStats } from './teamStats'

const GROW_SECONDS = 1

/** What one hero did: each figure as a number, as a share of its side's, and as a bar. */
export class HeroStatCell extends Cell<FighterEntry> {
  ctn!: Node
  /** Damage, healing and damage taken. */
  figures!: Label[]
  shares!: Label[]
  bars!: ProgressBar[]

  override updateData(): void {
    const { stat, heroData, totalDamage, totalHeal, totalHurt } = this.data
    // An old replay may name heroes that are gone: their figures still count.
    if (heroData && Game.tpl.getInfo(TplType.Hero, heroData.tid))
      GridTool.addItemGrid(Object.assign(heroData, { type: ItemType.Hero }), this.ctn)
    else GridTool.removeGrid(this.ctn)?.destroy()
    // The order has to match that of figures, shares and bars, which are filled by the same index.
    const all = [
      [stat.damage, totalDamage],
      [stat.heal, totalHeal],
      [stat.hurt, totalHurt],
    ] as const
    for (const [index, [figure, total]] of all.entries()) {
      // A side that did nothing has a total of 0, and dividing by it would give NaN. Otherwise 250
      // of 1000 gives 0.25, written as 25.0%, and the bar grows to 0.25.
      const share = total ? figure / total : 0
      this.figures[index]!.string = String(figure)
      this.shares[index]!.string = `${(100 * share).toFixed(1)}%`
      const bar = this.bars[index]!
      // The cell may get new data while its bar is still growing; the old tween would then go on
      // writing progress against the new one.
      stopTweens(bar)
      bar.progress = 0
      tween(bar).to(GROW_SECONDS, { progress: share }).start()
    }
  }
}

/** What the leader did. */
export class MasterStatCell extends Cell<FighterEntry> {
  labDamage!: Label
  labHeal!: Label
  labHurt!: Label

  /**
   * Uses only the leader's own figures; the side's totals in the entry are left aside.
   */
  override updateData(): void {
    const { damage, heal, hurt } = this.data.stat
    this.labDamage.string = LangTool.getStr('输出伤害 {s0}', [damage])
    this.labHeal.string = LangTool.getStr('治疗 {s0}', [heal])
    this.labHurt.string = LangTool.getStr('承受伤害 {s0}', [hurt])
  }
}

const ATLAS = 'img/battle/atlas/stat/'

/** One side of a fight. */
export class TeamStatCell extends Cell<TeamStats> {
  labName!: Label
  head!: PlayerHeadCell
  imgBg!: NativeImg
  imgResult!: NativeImg
  labResult!: Label
  heros!: HeroStatCell[]
  master!: MasterStatCell
  hallow!: PositionSetPlayerCell
  halo!: PositionSetPlayerCell

  override updateData(): void {
    const { snapshot, hallow, halo, win, leader, leaderName, hideHead, heros } = this.data
    // Only a missing leaderName gives way to the player's name; an empty text would be shown as it
    // is.
    this.labName.string = leaderName ?? snapshot.base.name
    this.head.data = snapshot
    this.head.node.active = !hideHead
    this.imgBg.url = ATLAS + (win ? 'hongdi' : 'landi')
    this.imgResult.url = ATLAS + (win ? 'sheng' : 'bai')
    this.labResult.string = win ? '胜' : '败'
    this.labResult.node.color = win ? '#FBFEC7' : '#D4DFFF'
    this.labResult.shadow = { color: win ? '#F6963F' : '#6673B7', x: 0, y: -3, blur: 0 }
    // Goes through the rows and not the heroes: with five rows and three heroes the last two rows
    // are hidden, and heroes beyond the number of rows aren't shown. A hidden row keeps its former
    // data.
    for (const [index, row] of this.heros.entries()) {
      const entry = heros[index]
      row.node.active = !!entry
      if (entry) row.data = entry
    }
    this.master.data = leader
    // Set even when the side has none: the id is then undefined and replaces the one from the
    // record shown before.
    this.hallow.data = { type: MasterFucEnum.Hallow, id: hallow?.type }
    this.halo.data = { type: MasterFucEnum.Halo, id: halo?.type }
  }
}
