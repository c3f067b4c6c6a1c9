import { clock } from '#engine'
import { nextRefresh } from '#game/base/rules/refresh'
import { Game } from '#game/Game'

/** The server's time, or the device's before the server has told its own. */
export const serverNow = () => Game.data?.server.nowTime || clock.date()

/** The next refresh after the base; without one, after now by the server's clock. */
export const getRefreshTimeStamp = (rule: string, baseMs?: number): number => nextRefresh(rule, baseMs || serverNow())
