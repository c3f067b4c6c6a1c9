/*
 * Two list cells: one draws a single talent with its icon, name and dot, the other a job's name
 * above a nested list of such talents. The groups are built by `GuildTalentView`, and the outer
 * cell only hands its entries on. A touch on a talent opens the tip with the whole entry, so the
 * tip needn't look up what was learned.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { TalentRow } from '#game/base/data/guild/rows'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { JobType } from '#game/base/util/def/Type'
import { talentName } from '../../hero/talent/talentName'
import { TalentTipMan } from './TalentTipMan'

const [LEARNED, UNKNOWN] = ['#ffffff', '#8a8a8a']

export interface TalentEntry {
  /** The level learned, or the first one. */
  tid: number
  tpl: TalentRow
  /** Learned. */
  activate: boolean
  canUpgrade: boolean
}

/** The talents that heroes of one job can wear. */
export interface TalentGroup {
  job: number
  skills: TalentEntry[]
}

export class GuildTalentCell extends ListCell<TalentEntry> {
  icon!: NativeImg
  labName!: Label
  red!: Node

  onLoad(): void {
    // The data is read when the touch ends, not when the cell loads, so the tip gets whatever
    // entry the cell holds by then.
    this.node.on(TouchType.End, () => TalentTipMan.getIns().open({ tid: this.data.tid, talent: this.data }))
  }

  override updateData(): void {
    const { tpl, activate, canUpgrade } = this.data
    this.icon.url = `img/icon/skill${tpl.icon}`
    this.icon.node.color = activate ? LEARNED : UNKNOWN
    this.labName.string = talentName(tpl)
    this.red.active = canUpgrade
  }
}

export class GuildTalentJobCell extends ListCell<TalentGroup> {
  labJob!: Label
  list!: FullList<TalentEntry>

  override updateData(): void {
    const { job, skills } = this.data
    this.labJob.string = JobType.getName(job) ?? ''
    this.list.datas = skills
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }

  override doAppear(): void {
    this.doAppearHeng()
  }
}
