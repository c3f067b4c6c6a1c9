import { Component, type Label, type Node } from '#engine'
import type { ManorBuildingRow } from '#game/base/data/manor/rows'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** Manor levels from which the buildings are larger. */
const GROWTH = [1, 6, 15]
/** So many locked buildings tell when they open; the others aren't seen yet. */
const ANNOUNCED = 2

export const BuildingState = { Usable: 0, CanOpen: 1, Locked: 2, Missing: 3 } as const
export type BuildingState = (typeof BuildingState)[keyof typeof BuildingState]

export function stateOf({ id, manualOpen, lv }: ManorBuildingRow): BuildingState {
  if (!manualOpen) return BuildingState.Usable
  const { manorData } = Game.data
  const record = manorData.getDataById(id)
  if (!record) return BuildingState.Missing
  if (record.enabled) return BuildingState.Usable
  return manorData.data.level >= (lv ?? 0) ? BuildingState.CanOpen : BuildingState.Locked
}

/** A building on the map. */
export class ManorBuilding extends Component {
  picture!: NativeImg
  /** Its name and what is to be known about it, before whoever walks past. */
  plate!: Node
  label!: Label
  /** "可开放" */
  up!: Node
  canLock!: Node
  lab!: Label

  /** `locked`: how many before it wait for a higher manor. Answers whether this one does, too. */
  show(row: ManorBuildingRow, locked: number): boolean {
    const state = stateOf(row)
    const size = GROWTH.filter(from => Game.data.manorData.data.level >= from).length
    this.picture.url = `img/manor/building/${row.id}_${size}`
    this.label.string = LangTool.getStr(row.name)
    this.up.active = state === BuildingState.CanOpen
    this.canLock.active = state === BuildingState.Locked
    this.lab.string = LangTool.getStr('庄园{s0}级开放', [row.lv])
    this.picture.node.color = state === BuildingState.Usable ? '#ffffff' : '#c8b8a8'
    this.node.active = state !== BuildingState.Missing && (state !== BuildingState.Locked || locked < ANNOUNCED)
    this.plate.active = this.node.active
    return state === BuildingState.Locked
  }
}
