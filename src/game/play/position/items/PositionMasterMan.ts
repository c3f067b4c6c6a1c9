import { StandIn } from '#game/play/StandIn'

export class PositionMasterMan extends StandIn {}
