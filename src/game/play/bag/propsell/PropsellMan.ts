import { StandIn } from '#game/play/StandIn'

export class PropsellMan extends StandIn {}
