import { Component, type Node, type Point, stopTweens, TouchType, tween } from '#engine'
import { MsgCliFunc } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { type EnterData, ETEnterManager } from './ETEnterManager'
import { EtEnterListCell } from './EtEnterListCell'
import type { EnterBaseRow } from './rows'

const TURN_SECONDS = 0.2
/** Until the icons of the next page come out again. */
const PAUSE_SECONDS = 0.1
const SETTLE_SECONDS = 0.3
const unlocks = [MsgCliFunc.Init, MsgCliFunc.Open]

/** A group of entrance icons, shown page by page. Which ones it holds is up to the table and to their features. */
export class EtEnterComp extends Component {
  /** The group's number in the table. */
  modeID = 0
  pageLength = 1
  /** Its first children are the slots. */
  content!: Node
  /** Turns the page; its child "dot" speaks for the icons out of sight. */
  btnTransition!: Node
  private datas: EnterBaseRow[] = []
  private pages: number[][] = []
  private pageIndex = 0
  private postions: Point[] = []
  private isAni = false

  onLoad(): void {
    this.datas = Game.tpl.getInfo(TplType.EnterBase, null, { mode: this.modeID }).sort((a, b) => a.soft - b.soft)
    if (!this.datas.length) {
      this.node.destroy()
      return
    }
    this.postions = this.slots.map(({ x, y }) => ({ x, y }))
    this.btnTransition.on(TouchType.End, this.turnPage, this)
    ETEnterManager.regMode(this, this.modeID)
    // A new player sees the city before anything is open.
    for (const id of unlocks) Game.msg.regMsg(id, this, this.refreshList)
  }

  start(): void {
    this.refreshList()
  }

  onDestroy(): void {
    ETEnterManager.unregMode(this, this.modeID)
    for (const id of unlocks) Game.msg.unregMsg(id, this, this.refreshList)
    const dot = this.btnTransition.getChildByName('dot')
    if (dot) DotTool.clearDotFollow(dot)
  }

  onRefresh(_funcId: number): void {
    this.refreshList()
  }

  private get slots(): Node[] {
    return this.content.children.slice(0, this.pageLength)
  }

  private refreshList(): void {
    const shown = [...this.datas.keys()].filter(index => isShown(this.datas[index]!))
    this.pages = []
    for (let i = 0; i < shown.length; i += this.pageLength) this.pages.push(shown.slice(i, i + this.pageLength))
    this.pageIndex = Math.max(0, Math.min(this.pageIndex, this.pages.length - 1))
    const page = this.pages[this.pageIndex] ?? []
    this.slots.forEach((slot, place) => {
      const index = page[place]
      slot.active = index !== undefined
      if (index !== undefined) this.fillSlot(slot, this.datas[index]!)
    })
    this.btnTransition.active = this.pages.length > 1
    this.followOthers()
  }

  private fillSlot(slot: Node, row: EnterBaseRow): void {
    const enterData = ETEnterManager.getEnterData(row.funcId)!
    slot.getComponent(EtEnterListCell)!.init({
      bgUrl: enterData.appointIcon ?? row.icon,
      nameID: enterData.appointName ?? row.nameID,
      special: (row.isSpecial && enterData.special) || null,
      effect: row.effect,
      onClick: () => {
        if (!this.isAni) enterData.onOpen(row.opt)
      },
      dotID: enterData.dotID,
      dotFollowID: enterData.dotFollowID,
      enterData,
    })
  }

  /** The page button's dot stands for the icons of the pages not shown. */
  private followOthers(): void {
    const dot = this.btnTransition.getChildByName('dot')
    if (!dot) return
    DotTool.clearDotFollow(dot)
    const others = this.pages.filter((_, page) => page !== this.pageIndex).flat()
    const dots = others.flatMap(index => dotsOf(ETEnterManager.getEnterData(this.datas[index]!.funcId)!))
    DotTool.regDotFollow(dot, dots)
  }

  private turnPage(): void {
    if (this.isAni) return
    this.isAni = true
    this.pageIndex = (this.pageIndex + 1) % this.pages.length
    const { x, y } = this.content.toLocal(this.btnTransition.worldPosition)
    for (const slot of this.slots) {
      stopTweens(slot)
      tween(slot).to(TURN_SECONDS, { x, y, opacity: 0 }).start()
    }
    // On the group: the button's own press would stop a chain of its node.
    tween(this as EtEnterComp)
      .delay(TURN_SECONDS)
      .call(() => this.refreshList())
      .delay(PAUSE_SECONDS)
      .call(() => {
        for (const [place, slot] of this.slots.entries()) this.comeOut(slot, this.postions[place]!, { x, y })
      })
      .delay(SETTLE_SECONDS)
      .call(() => void (this.isAni = false))
      .start()
  }

  private comeOut(slot: Node, { x, y }: Point, from: Point): void {
    stopTweens(slot)
    slot.setPosition(from.x, from.y)
    tween(slot).to(TURN_SECONDS, { x, y, opacity: 255 }).start()
  }
}

const dotsOf = ({ dotFollowID, dotID }: EnterData): readonly number[] => dotFollowID ?? (dotID ? [dotID] : [])

function isShown(row: EnterBaseRow): boolean {
  const data = ETEnterManager.getEnterData(row.funcId)
  if (!data || !Game.play.func.checkOpen(row.funcId, false)) return false
  try {
    return !(row.isDisappear && data.isDisappear?.())
  } catch (error) {
    console.error('entrance', row.funcId, error)
    return false
  }
}
