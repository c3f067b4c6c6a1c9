import { StandIn } from '#game/play/StandIn'

export class MailMan extends StandIn {}
