import { StandIn } from '#game/play/StandIn'

export class DailyResourceShopMan extends StandIn {}
