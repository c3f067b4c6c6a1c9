import { MsgSrvBattle, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { FuncId } from '#game/base/util/def/FuncId'
import { countOf } from '../../server/goods/owned'
import { TestPlayer } from '../server/player'

/** What the game teaches, kind by kind; a player may leave one of them alone. */
export type Growth = 'levels' | 'gear' | 'stars' | 'team' | 'camps' | 'leader'

/** Somebody who plays by the rules, through requests alone, and needs no client for it. */
export class Life {
  readonly one = new TestPlayer()

  constructor(private readonly skipped: readonly Growth[] = []) {
    // Nobody reads what the server says: the role tells how things stand.
    this.one.player.send = () => {}
  }

  get role() {
    return this.one.role
  }

  grows(kind: Growth): boolean {
    return !this.skipped.includes(kind)
  }

  ask<K extends MsgId>(msg: K, body: MsgBody<K>): void {
    this.one.ask(msg, body)
  }

  /** Asks, and answers what the server says by that message. */
  hear<K extends MsgId, R extends MsgId>(msg: K, body: MsgBody<K>, reply: R): MsgBody<R> | undefined {
    const { player } = this.one
    const { send } = player
    let heard: unknown
    player.send = (id, said) => {
      if ((id as MsgId) === reply) heard = said
    }
    this.ask(msg, body)
    player.send = send
    return heard as MsgBody<R> | undefined
  }

  has(type: number, tid: number): number {
    return countOf(this.role, type, tid)
  }

  wait(hours: number): void {
    this.one.now += hours * 3600000
  }

  /** Asks for a fight and sees it to its end. */
  fight<K extends MsgId>(msg: K, body: MsgBody<K>, funcId: number): void {
    this.ask(msg, body)
    this.ask(MsgSrvBattle.ResultReq, { funcId, skip: true })
  }

  /** Fights for the next stages until one was lost so often; answers how many were passed. */
  travel(patience = 2, most = Infinity): number {
    const before = this.role.stage
    for (let lost = 0; lost < patience && this.role.stage - before < most; ) {
      const { stage } = this.role
      this.fight(MsgSrvZhuXian.BattleReq, null, FuncId.ZhuXian)
      if (this.role.stage === stage) lost++
      else lost = 0
    }
    return this.role.stage - before
  }
}
