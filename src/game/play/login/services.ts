import type { GameSrv, LoginAccount, LoginRole } from '#game/base/data/login/LoginData'
import { Game } from '#game/Game'
import type { ServerRecord } from './messages'

/** How the operator's services answer; code 0 is success. */
export interface Answer<T> {
  code: number
  message: string
  data: T
}

export interface AccountAnswer {
  token: string
  account: LoginAccount
  roles: LoginRole[]
  recommendSrv: ServerRecord
}

export interface Announcement {
  /** 0: temporary, 1 to 3: the tabs of the announcements window; number or text. */
  type: number | string
  title: string
  /** Rich text. */
  content: string
}

/** What the outside qualification service knows of the game's publishing. */
export interface Qualification {
  /** 200 is success. */
  code: number
  data: { service_url: string; privary_url: string; qualification: Record<string, string> }
}

/** Whatever is no answer of such a service counts as a failure, like none at all. */
function ask<T extends { code: number; data?: unknown }>(
  url: string,
  data: object,
  done: (answer: T) => void,
  fail: () => void = () => {},
): void {
  const success = (answer: T) =>
    answer.code === undefined || (answer.code === 0 && !answer.data) ? fail() : done(answer)
  Game.net.httpRequest<T>({ url, data, success, fail })
}

export const accountLogin = (query: object, done: (answer: Answer<AccountAnswer>) => void, fail: () => void) =>
  ask(kvcfg.loginUrl, query, done, fail)

export const connectTarget = (
  srvId: number,
  roleId: string | undefined,
  done: (answer: Answer<GameSrv>) => void,
  fail: () => void,
) => ask(kvcfg.gameSrvUrl, roleId === undefined ? { srvId } : { srvId, roleId }, done, fail)

export const serverList = (done: (answer: Answer<ServerRecord[]>) => void, fail: () => void) =>
  ask(kvcfg.srvListUrl, { gameId: Game.data.login.gameId }, done, fail)

export const announcements = (
  gameId: string | undefined,
  done: (answer: Answer<Announcement[]>) => void,
  fail?: () => void,
) => ask(kvcfg.announceUrl, { gameId }, done, fail)

export function qualification(
  query: { gameID: string; channelID: string },
  done: (answer: Qualification) => void,
): void {
  const service = kvcfg.qualification
  if (service) ask(service.url, query, done, () => console.log('qualification: no answer'))
}
