/*
 * Gives the figures their models by the player's progress and stirs a random one every five
 * seconds. show() dresses them and starts the timer, and hide() has to follow when they go out of
 * sight, or the timer runs on. Progress is read only in show(), so a new companion appears at its
 * next call.
 */
import { SKELETON_COMPLETE, Skeleton } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'
import { passedStage } from './stages'

const LEADER_ROW = 1
const STIR_MS = 5000
const usual = 'guaji'
const special = 'guaji1'

/** The figures around the pot: the player and whoever came along so far. Now and then one of them does something special. */
export class Campers {
  constructor(
    private readonly leader: SpineEffect,
    private readonly companions: readonly SpineEffect[],
  ) {
    for (const figure of [leader, ...companions]) figure.defaultAnimation = usual
  }

  show(): void {
    this.leader.url = `ui/zhuxian/${Game.data.player.sex === 0 ? 'maoxian_ui_nvzhu' : 'maoxian_ui_nanzhu'}`
    // With the leader's row left out, the first companion takes the first remaining row, so the
    // figures must be passed in the order of the table.
    const rows = Game.tpl.getInfo(TplType.ZhuXianHangModel).filter(({ id }) => id !== LEADER_ROW)
    for (const [index, figure] of this.companions.entries()) {
      // A companion is here once its stage is passed or its hero is owned. With a task of 20 and
      // 15 stages passed, only the hero brings it. A figure without a row stays hidden.
      const row = rows[index]
      const here =
        !!row &&
        (passedStage() >= row.task || (!!row.heroId && Game.data.tujianData.isGotProtoIdHero(Number(row.heroId))))
      figure.url = here ? `ui/zhuxian/${row.model}` : ''
      figure.node.active = here
    }
    TimerTool.loop(STIR_MS, this, this.stir)
  }

  hide(): void {
    TimerTool.clear(this, this.stir)
  }

  private stir(): void {
    const figures = [this.leader, ...this.companions]
    // Math.random() stays below 1, so three figures give an index from 0 to 2 and there is always
    // one to pick.
    const { node } = figures[Math.floor(Math.random() * figures.length)]!
    const skeleton = node.getComponent(Skeleton)
    // A hidden figure, or one whose skeleton has no asset yet, lets this turn pass; no other is
    // picked for it.
    if (!node.active || !skeleton?.asset) return
    // Waits for the end of the running animation, so the special one does not cut into it. It
    // plays once, and the usual loop is queued behind it.
    node.once(SKELETON_COMPLETE, () => {
      skeleton.setAnimation(special, false)
      skeleton.addAnimation(usual, true)
    })
  }
}
