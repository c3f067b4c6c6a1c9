import { StandIn } from '#game/play/StandIn'

export class GuildBossMan extends StandIn {}
