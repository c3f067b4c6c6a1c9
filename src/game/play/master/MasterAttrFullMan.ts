import { StandIn } from '#game/play/StandIn'

export class MasterAttrFullMan extends StandIn {}
