/** Whether a request holds a record here, as it should. */
export const isRecord = (given: unknown): given is object =>
  typeof given === 'object' && !!given && !Array.isArray(given)

/** The records in a list of a request; whatever else stands there, or in its place, is passed over. */
export const recordsIn = <T extends object>(given: readonly T[] | undefined): T[] =>
  Array.isArray(given) ? (given as T[]).filter(isRecord) : []

/** What a request lists, each once; null if some of it isn't sound, and nothing for no list. */
function listIn<T>(given: unknown, isSound: (entry: unknown) => entry is T): T[] | null {
  const list: unknown = given ?? []
  return Array.isArray(list) && list.every(isSound) ? [...new Set(list)] : null
}

const isPlace = (entry: unknown): entry is number => Number.isSafeInteger(entry) && (entry as number) >= 0
const isText = (entry: unknown): entry is string => typeof entry === 'string'
/** Clients take some numbers from the keys of a record. */
const numberOf = (entry: unknown) => (isText(entry) && /^\d+$/.test(entry) ? Number(entry) : entry)

/** Positions, slots, rows and the like: whole numbers, each once; null for anything else. */
export const numbersIn = (given: unknown): number[] | null =>
  listIn(Array.isArray(given) ? given.map(numberOf) : given, isPlace)

/** Uids, each once; null for anything else. */
export const uidsIn = (given: unknown): string[] | null => listIn(given, isText)

/** What a record holds under the key that a request names; what every object has doesn't count. */
export const ownIn = <T>(record: Readonly<Record<string | number, T>>, key: unknown): T | undefined =>
  (isText(key) || isPlace(key)) && Object.hasOwn(record, key) ? record[key] : undefined

/** Letters and digits of any script, and nothing that could be markup or a line of its own: for names. */
export const isWord = (given: string): boolean => /^[\p{L}\p{N}·]+$/u.test(given)
