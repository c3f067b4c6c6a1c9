import { StandIn } from '#game/play/StandIn'

export class PropTip103411Man extends StandIn {}
