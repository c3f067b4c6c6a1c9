import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import type { SweetCheckpointRow } from '#game/base/data/wild/sweetMapRows'
import { CHECKPOINTS, type SweetCheckpoint } from '#game/base/rules/sweetMap'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { Game } from '#game/Game'
import { FsmCheckpointTipMan } from './FsmCheckpointTipMan'

export interface CheckpointSpot {
  /** 0 beyond the chapter's last checkpoint. */
  chanpter: number
  tpl?: SweetCheckpointRow
  /** Absent while it isn't passed. */
  levelMap?: SweetCheckpoint
  /** Its place on the path, 1 the nearest. */
  id: number
  /** Within the chapter. */
  levelNum: number
  /** The one to fight for now. */
  isCan: boolean
}

/** A finger that went further moved the path. */
const SLIP = 30

/** A checkpoint on the path. */
export class FsmCheckpointCell extends Cell<CheckpointSpot> {
  picture!: NativeImg
  labName!: Label
  stars!: Node[]
  perfect!: Node
  far!: Node
  fresh!: Node

  onLoad(): void {
    this.node.on(TouchType.End, this.onTouch, this)
  }

  override updateData(): void {
    const { chanpter, levelNum, levelMap, isCan } = this.data
    const count = levelMap?.challenge.length ?? 0
    this.labName.string = `${chanpter}-${levelNum}`
    for (const [index, star] of this.stars.entries()) star.active = index < count
    this.perfect.active = count === this.stars.length
    this.fresh.active = isCan
    this.far.active = !levelMap && !isCan
    if (levelNum <= CHECKPOINTS) this.picture.url = `img/wild/findSweetMap/chapter${levelNum}`
  }

  private onTouch({ location, startLocation }: TouchEvent): void {
    const { tpl, levelNum, levelMap, isCan } = this.data
    if (!tpl || Math.abs(location.y - startLocation.y) > SLIP) return
    if (levelMap || isCan) FsmCheckpointTipMan.getIns().open({ tpl, levelNum, levelMap })
    else Game.play.notice.showToast({ text: '请先通关上一个关卡' })
  }
}
