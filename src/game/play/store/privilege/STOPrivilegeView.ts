/*
 * Lists the privileges on offer and can scroll to the one a tutorial asks for. The wanted key
 * waits in the store's cache until the page opens or the list has rows.
 */
import type { PrivilegeRow } from '#game/base/data/store/rows'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'
import { stateOf } from './privilegeOffer'

/** The visit that tasks count. */
const VISIT = 1

export class STOPrivilegeView extends TabPanelView {
  list!: List<PrivilegeRow>

  override getHandlers(): MsgHandlers {
    return { [MsgSrvStore.privilegeRec]: () => this.refList() }
  }

  override onOpen(): void {
    this.refList()
    this.list.appearCell()
    Game.data.task.recordTask(VISIT)
    const { cache } = Game.play.store
    const key = cache.privilegeGuideKey
    // Cleared before scrolling, because scrollToGuide() puts the key back if the list is empty;
    // clearing it afterwards would lose it.
    cache.privilegeGuideKey = null
    if (key) this.scrollToGuide(key)
    else this.list.scrollTo(0)
  }

  /** What can be bought stands first. */
  refList(): void {
    // The filter makes a new array, so sorting doesn't disturb the table. Rows of equal state
    // follow their own order.
    this.list.datas = Game.tpl
      .getInfo(TplType.StorePrivilege)
      .filter(({ hide }) => !hide)
      .sort((a, b) => stateOf(a) - stateOf(b) || a.order - b.order)
  }

  scrollToGuide(guideKey: string): void {
    // A key that no row has gives -1, which is raised to 0 and so leads to the top.
    const rows = this.list.datas ?? []
    if (rows.length)
      this.list.scrollTo(
        Math.max(
          0,
          rows.findIndex(({ guide }) => guide === guideKey),
        ),
      )
    else Game.play.store.cache.privilegeGuideKey = guideKey
  }
}
