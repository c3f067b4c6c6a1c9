/*
 * Adapts `GearSlot` to what a hero can wear: equipment, badges, a spirit and a treasure. Each
 * class looks up the piece worn under `type`, decides from the hero's shown level or stars whether
 * the slot is open, words that condition for the player, and opens the matching tip or chooser.
 * The conditions come from game tables: equipment, spirit and treasure read one global value,
 * while a badge slot has a row of its own.
 */
import type { Label } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BadgeSwitchMan } from '#game/play/bag/badge/BadgeSwitchMan'
import { BadgeTipMan } from '#game/play/bag/badge/BadgeTipMan'
import { EquipTipMan } from '#game/play/bag/equip/EquipTipMan'
import { SpiritSwitchMan } from '#game/play/bag/spirit/SpiritSwitchMan'
import { SpiritTipMan } from '#game/play/bag/spirit/SpiritTipMan'
import { TreasureSwitchMan } from '#game/play/bag/treasure/TreasureSwitchMan'
import { TreasureTipMan } from '#game/play/bag/treasure/TreasureTipMan'
import { GearSlot } from './GearSlot'
import { HeroEquipOnMan } from './HeroEquipOnMan'

/** Who may wear equipment (shown level), a spirit and a treasure (stars). */
const Param = { equip: 430, spirit: 431, treasure: 432 } as const
/**
 * Converted so that it compares as a number. Text that is no number becomes NaN, for which `>=` is
 * false, so the slot counts as closed.
 */
const param = (id: number) => Number(Game.tpl.getGlobal(id))

/** Tips that open from a hero offer to change and to take off. */
const FROM_HERO = 2

export class HeroUpLevelEquipCell extends GearSlot {
  bg!: NativeImg

  protected get worn() {
    return this.data.equipDic[this.type]
  }

  protected get isOpen() {
    return this.data.showLevel >= param(Param.equip)
  }

  protected get closedText() {
    return LangTool.getStr('食灵达到{s0}级开启装备', [param(Param.equip)])
  }

  protected override canBetter(): boolean {
    return HeroTool.canEquipBetter(this.data, this.type)
  }

  override updateData(): void {
    super.updateData()
    const quality = this.worn?.tpl.quality
    // A worn piece of quality 3 gives `quality3` at the end of the path, an empty slot `daojuk`.
    // The test is against undefined, so a quality of 0 would still count as worn.
    this.bg.url = `img/hero/develop/atlas/peiyang/${quality === undefined ? 'daojuk' : `quality${quality}`}`
  }

  /**
   * The cell shows the quality on its own `bg`, so the background of the grid is hidden.
   */
  protected override dress(grid: ItemGrid): void {
    super.dress(grid)
    grid.hideBg()
  }

  protected openTip(): void {
    EquipTipMan.getIns().open({ equipData: this.worn, heroData: this.data, from: FROM_HERO })
  }

  protected openChooser(): void {
    HeroEquipOnMan.getIns().open({ heroData: this.data, type: this.type })
  }
}

export class HeroBadgeCell extends GearSlot {
  labLock!: Label

  /**
   * Each badge slot needs a row under its `type`; without one, reading `star` or `level` from the
   * result throws.
   */
  private get rule() {
    return Game.tpl.getInfo(TplType.BadgeOpen, this.type)!
  }

  protected get worn() {
    return this.data.badgeDic[this.type]
  }

  protected get isOpen() {
    // Both have to be met: if the row asks for level 100 and 6 stars, a hero at level 120 with 5
    // stars is still refused.
    return this.data.showLevel >= this.rule.level && this.data.tpl.star >= this.rule.star
  }

  protected get closedText() {
    const { star, level } = this.rule
    return `食灵达到${star}星${level}级开启${this.type === 1 ? '左' : '右'}侧徽章`
  }

  protected override canBetter(): boolean {
    return HeroTool.canBadgeBetter(this.data, this.type)
  }

  override updateData(): void {
    super.updateData()
    this.labLock.string = LangTool.getStr('{s0}星、{s1}级\n解锁', [this.rule.star, this.rule.level])
  }

  protected openTip(): void {
    BadgeTipMan.getIns().open({ badgeData: this.worn, heroData: this.data, from: FROM_HERO, type: this.type })
  }

  protected openChooser(): void {
    BadgeSwitchMan.getIns().open({ heroData: this.data, type: this.type })
  }
}

export class HeroSpiritCell extends GearSlot {
  protected get worn() {
    return this.data.spiritDic[this.type]
  }

  protected get isOpen() {
    return this.data.tpl.star >= param(Param.spirit)
  }

  protected get closedText() {
    return `食灵达到${param(Param.spirit)}星开启灵器`
  }

  protected openTip(): void {
    SpiritTipMan.getIns().open({ spiritData: this.worn, heroData: this.data, from: FROM_HERO })
  }

  /**
   * Passes no `type`, unlike the choosers for equipment and badges.
   */
  protected openChooser(): void {
    SpiritSwitchMan.getIns().open({ heroData: this.data })
  }
}

export class HeroTreasureCell extends GearSlot {
  protected get worn() {
    return this.data.treasureDic[this.type]
  }

  protected get isOpen() {
    return this.data.tpl.star >= param(Param.treasure)
  }

  protected get closedText() {
    return `食灵达到${param(Param.treasure)}星开启宝物`
  }

  protected openTip(): void {
    // The tip gets the treasure as the bag holds it, found by uid, and not the entry of
    // `treasureDic`. This needs a worn treasure whose uid the bag knows.
    const treasureData = Game.data.bag.treasure.getItem(this.worn!.uid!)!
    TreasureTipMan.getIns().open({ treasureData, heroData: this.data, from: FROM_HERO })
  }

  protected openChooser(): void {
    TreasureSwitchMan.getIns().open({ heroData: this.data })
  }
}
