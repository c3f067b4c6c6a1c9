/*
 * Adds the fresh bento, which is good for 24 hours, as a prop and as the pack that opening it
 * gives.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop, propIds } from '../goods'
import { defineTable } from '../table'
import { propRow } from './props'
import { from } from './sources'

/** What doesn't keep, and for how many hours it is good. */
export const goodFor: Readonly<Record<number, number>> = { [propIds.freshBento]: 24 }

defineTable(TplType.Prop, [
  propRow(propIds.freshBento, 'gift', '现做便当', 3, 'hot-meal_orange', '今天做的，今天吃。过了夜，神仙也救不回来。', {
    getWay: from('groceries'),
  }),
])
// The pack is found by the prop's own id; type 3 hands over everything in `rwd`.
defineTable(TplType.GiftPack, [
  { id: propIds.freshBento, type: 3, num: 0, rwd: gain({ heroExp: 2500 }, prop.flame(2)) },
])
