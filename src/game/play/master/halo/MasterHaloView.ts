/*
 * Shows the list of halos and the details of the selected one, either its locked or its unlocked
 * half. Clicks change the selection, open another window or send a request to the server; halo
 * messages then lead back to the refresh. The refresh settles which halo is selected, rebuilds the
 * list and ends by filling the details, so these two cannot disagree.
 */
import type { Label, Node } from '#engine'
import type { HaloRow } from '#game/base/data/master/haloRows'
import { MsgCliPlayer, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { haloStep } from '#game/base/rules/halos'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell4 } from '#game/base/util/cell/CostCell4'
import { MusicTool } from '#game/base/util/MusicTool'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { skillsOf } from '../../bag/prop/haloLevels'
import { MasterActiveHaloMan } from './MasterActiveHaloMan'
import type { HaloEntry } from './MasterHaloCell'
import type { HaloSkillEntry } from './MasterHaloSkillCell'
import { MasterHaloUpgradeMan } from './MasterHaloUpgradeMan'
import { MasterHaloYokeMan } from './MasterHaloYokeMan'

const HELP = 750031
const REBORN = '<color = #615F59>重生后光环将回到初始状态，是否重生？</c>'

/** The leader's halos, one of them close up: asleep or awake. */
export class MasterHaloView extends TabPanelView {
  list!: FullList<HaloEntry>
  labTotal!: Label
  labName!: Label
  lockMark!: Node
  lockNode!: Node
  lockSkills!: FullList<HaloSkillEntry>
  price!: CostCell4
  btnUnlock!: Node
  dotUnlock!: Node
  unlockNode!: Node
  labLevel!: Label
  attrs!: FullList<Attr>
  skills!: FullList<HaloSkillEntry>
  btnUpgrade!: Node
  dotUpgrade!: Node
  fullNode!: Node
  btnReborn!: Node
  btnYoke!: Node
  tipBtn!: Node
  /**
   * 0 means that none is chosen yet; the next refresh then looks for one.
   */
  private selected = 0
  /**
   * Set by the refresh before the details are drawn, which look up the halo's name here.
   */
  private rows: HaloRow[] = []

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.HaloUnlock]: body => {
        MasterActiveHaloMan.getIns().open(body)
        this.refresh()
      },
      [MsgCliPlayer.HaloUpgrade]: () => this.refresh(),
      [MsgCliPlayer.HaloReborn]: () => this.refresh(),
      [MsgCliPlayer.HaloSelectChange]: ({ haloId }) => this.select(haloId),
    }
  }

  override getActions(): ClickActions {
    // A function, so that each click reads the selection of that moment and not the one from when
    // the actions were listed.
    const type = () => ({ type: this.selected })
    return [
      [this.tipBtn, () => Game.play.notice.showTip({ text: HELP })],
      [this.btnYoke, () => MasterHaloYokeMan.getIns().open()],
      [this.btnReborn, () => this.askReborn()],
      [this.btnUnlock, () => Game.msg.sendSrv(MsgSrvPlayer.HaloUnlockReq, type())],
      [this.btnUpgrade, () => MasterHaloUpgradeMan.getIns().open(type())],
    ]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UICellClick, (_index: number, { id }: HaloEntry) => this.select(id))
  }

  override onOpen(): void {
    this.refresh()
    this.list.appearCell()
    MusicTool.playSound('open_guanghuan')
  }

  private select(haloId: number): void {
    this.selected = haloId
    this.refresh()
  }

  private askReborn(): void {
    // Taken when the question is asked, so a yes applies to this halo even if the selection has
    // changed meanwhile.
    const { selected: type } = this
    const yesCallback = () => Game.msg.sendSrv(MsgSrvPlayer.HaloRebornReq, { type })
    Game.play.notice.showMsgBox({ text: REBORN, type: 1, yesCallback })
  }

  private refresh(): void {
    const { haloData } = Game.data.player
    const { master } = Game.play
    // A row without a sort value counts as 0.
    this.rows = Game.tpl.getInfo(TplType.Halo).sort((a, b) => (a.sort ?? 0) - (b.sort ?? 0))
    // A selection already made stays. Otherwise the order is: the halo asked for through
    // `master.haloId`, the row whose sort is 1, the first row, and 0 if there are no rows.
    this.selected ||= master.haloId || (this.rows.find(({ sort }) => sort === 1) ?? this.rows[0])?.id || 0
    // Cleared once read, so the wish does not come back on a later opening.
    master.haloId = 0
    this.list.datas = this.rows.map(({ id, name }) => ({
      id,
      name,
      unlock: !!haloData.itemDics[id],
      select: id === this.selected,
      ready: haloData.canStep(id),
    }))
    // The sum of levels needs at least one halo to count, so the button is hidden until one is
    // held.
    this.btnYoke.active = haloData.items.length > 0
    this.labTotal.string = LangTool.getStr('Lv.{s0}', [haloData.totalLevel])
    this.showSelected()
  }

  private showSelected(): void {
    const { selected: type } = this
    const { haloData } = Game.data.player
    const halo = haloData.itemDics[type]
    // A halo not held yet has no level; the step found for it supplies the price of unlocking
    // below.
    const step = haloStep(Game.tpl, type, halo?.level)
    this.labName.string = LangTool.getStr(this.rows.find(({ id }) => id === type)?.name)
    this.unlockNode.active = !!halo
    // A halo that never rose brings nothing back.
    this.btnReborn.active = (halo?.level ?? 0) > 1
    // The opposite of `unlockNode`, so exactly one of the two halves is visible.
    this.lockMark.active = this.lockNode.active = !halo
    const skills = skillsOf(type)
    if (halo) {
      this.labLevel.string = LangTool.getStr('{s0}级', [halo.level])
      this.attrs.datas = AttrTool.attrDic2Arr(haloData.getUpAttr(type))
      // A skill is awake from its own level on: at level 5 those of levels 1 and 5 are, that of
      // level 10 is not.
      this.skills.datas = skills.map(({ skillId, tpl }) => ({ skillId, tpl, activated: halo.level >= tpl.lv }))
      // Button and full sign exclude each other: with no step left, the sign takes the button's
      // place.
      this.btnUpgrade.active = !!step
      this.fullNode.active = !step
      this.dotUpgrade.active = haloData.canStep(type)
      // The rest fills the locked half, which is hidden for a halo that is held.
      return
    }
    this.lockSkills.datas = skills.map(({ skillId, tpl, unlockLv }) => ({ skillId, tpl, unlockLv }))
    // Just the first cost is shown. With no step or an empty cost there is no price, and its cell
    // is hidden instead of being given undefined.
    const [price] = ItemTool.splitStr2Arr(step?.cost)
    this.price.node.active = !!price
    if (price) this.price.data = price
    this.dotUnlock.active = haloData.canStep(type)
  }
}
