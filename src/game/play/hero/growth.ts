import * as rules from '#game/base/rules/growth'
import { AttrType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'

/** The attributes that windows about a hero's growth show. */
export const BASE_ATTRS = [AttrType.A1, AttrType.A2, AttrType.A3, AttrType.A4]

/** How far a hero can be levelled at a grade. */
export const levelCap = ({ tid }: { tid: number }, grade: number): number => rules.levelCap(Game.tpl, tid, grade)
