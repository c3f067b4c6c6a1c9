import { download } from '../net/patience'

/** Thrown for a file that is not there, as against one that could not be fetched. */
export class MissingFile extends Error {}

const inBrowser = typeof document !== 'undefined'

async function fetchFile(path: string): Promise<Uint8Array> {
  const { status, body } = await download(assetFiles.address(path))
  // A page server may answer the page itself for an unknown address.
  if (status === 404 || body.type.startsWith('text/html')) throw new MissingFile(`no file '${path}'`)
  if (status !== 200) throw new Error(`'${path}': status ${status}`)
  return new Uint8Array(await body.arrayBuffer())
}

async function readDisk(path: string): Promise<Uint8Array> {
  // Named at run time: the browser build must not look for it.
  const name = 'node:fs'
  const fs = (await import(/* @vite-ignore */ name)) as typeof import('node:fs')
  const file = assetFiles.base + path
  if (!fs.existsSync(file)) throw new MissingFile(`no file '${path}'`)
  return new Uint8Array(fs.readFileSync(file))
}

/** Where the written content lies: a folder per bundle. Fetched in the browser, read from disk in Node.js. */
export const assetFiles = {
  base: 'generated/',
  address: (path: string): string => assetFiles.base + path.split('/').map(encodeURIComponent).join('/'),
  read: inBrowser ? fetchFile : readDisk,
}

export async function readJson<T>(path: string): Promise<T> {
  return JSON.parse(new TextDecoder().decode(await assetFiles.read(path))) as T
}
