/** A building that heroes can be appointed to. Heroes stand there by their template ids; 0 is an empty seat. */
export interface BuildingRecord {
  /** 0: the building has no record. */
  id: number
  /** The player has opened it. */
  enabled: boolean
  /** Open seats, the housekeeper's among them. */
  enabledGrids: number
  housekeeper: number
  members: number[]
}

/** A mission that heroes are out on, or back from. */
export interface AcceptedMission {
  _idHex: string
  /** The mission's row. */
  taskId: number
  /** Server time. */
  startTime: number
  /** Uids. */
  heroIds: string[]
}

export interface LevelProgress {
  /** Missions completed towards the next level, by quality. */
  completedTasks: Record<string, number>
  /** The level that the player earned so far, without what a privilege adds. */
  level?: number
}

export interface TeahouseRecord extends BuildingRecord {
  /** Missions on offer. */
  tasks: number[]
  acceptedTasks: AcceptedMission[]
  freeRefresh: boolean
  refreshTimes: number
  /** 0 until the teahouse is opened. */
  informationLevel: number
  condition: LevelProgress
}

export interface ManorRecord {
  level: number
  name: string
  /** The player's best hero of each character: protoId to template id. */
  idMap: Record<string, number>
  /** How far the player is with what raises bonuses, by condition. */
  conditions?: { conditionMap: Record<string, number> }
  /** Server time of the last collection from the warehouse. */
  hang: { lastHangGotTime: number }
  receptionRoom?: BuildingRecord
  teaHouse?: TeahouseRecord
  academy?: BuildingRecord
}
