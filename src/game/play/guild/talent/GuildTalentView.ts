/*
 * Draws the guild's talents grouped by job, together with their summed attributes, total level and
 * power. One refresh rebuilds all of it from the guild's talent data, and it runs on opening and
 * whenever a client message reports a change. An upgrade also replaces the tip with the window
 * that celebrates it.
 */
import type { Label, Node } from '#engine'
import { MsgCliBag, MsgCliGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { AttrStep } from '#game/base/util/cell/AttrCell'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'
import { GuildShopMan } from '../shop/GuildShopMan'
import type { TalentEntry, TalentGroup } from './GuildTalentCell'
import { TalentTipMan } from './TalentTipMan'
import { TalentUpgradeMan } from './TalentUpgradeMan'

const HELP = 750121

/** Every talent by its job, and what those that were learned bring to all heroes. */
export class GuildTalentView extends UIView {
  list!: List<TalentGroup>
  attrs!: FullList<readonly AttrStep[]>
  none!: Node
  labLevel!: Label
  labCP!: Label
  btnBooks!: Node
  btnTip!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliGuild.TalentInit]: () => this.refresh(),
      [MsgCliGuild.TalentUpgrade]: body => {
        this.refresh()
        TalentTipMan.getIns().close()
        TalentUpgradeMan.getIns().open(body)
      },
      [MsgCliBag.ItemChangeNum]: change => {
        // The talent data decides whether the changed item matters, which spares a full rebuild
        // for the others.
        if (this.talent.checkCostItemChanged(change)) this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnBooks, () => GuildShopMan.getIns().open({ index: 1 })],
      [this.btnTip, () => Game.play.notice.showTip({ text: HELP })],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    this.refresh()
    this.list.scrollTo(0)
    this.list.appearCell(0.05)
  }

  private get talent() {
    return Game.data.guild.myGuildData.talent
  }

  private refresh(): void {
    const { talent } = this
    this.list.datas = this.groups()
    const sum = talent.getTalentAttr()
    const attrs = AttrTool.attrSort(AttrTool.attrDic2Arr(sum))
    // Cuts the sorted attributes into rows of two: five of them start rows at index 0, 2 and 4,
    // and the last row holds one.
    this.attrs.datas = attrs.flatMap((_, index) => (index % 2 ? [] : [attrs.slice(index, index + 2)]))
    this.none.active = !attrs.length
    this.labLevel.string = `${talent.getTotalTalentLv()}`
    this.labCP.string = `${Math.floor(AttrTool.attrDic2CP(sum))}`
    talent.checkRedDot()
  }

  private groups(): TalentGroup[] {
    const jobs = new Map<number, TalentEntry[]>()
    for (const [line, learned] of Object.entries(this.talent.talentDic ?? {})) {
      const activate = learned > 0
      // A learned line stores the id of its level. For an unlearned one the first level is the key
      // plus one: key 1000 with value 0 gives 1001, while value 1003 gives 1003.
      const tid = activate ? learned : Number(line) + 1
      const tpl = Game.tpl.getInfo(TplType.Talent, tid)
      // Without a row there is neither a job to file it under nor an icon, so the line is left
      // out.
      if (!tpl) continue
      const canUpgrade = this.talent.checkTalentCanupgrade(tpl.protoId)
      if (!jobs.has(tpl.job)) jobs.set(tpl.job, [])
      jobs.get(tpl.job)!.push({ tid, tpl, activate, canUpgrade })
    }
    return [...jobs].map(([job, skills]) => ({ job, skills })).sort((a, b) => a.job - b.job)
  }
}
