import { StandIn } from '#game/play/StandIn'

export class ZhuXianFastProvisionMan extends StandIn {}
