import { clearTimer, setTimer } from '../core/timers'
import { guarded } from '../errors'

export interface HttpRequest {
  url: string
  method?: 'GET' | 'POST'
  headers?: Record<string, string>
  body?: string | Uint8Array<ArrayBuffer>
  /** `json`: null for a reply that is no JSON. */
  responseType?: 'json' | 'text' | 'bytes'
  /** Milliseconds; absent or 0: no limit of our own. */
  timeout?: number
}

export interface HttpCallbacks {
  /** The exchange ended with any status. */
  load?(status: number, body: unknown): void
  /** No answer came. */
  error?(error: unknown): void
  timeout?(): void
  /** Last, after one of the others. */
  end?(): void
}

async function readBody(answer: Response, type: HttpRequest['responseType']): Promise<unknown> {
  if (type === 'bytes') return new Uint8Array(await answer.arrayBuffer())
  const text = await answer.text()
  if (type === 'text') return text
  try {
    return JSON.parse(text)
  } catch {
    return null
  }
}

const running = new Set<Promise<void>>()

export const http = {
  /** Answers a function that ends the exchange without any callback. */
  request(request: HttpRequest, callbacks: HttpCallbacks): () => void {
    const { url, method = 'GET', headers, body, responseType = 'json', timeout = 0 } = request
    const stopper = new AbortController()
    let over = false
    const finish = (report: () => void) => {
      if (over) return
      over = true
      if (timer) clearTimer(timer)
      guarded(`reply of ${method} request`, report)
      guarded(`end of ${method} request`, () => callbacks.end?.())
    }
    const timer = timeout
      ? setTimer(() => {
          finish(() => callbacks.timeout?.())
          stopper.abort()
        }, timeout)
      : 0
    const exchange = async () => {
      try {
        const answer = await fetch(url, { method, headers, body, signal: stopper.signal })
        const reply = await readBody(answer, responseType)
        finish(() => callbacks.load?.(answer.status, reply))
      } catch (error) {
        finish(() => callbacks.error?.(error))
      }
    }
    const work = exchange().finally(() => running.delete(work))
    running.add(work)
    return () => {
      over = true
      if (timer) clearTimer(timer)
      stopper.abort()
    }
  },

  /** Resolves when no exchange is under way any more; for tests. */
  async settled(): Promise<void> {
    while (running.size) await Promise.all(running)
  },
}
