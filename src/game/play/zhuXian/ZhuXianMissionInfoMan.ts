import { StandIn } from '#game/play/StandIn'

export class ZhuXianMissionInfoMan extends StandIn {}
