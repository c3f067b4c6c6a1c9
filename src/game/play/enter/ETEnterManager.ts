import type { Template } from '#engine'

/** What a feature tells of its icon in the city. */
export interface EnterData {
  funcId: number
  /** Gets the `opt` of the icon's row. */
  onOpen(opt?: unknown): void
  /** Whether there is nothing to enter now; asked for rows that allow it. */
  isDisappear?(): boolean
  /** The icon's red dot, when it has a single one. */
  dotID?: number
  /** Any of these dots shows the icon's. */
  dotFollowID?: readonly number[]
  /** Replace picture and name of the icon's row. */
  appointIcon?: string
  appointName?: string | number
  /** Stands in the icon's place, for rows that ask for it. */
  special?: Template
  /** Names the icon for tutorials. */
  guideKey?: string
}

export interface EnterGroup {
  onRefresh(funcId: number): void
}

/** Features register their entrances here, and the groups of icons in the city show them. */
export class ETEnterManager {
  private static readonly _enterList = new Map<number, EnterData>()
  private static readonly _modeList = new Map<number, EnterGroup[]>()

  static regEnter(data: EnterData): void {
    ETEnterManager._enterList.set(data.funcId, data)
  }

  /** Registers an entrance anew and shows what changed. */
  static exchangeEnter(data: EnterData): void {
    ETEnterManager.regEnter(data)
    ETEnterManager.emitActiveState(data.funcId)
  }

  /** To be called when an entrance may have come or gone. */
  static emitActiveState(funcId: number): void {
    const groups = [...ETEnterManager._modeList].sort(([a], [b]) => a - b).flatMap(([, list]) => list)
    for (const group of groups) group.onRefresh(funcId)
  }

  static getEnterData(funcId: number): EnterData | null {
    return ETEnterManager._enterList.get(funcId) ?? null
  }

  static regMode(group: EnterGroup, mode: number): void {
    const list = ETEnterManager._modeList.get(mode) ?? []
    if (!list.includes(group)) ETEnterManager._modeList.set(mode, [...list, group])
  }

  static unregMode(group: EnterGroup, mode: number): void {
    const list = ETEnterManager._modeList.get(mode)
    if (list?.includes(group))
      ETEnterManager._modeList.set(
        mode,
        list.filter(other => other !== group),
      )
  }
}
