import type { Label, Node, RichText } from '#engine'
import type { ChatParam } from '#game/base/data/chat/records'
import { TplType } from '#game/base/tpl/TplType'
import type { RichTextClick } from '#game/base/ui/comp/RichTextClick'
import { Game } from '#game/Game'
import { ChatContentTool } from './ChatContentTool'
import { beyondOneLine, ChatMsgCell } from './ChatMsgCell'
import { onLightGround } from './lightGround'

const HEIGHT = 54

/** What the server tells everybody. */
export class ChatSysMsgCell extends ChatMsgCell {
  labTag!: Label
  /** Takes the colour of the notice's kind. */
  tag!: Node
  bubble!: Node
  text!: RichText
  links!: RichTextClick<ChatParam>

  override updateData(): void {
    const { sender, content, contentId, params } = this.data
    this.labTag.string = sender.name
    const row = contentId ? Game.tpl.getInfo(TplType.SystemNotice, contentId) : null
    const color = row && ChatContentTool.getSysTagColor(row.prefixType)
    if (color) this.tag.color = color
    const { str, data } = contentId
      ? ChatContentTool.showMessage({ contentId, params: params ?? [] })
      : ChatContentTool.getShowStr(content ?? '', params, true)
    this.text.atlas = this.emoji
    this.links.datas = data
    this.text.string = onLightGround(str)
  }

  override getShowHei(): number {
    const height = HEIGHT + beyondOneLine(this.text.node.height)
    this.bubble.height = this.node.height = height
    return height
  }
}
