import { StandIn } from '#game/play/StandIn'

export class PointRecordMan extends StandIn {}
