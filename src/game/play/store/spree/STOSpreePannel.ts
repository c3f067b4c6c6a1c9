/*
 * Shows the gifts of one group with its background and remaining time. The group id must be set
 * before the panel opens, because the background, the end time and the rows all depend on it.
 * Opening fills the list before its entrance plays; a RefreshSpree message rebuilds only the list.
 */
import { MsgCliStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { tellOver } from '../eventOver'

/** The gifts of one group. */
export class STOSpreePannel extends TabPanelView {
  /** The group. */
  tid = 0
  bg!: NativeImg
  labTime!: LabelCountDown
  list!: List<{ id: number }>

  override getHandlers(): MsgHandlers {
    return { [MsgCliStore.RefreshSpree]: () => this.refresh() }
  }

  override onOpen(): void {
    this.bg.url = `img/store/spree/${Game.tpl.getInfo(TplType.StoreActivitiesGiftBag, this.tid)!.bg}`
    this.refresh()
    this.list.appearCell()
    this.showTime()
  }

  private get endTime(): number {
    // 0 stands both for a group without data and for one without an end.
    return Game.data.store.spreeData.getData(this.tid)?.endTime ?? 0
  }

  private showTime(): void {
    const { endTime, labTime } = this
    // Stops a countdown from an earlier opening first, as it could otherwise overwrite the text
    // for a group without an end.
    labTime.stop()
    if (!endTime) {
      labTime.text = '剩余时间：永久开启'
      return
    }
    // When time runs out the end is announced only if the panel is visible and the group still has
    // an end time at that moment.
    labTime.endCallback = new Handler(() => this.node.activeInHierarchy && this.endTime && tellOver())
    labTime.updateLeftTime('剩余时间：[DD]天[hh]时[mm]分', endTime - Game.data.server.nowTime)
  }

  /** What is sold out goes to the end. */
  private refresh(): void {
    const { spreeData } = Game.data.store
    // Gives 1 for sold out and 0 otherwise, so the difference decides first and the sort column
    // only breaks ties: a sold-out gift with sort 1 comes after an available one with sort 9.
    const soldOut = (id: number) => Number(spreeData.getLastBuyCount(this.tid, id) === 0)
    this.list.datas = Game.tpl
      .getInfo(TplType.StoreActivitiesGiftBagItem, null, { tid: this.tid })
      .sort((a, b) => soldOut(a.id) - soldOut(b.id) || a.sort - b.sort)
      .map(({ id }) => ({ id }))
  }
}
