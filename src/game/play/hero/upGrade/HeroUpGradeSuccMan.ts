import { StandIn } from '#game/play/StandIn'

export class HeroUpGradeSuccMan extends StandIn {}
