/*
 * Joins a test client and its server without a network, so tests can act on one side and read the
 * other at once. After start, a request runs straight through the server's handlers and every
 * answer is executed on the client before the call returns. The helpers build on that: they change
 * the server's role and give back the client's own data object. The swap is made on the shared
 * Game, so it holds for everything in the same run.
 */
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import type { EquipData } from '#game/base/data/bag/items'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { ItemType } from '#game/base/util/def/Type'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/modules'
import type { Player, Role } from '../../server/feature'
import { features } from '../../server/features'
import { teamOf } from '../../server/features/position/formations'
import { give, remove } from '../../server/goods/bag'
import { findItem, itemsOf } from '../../server/goods/owned'
import { fightAttrs, powerOfHero } from '../../server/strength'
import { startClient, type TestClient } from '../client'

/**
 * One signature for all handlers, because looking them up by a message id known only at run time
 * loses the exact body type.
 */
type Answer = (player: Player, body: MsgBody<MsgId>) => void

/** A rich player with a hero to dress. An answer of the server is there when the request returns. */
export class Fitting {
  private constructor(
    readonly client: TestClient,
    readonly role: Role,
    readonly player: Player,
  ) {}

  static async start(...commands: string[]): Promise<Fitting> {
    const client = await startClient()
    const { role } = client.server.world.enrol('坊主')
    // Done before the client connects; a later change would have to be sent to it.
    for (const hero of role.heroes) hero.level = 200
    await client.connect('坊主', 'item 0 0 900000000', 'item 0 1 900000000', ...commands)
    const player = client.server.world.playerOf(role)!
    // The clone keeps the sides apart as a network would. With shared objects, a change on the
    // server would show on the client without any message.
    player.send = (msg, body) => Game.msg.exeMsg({ msg, body: structuredClone(body) } as never)
    Game.net.sendMsg = (msg: string, body: unknown) => {
      // All handlers come first and settled follows in a second pass, so it sees the finished
      // result of the request.
      for (const { handlers } of features) (handlers?.[msg as MsgId] as Answer | undefined)?.(player, body as never)
      for (const { settled } of features) settled?.(player)
    }
    return new Fitting(client, role, player)
  }

  /** The first of the main team. */
  get hero() {
    return Game.data.bag.hero.getItem(teamOf(this.role).grids[0]!.uid)!
  }

  get heroOnServer() {
    return this.role.heroes.find(({ uid }) => uid === this.hero.uid)!
  }

  /** The hero's power as the client counts it, and as the server does. */
  get seen(): number {
    return HeroTool.getAttrCP(this.hero).cp
  }

  get power(): number {
    return powerOfHero(this.role, this.heroOnServer).cp
  }

  /** What the hero's fights begin with. */
  fights(type: number): number {
    return fightAttrs(this.role, teamOf(this.role)).get(this.hero.uid!)![type] ?? 0
  }

  /** Equipment for the hero's job. */
  tid(quality: number, slot = 1): number {
    // Quality 5, job 2 and slot 1 give 600 + 20 + 1 = 621. The last digit is the slot, which
    // wornEquip reads back.
    return (quality + 1) * 100 + this.hero.tpl.job * 10 + slot
  }

  give(type: number, tid: number, details: object = {}): string {
    return give(this.player, [{ type, tid, num: 1 }], details)[0]!.uid
  }

  equip(tid: number, details: object = {}): EquipData {
    return Game.data.bag.equip.getItem(this.give(ItemType.Equip, tid, details))!
  }

  wornEquip(tid: number, details: object = {}): EquipData {
    const equipUidList = [this.give(ItemType.Equip, tid, details)]
    Game.msg.sendSrv(MsgSrvHero.EquipOnReq, { heroUid: this.hero.uid!, equipUidList })
    return this.hero.equipDic[tid % 10]!
  }

  badge(tid: number, details: object = {}): BadgeData {
    return Game.data.bag.badge.getItem(this.give(ItemType.Badge, tid, details))!
  }

  /**
   * Undefined when the role does not own the item. Tests also write to the result to change the
   * server's side.
   */
  onServer({ type, uid }: { type: number; uid?: string }) {
    return findItem(this.role, type, uid!)?.item
  }

  empty(type: number): void {
    const uids = itemsOf(this.role, type).map(({ uid }) => uid)
    remove(this.player, uids)
  }
}
