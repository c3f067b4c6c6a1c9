import { StandIn } from '#game/play/StandIn'

export class PropTip100063Man extends StandIn {}
