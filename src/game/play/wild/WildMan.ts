import { StandIn } from '#game/play/StandIn'

export class WildMan extends StandIn {}
