import type { MyGuildRecord } from '#game/base/data/guild/records'
import type { Team } from '#game/base/data/position/PositionData'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import type { AttrDic } from '#game/base/rules/attrs'
import type { Support } from '#game/base/rules/hero'
import type { SnapshotBackground } from '#game/base/util/tool/hero/lineups'
import type { Standing } from '../content/deeds'
import type { Dice } from './battle/dice'
import type { LeaderSkill } from './battle/leader'
import type { Turn } from './calendar'
import type { ActivityPlan } from './features/activity/activities'
import type { AttemptLimits } from './features/buyNumToFunction/attempts'
import type { Guild } from './features/guild/membership'
import type { Sale } from './features/pay/cashier'
import type { Scorer } from './features/rank/ranks'
import type { Owned } from './goods/changes'
import type { Shared } from './shared'
import type { TaskGroupPlan } from './tasks/groups'
import type { World } from './world'

/**
 * What the server keeps of a player. Each feature adds its own part beside its handlers, and fills it in `newRole`:
 *
 *     declare module '../../feature' {
 *       interface Role {
 *         mails: Mail[]
 *       }
 *     }
 */
export interface Role {
  id: string
  account: string
  srvId: number
  name: string
  /** 0 girl, 1 boy. */
  sex: number
  createTime: number
  /** When the player last did something, whoever else changed the role since. */
  updateTime: number
}

/** One connection. */
export interface Client {
  /** Set by the start request; messages that need a role are ignored before. */
  role: Role | null
  /** The account that the start request proved. */
  account: string | null
  /** The game server that the client means, as its last frame says. */
  srvId: number
  readonly world: World
  /** Has the role's data, so that news make sense to it. */
  playing: boolean
  /** The time that the server lives in, in milliseconds. */
  now(): number
  send<K extends MsgId>(msg: K, body?: MsgBody<K>): void
  close(): void
}

/** The connection of a player who has a role. */
export type Player = Client & { role: Role }

/** The operator's service answers this as JSON. */
export interface ServiceReply {
  code: number
  message?: string
  data?: unknown
}

export interface ServiceRequest {
  query: URLSearchParams
  body: string
  /** Where the game server takes connections. */
  socketUri: string
  /** The server's own address. */
  address: string
  world: World
}

export interface Feature {
  /** Answers to a player's messages, by message id. */
  handlers?: { [K in MsgId]?: (player: Player, body: MsgBody<K>) => void }
  /** Answers to a connection that may have no role yet. */
  guestHandlers?: { [K in MsgId]?: (client: Client, body: MsgBody<K>) => void }
  /** HTTP services by path. */
  services?: Record<string, (request: ServiceRequest) => ServiceReply>
  /** Files by the folder they lie in; null for a name that nobody has. */
  documents?: Record<string, (name: string, world: World) => object | null>
  /** Web pages by path. */
  pages?: Record<string, string>
  /** What pages are made with, by path: files of the written content. */
  files?: Record<string, string>
  newRole?(role: Role): void
  /**
   * Changes what a new day, week or month changes, such as attempts: once a day, when the player arrives or while
   * playing. `enter` is called afterwards, so nothing needs to be sent here.
   */
  newDay?(role: Role, turn: Turn): void
  /** Sends the feature's part again at midnight, though `newDay` changes nothing: what it tells depends on the day. */
  sentAtMidnight?: true
  /** Fills the feature's part of what belongs to no single player. */
  newShared?(shared: Shared, world: World): void
  /** Changes in it what a new day changes. Runs once for each day, also for those on which nobody was here. */
  sharedDay?(shared: Shared, turn: Turn): void
  /**
   * Runs when a clock that was ahead has been put right. `noLater` of the clock brings back what would wait until it
   * was that late once more.
   */
  clockBack?(role: Role, now: number, world: World): void
  /** The same for what belongs to no single player. It runs first. */
  sharedClockBack?(shared: Shared, now: number): void
  /** Lists of tasks with one function id each. */
  taskGroups?: TaskGroupPlan[]
  /** How tasks read what a player has reached. */
  standings?: { [S in Standing]?: (role: Role, of: number) => number }
  /** Gives one of the townsfolk what a player of its level has. */
  grow?(role: Role, dice: Dice): void
  /** The feature's parts of a player's own record in its guild. */
  guildRecord?(player: Player, guild: Guild): Partial<MyGuildRecord>
  /**
   * What the player has for a hero, for every one of a camp and job, and for those in a team. The client adds the
   * same in its state, so that its windows and the server agree.
   */
  support?(role: Role, hero: { uid?: string; tid: number; camp: number; job: number }, team?: Team): Support
  /** What strengthens every hero in fights, though no window counts it. */
  blessings?(role: Role): AttrDic
  /** What the leader has beyond its level and grade, one record a source. */
  leaderAttrs?(role: Role): AttrDic[]
  /** Whether the leader can lend a hallow or halo to a team. */
  ownsLeaderGear?(role: Role, gear: 'hallow' | 'halo', type: number): boolean
  /** What the leader can do in a fight, beside its own skill, with what it lends to that team. */
  leaderSkills?(role: Role, team: Team): LeaderSkill[]
  /** The levels of `support` that others see beside a hero. */
  background?(role: Role, job: number): Partial<SnapshotBackground>
  /** What a new piece of a kind is made with, by kind, such as a badge's random attributes. */
  born?: Record<number, (tid: number, role: Role) => object>
  /** Runs when pieces came into a player's possession; piles of props and money aren't among them. */
  gained?(player: Player, things: readonly Owned[]): void
  /** Attempts a day where a mode doesn't go by the table of attempts alone, by its id. */
  attempts?: Record<number, (role: Role) => Partial<AttemptLimits>>
  /** Timed activities, and when they run. Their features are entered again at each midnight. */
  activities?: ActivityPlan[]
  /** What players are ranked by, by the id of the rank list. */
  ranks?: Record<number, Scorer>
  /** What a payment item brings, if this feature sells it. */
  sells?(itemTid: number, role: Role, now: number): Sale | undefined
  /** Runs after every payment of real money, in fen. */
  paid?(player: Player, fen: number): void
  /** Runs after each request that was answered, to draw conclusions from whatever changed. */
  settled?(player: Player): void
  /** Sends the feature's part of a role's data: at every start of play, and after `newDay`. */
  enter?(player: Player): void
  /** Runs when nobody plays a role any more. */
  left?(role: Role, world: World): void
}
