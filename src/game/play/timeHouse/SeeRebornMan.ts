import { StandIn } from '#game/play/StandIn'

export class SeeRebornMan extends StandIn {}
