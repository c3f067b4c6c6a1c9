import { StandIn } from '#game/play/StandIn'

export class ManorInstituteMan extends StandIn {}
