import { vi } from 'vitest'

// Test files share their process, which saves fetching a thousand modules for each. Every file gets fresh ones all the same.
vi.resetModules()
vi.restoreAllMocks()
vi.unstubAllGlobals()
vi.useRealTimers()
