/*
 * Decides when the level-up window may appear. A rise is shown at once, or kept in `waiting` while
 * a talk, a fight, a victory or another celebration is open or opening. When one of those windows
 * closes, goOn takes the rise out and calls open again, which repeats the whole check and may put
 * it back.
 */
import type { MasterUpGradeRow } from '#game/base/data/master/rows'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIEventType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan, type UIMan } from '#game/base/ui/UIMan'
import { TimerTool } from '#game/base/util/TimerTool'
import type { AttrDic } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'
import { BattleWinMan } from '../battle/win/BattleWinMan'
import { RewardMan } from '../notice/RewardMan'
import { ZhuXianHangRewardMan } from '../zhuXian/ZhuXianHangRewardMan'
import { MasterAttrUpgradeMan } from './attr/MasterAttrUpgradeMan'
import type { MasterLevelUpView } from './MasterLevelUpView'

export interface LevelRise {
  oldLevel: number
  newLevel: number
  oldAttr?: AttrDic
  newAttr?: AttrDic
  /** Of the new level. */
  tpl: MasterUpGradeRow | null
}

/** Talk, fight and victory lead to each other; so long the server may take to answer. */
const NEXT_FIGHT_MS = 600
/**
 * A function, so that the managers are looked up at each use and not while the module loads.
 */
const fights = () => [Game.play.scenario, Game.play.battle, BattleWinMan.getIns()]

/** Other celebrations, which come first. */
const celebrations = () => [RewardMan.getIns(), ZhuXianHangRewardMan.getIns(), MasterAttrUpgradeMan.getIns()]

/** Celebrates a new leader level, as soon as nobody fights and nothing else is celebrated. */
export class MasterLevelUpMan extends SingleUIMan<MasterLevelUpView> {
  private waiting: LevelRise | null = null

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'master/MasterLevelUp',
      zIndex: UIZindex.Z2,
      soundName: 'open_shengxing',
      blockEvent: false,
      topBar: false,
      bottomBar: false,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [UIEventType.UIManClose]: ({ prefab }) => {
        const isOne = (man: UIMan) => man.prefabName === prefab
        if (!this.waiting) return
        // After one of the fight windows the next may follow, so goOn comes later; after a
        // celebration it runs at once.
        if (fights().some(isOne)) TimerTool.once(NEXT_FIGHT_MS, this, this.goOn)
        else if (celebrations().some(isOne)) this.goOn()
      },
    }
  }

  override open(rise: LevelRise | null = null): void {
    // Two timers may run for one rise: the first goOn takes it, and the second arrives here with
    // null.
    if (!rise) return
    if ([...fights(), ...celebrations()].some(({ opened, opening }) => opened || opening)) this.wait(rise)
    else if (rise.newLevel > rise.oldLevel) super.open(rise)
  }

  /** Several rises are celebrated as one. */
  private wait(rise: LevelRise): void {
    // The start comes from the oldest rise and the rest from the newest: 10 to 11, then 11 to 13,
    // waits as 10 to 13.
    const { oldLevel, oldAttr } = this.waiting ?? rise
    this.waiting = { ...rise, oldLevel, oldAttr }
  }

  private goOn(): void {
    const rise = this.waiting
    // Emptied before open is called, since open may store the rise again and that must not be
    // wiped.
    this.waiting = null
    this.open(rise)
  }
}
