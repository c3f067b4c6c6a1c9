/*
 * Lets the player put together the heroes for one mission. Each opening makes a new Party, which
 * holds the choice and its rules, and the list, the slots and the grey marks are drawn from it.
 * Taps on a hero or a taken slot go through changeMask and the fill button through AllGo; once the
 * party has changed, both redraw with showParty.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import { campsOf } from '#game/base/rules/missions'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Handler } from '#game/base/util/Handler'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { HeroFilter } from '../../hero/filter/HeroFilter'
import { passesFilter } from '../../hero/heroOrder'
import type { Companion, ManorTeahouseTaskUpCell } from './ManorTeahouseTaskCell'
import type { DispatchArgs } from './ManorTeahouseTaskMan'
import { Party } from './Party'

/** Who goes on a mission. */
export class ManorTeahouseTaskView extends UIView<DispatchArgs> {
  taskName!: Label
  taskTip!: Label
  reward!: Node
  slots!: ManorTeahouseTaskUpCell[]
  starNode!: Node
  labStar!: Label
  camps!: NativeImg[]
  list!: List<Companion>
  /** Nobody can go. */
  none!: Node
  filter!: HeroFilter
  btnYes!: Node
  btnAll!: Node
  btnClose!: Node
  private party!: Party

  override getActions(): ClickActions {
    return [
      ...this.slots.map((cell, slot) => [cell, () => this.clear(slot)] as const),
      [this.btnYes, () => this.send()],
      [this.btnAll, () => this.AllGo()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onInit(): void {
    this.filter.selectHandler = new Handler(() => {
      // A filter changes only which heroes are listed; those already chosen stay in the party even
      // if it hides them.
      this.updateList()
      this.list.scrollTo(0)
      this.list.appearCell(0.03, 1)
    })
    this.list.node.on(UIEventType.UICellClick, (_index: number, { item }: Companion) => this.changeMask(item))
  }

  override onOpen({ tpl }: DispatchArgs): void {
    // Must come before the updates below, which read the party.
    this.party = new Party(tpl)
    this.taskName.string = LangTool.getStr('【{s0}】', [LangTool.getStr(tpl.name)])
    this.taskTip.string = LangTool.getStr(tpl.des)
    GridTool.addItemGrid(ItemTool.splitStr2Arr(tpl.reward)[0]!, this.reward)
    this.labStar.string = String(tpl.star)
    const camps = campsOf(tpl)
    for (const [index, image] of this.camps.entries()) {
      // With two camps the images 0 and 1 show, and the rest are hidden.
      image.node.active = index < camps.length
      if (image.node.active) image.url = `img/base/atlas/hero/camp_a${camps[index]}`
    }
    this.updateList()
    this.updateUpList()
    this.list.scrollTo(0)
  }

  /** Heroes who aren't out already. */
  private get free(): HeroData[] {
    // Collects the uids of heroes on accepted missions into a set, so that each hero needs just
    // one lookup.
    const away = new Set(Game.data.manorData.ManorTeahouseData!.accepted.flatMap(({ heroIds }) => heroIds))
    return Game.data.bag.hero.list.filter(({ uid }) => !away.has(uid!))
  }

  private updateList(): void {
    const { job, damage, camp } = this.filter
    // The party's sort also drops heroes who have neither a fitting camp nor the star. The list
    // can thus be empty although some heroes are free.
    const { suitable, others } = this.party.sort(this.free.filter(hero => passesFilter(hero, job, damage, camp)))
    this.list.datas = [...suitable, ...others].map(item => ({ item, isMask: this.party.heroes.includes(item) }))
    this.none.active = !this.list.datas.length
  }

  private showParty(): void {
    // Changes the marks on the existing entries instead of building new ones, so the order of the
    // list stays.
    for (const entry of this.list.datas) entry.isMask = this.party.heroes.includes(entry.item)
    this.list.map(cell => cell.updateData())
    this.updateUpList()
  }

  private changeMask(hero: HeroData): void {
    MusicTool.playSound(soundType.btn_base)
    if (this.party.heroes.includes(hero)) this.party.remove(hero)
    else {
      const text = this.party.add(hero)
      // A refused hero leaves the party as it was, so there is nothing to redraw.
      if (text) return void Game.play.notice.showToast({ text })
    }
    this.showParty()
  }

  private clear(slot: number): void {
    const hero = this.party.heroes[slot]
    // The hero is in the party, so changeMask removes them and later heroes move up a slot. A tap
    // on an empty slot does nothing.
    if (hero) this.changeMask(hero)
  }

  private updateUpList(): void {
    const { heroes, mission } = this.party
    for (const [index, cell] of this.slots.entries()) {
      // A mission with a max of 3 shows slots 0 to 2; those without a hero get null, which clears
      // their icon.
      cell.node.active = index < mission.max
      if (cell.node.active) cell.data = heroes[index] ?? null
    }
    this.updateCamp()
  }

  /** What is still missing stays grey. */
  private updateCamp(): void {
    UITool.setNodeGray(this.starNode, !this.party.hasStar)
    for (const [index, camp] of campsOf(this.party.mission).entries())
      if (this.camps[index]) UITool.setNodeGray(this.camps[index].node, !this.party.hasCamp(camp))
  }

  private AllGo(): void {
    // Picks from all free heroes, whatever the filter says, and replaces the earlier choice.
    const complete = this.party.fill(this.free)
    this.filter.reset()
    this.showParty()
    // The heroes that were found stay in their slots even if the star or a camp is missing.
    if (!complete) Game.play.notice.showToast({ text: '条件不足' })
  }

  private send(): void {
    const heroIds = this.party.heroes.map(({ uid }) => uid!)
    // The window stays open here; the server's reply closes it.
    Game.msg.sendSrv(MsgSrvManor.ManorTeahouseAcceptTaskReq, { taskId: this.party.mission.id, heroIds })
  }
}
