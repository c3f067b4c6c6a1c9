import { clock } from '#engine'
import * as rule from '#game/base/rules/refresh'
import { ZoneDate } from '../ZoneDate'
import { LangTool } from './LangTool'
import { getRefreshTimeStamp, serverNow } from './refreshRule'

const ONEDAYSECONDS = 86400
const ONEHOURSECONDS = 3600

/** Countdown tokens, the largest first: a token that is absent leaves its share to the next. */
const countdownTokens: readonly [string, number][] = [
  ['[YY]', 365 * ONEDAYSECONDS],
  ['[MM]', 30 * ONEDAYSECONDS],
  ['[M]', 30 * ONEDAYSECONDS],
  ['[DD]', ONEDAYSECONDS],
  ['[D]', ONEDAYSECONDS],
  ['[hh]', ONEHOURSECONDS],
  ['[h]', ONEHOURSECONDS],
  ['[mm]', 60],
  ['[m]', 60],
  ['[ss]', 1],
  ['[s]', 1],
]

/** Time texts and rules. Instants are milliseconds since the epoch; `stampMs` comes from the server. */
export class TimeTool {
  static readonly ONEDAYMILLISECONDS = 86400000
  static readonly ONEDAYSECONDS = ONEDAYSECONDS
  static readonly ONEHOURMILLISECONDS = 3600000
  static readonly ONEHOURSECONDS = ONEHOURSECONDS
  static readonly TIMETYPE_HOUR = rule.TIMETYPE_HOUR
  static readonly TIMETYPE_DAY = rule.TIMETYPE_DAY
  static readonly TIMETYPE_WEEK = rule.TIMETYPE_WEEK
  static readonly TIMETYPE_MONTH = rule.TIMETYPE_MONTH

  static getRefreshTimeStamp = getRefreshTimeStamp
  static getNextTimeByStartTime = rule.getNextTimeByStartTime

  /** A duration; each token of the format takes the whole units that the larger ones left. */
  static getCdTimeStrBySec(seconds: number, format = '[hh]:[mm]:[ss]'): string {
    let rest = Math.max(0, seconds)
    for (const [token, unit] of countdownTokens) {
      if (!format.includes(token)) continue
      const count = Math.floor(rest / unit)
      rest %= unit
      format = fill(format, token, count)
    }
    return format
  }

  static getCdTimeStrByMs(ms: number, format?: string): string {
    return TimeTool.getCdTimeStrBySec(Math.floor(ms / 1000), format)
  }

  /** A date and time, as the device's calendar shows it. */
  static getTimeStmapStr(ms: number, format = '[YY]-[MM]-[DD] [hh]:[mm]:[ss]'): string {
    const date = new Date(ms)
    const fields = {
      M: date.getMonth() + 1,
      D: date.getDate(),
      h: date.getHours(),
      m: date.getMinutes(),
      s: date.getSeconds(),
    }
    format = format.replace('[YY]', `${date.getFullYear()}`)
    for (const [letter, value] of Object.entries(fields))
      format = fill(fill(format, `[${letter}${letter}]`, value), `[${letter}]`, value)
    return format
  }

  static getTimeNumStr(n: number): string {
    return n < 10 ? `0${n}` : `${n}`
  }

  /** How long ago, by the server's clock. */
  static getPassTimeDesc(stampMs: number): string {
    const seconds = (serverNow() - stampMs) / 1000
    return spanText(seconds, '刚刚', '{s0}分钟前', '{s0}小时前', '{s0}天前')
  }

  static getDistanceStr(spanMs: number): string {
    return spanText(spanMs / 1000, '小于一分钟', '{s0}分钟', '{s0}小时', '{s0}天')
  }

  static getDistanceTime(_startMs: number, spanMs: number): string {
    return TimeTool.getDistanceStr(spanMs)
  }

  /** Midnight of the server's zone ends the day. */
  static getTodayTimeLeft(): number {
    const now = new ZoneDate()
    const hours = (23 - now.getZoneHours()) * TimeTool.ONEHOURMILLISECONDS
    const rest = (59 - now.getZoneMinutes()) * 60000 + (59 - now.getZoneSeconds()) * 1000
    return hours + rest + 1000 - now.getZoneMilliseconds()
  }

  /** The instant of a wall time "Y-M-D h:m:s" in the server's zone. */
  static getServerTimeStampByStr(text: string): number {
    const [year, month, day, h, m, s] = text.split(/[- :]/).map(part => Number.parseInt(part, 10))
    const date = new ZoneDate()
    date.setZoneFullYear(year!, month! - 1, day!)
    date.setZoneHours(h!, m!, s!)
    return date.getTime()
  }

  static isToday(stampMs: number): boolean {
    return dayOf(stampMs) === dayOf(clock.date())
  }

  static isBeforeToday(stampMs: number): boolean {
    return dayOf(stampMs) < dayOf(clock.date())
  }
}

/** The first such token only; a doubled letter pads to two digits. */
function fill(format: string, token: string, value: number): string {
  return format.replace(token, token.length === 4 ? TimeTool.getTimeNumStr(value) : `${value}`)
}

function spanText(seconds: number, short: string, minutes: string, hours: string, days: string): string {
  if (seconds < 120) return short
  if (seconds < ONEHOURSECONDS) return LangTool.getStr(minutes, [Math.floor(seconds / 60)])
  if (seconds < ONEDAYSECONDS) return LangTool.getStr(hours, [Math.floor(seconds / ONEHOURSECONDS)])
  return LangTool.getStr(days, [Math.floor(seconds / ONEDAYSECONDS)])
}

/** Midnight of the day in the device's zone, which names the day. */
function dayOf(ms: number): number {
  return new Date(ms).setHours(0, 0, 0, 0)
}
