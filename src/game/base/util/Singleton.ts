/** The base of classes that exist once per run. */
export class Singleton {
  protected static ins: Singleton | null = null

  static getIns<T extends Singleton>(this: new () => T): T {
    const slot = this as typeof this & { ins: T }
    // Each class has its own slot; an inherited one belongs to the base class.
    if (!Object.hasOwn(slot, 'ins') || !slot.ins) slot.ins = new this()
    return slot.ins
  }
}
