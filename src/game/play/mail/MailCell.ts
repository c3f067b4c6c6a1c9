/*
 * Draws one letter as a list row with its title, read state, age, envelope and gift mark. Every
 * update sets all of them from the record, so a reused row keeps nothing of its former letter.
 */
import type { Label, Node } from '#engine'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { titleOf } from './mailText'
import type { MailRecord } from './messages'

/** A letter in the mailbox. */
export class MailCell extends ListCell<MailRecord> {
  labTitle!: Label
  labState!: Label
  labTime!: Label
  envelope!: NativeImg
  /** Something is in it. */
  gift!: Node

  override updateData(): void {
    const { read, got, reward, createTime, contentId } = this.data
    const title = titleOf(this.data)
    // Null means an unknown contentId; the row is still drawn, with an empty title.
    if (title === null) Game.play.notice.showToast({ text: LangTool.getStr('邮件模板ID【{s0}】不存在！', [contentId]) })
    this.labTitle.string = title ?? ''
    this.labState.string = read ? '已读' : '未读'
    this.labState.node.color = read ? '#8a131f' : '#138a7f'
    this.labTime.string = TimeTool.getPassTimeDesc(createTime)
    // The flag is 0 or 1, not a boolean, and becomes part of the path: envelope0 or envelope1.
    this.envelope.url = `img/mail/envelope${read}`
    this.gift.active = !got && !!reward?.items.length
  }

  override appear(delay: number): void {
    riseIn(this, delay, -100)
  }
}
