/*
 * Checks that windows with a blurred background do not pile up graphics memory. The creating and
 * deleting functions of WebGL are wrapped inside the page to keep a set of living objects, and its
 * size is compared before and after many openings and closings.
 */
import { expect, test } from 'vitest'
import { Studio } from '../../tools/browser'
import type { ShotPage } from '../../tools/pages/shot'

/**
 * These three live in the page, not in the test; they may be used only inside functions passed to
 * `evaluate`.
 */
declare const shot: ShotPage
declare function turn(open: boolean): void
declare const held: Set<unknown>

test('blurred windows give the graphics memory of their background back, whether it was drawn or not', async () => {
  const errors: string[] = []
  const studio = await Studio.open()
  try {
    const page = await studio.page('tools/pages/shot.html', { log: line => errors.push(line) })
    await page.waitForFunction(() => 'shot' in window)
    // What the drawing library holds: made and not yet deleted.
    await page.evaluate(() => {
      const gl = WebGL2RenderingContext.prototype as unknown as Record<string, (thing?: unknown) => unknown>
      const held = new Set<unknown>()
      for (const kind of ['Texture', 'Framebuffer', 'Renderbuffer']) {
        // Keeps the original functions before they are replaced, since the wrappers still have to
        // call them.
        const { [`create${kind}`]: create, [`delete${kind}`]: free } = gl
        gl[`create${kind}`] = function () {
          const thing = create!.call(this)
          held.add(thing)
          return thing
        }
        gl[`delete${kind}`] = function (thing) {
          held.delete(thing)
          return free!.call(this, thing)
        }
      }
      Object.assign(window, { held })
    })
    // Shown only after the wrapping, so that nothing the scene creates escapes the count.
    await page.evaluate(() => shot.show('tests/browser/blur'))
    // The function runs in the page and cannot see variables of the test, so the waiting time is
    // handed over as an argument.
    const round = (ms: number) =>
      page.evaluate(async wait => {
        const pause = () => new Promise(resolve => setTimeout(resolve, wait))
        turn(true)
        await pause()
        turn(false)
        await pause()
        return held.size
      }, ms)
    // The first round is not measured, because it may create things that are kept for good.
    await round(200)
    const before = await round(200)
    // Alternates 50 ms with no wait at all, so that some windows are closed again almost as soon
    // as they open.
    for (let i = 0; i < 10; i++) await round(i % 2 ? 0 : 50)
    expect(await round(200)).toBe(before)
    expect(errors.filter(line => /error/i.test(line))).toEqual([])
  } finally {
    await studio.close()
  }
}, 120_000)
