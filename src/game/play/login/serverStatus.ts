import type { Node } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ServerRecord } from './messages'

const OPEN = 2

/** Lights the lamp of a server, and its tag when it is open and recommended. */
export function showStatus({ status, recommend }: ServerRecord, lamp: NativeImg, tag: Node): void {
  const inviting = status === OPEN && !!recommend
  lamp.url = inviting ? 'img/login/atlas/lv' : status === OPEN ? 'img/login/atlas/hong' : 'img/login/atlas/hui'
  tag.active = inviting
}
