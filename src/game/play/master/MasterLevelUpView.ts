/*
 * Fills the level-up window with both levels, the rewards between them, the leader's present model
 * and the features that open. Rewards and unlocks are worked out from the tables for the whole
 * span, so several levels gained together show as one. At the end the title drops in by a tween
 * whose last step starts an effect; onClose ends both.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { FuncOpenRow } from '#game/base/data/rows/functions'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { UnlockEntry } from './MasterLevelUpCell'
import type { LevelRise } from './MasterLevelUpMan'
import { skinInUse, skinModel } from './skins'

/** What the steps between two levels pay, each item once. */
function rewardsBetween(oldLevel: number, newLevel: number): ItemRecord[] {
  const rewards: ItemRecord[] = []
  // A row pays for leaving its level: from 10 to 13 rows 10, 11 and 12 count, and row 13 doesn't.
  // A missing row adds nothing.
  for (let level = oldLevel; level < newLevel; level++)
    ItemTool.mergeItems(rewards, ItemTool.splitStr2Arr(Game.tpl.getInfo(TplType.MasterUpGrade, level)?.upRwd))
  return rewards
}

/** What the new level opens, and what comes next. */
export function unlocksBetween(oldLevel: number, newLevel: number): UnlockEntry[] {
  const levelOf = ({ level }: FuncOpenRow) => level ?? 0
  // Hidden features and those already open at the old level drop out; a row without a level counts
  // as level 0.
  const rows = Game.tpl.getInfo(TplType.FuncOpen).filter(row => row.isShow && levelOf(row) > oldLevel)
  const opened = rows.filter(row => levelOf(row) <= newLevel)
  const coming = rows.filter(row => levelOf(row) > newLevel)
  // From 10 to 13, with features at 12, 15, 15 and 20, the one at 12 is open and both at 15 are
  // coming. If nothing is coming this is Infinity, which does no harm since there is no row left
  // to compare.
  const nearest = Math.min(...coming.map(levelOf))
  return [
    ...opened.map(tpl => ({ tpl, isOpen: true })),
    ...coming.filter(row => levelOf(row) === nearest).map(tpl => ({ tpl, isOpen: false })),
  ]
}

export class MasterLevelUpView extends UIView<LevelRise> {
  /** A touch beside everything else closes the window. */
  bg!: Node
  title!: Node
  effects!: Node
  model!: SpineEffect
  labOldLevel!: Label
  labNewLevel!: Label
  rewards!: FullList<CellItem | null>
  unlockNode!: Node
  unlocks!: FullList<UnlockEntry>

  override getActions(): ClickActions {
    return [[this.bg, () => this.emitClose()]]
  }

  override onOpen({ oldLevel, newLevel }: LevelRise): void {
    this.labOldLevel.string = LangTool.getStr('{s0}级', [oldLevel])
    this.labNewLevel.string = LangTool.getStr('{s0}级', [newLevel])
    this.rewards.datas = rewardsBetween(oldLevel, newLevel)
    this.model.url = skinModel(skinInUse())
    const unlocks = unlocksBetween(oldLevel, newLevel)
    // Hidden only when nothing has opened and nothing is still to come.
    this.unlockNode.active = unlocks.length > 0
    this.unlocks.datas = unlocks
    this.dropTitle()
  }

  /**
   * The title starts unseen at double size, waits 0.3 s, shrinks into place within 0.1 s, and the
   * effect follows 0.1 s later.
   */
  private dropTitle(): void {
    const { title, effects } = this
    // A drop that still runs would change scale and opacity along with the new one.
    stopTweens(title)
    tween(title)
      .delay(0)
      .set({ scale: 2, opacity: 0 })
      .delay(0.3)
      .to(0.1, { scale: 1, opacity: 255 })
      .delay(0.1)
      .call(() => void UITool.showSpineEffect(effects, 'ui/battle/tiaozhanchenggong', false))
      .start()
  }

  override onClose(): void {
    // Stopped before the effect is removed, or the tween's last step could start it again after
    // closing.
    stopTweens(this.title)
    UITool.showSpineEffect(this.effects, null)
  }
}
