import { afterEach, expect, test, vi } from 'vitest'
import { clock } from '#engine'

const device = { wall: Date.now(), running: performance.now() }
vi.spyOn(Date, 'now').mockImplementation(() => device.wall)
vi.spyOn(performance, 'now').mockImplementation(() => device.running)
afterEach(() => vi.restoreAllMocks())

/** How far the client's clock goes while the device's two clocks go that far. */
function pass(wall: number, running: number): number {
  const before = clock.now()
  device.wall += wall
  device.running += running
  return clock.now() - before
}

test('time goes on with the device, through its sleep, and also when its clock is set back', () => {
  expect(pass(16, 16.4)).toBe(16)
  expect(pass(3600000, 20)).toBe(3600000)
  expect(pass(-3600000, 0)).toBe(0)
  expect(pass(16, 16)).toBe(16)
  // The dates are right again.
  expect(Math.abs(clock.date() - device.wall)).toBeLessThan(100)
  // Set back within a longer pause: at most a blink is lost.
  const paused = pass(-3600000 + 5000, 5000)
  expect(5000 - paused).toBeLessThan(300)
  expect(paused).toBeLessThanOrEqual(5000)
})
