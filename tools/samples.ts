/** What a window is opened with when nobody says it, by its path as in "bag/PropTip". */
export type Samples = Record<string, () => unknown>

/** Each feature's own, `tests/<feature>/samples.ts`: for the test that opens every window, and for pictures. */
const files = import.meta.glob<Samples>('/tests/*/samples.ts', { eager: true, import: 'default' })
const samples: Samples = Object.assign({}, ...Object.values(files))

export const sampleFor = (prefab: string): unknown => samples[prefab]?.() ?? null
