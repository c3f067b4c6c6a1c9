import { StandIn } from '#game/play/StandIn'

export class ActCMan extends StandIn {}
