import { StandIn } from '#game/play/StandIn'

export class GuildTalentMan extends StandIn {}
