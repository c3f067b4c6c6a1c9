import { StandIn } from '#game/play/StandIn'

export class GuildBuildMan extends StandIn {}
