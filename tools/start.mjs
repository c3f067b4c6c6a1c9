import { installAndRun } from './install.mjs'

await installAndRun('start.ts')
