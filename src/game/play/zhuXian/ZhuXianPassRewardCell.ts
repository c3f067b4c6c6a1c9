/*
 * Draws one pass reward and picks one of three looks for it: claim, go or unfinished. The choice
 * compares the last passed stage with the reward's stage and with that of the entry before it.
 * Claiming only sends a request; the list is rebuilt by its view when the reward status changes.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { ZhuXianRow } from '#game/base/data/zhuXian/rows'
import { MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { Shown } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { passedStage } from './stages'
import { ZhuXianPassRewardMan } from './ZhuXianPassRewardMan'

export interface PassReward {
  tpl: ZhuXianRow
  /** The stage of the reward before it in the list. */
  preTpl?: ZhuXianRow
}

/** What the first pass of a stage brings. */
export class ZhuXianPassRewardCell extends ListCell<PassReward> {
  labTitle!: Label
  rewards!: FullList<Shown>
  btnGet!: Node
  btnGo!: Node
  unFinished!: Node

  onLoad(): void {
    this.btnGet.on(TouchType.End, () =>
      Game.msg.sendSrv(MsgSrvZhuXian.AdventurePassRewardReq, { id: this.data.tpl.id }),
    )
    this.btnGo.on(TouchType.End, () => {
      // Closes the reward list before the story window is opened.
      ZhuXianPassRewardMan.getIns().close()
      Game.play.zhuXian.open()
    })
  }

  override updateData(): void {
    const { tpl, preTpl } = this.data
    const passed = passedStage()
    // Before any stage is passed there may be no row, and the title then shows 0.
    const reached = Game.tpl.getInfo(TplType.ZhuXian, passed)?.section ?? 0
    this.rewards.datas = ItemTool.splitStr2Arr(tpl.extraRwd)
    this.labTitle.string = LangTool.getStr('通关{s0}({s1})', [tpl.section, reached])
    this.btnGet.active = passed >= tpl.id
    // With rewards at 10, 20 and 30 and stage 12 passed, 10 can be claimed, 20 shows go, and 30
    // stays unfinished because 20 isn't reached. The first entry has no predecessor and needs no
    // such check.
    this.btnGo.active = passed < tpl.id && (!preTpl || passed >= preTpl.id)
    this.unFinished.active = !this.btnGet.active && !this.btnGo.active
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }

  override doAppear(): void {
    this.doAppearHeng()
  }
}
