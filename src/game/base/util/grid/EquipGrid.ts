/*
 * Draws a piece of equipment as layers over the shared item square: background, picture, level,
 * amount, corner marks and quality effect. The base constructor and every `setData` run `update`,
 * which redraws all layers from the current data. Optional parts are created when first needed and
 * kept in fields, so a grid reused for another piece changes or hides them.
 */
import type { Label } from '#engine'
import type { EquipData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { addHead, HEAD_SIZE, showImage } from './gridParts'
import { KindGrid } from './KindGrid'

export class EquipGrid extends KindGrid<EquipData> {
  declare labGrade?: Label
  declare imgElite?: NativeImg
  declare imgT3Bg?: NativeImg
  declare imgT3Head?: NativeImg
  declare private t3Ring?: NativeImg

  override update(): void {
    this.updateBg()
    this.updateIcon()
    this.updateLevel()
    this.updateNum()
    this.updateT3Hero(this.data.gradeHeroTid)
    // The hero takes the camp's place.
    this.updateCamp(this.data.gradeHeroTid ? 0 : this.data.camp)
    this.updateGrade()
    this.updateElite()
    this.updateQualityEffect()
  }

  override updateIcon(): void {
    this.showIcon(`img/icon/equip${this.data.tpl.icon}`)
  }

  updateLevel(): void {
    this.showLevel(this.data.level, 40)
  }

  updateCamp(camp?: number): void {
    this.showCamp(camp)
  }

  /** The hero that the grade is bound to. */
  updateT3Hero(heroTid?: number): void {
    this.imgT3Bg = this.showCorner(this.imgT3Bg, !!heroTid)
    this.t3Ring = showImage(this.t3Ring, !!heroTid && 'img/base/atlas/hero/kuang', this.ctn, -52, 52, HEAD_SIZE)
    if (!heroTid) return
    // The head is made once and sits in the ring, which surely exists here because the return
    // above has dealt with pieces without a hero.
    this.imgT3Head ??= addHead(this.t3Ring!, 41)
    this.imgT3Head.url = `img/icon/${Game.tpl.getInfo(TplType.Hero, heroTid)!.icon}`
  }

  updateGrade(): void {
    const { grade } = this.data
    // Grade 0 never creates the label; one left from an earlier piece is hidden further down
    // instead.
    if (grade && !this.labGrade) {
      this.labGrade = UITool.getLabel({ color: '#40FFFD', lineColor: '#2d2d2d', fontSize: 30 })
      // Anchored at its right edge, so a longer text grows to the left and stays within the
      // corner.
      this.labGrade.node.setAnchor(1, 0.5)
      this.labGrade.node.setPosition(75, -65)
      this.ctn.addChild(this.labGrade.node)
    }
    if (!this.labGrade) return
    this.labGrade.node.active = !!grade
    this.labGrade.string = `T${grade}`
  }

  updateElite(): void {
    const { tpl, grade } = this.data
    // Either an elite row or a grade above 0 brings the frame, and quality picks it: grade 2 with
    // quality 4 gives `elite4`. With neither, the falsy value becomes null.
    const url = (tpl.elite || grade) && `img/base/atlas/grid/elite${tpl.quality}`
    this.imgElite = showImage(this.imgElite, url || null, this.ctn, -54, -54)
  }
}
