/*
 * Ranks the members by the value of the red packets they gave and hands the first three to the
 * shared top display. It is rebuilt from the guild data whenever envelopes or members change.
 */
import type { GuildMember } from '#game/base/data/guild/records'
import { MsgCliGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'
import type { RankEntry } from '#game/play/rank/messages'
import type { RankTop } from '#game/play/rank/RankTop'

const PLACES = 3

function entryOf({ uid, base }: GuildMember, value: number): RankEntry {
  const avatar = base.avatarId ? { tid: base.avatarId } : undefined
  return { owner: { uid, base: { ...base, avatar } }, value, admireNum: 0 }
}

/** The three members who gave the most today. */
export class EnvelopeRankView extends TabPanelView {
  top!: RankTop

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    return { [MsgCliGuild.UpdateEnvelope]: refresh, [MsgCliGuild.UpdateMember]: refresh }
  }

  override onOpen(): void {
    this.refresh()
  }

  private refresh(): void {
    const { envelopes, members } = Game.data.guild
    const given = envelopes.givenBy()
    // Walking over the members leaves out givers who are no longer among them. The empty array
    // drops a member who gave nothing, and the sort works on the new array, not on the stored
    // members.
    const arr = members
      .flatMap(member => (given.has(member.uid) ? entryOf(member, given.get(member.uid)!) : []))
      .sort((a, b) => b.value - a.value)
      .slice(0, PLACES)
    this.top.DataInit({ arr, valStr: '价值:{s0}' })
  }
}
