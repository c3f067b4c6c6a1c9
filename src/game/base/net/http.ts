import { http } from '#engine'

/** A service that is silent for that long, in milliseconds, counts as gone. */
export const HTTP_TIMEOUT = 15000

export interface HttpOptions<T = unknown> {
  url: string
  /** Anything but "post" is a GET. */
  method?: string
  /** GET: the fields of the query. POST: the body, sent as it is. */
  data?: object | string | null
  responseType?: 'json' | 'text' | 'bytes'
  /** The exchange ended with status 200, and with JSON if that was asked for. */
  success?(reply: T, status: number): void
  /** Any other status, an error on the way, or no answer in time. */
  fail?(reply: unknown, status: number, event: unknown): void
  /** Runs last, however the exchange ended. */
  complete?(reply: unknown, status: number): void
}

export function queryOf(data: object): string {
  const pairs = Object.entries(data).map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
  return `?${pairs.join('&')}`
}

export function sendHttp<T>(options: HttpOptions<T>): void {
  const { url, data, responseType = 'json' } = options
  const post = options.method === 'post'
  let reply: unknown = null
  let status = 0
  http.request(
    {
      method: post ? 'POST' : 'GET',
      url: post || typeof data !== 'object' || !data ? url : url + queryOf(data),
      body: post ? (data as string) : undefined,
      responseType,
      timeout: HTTP_TIMEOUT,
    },
    {
      load(loaded, body) {
        status = loaded
        reply = body
        // A page in place of the service, as a network that wants a login shows it, is no answer.
        if (status === 200 && body !== null) options.success?.(body as T, status)
        else options.fail?.(body, status, 'load')
      },
      error: event => options.fail?.(reply, status, event),
      timeout: () => options.fail?.(reply, status, 'timeout'),
      end: () => options.complete?.(reply, status),
    },
  )
}
