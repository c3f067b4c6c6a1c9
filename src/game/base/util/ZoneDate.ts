import { clock } from '#engine'

const HOUR = 3600000

/**
 * A date whose `Zone` fields are those that a wall clock in the server's time zone shows, whatever the device is set to.
 * Each zone argument is an offset from UTC in hours, as decimal text.
 */
export class ZoneDate extends Date {
  /** The start reply replaces it before anything asks for a date. */
  static serverZoneStr = '8'

  constructor(time: number = clock.date()) {
    super(time)
  }

  /** A date whose UTC fields are the wall clock of the zone. */
  getTempDate(zone?: string): Date {
    return new Date(this.getTime() + offset(zone))
  }

  setRealTime(shifted: Date, zone?: string): void {
    this.setTime(shifted.getTime() - offset(zone))
  }

  setZoneFullYear(year: number, month: number, day: number, zone?: string): void {
    this.change(zone, date => date.setUTCFullYear(year, month, day))
  }

  setZoneMonth(month: number, zone?: string): void {
    this.change(zone, date => date.setUTCMonth(month))
  }

  setZoneDate(day: number, zone?: string): void {
    this.change(zone, date => date.setUTCDate(day))
  }

  setZoneHours(h: number, m = 0, s = 0, ms = 0, zone?: string): void {
    this.change(zone, date => date.setUTCHours(h, m, s, ms))
  }

  setZoneMinutes(minutes: number, zone?: string): void {
    this.change(zone, date => date.setUTCMinutes(minutes))
  }

  setZoneSeconds(seconds: number, zone?: string): void {
    this.change(zone, date => date.setUTCSeconds(seconds))
  }

  setZoneMilliseconds(ms: number, zone?: string): void {
    this.change(zone, date => date.setUTCMilliseconds(ms))
  }

  getZoneFullYear(zone?: string): number {
    return this.getTempDate(zone).getUTCFullYear()
  }

  /** 0 to 11. */
  getZoneMonth(zone?: string): number {
    return this.getTempDate(zone).getUTCMonth()
  }

  getZoneDate(zone?: string): number {
    return this.getTempDate(zone).getUTCDate()
  }

  /** 1 is Monday, 7 is Sunday. */
  getZoneDay(zone?: string): number {
    return this.getTempDate(zone).getUTCDay() || 7
  }

  getZoneHours(zone?: string): number {
    return this.getTempDate(zone).getUTCHours()
  }

  getZoneMinutes(zone?: string): number {
    return this.getTempDate(zone).getUTCMinutes()
  }

  getZoneSeconds(zone?: string): number {
    return this.getTempDate(zone).getUTCSeconds()
  }

  getZoneMilliseconds(zone?: string): number {
    return this.getTempDate(zone).getUTCMilliseconds()
  }

  private change(zone: string | undefined, set: (date: Date) => void): void {
    const date = this.getTempDate(zone)
    set(date)
    this.setRealTime(date, zone)
  }
}

function offset(zone?: string): number {
  return Number.parseFloat(zone || ZoneDate.serverZoneStr) * HOUR
}

/** Midnight, in the server's time zone, of the day that holds `time`. */
export function zoneMidnight(time: number): number {
  const date = new ZoneDate(time)
  date.setZoneHours(0, 0, 0, 0)
  return date.getTime()
}
