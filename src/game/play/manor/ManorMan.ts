import { StandIn } from '#game/play/StandIn'

export class ManorMan extends StandIn {}
