import { startBrowser } from '#engine/browser'

await startBrowser()
