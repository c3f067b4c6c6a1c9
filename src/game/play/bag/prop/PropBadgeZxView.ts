/*
 * Lets the player pick skills for a badge to come and sends them to the server. Opening looks up
 * the box, lists the skills of its group and then fills the slots. The isMask flags of the listed
 * options are the record of what is chosen: a tap on an option or on a filled slot goes through
 * selectDown, and updateContent derives tmpData and the slots from the flags again.
 */
import type { Label, Node } from '#engine'
import { BadgeData } from '#game/base/data/bag/BadgeData'
import type { PropData } from '#game/base/data/bag/items'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { type BadgeSkillCell, UNKNOWN } from '../badge/BadgeSkillCell'
import { BadgeTipMan } from '../badge/BadgeTipMan'
import { BadgeSkillGridTool } from '../badge/skillTip/BadgeSkillGridTool'
import type { SkillOption } from './PropBadgeZxCell'

const HELP = 750133
const ENOUGH = 750134
const QUESTION = 750137
const SKILLS = 2
/** Tells the badge's tip that there is nothing to do with it yet. */
const PREVIEW = 3

export class PropBadgeZxView extends UIView<{ propData: PropData }> {
  labTitle!: Label
  btnTip!: Node
  /** The badge to come. */
  ctn!: Node
  slots!: BadgeSkillCell[]
  list!: List<SkillOption>
  btnSure!: ScaleBtn
  private prop!: PropData
  private box!: TplRow<typeof TplType.BadgeCustom>
  /** In the order of the list. */
  private tmpData: SkillOption[] = []

  override getActions(): ClickActions {
    return [
      [this.btnTip, () => Game.play.notice.showTip({ text: HELP })],
      [this.btnSure, () => this.confirm()],
      ...this.slots.map((slot, i) => [slot, () => this.onContentClick(i)] as const),
    ]
  }

  override onOpen({ propData }: { propData: PropData }): void {
    const box = Game.tpl.getInfo(TplType.BadgeCustom, propData.tid)
    if (!box) return
    this.prop = propData
    this.box = box
    this.labTitle.string = LangTool.getStr(propData.name)
    this.showBadge(box.badgeid)
    // The list comes before the slots, because updateContent reads the list's options. They start
    // unchosen, so the slots open as unknown.
    this.updateDown()
    this.updateContent()
  }

  private showBadge(tid: number): void {
    const badgeData = new BadgeData({ tid, num: 1 })
    GridTool.addItemGrid(badgeData, this.ctn).clickHandle = () =>
      BadgeTipMan.getIns().open({ badgeData, from: PREVIEW })
  }

  private updateDown(): void {
    const selectDown = (option: SkillOption) => this.selectDown(option)
    const options = Game.tpl.getInfo(TplType.BadgeSkill, null, { group: this.box.group }).flatMap(({ skillid }) => {
      const tpl = Game.tpl.getInfo(TplType.Skill, skillid)
      // A skill without a score row counts as 0 and sorts behind those with a positive one; a
      // skill without a row of its own is left out.
      const sortId = Game.tpl.getInfo(TplType.BadgeSkillScore, skillid)?.rare ?? 0
      return tpl ? [{ tpl, sortId, isMask: false, selectDown }] : []
    })
    this.list.datas = options.sort((a, b) => b.sortId - a.sortId)
    this.list.scrollTo(0)
    this.list.appearCell()
  }

  private selectDown(option: SkillOption): void {
    // The limit applies to additions alone. A chosen option passes even when the box is full, or
    // it could not be taken back.
    if (!option.isMask && this.tmpData.length >= this.box.number) {
      Game.play.notice.showToast({ text: LangTool.getStr(ENOUGH) })
      return
    }
    option.isMask = !option.isMask
    this.list.refresh()
    this.updateContent()
  }

  private updateContent(): void {
    // Filtering keeps the order of the list, not of the taps: choosing the third option and then
    // the first puts the first into slot 0 and the third into slot 1.
    this.tmpData = this.list.datas.filter(({ isMask }) => isMask)
    for (const [i, slot] of this.slots.entries()) {
      slot.data = this.tmpData[i]?.tpl.id ?? UNKNOWN
      // A tap puts the skill back.
      BadgeSkillGridTool.offClick(slot.icon)
    }
  }

  private onContentClick(index: number): void {
    const option = this.tmpData[index]
    // An unfilled slot has no option behind it, so a tap there does nothing.
    if (!option) return
    MusicTool.playSound('btn_base')
    this.selectDown(option)
  }

  private confirm(): void {
    // Fixed before the question is asked, so the names shown and the ids sent come from the same
    // choice.
    const chosen = this.tmpData.slice(0, SKILLS).map(({ tpl }) => tpl)
    if (chosen.length < SKILLS) {
      Game.play.notice.showToast({ text: '请选中两个自选技能' })
      return
    }
    Game.play.notice.showMsgBox({
      text: LangTool.getStr(
        QUESTION,
        chosen.map(({ name }) => LangTool.getStr(name)),
      ),
      type: 1,
      yesCallback: () => {
        this.emitClose()
        Game.msg.sendSrv(MsgSrvBag.PropBadgeZxReq, { tid: this.prop.tid, skills: chosen.map(({ id }) => id) })
      },
    })
  }
}
