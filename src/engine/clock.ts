/** How far the running time may fall behind the device's before that counts as the device's clock being set back. */
const TOLERANCE = 200

let time = Date.now()
let wall = time
let running = performance.now()

/**
 * The one place where the client reads the time, in milliseconds since the epoch. It begins as the device's time and
 * never runs backwards, also when the device's clock is set back. A test replaces `now`.
 */
export const clock = {
  now: (): number => {
    const [lastWall, lastRunning] = [wall, running]
    wall = Date.now()
    running = performance.now()
    // The device's clock alone goes on while the device sleeps.
    time += Math.max(0, wall - lastWall, Math.floor(running - lastRunning - TOLERANCE))
    return time
  },
}
