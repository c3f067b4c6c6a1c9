/*
 * Tests the Node.js range that the project declares in its lock file against a list of sample
 * versions, then against the ranges of two strict packages.
 */
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
// @ts-expect-error: plain JavaScript, which runs before anything is installed
import { isWithin } from '../tools/versions.mjs'

test('the commands run on the versions of Node.js that every package runs on', () => {
  const { packages } = JSON.parse(readFileSync('package-lock.json', 'utf8')) as {
    packages: Record<string, { engines?: { node?: string } }>
  }
  // The lock file keeps the project itself under the empty key. A package without an engines entry
  // would throw here.
  const rangeOf = (name: string) => packages[name]!.engines!.node!
  const versions = [
    '18.20.8',
    '20.11.1',
    '20.18.3',
    '20.19.0',
    '21.7.3',
    '22.11.0',
    '22.12.0',
    '23.11.1',
    '24.0.0',
    '26.1.0',
  ]
  const own = versions.filter(version => isWithin(version, rangeOf('')))
  expect(own).toEqual(['20.19.0', '22.12.0', '24.0.0', '26.1.0'])
  const strict = ['node_modules/vite', 'node_modules/vitest']
  // Filtering must drop nothing: a version the project admits but vite or vitest refuses would be
  // missing on the left.
  expect(own.filter(version => strict.every(name => isWithin(version, rangeOf(name))))).toEqual(own)
})
