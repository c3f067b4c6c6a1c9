import { clearTimer, setRepeating } from '../core/timers'

/** Seconds without anything from the network after which whoever waits for it gives up. */
const PATIENCE = 30

type GiveUp = (error: Error) => void

const waiting = new Set<GiveUp>()
let timer = 0
let silent = 0

/** Something came: what is still on its way may take as long again. */
function networkMoves(): void {
  silent = 0
}

// Counted by ticks: none comes while the page sleeps.
function tick(): void {
  if (++silent < PATIENCE) return
  const tired = [...waiting]
  waiting.clear()
  for (const giveUp of tired) giveUp(new Error('the network is silent'))
  rest()
}

function rest(): void {
  if (waiting.size) return
  clearTimer(timer)
  timer = silent = 0
}

/** The same work, which fails when the network falls silent; `stop` then ends what still waits. */
export function patiently<T>(work: Promise<T>, stop?: () => void): Promise<T> {
  return new Promise((resolve, reject) => {
    const giveUp: GiveUp = error => {
      reject(error)
      stop?.()
    }
    waiting.add(giveUp)
    timer ||= setRepeating(tick, 1000)
    const end = () => {
      networkMoves()
      waiting.delete(giveUp)
      rest()
    }
    work.finally(end).then(resolve, reject)
  })
}

/** Fetches a file, however long that takes while something comes. */
export function download(address: string, options?: RequestInit): Promise<{ status: number; body: Blob }> {
  const stopper = new AbortController()
  const read = async () => {
    const { status, headers, body } = await fetch(address, { ...options, signal: stopper.signal })
    const count = new TransformStream<Uint8Array, Uint8Array>({
      transform: (part, out) => {
        networkMoves()
        out.enqueue(part)
      },
    })
    return { status, body: await new Response(body?.pipeThrough(count), { headers }).blob() }
  }
  return patiently(read(), () => stopper.abort())
}
