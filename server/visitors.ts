import type { IncomingMessage } from 'node:http'

const OWN_NAMES = ['127.0.0.1', 'localhost', '[::1]']

function isOwn(address: string): boolean {
  try {
    return OWN_NAMES.includes(new URL(address).hostname)
  } catch {
    return false
  }
}

/** Whether the server is asked by a name of this machine. A web site could let a name of its own lead here. */
export const isForUs = ({ headers }: IncomingMessage): boolean => isOwn(`http://${headers.host}`)

/** Whether a page of this machine asks, on any port, or no page at all; other web sites have no business here. */
export const isFromUs = ({ headers }: IncomingMessage): boolean =>
  headers.origin ? isOwn(headers.origin) : headers['sec-fetch-site'] !== 'cross-site'
