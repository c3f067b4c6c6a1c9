import type { VehicleRow } from '#game/base/data/rows/items'
import { vehicleLevel } from '#game/base/rules/vehicles'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** What a vehicle's skill does at that star and enhancement level; nothing for a level that no table knows. */
export function vehicleSkillText(vehicle: VehicleRow, level: number): string {
  const skill = vehicleLevel(Game.tpl, vehicle.protoId, level)?.skill
  const row = skill ? Game.tpl.getInfo(TplType.Skill, skill) : null
  return row ? LangTool.getStr(row.desc, [Game.data.player.vehicleForgeData.getSkillDamage(vehicle, level)]) : ''
}
