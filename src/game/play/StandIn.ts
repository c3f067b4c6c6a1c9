import type { Node } from '#engine'
import { MsgCliNotice } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import { Singleton } from '#game/base/util/Singleton'

/** Stands where a feature's manager will be: its buttons answer instead of failing. Building the feature replaces the file. */
export class StandIn extends MsgProxy {
  protected static ins: StandIn | null = null
  static readonly getIns = Singleton.getIns
  readonly ui: { node: Node } | null = null
  readonly prefabName: string = ''
  readonly opened: boolean = false
  readonly opening: boolean = false

  open(_param?: unknown): void {
    this.sendCli(MsgCliNotice.Toast, { text: '此功能即将开放' })
  }

  close(): void {}

  checkOpen(_param?: unknown, _toast = true): boolean {
    return true
  }
}
