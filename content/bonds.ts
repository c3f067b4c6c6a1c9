import type { PlaceName } from './looks'

export interface Bond {
  name: string
  /** By protoId, in the order in which they stand. */
  members: number[]
  /** Attribute types and values, granted once for each member. */
  bonus: Record<number, number>
  place: PlaceName
}

const bond = (name: string, place: PlaceName, members: number[], bonus: Record<number, number>): Bond => ({
  name,
  members,
  bonus,
  place,
})

/** Who has a story together; each that the player brings in makes everybody a little stronger. */
export const bonds: Bond[] = [
  bond('天亮就开摊', 'kitchen', [40070, 50200, 40200], { 1: 6, 2: 60 }),
  bond('消夏三人组', 'lake', [10100, 30500, 60400], { 2: 90 }),
  bond('夜市最后一盏灯', 'night', [20300, 60100, 20500], { 1: 10 }),
  bond('江湖救急', 'dough', [40400, 20100, 40300], { 2: 60, 3: 3 }),
  bond('睡不着的理由', 'larder', [60200, 10400, 50400], { 1: 8, 3: 2 }),
  bond('团圆饭的主桌', 'lantern', [50100, 60500, 40400, 50500], { 1: 8, 2: 80 }),
]
