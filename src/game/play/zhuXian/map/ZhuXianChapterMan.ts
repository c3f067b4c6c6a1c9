/*
 * Supplies the settings of the chapter window, with blockEvent switched off. The view gets the
 * chapterId on opening and looks up the rest itself.
 */
import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ZhuXianChapterView } from './ZhuXianChapterView'

/** Tells about a chapter of the world map. */
export class ZhuXianChapterMan extends SingleUIMan<ZhuXianChapterView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'zhuxian/ZhuXianChapter',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
      tweenType: UITweenType.Scale,
      blockEvent: false,
    }
  }
}
