import { Studio } from '../browser'

type Times = Record<'first' | 'moving' | 'idle', { engine: number; direct: number }>
declare function measureDrawing(): Promise<Times>

let measured: Promise<Times> | null = null

async function measure(): Promise<Times> {
  const studio = await Studio.open()
  try {
    const page = await studio.page('tools/pages/bench.html', { scale: 1 })
    await page.waitForFunction(() => 'measureDrawing' in window)
    return await page.evaluate(() => measureDrawing())
  } finally {
    await studio.close()
  }
}

/** How many times as long a frame takes as with the drawing library used directly for the same picture. */
export async function benchDrawing(frame: keyof Times): Promise<number> {
  measured ??= measure()
  const { engine, direct } = (await measured)[frame]
  return engine / direct
}
