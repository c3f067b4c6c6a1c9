import type { Announcement } from './services'

/** The one that has a window of its own. */
export const isTemporary = ({ type }: Announcement): boolean => String(type) === '0'

/** By type; of several of one type the last one counts. */
export type AnnouncementMap = Map<string, Announcement>

export const announcementMap = (list: readonly Announcement[]): AnnouncementMap =>
  new Map(list.filter(entry => !isTemporary(entry)).map(entry => [String(entry.type), entry]))
