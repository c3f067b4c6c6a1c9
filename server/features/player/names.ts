import { nameFaults } from '../../../content/tables/texts'
import { isWord } from '../../given'
import type { World } from '../../world'

const LONGEST = 7

/** What is wrong with a name for a player of that server; null when it will do. */
export function nameFault({ people }: World, srvId: number, name: string): string | null {
  if (!name) return nameFaults.empty
  if ([...name].length > LONGEST) return nameFaults.long
  if (!isWord(name)) return nameFaults.strange
  const taken = people.list().some(role => role.srvId === srvId && role.name === name)
  return taken ? nameFaults.taken : null
}
