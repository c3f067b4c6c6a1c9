import type { Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { HCHeroCallAniView } from '../../CallAni/HCHeroCallAniView'
import type { Summoned } from '../../messages'
import type { HCCallResultShareShow } from './HCCallResultShareShow'

export interface PreviewParam {
  /** 0 all cards of a call, 1 the page of a single hero. */
  type: number
  /** As it came through the chat: anything may stand there. */
  result: unknown
  shareUserName: unknown
}

/** The largest call. */
const MOST = 10

/** What another player has called. */
export class HCCallResultPreviewView extends UIView<PreviewParam> {
  layAni!: HCHeroCallAniView
  layShare!: HCCallResultShareShow
  /** Keeps touches from the cards. */
  blackInput!: Node
  bg!: Node

  override getActions(): ClickActions {
    return [
      [this.bg, () => this.emitClose()],
      [this.blackInput, () => this.emitClose()],
    ]
  }

  override onOpen({ type, result, shareUserName }: PreviewParam): void {
    const data = heroesIn(result)
    const shareName = String(shareUserName ?? '')
    if (!data.length) {
      this.emitClose()
      return
    }
    this.layShare.node.active = this.blackInput.active = false
    this.layAni.jumpVideo = true
    if (type === 0) {
      this.layShare.show(shareName)
      this.blackInput.active = true
      this.layAni.initNoPlay({ data })
    } else this.layAni.initHeroNoPlay({ data, onClose: () => this.emitClose(), shareName })
  }
}

/** The entries that a call can have brought. */
function heroesIn(result: unknown): Summoned[] {
  if (!Array.isArray(result)) return []
  return result
    .filter(entry => Number.isSafeInteger(entry?.tid) && Game.tpl.getInfo(TplType.Hero, entry.tid))
    .slice(0, MOST)
    .map(({ tid, dup, focus }) => ({ tid, dup: !!dup, focus: !!focus }))
}
