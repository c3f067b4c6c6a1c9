import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** What could not be written waits that long for another try, in milliseconds. */
const RETRY_DELAY = 10000

/** Small JSON files in one folder; without a folder nothing outlives the server. */
export class Saves {
  /** By name: what the disk did not take yet. */
  private readonly late = new Map<string, unknown>()
  private timer: NodeJS.Timeout | null = null
  private closed = false

  constructor(private readonly folder: string | null) {
    if (folder) mkdirSync(folder, { recursive: true })
  }

  /**
   * Everything that was saved under names with that beginning. A damaged file harms nobody else: it is put aside under
   * another name, where nothing writes over it.
   */
  readAll<T>(prefix: string, isSound: (data: T, name: string) => boolean): T[] {
    const { folder } = this
    if (!folder) return []
    const names = readdirSync(folder).filter(name => name.startsWith(prefix) && name.endsWith('.json'))
    return names.flatMap(name => {
      const file = join(folder, name)
      const data = parse<T>(readFileSync(file, 'utf8'))
      if (data && isSound(data, name.slice(0, -'.json'.length))) return [data]
      const aside = `${file}.broken-${Date.now()}`
      renameSync(file, aside)
      console.error(`the save '${file}' is damaged; it is kept as '${aside}'`)
      return []
    })
  }

  /** A crash leaves the old file or the new one, never half of it. A disk that refuses is asked again later. */
  write(name: string, data: unknown): void {
    if (!this.folder || this.closed) return
    const file = join(this.folder, `${name}.json`)
    try {
      writeFileSync(`${file}.part`, JSON.stringify(data), { mode: 0o600 })
      renameSync(`${file}.part`, file)
      this.late.delete(name)
    } catch (error) {
      console.error(`'${file}' could not be saved: ${error instanceof Error ? error.message : error}`)
      this.late.set(name, data)
      this.timer ??= setTimeout(() => this.retry(), RETRY_DELAY).unref()
    }
  }

  retry(): void {
    if (this.timer) clearTimeout(this.timer)
    this.timer = null
    for (const [name, data] of [...this.late]) this.write(name, data)
  }

  /** Another server may own the folder from now on: whatever still happens in this one isn't written. */
  close(): void {
    this.retry()
    if (this.timer) clearTimeout(this.timer)
    this.closed = true
  }
}

/** Null for what is no JSON object. */
function parse<T>(text: string): T | null {
  try {
    const data: unknown = JSON.parse(text)
    return typeof data === 'object' ? (data as T) : null
  } catch {
    return null
  }
}
