/** What a refresh rule counts in. */
export const TIMETYPE_HOUR = 1
export const TIMETYPE_DAY = 2
export const TIMETYPE_WEEK = 3
export const TIMETYPE_MONTH = 4

/**
 * The next refresh after the base. A rule is "type:n", or "type:n:marks" with minutes of the hour, hours of the day,
 * weekdays (1 is Monday) or days of the month, for example "2:1:5,20" for 5 and 20 o'clock. Marks are read on the
 * calendar of the machine.
 */
export function nextRefresh(rule: string, base: number): number {
  const [type, n, marks] = rule.split(':')
  const kind = Number.parseInt(type!, 10)
  const count = Number.parseInt(n!, 10)
  if (marks)
    return Math.min(
      ...marks.split(',').map(mark => getNextTimeByStartTime(base, kind, count, Number.parseInt(mark, 10))),
    )
  if (kind === TIMETYPE_HOUR) return base + count * 3600000
  if (kind === TIMETYPE_DAY) return base + count * 86400000
  if (kind === TIMETYPE_WEEK) return base + count * 604800000
  const date = new Date(base)
  return date.setMonth(date.getMonth() + count)
}

/** The next instant of one mark: n periods ahead once the current period's mark has passed, else one less. */
export function getNextTimeByStartTime(baseMs: number, type: number, n: number, mark: number): number {
  const date = new Date(baseMs)
  const ahead = (current: number) => (current >= mark ? n : n - 1)
  if (type === TIMETYPE_HOUR) {
    date.setTime(baseMs + ahead(date.getMinutes()) * 3600000)
    return date.setMinutes(mark, 0)
  }
  if (type === TIMETYPE_DAY) {
    date.setDate(date.getDate() + ahead(date.getHours()))
    return date.setHours(mark, 0, 0)
  }
  date.setHours(0, 0, 0)
  if (type === TIMETYPE_WEEK) {
    const weekday = date.getDay() || 7
    return date.setDate(date.getDate() + ahead(weekday) * 7 + mark - weekday)
  }
  return date.setMonth(date.getMonth() + ahead(date.getDate()), mark)
}
