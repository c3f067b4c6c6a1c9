import { StandIn } from '#game/play/StandIn'

export class PropOneSellMan extends StandIn {}
