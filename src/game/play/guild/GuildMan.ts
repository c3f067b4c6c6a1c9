import { StandIn } from '#game/play/StandIn'

export class GuildMan extends StandIn {
  openEnvelope(_uid: string): void {
    this.open()
  }
}
