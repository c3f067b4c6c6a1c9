import { host, setRepeating, storage } from '#engine'
import { scramble, unscramble } from './scramble'

type Settings = Record<string, unknown>

export const StorageTypeGlobal = {} as const
export const StorageTypeAccount = {
  firstPayWindowLastOpenTime: 'firstPayWindow-LastOpenTime',
} as const
/** Names of settings that several modules share. */
export const StoragetType = { StorageTypeGlobal, StorageTypeAccount } as const

const SAVE_EVERY = 5000

/** The few settings that the device remembers between runs, apart for each account that played on it. */
export class StorageTool {
  static readonly KEY_CONFIG = 'larder'
  private static ins: StorageTool | null = null

  /** The current user's id, the settings of every user by id, and global values. */
  private record: Settings = { userID: '' }
  private modified = false

  static get instance(): StorageTool {
    if (!StorageTool.ins) {
      StorageTool.ins = new StorageTool()
      StorageTool.ins.start()
    }
    return StorageTool.ins
  }

  private start(): void {
    const stored = read()
    if (stored) this.record = { ...stored, userID: typeof stored.userID === 'string' ? stored.userID : '' }
    setRepeating(() => this.scheduleSave(), SAVE_EVERY)
    console.log('writepath', confPath())
  }

  /** An id that would hide a field of the record itself is no user: nothing is kept for it. */
  setUserID(id: string): void {
    const free = id !== 'userID' && !(id in Object.prototype)
    const known = free && Object.hasOwn(this.record, id)
    this.record.userID = free && (!known || isRecord(this.record[id])) ? id : ''
    if (this.record.userID === id && !known) this.record[id] = {}
    this.save()
  }

  getUserID(): string {
    return this.record.userID as string
  }

  /** Written within five seconds. */
  setConfigData(key: string, value: unknown): void {
    this.setConfigDataWithoutSave(key, value)
    this.markModified()
  }

  setConfigDataWithoutSave(key: string, value: unknown): void {
    const settings = this.settings()
    if (settings) settings[key] = value
    else console.error('no account can not save')
  }

  /** An empty value (0, false, '', null) reads as the default. */
  getConfigData<T>(key: string, byDefault: T): T
  getConfigData<T>(key: string): T | undefined
  getConfigData<T>(key: string, byDefault?: T): T | undefined {
    const settings = this.settings()
    if (!settings) console.error('no account can not load')
    return (settings && Object.hasOwn(settings, key) && (settings[key] as T)) || byDefault
  }

  setGlobalData(key: string, value: unknown): void {
    this.record[key] = value
    this.save()
  }

  getGlobalData(key: string): unknown {
    return Object.hasOwn(this.record, key) ? this.record[key] : undefined
  }

  markModified(): void {
    this.modified = true
  }

  scheduleSave(): void {
    if (this.modified) this.save()
  }

  save(): void {
    this.modified = false
    write(`@${scramble(JSON.stringify(this.record))}`)
  }

  private settings(): Settings | null {
    const id = this.getUserID()
    return Object.hasOwn(this.record, id) ? (this.record[id] as Settings) : null
  }
}

function isRecord(value: unknown): value is Settings {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

/** A native device keeps the record in a file of its own, with one entry by the record's name. */
function confPath(): string {
  if (!host.files || host.os === 'windows') return 'src/conf'
  return host.os === 'linux' ? './conf' : `${host.files.writablePath}conf`
}

function write(text: string): void {
  if (!host.files) storage.set(StorageTool.KEY_CONFIG, text)
  else host.files.write(confPath(), new TextEncoder().encode(JSON.stringify({ [StorageTool.KEY_CONFIG]: text })))
}

function readText(): string | null {
  if (!host.files) return storage.get(StorageTool.KEY_CONFIG)
  const bytes = host.files.read(confPath())
  return bytes && JSON.parse(new TextDecoder().decode(bytes))[StorageTool.KEY_CONFIG]
}

/** Text without the leading mark is plain JSON; what can't be read counts as nothing. */
function read(): Settings | null {
  try {
    const text = readText()
    if (!text) return null
    const record: unknown = JSON.parse(text.startsWith('@') ? unscramble(text.slice(1)) : text)
    return isRecord(record) ? record : null
  } catch {
    return null
  }
}
