import { StandIn } from '#game/play/StandIn'

export class PropBadgeZxMan extends StandIn {}
