/*
 * Runs the leader's screen and its four tabs. onInit gives the tab bar checkTabOpen as its gate
 * and onTabSelect as its listener, and onOpen relies on both when it selects the first page. Each
 * chosen page redraws the leader, speaks a line and sets the background, but the leader is visible
 * only with attributes and halos.
 */
import type { Node } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { MusicTool } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { skinInUse, skinModel } from './skins'

/** The tab to begin with: 0 attributes, 1 hallows, 2 halos, 3 vehicles. */
export type MasterArgs = { type?: number } | null

/**
 * Tab indexes. MasterArgs.type uses the same numbers, and the backgrounds are derived from them.
 */
const Page = { Attr: 0, Hallow: 1, Halo: 2, Vehicle: 3 } as const

/**
 * Attributes have no entry, so checkTabOpen lets that page through without asking.
 */
const gates: Readonly<Record<number, number>> = {
  [Page.Hallow]: FuncId.hallow,
  [Page.Halo]: FuncId.halo,
  [Page.Vehicle]: FuncId.vehicle,
}

/** "x:y" */
function place(node: Node, at: string | null | undefined): void {
  // Missing text gives 0 and 0, and so does a part that is no number. Fractions are cut:
  // "12.7:-30" becomes 12 and -30.
  const [x = 0, y = 0] = String(at ?? '')
    .split(':')
    .map(part => Number.parseInt(part, 10) || 0)
  node.setPosition(x, y)
}

/** The leader in person, and the pages on which it grows. */
export class MasterView extends UIView<MasterArgs> {
  tab!: Tab
  bg!: NativeImg
  model!: SpineEffect
  /** Holds the leader and its shadow. */
  nodeRole!: Node
  shadow!: Node

  override onInit(): void {
    this.tab.checkHandler = new Handler((index: number) => this.checkTabOpen(index))
    this.tab.node.on(UIEventType.UISelectChange, this.onTabSelect, this)
  }

  override getActions(): ClickActions {
    return [[this.model, () => this.playVoice(true)]]
  }

  override onOpen(args: MasterArgs): void {
    this.tab.selectAnew(args?.type ?? Page.Attr)
    // That page may be closed still: the leader waits there until the player picks another.
    if (!this.tab.isSelectValid()) this.onTabSelect(Page.Attr)
  }

  checkTabOpen(index: number): boolean {
    const funcId = gates[index]
    if (funcId && !Game.play.func.checkOpen(funcId, true)) return false
    // Even when the feature is open, the hallow page needs at least one hallow; otherwise a toast
    // tells where to get one.
    if (index !== Page.Hallow || Game.data.player.hallowData.items.length) return true
    Game.play.notice.showToast({ text: '请前往食神之路获取圣器' })
    return false
  }

  onTabSelect(index: number): void {
    const withLeader = index === Page.Attr || index === Page.Halo
    this.nodeRole.active = withLeader
    // A negative index means that no page is chosen: the leader is hidden by now, and model, voice
    // and background stay as they are.
    if (index < 0) return
    this.refresh()
    // Attributes and halos share picture 1, while hallows take 2 and vehicles 4.
    this.bg.url = `img/master/beijing${withLeader ? 1 : index + 1}`
  }

  refresh(): void {
    const skin = skinInUse()
    this.model.url = skinModel(skin)
    // Model and shadow have positions of their own in the skin row; without a skin both go to 0,
    // 0.
    place(this.model.node, skin?.modelPos)
    place(this.shadow, skin?.shadePos)
    this.playVoice()
  }

  /** `keep`: a line that is being said goes on. */
  playVoice(keep = false): void {
    // Both lines go out in one string, joined by "#": sex 1 gives
    // player1_vc_dlg_ui1#player1_vc_dlg_ui2.
    const line = `player${Game.data.player.sex}_vc_dlg_ui`
    MusicTool.playVoice(`${line}1#${line}2`, keep)
  }
}
