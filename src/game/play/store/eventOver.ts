import { Game } from '#game/Game'

/** For pages whose offers end while the player looks at them. */
export function tellOver(): void {
  Game.play.notice.showMsgBox({
    text: '活动已结束，点击确认返回大厅',
    type: 2,
    yesCallback: () => Game.play.store.close(),
  })
}
