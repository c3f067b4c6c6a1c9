import { StandIn } from '#game/play/StandIn'

export class ClassicNoticeMan extends StandIn {}
