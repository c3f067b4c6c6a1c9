import { Component, type Label, type Node } from '#engine'
import { MsgCliStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** The global parameter with the experience that a bought diamond brings. */
const PER_DIAMOND = 110005

/** How far the VIP level is: "950/1000", and a share for the bar. */
export function vipProgress(): { text: string; progress: number; missing: number | null } {
  const { vipLevel, vipExp } = Game.data.store.vipData
  const next = Game.tpl.getInfo(TplType.StoreVip, vipLevel + 1)
  if (!next) return { text: String(vipExp), progress: 1, missing: null }
  return { text: `${vipExp}/${next.exp}`, progress: vipExp / next.exp, missing: next.exp - vipExp }
}

/** How many diamonds the player is away from the next VIP level. */
export class STOVIPBar extends Component {
  labLevel!: Label
  bar!: ProgressBar
  labBar!: Label
  layer!: Node
  labCount!: Label
  labNext!: Label

  onLoad(): void {
    Game.msg.regMsg(MsgCliStore.RefreshVip, this, this.refreshVip)
  }

  onEnable(): void {
    this.refreshVip()
  }

  onDestroy(): void {
    Game.msg.unregMsg(MsgCliStore.RefreshVip, this, this.refreshVip)
  }

  refreshVip(): void {
    const { vipLevel } = Game.data.store.vipData
    const { text, progress, missing } = vipProgress()
    this.labLevel.string = `VIP${vipLevel}`
    this.labBar.string = text
    this.bar.progress = progress
    this.layer.active = missing !== null
    this.labCount.string = String(Math.ceil((missing ?? 0) / Number(Game.tpl.getGlobal(PER_DIAMOND))))
    this.labNext.string = LangTool.getStr('VIP{s0}', [vipLevel + 1])
  }
}
