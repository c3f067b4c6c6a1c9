/*
 * Draws one rival and passes a touch on: the figure opens that player's space, the button starts
 * the challenge. PointView fills it and may hand it undefined.
 */
import { type Label, type Node, TouchType } from '#engine'
import { Cell } from '#game/base/ui/comp/Cell'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { figureOf } from '../../player/figure'
import { SpacePlayerMan } from '../../space/SpacePlayerMan'
import type { PointRival } from '../messages'

/** Somebody whom the player may challenge. */
export class PointRivalCell extends Cell<PointRival | undefined> {
  model!: SpineEffect
  figure!: Node
  labName!: Label
  labPower!: Label
  labPoints!: Label
  btnFight!: Node

  onLoad(): void {
    this.model.defaultAnimation = 'idle'
    // Handlers are bound once and look up the data at the touch; without a rival they do nothing.
    this.figure.on(TouchType.End, () => this.data && SpacePlayerMan.getIns().open(this.data.base))
    this.btnFight.on(TouchType.End, () => this.data && Game.play.sportPoint.challenge(this.data.uid))
  }

  override updateData(): void {
    // An empty place hides the whole cell. The return below keeps the old texts, which nobody sees
    // until a rival is set again.
    this.node.active = !!this.data
    if (!this.data) return
    const { base, points } = this.data
    this.model.url = figureOf(base)
    this.labName.string = base.name
    this.labPower.string = LangTool.getStr('战力：{s0}', [StrTool.num2Str(base.power)])
    this.labPoints.string = LangTool.getStr('积分：{s0}', [points])
  }
}
