import { StandIn } from '#game/play/StandIn'

export class EquipTipMan extends StandIn {}
