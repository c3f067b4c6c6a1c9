/*
 * Shows a treasure's name, quality, attributes and number of blessed heroes, with buttons that
 * depend on where the window was opened from. ItemTipView supplies the item display and the
 * handling of the button row. Each of the three treasure buttons closes this window first and then
 * strengthens the treasure, takes it off its hero, or opens the switch window.
 */
import type { Label, Node } from '#engine'
import type { TreasureData } from '#game/base/data/bag/items'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ItemTipView } from '../ItemTipView'
import { showQualityHead } from '../qualityHead'
import { writeLines } from '../writeLines'
import { TreasureStrengtheningMan } from './TreasureStrengtheningMan'
import { TreasureSwitchMan } from './TreasureSwitchMan'
import { type TreasureArgs, takeFrom } from './treasures'

/**
 * Whoever passes 2 must pass heroData too, since the buttons for taking off and switching rely on
 * it.
 */
export interface TreasureTipArgs extends TreasureArgs {
  /** 1: the bag. 2: its holder. Without it the tip only shows. */
  from?: number
}

const FROM_BAG = 1
const FROM_HERO = 2
/** Of the row of buttons, with one and with more. */
const ROW_WIDTH = { one: 264, more: 720 }

export class TreasureTipView extends ItemTipView<TreasureTipArgs> {
  /**
   * Narrows the type of the inherited field without creating a new one, which could overwrite what
   * the base class put there.
   */
  declare protected item: TreasureData
  imgQuality!: NativeImg
  att!: Label[]
  labEffect!: Label
  actions!: Node
  gh!: ScaleBtn
  xx!: ScaleBtn
  up!: ScaleBtn
  private args!: TreasureTipArgs

  override getActions(): ClickActions {
    // The arguments are picked up before closing, so the action doesn't depend on what closing
    // does to the view.
    const leave = (action: (args: TreasureTipArgs) => void) => () => {
      const { args } = this
      this.emitClose()
      action(args)
    }
    return [
      ...super.getActions(),
      [
        this.up,
        leave(({ treasureData, heroData }) => {
          // The bag is closed before the strengthening window opens, also when the tip was opened
          // from a hero.
          Game.play.bag.close()
          TreasureStrengtheningMan.getIns().open({ treasureData, heroData })
        }),
      ],
      [this.xx, leave(({ treasureData, heroData }) => takeFrom(heroData!, treasureData))],
      [this.gh, leave(({ heroData }) => TreasureSwitchMan.getIns().open({ heroData: heroData! }))],
    ]
  }

  override onOpen(args: TreasureTipArgs): void {
    this.args = args
    const { treasureData, from } = args
    this.showItem(treasureData)
    const { quality, yid, att, playNum } = treasureData.tpl
    showQualityHead(this.imgQuality, this.labName, LangTool.getStr(yid), quality)
    writeLines(
      this.att,
      AttrTool.splitStr2Arr(att).map(attr => AttrTool.toNameValueStr(attr)),
    )
    this.labEffect.string = LangTool.getStr('同时加持{s0}位食灵', [playNum])
    // Opened with 2, the tip offers all three buttons; with 1, just the one for strengthening;
    // without from, none of them.
    const buttons = [
      [this.gh, from === FROM_HERO],
      [this.xx, from === FROM_HERO],
      [this.up, from === FROM_HERO || from === FROM_BAG],
    ] as const
    this.showButtons(this.actions, buttons, ROW_WIDTH)
  }
}
