import { encodeFile } from '../../content/write-tables'
import { TplModule } from '../../src/game/base/tpl/TplModule'

const tableCount = 332
const rowCount = 50_000
const columnCount = 12

/**
 * Milliseconds to read a full-sized world, to find the rows of all its tables and to decode one row of each.
 * The median of some runs: a busy machine disturbs single ones.
 */
export function benchTables(): number {
  const file = encodeFile(Array.from({ length: tableCount }, (_, t) => [`表.${t}`, { rows: rows(t) }]))
  const { log, warn } = console
  console.log = console.warn = () => {}
  try {
    const times = Array.from({ length: 9 }, () => readAll(file))
    return times.sort((a, b) => a - b)[4]
  } finally {
    Object.assign(console, { log, warn })
  }
}

function readAll(file: Uint8Array): number {
  const start = performance.now()
  const tables = new TplModule()
  tables.parse(file)
  for (let t = 0; t < tableCount; t++) tables.getInfo(`表.${t}`, 1)
  return performance.now() - start
}

/** A few tables are large and most are small, as in a real world. */
function rows(table: number) {
  const share = 2 / (tableCount * (tableCount + 1))
  const count = Math.ceil(rowCount * share * (table + 1))
  return Array.from({ length: count }, (_, r) => {
    const row: Record<string, string | number> = { id: r + 1, name: 1_000_000 + r, desc: `第${r}关的说明文字` }
    for (let c = 3; c < columnCount; c++) row[`column${c}`] = c % 3 ? r * c : `0:${c}:${r}#3:100${c}:${r}`
    return row
  })
}
