import { StandIn } from '#game/play/StandIn'

export class WealthTipMan extends StandIn {}
