import { StandIn } from '#game/play/StandIn'

export class MasterLuMan extends StandIn {
  /** The stage of the leader's road that the player is at. */
  readonly srvData: { finish: boolean } | null = null
}
