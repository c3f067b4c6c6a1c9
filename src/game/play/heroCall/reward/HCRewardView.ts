import type { Node } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Shown } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import type { RewardRequest } from '../../notice/messages'
import { itemsOf } from '../../notice/RewardView'
import type { HCCallResultBtnInfo } from '../callBtn/HCCallResultBtnInfo'

/** Above and below the list. */
const FRAME_HEIGHT = 180

/** What a call of a camp brought, and the way to the next one. */
export class HCRewardView extends UIView<RewardRequest> {
  list!: List<Shown>
  autoCenter!: ListAutoCenter
  yesctn!: Node
  title!: Node
  btnAgain!: HCCallResultBtnInfo

  override getActions(): ClickActions {
    return [[this.yesctn, () => this.emitClose()]]
  }

  override onOpen(request: RewardRequest): void {
    const items = itemsOf(request)
    this.autoCenter.updateLength(items.length)
    this.node.height = this.list.node.height + FRAME_HEIGHT
    this.list.datas = items
    this.list.appearCell(0.1)
    this.btnAgain.show()
    // Shown anew, the title plays its entrance.
    this.title.active = false
    this.title.active = true
    MusicTool.playSound('open_gongxihuode')
  }
}
