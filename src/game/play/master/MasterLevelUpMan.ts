import type { MasterUpGradeRow } from '#game/base/data/rows/player'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIEventType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { AttrDic } from '#game/base/util/tool/AttrTool'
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

/** Other celebrations, which come first. */
const celebrations = () => [
  RewardMan.getIns(),
  ZhuXianHangRewardMan.getIns(),
  MasterAttrUpgradeMan.getIns(),
  BattleWinMan.getIns(),
]

/** Celebrates a new leader level, as soon as nothing else is celebrated. */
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
        if (this.waiting && celebrations().some(({ prefabName }) => prefabName === prefab)) this.goOn()
      },
    }
  }

  override open(rise: LevelRise | null = null): void {
    if (!rise) return
    if (celebrations().some(({ opened, opening }) => opened || opening)) this.wait(rise)
    else if (rise.newLevel > rise.oldLevel) super.open(rise)
  }

  /** Several rises are celebrated as one. */
  private wait(rise: LevelRise): void {
    const { oldLevel, oldAttr } = this.waiting ?? rise
    this.waiting = { ...rise, oldLevel, oldAttr }
  }

  private goOn(): void {
    const rise = this.waiting
    this.waiting = null
    this.open(rise)
  }
}
