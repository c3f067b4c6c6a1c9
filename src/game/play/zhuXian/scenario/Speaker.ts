import { type Node, Widget } from '#engine'
import type { ScenarioRow } from '#game/base/data/zhuXian/rows'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { Game } from '#game/Game'

const LEFT = 1
/** Drawn figures stand on the text's box, living ones behind it. */
const DRAWN_FOOT = 330

type Looks = Pick<ScenarioRow, 'speakerImg' | 'speakerModel' | 'scale' | 'flip' | 'direct' | 'offset'>

/** Whether nobody needs to leave or move between two lines. */
export function isSameFigure(one: Looks | null, other: Looks): boolean {
  if (!one) return false
  const same = (column: keyof Looks) => one[column] === other[column]
  const who = (['speakerImg', 'speakerModel'] as const).some(column => !!other[column] && same(column))
  return who && (['scale', 'flip', 'direct', 'offset'] as const).every(same)
}

/** The figure beside the words: a picture or a living one. */
export class Speaker {
  constructor(
    private readonly picture: NativeImg,
    private readonly model: SpineEffect,
    private readonly leaderModel: () => string,
  ) {}

  hide(): void {
    for (const { node } of [this.picture, this.model]) node.parent!.active = false
  }

  /** Nobody stands there any more. */
  leave(): void {
    this.model.url = ''
    this.hide()
  }

  show(line: ScenarioRow): void {
    if (line.speakerImg) {
      this.model.url = ''
      this.picture.url = `img/hero/${line.speakerImg}`
      this.place(this.picture.node, line, DRAWN_FOOT)
      return
    }
    const model = line.main ? this.leaderModel() : line.speakerModel
    if (!model) return
    this.model.url = `${model}/ui`
    this.place(this.model.node, line, 0)
  }

  private place(figure: Node, line: ScenarioRow, foot: number): void {
    // Leaders have two of everything, one for each sex.
    const index = line.main && Game.data.player.sex ? 1 : 0
    const of = (cell: string | number | null | undefined) => String(cell ?? '').split('#')[index] ?? ''
    const size = Number(of(line.scale)) || 1
    const mirrored = !!Number.parseInt(of(line.flip), 10)
    const [x = 0, y = 0] = (of(line.offset) || '0:0').split(':').map(Number)
    figure.scaleX = mirrored ? -size : size
    figure.scaleY = size
    const box = figure.parent!
    const widget = box.getComponent(Widget)!
    const left = line.direct === LEFT
    widget.left = left ? x : null
    widget.right = left ? null : x
    widget.bottom = foot + y
    widget.updateAlignment()
    box.active = true
  }
}
