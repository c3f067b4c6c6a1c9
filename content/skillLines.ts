/*
 * Turns a map of skill lines into two tables: one row for each level of a line, and one row for
 * the line itself that points to its level rows. Both tables work out the level ids from the line
 * id in the same way, so they must change together.
 */
import { TplType } from '#game/base/tpl/TplType'
import { attrs } from './goods'
import type { Icon } from './looks'
import { type Move, moveAt } from './moves/move'
import { tellDeed, tellMove } from './moves/tell'
import { defineTable, text } from './table'

export type SkillLine = [name: string, flavour: string, icon: Icon, gift: Record<number, number>]

/**
 * The highest level, which gets no descUp because nothing follows it. The fields level1 to level5
 * below are written out by hand, so a new top needs them changed too.
 */
export const LINE_TOP = 5
const levels = Array.from({ length: LINE_TOP }, (_, index) => index + 1)

/** Passive skills that grow from level to level: the id of a level is that of its line and the level. */
export function defineSkillLines(lines: ReadonlyMap<number, SkillLine>, howToGrow: string): void {
  defineTable(
    TplType.Skill,
    [...lines].flatMap(([protoId, [name, flavour, icon, gift]]) =>
      levels.map(level => {
        const move = { name, flavour, attr: attrs(gift) } satisfies Move
        return {
          id: protoId + level,
          protoId,
          level,
          name: text(name),
          icon,
          desc: text(tellMove(moveAt(move, level))),
          descUp: level < LINE_TOP ? text(tellDeed(moveAt(move, level + 1))) : null,
          activeDesc: text(howToGrow),
          type: 2,
          srcType: 1,
          attr: moveAt(move, level).attr,
          cp: 60 * level,
        }
      }),
    ),
  )
  defineTable(
    TplType.SkillProtoLevel,
    [...lines.keys()].map(id => ({
      id,
      level1: id + 1,
      level2: id + 2,
      level3: id + 3,
      level4: id + 4,
      level5: id + 5,
    })),
  )
}
