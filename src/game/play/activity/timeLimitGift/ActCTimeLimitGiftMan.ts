import { StandIn } from '#game/play/StandIn'

export class ActCTimeLimitGiftMan extends StandIn {}
