/*
 * Draws a stage from two sources when the window opens. The table row gives title, background,
 * advised power, rewards and boss; the server's records give the three names. The same StageInfo
 * is kept, so that the record button can pass it on to the next window.
 */
import type { Label, Node } from '#engine'
import type { ZhuXianRow } from '#game/base/data/zhuXian/rows'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import type { PassRecord, StageRecords } from './messages'
import { ZhuXianPassRecordMan } from './ZhuXianPassRecordMan'

export interface StageInfo {
  tpl: ZhuXianRow
  /** Null until the server has said who passed the stage. */
  data: StageRecords | null
}

const nameOf = (record: PassRecord | undefined) => record?.roleBase.name ?? '无'

/** A stage: what it brings, how strong one should be, who waits there, and who passed it. */
export class ZhuXianMissionInfoView extends UIView<StageInfo> {
  imgBg!: NativeImg
  labTitle!: Label
  labStage!: Label
  boss!: NativeImg
  bossMark!: Node
  labPower!: Label
  rewards!: List<CellItem | null>
  labFast!: Label
  labEarly!: Label
  labLow!: Label
  btnRecord!: Node
  btnConfirm!: Node
  btnClose!: Node
  /**
   * Set by onOpen and read by openRecords, which therefore needs the window to have been opened.
   */
  private shown!: StageInfo

  override onOpen(info: StageInfo): void {
    this.shown = info
    const { chapterId, chapterName, section, sectionRwd, bg, recPower } = info.tpl
    this.labTitle.string = `【第${StrTool.getChineseNum(chapterId)}章 ${chapterName}】`
    this.labStage.string = `关卡${section}`
    this.imgBg.url = `img/battle/bg/${bg}`
    this.labPower.string = `战力推荐:${recPower}`
    this.rewards.datas = ItemTool.splitStr2Arr(sectionRwd)
    this.showBoss(info.tpl)
    // Null data or a missing record becomes an empty object, so the three names fall back to 无
    // instead of throwing.
    const { fast, early, low } = info.data?.record ?? {}
    this.labFast.string = `最快通关:${nameOf(fast)}`
    this.labEarly.string = `最早通关:${nameOf(early)}`
    this.labLow.string = `最低战力:${nameOf(low)}`
  }

  private showBoss({ bossLh, lhOffset, isBoss }: ZhuXianRow): void {
    const { boss } = this
    this.bossMark.active = isBoss === 1
    boss.node.active = !!bossLh
    // Without a boss picture the node is already hidden, so its url and position may stay as they
    // were.
    if (!bossLh) return
    // The offset is written x:y, so 120:-40 moves the picture to x 120 and y -40; a missing offset
    // or part counts as 0.
    const [x = 0, y = 0] = (lhOffset ?? '0:0').split(':').map(part => Number.parseInt(part, 10))
    boss.url = `img/hero/${bossLh}`
    boss.node.setPosition(x, y)
  }

  override getActions(): ClickActions {
    // Confirm and close do the same thing; neither starts a fight.
    return [
      [this.btnConfirm, () => this.emitClose()],
      [this.btnClose, () => this.emitClose()],
      [this.btnRecord, () => this.openRecords()],
    ]
  }

  private openRecords(): void {
    const { tpl, data } = this.shown
    // With no records yet, undefined is passed, and passEntries turns that into three entries
    // without a holder.
    ZhuXianPassRecordMan.getIns().open({ data: data?.record, title: tpl.section })
  }
}
