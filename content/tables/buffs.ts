/*
 * Turns the buffs of the moves into rows of the buff table, storing their words as texts and
 * resolving their looks to skill effects.
 */
import { TplType } from '#game/base/tpl/TplType'
import { buffs } from '../moves/buffs'
import { defineTable, text } from '../table'
import { effectId } from './skills'

// A stop buff alone gets addEffect, made from the second part of its look.
defineTable(
  TplType.Buff,
  Object.values(buffs).map(({ id, name, desc, good, kind, icon, look }) => ({
    id,
    name,
    icon,
    desc: text(desc),
    good: good ? 1 : 0,
    effect: effectId(...look),
    addEffect: kind === 'stop' ? effectId('cast', look[1]) : null,
    addFlyWord: text(name),
    triggerFlyWord: kind === 'rise' || kind === 'thorns' || kind === 'stop' ? text(`${name}！`) : null,
  })),
  {
    desc: 'text',
    addFlyWord: 'text',
    triggerFlyWord: 'text',
    effect: TplType.SkillEffect,
    addEffect: TplType.SkillEffect,
  },
)
