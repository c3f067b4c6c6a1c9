import { randomBytes } from 'node:crypto'
import { renewSaved } from './earlier'
import type { Role } from './feature'
import { features } from './registry'
import type { Saves } from './saves'

export interface RoleSeed {
  account: string
  srvId: number
  name: string
  sex: number
}

const isRole = ({ id, account, name }: Role, file: string): boolean =>
  file === `role-${id}` && typeof account === 'string' && typeof name === 'string'

/** Every role, each in a file of its own. */
export class Roles {
  private readonly byId = new Map<string, Role>()

  constructor(
    private readonly saves: Saves,
    readonly now: () => number,
  ) {
    for (const saved of saves.readAll('role-', isRole)) {
      // Features that came after the role was saved begin as they do for a new one.
      const { account, srvId, name, sex, id, createTime } = saved
      this.byId.set(id, renewSaved(Object.assign(this.build({ account, srvId, name, sex }, id, createTime), saved)))
    }
  }

  /** A role that nobody keeps yet. */
  build(seed: RoleSeed, id: string, createTime: number): Role {
    const role = { ...seed, id, createTime, updateTime: createTime } as Role
    for (const feature of features) feature.newRole?.(role)
    return role
  }

  create(seed: RoleSeed): Role {
    const role = this.build(seed, randomBytes(8).toString('hex'), this.now())
    this.byId.set(role.id, role)
    this.save(role)
    return role
  }

  get(id: string): Role | null {
    return this.byId.get(id) ?? null
  }

  of(account: string): Role[] {
    return this.all().filter(role => role.account === account)
  }

  all(): Role[] {
    return [...this.byId.values()]
  }

  save(role: Role): void {
    // Townsfolk are made anew each time.
    if (!this.byId.has(role.id)) return
    this.saves.write(`role-${role.id}`, role)
  }
}
