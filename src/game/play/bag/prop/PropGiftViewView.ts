/*
 * Lists the contents of a pack, says how it gives them and offers to open it. On opening, the
 * pack's reward text becomes entries through getItemArr, with chances if the pack is random;
 * PropGiftViewCell draws them. Opening the pack is left to PropTipMan.
 */
import type { Label } from '#engine'
import type { PropData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { PropType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { chancesOf } from './chances'
import { PropTipMan } from './PropTipMan'

/** How a pack gives what it holds, by its type. */
const rules: Readonly<Record<number, string>> = {
  3: '开启时可获得以上所有道具',
  4: '开启时会随机开出以上任意道具',
  5: '开启时可自选以上任意道具',
}

export interface PackEntry {
  item: ItemRecord
  /** In 1/100000, for packs that give one entry by chance. */
  power?: number
}

/** Entries of a random pack have their weight as a fourth field. */
export function getItemArr(rwd: string, random: boolean): PackEntry[] {
  if (!random) return ItemTool.splitStr2Arr(rwd).map(item => ({ item }))
  const entries = rwd.split('#').map(entry => entry.split(':').map(Number))
  // Takes the weights of the whole pack at once, and the results are matched to the entries by
  // position. For "1:5:2:30#1:6:1:10" the weights are 30 and 10, and the first chance belongs to
  // item 5.
  const chances = chancesOf(entries.map(([, , , weight]) => weight))
  return entries.map(([type = 0, tid = 0, num], i) => ({ item: { type, tid, num }, power: chances[i] }))
}

export class PropGiftViewView extends UIView<PropData> {
  labTitle!: Label
  list!: List<PackEntry>
  autoCenter!: ListAutoCenter
  labRule!: Label
  btnSure!: ScaleBtn
  btnOpen!: ScaleBtn
  private prop!: PropData

  override getActions(): ClickActions {
    return [
      [this.btnSure, () => this.emitClose()],
      [this.btnOpen, () => this.openPack()],
    ]
  }

  override onOpen(prop: PropData): void {
    this.prop = prop
    const pack = Game.tpl.getInfo(TplType.GiftPack, prop.tid)
    if (!pack) return
    this.labTitle.string = LangTool.getStr(prop.name)
    const entries = getItemArr(pack.rwd, pack.type === PropType.RandomGift)
    this.autoCenter.updateLength(entries.length)
    this.list.datas = entries
    this.list.scrollTo(0)
    // A type without a rule leaves the line blank.
    this.labRule.string = rules[pack.type] ?? ''
    // A prop without a uid can be looked at here but not opened.
    this.btnOpen.node.active = !!prop.uid
  }

  private openPack(): void {
    PropTipMan.getIns().useProp(this.prop)
    this.emitClose()
  }
}
