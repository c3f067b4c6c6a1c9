import { unzlibSync, zlibSync } from 'fflate'

export const ZlibTool = {
  uncompress: (bytes: Uint8Array): Uint8Array => unzlibSync(bytes),
  compress: (bytes: Uint8Array): Uint8Array => zlibSync(bytes),
}
