type Listener = { fn: (...args: never[]) => unknown; receiver: unknown; once: boolean; capture: boolean }

/** The listeners of one object. The same function, receiver and phase registers once, however often it is added. */
export class Listeners {
  private byType = new Map<string, Listener[]>()

  add(type: string, fn: Listener['fn'], receiver?: unknown, capture = false, once = false): void {
    const list = this.byType.get(type) ?? []
    if (list.some(l => l.fn === fn && l.receiver === receiver && l.capture === capture)) return
    // A new list for each change: an event that is being sent goes on with the list it began with.
    this.byType.set(type, [...list, { fn, receiver, once, capture }])
  }

  /** Without a function every listener of the type goes, or those of the receiver. */
  remove(type: string, fn?: Listener['fn'], receiver?: unknown, capture?: boolean): void {
    const kept = (this.byType.get(type) ?? []).filter(
      l =>
        (fn !== undefined && l.fn !== fn) ||
        (receiver !== undefined && l.receiver !== receiver) ||
        (capture !== undefined && l.capture !== capture),
    )
    if (kept.length) this.byType.set(type, kept)
    else this.byType.delete(type)
  }

  /** Every listener of a receiver goes. */
  removeOf(receiver: unknown): void {
    for (const type of [...this.byType.keys()]) this.remove(type, undefined, receiver)
  }

  clear(): void {
    this.byType.clear()
  }

  has(type: string): boolean {
    return this.byType.has(type)
  }

  get size(): number {
    let sum = 0
    for (const list of this.byType.values()) sum += list.length
    return sum
  }

  send(type: string, args: unknown[], capture = false): void {
    const list = this.byType.get(type)
    if (!list) return
    for (const l of list) {
      if (l.capture !== capture) continue
      if (this.byType.get(type) !== list && !this.byType.get(type)?.includes(l)) continue
      if (l.once) this.remove(type, l.fn, l.receiver, l.capture)
      l.fn.apply(l.receiver, args as never[])
    }
  }
}
