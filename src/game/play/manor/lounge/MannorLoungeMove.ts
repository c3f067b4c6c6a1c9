import { TplType } from '#game/base/tpl/TplType'
import { MathTool } from '#game/base/util/tool/MathTool'
import { Game } from '#game/Game'
import { Stroller } from '../Stroller'

/** Beyond the lounge's sides, where guests are gone. */
const OUTSIDE = 150
/** Draws of a figure that nobody else has; whoever finds none stays at home. */
const MOST_TRIES = 20

/** A guest of the lounge: comes in from a side, walks about, and leaves some time. */
export class MannorLoungeMove extends Stroller {
  private tries = 0

  start(): void {
    this.loadAsset()
  }

  private get models() {
    return Game.data.manorData.ManorLoungeData!.modelList
  }

  private loadAsset(): void {
    const hero = Game.tpl.getInfo(TplType.Hero, null, { room: 1 })
    while (this.tries++ < MOST_TRIES && hero.length) {
      const url = `${hero[MathTool.randomInt(0, hero.length - 1)]!.model}/battle`
      if (this.models.some(model => model.url === url)) continue
      this.bring(url, worked => (worked ? this.enter() : this.loadAsset()))
      return
    }
    this.node.destroy()
  }

  private enter(): void {
    this.models.push({ url: this.url, asset: this.asset! })
    const { x } = this.node
    const half = this.node.parent!.width / 2
    const way = MathTool.randomInt(200, 800)
    if (x < -half) this.walk(way, 0)
    else if (x > half) this.walk(-way, 0)
    else this.move()
  }

  protected override move(): void {
    const { x, y, parent } = this.node
    const { width, height } = parent!
    if (Math.abs(x) > width / 2 + OUTSIDE) {
      this.node.destroy()
      return
    }
    const choice = MathTool.randomInt(1, 5)
    if (choice < 5) this.walk(MathTool.randomInt(200, 500) * (choice < 3 ? 1 : -1), 0)
    else {
      const dy = MathTool.randomInt(20, height / 2)
      this.walk(0, y <= 0 ? dy : -dy, 2 * dy)
    }
  }

  override leave(): void {
    const { models } = this
    const at = models.findIndex(({ asset }) => asset === this.asset)
    if (at >= 0) models.splice(at, 1)
    super.leave()
  }
}
