import { createHash } from 'node:crypto'
import { cpSync, readFileSync } from 'node:fs'
import { defineConfig } from 'vitest/config'

const packages = readFileSync('package.json', 'utf8')
const { dependencies } = JSON.parse(packages) as { dependencies: Record<string, string> }
const forNode = ['tsx', 'ws']
const bundled = [...Object.keys(dependencies).filter(name => !forNode.includes(name)), 'pixi.js/filters']

/** This folder as a pattern: its path may hold any character. */
const folder = process
  .cwd()
  .replaceAll('\\', '/')
  .replace(/[^\w/:.-]/gu, '\\$&')

/** The written content goes with the page as it is: it is fetched at run time, by path. */
const content = {
  name: 'content',
  apply: 'build' as const,
  closeBundle: () => cpSync('generated', 'dist/generated', { recursive: true }),
}

export default defineConfig({
  base: './',
  plugins: [content],
  server: {
    watch: { ignored: ['**/generated/**', '**/.saves/**', '**/dist/**'] },
    // Accounts, history and settings stand in files and folders that begin with a dot.
    fs: { deny: [`${folder}/.*`, `${folder}/.*/**`, '**/.git/**', '.env', '.env.*', '*.{crt,pem}'] },
  },
  // Several servers may run side by side. They share prepared packages that none of them ever changes.
  cacheDir: `node_modules/.vite/${createHash('md5').update(packages).digest('hex').slice(0, 8)}`,
  optimizeDeps: { noDiscovery: true, include: bundled },
  build: {
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            { name: 'engine', test: /src.engine.index|node_modules/, tags: ['$initial'], priority: 3 },
            { name: 'game', test: /src.game.modules\.ts/, priority: 2 },
          ],
        },
      },
    },
  },
  test: {
    include: ['tests/**/*.test.{ts,tsx}'],
    pool: 'threads',
    isolate: false,
    globalSetup: 'tests/content-ready.ts',
    setupFiles: 'tests/setup.ts',
    silent: 'passed-only',
    // The first window of a file also waits for its modules, which takes long on a busy machine.
    testTimeout: 120000,
    hookTimeout: 120000,
    expect: { poll: { timeout: 30000 } },
  },
})
