/*
 * Fills the places of the guild podium and opens a guild's details when its flag is touched.
 * RankGuildView hands over at most three guilds; flags, names and values are matched by position,
 * from 0 for the first place.
 */
import { Component, type Label, TouchType } from '#engine'
import type { GuildRankEntry } from '#game/base/data/guild/records'
import type { PlayerSnapshot } from '#game/play/battle/record'
import { GuildDetailMan } from '../guild/GuildDetailMan'
import type { GuildFlagCell } from '../guild/GuildFlagCell'

interface Placed {
  rank: GuildRankEntry
  /** Its president. */
  base?: PlayerSnapshot['base'] | null
}

/** The three best guilds; a touch tells more about one. */
export class RankGuildTop extends Component {
  /** From the first place on. */
  flags!: GuildFlagCell[]
  names!: Label[]
  values!: Label[]
  /**
   * Starts empty, so a touch before the first reply finds no guild and does nothing.
   */
  data: { arr: readonly Placed[] } = { arr: [] }

  onLoad(): void {
    for (const [place, { node }] of this.flags.entries())
      node.on(TouchType.End, () => {
        const guild = this.data.arr[place]
        if (guild) GuildDetailMan.getIns().open({ guildId: guild.rank.uid })
      })
  }

  DataInit(data: { arr: readonly Placed[] }): void {
    this.data = data
    // The loop runs over the flags, not the guilds: with a single guild, the second and third
    // places are still reset to the placeholder and an empty value.
    for (const [place, flag] of this.flags.entries()) {
      const rank = data.arr[place]?.rank
      flag.node.active = !!rank
      if (rank) flag.data = { ...rank.basic.guildBanner, level: rank.basic.level }
      this.names[place]!.string = rank?.basic.guildName ?? '虚位以待'
      this.values[place]!.string = rank ? `${rank.active}` : ''
    }
  }
}
