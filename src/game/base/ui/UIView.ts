import { Component, type Node, type TouchEvent, TouchType } from '#engine'
import type { Message, MsgHandlers, MsgId } from '#game/base/msg/message'
import { Game } from '#game/Game'
import { UIEventType } from './UIDef'

/** A button of a view: its node, or any component on it. */
export type ClickTarget = Node | Component | null | undefined

/** Buttons, each with what a click on it does. */
export type ClickActions = readonly (readonly [ClickTarget, (event: TouchEvent) => void])[]

const nodeOf = (target: ClickTarget) => (target instanceof Component ? target.node : target)

/**
 * Drives the root node of a window or a tab panel. `Param` is what it is opened with; include null in it when it can
 * be opened without.
 *
 * Order of life: `onInit` once, then `onOpen` each time it is shown and `onClose` each time it is closed. On the first
 * showing both come with the next frame. A closed view may stay loaded and still hears its messages: ask `opened`.
 */
export class UIView<Param = unknown> extends Component {
  opened = false
  /** An opening came before the first start and waits for it. */
  openFlag = false
  openParam: Param | null = null
  afterOpenCallBacks: (() => void)[] = []
  /** The engine's `started` is set before `start` runs. */
  private ready = false
  /** Changes with each opening and closing, so that an opening notices what its own `onOpen` did. */
  private openings = 0
  private readonly handlers = this.getHandlers()
  private readonly clickActions = new Map<Node, (event: TouchEvent) => void>()

  start(): void {
    this.onInit()
    this.regMsgs()
    this.initClick()
    this.ready = true
    if (this.openFlag) this.open(this.openParam)
  }

  onDestroy(): void {
    this.unregMsgs()
  }

  /** What to do on each message that the view hears. Runs before the subclass's fields are set. */
  getHandlers(): MsgHandlers {
    return {}
  }

  /** The messages to hear, always the same ones. */
  getMsgs(): readonly MsgId[] | null {
    return Object.keys(this.handlers) as MsgId[]
  }

  regMsgs(): void {
    for (const id of this.getMsgs() ?? []) Game.msg.regMsg(id, this, this.exeMsg)
  }

  unregMsgs(): void {
    for (const id of this.getMsgs() ?? []) Game.msg.unregMsg(id, this, this.exeMsg)
  }

  exeMsg({ msg, body }: Message): void {
    const handle = this.handlers[msg] as ((body: unknown) => void) | undefined
    handle?.(body)
  }

  /** What each button does: `[[this.btnClose, () => this.emitClose()]]`. Asked once, after `onInit`. */
  getActions(): ClickActions {
    return []
  }

  /** The buttons whose clicks go to `onClick`. */
  getClickNodes(): readonly ClickTarget[] | null {
    return [...this.clickActions.keys()]
  }

  initClick(): void {
    for (const [target, action] of this.getActions()) {
      const node = nodeOf(target)
      if (node) this.clickActions.set(node, action)
    }
    for (const target of this.getClickNodes() ?? []) nodeOf(target)?.on(TouchType.End, this.onClick, this)
  }

  onClick(event: TouchEvent): void {
    this.clickActions.get(event.currentTarget as Node)?.(event)
  }

  open(param: Param | null = null): void {
    if (!this.ready) {
      this.openFlag = true
      this.openParam = param
      return
    }
    const opening = ++this.openings
    this.onOpen(param as Param)
    // It closed itself, or was opened once more.
    if (opening !== this.openings) return
    this.openFlag = false
    this.openParam = null
    this.runAfterOpenCallBack()
    if (opening === this.openings) this.opened = true
  }

  onInit(): void {}

  onOpen(_param: Param): void {}

  closeFun(): void {
    this.openings++
    this.openFlag = false
    this.openParam = null
    if (this.opened) this.onClose()
    this.opened = false
  }

  onClose(): void {}

  /** Asks the manager to close the window. */
  emitClose(): void {
    this.node.emit(UIEventType.UIClose)
  }

  /** Runs at once when the view is open, else after its next opening. */
  addAfterOpenCallBack(callback: () => void): void {
    if (this.opened) callback()
    else this.afterOpenCallBacks.push(callback)
  }

  clearAfterOpenCallBacks(): void {
    this.afterOpenCallBacks = []
  }

  runAfterOpenCallBack(): void {
    // A callback may add another one.
    for (const callback of this.afterOpenCallBacks) callback()
    this.afterOpenCallBacks = []
  }
}

/** The window or page that a cell lies in. */
export function viewAround(node: Node): UIView | null {
  for (let at: Node | null = node; at; at = at.parent) {
    const view = at.getComponent(UIView)
    if (view) return view
  }
  return null
}
