import { host, http, setErrorHook } from '#engine'
import { Game } from '#game/Game'
import { HTTP_TIMEOUT } from './http'

const MAX_LENGTH = 998

/** One report to the operator. Before a game server is chosen there is nobody to report for. */
export function sendErrorReport(tag: string, text: string): void {
  const { login, player } = Game.data ?? {}
  if (!login?.gameSrv) return
  const report = {
    roleId: login.roleId,
    srvId: login.gameSrv.srvId,
    gameId: login.gameId,
    // Left out before the role's data came.
    roleLevel: player.level || undefined,
    errLog: `${tag}||${text}`.slice(0, MAX_LENGTH),
  }
  try {
    http.request(
      {
        method: 'POST',
        url: kvcfg.errorReportUrl,
        headers: { 'Content-type': 'application/json;charset=UTF-8' },
        body: JSON.stringify(report),
        responseType: 'json',
        timeout: HTTP_TIMEOUT,
      },
      {
        error: () => console.log('onerror'),
        timeout: () => console.log('ontimeout'),
        end: () => console.log('onloadend'),
      },
    )
  } catch {
    // A failed report must not make a further one.
  }
}

/** Errors have no fields of their own to write; what can't be written at all is named. */
function asText(args: unknown[]): string {
  try {
    return JSON.stringify(args, (_, value) => (value instanceof Error ? (value.stack ?? value.message) : value))
  } catch {
    return args.map(String).join()
  }
}

/** Reports errors that nobody caught: those of the engine's callbacks, and in a browser those of the page. */
export function installErrorHooks(): void {
  if (!host.isNative && !host.isBrowser) return
  const tag = host.isNative ? 'nativejs报错' : 'webjs报错'
  const earlier = setErrorHook((error, where) => {
    Game.reportError(tag, asText([error, where]))
    earlier(error, where)
  })
  if (!host.isBrowser) return
  const earlierOfPage = globalThis.onerror
  globalThis.onerror = (...args) => {
    Game.reportError(tag, asText(args))
    return earlierOfPage?.apply(globalThis, args)
  }
}
