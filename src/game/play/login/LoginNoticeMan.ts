import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { announcementMap } from './announcements'
import type { LoginNoticeView } from './LoginNoticeView'
import { announcements } from './services'

/** The operator's announcements, up to three. */
export class LoginNoticeMan extends SingleUIMan<LoginNoticeView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'login/LoginNotice',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }

  /** Asks for them first: from within the game nobody has them. */
  openNoData(): void {
    announcements(
      Game.data.login.gameId,
      ({ code, data }) => {
        if (code === 0) this.open({ dataDic: announcementMap(data ?? []) })
      },
      () => Game.play.notice.showToast({ text: '暂无公告' }),
    )
  }
}
