/*
 * Looks for a newer version of a native client, downloads it and restarts with the new files first
 * in the search paths. `onLoad` has to make the manager before `checkUpdate` runs, and the caller
 * sets `onSuccessCb` before that. The manager reports through its one `onEvent`, which points to
 * `checkCb` during the check and to `updateCb` during the download. The way ends in `onSuccessCb`
 * when nothing is new, in a restart when files came, or in a message on the label when something
 * failed.
 */
import {
  audio,
  Component,
  HotUpdateManager,
  host,
  type Label,
  type ProgressBar,
  storage,
  type UpdateCode,
  type UpdateEvent,
} from '#engine'

export const SEARCH_PATHS = 'HotUpdateSearchPaths'
const FOLDER = 'larder-hotupdate'
const ANDROID_TASKS = 6

const failures: Partial<Record<UpdateCode, string>> = {
  'no-local-manifest': '未找到本地manifest文件，请尝试重新进入游戏或联系客服',
  'manifest-not-downloaded': '下载manifest文件失败，请尝试重新进入游戏或联系客服',
  'manifest-not-parsed': '下载manifest文件失败，请尝试重新进入游戏或联系客服',
}

/**
 * Below 0 when the remote version is newer. Parts count as numbers, and a longer version is newer than its own
 * beginning: 1.2.0 follows 1.2.
 */
export function compareVersions(local: string, remote: string): number {
  console.log('version', local, remote)
  const mine = local.split('.')
  const theirs = remote.split('.')
  for (const [i, part] of mine.entries()) {
    // Local 1.10.0 against remote 1.9.5 gives 0 and then 10 - 9 = 1, so the local one is newer;
    // compared as text, "10" would come before "9". A part that the remote version lacks counts as
    // 0.
    const difference = Number.parseInt(part, 10) - Number.parseInt(theirs[i] ?? '0', 10)
    if (difference) return difference
  }
  return theirs.length > mine.length ? -1 : 0
}

/** Brings a native client up to date before the game loads, and shows how far it is. */
export class HotUpdate extends Component {
  /** The manifest that came with the application, among the client's own files. */
  manifestUrl = 'project.manifest'
  progress!: ProgressBar
  lab!: Label
  /** Runs when there is nothing to update. */
  onSuccessCb = () => {}
  retryCount = 0
  manager: HotUpdateManager | null = null

  onLoad(): void {
    // Without native files the manager stays null, and `checkUpdate` stops at its manifest
    // message.
    if (!host.isNative || !host.files) return
    const folder = host.files.writablePath + FOLDER
    console.log('hot update folder', folder)
    this.manager = new HotUpdateManager(folder, compareVersions)
    if (host.os === 'android') this.manager.maxTasks = ANDROID_TASKS
  }

  checkUpdate(): void {
    this.lab.string = '检测版本更新...'
    this.progress.progress = 0
    const { manager } = this
    if (!manager || !this.loadManifest(manager)) {
      this.lab.string = '本地manifest下载失败...'
      return
    }
    // Set before `check`, so that no event comes while nobody listens.
    manager.onEvent = event => this.checkCb(event)
    void manager.check()
  }

  private loadManifest(manager: HotUpdateManager): boolean {
    // A manager past "new" keeps the manifest it has, so a repeated check doesn't read the file
    // again.
    if (manager.state !== 'new') return true
    const files = host.files!
    // The first folder that has the manifest wins, so the order of the search paths decides which
    // version counts as local. If none has it, the manager gets null.
    const path = files.searchPaths.map(folder => folder + this.manifestUrl).find(file => files.exists(file))
    return manager.loadLocalManifest(path ? files.read(path) : null)
  }

  checkCb({ code }: UpdateEvent): void {
    console.log('update check', code)
    if (failures[code]) this.lab.string = failures[code]
    else if (code === 'up-to-date') this.upToDate()
    else if (code === 'new-version') {
      this.lab.string = '发现新版本，开始更新...'
      this.hotUpdate()
    }
  }

  private upToDate(): void {
    this.lab.string = '当前游戏已经是最新版本'
    this.onSuccessCb()
  }

  hotUpdate(): void {
    const manager = this.manager!
    manager.onEvent = event => this.updateCb(event)
    void manager.update()
  }

  updateCb(event: UpdateEvent): void {
    const { code, percent, downloadedBytes, totalBytes } = event
    const manager = this.manager!
    if (code === 'progress') {
      const size = `${this.getByteLengthStr(downloadedBytes)} / ${this.getByteLengthStr(totalBytes)}`
      // `percent` is a fraction: 0.256 is written as 25.60%, while the bar takes it unchanged.
      this.lab.string = `资源加载中 [${size}] ${(percent * 100).toFixed(2)}%`
      this.progress.progress = percent
    } else if (failures[code]) {
      // Let go first, so that a later event can't write over the message.
      manager.onEvent = null
      this.lab.string = failures[code]
    } else if (code === 'up-to-date') {
      manager.onEvent = null
      this.upToDate()
    } else if (code === 'finished') this.finish(manager)
    else if (code === 'failed') this.retry()
  }

  /** The next start finds the new files first. */
  private finish(manager: HotUpdateManager): void {
    const files = host.files!
    manager.onEvent = null
    this.lab.string = '更新完成，即将重启游戏'
    console.log('search paths', JSON.stringify(manager.searchPaths))
    files.searchPaths = [...manager.searchPaths, ...files.searchPaths]
    // Stored before the restart, in the same order as the paths set above: the manager's in front
    // of those used so far.
    storage.set(SEARCH_PATHS, JSON.stringify(files.searchPaths))
    audio.stopAll()
    host.restart()
  }

  /** Files that failed get one more chance. */
  retry(): void {
    // The first failure sets the count to 1 and downloads again; `updateCb` is still listening, so
    // a second failure comes back here and ends with the message. Nothing sets the count back.
    if (this.retryCount > 0) {
      this.lab.string = '更新失败，请重新进入游戏'
      return
    }
    this.retryCount = 1
    this.lab.string = '部分资源更新失败，即将尝试重新下载失败的资源'
    void this.manager!.downloadFailed()
  }

  getByteLengthStr(bytes: number): string {
    // 1572864 bytes become "1.50M".
    return `${(bytes / 1024 / 1024).toFixed(2)}M`
  }
}
