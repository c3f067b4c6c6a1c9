/*
 * Draws a prop and lays over it the marks that its type calls for: a clock, a gift ribbon, a
 * title's name, or the camp and stars of a hero. An update draws the common parts first, so that
 * new marks land on top of them, and then decides the marks from the data and the table rows.
 * Clock, ribbon and hero marks are removed when the current data does not call for them.
 */
import type { Label } from '#engine'
import type { PropData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { PropType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { addImage } from './gridParts'
import { addTag, type Tag } from './gridTag'
import { KindGrid } from './KindGrid'
import { heroStandFor } from './propTypes'

const TITLE_DECORATION = 4

export class PropGrid extends KindGrid<PropData> {
  declare imgTime?: NativeImg
  declare giftTag?: Tag
  declare labTitleName?: Label

  override update(): void {
    super.update()
    this.updateTimeTag()
    this.updateGiftTag()
    this.updateQualityEffect()
    this.updateTitleLab()
    this.updateType60()
  }

  /** A clock on what will expire. */
  updateTimeTag(): void {
    if (this.data.expireTime) this.imgTime ??= addImage(this.ctn, 'img/base/atlas/item_time', -52, 52)
    else {
      this.imgTime?.node.destroy()
      this.imgTime = undefined
    }
  }

  updateGiftTag(): void {
    // addTag makes new nodes on every call, so the former ribbon has to go first.
    this.giftTag?.destroy()
    const text = this.giftText()
    this.giftTag = text ? addTag(this.ctn, 'img/base/atlas/item_tag', [-34, 56], text, [-57, 62], 24, 30) : undefined
  }

  /** How a gift gives its contents; nothing for one that simply gives all. */
  private giftText(): string | null {
    const { type, id } = this.data.tpl
    if (type === PropType.RandomGift) return '随机'
    if (type === PropType.ChosenGift) return '自选'
    if (type !== PropType.EquipBox) return null
    const box = Game.tpl.getInfo(TplType.EquipBox, id)!
    // A box of type 2 gets no ribbon, type 3 the random one, and any other type the one for a
    // choice.
    if (box.type === 2) return null
    return box.type === 3 ? '随机' : '自选'
  }

  /** A title's name, as the title will show it. */
  updateTitleLab(): void {
    const { type, id } = this.data.tpl
    const decoration = type === PropType.Decoration ? Game.tpl.getInfo(TplType.DecorateActiveItem, id) : null
    // For a prop that is no decoration, or has no row, the left side is undefined, so this one
    // test clears the label for those too.
    if (decoration?.type !== TITLE_DECORATION) {
      this.clearLabTitleName()
      return
    }
    const title = Game.tpl.getInfo(TplType.Title, decoration.itemId)
    if (!title) return
    if (!this.labTitleName) {
      this.labTitleName = UITool.getLabel({ color: '#ffffff', fontSize: 25 })
      this.labTitleName.node.y = -2
      this.ctn.addChild(this.labTitleName.node)
    }
    this.labTitleName.outline = { color: `#${title.lineColor}`, width: 2 }
    this.labTitleName.string = LangTool.getStr(title.name)
  }

  clearLabTitleName(): void {
    this.labTitleName?.node.destroy()
    this.labTitleName = undefined
  }

  /** Camp and star of the heroes that the prop stands for. */
  updateType60(): void {
    const hero = heroStandFor(this.data)
    if (!hero) {
      this.removeType60()
      return
    }
    this.updateType60Camp(hero)
    this.updateType60Star(hero)
  }

  updateType60Camp({ camp }: { camp: number }): void {
    this.showCamp(camp, -55, 55)
  }

  /**
   * Star 7 shows as two stars, since (7 - 1) % 5 + 1 is 2, and they stand at x -9 and 9.
   */
  updateType60Star({ star }: { star: number }): void {
    this.showStars(star)
  }

  removeType60(): void {
    for (const mark of [this.imgCamp, this.imgCampBg, ...(this.stars ?? [])]) mark?.node.destroy()
    // The fields are cleared so that the next hero prop gets new marks instead of writing to
    // destroyed nodes.
    this.imgCamp = this.imgCampBg = this.stars = undefined
  }
}
