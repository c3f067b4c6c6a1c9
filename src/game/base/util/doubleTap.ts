import { clock } from '#engine'

/** Milliseconds within which a second touch is taken for a slip of the finger. */
const SLIP = 500
const touched = new WeakMap<object, number>()

/** For buttons that buy: whether the same one was touched a moment ago. */
export function isDoubleTap(button: object): boolean {
  const now = clock.now()
  const last = touched.get(button)
  touched.set(button, now)
  return last !== undefined && now - last < SLIP
}
