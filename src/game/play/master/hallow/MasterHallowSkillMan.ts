import { StandIn } from '#game/play/StandIn'

export class MasterHallowSkillMan extends StandIn {}
