/*
 * Checks how a bundle finds, shares, counts and gives up its assets. Reading is replaced by a
 * function that serves the small table of files below and notes the paths asked for, and a new
 * bundle is made before each test, so nothing loaded earlier is still there. Most tests go through
 * the load helper, which turns the callback into a promise and also fails when the answer comes
 * too early. The last two tests make reads, pictures or layouts fail, to see what is tried again.
 */
import { afterEach, beforeEach, expect, type MockInstance, test, vi } from 'vitest'
import {
  type Asset,
  Atlas,
  AudioClip,
  assetFiles,
  Box,
  Bundle,
  BytesAsset,
  bundles,
  MissingFile,
  Prefab,
  pictures,
  prefab,
  SkeletonAsset,
  SpriteFrame,
} from '#engine'

const files: Record<string, unknown> = {
  'res/row.bin': 'abc',
  'res/puppet.json': { width: 1, height: 1, parts: [{ name: 'a', picture: 'img/atlas/1' }], animations: {} },
}
/**
 * The real reader, kept because assetFiles is shared: afterEach puts it back.
 */
const read = assetFiles.read
let reads: string[] = []
let warn: MockInstance<typeof console.warn>
let bundle: Bundle

beforeEach(() => {
  reads = []
  warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  assetFiles.read = async path => {
    reads.push(path)
    // MissingFile says that the file does not exist. Other errors stand for a failed fetch, and
    // the tests below expect a different outcome for them.
    if (!(path in files)) throw new MissingFile(path)
    return new TextEncoder().encode(JSON.stringify(files[path]))
  }
  bundle = new Bundle(
    'res',
    {
      'img/atlas/1': { type: 'picture', file: 'sheet.png', width: 20, height: 10, x: 0, y: 0 },
      'img/atlas/2': { type: 'picture', file: 'sheet.png', width: 8, height: 8, x: 20, y: 0 },
      'table/row': { type: 'bytes', file: 'row.bin' },
      'table/lost': { type: 'bytes', file: 'lost.bin' },
      'spine/puppet': { type: 'skeleton', file: 'puppet.json' },
    },
    new Map([['prefab/Sample', async () => ({ default: prefab(null, () => <Box width={30} height={7} />) })]]),
  )
})
afterEach(() => {
  assetFiles.read = read
  warn.mockRestore()
})

const load = <T extends Asset>(path: string, type: abstract new (...args: never[]) => T) =>
  new Promise<T>((resolve, reject) => {
    // True just while bundle.load is running. A callback that comes then rejects the promise, and
    // the resolve after it has no effect, since a promise settles once.
    let within = true
    bundle.load(path, type, (error, asset) => {
      if (within) reject(new Error('answered within the call'))
      if (error) reject(error)
      else resolve(asset)
    })
    within = false
  })

test('loads by path and type, shares one load, answers later even when the asset is there', async () => {
  expect(bundle.get('table/row', BytesAsset)).toBeNull()
  const [a, b] = await Promise.all([load('table/row', BytesAsset), load('table/row', BytesAsset)])
  expect(a).toBe(b)
  expect(await load('table/row', BytesAsset)).toBe(a)
  // Three loads, two at the same time and one later, cost a single read.
  expect(reads).toEqual(['res/row.bin'])
  expect(bundle.get('table/row', BytesAsset)).toBe(a)
  expect((await load('prefab/Sample', Prefab)).size()).toEqual({ width: 30, height: 7 })
  expect(bundle.has('prefab/Sample', Prefab)).toBe(true)
  expect(bundle.has('prefab/Sample', SpriteFrame)).toBe(false)
  expect(bundle.info('img/atlas/2', SpriteFrame)).toEqual({ uuid: 'res/img/atlas/2', path: 'img/atlas/2' })
})

test('an asset lives until its last reference is given back, and so do the pictures it is made of', async () => {
  // The bundle lists no 'img/atlas' of its own: the atlas is made of the pictures below that path,
  // and its frames are named by the last part, '1' and '2'.
  const atlas = (await load('img/atlas', Atlas)).addRef()
  const puppet = (await load('spine/puppet', SkeletonAsset)).addRef()
  const frame = atlas.frames.get('1')!
  expect(puppet.pictures.get('img/atlas/1')).toBe(frame)
  expect(frame.source).toBe(atlas.frames.get('2')!.source)
  atlas.decRef()
  // The puppet still holds frame 1, so that one outlives the atlas. Frame 2 had no other holder
  // and is gone from the bundle.
  expect([atlas.isValid, frame.isValid, bundle.get('img/atlas/2', SpriteFrame)]).toEqual([false, true, null])
  puppet.decRef()
  // With the last frame released, the sheet that both frames were cut from has no users left.
  expect([frame.isValid, frame.source.users]).toEqual([false, 0])
  expect(await load('img/atlas', Atlas)).not.toBe(atlas)
})

test('a receiver of a shared load gets a living asset although an earlier one released it', async () => {
  // This receiver is answered first and drops the count back to zero at once, which ends the asset
  // before the second receiver of the same load gets its turn.
  bundle.load('table/row', BytesAsset, (_, asset) => asset!.addRef().decRef())
  expect((await load('table/row', BytesAsset)).isValid).toBe(true)
})

test('what is missing: a neutral picture or an error, and one line for each path', async () => {
  expect((await load('img/none', SpriteFrame)).width).toBeGreaterThan(0)
  await load('img/none', SpriteFrame)
  await expect(load('music/none', AudioClip)).rejects.toThrow()
  await expect(load('table/lost', BytesAsset)).rejects.toThrow()
  await expect(load('table/lost', BytesAsset)).rejects.toThrow()
  await expect(load('prefab/none', Prefab)).rejects.toThrow()
  // The second word of a warning is the path. 'img/none' and 'table/lost' were asked for twice but
  // are named once.
  expect(warn.mock.calls.map(c => String(c[0]).split(' ')[1])).toEqual([
    'res/img/none',
    'res/music/none',
    'res/table/lost',
    'res/prefab/none',
  ])
  const all = await new Promise<Asset[] | null>(resolve =>
    bundle.loadDir('img', SpriteFrame, (_, found) => resolve(found)),
  )
  expect(all!.map(a => a.path)).toEqual(['img/atlas/1', 'img/atlas/2'])
})

test('a bundle without written content opens; one that cannot be fetched fails and is tried again', async () => {
  const open = (name: string) => new Promise(resolve => bundles.load(name, (error, b) => resolve(error ?? b)))
  // A failed fetch must not be remembered: the same name opens on the second try, where the
  // missing file counts as a bundle without content.
  assetFiles.read = () => Promise.reject(new Error('offline'))
  expect(await open('sample')).toBeInstanceOf(Error)
  assetFiles.read = () => Promise.reject(new MissingFile('none'))
  expect(await open('sample')).toBeInstanceOf(Bundle)
  expect(bundles.get('sample')?.name).toBe('sample')
})

test('what failed on the way is tried again; of a layout the game hears, as its page would not fetch it again', async () => {
  // Only the first opening of a picture fails. The puppet then comes with the neutral picture, 100
  // wide, instead of the 20 wide one from the table.
  const open = vi.spyOn(pictures, 'open').mockRejectedValueOnce(new Error('offline'))
  const puppet = (await load('spine/puppet', SkeletonAsset)).addRef()
  expect(puppet.pictures.get('img/atlas/1')!.width).toBe(100)
  // The incomplete puppet is still held, yet it is not handed out again: this load makes a new one
  // with the real picture.
  const whole = (await load('spine/puppet', SkeletonAsset)).addRef()
  expect(whole.pictures.get('img/atlas/1')!.width).toBe(20)
  puppet.decRef()
  // Releasing the older puppet must not remove the newer one that is now kept under the same path.
  expect(bundle.get('spine/puppet', SkeletonAsset)).toBe(whole)
  open.mockRestore()

  const lost = vi.spyOn(Bundle, 'layoutLost').mockImplementation(() => {})
  const offline = () => Promise.reject(new Error('offline'))
  bundle = new Bundle('res', {}, new Map([['prefab/Sample', offline]]))
  // A preload is only a preparation, so its failure is not reported. The load that needs the
  // layout does report it.
  await new Promise<void>(done => bundle.preload(['prefab/Sample'], () => done()))
  expect(lost).not.toHaveBeenCalled()
  await expect(load('prefab/Sample', Prefab)).rejects.toThrow('offline')
  await expect.poll(() => lost.mock.calls).toEqual([['prefab/Sample']])

  // The first call fails and the second delivers, so a single load gets over one failure by
  // itself.
  const once = vi.fn(() => Promise.resolve({ default: prefab(null, () => <Box />) })).mockImplementationOnce(offline)
  bundle = new Bundle('res', {}, new Map([['prefab/Sample', once]]))
  expect(await load('prefab/Sample', Prefab)).toBeInstanceOf(Prefab)
  lost.mockRestore()
})
