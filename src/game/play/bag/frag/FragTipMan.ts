import { StandIn } from '#game/play/StandIn'

export class FragTipMan extends StandIn {}
