import { clearTimer, setTimer } from '../core/timers'
import { guarded } from '../errors'

/** A server that has not taken the connection by then, in milliseconds, is not there. */
const CONNECT_TIMEOUT = 15000

/** A web socket that carries bytes. Callbacks can be replaced or taken off at any time. */
export interface ByteSocket {
  onopen: (() => void) | null
  onmessage: ((bytes: Uint8Array) => void) | null
  onclose: (() => void) | null
  /** Followed by `onclose`. */
  onerror: ((error: unknown) => void) | null
  readonly isOpen: boolean
  /** Answers false, and sends nothing, while the socket is not open. */
  send(bytes: Uint8Array): boolean
  close(): void
}

async function socketClass(): Promise<typeof WebSocket> {
  if (typeof WebSocket !== 'undefined') return WebSocket
  // Node.js 20 has none of its own. Named at run time: the browser build must not look for it.
  const name = 'ws'
  return ((await import(/* @vite-ignore */ name)) as { WebSocket: typeof WebSocket }).WebSocket
}

export function openSocket(url: string): ByteSocket {
  let inner: WebSocket | null = null
  let closed = false
  const socket: ByteSocket = {
    onopen: null,
    onmessage: null,
    onclose: null,
    onerror: null,
    get isOpen() {
      return inner?.readyState === 1
    },
    send(bytes) {
      if (inner?.readyState !== 1) return false
      inner.send(bytes as Uint8Array<ArrayBuffer>)
      return true
    },
    close() {
      closed = true
      inner?.close()
    },
  }
  const end = () => {
    if (!socket.onclose) return
    guarded('socket close', () => socket.onclose?.())
  }
  const fail = (reason: unknown) => guarded('socket error', () => socket.onerror?.(reason))
  const open = async () => {
    try {
      const Socket = await socketClass()
      if (closed) return end()
      inner = new Socket(url)
    } catch (error) {
      fail(error)
      return end()
    }
    const opening = inner
    const timer = setTimer(() => {
      opening.onopen = opening.onclose = null
      opening.onerror = () => {}
      opening.close()
      fail(new Error('no connection in time'))
      end()
    }, CONNECT_TIMEOUT)
    inner.binaryType = 'arraybuffer'
    inner.onopen = () => {
      clearTimer(timer)
      guarded('socket open', () => socket.onopen?.())
    }
    inner.onclose = () => {
      clearTimer(timer)
      end()
    }
    inner.onerror = fail
    inner.onmessage = ({ data }) => {
      // Text frames carry nothing that we know.
      if (data instanceof ArrayBuffer) guarded('socket message', () => socket.onmessage?.(new Uint8Array(data)))
    }
  }
  void open()
  return socket
}
