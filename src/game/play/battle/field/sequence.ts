import { Handler } from '#game/base/util/Handler'
import { BattleTween, type TweenOptions } from '../BattleTween'

/** Milliseconds of the battle's clock, and what the target has at their end; nothing is a wait. */
export type Step<T> = readonly [ms: number, values?: TweenOptions<T>]

/** Moves numbers of a target through several steps. */
export function sequence<T extends object>(target: T, [step, ...rest]: readonly Step<T>[], done?: () => void): void {
  if (!step) {
    done?.()
    return
  }
  const [ms, values] = step
  BattleTween.to<T>(target, ms, {
    ...values,
    complete: new Handler(() => sequence(target, rest, done)),
  } as TweenOptions<T>)
}
