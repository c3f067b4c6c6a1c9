/*
 * Lists the bouts for a single hero, with the player's progress as title. The view keeps no state
 * of its own: opening it, or an update from the server while it is open, makes updateAll read
 * wildTrialData again and rebuild everything. Each entry pairs a bout's row with the best hero
 * level, which the cells need to tell whether the bout is open.
 */
import type { Label, Node } from '#engine'
import type { TrialOneSessionRow } from '#game/base/data/wild/trialRows'
import { MsgCliWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export const TRIAL_NAME = 904038
export const TRIAL_HELP = 750115

export interface TrialOneBout {
  tpl: TrialOneSessionRow
  /** The level of the player's best hero. */
  maxLv: number
}

/** Bouts for a single hero. */
export class TrialOneView extends TabPanelView {
  list!: List<TrialOneBout>
  name1!: Label
  num!: Label
  tip!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.TrialOneupdate]: () => {
        if (this.opened) this.updateAll()
      },
    }
  }

  override onOpen(): void {
    this.updateAll()
  }

  updateAll(): void {
    this.name1.string = LangTool.getStr(TRIAL_NAME)
    this.updateList()
    this.updateTitle()
    // The bout to sweep or fight next stands first, so going to the top brings it into view. This
    // also happens on server updates, wherever the player had scrolled.
    this.list.scrollTo(0)
    this.list.appearCell(0.1)
  }

  /** The bout that can be swept and what follows it, then those that are done with. */
  private updateList(): void {
    const { roundPass } = Game.data.wildTrialData.oneData
    // The 0 covers a player without heroes, for whom Math.max would otherwise give -Infinity.
    const maxLv = Math.max(0, ...Game.data.bag.hero.list.map(({ showLevel }) => showLevel))
    const bouts = Game.tpl.getInfo(TplType.TrialOneSession)
    // With roundPass 5 the order is 5, 6, 7 and so on, then 1 to 4.
    const done = bouts.filter(({ id }) => id < roundPass)
    this.list.datas = [...bouts.filter(({ id }) => id >= roundPass), ...done].map(tpl => ({ tpl, maxLv }))
  }

  private updateTitle(): void {
    const { roundPass, roundInfos } = Game.data.wildTrialData.oneData
    const next = Game.tpl.getInfo(TplType.TrialOneSession, roundPass + 1)
    // Round records are looked up by round number. With roundPass 5, a record for round 6 with
    // levelPassMax 3 reads as wave 4; without a record it reads as wave 0.
    const begun = roundInfos[roundPass + 1]
    // Has to come first: after the last bout there is no next row, and the other texts would name
    // a bout that does not exist.
    if (!next) this.num.string = '已全部通关'
    else if (begun) this.num.string = `第${begun.round}场${begun.levelPassMax + 1}波`
    else this.num.string = `第${roundPass + 1}场0波`
  }

  override getActions(): ClickActions {
    return [[this.tip, event => Game.play.notice.showTip({ text: TRIAL_HELP, event })]]
  }
}
