/** Checks and tests everything; the last line counts the tests. */
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { findChromium } from './browser'
import { run, runPackage, runScript } from './run'

/** Browser tests draw in Chromium. On Debian the administrator gets it installed, others are told how. */
function prepareChromium(): boolean {
  if (findChromium()) return true
  if (existsSync('/etc/debian_version') && process.getuid?.() === 0) {
    console.log('installing Chromium …')
    run('apt-get', 'update', '-q')
    run('apt-get', 'install', '-qy', '--no-install-recommends', 'chromium')
  }
  if (findChromium()) return true
  console.error('The browser tests need Chromium: install it, or set CHROMIUM to the path of Chromium or Chrome.')
  return false
}

interface Report {
  numPassedTests: number
  numFailedTests: number
  testResults: { status: string; assertionResults: unknown[] }[]
}

const report = join(tmpdir(), `test-report-${process.pid}.json`)
const steps: [string, () => boolean][] = [
  ['content', () => runScript('content/build.ts')],
  ['types', () => runPackage('typescript/bin/tsc', '--noEmit')],
  ['format and lint', () => runPackage('@biomejs/biome/bin/biome', 'check', '.')],
  ['browser', prepareChromium],
  [
    'tests',
    () =>
      runPackage('vitest/vitest.mjs', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`),
  ],
]

const failed = steps.filter(([, step]) => !step()).map(([name]) => name)
if (failed.length) {
  console.error(`\nnot in order: ${failed.join(', ')}`)
  process.exitCode = 1
}
if (existsSync(report)) {
  const { numPassedTests, numFailedTests, testResults } = JSON.parse(readFileSync(report, 'utf8')) as Report
  rmSync(report)
  // A file that could not even be loaded has no tests to count.
  const broken = testResults.filter(file => file.status === 'failed' && !file.assertionResults.length).length
  console.log(`\n${numPassedTests} passed, ${numFailedTests + broken} failed`)
}
