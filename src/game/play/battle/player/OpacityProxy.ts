import type { Node } from '#engine'

/** Fades an actor as a target of its own, so that ending a fade leaves the actor's movements alone. */
export class OpacityProxy {
  private value = 255

  constructor(private readonly actor: Node) {}

  get opacity(): number {
    return this.value
  }

  set opacity(value: number) {
    this.value = value
    this.actor.opacity = value
  }
}
