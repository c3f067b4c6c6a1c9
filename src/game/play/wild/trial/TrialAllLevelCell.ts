import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { TrialAllBout } from './TrialAllView'

/** A bout for teams; a touch shows what it brings. */
export class TrialAllLevelCell extends ListCell<TrialAllBout> {
  cnum!: Label
  portrait!: NativeImg
  faguang!: Node
  btnFighting!: Node
  over!: Node
  suo!: Node
  tip!: Node
  bnum!: Node
  sy!: Label

  onLoad(): void {
    this.node.on(TouchType.End, this.onTarget, this)
    this.btnFighting.on(TouchType.End, (event: TouchEvent) => {
      event.stopPropagation()
      this.data.fight.run()
    })
  }

  override updateData(): void {
    const { session, proid } = this.data.tpl
    const { roundPass, roundInfos } = Game.data.wildTrialData.getCopyData()
    const record = roundInfos[session]
    this.cnum.string = `第${StrTool.getChineseNum(session)}场`
    this.portrait.url = `img/hero/${Game.tpl.getInfo(TplType.Hero, null, { protoId: proid })[0]?.portrait}`
    const current = session === roundPass + 1
    this.faguang.active = this.btnFighting.active = current
    this.over.active = session <= roundPass
    this.suo.active = this.tip.active = session > roundPass + 1
    this.bnum.active = !!record
    this.sy.string = String(record?.levelPassMax ?? 0)
  }

  private onTarget(): void {
    MusicTool.playSound(soundType.btn_base)
    this.data.cell.run(this.data.tpl.session)
    this.faguang.active = true
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
