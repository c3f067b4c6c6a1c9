/*
 * Collects the sources outside a hero that make it stronger, as rows for the attribute window. It
 * reads the resonance tree, the guild, the guild talents and the halo from the shared game data,
 * and each row carries the action that leads to where it is raised. Nothing is stored, so a caller
 * has to ask again after a change.
 */
import type { HeroData } from '#game/base/data/bag/HeroData'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { JobType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { HeroBonus } from './cells'

const [TREE, GUILD, TALENTS, HALO] = [2702, 502, 506, 1602]

/** What makes an owned hero stronger from outside. */
export function bonusesOf(hero: HeroData): HeroBonus[] {
  const { resonateTreeData, guild, player } = Game.data
  const { job } = hero.tpl
  const list: HeroBonus[] = [
    { name: 910037, level: resonateTreeData.getMainBlessingLv(), actionId: TREE },
    {
      name: 910038,
      level: resonateTreeData.getJobData(job).level,
      value: JobType.getName(job),
      actionId: TREE,
      openParam: job,
    },
  ]
  // Without guild data this row is left out, while the talent row below is added either way.
  if (guild.basic) list.push({ name: 910039, level: guild.basic.level, actionId: GUILD })
  list.push({ name: 910040, level: guild.myGuildData.talent.getTotalTalentLv(), actionId: TALENTS })
  const halo = haloOver(hero)
  if (halo) {
    const value = String(Game.tpl.getInfo(TplType.Halo, halo)?.name ?? '')
    list.push({ name: 910041, level: player.haloData.getHaloLv(halo), value, actionId: HALO })
  }
  return list
}

/** The halo of the team in which the hero stands for the main story; 0 for none. */
function haloOver({ uid }: HeroData): number {
  // A hero outside the teams gives no positive number, so the search runs over an empty list and
  // ends at 0, which adds no halo row.
  const { position } = Game.data
  const team = position.getHeroPosNum(uid!, FuncId.ZhuXian)
  const teams = team > 0 ? (position.getPositionData(FuncId.ZhuXian)?.positions ?? []) : []
  return teams.find(({ posNum }) => posNum === team)?.haloType ?? 0
}
