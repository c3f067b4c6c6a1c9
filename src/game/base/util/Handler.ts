type Func<A extends unknown[], R> = (...args: A) => R

/** A callback with its receiver and leading arguments. `A` is what `run` is given. */
export class Handler<A extends unknown[] = [], R = unknown> {
  readonly func: Func<A, R> | null
  readonly caller: object | null
  readonly args: readonly unknown[] | null

  constructor(func: Func<A, R> | null, caller?: object | null)
  /** With leading arguments, which come before those of `run`. */
  constructor(func: (...args: never[]) => R, caller: object | null, args: readonly unknown[] | null)
  constructor(func: Func<A, R> | null, caller: object | null = null, args: readonly unknown[] | null = null) {
    this.func = func
    this.caller = caller
    this.args = args
  }

  run(...args: A): R | undefined {
    return this.func?.apply(this.caller, (this.args ? [...this.args, ...args] : args) as A)
  }
}
