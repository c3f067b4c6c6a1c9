import type { Label, Node, TouchEvent } from '#engine'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showIcon } from '../ItemTipView'
import { type EquipArgs, refTo } from './args'
import { EquipMarkResultMan } from './EquipMarkResultMan'
import type { EquipRef } from './messages'

/** Everything here is measured in units and frames. */
const IDLE_STEP = 1.5
const ROUNDS = 5
const TOP_SPEED = 196
const START_SPEED = 6
const END_SPEED = 3
/** Seconds that the drawn camp stands still before it is celebrated. */
const PAUSE = 0.5

/** A reel of camps that creeps until the server has drawn one, then spins and stops there. */
export abstract class CampReelView extends UIView<EquipArgs> {
  close!: Node
  tip!: Node
  btnMark!: ScaleBtn
  ctn!: Node
  labName!: Label
  cost!: FullList<Cost>
  /** In the order of `campArr`. */
  camps!: Node[]
  readonly cellWidth = 133
  campArr: number[] = []
  /** Where the reel stops, and half of the way there. */
  tarCampX = 0
  middleTarX = 0
  /** From the server's answer until the result shows. */
  doing = false
  protected args!: EquipArgs
  private offset = 0
  private moving = false

  /** All cells side by side. */
  protected abstract readonly loopWidth: number
  /** The language id of the rules. */
  protected abstract readonly help: number
  protected abstract readonly price: Cost | null | undefined
  /** The camps that can be drawn. */
  protected abstract drawable(): number[]
  protected abstract request(ref: EquipRef): void
  /** The result is on show. */
  protected abstract finish(): void

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.tip, (event: TouchEvent) => Game.play.notice.showTip({ text: this.help, event })],
      [
        this.btnMark,
        () => {
          if (!this.doing) this.request(refTo(this.args))
        },
      ],
    ]
  }

  override onOpen(args: EquipArgs): void {
    this.args = args
    this.draw()
  }

  protected draw(): void {
    const { equipData } = this.args
    showIcon(equipData, this.ctn)
    this.labName.string = LangTool.getStr(equipData.tpl.name)
    this.cost.datas = this.price ? [this.price] : []
    this.campArr = this.drawable()
    this.loopX = 0
    this.moving = true
  }

  get loopX(): number {
    return this.offset
  }
  set loopX(offset: number) {
    this.offset = offset
    const { loopWidth, cellWidth } = this
    for (const [index, cell] of this.camps.entries())
      cell.x = ((cellWidth * index + offset) % loopWidth) - loopWidth / 2
  }

  update(): void {
    if (!this.moving) return
    if (this.doing) this.spin()
    else this.loopX += IDLE_STEP
  }

  /** The piece has its new camp. */
  protected marked({ equipUid }: { equipUid: string }): void {
    if (!this.opened || equipUid !== this.args.equipData.uid) return
    const { loopWidth, cellWidth } = this
    const index = this.campArr.indexOf(this.args.equipData.camp ?? 0)
    this.unschedule(this.celebrate)
    this.setDoing(true)
    this.moving = true
    this.tarCampX = Math.floor((this.loopX + ROUNDS * loopWidth) / loopWidth) * loopWidth
    if (index >= 0) this.tarCampX += loopWidth / 2 - cellWidth * index
    this.middleTarX = this.loopX + (this.tarCampX - this.loopX) / 2
  }

  /** Faster and faster until half of the way, then slower and slower. */
  private spin(): void {
    const { loopX, middleTarX, tarCampX } = this
    const half = tarCampX - middleTarX
    const speeding = loopX <= middleTarX
    const share = (half - Math.abs(middleTarX - loopX)) / half
    this.loopX += (speeding ? START_SPEED : END_SPEED) + TOP_SPEED * share ** 2
    if (this.loopX <= tarCampX) return
    this.loopX = tarCampX
    this.moving = false
    this.scheduleOnce(this.celebrate, PAUSE)
  }

  private celebrate(): void {
    this.showResult()
    this.finish()
  }

  private showResult(): void {
    this.setDoing(false)
    EquipMarkResultMan.getIns().open({ equipData: this.args.equipData })
  }

  private setDoing(on: boolean): void {
    this.doing = this.btnMark.disabled = on
  }

  override onClose(): void {
    this.unschedule(this.celebrate)
    this.moving = false
    if (this.doing) this.showResult()
  }
}
