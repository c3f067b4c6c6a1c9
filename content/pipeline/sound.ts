/*
 * Turns synthesised samples into mp3 bytes and keeps them in the store. `prepareSounds` fills the
 * store ahead of time by starting this module again in child processes, which run `renderSound` on
 * their shares; no sound comes back from them directly. A later `renderSound` in the parent then
 * finds the bytes in the store.
 */
import { spawn } from 'node:child_process'
import { readdirSync, readFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import { Mp3Encoder } from '@breezystack/lamejs'
import { sounds } from '../sounds'
import { rate } from '../sounds/synth'
import { cached, isCached } from './store'

const folder = join(import.meta.dirname, '../sounds')
/** Sounds depend on nothing but the files that make them. */
const edition = readdirSync(folder)
  .map(file => readFileSync(join(folder, file), 'utf8'))
  .join('')

const key = (path: string) => `sound ${path} ${edition}`

function encode(samples: Float32Array, kilobits: number): Uint8Array {
  const encoder = new Mp3Encoder(1, rate, kilobits)
  // Clamped first, because 16 bits wrap around: a sample of 1.2 would become 39320 and be stored
  // as -26216, a loud click.
  const whole = Int16Array.from(samples, value => Math.max(-1, Math.min(1, value)) * 32767)
  // The encoder holds back samples until a frame is full; `flush` gives out the last ones, or the
  // end of the sound would be lost.
  const blocks = [encoder.encodeBuffer(whole), encoder.flush()]
  return Buffer.concat(blocks.map(block => Buffer.from(block.buffer, block.byteOffset, block.byteLength)))
}

export interface SoundFile {
  seconds: number
  bytes: Uint8Array
}

/** The length in seconds, then the mp3. */
export async function renderSound(path: string): Promise<SoundFile> {
  // The length goes into the store with the sound, as an 8-byte number before the mp3, so a stored
  // sound needs neither synthesis nor decoding to tell it.
  const stored = await cached(key(path), async () => {
    const samples = sounds.get(path)!()
    const head = Buffer.alloc(8)
    head.writeDoubleLE(samples.length / rate)
    return Buffer.concat([head, encode(samples, path.startsWith('music/music/') ? 56 : 48)])
  })
  const bytes = Buffer.from(stored)
  return { seconds: bytes.readDoubleLE(0), bytes: bytes.subarray(8) }
}

/** Makes what is missing with all processors: each runs this file with a share of the paths. */
export async function prepareSounds(): Promise<void> {
  const missing = [...sounds.keys()].filter(path => !isCached(key(path)))
  // For up to three sounds no process is started; `renderSound` makes them when they are asked
  // for.
  if (missing.length < 4) return
  const workers = Math.min(availableParallelism(), missing.length)
  await Promise.all(
    Array.from({ length: workers }, (_, worker) => {
      // Deals the paths out in turn: of 10 paths among 4 workers, worker 1 gets those at 1, 5 and
      // 9. No share is empty, as there are never more workers than paths.
      const share = missing.filter((_, index) => index % workers === worker)
      // The child gets the same Node options, so it can load this module the way the parent did.
      const child = spawn(process.execPath, [...process.execArgv, import.meta.filename, ...share], { stdio: 'inherit' })
      return new Promise<void>((done, fail) =>
        child
          .on('error', fail)
          .on('exit', code => (code ? fail(new Error(`A sound worker ended with ${code}`)) : done())),
      )
    }),
  )
}

// True only in a process started with this file; a plain import renders nothing.
if (process.argv[1] === import.meta.filename) for (const path of process.argv.slice(2)) await renderSound(path)
