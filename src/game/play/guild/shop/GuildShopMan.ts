import { StandIn } from '#game/play/StandIn'

export class GuildShopMan extends StandIn {}
