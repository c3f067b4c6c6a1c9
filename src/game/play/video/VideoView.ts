/*
 * Runs the replay hall: picks a group by tab and sub-tab, gets its list from the server or the
 * cache, narrows it by a filter and shows it. Control passes through events, from the main tab to
 * the sub-tab to selectGroup, and from there, at once or when the reply arrives, through
 * showFilters and selectFilter to showList. Later replies change the cached entries in place, and
 * the cells are redrawn from them. The view's group and filter decide what showList draws.
 */
import { type Label, type Node, TouchType, type Widget } from '#engine'
import { MsgSrvVideo } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { HeroOBMan } from '#game/play/hero/HeroOBMan'
import { filtersOf, type ReplayFilter, ReplayGroup, tabGroups } from './groups'
import type { HeroSnapshot, ReplayEntry } from './messages'

export interface VideoOpenArgs {
  /** The tab at the foot, and the one above the list. */
  type0?: number
  type1?: number
}

const MOST_COLLECTED = 20
/** The list's upper edge below a row of tabs, and without one. */
const LIST_TOP = { tabs: 375, alone: 335 }

export class VideoFilterCell extends ListCell<ReplayFilter> {
  labName!: Label

  override updateData(): void {
    this.labName.string = this.data.text
  }
}

/** The replay hall. */
export class VideoView extends UIView<VideoOpenArgs | null> {
  btnClose!: Node
  tab!: Tab
  /** Of the first two tabs. */
  subTabs!: Tab[]
  labOwn!: Node
  labCollected!: Label
  btnFilter!: Node
  labFilter!: Label
  /** A touch anywhere on it closes it. */
  filterBox!: Node
  filters!: FullList<ReplayFilter>
  box!: Widget
  list!: List<ReplayEntry>
  empty!: Node
  private group = 0
  private filter: ReplayFilter | undefined
  /**
   * The lists received so far, by group. The rows on screen are these same entries, so a change
   * made here shows with the next redraw.
   */
  private readonly cache = new Map<number, ReplayEntry[]>()

  /**
   * The listeners have to stand before onOpen selects a tab, because the content is shown only in
   * answer to that event.
   */
  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.showTab, this)
    // The rows of sub-tabs and tabGroups run in parallel: the third place of the second row gives
    // tabGroups[1][2], the Classic group. A tab added to one must be added to the other.
    for (const [index, { node }] of this.subTabs.entries())
      node.on(UIEventType.UISelectChange, (place: number) => this.selectGroup(tabGroups[index]![place]!))
    this.filters.node.on(UIEventType.UICellClick, (index: number) => this.selectFilter(index))
    this.filterBox.on(TouchType.End, () => (this.filterBox.active = false))
  }

  override onOpen(args: VideoOpenArgs | null): void {
    const { type0 = 0, type1 = 0 } = args ?? {}
    select(this.tab, type0)
    // Showing the tab has already picked sub-tab 0, so only a later one is left to select.
    if (type1 && this.subTabs[type0]) this.subTabs[type0].selectIndex = type1
  }

  // ---- tabs ----------------------------------------------------------------------------------------

  private showTab(index: number): void {
    // Tabs 2 and 3 have no row of their own, so both rows are hidden for them.
    for (const [place, { node }] of this.subTabs.entries()) node.active = place === index
    this.labOwn.active = index === 2
    this.labCollected.node.active = index === 3
    const subTab = this.subTabs[index]
    this.box.top = subTab ? LIST_TOP.tabs : LIST_TOP.alone
    this.box.updateAlignment()
    // Goes on through the sub-tab's event to selectGroup; a tab without a row names its group
    // directly.
    if (subTab) select(subTab, 0)
    else this.selectGroup(index === 2 ? ReplayGroup.Own : ReplayGroup.Collected)
    this.list.scrollTo(0)
  }

  private selectGroup(group: number): void {
    this.group = group
    // What is collected also changes elsewhere.
    if (group !== ReplayGroup.Collected && this.cache.has(group)) this.showFilters()
    else Game.msg.sendSrv(MsgSrvVideo.GroupDataReq, { group })
  }

  // ---- the list ------------------------------------------------------------------------------------

  private showFilters(): void {
    // Each group has its own choice of filters, so the earlier selection is dropped and the first,
    // which keeps everything, applies.
    this.filters.datas = filtersOf(this.group)
    this.selectFilter(0)
  }

  /**
   * Serves both a touch on a filter and the start of a group. The index must be set before the
   * selected data is read.
   */
  private selectFilter(index: number): void {
    this.filters.selectIndex = index
    this.filter = this.filters.selectData ?? undefined
    this.showList()
    this.list.scrollTo(0)
  }

  private showList(): void {
    const { group, filter } = this
    const all = this.cache.get(group)
    this.filterBox.active = false
    // Nothing can be drawn before the group's list has come and a filter is chosen.
    if (!all || !filter) return
    this.labFilter.string = filter.text
    // The rows send this group with their requests, and count uses the group in a reply to find
    // the list again.
    for (const entry of all) entry.group = group
    const shown = all.filter(({ replayProfile }) => filter.keeps(replayProfile))
    this.empty.active = !shown.length
    this.list.datas = shown
    if (group === ReplayGroup.Collected)
      this.labCollected.string = LangTool.getStr('收藏数: {s0}/{s1}', [all.length, MOST_COLLECTED])
  }

  /**
   * Draws the cells again from their entries, without assigning the list anew, for changes that
   * add or remove no row.
   */
  private redraw(): void {
    for (const cell of this.list.cells.values()) cell.updateData()
  }

  // ---- the server ----------------------------------------------------------------------------------

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvVideo.GroupDataRes]: ({ group }) => this.takeGroup(group),
      // The list of liked replays follows, and redraws.
      [MsgSrvVideo.AdmireRes]: replay => this.count(replay, 'admiredTimes'),
      // The whole list of liked uids is replaced, and the redraw also brings out the count raised
      // by the reply before it.
      [MsgSrvVideo.AdmireUpdateRes]: ({ admireUids }) => {
        Game.data.video.admireUids = admireUids
        this.redraw()
      },
      [MsgSrvVideo.CollectRes]: ({ replayUid }) => {
        this.markCollected(replayUid, true)
        this.redraw()
      },
      // Needs no redraw of its own, as dropCollected ends by showing the list.
      [MsgSrvVideo.CancelCollectRes]: ({ replayUid }) => this.dropCollected(replayUid),
      [MsgSrvVideo.PlayRes]: replay => {
        this.count(replay, 'playedTimes')
        this.redraw()
      },
      [MsgSrvVideo.ShareRes]: replay => {
        Game.play.notice.showToast({ text: '分享成功' })
        this.count(replay, 'sharedTimes')
        this.redraw()
      },
      [MsgSrvVideo.HeroRes]: ({ hero }) => this.showHero(hero),
    }
  }

  /**
   * A reply may arrive after the player has moved on to another group. It is then kept for later,
   * and the list on screen stays as it is.
   */
  private takeGroup({ group, list }: { group: number; list: ReplayEntry[] }): void {
    this.cache.set(group, list)
    if (group === this.group) this.showFilters()
  }

  private count(
    { group, replayUid }: { group: number; replayUid: string },
    what: 'admiredTimes' | 'playedTimes' | 'sharedTimes',
  ): void {
    // Adds one on the client instead of fetching the list again; a group that is not cached is
    // passed over.
    for (const entry of this.cache.get(group) ?? []) if (entry.replayProfile.replayUid === replayUid) entry[what]++
  }

  private markCollected(uid: string, collect: boolean): void {
    // The same replay can stand in several cached lists, each with an entry of its own, so all of
    // them are marked.
    for (const list of this.cache.values()) {
      const entry = list.find(({ replayProfile }) => replayProfile.replayUid === uid)
      if (entry) entry.collect = collect
    }
  }

  /**
   * Takes the replay out of the collected list and clears its mark in the other lists. The list is
   * shown anew rather than redrawn, because under the collected tab a row disappears and the total
   * falls. If that list was never fetched, none is created.
   */
  private dropCollected(uid: string): void {
    const kept = this.cache.get(ReplayGroup.Collected)?.filter(({ replayProfile }) => replayProfile.replayUid !== uid)
    if (kept) this.cache.set(ReplayGroup.Collected, kept)
    this.markCollected(uid, false)
    this.showList()
  }

  /**
   * Attributes and power arrive beside the hero, while the hero window is given one object, so
   * they are put onto it first.
   */
  private showHero({ hero, attr, power, bg }: HeroSnapshot): void {
    Object.assign(hero, { attr, power })
    HeroOBMan.getIns().open({ hero, bg })
  }

  // ---- buttons -------------------------------------------------------------------------------------

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnFilter, () => (this.filterBox.active = true)],
    ]
  }
}

/** Selects and tells so, also when the tab was selected already. */
function select(tab: Tab, index: number): void {
  // Followed by an explicit event, since showTab has to run even when the index did not change, as
  // when the hall is opened again on the same tab.
  tab.superSelect(index)
  tab.node.emit(UIEventType.UISelectChange, index)
}
