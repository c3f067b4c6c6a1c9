import { StandIn } from '#game/play/StandIn'

export class SpiritTipMan extends StandIn {}
