/*
 * Joins the kits of all groups into one list and finds a fighter's kit by its protoId; an id
 * without a kit throws at once.
 */
import { dark } from './dark'
import { fire } from './fire'
import { light } from './light'
import type { Kit } from './move'
import { pests } from './pests'
import { soil } from './soil'
import { water } from './water'
import { wood } from './wood'

const kits: Kit[] = [...water, ...fire, ...wood, ...soil, ...light, ...dark, ...pests]
/**
 * Ids must differ across the groups: of two kits with the same one, the later silently wins.
 */
const byHero = new Map(kits.map(kit => [kit.protoId, kit]))

export function kitOf(protoId: number): Kit {
  const kit = byHero.get(protoId)
  if (!kit) throw new Error(`Nobody taught ${protoId} to fight`)
  return kit
}
