/*
 * Shows one line for the first log entry and opens the full log when its link is clicked. The logs
 * from the latest updateLabel call are what the window receives.
 */
import { Component, type RichText } from '#engine'
import type { RichTextClick } from '#game/base/ui/comp/RichTextClick'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { DrawLog } from '../messages'
import { AstrologyLogMan } from './AstrologyLogMan'
import { logWords } from './logText'

/** The newest draw, with a link to all of them. */
export class AstrologyRichText extends Component {
  label!: RichText
  links!: RichTextClick
  private logs: readonly DrawLog[] = []

  onLoad(): void {
    this.links.node.on('richTextClick', this.handler, this)
  }

  updateLabel(logs: readonly DrawLog[]): void {
    this.logs = logs
    // With no logs the whole node is hidden, and the old text stays unseen.
    this.node.active = !!logs[0]
    if (logs[0]) this.label.string = LangTool.fill('{s0}获得{s1}  <u click="handler">{s2}</u>', logWords(logs[0]))
  }

  /**
   * Runs on the richTextClick event registered in onLoad.
   */
  private handler(): void {
    MusicTool.playSound(soundType.btn_base)
    AstrologyLogMan.getIns().open(this.logs)
  }
}
