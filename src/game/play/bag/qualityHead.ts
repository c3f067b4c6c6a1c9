import type { Label } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ColorType } from '#game/base/util/def/Type'

const colours = ColorType as Readonly<Record<string, string>>

/** Writes a name on a ground of its quality's colour: the kit's `QualityHead`. */
export function showQualityHead(ground: NativeImg, label: Label, name: string, quality: number): void {
  ground.url = `img/bag/tip_q${quality}`
  label.string = name
  label.node.color = colours[`TextQ${quality}`]!
  label.outline = { color: colours[`StrokeQ${quality}`]!, width: 4 }
}
