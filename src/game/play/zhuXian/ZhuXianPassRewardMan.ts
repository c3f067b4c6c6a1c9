import { StandIn } from '#game/play/StandIn'

export class ZhuXianPassRewardMan extends StandIn {}
