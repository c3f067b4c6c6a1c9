import { StandIn } from '#game/play/StandIn'

export class ManorHallBonusUpMan extends StandIn {}
