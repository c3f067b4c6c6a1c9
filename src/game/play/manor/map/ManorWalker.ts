import { TplType } from '#game/base/tpl/TplType'
import { MathTool } from '#game/base/util/tool/MathTool'
import { Game } from '#game/Game'
import { Stroller } from '../Stroller'

/** How far heroes on duty go from their lane's middle. */
const LANE = 440

/** A hero on duty who takes the air between the buildings. */
export class ManorWalker extends Stroller {
  private tid = 0

  /** 0: nobody. */
  set hero(tid: number) {
    if (tid === this.tid) return
    this.tid = tid
    this.leave()
    this.node.active = !!tid
    if (tid) this.come()
  }

  onEnable(): void {
    if (this.tid && !this.url) this.come()
  }

  private come(): void {
    const { model } = Game.tpl.getInfo(TplType.Hero, this.tid)!
    this.bring(`${model}/battle`, worked => worked && this.move())
  }

  protected override move(): void {
    this.walk(MathTool.randomInt(-LANE, LANE) - this.node.x, 0)
  }
}
