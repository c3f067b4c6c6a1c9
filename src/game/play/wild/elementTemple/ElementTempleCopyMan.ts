/*
 * Opens the window of one temple room and keeps a battle record until that window can play it. The
 * record and the window may come in either order: `playRec` and `onOpen` both end in
 * `checkBattle`, which starts the battle only when both are there. `forget` drops the record and
 * its function id together.
 */
import type { MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { VideoType } from '../../battle/BattleDef'
import type { BattleRecord } from '../../battle/record'
import { templeRoom } from '../../battle/stage'
import type { ElementTempleCopyView } from './ElementTempleCopyView'

/** A room of the element temple, and the fight in it that is not settled yet. */
export class ElementTempleCopyMan extends SingleUIMan<ElementTempleCopyView> {
  play: BattleRecord | null = null
  private funid = 0

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/elementTemple/ElementTempleCopy',
      zIndex: UIZindex.Z1,
      exclude: UIExclude.E01,
      bottomBar: false,
    }
  }

  override checkOpen(type: number, toast = true): boolean {
    const { elementTempleData } = Game.data
    if (elementTempleData.isOpen(type)) return true
    const days = elementTempleData.getOpenTimeToString(elementTempleData.getDays(type), '周')
    const name = LangTool.getStr(Game.tpl.getInfo(TplType.ElementTemple, type)?.name)
    if (toast) Game.play.notice.showToast({ text: LangTool.getStr('每{s0}才会开启{s1}', [days, name]) })
    return false
  }

  refresh(): void {
    this.openView?.updateAll()
  }

  forget(): void {
    this.play = null
    this.funid = 0
  }

  playRec({ funcId, play }: MsgBody<typeof MsgSrvBattle.PlayRec>): void {
    // Records of other modes arrive here too; they must not replace the fight that is kept.
    if (!templeRoom(Number(funcId))) return
    this.play = play
    this.funid = Number(funcId)
    this.checkBattle()
  }

  override onOpen(): void {
    super.onOpen()
    this.checkBattle()
  }

  private checkBattle(): void {
    const { opened, play, funid } = this
    // The record stays in `play` after this, so opening the room again before `forget` was called
    // starts the same battle again.
    if (opened && play) Game.play.battle.open({ play, funcId: funid, videoType: VideoType.Live })
  }
}
