/*
 * Draws one seat by its state and turns a tap into the step which that state allows: take the hero
 * out, choose one, pay to end the cooldown or pay for the seat. The cell never changes its own
 * data. It sends requests or opens dialogs, and shows the outcome once it is given new data.
 */
import { type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliResonateTree, MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import { popIn } from '#game/base/ui/comp/entrance'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { serverNow } from '#game/base/util/tool/refreshRule'
import { Game } from '#game/Game'
import { HeroUpStarCostFilterMan } from './HeroUpStarCostFilterMan'
import { RemoveMan } from './RemoveMan'
import { askToRefresh, askToUnlockSlot } from './slotPrices'
import { type SlotEntry, SlotState } from './slots'

/** A seat below the tree. */
export class TreeHeroCell extends ListCell<SlotEntry> {
  ico!: Node
  /** By state; one of them is shown. */
  state!: Node[]
  time!: LabelCountDown

  onLoad(): void {
    this.node.on(TouchType.End, this.tap, this)
  }

  override updateData(): void {
    const { state, hero } = this.data
    // The state's number is the index of its node: Taken (0) shows the first, Locked (3) the
    // fourth, so the order in the prefab must follow SlotState.
    for (const [index, node] of this.state.entries()) node.active = index === state
    this.time.stop()
    if (state === SlotState.Taken) this.showHero(hero!.heroUid!)
    if (state !== SlotState.Resting) return
    // TreeView answers this message by building the seats anew, and a seat whose time has passed
    // then counts as Taken or Free.
    this.time.endCallback = new Handler(() => Game.msg.sendCli(MsgCliResonateTree.ResonateTreeInIt))
    // `leftTime` is a moment on the server's clock, not a duration, hence the subtraction.
    this.time.updateLeftTime(null, hero!.leftTime - serverNow())
  }

  private showHero(uid: string): void {
    const hero = Game.data.bag.hero.getItem(uid)
    this.ico.active = !!hero
    if (hero) GridTool.addItemGrid(hero, this.ico).touchEnabled = false
    else console.warn(LangTool.getStr('不存在于背包的食灵：{s0}', [uid]))
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }

  private tap(): void {
    const { state, pos } = this.data
    if (state === SlotState.Taken) this.askToLeave()
    else if (state === SlotState.Free) this.choose()
    else if (state === SlotState.Resting) askToRefresh(pos)
    else askToUnlockSlot(pos)
  }

  private askToLeave(): void {
    const { hero, pos } = this.data
    // RemoveView reads this hero without a check of its own, so a uid that the bag doesn't know
    // must stop here.
    if (!Game.data.bag.hero.getItem(hero!.heroUid!)) return
    RemoveMan.getIns().open({
      heroUid: hero!.heroUid!,
      scope: this,
      fun: () => Game.msg.sendSrv(MsgSrvResonateTree.HeroDelReq, { pos }),
    })
  }

  /** Whoever neither offers a level nor sits somewhere. */
  private choose(): void {
    // Read before the dialog opens, so the request names the seat that was tapped even if the cell
    // has since been given another.
    const { pos } = this.data
    const { lst, heroShareBag } = Game.data.resonateTreeData.data.heroShare!
    const busy = new Set([...lst, ...Object.values(heroShareBag).map(({ heroUid }) => heroUid)])
    HeroUpStarCostFilterMan.getIns().open({
      canSelectList: Game.data.bag.hero.list.filter(({ uid }) => !busy.has(uid)),
      selectHandler: new Handler(({ uid }: HeroData) =>
        Game.msg.sendSrv(MsgSrvResonateTree.HeroPutReq, { heroUid: uid!, pos }),
      ),
    })
  }
}
