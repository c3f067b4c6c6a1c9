/*
 * Shows the spices that a hero wears, the sum of their attributes and the skill they wake, and
 * leads to the suits, the shop and the workshop. Opening stores the hero, plays the entrance and
 * fills the window; later messages about the same hero fill it again. The cells' resting places
 * are recorded once at the start, because the entrance moves the cells. The last known state of
 * the skill is kept too, so its waking can be noticed.
 */
import { type Node, stopTweens, tween } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliHero, MsgSrvHero, MsgSrvSpicesMaking } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Attr } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'
import { HeroNewSkillMan } from '#game/play/hero/skill/HeroNewSkillMan'
import type { HeroSpicesCell } from './HeroSpicesCell'
import type { HerpSpicesSkillCell } from './heroSpicesCells'
import { SpicesSuitMan } from './SpicesSuitMan'

const HELP = 750125
const SPICE_SHOP = 20
/** Seconds until the wheel shows, and until its places fly out. */
const WHEEL_AT = 0.3
const PLACES_AT = 0.4

/** A hero's spices around a wheel, and the skill that they wake. */
export class HeroSpicesView extends UIView<{ heroData: HeroData }> {
  tip!: Node
  close!: Node
  btnImg!: Node
  btnSuit!: Node
  btnUnload!: Node
  btnLane!: Node
  btnShop!: Node
  /** On the way to the workshop. */
  dot1!: Node
  rotal!: Node
  cells!: HeroSpicesCell[]
  skill!: HerpSpicesSkillCell
  list!: FullList<Attr>
  no!: Node
  private hero!: HeroData
  /** Whether the suit's skill was awake when it was last shown. */
  private awake = false
  /**
   * Where the cells rest, in the order of cells; both the entrance and the flight count from here.
   */
  private places: { x: number; y: number }[] = []

  override getHandlers(): MsgHandlers {
    // Messages about other heroes are ignored, as are those that come before a first opening has
    // set the hero.
    const own = ({ heroUid }: { heroUid?: string }) => {
      if (this.hero && heroUid === this.hero.uid) this.refresh()
    }
    return {
      [MsgCliHero.SpicesOn]: own,
      [MsgCliHero.SpicesOff]: own,
      [MsgCliHero.SpicesLvUp]: own,
      [MsgCliHero.SpicesWashs]: own,
      [MsgCliHero.SpicesChange]: () => this.showDot(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.close, () => this.emitClose()],
      [this.btnImg, () => Game.play.notice.showToast({ text: '暂无图鉴功能' })],
      [this.btnSuit, () => SpicesSuitMan.getIns().open(this.hero)],
      [this.btnUnload, () => this.unload()],
      [this.btnLane, () => Game.msg.sendSrv(MsgSrvSpicesMaking.SpicesMakingAllRecordReq)],
      [this.btnShop, () => Game.play.shop.open({ shopID: SPICE_SHOP })],
    ]
  }

  override onInit(): void {
    // This has to happen before comeIn moves a cell, or the places would shrink with the next
    // opening.
    this.places = this.cells.map(({ node: { x, y } }) => ({ x, y }))
  }

  override onOpen({ heroData }: { heroData: HeroData }): void {
    this.hero = heroData
    // Noted before refresh, so that a skill already awake on opening isn't announced as new.
    this.awake = this.isAwake
    this.comeIn()
    this.refresh()
  }

  private unload(): void {
    const { uid, spicesDic } = this.hero
    // The keys of spicesDic are the filled positions, so one request empties them all.
    Game.msg.sendSrv(MsgSrvHero.SpicesOffReq, { heroUid: uid!, posList: Object.keys(spicesDic) })
  }

  // ---- how it looks --------------------------------------------------------------------------------

  private comeIn(): void {
    // A quick reopening would otherwise meet a flight still waiting from the last time.
    this.unschedule(this.flyOut)
    const { rotal, cells, places } = this
    stopTweens(rotal)
    rotal.opacity = 0
    tween(rotal).delay(WHEEL_AT).to(0.3, { opacity: 255 }).start()
    for (const [index, { node }] of cells.entries()) {
      const { x, y } = places[index]!
      stopTweens(node)
      // Cells start halfway to the centre: one that rests at (200, -80) begins at (100, -40),
      // unseen.
      node.setPosition(x / 2, y / 2)
      node.opacity = 0
    }
    this.showControls(false)
    // The controls stay hidden until the flight begins, a moment after the wheel starts to fade
    // in.
    this.scheduleOnce(this.flyOut, PLACES_AT)
  }

  private flyOut(): void {
    this.showControls(true)
    // Position and opacity run in one tween, so a cell becomes visible while it springs to its
    // place.
    for (const [index, { node }] of this.cells.entries())
      tween(node)
        .to(1, { ...this.places[index]!, opacity: 255 }, 'elasticOut')
        .start()
  }

  private showControls(on: boolean): void {
    for (const node of [this.tip, this.close, this.btnSuit, this.skill.node]) node.active = on
  }

  private get isAwake(): boolean {
    return !!HeroTool.getHeroXLSkillTpl(this.hero)?.active
  }

  private refresh(): void {
    const heroData = this.hero
    // Positions count from 1: the cell at index 0 shows position 1. The order of cells in the
    // prefab therefore decides which position a cell stands for.
    for (const [index, cell] of this.cells.entries()) cell.data = { heroData, pos: index + 1 }
    this.showSkill()
    const attrs = HeroTool.getSpicesAllAtt(heroData)
    this.list.datas = attrs
    this.no.active = !attrs.length
    this.showDot()
  }

  private showSkill(): void {
    // The old state is taken out before it is overwritten below; comparing the two finds the
    // moment of waking.
    const { hero: heroData, awake } = this
    this.skill.data = { skillId: heroData.tpl.xlSkill ?? 0, heroData }
    this.awake = this.isAwake
    // Opens on the step from asleep to awake alone. If the skill falls asleep and wakes again
    // while the window is open, it is announced again.
    if (this.awake && !awake) HeroNewSkillMan.getIns().open(HeroTool.getHeroXLSkillTpl(heroData)!)
  }

  private showDot(): void {
    this.dot1.active = Game.data.SpicesMaking.getFreeUpdateNum() > 0
  }
}
