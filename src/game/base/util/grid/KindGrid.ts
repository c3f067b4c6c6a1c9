import type { Label } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MusicTool } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { UITool } from '#game/base/util/tool/UITool'
import { addImage, PLATE_FONT, showImage } from './gridParts'
import { ItemGrid } from './ItemGrid'

/** What the grids of several kinds share: the tap, and the marks for level, camp and stars. */
export class KindGrid<Item extends ItemData = ItemData> extends ItemGrid<Item> {
  declare labLevel?: Label
  declare imgCampBg?: NativeImg
  declare imgCamp?: NativeImg
  declare stars?: NativeImg[]

  override clickHandle(): void {
    MusicTool.playSound('btn_box')
    this.openTip()
  }

  protected openTip(): void {
    ItemTool.itemClick(this.data)
  }

  /** The level on a plate in the upper right corner. */
  protected showLevel(level: number | null | undefined, x = 45): void {
    if (level && !this.labLevel) {
      const plate = addImage(this.ctn, 'img/base/atlas/grid/qianghuadi', 35, 62)
      const style = { color: '#FFDD69', lineColor: '#2D2D2D', fontSize: 32, font: PLATE_FONT }
      this.labLevel = UITool.getLabel(style)
      this.labLevel.node.setAnchor(1, 0.5)
      this.labLevel.node.setPosition(x, -5)
      plate.node.addChild(this.labLevel.node)
    }
    if (!this.labLevel) return
    this.labLevel.node.parent!.active = !!level
    this.labLevel.string = `+${level}`
  }

  hideLevel(): void {
    if (this.labLevel) this.labLevel.node.parent!.active = false
  }

  /** The camp in the upper left corner, on a light square. */
  protected showCamp(camp: number | null | undefined, x = -52, y = 52): void {
    this.imgCampBg = this.showCorner(this.imgCampBg, !!camp)
    this.showCampIcon(camp, x, y)
  }

  protected showCampIcon(camp: number | null | undefined, x: number, y: number): void {
    this.imgCamp = showImage(this.imgCamp, !!camp && `img/base/atlas/hero/camp${camp}`, this.ctn, x, y)
  }

  /** The light square that closes the frame's corner behind a round mark. */
  protected showCorner(image: NativeImg | undefined, on: boolean): NativeImg | undefined {
    const corner = showImage(image, on && 'img/base/atlas/纯白', this.ctn, -62, 62, 30)
    if (corner) corner.node.color = '#F5F2EB'
    return corner
  }

  /** One to five stars, in the item's quality; the sixth star begins a new row. */
  protected showStars(star: number | null | undefined, y = -82): void {
    const count = star ? ((star - 1) % 5) + 1 : 0
    const url = `img/base/atlas/hero/star${this.data.tpl.quality}`
    this.hideStar()
    for (let i = 0; i < count; i++) {
      this.stars ??= []
      this.stars[i] = showImage(this.stars[i], url, this.ctn, 0, y, 30)!
      this.stars[i]!.node.x = 18 * i - 9 * (count - 1)
    }
  }

  override hideStar(): void {
    for (const star of this.stars ?? []) star.node.active = false
  }
}
