import { runScript } from '../tools/run'

/** Tests read the written content: it is brought up to date first. */
export function setup(): void {
  if (!runScript('content/build.ts')) throw new Error('the content could not be written')
}
