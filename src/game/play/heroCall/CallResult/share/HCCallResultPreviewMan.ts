import { StandIn } from '#game/play/StandIn'

export class HCCallResultPreviewMan extends StandIn {}
