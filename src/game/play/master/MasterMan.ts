import { StandIn } from '#game/play/StandIn'

export class MasterMan extends StandIn {}
