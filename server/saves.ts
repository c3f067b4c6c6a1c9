import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** Small JSON files in one folder; without a folder nothing outlives the server. */
export class Saves {
  constructor(private readonly folder: string | null) {
    if (folder) mkdirSync(folder, { recursive: true })
  }

  /** Everything that was saved under names with that beginning. A file that can't be read stops the server: it must not be written over. */
  readAll<T>(prefix: string): T[] {
    const { folder } = this
    if (!folder) return []
    const names = readdirSync(folder).filter(name => name.startsWith(prefix) && name.endsWith('.json'))
    return names.map(name => {
      try {
        return JSON.parse(readFileSync(join(folder, name), 'utf8')) as T
      } catch (error) {
        throw new Error(`the save '${join(folder, name)}' is broken: ${error instanceof Error ? error.message : error}`)
      }
    })
  }

  /** A crash leaves the old file or the new one, never half of it. */
  write(name: string, data: unknown): void {
    if (!this.folder) return
    const file = join(this.folder, `${name}.json`)
    writeFileSync(`${file}.part`, JSON.stringify(data), { mode: 0o600 })
    renameSync(`${file}.part`, file)
  }
}
