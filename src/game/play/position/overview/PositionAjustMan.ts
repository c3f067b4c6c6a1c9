import { StandIn } from '#game/play/StandIn'

export class PositionAjustMan extends StandIn {}
