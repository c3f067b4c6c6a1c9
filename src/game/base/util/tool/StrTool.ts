const numerals = ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九', '十']

/** From which count on a unit serves, and how much one of it is. */
const units = [
  [1e13, 1e12, 'T'],
  [1e10, 1e9, 'B'],
  [1e7, 1e6, 'M'],
  [1e5, 1e3, 'K'],
] as const

export const StrTool = {
  /** 12345678 becomes "12M"; at least two digits stay. */
  num2Str(n: number): string {
    const unit = units.find(([from]) => n >= from)
    return unit ? `${Math.floor(n / unit[1])}${unit[2]}` : String(n)
  },

  /** A count below 100 in Chinese, when the build speaks Chinese. */
  getChineseNum(n: number): string {
    if (kvcfg.lang !== 'cn' || n >= 100) return String(n)
    if (n <= 10) return numerals[n] ?? ''
    const ones = n % 10
    const tens = (n - ones) / 10
    return (tens > 1 ? numerals[tens] : '') + numerals[10] + (ones > 0 ? numerals[ones] : '')
  },

  /** "1:2#3:4" becomes [["1", "2"], ["3", "4"]]. */
  parseStringArr(text: string | null | undefined): string[][] {
    return text ? text.split('#').map(piece => piece.split(':')) : []
  },
}
