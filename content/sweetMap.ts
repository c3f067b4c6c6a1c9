import type { PlaceName } from './looks'

/** Where a scent leads, who stands there, and who is in the way. */
export interface SweetChapter {
  place: PlaceName
  host: number
  pests: number[]
  /** The server's open day from which it can be reached. */
  day: number
  /** Of the first enemies. */
  level: number
}

export const sweetChapters: SweetChapter[] = [
  { place: 'teahill', host: 10400, pests: [90100, 90400], day: 1, level: 10 },
  { place: 'dough', host: 40070, pests: [90400, 90200], day: 1, level: 18 },
  { place: 'bamboo', host: 30400, pests: [90200, 90500], day: 1, level: 27 },
  { place: 'chili', host: 20200, pests: [90500, 90100], day: 2, level: 37 },
  { place: 'pudding', host: 50200, pests: [90300, 90400], day: 3, level: 52 },
  { place: 'soy', host: 50500, pests: [90500, 90300], day: 5, level: 76 },
  { place: 'ice', host: 50100, pests: [90200, 90100], day: 7, level: 200 },
  { place: 'ember', host: 20400, pests: [90300, 90500], day: 10, level: 310 },
]
