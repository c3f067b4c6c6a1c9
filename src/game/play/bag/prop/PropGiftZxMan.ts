import { StandIn } from '#game/play/StandIn'

export class PropGiftZxMan extends StandIn {}
