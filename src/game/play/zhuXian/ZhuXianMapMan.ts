import { StandIn } from '#game/play/StandIn'

export class ZhuXianMapMan extends StandIn {}
