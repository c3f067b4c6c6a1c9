import { StandIn } from '#game/play/StandIn'

export class PropTipMan extends StandIn {}
