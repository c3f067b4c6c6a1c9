import { StandIn } from '#game/play/StandIn'

export class SpiritSwitchMan extends StandIn {}
