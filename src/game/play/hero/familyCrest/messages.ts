/*
 * Describes the crest messages and merges their bodies into the shared `MsgBodies`, so that
 * sending and handling them is type-checked. Bodies received may be null, hence the checks in the
 * handlers.
 */
import type { FamilyCrest } from '#game/base/data/familyCrest/FamilyCrestData'
import type { MsgSrvFamilyCrest } from '#game/base/msg/MsgDef'
import type { HeroPayment } from '../upStar/messages'

/** A crest after a charge or a level-up. */
export interface CrestStep {
  /** The camp. */
  type: number
  oldLevel: number
  newLevel: number
  times: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvFamilyCrest.FamilyCrestDataRec]: { data: { list: FamilyCrest[] } } | null
    [MsgSrvFamilyCrest.FamilyCrestNoteToReq]: { type: number }
    [MsgSrvFamilyCrest.FamilyCrestUpLvReq]: { type: number } & HeroPayment
    [MsgSrvFamilyCrest.FamilyCrestNAndURec]: CrestStep | null
  }
}
