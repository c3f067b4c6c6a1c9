import { Component } from '#engine'

/** Shows one piece of data. Writing `data` draws it, also when it is the same again. */
export class Cell<T = unknown> extends Component {
  private value!: T

  get data(): T {
    return this.value
  }
  set data(data: T) {
    this.value = data
    this.updateData()
  }

  /** Draws `data`. */
  updateData(): void {}
}
