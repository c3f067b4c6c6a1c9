import { cpSync } from 'node:fs'
import { defineConfig } from 'vitest/config'

/** The written content goes with the page as it is: it is fetched at run time, by path. */
const content = {
  name: 'content',
  apply: 'build' as const,
  closeBundle: () => cpSync('generated', 'dist/generated', { recursive: true }),
}

export default defineConfig({
  base: './',
  plugins: [content],
  server: { watch: { ignored: ['**/generated/**', '**/.saves/**', '**/dist/**'] } },
  optimizeDeps: { include: ['pixi.js', 'howler', 'fflate', 'js-md5'] },
  build: { chunkSizeWarningLimit: 2000 },
  test: {
    // The client logs every message and slow table; only a failed test's log is worth reading.
    silent: 'passed-only',
    include: ['tests/**/*.test.{ts,tsx}'],
  },
})
