/*
 * Holds what the recast windows share: it keeps the badge, redraws it and sends the requests to
 * recast and to save. Opening stores the arguments before the first draw, which reads them.
 * Sending changes nothing on screen; the redraw comes with the BadgeRecasting message. Subclasses
 * add their own parts to `draw` and supply the help text.
 */
import type { Label, Node } from '#engine'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showIcon } from '../../ItemTipView'
import { type BadgeArgs, refTo } from '../args'
import { BadgeLuckyRecastingMan } from './BadgeLuckyRecastingMan'
import type { LuckyPanel } from './LuckyPanel'

/** Recasts parts of a badge. What comes out stands beside the old until the player saves it. */
export abstract class RecastWindow extends UIView<BadgeArgs> {
  close!: Node
  tip!: Node
  icon!: Node
  labName!: Label
  protected args!: BadgeArgs
  protected abstract readonly help: number

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.BadgeRecasting]: () => {
        // `args` is not set before the first opening, so a draw at that time would fail.
        if (this.opened) this.draw()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.tip, event => Game.play.notice.showTip({ text: this.help, event })],
    ]
  }

  override onOpen(args: BadgeArgs): void {
    this.args = args
    this.draw()
  }

  protected draw(): void {
    const { badgeData } = this.args
    showIcon(badgeData, this.icon)
    this.labName.string = LangTool.getStr(badgeData.tpl.name)
  }

  protected recast(type: number): void {
    Game.msg.sendSrv(MsgSrvHero.BadgeRecastingReq, { ...refTo(this.args), type })
  }

  /** Lets the player choose first when luck is due; it asks for the whole price then. */
  protected recastLuckily(type: number, lucky: LuckyPanel, price: ItemsCell | undefined): void {
    // A missing price also leads to the plain recast, even when luck is due.
    if (!price || !lucky.isLucky) this.recast(type)
    else if (!ItemTool.checkEnough(price)) Game.play.notice.showToast({ text: '所需道具数量不足，无法进行幸运重铸' })
    else BadgeLuckyRecastingMan.getIns().open({ ...this.args, useLuckyItem: lucky.isTicked, skillType: type })
  }

  protected save(type: number, lucky?: LuckyPanel): void {
    // Spreading `false` or `undefined` adds nothing, so `useLuckyItem` is in the body only with
    // the box ticked; a window without a lucky panel leaves it out.
    const body = { ...refTo(this.args), type, ...(lucky?.isTicked && { useLuckyItem: true }) }
    Game.msg.sendSrv(MsgSrvHero.BadgeRecastingSaveReq, body)
  }
}
