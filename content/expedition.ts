import type { PlaceName } from './looks'

/** Where food goes that nobody dares to eat. An event leads there, chapter by chapter. */
export interface Expedition {
  name: string
  place: PlaceName
  /** Of the first level's enemies, and how much each further level adds. */
  level: number
  step: number
  /** Those who guard its levels. */
  guards: number[]
  pests: number[]
  /** How many teams the last level needs. */
  teams: number
}

export const expeditions: Expedition[] = [
  {
    name: '香菜沼泽',
    place: 'bamboo',
    level: 12,
    step: 3,
    guards: [30200, 30300, 30500, 10500, 30100],
    pests: [90200, 90400],
    teams: 1,
  },
  {
    name: '榴莲要塞',
    place: 'cane',
    level: 34,
    step: 5,
    guards: [30400, 20300, 20100, 60100, 20400],
    pests: [90100, 90300],
    teams: 1,
  },
  {
    name: '鲱鱼罐头港',
    place: 'soy',
    level: 62,
    step: 7,
    guards: [10300, 10500, 10100, 60300, 10200],
    pests: [90300, 90500],
    teams: 2,
  },
  {
    name: '仰望星空派',
    place: 'night',
    level: 100,
    step: 10,
    guards: [50200, 60500, 60200, 50400, 90600],
    pests: [90500, 90200],
    teams: 3,
  },
]
