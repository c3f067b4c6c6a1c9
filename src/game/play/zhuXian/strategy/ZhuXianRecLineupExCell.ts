/*
 * Shows a picture with a heading and a name. The texts are set as they come, so whoever builds the
 * entry has to translate them.
 */
import type { Label } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'

export interface LineupExtra {
  title: string
  url: string
  name: string
}

/** Something that a team carries. */
export class ZhuXianRecLineupExCell extends ListCell<LineupExtra> {
  img!: NativeImg
  labTitle!: Label
  labName!: Label

  override updateData(): void {
    const { title, url, name } = this.data
    this.img.url = url
    this.labTitle.string = title
    this.labName.string = name
  }
}
