/*
 * Carries the server's tree messages into the shared resonateTreeData, refreshes the open pages
 * and keeps the red dots up to date. Handlers write the data first and redraw or recount
 * afterwards, because pages and dots read the shared data. Each dot method returns early while its
 * record is absent or the feature isn't open. Those that depend on time set a timer for
 * themselves, so a dot can light up without a new message.
 */
import { MsgCliBag, MsgCliFunc, MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType, JobType } from '#game/base/util/def/Type'
import { TimerTool } from '#game/base/util/TimerTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { serverNow } from '#game/base/util/tool/refreshRule'
import { Game } from '#game/Game'
import { ResonateTool } from './ResonateTool'
import type { ResonateTreeView } from './ResonateTreeView'
import { heroBreathMan } from './tree/heroBreathMan'
import { TipsKind, WorldTreeTipsMan } from './tree/WorldTreeTipsMan'

const HOUR = 3600000
const { Tree_Enter, Tree_Tab, Tree_Tab_Blessing, Tree_Tab_main } = DotType

/** The red dot of each job's blessing, by job from 1. */
export const jobDots = [1, 2, 3, 4, 5, 6].map(job => DotType[`Tree_Tab_Job${job}` as 'Tree_Tab_Job1'])

/**
 * Gives several dots the same reason, so that the entry and the tab below it change together.
 * Tree_Enter receives a different reason text for each cause, and switching off must use the same
 * text as switching on.
 */
function setDots(reason: string, on: boolean, dots: readonly number[]): void {
  for (const dot of dots) DotTool.setDot(dot, reason, on)
}

/** Where the player goes: a tab, and the job whose blessing it begins with. */
export interface TreeDoor {
  index: number
  job?: number
}

/** The tree that lends its level, answers prayers and blesses every hero. */
export class ResonateTreeMan extends UIMan<ResonateTreeView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'resonateTree/ResonateTree',
      funcId: FuncId.Tree,
      zIndex: UIZindex.Z1,
      bottomBar: false,
      soundName: 'open_shijieshu',
      musicName: 'bgm_ui_shijieshu',
    }
  }

  override getHandlers(): MsgHandlers {
    const { resonateTreeData: tree } = Game.data
    const blessed = () => {
      this.ui?.Blessing.updataUI()
      this.upLvDot()
    }
    /** Those that ask whether the player can pay. */
    const priceDots = () => {
      this.ParyUpdateDot()
      this.upLvDot()
    }
    const opened = () => {
      priceDots()
      this.HangupUpdateDot()
    }
    return {
      [MsgSrvResonateTree.ResonateTreeDataRep]: record => this.shareRec(record),
      [MsgSrvResonateTree.HeroPutRep]: ({ heroUid }) =>
        WorldTreeTipsMan.getIns().open({ type: TipsKind.Raised, list: [heroUid] }),
      [MsgSrvResonateTree.HeroDelRep]: ({ heroUid, hero }) => Game.data.bag.hero.getItem(heroUid)?.init(hero),
      [MsgSrvResonateTree.SecondUpRep]: () => {
        // The level is counted up here rather than read from the reply, so each reply must be
        // handled exactly once.
        if (tree.data.heroShare) tree.data.heroShare.shareLvl++
        this.ui?.tree.updataUI()
      },
      [MsgSrvResonateTree.SecondReRep]: ({ heroUids }) => {
        // The levels are reset before the tip opens and the page redraws.
        Game.data.bag.hero.shareLevelReset({ heroUids })
        WorldTreeTipsMan.getIns().open({ type: TipsKind.SecondStage, list: heroUids })
        this.ui?.tree.updataUI()
      },
      [MsgSrvResonateTree.HangupRep]: record => {
        tree.HangupInit(record)
        this.ui?.pary.updataUI()
        this.HangupUpdateDot()
      },
      [MsgSrvResonateTree.PrayDataRep]: record => {
        tree.ParyInit(record)
        this.ParyUpdateDot()
      },
      [MsgSrvResonateTree.BlessingDataRep]: record => {
        tree.BlessingInit(record)
        blessed()
      },
      [MsgSrvResonateTree.BlessingUpRep]: ({ level }) => {
        // Has to be set before blessed(), because the redraw plays its lights only while this is
        // true, and the page clears it afterwards.
        tree.IsBule = true
        if (tree.BlessingData.data) tree.BlessingData.data.level = level
        blessed()
      },
      [MsgSrvResonateTree.CareerDataReq]: ({ data: { job, level } }) => {
        tree.IsBule = true
        // Entries are found by their job field, not by the map's key; a job that isn't in the map
        // changes nothing.
        for (const entry of Object.values(tree.BlessingData.data?.jobBlessingMap ?? {}))
          if (entry.job === job) entry.level = level
        blessed()
      },
      [MsgCliFunc.Init]: opened,
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === FuncId.Tree) opened()
      },
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        // Other kinds of items don't trigger a recount of the prices.
        if (type === ItemType.Wealth || type === ItemType.Prop) priceDots()
      },
    }
  }

  override open(param: TreeDoor | null = null): void {
    super.open(param)
  }

  /** Open pages hear of the record by themselves. What fell from legends is shown as soon as somebody looks. */
  private shareRec(record: MsgBody<typeof MsgSrvResonateTree.ResonateTreeDataRep>): void {
    const { resonateTreeData: tree } = Game.data
    tree.init(record)
    const { items } = record
    // An empty record becomes null, so a plain truth test is enough below. While the window is
    // closed or a guide is running, the items just stay in the tree's data.
    tree.items = items && Object.keys(items).length > 0 ? items : null
    if (this.opened && tree.items && !Game.play.guide.opened) heroBreathMan.getIns().open(tree.items)
  }

  // ---- red dots ------------------------------------------------------------------------------------

  ParyUpdateDot(): void {
    const { data } = Game.data.resonateTreeData.ParyData
    if (!data || !this.checkOpen(null, false)) return
    const boxes = Object.values(data.boxes)
    const now = serverNow()
    // An endTime of 0 must be left out, or it would count as long finished.
    const done = boxes.some(({ endTime }) => endTime !== 0 && endTime <= now)
    setDots('拥有可领取祈愿奖励', done, [Tree_Enter, Tree_Tab])
    // Only the nearest end still ahead matters, since the timer runs this method again. At now =
    // 1000 with ends 0, 900 and 4000, done is true, next is 4000 and the timer waits 3000 ms. With
    // nothing ahead, Math.min of no values is Infinity and no timer starts.
    const next = Math.min(...boxes.flatMap(({ endTime }) => (endTime > now ? endTime : [])))
    if (next < Infinity) TimerTool.once(next - now, this, this.ParyUpdateDot)
    // A box can take a prayer when it is open and holds no noteId.
    const free = boxes.some(({ open, noteId }) => open && !noteId)
    setDots('可祈愿', free && ResonateTool.getNeed(), [Tree_Enter, Tree_Tab])
  }

  HangupUpdateDot(): void {
    const { data } = Game.data.resonateTreeData.HangupData
    if (!data || !this.checkOpen(null, false)) return
    // The dot lights a full hour after the last collection. If that was 20 minutes ago, left is
    // 2400000 ms, the dot goes off and the timer checks again after the remaining 40 minutes.
    const left = data.lastHangGotTime + HOUR - serverNow()
    setDots('挂机奖励超过临界值', left <= 0, [Tree_Enter])
    if (left > 0) TimerTool.once(left, this, this.HangupUpdateDot)
  }

  upLvDot(): void {
    const { resonateTreeData: tree } = Game.data
    if (!tree.BlessingData.data || !this.checkOpen(null, false)) return
    setDots('主祝福可升级', tree.getMain(), [Tree_Enter, Tree_Tab_Blessing, Tree_Tab_main])
    for (const [index, dot] of jobDots.entries()) {
      // The dots' list starts with job 1 at index 0.
      const job = index + 1
      setDots(`${JobType.getName(job)}祝福可升级`, tree.getBlessing(job), [Tree_Enter, Tree_Tab_Blessing, dot])
    }
  }
}
