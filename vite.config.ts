import { createHash } from 'node:crypto'
import { cpSync, readFileSync } from 'node:fs'
import type { ResolveModulePreloadDependenciesFn } from 'vite'
import { defineConfig } from 'vitest/config'
import { BaseSequencer } from 'vitest/node'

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
  writeBundle: ({ dir }: { dir?: string }) => cpSync('generated', `${dir}/generated`, { recursive: true }),
}

/** The code of the windows before the city: one file, fetched together with the game's. */
const beginning =
  /assets.(resources|res.(kit|login|prefab.(preload|login.(Login|DevLogin)|notice.(MsgBox|Toast)|city.InitDataMask)\b))/

/** What the login form needs beside scripts, in this order: the launcher's small pictures, then the game's files. */
const firstFiles = [
  'resources/img/dusk.webp',
  'resources/img/jdt.webp',
  'resources/img/jdtd.webp',
  'resources/spine/ui.json',
  'resources/img/steam.webp',
  'resources/img/bowl.webp',
  'res/template/lang_cn.bin',
  'res/template/templates.bin',
  'res/font/NotoSansCJKsc-Medium.first.otf',
  'res/font/NotoSerifCJKsc-Bold.first.otf',
  'res/img/base/atlas_first.webp',
  'res/img/kit/atlas_first.webp',
  'res/img/login/street.webp',
  'res/img/login/atlas.webp',
].map(file => `generated/${file}`)

/**
 * Lets the network work while the engine starts. All at once would keep the engine waiting, and one thing after the other
 * would leave the network idle in between.
 */
const ahead = {
  name: 'ahead',
  apply: 'build' as const,
  transformIndexHtml: {
    order: 'post' as const,
    handler: (
      _html: string,
      { bundle = {} }: { bundle?: Record<string, { name?: string; facadeModuleId?: string }> },
    ) => {
      const isFirst = ({ name = '', facadeModuleId: module }: { name?: string; facadeModuleId?: string }) =>
        ['game', 'beginning'].includes(name) || (module && (beginning.test(module) || /src.game.modules/.test(module)))
      const scripts = Object.keys(bundle).filter(file => isFirst(bundle[file]!))
      const links = [
        ...scripts.map(href => ({ rel: 'modulepreload', href })),
        ...firstFiles.map(href => ({ rel: 'preload', as: href.includes('/font/') ? 'font' : 'fetch', href })),
      ]
      const children = `document.querySelector('link[href*="/engine-"]').onload = () => {
  for (const link of ${JSON.stringify(links)})
    document.head.append(Object.assign(document.createElement('link'), link, { crossOrigin: '' }))
}`
      return [{ tag: 'script', children, injectTo: 'head' as const }]
    },
  },
}

/**
 * What a window loads beside its own file, so that both come at once. The first scripts are there by then, and a list
 * of hundreds of windows goes with them: it stays short.
 */
const besides: ResolveModulePreloadDependenciesFn = (file, needed, { hostType }) =>
  hostType === 'html'
    ? needed
    : needed.filter(name => name !== file && !/^assets.(engine|game|beginning|index|rolldown)\b/.test(name))

type TestFiles = Parameters<BaseSequencer['sort']>[0]

/** Whole lives take minutes and are short files, which would come last: they begin while all others are tested. */
class LivesFirst extends BaseSequencer {
  override async sort(files: TestFiles): Promise<TestFiles> {
    const sorted = await super.sort(files)
    const isLife = ({ moduleId }: TestFiles[number]) => moduleId.includes('/growth/')
    return [...sorted.filter(isLife), ...sorted.filter(file => !isLife(file))]
  }
}

export default defineConfig({
  base: './',
  plugins: [content, ahead],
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
    modulePreload: { resolveDependencies: besides },
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            { name: 'engine', test: /src.engine.index|node_modules/, tags: ['$initial'], priority: 3 },
            { name: 'game', test: /src.game.modules\.ts/, priority: 2 },
            { name: 'beginning', test: beginning, priority: 1 },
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
    sequence: { sequencer: LivesFirst },
    silent: 'passed-only',
    // The first window of a file also waits for its modules, which takes long on a busy machine.
    testTimeout: 120000,
    hookTimeout: 120000,
    expect: { poll: { timeout: 30000 } },
  },
})
