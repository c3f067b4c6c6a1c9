/*
 * Fills a hall card from its table row and its leader, if there is one, and opens the matching
 * rank window on a touch. The shape of the leader decides the look: a record with an owner is a
 * player and shows the head, another one is a guild and shows the flag, and without a leader both
 * stay hidden. The row's id picks both the text around the value and the window.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { GuildRankEntry } from '#game/base/data/guild/records'
import type { RankHallRow } from '#game/base/data/rank/rows'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { GuildFlagCell } from '../guild/GuildFlagCell'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'
import type { RankEntry } from './messages'
import { RankCpMan } from './RankCpMan'
import { RankElementTempleMan } from './RankElementTempleMan'
import { RankGuildMan } from './RankGuildMan'
import { RankManorMan } from './RankManorMan'
import { RankPointMan } from './RankPointMan'
import { RankTowerMan } from './RankTowerMan'
import { RankWildLarderMan } from './RankWildLarderMan'
import { RankZhuXianMan } from './RankZhuXianMan'

export interface RankHallEntry {
  tpl: RankHallRow
  /** Who leads: a player, or a guild. */
  srv?: RankEntry | GuildRankEntry
}

/** What each entry ranks by, and the window that tells more. */
const entries: Readonly<Record<number, { text: string; open(): void }>> = {
  1001: { text: '关卡：{s0}', open: () => RankZhuXianMan.getIns().open() },
  1002: { text: '层数：{s0}', open: () => RankTowerMan.getIns().open() },
  1003: { text: '星数：{s0}', open: () => RankWildLarderMan.getIns().open() },
  1004: { text: '关卡：{s0}', open: () => RankElementTempleMan.getIns().open() },
  2001: { text: '战力：{s0}', open: () => RankCpMan.getIns().open() },
  2002: { text: '等级：{s0}', open: () => RankManorMan.getIns().open() },
  2003: { text: '活跃度：{s0}', open: () => RankGuildMan.getIns().open() },
  3001: { text: '积分：{s0}', open: () => RankPointMan.getIns().open() },
}

/** A card of the hall: a kind of ranking with whoever leads in it. */
export class RankCell extends ListCell<RankHallEntry> {
  pic!: NativeImg
  labTitle!: Label
  labName!: Label
  labValue!: Label
  playerHead!: PlayerHeadCell
  flag!: GuildFlagCell
  hongdian!: Node

  onLoad(): void {
    // The data is read at the moment of the touch, so one listener, set once, follows whatever row
    // the cell holds by then.
    this.node.on(TouchType.End, () => {
      const { id, funcId } = this.data.tpl
      // A closed feature stops here, before the sound and the window.
      if (!Game.play.func.checkOpen(funcId)) return
      MusicTool.playSound(soundType.btn_base)
      // An id that has no entry in the table plays the sound but opens nothing.
      entries[id]?.open()
    })
  }

  override updateData(): void {
    const { tpl, srv } = this.data
    this.labTitle.string = tpl.name
    this.pic.url = `img/rank/atlas/${tpl.pic}`
    this.hongdian.active = Game.play.rank.getBigRankDot(tpl)
    // Head and flag are both set on each update, so a card that changes from a player to a guild
    // keeps nothing of the old leader.
    this.playerHead.node.active = !!srv && 'owner' in srv
    this.flag.node.active = !!srv && !('owner' in srv)
    if (!srv) this.show('虚位以待', null)
    else if ('owner' in srv) {
      this.playerHead.data = srv.owner
      this.show(srv.owner.base.name, srv.value)
    } else {
      const { guildName, guildBanner, level } = srv.basic
      // The level is added to a copy, so the banner in the guild's record stays as it came.
      this.flag.data = { ...guildBanner, level }
      this.show(guildName, srv.active)
    }
  }

  private show(name: string, value: number | null): void {
    const text = entries[this.data.tpl.id]?.text
    this.labName.string = name
    // Only null means that there is no value: 0 is still written, so entry 1001 with 12 reads
    // 关卡：12 and with 0 reads 关卡：0. An id without a text leaves the label empty.
    this.labValue.string = value === null || !text ? '' : LangTool.getStr(text, [value])
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }

  override doAppear(): void {
    this.doAppearHeng()
  }
}
