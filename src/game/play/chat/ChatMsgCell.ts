import type { Atlas, Template } from '#engine'
import type { ChatItem, EnvelopeContent } from '#game/base/data/chat/records'
import { ListCell } from '#game/base/ui/comp/ListCell'

/** What somebody said, in a channel or in private. */
export type Message = Pick<ChatItem, 'sender' | 'contentId' | 'content' | 'params' | 'spContent'>

/** One message on the screen. */
export abstract class ChatMsgCell extends ListCell<Message> {
  /** Of one line. */
  static readonly baseHeight = 44.1
  /** What it was made of, if it can show other messages later. */
  layout: Template | null = null
  /** Holds the emoji. */
  emoji: Atlas | null = null

  /** Lays the message out and answers its height. */
  getShowHei(): number {
    return 0
  }

  /** Shows something else than words. */
  createSpContent(_layout: Template, _value: EnvelopeContent): void {}
}

/** How much higher than one line a text is. */
export const beyondOneLine = (textHeight: number): number => Math.max(0, textHeight - ChatMsgCell.baseHeight)
