/*
 * Sets up the tree's announcement, which opens with a scale tween over a dark backdrop, and
 * defines the kinds of news by which its view chooses text and layout.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { WorldTreeTipsView } from './WorldTreeTipsView'

export const TipsKind = { Raised: 1, SecondStage: 3 } as const
export type TipsKind = (typeof TipsKind)[keyof typeof TipsKind]

/** Good news from the tree. */
export class WorldTreeTipsMan extends SingleUIMan<WorldTreeTipsView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'resonateTree/WorldTreeTips',
      zIndex: UIZindex.Z1,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
