import { unzipSync } from 'fflate'
import { md5 } from 'js-md5'
import { guarded } from '../errors'
import { download } from '../net/patience'
import { type HostFiles, host } from './host'

/** What a version of the client consists of. */
export interface UpdateManifest {
  version: string
  /** Where the newest manifest is found. */
  manifestUrl: string
  /** Folder of the files; ends with "/". */
  filesUrl: string
  /** By path below the download folder. */
  files: Record<string, UpdateFile>
  /** Folders below the download folder that hold the client's files, "" for the folder itself. */
  searchPaths?: string[]
}

export interface UpdateFile {
  md5: string
  size: number
  /** The file is a zip archive, to be unpacked where it lies. */
  compressed?: boolean
}

/** A manifest entry as the verify step gets it. */
export type FileToVerify = UpdateFile & { path: string; compressed: boolean }

export type UpdateCode =
  | 'no-local-manifest'
  | 'manifest-not-downloaded'
  | 'manifest-not-parsed'
  | 'up-to-date'
  | 'new-version'
  | 'progress'
  | 'file-done'
  | 'file-failed'
  | 'unpack-failed'
  | 'finished'
  | 'failed'

export interface UpdateEvent {
  code: UpdateCode
  /** 0 to 1, by bytes. */
  percent: number
  downloadedBytes: number
  totalBytes: number
  /** The file or the reason that the event is about. */
  detail?: string
}

/** Negative: the remote version is newer. */
export type CompareVersions = (local: string, remote: string) => number

/** A path that leads nowhere but below its folder. */
function isSafePath(path: unknown): path is string {
  return (
    typeof path === 'string' &&
    path !== '' &&
    !/[\\:\0]/.test(path) &&
    path.split('/').every(part => part !== '' && part !== '.' && part !== '..')
  )
}

function readManifest(bytes: Uint8Array): UpdateManifest {
  const data = JSON.parse(new TextDecoder().decode(bytes)) as Partial<UpdateManifest> | null
  const { version, manifestUrl, filesUrl, files, searchPaths = [''] } = data ?? {}
  if (typeof version !== 'string' || typeof manifestUrl !== 'string' || typeof filesUrl !== 'string' || !files)
    throw new Error('the manifest lacks a field')
  for (const [path, file] of Object.entries(files))
    if (!isSafePath(path) || typeof file?.md5 !== 'string' || !(file.size >= 0))
      throw new Error(`the manifest has an entry that cannot be used: '${path}'`)
  for (const path of searchPaths)
    if (path !== '' && !isSafePath(path.replace(/\/$/, ''))) throw new Error(`the manifest names '${path}'`)
  return { version, manifestUrl, filesUrl, files, searchPaths }
}

async function fetchBytes(url: string): Promise<Uint8Array> {
  const { status, body } = await download(url, { cache: 'no-store' })
  if (status !== 200) throw new Error(`status ${status}`)
  return new Uint8Array(await body.arrayBuffer())
}

const MANIFEST = 'manifest.json'

/**
 * Brings the files of a native client up to date. New files wait in a folder of their own until all of them are there,
 * so that an interrupted download leaves the client as it was, and goes on where it stopped.
 */
export class HotUpdateManager {
  /** Downloads at a time. */
  maxTasks = 6
  onEvent: ((event: UpdateEvent) => void) | null = null
  /** Accepts or refuses a downloaded file; `path` is where it lies on the device. */
  verify: (path: string, file: FileToVerify) => boolean = (path, file) =>
    md5(this.files.read(path) ?? new Uint8Array()) === file.md5.toLowerCase()
  fetch: (url: string) => Promise<Uint8Array> = fetchBytes
  state: 'new' | 'ready' | 'checking' | 'outdated' | 'downloading' | 'incomplete' | 'done' = 'new'
  localManifest: UpdateManifest | null = null
  private remote: UpdateManifest | null = null
  private remoteBytes = new Uint8Array()
  /** Files that still have to come. */
  private missing: string[] = []
  private readonly files: HostFiles
  private readonly folder: string
  private readonly waiting: string
  private downloadedBytes = 0
  private totalBytes = 0

  constructor(
    folder: string,
    private readonly compare: CompareVersions,
  ) {
    if (!host.files) throw new Error('only a native host can keep an update')
    this.files = host.files
    this.folder = folder.endsWith('/') ? folder : `${folder}/`
    this.waiting = `${this.folder.slice(0, -1)}-new/`
  }

  /** Reads the manifest that came with the application; a newer one from an earlier update takes its place. */
  loadLocalManifest(bytes: Uint8Array | null): boolean {
    const [packaged, stored] = [bytes, this.files.read(this.folder + MANIFEST)].map(source => {
      try {
        return source ? readManifest(source) : null
      } catch (error) {
        console.warn(`update: a local manifest cannot be read: ${error}`)
        return null
      }
    })
    this.localManifest = packaged ?? null
    if (stored && (!packaged || this.compare(packaged.version, stored.version) < 0)) this.localManifest = stored
    // The application itself was renewed: files of an older update must not hide its own.
    else if (stored && packaged && this.compare(stored.version, packaged.version) < 0) this.files.remove(this.folder)
    if (this.localManifest) this.state = 'ready'
    return !!this.localManifest
  }

  /** Folders on the device in which the downloaded files have to be looked for first. */
  get searchPaths(): string[] {
    return (this.localManifest?.searchPaths ?? ['']).map(path => this.folder + path)
  }

  /** Ends in `up-to-date`, `new-version` or an event that names the failure. */
  async check(): Promise<void> {
    if (this.state === 'checking' || this.state === 'downloading') return
    const local = this.localManifest
    if (!local) return this.send('no-local-manifest')
    this.state = 'checking'
    let bytes: Uint8Array
    try {
      bytes = await this.fetch(local.manifestUrl)
    } catch (error) {
      this.state = 'ready'
      return this.send('manifest-not-downloaded', String(error))
    }
    try {
      this.remote = readManifest(bytes)
      this.remoteBytes = new Uint8Array(bytes)
    } catch (error) {
      this.state = 'ready'
      return this.send('manifest-not-parsed', String(error))
    }
    const isNew = this.compare(local.version, this.remote.version) < 0
    this.state = isNew ? 'outdated' : 'ready'
    this.send(isNew ? 'new-version' : 'up-to-date')
  }

  /** Downloads what differs from the local version; checks first when that has not happened. Ends in `finished` or `failed`. */
  async update(): Promise<void> {
    if (this.state === 'checking' || this.state === 'downloading') return
    if (this.state !== 'outdated') {
      const { onEvent } = this
      // The check is a part of this update: that it found a new version is no news.
      this.onEvent = event => event.code !== 'new-version' && onEvent?.(event)
      await this.check()
      this.onEvent = onEvent
      if ((this.state as string) !== 'outdated') return
    }
    const { files } = this.remote!
    const old = this.localManifest!.files
    this.missing = Object.keys(files).filter(path => files[path]!.md5 !== old[path]?.md5)
    this.downloadedBytes = 0
    this.totalBytes = this.missing.reduce((sum, path) => sum + files[path]!.size, 0)
    await this.download()
  }

  /** Tries the files again that failed. */
  async downloadFailed(): Promise<void> {
    if (this.state === 'incomplete') await this.download()
  }

  private async download(): Promise<void> {
    this.state = 'downloading'
    const queue = this.missing
    this.missing = []
    const work = async () => {
      for (let path = queue.shift(); path !== undefined; path = queue.shift()) await this.downloadFile(path)
    }
    await Promise.all(Array.from({ length: Math.max(1, this.maxTasks) }, work))
    if (!this.missing.length) {
      try {
        this.install()
        this.state = 'done'
        return this.send('finished')
      } catch (error) {
        console.warn(`update: the new files cannot be put in place: ${error}`)
      }
    }
    this.state = 'incomplete'
    this.send('failed')
  }

  private async downloadFile(path: string): Promise<void> {
    const file = this.remote!.files[path]!
    const { files } = this
    const target = this.waiting + path
    const accepted = () => this.verify(target, { ...file, path, compressed: !!file.compressed })
    try {
      // An earlier, interrupted update may have brought it.
      if (!files.exists(target) || !accepted()) {
        files.write(target, await this.fetch(this.remote!.filesUrl + path.split('/').map(encodeURIComponent).join('/')))
        if (!accepted()) throw new Error('the file is not the one that the manifest names')
      }
    } catch (error) {
      files.remove(target)
      this.missing.push(path)
      return this.send('file-failed', `${path}: ${error}`)
    }
    this.downloadedBytes += file.size
    this.send('file-done', path)
    this.send('progress')
  }

  /** Moves the complete update into the download folder; the manifest comes last and makes it count. */
  private install(): void {
    const { files } = this
    const { files: entries } = this.remote!
    for (const path of Object.keys(entries)) {
      if (!files.exists(this.waiting + path)) continue
      if (entries[path]!.compressed) this.unpack(path)
      files.move(this.waiting + path, this.folder + path)
    }
    files.write(this.folder + MANIFEST, this.remoteBytes)
    files.remove(this.waiting)
    this.localManifest = this.remote
  }

  private unpack(path: string): void {
    const { files } = this
    const place = path.slice(0, path.lastIndexOf('/') + 1)
    try {
      for (const [name, bytes] of Object.entries(unzipSync(files.read(this.waiting + path)!))) {
        if (name.endsWith('/')) continue
        if (!isSafePath(name)) throw new Error(`the archive names '${name}'`)
        files.write(this.folder + place + name, bytes)
      }
    } catch (error) {
      files.remove(this.waiting + path)
      this.missing.push(path)
      this.send('unpack-failed', `${path}: ${error}`)
      throw error
    }
  }

  private send(code: UpdateCode, detail?: string): void {
    const { downloadedBytes, totalBytes } = this
    const percent = totalBytes ? downloadedBytes / totalBytes : 0
    guarded(`update ${code}`, () => this.onEvent?.({ code, percent, downloadedBytes, totalBytes, detail }))
  }
}
