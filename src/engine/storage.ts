import { raise } from './errors'

const memory = new Map<string, string>()

const place = (): Storage | null => {
  try {
    return typeof document === 'undefined' ? null : localStorage
  } catch {
    // Some browsers forbid the storage to embedded pages.
    return null
  }
}

/** Texts that the device keeps between runs. Where it keeps none, they last as long as the client runs. */
export const storage = {
  get: (key: string): string | null => memory.get(key) ?? place()?.getItem(key) ?? null,

  set(key: string, text: string): void {
    try {
      const kept = place()
      if (!kept) memory.set(key, text)
      else {
        kept.setItem(key, text)
        memory.delete(key)
      }
    } catch (error) {
      memory.set(key, text)
      raise(error, `storage of '${key}'`)
    }
  },

  remove(key: string): void {
    place()?.removeItem(key)
    memory.delete(key)
  },
}
