/*
 * Installs outdated or missing packages before the tests in `test.ts` run.
 */
import { installAndRun } from './install.mjs'

await installAndRun('test.ts')
