/*
 * Fills the reward window from one request as it opens: the title, the list of rewards and, where
 * the request has `extra`, a second list. Each centring helper learns the number of entries before
 * its list receives them.
 */
import type { Label, Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { UIView } from '#game/base/ui/UIView'
import type { Shown } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { RewardRequest } from '#game/play/notice/messages'
import { itemsOf } from '#game/play/notice/RewardView'

export interface StoreReward extends RewardRequest {
  /** What else there could have been, and on what terms. */
  extra?: ItemData[]
  type?: string
}

export class STORewardView extends UIView<StoreReward> {
  title!: Label
  list!: List<Shown>
  center!: ListAutoCenter
  extraNode!: Node
  labType!: Label
  extraList!: List<Shown>
  extraCenter!: ListAutoCenter

  override onOpen(reward: StoreReward): void {
    const { title, extra, type } = reward
    this.title.string = LangTool.getStr(title ?? '奖励')
    const items = itemsOf(reward)
    this.center.updateLength(items.length)
    this.list.datas = items
    this.list.appearCell(0.1)
    // An empty array counts as present and still shows the section; only a missing or null `extra`
    // hides it.
    this.extraNode.active = !!extra
    if (extra) {
      this.extraCenter.updateLength(extra.length)
      this.extraList.datas = extra
    }
    // Without terms the label keeps the text it has.
    if (type) this.labType.string = type
  }
}
