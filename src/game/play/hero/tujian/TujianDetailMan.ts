import { allCards } from '#game/base/data/tujian/cards'
import type { TujianCard } from '#game/base/data/tujian/records'
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { TujianDetailView } from './TujianDetailView'

export interface TujianDetailArgs {
  /** The card's place in the atlas as it is filtered. */
  detailIdx?: number
  /** Or a character, also one that the filter hides. */
  protoId?: number
  /** The tab: 0 what it can do, 1 how it looks. */
  type: number
  /** Only to look: nothing to claim, and no way to other cards. */
  hideFuncBtn?: boolean
}

/** One card of the atlas in full. It remembers the card for the next time. */
export class TujianDetailMan extends SingleUIMan<TujianDetailView> {
  detailIdx = 0
  hideFuncBtn = false
  /** The card asked for isn't among those that the filter shows. */
  private beyondFilter = false

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'hero/TujianDetail', zIndex: UIZindex.Z2, bottomBar: false }
  }

  override open(args: TujianDetailArgs | null = null): void {
    const { detailIdx, protoId, hideFuncBtn } = args ?? {}
    if (detailIdx !== undefined) {
      this.beyondFilter = false
      this.detailIdx = detailIdx
    } else if (protoId !== undefined) this.find(protoId)
    this.hideFuncBtn = !!hideFuncBtn
    super.open(args)
  }

  private find(protoId: number): void {
    const place = () => this.cards.findIndex(({ hero }) => hero.protoId === protoId)
    this.beyondFilter = false
    let index = place()
    this.beyondFilter = index < 0
    if (index < 0) index = place()
    this.detailIdx = Math.max(0, index)
  }

  /** Those that the arrows step through. */
  get cards(): readonly TujianCard[] {
    const { tujianData } = Game.data
    return this.beyondFilter ? allCards(tujianData.tujianSrvData) : tujianData.getDetailData()
  }

  get card(): TujianCard | undefined {
    return this.cards[this.detailIdx]
  }
}
