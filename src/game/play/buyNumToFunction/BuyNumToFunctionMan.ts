import { StandIn } from '#game/play/StandIn'

export class BuyNumToFunctionMan extends StandIn {}
