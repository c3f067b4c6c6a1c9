/*
 * Shows the two players of a recorded fight sliding in from both sides while a sign strikes
 * between them, then gives way to the fight. onOpen fills in both sides, starts the movements and
 * sets a timer; when it runs out, begin closes the window and runs the caller's handler. A close
 * message from the battle asks for closing without running that handler.
 */
import { Component, type Label, type Node, stopTweens, tween } from '#engine'
import { MsgCliBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIView } from '#game/base/ui/UIView'
import type { Handler } from '#game/base/util/Handler'
import { TimerTool } from '#game/base/util/TimerTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { BattleRecord, SideRecord } from '../record'

export interface PvpOpenArgs {
  data: { play: BattleRecord }
  /** Starts the fight. */
  complete: Handler
}

const OUTSIDE = 1340
const INSIDE = 540
/**
 * Slides and sign are done after about 300 ms, which leaves some 1100 ms to read the names.
 */
const SHOWN_MS = 1400

/** One of the two players. */
export class PvpPlayer extends Component {
  btnMatrix!: NativeImg
  sex1!: NativeImg
  labName!: Label
  juese!: NativeImg

  setDetail({ positionTid, snapshot: { base } }: SideRecord): void {
    // A side may have no position, or one without a table row; both end up without an icon instead
    // of failing.
    const icon = positionTid && Game.tpl.getInfo(TplType.PositionBase, positionTid)?.icon
    this.btnMatrix.url = icon ? `img/position/set/atlas/lineup_icon_${icon}` : ''
    this.sex1.url = `img/base/atlas/sex${base.sex}`
    this.labName.string = base.name
    this.juese.url = `img/battle/atlas/pvp/juese${base.sex}`
  }
}

export class BattlePvpView extends UIView<PvpOpenArgs> {
  left!: Node
  right!: Node
  leftDetail!: PvpPlayer
  rightDetail!: PvpPlayer
  vs!: Node
  private complete: Handler | null = null
  private effect: SpineEffect | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliBattle.OnBattleClose]: () => this.emitClose(),
    }
  }

  override onOpen({ data: { play }, complete }: PvpOpenArgs): void {
    this.complete = complete
    this.leftDetail.setDetail(play.side1)
    this.rightDetail.setDetail(play.side2)
    for (const node of [this.left, this.leftDetail.node]) slide(node, -1)
    for (const node of [this.right, this.rightDetail.node]) slide(node, 1)
    this.meet()
    TimerTool.once(SHOWN_MS, this, this.begin)
  }

  private meet(): void {
    const { vs } = this
    // Clears what an earlier opening may have left, so that the sign again starts hidden and at
    // double size.
    stopTweens(vs)
    vs.active = false
    vs.scale = 2
    const strike = () => {
      vs.active = true
      // Removes the effect of an earlier opening, or they would pile up under the sign.
      if (this.effect?.isValid) this.effect.node.destroy()
      this.effect = UITool.getSpineEffect()
      this.effect.init({ loop: false })
      this.effect.url = 'ui/battle/zhandoukaishipvp'
      vs.addChild(this.effect.node)
    }
    // Waits 0.2 s and shrinks for 0.1 s, so the sign lands just as the 0.3 s slides end.
    tween(vs).delay(0.2).call(strike).to(0.1, { scale: 1 }).start()
  }

  private begin(): void {
    this.emitClose()
    this.complete?.run()
  }
}

function slide(node: Node, side: -1 | 1): void {
  // A slide left from before would fight over x with the new one.
  stopTweens(node)
  node.x = side * OUTSIDE
  tween(node)
    .to(0.3, { x: side * INSIDE })
    .start()
}
