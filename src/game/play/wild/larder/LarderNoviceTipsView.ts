/*
 * Shows newcomers the first heights of a tower that bring a prize, and how far they have climbed
 * towards them. `updateAll` builds the milestones from the table and the player's record, then
 * draws the slots, the dots and the bar from them. `claim` takes one prize at a time from that
 * same list, so it must have been built before. News of a reward builds it again while the window
 * is open.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { LarderRewardRow } from '#game/base/data/wild/larderRows'
import { MsgCliWild, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { LarderRewardMan } from './LarderRewardMan'
import { towerName } from './towers'

/** One of the three heights that newcomers are told about. */
interface Milestone {
  /** Claimed. */
  lq: boolean
  /**
   * High enough and not yet claimed, so it is false both before the height is reached and after
   * the prize is taken.
   */
  iscan: boolean
  item: ItemRecord | undefined
  tpl: LarderRewardRow
}

/**
 * The width of the full bar, by which the share is multiplied.
 */
const BAR = 559

/** How much of the bar is filled: a milestone has a place of its own, and so has the way between two. */
export function barShare(floor: number, layers: readonly number[]): number {
  const reached = layers.filter(layer => layer <= floor).length
  const at = layers[reached - 1] === floor
  // Comes before the table, which has no entry for a full bar. An empty list of heights ends here
  // too, as a full bar.
  if (reached === layers.length) return 1
  return ([[0.06], [0.35, 0.12], [0.78, 0.58]][reached] ?? [1])[at ? 1 : 0]!
}

export class LarderNoviceTipsView extends UIView<number> {
  labTitle!: Label
  bar!: Node
  /** On the bar, alight from their heights on. */
  dots!: Node[]
  slots!: Node[]
  covers!: Node[]
  labs!: Label[]
  btnGet!: Node
  btnGo!: Node
  private tower = 1
  private milestones: Milestone[] = []

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.LarderRewardRec]: () => {
        if (this.opened) this.updateAll()
      },
    }
  }

  override onOpen(tower: number): void {
    this.tower = tower
    this.labTitle.string = towerName(tower)
    this.updateAll()
  }

  private updateAll(): void {
    // A tower without a record counts as one with no floor passed and nothing claimed.
    const { passedFloor = 0, rewardGot = {} } = Game.data.wildLarderData.getWower(this.tower) ?? {}
    // Sorted by height for `barShare` and for the index, which ties each milestone to its slot,
    // cover, label and dot. The sorting makes a new array and leaves the table's own order alone.
    this.milestones = Game.tpl
      .getInfo(TplType.LarderReward, null, { show: 1 })
      .toSorted((a, b) => a.layer - b.layer)
      .map(tpl => {
        const lq = !!rewardGot[tpl.id]
        return { lq, iscan: !lq && passedFloor >= tpl.layer, item: ItemTool.splitStr2Arr(tpl.reward)[0], tpl }
      })
    for (const [index, { lq, iscan, item, tpl }] of this.milestones.entries()) {
      if (item) GridTool.addItemGrid(item, this.slots[index]!).showRwdEffect = iscan
      this.covers[index]!.active = lq
      this.labs[index]!.string = LangTool.getStr('通关{s0}层', [tpl.layer])
      // Lit by height alone, whether or not the prize was claimed.
      this.dots[index]!.active = passedFloor >= tpl.layer
    }
    const layers = this.milestones.map(({ tpl }) => tpl.layer)
    this.bar.width = barShare(passedFloor, layers) * BAR
    // One claimable prize is enough for `btnGet`, and otherwise `btnGo` takes its place.
    this.btnGet.active = this.milestones.some(({ iscan }) => iscan)
    this.btnGo.active = !this.btnGet.active
  }

  override getActions(): ClickActions {
    return [
      [this.btnGet, () => this.claim()],
      [this.btnGo, () => this.showAll()],
    ]
  }

  private claim(): void {
    // The lowest claimable one goes first, as the list is in order of height.
    const next = this.milestones.find(({ iscan }) => iscan)
    if (!next) return
    Game.msg.sendSrv(MsgSrvWild.LarderGetTierBonusesReq, { tid: next.tpl.id })
    // The highest milestone is the last to be claimed, so the window closes after it. For the
    // others it stays open, and the server's news of the reward draws it again.
    if (next === this.milestones.at(-1)) this.emitClose()
    else this.updateAll()
  }

  /**
   * Hands the same tower on to the window with the rewards.
   */
  private showAll(): void {
    this.emitClose()
    LarderRewardMan.getIns().open(this.tower)
  }
}
