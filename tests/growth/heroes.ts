import { MsgSrvBattle, MsgSrvHero } from '#game/base/msg/MsgDef'
import { powerOf } from '#game/base/rules/attrs'
import { levelCap } from '#game/base/rules/growth'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { propIds } from '../../content/goods'
import { worldTables } from '../../content/table'
import { teamOf } from '../../server/features/position/formations'
import { isLocked } from '../../server/goods/chosen'
import { parseItems } from '../../server/goods/items'
import { type OwnedHero, wanted, wornBy } from '../../server/goods/owned'
import { findRow, rowOf } from '../../server/rows'
import { fightAttrs, heroesOf } from '../../server/strength'
import type { Life } from './life'

const rowOfHero = ({ tid }: OwnedHero) => rowOf(TplType.Hero, tid)
type HeroRow = ReturnType<typeof rowOfHero>
const fronts = new Set([1, 4])
const cells = { front: [2, 1, 3], back: [8, 10, 9] }

/** The level that counts: its own, or what the world tree lends. */
const shown = ({ level, shareLevel }: OwnedHero) => shareLevel || level

/** Whoever fights in the main story. */
export const fighters = ({ role }: Life): OwnedHero[] => heroesOf(role, teamOf(role))

/** Who could become strong: stars count, then what a hero was born with, then its level. */
const promise = (hero: OwnedHero) => {
  const { star, pinji } = rowOfHero(hero)
  return star * 1000 + (pinji ?? 0) * 300 + hero.level
}

/** The best hero of each character. */
export function candidates(life: Life): OwnedHero[] {
  const known = new Set<number>()
  return life.role.heroes
    .toSorted((a, b) => promise(b) - promise(a))
    .filter(hero => {
      const { protoId } = rowOfHero(hero)
      return !known.has(protoId) && known.add(protoId)
    })
}

export function seated(heroes: readonly OwnedHero[]) {
  const free = { front: [...cells.front], back: [...cells.back] }
  return heroes.map(hero => {
    const [first, second] = fronts.has(rowOfHero(hero).job) ? [free.front, free.back] : [free.back, free.front]
    return { uid: hero.uid, pos: (first.shift() ?? second.shift())!, origin: 0 }
  })
}

/** Sends the most promising heroes out; with an eye for camps, those who like to fight together. */
export function arrange(life: Life): void {
  if (!life.grows('team')) return
  const { role } = life
  const all = candidates(life)
  // Whoever thinks nothing of camps takes the best of each.
  const best = (camp: number) => all.find(hero => rowOfHero(hero).camp === camp) ?? []
  const mixed = [1, 2, 3, 4, 5, 6].flatMap(best)
  const teams = life.grows('camps') ? [all.slice(0, 6)] : [[...new Set([...mixed, ...all])].slice(0, 6)]
  if (life.grows('camps'))
    for (const own of [1, 2, 3, 4]) {
      // The last two camps are kin to everybody.
      const kin = all.filter(hero => [own, 5, 6].includes(rowOfHero(hero).camp)).slice(0, 5)
      teams.push([...kin, ...all.filter(hero => !kin.includes(hero))].slice(0, 6))
    }
  const top = Math.max(...role.heroes.map(hero => hero.level))
  const before = teamOf(role)
  const worth = (heroes: readonly OwnedHero[]) => {
    // As they would be after some days: whoever is new takes long to feed.
    const grown = heroes.map(hero => ({ ...hero, level: Math.round(shown(hero) + (top - shown(hero)) * 0.6) }))
    const attrs = fightAttrs({ ...role, heroes: grown }, { ...before, grids: seated(heroes) })
    return [...attrs.values()].reduce((sum, attr) => sum + powerOf(worldTables, attr), 0)
  }
  const chosen = teams.map(team => ({ team, worth: worth(team) })).toSorted((a, b) => b.worth - a.worth)[0]!.team
  const grids = seated(chosen)
  const seats = (list: readonly { uid: string; pos: number }[]) =>
    list
      .map(({ uid, pos }) => `${uid}${pos}`)
      .sort()
      .join()
  if (seats(grids) === seats(before.grids)) return
  const positions = [{ ...before, grids }]
  life.ask(MsgSrvBattle.PositionUpdateReq, { funcPosition: { funcId: FuncId.ZhuXian, positions } })
}

/** Levels all that fight, evenly; the world tree grows with six, so others eat along for those below it. */
export function feed(life: Life): void {
  if (!life.grows('levels')) return
  const seated = (hero: OwnedHero) => !!hero.shareLevel
  const team = fighters(life).filter(hero => !seated(hero))
  const others = candidates(life).filter(hero => !seated(hero) && !team.includes(hero))
  let hungry = [...team, ...others.toSorted((a, b) => b.level - a.level)].slice(0, 6)
  for (;;) {
    const hero = hungry.toSorted((a, b) => a.level - b.level)[0]
    if (!hero) return
    const { level, grade } = hero
    if (level >= levelCap(worldTables, hero.tid, grade)) life.ask(MsgSrvHero.GradeUpReq, { uid: hero.uid })
    else life.ask(MsgSrvHero.LevelUpReq, { uid: hero.uid })
    if (hero.level === level && hero.grade === grade) hungry = hungry.filter(each => each !== hero)
  }
}

/** Puts the best pieces of the bag on, and sharpens them. */
export function dress(life: Life): void {
  if (!life.grows('gear')) return
  const { role } = life
  const quality = (tid: number) => rowOf(TplType.Equip, tid).quality
  for (const hero of fighters(life)) {
    const { job } = rowOfHero(hero)
    const better = [1, 2, 3, 4].flatMap(slot => {
      const worn = wornBy(hero, ItemType.Equip)[slot]
      const best = role.items
        .filter(({ type, tid }) => {
          if (type !== ItemType.Equip) return false
          const row = rowOf(TplType.Equip, tid)
          return row.type === slot && row.job === job && row.onLevel <= shown(hero)
        })
        .toSorted((a, b) => quality(b.tid) - quality(a.tid))[0]
      return best && (!worn || quality(best.tid) > quality(worn.tid)) ? best.uid : []
    })
    if (better.length) life.ask(MsgSrvHero.EquipOnReq, { heroUid: hero.uid, equipUidList: better })
  }
  for (const hero of fighters(life))
    for (const { tid, uid, level = 0 } of Object.values(wornBy(hero, ItemType.Equip))) {
      const next = worldTables.getInfo(TplType.EquipLevel, tid * 100 + level + 1)
      const stones = Math.ceil((next?.exp ?? Infinity) / 50)
      if (life.has(ItemType.Prop, propIds.whetstone) < stones) continue
      const items = [{ type: ItemType.Prop, tid: propIds.whetstone, num: stones }]
      life.ask(MsgSrvHero.EquipLevelUpReq, { equipUid: uid, equipCost: [], dogCost: { items } })
    }
}

/** Who may be used up for others, the least promising first: nobody who fights, and nobody who is kept. */
const spare = ({ role }: Life, kept: ReadonlySet<string>) =>
  role.heroes
    .filter(hero => !isLocked(hero) && !kept.has(hero.uid) && hero.level < 20)
    .toSorted((a, b) => promise(a) - promise(b))

/** Finds a hero of a star among some, or raises one to it. */
function supply(
  life: Life,
  fits: (row: HeroRow) => boolean,
  star: number,
  kept: ReadonlySet<string>,
): OwnedHero | null {
  const free = () => spare(life, kept).filter(hero => fits(rowOfHero(hero)))
  const found = free().find(hero => rowOfHero(hero).star === star)
  if (found || star <= 3 || star > 5) return found ?? null
  for (const { uid } of free().filter(hero => rowOfHero(hero).star === star - 1)) {
    const younger = free().find(hero => hero.uid === uid)
    if (younger && rise(life, younger, kept)) return younger
  }
  const helper = star > 4 ? supply(life, fits, star - 1, kept) : null
  return helper && rise(life, helper, kept) ? helper : null
}

/** Raises a hero by a star if others can be found for it, who may have to be raised first themselves. */
function rise(life: Life, hero: OwnedHero, kept: ReadonlySet<string>): boolean {
  const { nextId, costItem, costItem1, costHero, costHero1 } = rowOfHero(hero)
  const money = [costItem, costItem1].flatMap(cell => parseItems(cell))
  if (!nextId || money.some(({ type, tid, num = 1 }) => life.has(type, tid) < num)) return false
  const chosen = new Set([hero.uid, ...kept])
  const options: { type: number; tid: number; uidList: string[] }[] = []
  const items: { type: number; tid: number; num: number }[] = []
  for (const { type, tid, num = 1 } of [costHero, costHero1].flatMap(cell => parseItems(cell))) {
    const copy = type === ItemType.Hero ? rowOf(TplType.Hero, tid) : null
    const want = copy ? { star: copy.star, camps: [copy.camp] } : wanted(type, tid)!
    const uidList: string[] = []
    for (let missing = num; missing > 0; missing--) {
      const prop = copy ? undefined : standIn(life, want, items)
      if (prop) {
        items.push({ type: ItemType.Prop, tid: prop.tid, num: 1 })
        continue
      }
      const fits = ({ protoId, camp }: HeroRow) => (copy ? protoId === copy.protoId : want.camps.includes(camp))
      const found = supply(life, fits, want.star, chosen)
      if (!found) return false
      chosen.add(found.uid)
      uidList.push(found.uid)
    }
    options.push({ type, tid, uidList })
  }
  const before = hero.tid
  life.ask(MsgSrvHero.StarUpReq, { list: [{ uid: hero.uid, cs: { options }, dogCost: { items } }] })
  return hero.tid !== before
}

/** A prop that passes for such a hero and isn't spoken for. */
const standIn = (
  { role }: Life,
  { star, camps }: { star: number; camps: number[] },
  used: readonly { tid: number }[],
) =>
  role.items.find(({ type, tid, num }) => {
    const row = type === ItemType.Prop ? findRow(TplType.UpStarProp, tid) : null
    const left = num - used.filter(item => item.tid === tid).length
    return row?.star === star && left > 0 && (!row.camp || camps.includes(row.camp))
  })

/** Stars for all that fight or might, the most promising first. */
export function shine(life: Life): void {
  if (!life.grows('stars')) return
  for (let rose = true; rose; ) {
    const team = [...new Set([...fighters(life), ...candidates(life).slice(0, 10)])]
    // Twins of those who fight are kept for them.
    const twins = life.role.heroes.filter(hero =>
      team.some(each => rowOfHero(each).protoId === rowOfHero(hero).protoId),
    )
    const keptFrom = (hero: OwnedHero) => {
      const others = twins.filter(twin => rowOfHero(twin).protoId !== rowOfHero(hero).protoId)
      return new Set([...team, ...others].map(({ uid }) => uid))
    }
    rose = team.toSorted((a, b) => promise(b) - promise(a)).some(hero => rise(life, hero, keptFrom(hero)))
  }
}
