/*
 * Plays whole updates against a host in memory and a table of remote files. Each test fills
 * remote, runs check or update, and compares the events, the addresses asked for and the files
 * left on the host. The host and the event list outlive a single manager, so making a second one
 * within a test acts as a restart of the application.
 */
import { strToU8, zipSync } from 'fflate'
import { md5 } from 'js-md5'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { HotUpdateManager, TestHost, type UpdateCode, type UpdateManifest } from '#engine'

/**
 * Sums and sizes are worked out from the content given here, so a test alters a file by putting
 * other bytes into remote. Names ending in .zip are marked for unpacking.
 */
const manifest = (version: string, files: Record<string, string | Uint8Array>, more: Partial<UpdateManifest> = {}) =>
  strToU8(
    JSON.stringify({
      version,
      manifestUrl: 'https://host/manifest.json',
      filesUrl: 'https://host/files/',
      files: Object.fromEntries(
        Object.entries(files).map(([path, content]) => [
          path,
          { md5: md5(content), size: content.length, compressed: path.endsWith('.zip') },
        ]),
      ),
      ...more,
    }),
  )

let host: TestHost
let manager: HotUpdateManager
let events: UpdateCode[]
let remote: Record<string, Uint8Array>
let asked: string[]
const text = (path: string) => new TextDecoder().decode(host.files.read(path) ?? undefined)

beforeEach(() => {
  host = new TestHost()
  events = []
  asked = []
  remote = {}
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  manager = newManager()
})
afterEach(() => {
  host.leave()
  vi.restoreAllMocks()
})

function newManager() {
  const made = new HotUpdateManager('/data/update', (a, b) => Number(a) - Number(b))
  // Progress and finished files are left out, since their number and order would make the expected
  // lists depend on timing.
  made.onEvent = e => e.code !== 'progress' && e.code !== 'file-done' && events.push(e.code)
  made.fetch = async url => {
    asked.push(url)
    const bytes = remote[url.replace('https://host/', '')]
    if (!bytes) throw new Error('status 404')
    return bytes
  }
  made.loadLocalManifest(manifest('1', { 'same.js': 'same', 'a.js': 'old' }))
  return made
}

test('downloads what changed, unpacks archives and counts from the next start on', async () => {
  const zip = zipSync({ 'in/x.txt': strToU8('packed') })
  // same.js has the same sum as in the local manifest and is not put into remote: asking for it
  // would fail the update.
  remote['manifest.json'] = manifest('2', { 'same.js': 'same', 'a.js': 'new', 'd/b.zip': zip })
  remote['files/a.js'] = strToU8('new')
  remote['files/d/b.zip'] = zip
  await manager.check()
  expect(asked).toEqual(['https://host/manifest.json'])
  await manager.update()
  expect(events).toEqual(['new-version', 'finished'])
  expect(asked.slice(1)).toEqual(['https://host/files/a.js', 'https://host/files/d/b.zip'])
  // An archive is unpacked into the folder it lies in, so 'in/x.txt' from 'd/b.zip' lands under
  // 'd/in'.
  expect([text('/data/update/a.js'), text('/data/update/d/in/x.txt')]).toEqual(['new', 'packed'])
  // The application still brings version 1, but the stored version 2 is newer and wins.
  const next = newManager()
  expect([next.localManifest?.version, next.searchPaths]).toEqual(['2', ['/data/update/']])
  await next.check()
  expect(events.at(-1)).toBe('up-to-date')
  // A renewed application brings newer files of its own: the old update must not hide them.
  next.loadLocalManifest(manifest('3', {}))
  expect([next.localManifest?.version, host.files.exists('/data/update')]).toEqual(['3', false])
})

test('a file that is lost or altered fails the update and changes nothing; only it is tried again', async () => {
  remote['manifest.json'] = manifest('2', { 'a.js': 'new', 'b.js': 'b', 'c.js': 'c' })
  // a.js comes with the wrong content and b.js is not there at all. Both count as failed files,
  // while c.js arrives well.
  Object.assign(remote, { 'files/a.js': strToU8('altered'), 'files/c.js': strToU8('c') })
  await manager.update()
  expect(events).toEqual(['file-failed', 'file-failed', 'failed'])
  expect(host.files.exists('/data/update')).toBe(false)
  Object.assign(remote, { 'files/a.js': strToU8('new'), 'files/b.js': strToU8('b') })
  asked = []
  await manager.downloadFailed()
  expect(events.at(-1)).toBe('finished')
  // c.js is not fetched again, although nothing showed in the update folder after the failure. The
  // order of parallel downloads does not matter, hence the sorting.
  expect(asked.sort()).toEqual(['https://host/files/a.js', 'https://host/files/b.js'])
})

test('never more downloads at a time than allowed', async () => {
  const names = Array.from({ length: 20 }, (_, i) => `${i}.js`)
  remote['manifest.json'] = manifest('2', Object.fromEntries(names.map(n => [n, n])))
  const { fetch } = manager
  let now = 0
  let most = 0
  manager.fetch = async url => {
    // The manifest goes through the earlier fetch and is not counted.
    if (url.endsWith('.json')) return fetch(url)
    most = Math.max(most, ++now)
    await new Promise(resolve => setTimeout(resolve, 1))
    now--
    // The manifest was made with each file's name as its content, so the name is the right answer
    // here.
    return strToU8(url.split('/').at(-1)!)
  }
  await manager.update()
  expect([events, most]).toEqual([['finished'], 6])
})

// Steps upwards, absolute paths, backslashes, drive letters, and empty or single-dot parts: one
// such name is enough to refuse the whole manifest.
test.each(['../x.js', 'a/../../x.js', '/etc/x', 'a\\..\\x', 'C:/x', 'a//x', './x'])(
  'a manifest that names %s is refused',
  async path => {
    remote['manifest.json'] = manifest('2', { [path]: 'x' })
    await manager.check()
    expect(events).toEqual(['manifest-not-parsed'])
  },
)

test('an archive cannot write outside the folder', async () => {
  const zip = zipSync({ '../../evil.js': strToU8('x') })
  remote['manifest.json'] = manifest('2', { 'b.zip': zip })
  remote['files/b.zip'] = zip
  await manager.update()
  expect(events).toEqual(['unpack-failed', 'failed'])
  // The archive matches its sum and fails only when unpacked. Nothing stays on the host, not even
  // the archive.
  expect([...host.files.files.keys()]).toEqual([])
})
