import { type Label, type Node, stopTweens, tween } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { BattleRecord, Side } from '../record'
import { BattleStatMan } from '../stat/BattleStatMan'
import { getMvpTid } from './mvp'

/** How a fight ended. Modes add what their own windows want to know. */
export interface BattleResultArgs {
  /** Of the mode. */
  funcId: number
  /** Absent when the mode does not hold the record any more. */
  play?: BattleRecord | null
  reward?: { items?: ItemRecord[] } | null
  /** The stage of the main story. */
  combatId?: number
  /** All fights of a stage that several teams fought. */
  reports?: readonly BattleRecord[] | null
  tip?: string
}

const SHOWN_MS = 10000

/** What the windows of victory and defeat share: headline, mode, the best hero, statistics, and the time they stay. */
export abstract class ResultView<Args extends BattleResultArgs = BattleResultArgs> extends UIView<Args> {
  /** The headline. */
  nodeTitle!: Node
  labTitle!: Label
  return!: Node
  sure!: Node
  statistics!: Node
  labCD!: LabelCountDown
  /** Holds the best hero. */
  modelBox!: Node
  model!: SpineEffect
  camp!: NativeImg
  heroName!: Label
  protected args: Args | null = null
  private glow: SpineEffect | null = null

  /** Opens the window of the mode. */
  protected abstract back(): void

  override onOpen(args: Args): void {
    this.args = args
    stopTweens(this)
    this.slamTitle()
    this.labCD.updateLeftTime('[s]秒后关闭', SHOWN_MS)
    TimerTool.once(SHOWN_MS, this, this.emitClose)
    this.enterModel()
  }

  override onClose(): void {
    TimerTool.clear(this, this.emitClose)
    this.labCD.stop()
    stopTweens(this)
    this.args = null
  }

  private slamTitle(): void {
    const { nodeTitle } = this
    stopTweens(nodeTitle)
    nodeTitle.scale = 2
    nodeTitle.active = false
    tween(nodeTitle).delay(0.3).set({ active: true }).to(0.1, { scale: 1 }).start()
  }

  private enterModel(): void {
    const { modelBox } = this
    stopTweens(modelBox)
    modelBox.scale = 2
    modelBox.opacity = 0
    tween(modelBox).to(0.3, { scale: 0.8, opacity: 255 }).to(0.12, { scale: 1 }).start()
  }

  /** A burst over the headline, and light behind the best hero. */
  protected celebrate(): void {
    tween<ResultView<Args>>(this)
      .delay(0.5)
      .call(() => this.burst())
      .start()
    this.playGuang()
  }

  private burst(): void {
    const effect = UITool.getSpineEffect()
    effect.init({ loop: false })
    effect.url = 'ui/battle/tiaozhanchenggong'
    this.labTitle.node.parent!.parent!.addChild(effect.node)
  }

  /** Light behind the best hero. */
  private playGuang(): void {
    this.glow?.node.destroy()
    const { node, modelBox } = this
    this.glow = UITool.getSpineEffect()
    this.glow.init({
      loop: true,
      animationSeq: [
        { animation: 'default', loop: false },
        { animation: 'default1', loop: true },
      ],
    })
    this.glow.url = 'ui/battle/over/5'
    this.glow.node.setPosition(modelBox.x, modelBox.y)
    this.glow.node.scale = 1.4
    node.addChild(this.glow.node, node.children.indexOf(modelBox))
  }

  /** The player stands there when no hero did anything, or nobody knows. */
  protected showBest(side: Side): void {
    const play = this.args?.play
    const tid = play && getMvpTid(play, side)
    const hero = tid ? Game.tpl.getInfo(TplType.Hero, tid) : null
    this.camp.node.active = !!hero
    if (hero) {
      this.model.url = `${hero.model}/ui`
      this.heroName.string = LangTool.getStr(hero.name)
      this.camp.url = `img/base/atlas/hero/camp${hero.camp}`
      return
    }
    this.showNobody()
  }

  protected showNobody(): void {
    const { sex, name = '' } = Game.data.player
    const looks = Game.tpl.getInfo(TplType.skin, null, { default: 1 })
    this.model.url = `${(looks.find(({ gender }) => gender === sex) ?? looks[0])?.model}/ui`
    this.heroName.string = name
  }

  override getActions(): ClickActions {
    return [
      [this.return, () => this.goBack()],
      [this.sure, () => this.emitClose()],
      [this.statistics, () => this.openStatistics()],
    ]
  }

  private goBack(): void {
    this.back()
    this.emitClose()
  }

  private openStatistics(): void {
    const { play, reports } = this.args ?? {}
    const first = play ?? reports?.[0]
    if (first) BattleStatMan.getIns().open({ play: first, reports })
  }
}
