/*
 * Binds the advanced astrology page to the shared BoardPage layout and adds an exchange button as
 * its child, with its own dot handle.
 */
import { prefab } from '#engine'
import { WishView } from '#game/play/astrology/WishView'
import { Button } from '#kit'
import { BoardPage } from '../../astrology/board'

export default prefab(WishView, view => (
  <BoardPage view={view} draw="高级占星">
    <Button node={view.hecheng} dot={view.dotHecheng} kind="quiet" size="small" left={20} top={130}>
      魂晶兑换
    </Button>
  </BoardPage>
))
