import type { Game } from './Game'

/** What the host settles before the game starts. Each address is whole, its path included. */
export interface PlatformConfig {
  /** False in a release. */
  debug: boolean
  /** 1: account platform, 2: developer login. */
  loginType: 1 | 2
  lang: string
  loginUrl: string
  srvListUrl: string
  gameSrvUrl: string
  announceUrl: string
  errorReportUrl: string
  /** "json/" and the id of a replay are appended. */
  httpVideoUrl: string
  /** The outside service that knows the publishing texts, and what a developer login tells it. */
  qualification?: { url: string; gameID: string; channelID: string }
  /** What the developer login form holds at first. */
  devLogin?: { username?: string; password?: string; gameId?: string; channelCode?: string }
}

declare global {
  var kvcfg: PlatformConfig
  /** The launcher's way to the facade. */
  var kvgm_Game: typeof Game | undefined
}
