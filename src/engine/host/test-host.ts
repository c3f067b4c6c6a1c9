/*
 * Plays a native host for tests, with its files in a map from full path to bytes. Folders have no
 * entries of their own: one exists as long as some path lies below it. Constructing a TestHost
 * hands its Host to carryOn, and unless parts replaces them, restarts and static calls are then
 * recorded on the instance.
 */
import { carryOn, type Host, type HostFiles } from './host'

class MemoryFiles implements HostFiles {
  readonly writablePath = '/data/'
  searchPaths: string[] = ['/app/']
  readonly files = new Map<string, Uint8Array>()

  exists(path: string): boolean {
    return this.files.has(path) || this.below(path).length > 0
  }
  read(path: string): Uint8Array | null {
    return this.files.get(path) ?? null
  }
  write(path: string, bytes: Uint8Array): void {
    // Keeps the given array itself, so later changes to it show up in read.
    this.files.set(path, bytes)
  }
  move(from: string, to: string): void {
    const bytes = this.files.get(from)
    if (!bytes) throw new Error(`no file '${from}'`)
    this.files.delete(from)
    this.files.set(to, bytes)
  }
  remove(path: string): void {
    for (const file of [path, ...this.below(path)]) this.files.delete(file)
  }
  private below(folder: string): string[] {
    // The closing slash keeps siblings out: '/data/up' covers '/data/up/a' but not
    // '/data/up-new/a'.
    const start = folder.endsWith('/') ? folder : `${folder}/`
    return [...this.files.keys()].filter(f => f.startsWith(start))
  }
}

/** A native host that a test drives: it notes what the client asks of it. */
export class TestHost {
  readonly files = new MemoryFiles()
  readonly calls: { className: string; method: string; args: unknown[] }[] = []
  restarts = 0
  /** Puts the earlier host back. */
  readonly leave: () => void

  constructor(parts: Partial<Host> = {}) {
    // Entries of parts are spread last and win over these defaults; a files given there replaces
    // this.files for the host.
    this.leave = carryOn({
      isBrowser: false,
      isNative: true,
      isMobile: true,
      os: 'android',
      files: this.files,
      restart: () => void this.restarts++,
      callStatic: (className, method, ...args) => void this.calls.push({ className, method, args }),
      ...parts,
    })
  }
}
