import { StandIn } from '#game/play/StandIn'

export class PositionMan extends StandIn {}
