/** What players do and tasks count. The server counts each where it is done. */
export type Deed =
  | 'login'
  | 'fight'
  | 'idleReward'
  | 'fastProvision'
  | 'summon'
  | 'campSummon'
  | 'heroLevelUp'
  | 'heroGradeUp'
  | 'heroStarUp'
  | 'heroExile'
  | 'equipLevelUp'
  | 'badgeLevelUp'
  | 'badgeRecast'
  | 'badgeSynthesis'
  | 'spiceWash'
  | 'spiceMaking'
  | 'dungeon'
  | 'buy'
  | 'pay'
  | 'spendShards'
  | 'friendGift'
  | 'chat'
  | 'larder'
  | 'sweetMap'
  | 'trial'
  | 'worldBoss'
  | 'elementTemple'
  | 'arena'
  | 'guess'
  | 'support'
  | 'sparring'
  | 'guildDonation'
  | 'guildBoss'
  | 'mission'
  | 'treePrayer'
  | 'furniture'
  | 'astrology'
  | 'hallowRefining'
  | 'haloLevelUp'
  | 'vehicleForge'
  | 'visit'

/** What a player has reached, read from its state at any time. */
export type Standing =
  | 'level'
  | 'power'
  | 'leaderGrade'
  | 'vip'
  /** Heroes of at least star `of`. */
  | 'heroesOfStar'
  /** Heroes of at least level `of`. */
  | 'heroesOfLevel'
  /** Pieces of gear that heroes wear. */
  | 'gearWorn'
  /** Heroes in the team of the main story that count as of one camp. */
  | 'kinInTeam'
  | 'larderFloor'
  | 'sweetMapStars'
  | 'friends'
  | 'guild'
  | 'manorLevel'
  | 'treeLevel'

/** What a task asks for. */
export type Goal =
  /** Done from the start. */
  | { on: 'gift' }
  /** The stage of the main story to pass. */
  | { on: 'stage'; stage: number }
  /** Times something was done. */
  | { on: Deed }
  | { on: Standing; of?: number }

/** By the id of a task's row. */
export const goals = new Map<number, Goal>()
