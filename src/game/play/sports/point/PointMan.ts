import { StandIn } from '#game/play/StandIn'

export class PointMan extends StandIn {}
