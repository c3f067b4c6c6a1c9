import type { Feature } from './feature'

/** What `features/index.ts` lists. Apart from it, so that a feature can reach all others without loading them first. */
export const features: Feature[] = []
