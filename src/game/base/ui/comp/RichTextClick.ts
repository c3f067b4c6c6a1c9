import { Component, RICH_TEXT_LINK, type TouchEvent } from '#engine'

/**
 * Runs the links of the rich text on its node: `<on click="handler" param="0">…</on>`. Texts come from other players
 * too, so a link reaches this one operation and nothing else, whatever it names.
 */
export abstract class RichTextHandler extends Component {
  onLoad(): void {
    this.node.on(RICH_TEXT_LINK, this.onLink, this)
  }

  private onLink(name: string, param: string, event: TouchEvent): void {
    if (name === 'handler') this.handler(event, param)
  }

  abstract handler(event: TouchEvent, param: string): void
}

export interface RichTextClicked<Data = unknown> {
  /** The link's param; not a number when it has none. */
  index: number
  data: Data | undefined
}

/** Turns touched links into the event "richTextClick", with what the view attached to them. */
export class RichTextClick<Data = unknown> extends RichTextHandler {
  /** By the param of the links. */
  datas: readonly Data[] = []

  handler(_event: TouchEvent, param: string): void {
    const index = Number.parseInt(param, 10)
    const clicked: RichTextClicked<Data> = { index, data: this.datas[index] }
    this.node.emit('richTextClick', clicked)
  }
}
