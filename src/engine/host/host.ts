import type { VideoHost, WebViewHost } from './overlays'
import { pageVideo, pageWebView } from './page-overlays'

/** Files of the device, as only a native host has them. Paths are absolute. */
export interface HostFiles {
  /** The folder in which the client may write; ends with "/". */
  readonly writablePath: string
  /** Folders in which the client's own files are looked for, the first one first. */
  searchPaths: string[]
  exists(path: string): boolean
  read(path: string): Uint8Array | null
  /** Makes missing folders; replaces an earlier file. */
  write(path: string, bytes: Uint8Array): void
  move(from: string, to: string): void
  /** Removes a file, or a folder with all that is in it. */
  remove(path: string): void
}

export interface Host {
  /** Runs in a web browser, as against a native application or a mini game. */
  isBrowser: boolean
  isNative: boolean
  isMiniGame: boolean
  isMobile: boolean
  os: 'android' | 'ios' | 'windows' | 'linux' | 'other'
  /** Address of the page, with its query; "" where there is none. */
  pageAddress: string
  /** Starts the client anew. */
  restart(): void
  /** Calls a static operation of the application that carries the client. */
  callStatic(className: string, method: string, ...args: (string | number | boolean)[]): unknown
  /** Loads a part of a mini game's code and tells whether that went well; only mini games have such parts. */
  loadPackage: ((name: string, done: (loaded: boolean) => void) => void) | null
  /** None in a browser. */
  files: HostFiles | null
  /** None where no page can show them. */
  video: VideoHost | null
  webView: WebViewHost | null
}

function systemOf(agent: string): Host['os'] {
  if (/android/i.test(agent)) return 'android'
  if (/iphone|ipad|ipod/i.test(agent)) return 'ios'
  if (/windows/i.test(agent)) return 'windows'
  return /linux/i.test(agent) ? 'linux' : 'other'
}

const page = typeof document !== 'undefined'
const agent = page ? navigator.userAgent : ''

/** What carries the client. A native application, a mini game or a test puts its own operations in with `carryOn`. */
export const host: Host = {
  isBrowser: true,
  isNative: false,
  isMiniGame: false,
  isMobile: /android|iphone|ipad|ipod|mobile/i.test(agent),
  os: systemOf(agent),
  pageAddress: page ? location.href : '',
  restart: () => {
    if (page) location.reload()
  },
  callStatic: (className, method) => {
    console.warn(`no application here to run '${method}' of '${className}'`)
  },
  loadPackage: null,
  files: null,
  video: page ? pageVideo : null,
  webView: page ? pageWebView : null,
}

/** Replaces parts of the host and answers a function that puts the earlier ones back. */
export function carryOn(parts: Partial<Host>): () => void {
  const earlier = { ...host }
  Object.assign(host, parts)
  return () => void Object.assign(host, earlier)
}
