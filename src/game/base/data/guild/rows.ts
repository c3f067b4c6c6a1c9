import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from '../rows/cells'

/** Something that the guild's treasury sells. */
export interface GuildShopGoodsRow {
  id: number
  /** Which of its shops sells it. */
  shopId: number
  name: TextCell
  /** What one purchase gives, and what it costs. */
  rwd: ItemsCell
  cost: ItemsCell
  /** The guild level from which it can be bought. */
  guildLv?: number | null
  /** Begins with the kind of the period that `limitTimes` counts in: 0 for ever, 2 day, 3 week, 4 month. */
  limitType?: string | null
  limitTimes?: number | null
  discount?: number | null
  sort: number
}

/** One level of a talent; its number is also that of the skill that it brings. */
export interface TalentRow {
  id: number
  protoId: number
  level: number
  maxLevel?: number | null
  job: number
  name: TextCell
  icon: TextCell
  /** For every hero, once a guild has learned it. */
  extraAttr?: AttrsCell
  upWealth?: ItemsCell
  upSkillBook?: ItemsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    /** From `exp` on, gathered since it was founded, a guild has that level, with room for `members`. */
    [TplType.GuildLevel]: { id: number; attr?: AttrsCell; exp: number; members: number }
    [TplType.GuildFunc]: { id: number; level: number }
    [TplType.GuildLog]: { id: number; content: TextCell }
    [TplType.GuildDonate]: {
      id: number
      name: TextCell
      cost: ItemsCell
      rwd: ItemsCell
      /** For the guild: towards its level, and for the chests of the day. */
      exp: number
      active: number
    }
    /** To leave a level, the player's affairs need `accumulate`. */
    [TplType.GuildAffairsLevel]: { id: number; accumulate: number }
    /** Offered from affairs level `level` on. */
    [TplType.GuildAffairsTask]: {
      id: number
      name: TextCell
      level: number
      minutes: number
      rwd: ItemsCell
      accumulate: number
    }
    /** A tab of the treasury: the guild level that opens it, and what one pays with there. */
    [TplType.GuildShop]: { id: number; openLevel: number; moneyType: ItemsCell }
    [TplType.GuildShopInfo]: GuildShopGoodsRow
    [TplType.GuildBoss]: {
      id: number
      /** Below "img/battle/bg/". */
      bg: string
      bossName: TextCell
      /** The character. */
      protoId: number
      maxHp: number
      monst: string
      /** For sending it home; who only hurts it gets that share. */
      rwd: ItemsCell
    }
    /** Red packets: `pay` for those that were paid for; each share holds `share`, and who gives it gets `rwd`. */
    [TplType.GuildEnevelope]: {
      id: number
      name: TextCell
      pay?: number | null
      share: ItemsCell
      rwd: ItemsCell
      value: number
    }
    /** Chests that all who are in the guild may claim, from that much activity in a day on. */
    [TplType.GuildDonateActiveRwd]: { id: number; active: number; rwd: ItemsCell }
    [TplType.Talent]: TalentRow
  }
}
