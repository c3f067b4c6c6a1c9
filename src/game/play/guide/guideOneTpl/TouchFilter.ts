import { type TouchEvent, TouchType } from '#engine'
import { UILayer } from '#game/base/ui/UILayer'

const steps = [TouchType.Start, TouchType.Move, TouchType.End] as const

/** Sees every touch before any window does. One that began earlier goes its way: the tap that ended the step before. */
export class TouchFilter {
  private readonly begun = new Set<number>()

  constructor(private readonly check: (event: TouchEvent) => void) {
    for (const step of steps) UILayer.getIns().layer.on(step, this.hear, this, true)
  }

  private hear(event: TouchEvent): void {
    if (event.type === TouchType.Start) this.begun.add(event.id)
    if (this.begun.has(event.id)) this.check(event)
  }

  remove(): void {
    for (const step of steps) UILayer.getIns().layer.off(step, this.hear, this, true)
  }
}

/** Keeps the rest of a touch from every window. */
export function swallowRest({ id }: TouchEvent): void {
  const { layer } = UILayer.getIns()
  const rest = [TouchType.Move, TouchType.End, TouchType.Cancel]
  const stop = (event: TouchEvent) => {
    if (event.id !== id) return
    event.stopPropagation()
    if (event.type !== TouchType.Move) for (const type of rest) layer.off(type, stop, undefined, true)
  }
  for (const type of rest) layer.on(type, stop, undefined, true)
}
