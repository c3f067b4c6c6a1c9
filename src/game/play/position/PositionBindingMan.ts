import { StandIn } from '#game/play/StandIn'

export class PositionBindingMan extends StandIn {}
