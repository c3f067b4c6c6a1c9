import { StandIn } from '#game/play/StandIn'

export class WorldBossSpecialMan extends StandIn {}
