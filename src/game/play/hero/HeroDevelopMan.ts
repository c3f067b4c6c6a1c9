import { StandIn } from '#game/play/StandIn'

export class HeroDevelopMan extends StandIn {}
