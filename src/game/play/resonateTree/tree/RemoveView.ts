/*
 * Shows the same hero twice, as it stands now and as a plain record beside it, and runs the
 * opener's callback if the player agrees. Opening keeps the arguments, because the agree button
 * needs them later.
 */
import type { Label, Node } from '#engine'
import { HeroData } from '#game/base/data/bag/HeroData'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface RemoveArgs {
  heroUid: string
  /** Called on `scope` when the player agrees. */
  fun: () => void
  scope: object
}

/** What becomes of the hero's level. */
export class RemoveView extends UIView<RemoveArgs> {
  head1!: Node
  head2!: Node
  hero1Lv!: Label
  hero2Lv!: Label
  close!: Node
  argee!: Node
  private args!: RemoveArgs

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.argee, () => this.agree()],
    ]
  }

  override onOpen(args: RemoveArgs): void {
    this.args = args
    const hero = Game.data.bag.hero.getItem(args.heroUid)!
    const { type, tid, level, grade } = hero
    // Carries the hero's own type, tid, level and grade but no uid, so this record isn't tied to
    // the one in the bag.
    const alone = new HeroData({ type, tid, num: 1, level, grade })
    for (const [shown, head, label] of [
      [hero, this.head1, this.hero1Lv],
      [alone, this.head2, this.hero2Lv],
    ] as const) {
      GridTool.addItemGrid(shown, head).touchEnabled = false
      label.string = LangTool.getStr('Lv.{s0}', [shown.showLevel])
    }
  }

  private agree(): void {
    const { fun, scope } = this.args
    // Runs before the dialog closes, with `scope` as `this`; an arrow function ignores that.
    fun.call(scope)
    this.emitClose()
  }
}
