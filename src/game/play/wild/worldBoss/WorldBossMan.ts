import { StandIn } from '#game/play/StandIn'

export class WorldBossMan extends StandIn {}
