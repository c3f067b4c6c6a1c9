/*
 * Turns the flat server list into folders and attaches the player's roles to the servers on the
 * way. The same server object can stand in several folders.
 */
import type { LoginRole } from '#game/base/data/login/LoginData'
import type { ServerRecord } from './messages'

const HIDDEN = 0

export interface Folder {
  name: string
  srvList: ServerRecord[]
}

/** Sorts the servers into the recommended ones, those with the player's roles, and the operator's own folders. */
export function foldersOf(servers: readonly ServerRecord[], roles: readonly LoginRole[]): Folder[] {
  const recommended: Folder = { name: '推荐', srvList: [] }
  const played: Folder = { name: '已有角色', srvList: [] }
  const own = new Map<string, Folder>()
  for (const srv of servers) {
    if (srv.status === HIDDEN) continue
    const mine = roles.filter(role => role.srvId === srv.id)
    if (mine.length) {
      srv.roles = mine.map(role => ({ role, srv }))
      played.srvList.push(srv)
    }
    if (srv.recommend) recommended.srvList.push(srv)
    const name = srv.folder ?? ''
    const folder = own.get(name) ?? { name, srvList: [] }
    folder.srvList.push(srv)
    own.set(name, folder)
  }
  // The recommended folder must stay first, since SrvListView selects index 0. The first two are
  // returned even when empty; the others keep the order in which their names first appeared.
  return [recommended, played, ...own.values()]
}
