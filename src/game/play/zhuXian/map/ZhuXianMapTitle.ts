import type { Label, Node } from '#engine'
import type { ZhuXianMapRow } from '#game/base/data/zhuXian/rows'
import { Cell } from '#game/base/ui/comp/Cell'
import { LangTool } from '#game/base/util/tool/LangTool'

const LOCKED = '#62646E'
const OPEN = '#ffffff'

/** A chapter's name on the world map. */
export class ZhuXianMapTitle extends Cell<ZhuXianMapRow> {
  labName!: Label
  /** The sign as it looks where the player has been, and elsewhere. */
  sign!: Node
  lockedSign!: Node
  lock!: Node

  override updateData(): void {
    const { chapterId, chapterName } = this.data
    this.labName.string = LangTool.getStr('第{s0}章 {s1}', [chapterId, LangTool.getStr(chapterName)])
  }

  set locked(locked: boolean) {
    this.lock.active = this.lockedSign.active = locked
    this.sign.active = !locked
    this.labName.node.color = locked ? LOCKED : OPEN
  }
}
