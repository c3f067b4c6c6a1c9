/*
 * Holds the pages of the tournament window: bracket, guesses, own fights and support tasks. The
 * three fight pages share a base class that draws lists of fights and opens the visible page again
 * when the tournament moves on. They ask the server when opened or when a tab is chosen, and draw
 * when the answer comes, provided the page is still visible. The support page draws from stored
 * task and tournament data and redraws when its tasks change.
 */
import type { Label, Node } from '#engine'
import { MsgCliClassic, MsgSrvClassic } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { onTasks } from '#game/play/task/onTasks'
import { type ShownTask, taskEntries } from '../../task/taskEntries'
import type { ClassicFight, ClassicGuess } from '../messages'
import type { ShownFight } from './ClassicFightCell'

/** A page that lists fights. */
abstract class FightsPage extends TabPanelView {
  list!: List<ShownFight>
  none!: Node

  /** A new round begins with new fights. */
  override getHandlers(): MsgHandlers {
    return {
      // Opening again repeats the page's requests. A hidden page is skipped, as it asks anew when
      // it is next opened.
      [MsgCliClassic.ClassicChange]: () => {
        if (this.node.activeInHierarchy) this.open()
      },
    }
  }

  /**
   * With appear false the list keeps its place and plays no entrance, which suits updates to
   * fights already on screen.
   */
  protected showFights(fights: readonly ShownFight[], appear = true): void {
    this.list.datas = [...fights]
    this.none.active = !fights.length
    if (!appear) return
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }
}

/**
 * Without side or votes, so the cells offer no guessing and show no shares.
 */
const plain = (fights: readonly ClassicFight[]): ShownFight[] => fights.map(fight => ({ fight }))

/** The last eight, and the eight groups that they come from. */
export class ClassicBracketPage extends FightsPage {
  tab!: Tab

  override getHandlers(): MsgHandlers {
    return {
      ...super.getHandlers(),
      [MsgSrvClassic.ClassicGroupRec]: ({ group, fights }) => {
        // An answer for a group that the player has since left is dropped; it would otherwise
        // replace the fights of the tab now chosen.
        if (this.node.activeInHierarchy && group === this.tab.selectIndex) this.showFights(plain(fights))
      },
    }
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, (group: number) => {
      // A negative index means that no tab is selected, so there is nothing to ask for.
      if (group >= 0) Game.msg.sendSrv(MsgSrvClassic.ClassicGroupReq, { group })
    })
  }

  /** It begins where something happens: in the player's own group, or the first. */
  override onOpen(): void {
    const { period = 0, group = 0 } = Game.data.SportsData.Classic.data ?? {}
    // In period 1, group 3 opens tab 3 and group 0, a player without a group, opens tab 1. Any
    // other period, or no data yet, opens tab 0.
    this.tab.selectAnew(period === 1 ? group || 1 : 0)
  }
}

/** Fights to guess, and how earlier guesses ended. */
export class ClassicGuessPage extends FightsPage {
  private next: readonly ClassicFight[] = []
  private guesses: Readonly<Record<string, 1 | 2>> = {}
  private votes: Record<string, [number, number]> = {}
  private earlier: readonly ClassicGuess[] = []

  override getHandlers(): MsgHandlers {
    return {
      ...super.getHandlers(),
      [MsgSrvClassic.ClassicGuessRoundRec]: ({ fights }) => {
        this.next = fights
        // The shares come one fight at a time, so each fight needs its own request.
        for (const { uid } of fights) Game.msg.sendSrv(MsgSrvClassic.ClassicGuessRecordReq, { uid })
        // Just this answer plays the entrance; the others fill in details and leave the list where
        // it is.
        this.draw(true)
      },
      [MsgSrvClassic.ClassicGuessDataRec]: ({ guesses }) => {
        this.guesses = guesses
        this.draw(false)
      },
      [MsgSrvClassic.ClassicGuessRecordRec]: ({ uid, votes }) => {
        this.votes[uid] = votes
        this.draw(false)
      },
      [MsgSrvClassic.GuessRecordRec]: ({ list }) => {
        this.earlier = list
        this.draw(false)
      },
    }
  }

  override onOpen(): void {
    Game.msg.sendSrv(MsgSrvClassic.GuessRecordReq)
    Game.msg.sendSrv(MsgSrvClassic.ClassicGuessRoundReq)
  }

  private draw(appear: boolean): void {
    // The answers are stored even while the page is hidden; just the drawing is skipped.
    if (!this.node.activeInHierarchy) return
    const open = this.next.map(fight => ({
      fight,
      side: this.guesses[fight.uid],
      votes: this.votes[fight.uid] ?? ([50, 50] as const),
    }))
    // Open fights stand before earlier ones. The open ones have votes, 50 to 50 until the real
    // shares arrive, and so can be guessed; earlier ones have none, so their cells show the chosen
    // side without buttons.
    this.showFights([...open, ...this.earlier.map(({ fight, side }) => ({ fight, side }))], appear)
  }
}

/** The player's own fights. */
export class ClassicRecordPage extends FightsPage {
  override getHandlers(): MsgHandlers {
    return {
      ...super.getHandlers(),
      [MsgSrvClassic.MyRecordRec]: ({ list }) => {
        if (this.node.activeInHierarchy) this.showFights(plain(list))
      },
    }
  }

  override onOpen(): void {
    Game.msg.sendSrv(MsgSrvClassic.MyRecordReq)
  }
}

const { SportClassicT1, SportClassicT2 } = FuncId

/** What supporters do for the tournament, and what it makes of them. */
export class ClassicHelpPage extends TabPanelView {
  icon!: NativeImg
  labLevel!: Label
  bar!: ProgressBar
  labExp!: Label
  list!: List<ShownTask>

  override getHandlers(): MsgHandlers {
    return onTasks(
      funcId => funcId === SportClassicT1 || funcId === SportClassicT2,
      () => this.draw(),
    )
  }

  override onOpen(): void {
    this.draw()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  /**
   * Used for the opening and for every task change, so scrolling and the entrance stay in onOpen.
   */
  private draw(): void {
    const { exp, nextExp, headUrl, name } = Game.data.SportsData.Classic.getHelpExp()
    this.icon.url = headUrl
    this.labLevel.string = name
    // 30 of 120 gives 0.25. A nextExp of 0 is replaced by 1, which avoids dividing by zero.
    this.bar.progress = exp / (nextExp || 1)
    this.labExp.string = `${exp}/${nextExp}`
    // The template rows name their task in taskId, while taskEntries takes rows with an id.
    const entries = (funcId: number, rows: readonly { taskId: number }[]) =>
      taskEntries(
        funcId,
        rows.map(({ taskId: id }) => ({ id })),
      )
    const levels = entries(SportClassicT2, Game.tpl.getInfo(TplType.SportClassicHelpLv))
    // Of the level rewards, the first one not yet collected is shown, or none when all are.
    const next = levels.filter(({ data }) => !data.rewardGot).slice(0, 1)
    const daily = entries(SportClassicT1, Game.tpl.getInfo(TplType.SportClassicHelpTaskID))
    // Some days have fewer.
    const today = daily.filter(({ data: { tid } }) => Game.data.task.getTaskItem(SportClassicT1, tid))
    // The level reward stays on top because just the daily tasks are sorted. The sort works in
    // place, on the new array that filter made.
    this.list.datas = [...next, ...today.sort(Game.data.task.sortFun)]
  }
}
