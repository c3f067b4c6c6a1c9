import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

const cacheFolder = join(import.meta.dirname, '../../node_modules/.cache/content')

/** What is being made now, so that two who want the same wait for one. */
const underway = new Map<string, Promise<Uint8Array>>()

const fileOf = (recipe: string) => join(cacheFolder, createHash('sha256').update(recipe).digest('hex').slice(0, 32))

export const isCached = (recipe: string) => existsSync(fileOf(recipe))

/** What this text made before, or what `make` makes now. The text must hold everything that the result depends on. */
export function cached(recipe: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
  const file = fileOf(recipe)
  let result = underway.get(file)
  if (!result) {
    result = existsSync(file) ? Promise.resolve(readFileSync(file)) : madeAndKept(file, make)
    underway.set(file, result)
    const done = () => underway.delete(file)
    result.then(done, done)
  }
  return result
}

async function madeAndKept(file: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
  const bytes = await make()
  writeWhole(file, bytes)
  return bytes
}

/** The same for a text that is made at once. */
export function cachedText(recipe: string, make: () => string): string {
  const file = fileOf(recipe)
  if (existsSync(file)) return readFileSync(file, 'utf8')
  const text = make()
  writeWhole(file, text)
  return text
}

/** Writes the file unless it holds the same already; a reader never sees half of it. */
export function writeWhole(file: string, bytes: Uint8Array | string): void {
  const content = Buffer.from(bytes as Uint8Array)
  if (existsSync(file) && readFileSync(file).equals(content)) return
  mkdirSync(dirname(file), { recursive: true })
  const draft = `${file}.${process.pid}.part`
  writeFileSync(draft, content)
  renameSync(draft, file)
}
