import { StandIn } from '#game/play/StandIn'

export class GuildEnvelopeMan extends StandIn {}
