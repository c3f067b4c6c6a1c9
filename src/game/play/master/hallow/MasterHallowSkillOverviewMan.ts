import { StandIn } from '#game/play/StandIn'

export class MasterHallowSkillOverviewMan extends StandIn {}
