/** Whether a request holds a record here, as it should. */
export const isRecord = (given: unknown): given is object =>
  typeof given === 'object' && !!given && !Array.isArray(given)

/** The records in a list of a request; whatever else stands there, or in its place, is passed over. */
export const recordsIn = <T extends object>(given: readonly T[] | undefined): T[] =>
  Array.isArray(given) ? (given as T[]).filter(isRecord) : []
