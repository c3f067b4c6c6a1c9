import { StandIn } from '#game/play/StandIn'

export class PropGiftViewMan extends StandIn {}
