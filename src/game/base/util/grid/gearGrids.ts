/*
 * Draws the grids for gear, which differ mainly in the icon's path, where the level comes from and
 * which extra marks they carry. Each update method fixes the order in which parts are first made,
 * and so which lies on top. Most of them list their steps in full to put the level plate below the
 * count, while spices run the inherited update first and add their marks afterwards. Taps go
 * through the shared handler, and only the vehicle opens a tip of its own.
 */
import type { Label } from '#engine'
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import type { SpiritData, TreasureData, VehicleData } from '#game/base/data/bag/items'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { VehicleTipMan } from '#game/play/master/vehicle/VehicleTipMan'
import { addImage, PLATE_FONT, showImage } from './gridParts'
import { KindGrid } from './KindGrid'

export class BadgeGrid extends KindGrid<BadgeData> {
  declare imgLock?: NativeImg

  override update(): void {
    this.updateBg()
    this.updateIcon()
    this.updateLevel()
    this.updateNum()
    this.updataLock()
    this.updateQualityEffect()
  }

  override updateIcon(): void {
    this.showIcon(`img/icon/badge${this.data.tpl.icon}`)
  }

  updateLevel(): void {
    // The level belongs to the table row here, not to the single item; a level of 0 makes no plate
    // and hides one that exists.
    this.showLevel(this.data.tpl.level)
  }

  updataLock(): void {
    // An unlocked badge passes false, which hides an existing lock and makes none otherwise.
    this.imgLock = showImage(this.imgLock, !!this.data.lock && 'img/base/atlas/suo3', this.ctn, -58, 52)
  }

  hideLock(): void {
    if (this.imgLock) this.imgLock.node.active = false
  }
}

export class SpicesGrid extends KindGrid<SpicesData> {
  /** The name of the slot that it fits, on a round plate. */
  declare labPos?: Label

  override update(): void {
    super.update()
    this.updateLevel()
    this.updateQualityEffect()
    this.updateLabel()
  }

  override updateIcon(): void {
    this.showIcon(`img/icon/xl${this.data.tpl.icon}`)
    // The path is never empty, so showIcon has just set the icon and the assertion holds. Setting
    // the scale again on later updates changes nothing.
    this.icon!.node.scale = 0.5
  }

  /**
   * Spices carry their own level, so two with the same row can show different plates.
   */
  updateLevel(): void {
    this.showLevel(this.data.level)
  }

  updateLabel(): void {
    const { pos } = this.data.tpl
    // A material fits no slot.
    if (!pos) {
      this.hideBiaoqian()
      return
    }
    if (!this.labPos) {
      const plate = addImage(this.ctn, 'img/hero/spices/atlas/xljb', -52, -52)
      this.labPos = UITool.getLabel({ color: '#2d2d2d', fontSize: 32, font: PLATE_FONT })
      this.labPos.node.y = -5
      plate.node.addChild(this.labPos.node)
    }
    // The label is a child of the plate, so switching its parent shows or hides both; hideBiaoqian
    // relies on the same nesting.
    this.labPos.node.parent!.active = true
    this.labPos.string = LangTool.getStr(Game.tpl.getInfo(TplType.SpicesField, pos)!.pos)
  }

  hideBiaoqian(): void {
    if (this.labPos) this.labPos.node.parent!.active = false
  }
}

export class SpiritGrid extends KindGrid<SpiritData> {
  override update(): void {
    this.updateBg()
    this.updateIcon()
    this.updateLevel()
    this.updateNum()
  }

  override updateIcon(): void {
    this.showIcon(`img/icon/lq${this.data.tpl.icon}`)
  }

  updateLevel(): void {
    this.showLevel(this.data.tpl.lv)
  }
}

export class TreasureGrid extends KindGrid<TreasureData> {
  override update(): void {
    this.updateBg()
    this.updateIcon()
    this.updateLevel()
    this.updateNum()
  }

  /** Its row counts pictures in hundredths. */
  override updateIcon(): void {
    // An icon of 1200 gives head12. The value must be a multiple of 100, or the path gets a
    // decimal point.
    this.showIcon(`img/icon/head${Number(this.data.tpl.icon) / 100}`)
  }

  updateLevel(): void {
    this.showLevel(this.data.tpl.level)
  }
}

export class VehicleGrid extends KindGrid<VehicleData> {
  override update(): void {
    this.updateBg()
    this.updateIcon()
    this.updateLevel()
    this.updateNum()
  }

  override clickHandle(): void {
    console.log('弹出载具Tips')
    // The inherited handler plays the sound and then calls openTip, which is overridden below, so
    // the vehicle's tip opens instead of the common one.
    super.clickHandle()
  }

  protected override openTip(): void {
    VehicleTipMan.getIns().open({ from: 0, vehicleData: this.data })
  }

  override updateIcon(): void {
    this.showIcon(`img/icon/zj${this.data.tpl.icon}`)
  }

  updateLevel(): void {
    this.showLevel(this.data.level)
  }
}
