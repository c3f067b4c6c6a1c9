import { Accounts } from './accounts'
import { DAY } from './calendar'
import { steady } from './clock'
import type { Client, Player, Role } from './feature'
import { People } from './people'
import { features } from './registry'
import { type RoleSeed, Roles } from './roles'
import { Saves } from './saves'
import { type Shared, SharedRecord } from './shared'

/** Changes of a role wait that long for more, in milliseconds. */
const SAVE_DELAY = 1000

/** All that a running server knows. */
export class World {
  readonly accounts: Accounts
  readonly roles: Roles
  readonly people: People
  /** When the game servers opened. */
  openTime: number
  private readonly files: Saves
  private readonly online = new Map<Role, Client>()
  private readonly unsaved = new Set<Role>()
  private readonly sharedRecord: SharedRecord
  private timer: NodeJS.Timeout | null = null
  private readonly clock: () => number

  /** How far its time is ahead of the real one, in milliseconds. */
  private ahead: number

  constructor(saves: string | null, clock: () => number) {
    this.clock = steady(clock)
    this.files = new Saves(saves)
    const [first] = this.files.readAll<{ openTime: number; ahead?: number }>(
      'server',
      ({ openTime, ahead = 0 }) => Number.isFinite(openTime) && Number.isFinite(ahead),
    )
    this.ahead = first?.ahead ?? 0
    // The clock may have been ahead on the first day.
    this.openTime = Math.min(first?.openTime ?? Infinity, this.now() - DAY)
    this.accounts = new Accounts(this.files)
    this.roles = new Roles(this.files, this.now)
    this.people = new People(this.roles)
    this.sharedRecord = new SharedRecord(this.files, this)
    if (first?.openTime !== this.openTime) this.saveClock()
  }

  readonly now = (): number => this.clock() + this.ahead

  /** Lets the server live in the future, for whoever can't wait. */
  skip(ms: number): void {
    this.ahead += ms
    this.saveClock()
  }

  /** They can't have opened later than that. */
  openedBy(time: number): void {
    if (this.openTime <= time) return
    this.openTime = time
    this.saveClock()
  }

  private saveClock(): void {
    this.files.write('server', { openTime: this.openTime, ahead: this.ahead })
  }

  /** The client plays that role from now on; whoever played it before is told and sent away. */
  joined(client: Client, role: Role, sendAway: (earlier: Client) => void): void {
    if (client.role && client.role !== role) {
      this.left(client)
      client.playing = false
    }
    const earlier = this.online.get(role)
    client.role = role
    this.online.set(role, client)
    if (!earlier || earlier === client) return
    earlier.role = null
    sendAway(earlier)
  }

  left(client: Client): void {
    const { role } = client
    if (!role || this.online.get(role) !== client) return
    this.online.delete(role)
    for (const { left } of features) left?.(role, this)
  }

  /** Where a role plays right now, to send news of others to it. */
  playerOf(role: Role): Player | null {
    const client = this.online.get(role)
    return client?.playing ? (client as Player) : null
  }

  isOnline(role: Role): boolean {
    return this.online.has(role)
  }

  /** What belongs to no single player. Whatever is changed in it is saved. */
  get shared(): Shared {
    return this.turnDays()
  }

  /** Lets the days begin for all that have come since anybody was here. */
  turnDays(): Shared {
    this.saveSoon()
    return this.sharedRecord.turnDays()
  }

  changed(role: Role): void {
    // Townsfolk are made anew with each server.
    if (this.roles.get(role.id) !== role) return
    this.unsaved.add(role)
    this.saveSoon()
  }

  private saveSoon(): void {
    this.timer ??= setTimeout(() => this.save(), SAVE_DELAY)
  }

  save(): void {
    if (this.timer) clearTimeout(this.timer)
    this.timer = null
    for (const role of this.unsaved) this.roles.save(role)
    this.unsaved.clear()
    this.sharedRecord.save()
  }

  /** The last save. */
  close(): void {
    this.save()
    this.files.close()
  }

  /** Ctrl+C and whatever else ends the process take nothing from a player. */
  saveAtEnd(): void {
    for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, () => process.exit())
    process.once('exit', () => {
      this.save()
      this.files.retry()
    })
  }

  /** A ready account with a role, for tests: what a player gets by logging in and naming a role. */
  enrol(account: string, seed: Partial<RoleSeed> = {}): { token: string; role: Role } {
    const token = this.accounts.login(account, account)
    if (!token) throw new Error(`the account '${account}' has a password of its own`)
    const role = this.roles.of(account)[0] ?? this.roles.create({ account, srvId: 1, name: account, sex: 1, ...seed })
    return { token, role }
  }
}
