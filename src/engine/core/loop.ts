import type { Component } from './component'

/** Enabled components that have not had their first frame yet, in the order in which they were enabled. */
export const toStart = new Set<Component>()
/** Started components with an `update`. */
export const toUpdate = new Set<Component>()
/** Counts that tests and the statistics overlay read. */
export const live = { nodes: 0, assets: 0 }
