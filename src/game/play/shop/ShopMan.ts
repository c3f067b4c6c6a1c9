import { StandIn } from '#game/play/StandIn'

export class ShopMan extends StandIn {}
