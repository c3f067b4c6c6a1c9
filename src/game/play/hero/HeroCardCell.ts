import type { Label } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { showSmallRank } from './rank'

const LENT = '#0198a1'
const OWN = '#464646'

/** How many stars are drawn: they begin anew with each colour. */
const shownStars = (star: number): number => ((star - 1) % 5) + 1

/** A hero as a card, for lists of heroes. Subclasses know which hero their item means, and what else they show. */
export class HeroCardCell<Item = unknown> extends ListCell<Item> {
  imgQuality!: NativeImg
  imgHead!: NativeImg
  imgCamp!: NativeImg
  imgPinji!: NativeImg
  labLevel!: Label
  stars!: NativeImg[]

  showHero({ quality, tx, camp, pinji, star }: HeroRow): void {
    this.imgQuality.url = `img/hero/atlas/bag/quality${quality}`
    this.imgHead.url = `img/hero/${tx}`
    this.imgCamp.url = `img/base/atlas/hero/camp${camp}`
    showSmallRank(this.imgPinji, pinji)
    showStars(this.stars, star, `img/hero/atlas/bag/star${quality}`)
  }

  /** A level that the world tree lends has a colour of its own. */
  showLevel({ showLevel, shareLevel }: HeroData): void {
    this.labLevel.string = String(showLevel)
    this.labLevel.node.color = shareLevel ? LENT : OWN
  }
}

export function showStars(images: readonly NativeImg[], star: number, url: string): void {
  images.forEach((image, index) => {
    image.node.active = index < shownStars(star)
    if (image.node.active) image.url = url
  })
}
