import { Atlas, Component, RichText } from '#engine'
import { Game } from '#game/Game'
import { ITEM_MARKS, MsgBoxTool } from './MsgBoxTool'
import type { BoxParam } from './messages'

/** Lets the rich text of its node speak of items: "param0", "param1" … become their pictures and counts. */
export class ItemText extends Component {
  /** Called when the text changed without being asked: its pictures came. */
  redrawn: (() => void) | null = null
  private template = ''
  private params: readonly BoxParam[] | undefined

  private get text(): RichText {
    return this.getComponent(RichText)!
  }

  onLoad(): void {
    Game.res.load(ITEM_MARKS, Atlas, (error, atlas) => {
      if (error || !this.isValid) return
      this.text.atlas = atlas.addRef()
      this.write(this.template, this.params)
      this.redrawn?.()
    })
  }

  onDestroy(): void {
    this.text.atlas?.decRef()
  }

  write(template: string, params?: readonly BoxParam[]): void {
    this.template = template
    this.params = params
    this.text.string = MsgBoxTool.parseText(template, params, this.text.atlas)
  }
}
