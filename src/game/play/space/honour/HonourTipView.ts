/*
 * Shows the details of one honour and lets the player put it on or take it off. Texts come from
 * the table by tid, while the gained and remaining times come from the record passed in. The
 * button sends a request and closes the window; the change itself comes back as a message that
 * HonourView listens to.
 */
import type { Label, Node } from '#engine'
import type { OwnedDecoration } from '#game/base/data/decorate/records'
import { MsgSrvDecorate } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { timeLeft } from '../decorate/unlock'

export interface HonourTipArgs {
  /** Owned by anybody; one that nobody owns has only its `tid`. */
  honor: { tid: number } & Partial<OwnedDecoration>
  /** 1: for looking only; 2: the player's own, to put on and take off. */
  type: number
}

const LOOK = 1

export class HonourTipView extends UIView<HonourTipArgs> {
  icon!: NativeImg
  labName!: Label
  labAttr!: Label
  labDesc!: Label
  labGoal!: Label
  labExp!: Label
  labGained!: Label
  labLeft!: Label
  btnWear!: Node
  labWear!: Label
  /**
   * Kept from onOpen, because wear() runs on a later click and has no arguments.
   */
  private tid = 0

  override getActions(): ClickActions {
    return [[this.btnWear, () => this.wear()]]
  }

  override onOpen({ honor, type }: HonourTipArgs): void {
    const { decorate, player } = Game.data
    const { tid, activeTime, expireTime } = honor
    this.tid = tid
    const row = Game.tpl.getInfo(TplType.Honor, tid)
    // Each use of the row allows for its absence, so an unknown tid gives a window without icon,
    // name or texts.
    this.icon.node.active = !!row
    if (row) this.icon.url = `img/icon/${row.icon}`
    this.labName.string = row ? LangTool.getStr(row.name) : ''
    this.labAttr.string = row?.attr ? AttrTool.toNameValueStrsArr(AttrTool.splitStr2Arr(row.attr)) : '无'
    this.labDesc.string = row ? LangTool.getStr(row.desc) : ''
    this.labGoal.string = row ? LangTool.getStr(row.tip) : ''
    this.labExp.string = String(row?.exp ?? 0)
    // A record with just a tid has no activeTime and reads '未获得'.
    this.labGained.string = activeTime ? TimeTool.getTimeStmapStr(activeTime) : '未获得'
    this.labLeft.string = timeLeft(expireTime ?? 0)
    // Type 2 alone isn't enough: the player must own the honour too, so the overview of all
    // honours can pass 2 for unowned ones.
    this.btnWear.active = type !== LOOK && decorate.isGotHonor(tid)
    this.labWear.string = player.isOnHonor(tid) ? '卸下' : '穿戴'
  }

  private wear(): void {
    const { player } = Game.data
    const { tid } = this
    // Asked again at the click, so the request fits what is worn now. Taking off needs the slot,
    // putting on both the honour and a free slot.
    if (player.isOnHonor(tid)) Game.msg.sendSrv(MsgSrvDecorate.OffHonorReq, { pos: player.getHonorPos(tid) })
    else {
      const pos = player.getHonorCanPos()
      // Slots count from 1, so 0 or nothing means that none is free. The window then stays open.
      if (!pos) return void Game.play.notice.showToast({ text: '没有空位置了' })
      Game.msg.sendSrv(MsgSrvDecorate.OnHonorReq, { tid, pos })
    }
    this.emitClose()
  }
}
