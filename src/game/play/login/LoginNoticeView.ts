/*
 * Shows announcements as tabs, one text at a time. Opening turns on the tabs that have an entry,
 * names them and selects the first; a tab change then looks up the text in the same map.
 */
import type { Label, RichText } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { UIView } from '#game/base/ui/UIView'
import type { AnnouncementMap } from './announcements'

export class LoginNoticeView extends UIView<{ dataDic: AnnouncementMap }> {
  tab!: Tab
  /** Each tab's name, in its usual and in its chosen look. */
  names!: Label[]
  chosenNames!: Label[]
  text!: RichText
  private dataDic: AnnouncementMap = new Map()

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.onTabChange, this)
  }

  override onOpen({ dataDic }: { dataDic: AnnouncementMap }): void {
    this.dataDic = dataDic
    // Stays -1 when no tab has an entry; onTabChange ignores a negative index.
    let first = -1
    for (let i = 0; i < this.tab.length; i++) {
      const entry = this.entryOf(i)
      this.tab.activeCell(i, !!entry)
      if (!entry) continue
      this.names[i]!.string = this.chosenNames[i]!.string = entry.title
      if (first < 0) first = i
    }
    this.tab.selectAnew(first)
  }

  private entryOf(index: number) {
    // Keys are strings counted from 1: tab 0 reads "1".
    return this.dataDic.get(String(index + 1))
  }

  private onTabChange(index: number): void {
    if (index >= 0) this.text.string = this.entryOf(index)?.content ?? ''
  }
}
