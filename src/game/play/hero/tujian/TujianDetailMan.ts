import { StandIn } from '#game/play/StandIn'

export class TujianDetailMan extends StandIn {}
