import { StandIn } from '#game/play/StandIn'

export class WildLarderMan extends StandIn {}
