import { StandIn } from '#game/play/StandIn'

export class GuildMan extends StandIn {}
