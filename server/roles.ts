import type { Role } from './feature'
import { features } from './features'

const roles = new Map<string, Role>()

/** The role of that id, made on its first visit. */
export function roleOf(id: string): Role {
  let role = roles.get(id)
  if (!role) {
    role = { id }
    roles.set(id, role)
    for (const feature of features) feature.newRole?.(role)
  }
  return role
}
