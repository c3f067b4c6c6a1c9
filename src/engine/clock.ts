/** How far the running time may fall behind the device's before that counts as the device's clock being set back. */
const TOLERANCE = 200

const begin = { wall: Date.now(), running: performance.now() }
let time = begin.wall
let { wall, running } = begin
/** By how much `now` is too late since the device's clock was set forward and back again. */
let lead = 0

/**
 * The one place where the client reads the time, in milliseconds since the epoch. It begins as the device's time. A
 * test replaces `now`.
 */
export const clock = {
  /** For whatever runs or waits: it never goes backwards, also when the device's clock is set back. */
  now: (): number => {
    const [lastWall, lastRunning] = [wall, running]
    wall = Date.now()
    running = performance.now()
    // The device's clock alone goes on while the device sleeps.
    time += Math.max(0, wall - lastWall, Math.floor(running - lastRunning - TOLERANCE))
    lead = Math.max(0, time - begin.wall - Math.max(wall - begin.wall, Math.floor(running - begin.running)))
    return time
  },
  /** For dates: right again as soon as the device's clock is. */
  date: (): number => {
    const now = clock.now()
    return now - lead
  },
}
