/*
 * Checks that a download is given up for silence and not for taking long. Fetch is replaced by
 * streams that the test feeds by hand, and the waiting time passes through frames of 1001 ms.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { download } from '../../src/engine/net/patience'
import { frame, newScene } from './stage'

const seconds = (count: number) => {
  for (let i = 0; i < count; i++) frame(1001)
}

afterEach(() => vi.unstubAllGlobals())

/** A server whose files come piece by piece. */
function slowServer() {
  const files: ReadableStreamDefaultController<Uint8Array>[] = []
  const stopped: boolean[] = []
  vi.stubGlobal('fetch', async (_url: string, { signal }: RequestInit) => {
    const index = files.length
    signal!.addEventListener('abort', () => {
      stopped[index] = true
    })
    return new Response(new ReadableStream({ start: file => void files.push(file) }))
  })
  return { files, stopped }
}

test('a download may take its time while anything comes, and fails when the network falls silent', async () => {
  newScene()
  const { files, stopped } = slowServer()
  const [slow, stuck] = [download('slow'), download('stuck')]
  // Attached before the failure happens, so the rejection never goes unhandled.
  const failure = expect(stuck).rejects.toThrow('silent')
  await vi.waitFor(() => expect(files).toHaveLength(2))
  for (let piece = 0; piece < 4; piece++) {
    // Eighty seconds pass in all, but never more than 20 without a piece. The pieces of one file
    // keep the other download alive too.
    seconds(20)
    files[0]!.enqueue(new Uint8Array(10))
    await new Promise(resolve => setTimeout(resolve))
  }
  files[0]!.close()
  expect((await slow).body.size).toBe(40)
  seconds(29)
  expect(stopped).toEqual([])
  seconds(2)
  await failure
  // The limit lies between 29 and 31 quiet seconds. The finished download was not aborted, so its
  // place stays empty.
  expect(stopped).toEqual([undefined, true])
})
