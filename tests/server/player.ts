import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { onTestFinished } from 'vitest'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { answer } from '../../server/answer'
import type { Player } from '../../server/feature'
import { features } from '../../server/features'
import { World } from '../../server/world'

/** A folder for what outlives a server, until the end of the test. */
export function savesFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'saves-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  return folder
}

/** A player at the server's door, without a client: what the server sends is kept. */
export class TestPlayer {
  private readonly messages: { msg: string; body: unknown }[] = []
  readonly world: World
  readonly player: Player

  /** It begins on Wednesday, 3 January 2024, at noon in the servers' time zone. */
  constructor(
    public now = Date.UTC(2024, 0, 3, 4),
    saves: string | null = null,
  ) {
    this.world = new World(saves, () => this.now)
    // What it would save later must not find its folder gone.
    if (saves) onTestFinished(() => this.world.close())
    const { role } = this.world.enrol('阿福')
    this.player = {
      role,
      account: role.account,
      srvId: role.srvId,
      playing: true,
      world: this.world,
      now: this.world.now,
      send: (msg, body) => void this.messages.push({ msg, body: structuredClone(body) }),
      close: () => {},
    }
  }

  get role() {
    return this.player.role
  }

  /** Asks as the client does. */
  ask<K extends MsgId>(msg: K, body: MsgBody<K>): void {
    answer(this.player, msg, body)
  }

  /** What follows from changes made by hand. */
  settle(): void {
    for (const { settled } of features) settled?.(this.player)
  }

  /** What came by that message since the last look. */
  told<K extends MsgId>(id: K): MsgBody<K>[] {
    const found = this.messages.filter(({ msg }) => msg === id).map(({ body }) => body as MsgBody<K>)
    this.messages.splice(0, this.messages.length, ...this.messages.filter(({ msg }) => msg !== id))
    return found
  }
}
