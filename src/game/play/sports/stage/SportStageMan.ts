import { StandIn } from '#game/play/StandIn'

export class SportStageMan extends StandIn {}
