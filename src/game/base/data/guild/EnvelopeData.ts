import { MsgCliGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { GuildPacket } from './records'

/** The guild's red packets of the day. */
export class EnvelopeData {
  list: readonly GuildPacket[] = []
  private known: Set<string> | null = null
  /** Those that the chat told of. */
  private readonly announced = new Set<string>()

  /** The chat tells of each that comes later than the first news. */
  update(list: readonly GuildPacket[]): void {
    const fresh = this.known ? list.filter(({ uid }) => !this.known!.has(uid)) : []
    this.known = new Set(list.map(({ uid }) => uid))
    this.list = list
    for (const packet of fresh) {
      this.announced.add(packet.uid)
      this.tell(packet)
    }
    Game.msg.sendCli(MsgCliGuild.UpdateEnvelope)
    this.checkDot()
  }

  find(uid: string): GuildPacket | undefined {
    return this.list.find(packet => packet.uid === uid)
  }

  hasTaken({ takers }: GuildPacket): boolean {
    return takers.some(({ uid }) => uid === Game.data.player.uid)
  }

  /** There is a share for the player in it. */
  canTake(packet: GuildPacket): boolean {
    return !this.hasTaken(packet) && packet.takers.length < packet.total
  }

  /** What each member has given today, by its uid. */
  givenBy(): Map<string, number> {
    const given = new Map<string, number>()
    for (const { tid, sender } of this.list) {
      const value = Game.tpl.getInfo(TplType.GuildEnevelope, tid)?.value ?? 0
      given.set(sender.id, (given.get(sender.id) ?? 0) + value)
    }
    return given
  }

  /** The player touched it. */
  markOpened(uid: string): void {
    const packet = this.find(uid)
    if (packet && this.announced.has(uid)) this.tell(packet, true)
  }

  private tell({ uid, tid, sender }: GuildPacket, open?: boolean): void {
    const envelopeTpl = Game.tpl.getInfo(TplType.GuildEnevelope, tid)
    if (envelopeTpl) Game.msg.sendCli(MsgCliGuild.ChangeEnvelope, { sender, envelopeTpl, envelopeUid: uid, open })
  }

  /** Something to take, or something to give. */
  checkDot(): void {
    const { isCanLing, envelope } = Game.data.guild.myGuildData
    const take = isCanLing && this.list.some(packet => this.canTake(packet))
    const give = Object.values(envelope?.benefitMap ?? {}).some(Boolean)
    const dots: [on: boolean, ...dots: number[]][] = [
      [take, DotType.GuildEnvelopeLingEnter, DotType.GuildEnvelopeCityEnter],
      [give, DotType.GuildEnvelopeFuliEnter],
      [take || give, DotType.GuildEnvelopeEnter, DotType.GuildEnter],
    ]
    for (const [on, ...types] of dots) for (const type of types) DotTool.setDot(type, '协会红包', on)
  }
}
