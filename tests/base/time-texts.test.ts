/*
 * Checks clocks, countdown texts, refresh rules and tickers against a time that the tests set by
 * hand. Two calendars are in play: ZoneDate and the server day use the server zone, set to 8
 * before each test, while local() builds stamps in the zone of the device. The expected values
 * hold on a machine in any zone only as long as the two aren't mixed.
 */
import { beforeEach, expect, test } from 'vitest'
import { clock } from '#engine'
import { ServerData } from '#game/base/data/server/ServerData'
import { CDTimer } from '#game/base/util/CDTimer'
import { TimerTool } from '#game/base/util/TimerTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { ZoneDate } from '#game/base/util/ZoneDate'
import { Game } from '#game/Game'

let now = 0
beforeEach(() => {
  clock.now = () => now
  ZoneDate.serverZoneStr = '8'
})
const local = (year: number, month: number, day: number, h = 0, m = 0, s = 0) =>
  new Date(year, month, day, h, m, s).getTime()

test('dates show and set the wall clock of the server zone', () => {
  // 16:00 UTC on Thursday the 1st is midnight on Friday the 2nd in zone 8. In zone -20 it is still
  // Wednesday, 20:00.
  const date = new ZoneDate(Date.UTC(1970, 0, 1, 16))
  expect([date.getZoneHours(), date.getZoneDate(), date.getZoneDay()]).toEqual([0, 2, 5])
  expect([date.getZoneHours('5.5'), date.getZoneMinutes('5.5'), date.getZoneDay('-20')]).toEqual([21, 30, 3])
  date.setZoneHours(0)
  expect(date.getTime()).toBe(Date.UTC(1970, 0, 1, 16))
  date.setZoneMonth(1)
  // February 1970 has 28 days, so its 31st runs over to 3 March in zone 8, which is 2 March, 16:00
  // UTC.
  date.setZoneDate(31)
  expect(date.getTime()).toBe(Date.UTC(1970, 2, 2, 16))
  now = 123
  expect(new ZoneDate().getTime()).toBe(123)
})

// The largest unit in the format takes all that lies above it: 65 seconds are 1分05秒 with minutes,
// but 65 with [ss] alone. Negative spans count as zero.
test.each([
  [3661, undefined, '01:01:01'],
  [360000, undefined, '100:00:00'],
  [65, '[m]分[ss]秒', '1分05秒'],
  [65, '[ss]', '65'],
  [90061, '[D]天[hh]时[mm]分', '1天01时01分'],
  [-3, undefined, '00:00:00'],
])('%d seconds as %s: %s', (seconds, format, text) => {
  expect(TimeTool.getCdTimeStrBySec(seconds, format)).toBe(text)
})

test('spans and dates in words', () => {
  const minute = 60000
  const spans = [119000, 2 * minute, 60 * minute, 28 * 1440 * minute]
  expect(spans.map(ms => TimeTool.getDistanceStr(ms))).toEqual(['小于一分钟', '2分钟', '1小时', '28天'])
  now = 1e12
  expect(spans.map(ms => TimeTool.getPassTimeDesc(now - ms))).toEqual(['刚刚', '2分钟前', '1小时前', '28天前'])
  expect(TimeTool.getTimeStmapStr(local(2024, 2, 5, 7, 8, 9))).toBe('2024-03-05 07:08:09')
  expect(TimeTool.getTimeStmapStr(local(2024, 2, 5, 7, 8, 9), '[M]月[D]日 [h]:[mm]')).toBe('3月5日 7:08')
})

// A rule starts with its unit: 1 for minutes of the hour, 2 for hours of the day, 3 for weekdays,
// 4 for days of the month. A 1 after it means the next of the listed marks, a 2 that many days or
// weeks on from the base. A mark must lie after the base: at 10:30 the list 0,30 gives 11:00.
test.each([
  // From a Wednesday, the 10th, at 10:30.
  ['2:1:5,20', [10, 20, 0]],
  ['2:1:5', [11, 5, 0]],
  ['3:1:1', [15, 0, 0]],
  ['3:1:7', [14, 0, 0]],
  ['1:1:0,40', [10, 10, 40]],
  ['1:1:0,30', [10, 11, 0]],
  ['4:1:15', [15, 0, 0]],
  ['4:1:10', [31 + 10, 0, 0]],
  ['2:2', [12, 10, 30]],
  ['3:2', [24, 10, 30]],
])('refresh rule %s', (rule, [day, hour, minute]) => {
  const base = local(2024, 0, 10, 10, 30)
  expect(new Date(TimeTool.getRefreshTimeStamp(rule, base))).toEqual(new Date(2024, 0, day, hour, minute))
})

test('without a base, refreshes and ages count from the server’s time, not the device’s', () => {
  now = 5000
  const server = new ServerData()
  Object.assign(Game, { data: { server } })
  server.nowTime = 1e12
  now += 1000
  expect(TimeTool.getRefreshTimeStamp('2:2')).toBe(1e12 + 1000 + 2 * TimeTool.ONEDAYMILLISECONDS)
  expect(TimeTool.getPassTimeDesc(1e12 - 120000)).toBe('2分钟前')
  Object.assign(Game, { data: undefined })
})

test('the server day ends at its own midnight, whatever the device shows', () => {
  // This is 23:59:59.999 in zone 8, one millisecond before the day ends.
  now = Date.UTC(2024, 0, 1, 15, 59, 59, 999)
  expect(TimeTool.getTodayTimeLeft()).toBe(1)
  now++
  expect(TimeTool.getTodayTimeLeft()).toBe(86400000)
  expect(TimeTool.getServerTimeStampByStr('2024-02-29 8:05:00')).toBe(Date.UTC(2024, 1, 29, 0, 5))
  now = local(2024, 2, 1, 12)
  const stamps = [local(2024, 1, 29, 23, 59), local(2024, 2, 1), local(2024, 2, 2)]
  expect(stamps.map(TimeTool.isToday)).toEqual([false, true, false])
  expect(stamps.map(TimeTool.isBeforeToday)).toEqual([true, false, false])
})

test('a ticker reports each second once, then its end', () => {
  const run = (cdMs: number, type: number, format: string) => {
    const seen: unknown[] = []
    const report = (...args: unknown[]) => void seen.push(args)
    CDTimer.start(cdMs, seen, report, type, format)
    for (let t = 0; t < 50; t++) {
      now += 100
      TimerTool.update()
    }
    return seen
  }
  now = 1e6
  // Counting down rounds up, so 3.5 s start at 4. Counting up reports the elapsed milliseconds,
  // and the end at 1500 comes as a report of its own with the flag set.
  expect(run(3500, 1, '[s]').map(args => (args as unknown[])[2])).toEqual(['4', '3', '2', '1', '0'])
  const up = run(1500, 2, '') as [number, boolean][]
  expect(up.map(([ms, done]) => [Math.floor(ms / 1000), done])).toEqual([
    [0, false],
    [1, false],
    [1, true],
  ])
})
