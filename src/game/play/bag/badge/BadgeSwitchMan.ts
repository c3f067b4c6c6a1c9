import { StandIn } from '#game/play/StandIn'

export class BadgeSwitchMan extends StandIn {}
