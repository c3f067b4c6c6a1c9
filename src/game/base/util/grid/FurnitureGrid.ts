/*
 * Draws furniture with marks for job, camp and hero around its picture. Every `setData` on a
 * reused grid runs the full update, so a mark kept from the previous piece is refreshed or dropped
 * with the new data.
 */
import type { FurnitureData } from '#game/base/data/bag/items'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { addHead, HEAD_SIZE, showImage } from './gridParts'
import { KindGrid } from './KindGrid'

/** A piece of furniture, with whom its bonuses serve: a job, a camp, a hero. */
export class FurnitureGrid extends KindGrid<FurnitureData> {
  declare imgJob?: NativeImg
  declare imgHero?: NativeImg
  declare private heroRing?: NativeImg

  override update(): void {
    this.updateBg()
    this.updateIcon()
    this.updateLevel()
    this.updateNum()
    this.updateJob()
    this.updateCamp(this.data.camp)
    this.updateHero()
  }

  override updateIcon(): void {
    this.showIcon(`img/icon/jj${this.data.tpl.icon}`)
  }

  updateLevel(): void {
    this.showLevel(this.data.level)
  }

  updateJob(): void {
    const { job } = this.data
    // Job 0 or none passes false instead of a path, while job 3 gives `job3`.
    this.imgJob = showImage(this.imgJob, !!job && `img/base/atlas/job${job}`, this.ctn, 0, -53, HEAD_SIZE)
  }

  updateCamp(camp?: number): void {
    this.showCamp(camp)
  }

  updateHero(): void {
    const { heroProtoId } = this.data
    const ring = !!heroProtoId && 'img/base/atlas/touxiangkuang'
    this.heroRing = showImage(this.heroRing, ring, this.ctn, 53, -53, HEAD_SIZE)
    if (!heroProtoId) return
    // The ring has to be drawn first because it holds the head. Later heroes reuse the same head
    // image and only change its picture.
    this.imgHero ??= addHead(this.heroRing!, 45)
    this.imgHero.url = `img/icon/head${HeroTool.firstForm(heroProtoId)?.icon}`
  }
}
