/*
 * Lists the chapters whose `day` the server has reached, each joined with its stored progress if
 * there is some. The list is built in `onOpen`; after that a client message exchanges the progress
 * of a single card, without scrolling back or playing the entrance again.
 */
import { MsgCliWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'
import type { ChapterCard } from './FsmChapterCell'

/** All chapters whose day has come. */
export class FsmChapterView extends TabPanelView {
  list!: List<ChapterCard>

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.FMSUpdateOneData]: ({ data }) => {
        // Messages count chapters from 1 and cards from 0, so chapter 3 is card 2.
        const card = this.list.datas.find(({ chapter }) => chapter === data.chapter - 1)
        if (!card) return
        card.chapterMap = data
        this.list.refresh()
      },
    }
  }

  override onOpen(): void {
    const { findSweetMapData, server } = Game.data
    const { chapterMap } = findSweetMapData.data
    this.list.datas = Game.tpl
      .getInfo(TplType.FindSweetMapChapter)
      .filter(({ day }) => day <= server.openDay)
      .map(({ id }) => ({ chapter: id - 1, chapterMap: chapterMap[id] }))
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }
}
