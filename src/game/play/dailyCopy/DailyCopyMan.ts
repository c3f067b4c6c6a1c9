import { StandIn } from '#game/play/StandIn'

export class DailyCopyMan extends StandIn {}
