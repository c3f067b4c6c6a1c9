/*
 * Shows which badge smelting earns and how many points it takes, and lets the player claim it.
 * Icon, text, dot and grey button all come from one reading of smelting() in onOpen, and nothing
 * here renews them while the window is open. A claim sends the request and closes at once, without
 * waiting for an answer.
 */
import type { Node, RichText } from '#engine'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { showIcon } from '../../../bag/ItemTipView'
import { lookAt, previewOf, smelting } from './smelting'

/**
 * {s0} takes the points needed, {s1} the badge's name, which is translated before it goes in.
 */
const TEXT = '<color=#615f59>熔炼值达到{s0}点后可领取</c><color=#ab5e2b>【{s1}】</color><color=#138a7f>x1</color>'

export class BadgeSmeltingRewardView extends UIView {
  icon!: Node
  text!: RichText
  btnGet!: ScaleBtn
  dot!: Node

  override onOpen(): void {
    const { reward, needed, ready } = smelting()
    const badge = previewOf(reward)
    showIcon(badge, this.icon)
    this.text.string = LangTool.getStr(TEXT, [needed, LangTool.getStr(badge.tpl.name)])
    this.dot.active = ready
    UITool.setNodeGray(this.btnGet.node, !ready)
  }

  override getActions(): ClickActions {
    return [
      [this.icon, () => this.look()],
      [this.btnGet, () => this.claim()],
    ]
  }

  private look(): void {
    MusicTool.playSound('btn_box')
    lookAt(previewOf(smelting().reward))
  }

  /** The server knows best whether there is enough. */
  private claim(): void {
    Game.msg.sendSrv(MsgSrvHero.BadgeSmeltingRewardReq)
    this.emitClose()
  }
}
