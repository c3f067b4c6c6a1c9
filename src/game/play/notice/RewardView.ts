import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { UIView } from '#game/base/ui/UIView'
import type { Shown } from '#game/base/util/grid/GridTool'
import { IconGrid } from '#game/base/util/grid/IconGrid'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { RewardRequest } from './messages'
import { RewardMan } from './RewardMan'

/** Above and below the list. */
const FRAME_HEIGHT = 200

/** What the player has just received. */
export class RewardView extends UIView<RewardRequest> {
  title!: Label
  list!: List<Shown>
  autoCenter!: ListAutoCenter

  override onInit(): void {
    this.node.on(TouchType.End, this.touched, this)
  }

  /** The window reaches across the screen: a tap beside the presents closes it too. */
  private touched({ target }: TouchEvent): void {
    for (let node: Node | null = target; node; node = node.parent) if (node instanceof IconGrid) return
    RewardMan.getIns().bgCloseClick()
  }

  override onOpen(request: RewardRequest | null): void {
    this.title.string = LangTool.getStr(request?.title || '恭喜获得')
    const items = itemsOf(request ?? {})
    this.autoCenter.updateLength(items.length)
    this.node.height = this.list.node.height + FRAME_HEIGHT
    this.list.datas = items
    this.list.appearCell(0.1)
  }
}

/** What a request shows: pieces that the player has already, then all else. */
export function itemsOf({ instanceMap = {}, reward, res }: RewardRequest): Shown[] {
  const owned = Object.keys(instanceMap)
    .map(Number)
    .sort((a, b) => a - b)
    .flatMap(type => instanceMap[type]!.flatMap(uid => Game.data.bag.getItem(uid, type) ?? []))
  return [...owned, ...(reward?.items ?? []), ...(res?.items ?? [])]
}
