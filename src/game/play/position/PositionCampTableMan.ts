import { StandIn } from '#game/play/StandIn'

export class PositionCampTableMan extends StandIn {}
