import { unzlibSync, zlibSync } from 'fflate'

/** Most tables fit in here: making room for each takes longer than unpacking it. */
const shared = new Uint8Array(1 << 16)

export const ZlibTool = {
  uncompress(bytes: Uint8Array): Uint8Array {
    const unpacked = unzlibSync(bytes, { out: shared })
    // What fills the room may go on.
    return unpacked.length < shared.length ? unpacked.slice() : unzlibSync(bytes)
  },
  compress: (bytes: Uint8Array): Uint8Array => zlibSync(bytes),
}
