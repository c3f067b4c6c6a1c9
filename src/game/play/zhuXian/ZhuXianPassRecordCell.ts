/*
 * Turns a stage's records into three list entries and draws them. passEntries numbers the entries,
 * and the cell uses that number to pick the caption and detail text from kinds. An entry without a
 * record still gets a row, with a placeholder name and no statistics.
 */
import { type Label, type Node, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { BattleStatMan } from '../battle/stat/BattleStatMan'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'
import type { PassRecord, StageRecords } from './messages'

/** What somebody is remembered for. */
const kinds: readonly { what: string; detail(record: PassRecord): string }[] = [
  {
    what: '（速度最快）',
    detail: ({ costTime }) => `通关用时: ${TimeTool.getCdTimeStrByMs(costTime, '[mm]:[ss]')}`,
  },
  { what: '（战力最低）', detail: ({ power }) => `战力: ${power}` },
  { what: '（通关最早）', detail: ({ passTime }) => `通关时间:${TimeTool.getTimeStmapStr(passTime)}` },
]

export interface PassEntry {
  record?: PassRecord
  /** 0 the quickest, 1 the one with the least power, 2 the first. */
  type: number
}

/**
 * The position becomes the type, so this order must match kinds: fast 0, low 1, early 2. Missing
 * data still gives three entries.
 */
export const passEntries = ({ fast, low, early }: StageRecords['record'] = {}): PassEntry[] =>
  [fast, low, early].map((record, type) => ({ record, type }))

/** Who passed a stage in some special way. */
export class ZhuXianPassRecordCell extends ListCell<PassEntry> {
  head!: PlayerHeadCell
  labName!: Label
  labType!: Label
  labDetail!: Label
  btnStatistics!: Node

  onLoad(): void {
    this.btnStatistics.on(TouchType.End, () => {
      // Read on the tap and not in onLoad, so the replay belongs to the entry shown at that
      // moment.
      const { record } = this.data
      if (record) BattleStatMan.getIns().openByIds(record.replayUids)
    })
  }

  override updateData(): void {
    const { record, type } = this.data
    const { what, detail } = kinds[type]!
    this.labName.string = record?.roleBase.name ?? '无'
    this.labType.string = what
    this.head.data = { base: record?.roleBase }
    this.head.hideLv = !record
    this.btnStatistics.active = this.labDetail.node.active = !!record
    // detail reads fields of the record, so it must not run without one; the label is hidden then.
    if (record) this.labDetail.string = detail(record)
  }
}
