/*
 * Draws one blueprint of the forge list with its quality, name and readiness. Both flags come
 * ready in the entry, so the cell checks nothing itself; smithNeeded also words the toast when the
 * smithy refuses to forge.
 */
import type { Label } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { MasterSpriteState } from '../MasterSpriteState'
import type { BlueprintEntry } from './MasterVehicleForgeView'

/**
 * These numbers go to setState as they are.
 */
const State = { Short: 0, Unknown: 1, Ready: 2 } as const

/** One blueprint. */
export class MasterVehicleForgeCell extends ListCell<BlueprintEntry> {
  qualityN!: NativeImg
  vName!: Label
  tipL!: Label
  state!: MasterSpriteState

  override appear(delay: number): void {
    riseIn(this, delay)
  }

  override updateData(): void {
    const { tVF, tV, tVS, costEnough, lvEnough } = this.data
    this.qualityN.url = `img/base/atlas/grid/item_grid${tVS?.quality ?? tV.quality}`
    this.vName.string = LangTool.getStr(tV.name)
    // The smith's level is judged first: a blueprint beyond it shows Unknown even when the
    // materials suffice, and the tip then names the smith needed.
    const state = !lvEnough ? State.Unknown : costEnough ? State.Ready : State.Short
    this.state.setState(state)
    this.tipL.string = lvEnough ? (costEnough ? '可打造' : '材料不足') : smithNeeded(tVF.lv)
  }
}

/** Says what a smith must be called to know a blueprint. */
export const smithNeeded = (level: number): string =>
  LangTool.getStr('{s0}可打造', [LangTool.getStr(Game.tpl.getInfo(TplType.MasterIronsmithLv, level)?.name)])
