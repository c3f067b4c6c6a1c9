/*
 * Defines the attributes that other tables name by number, and gives their names and explanations
 * to the texts. Three small builders make the rows for plain values, shares and raises.
 * attributeName then looks up the same list, following a raise to the attribute it targets.
 */
import { TplType } from '#game/base/tpl/TplType'
import { defineTable, text } from '../table'

/** What a block takes off a blow, in percent. */
export const BLOCKED = 30

/** Attribute types by what they mean; 16 to 19 raise 1 to 4, in 1/10000. */
const plain = (id: number, name: string, cp: number) => ({ id, name, cp, special: 1, sort: id })
/**
 * Sets `percent`, which plain values lack. `special` is 2 unless given; raises pass 0.
 */
const share = (id: number, name: string, cp: number, special = 2) => ({
  id,
  name,
  percent: 1,
  cp,
  special,
  sort: id,
})
const raise = (id: number, name: string, additionTarget: number) => ({ ...share(id, name, 0.05, 0), additionTarget })

/**
 * The declared type lists only what the code below reads and makes `additionTarget` optional, so
 * that it can be asked of any row. The other columns are still in the objects and reach the table
 * through the spread.
 */
const attributes: { id: number; name: string; additionTarget?: number }[] = [
  plain(1, '攻击', 2),
  plain(2, '生命', 0.2),
  plain(3, '防御', 2),
  plain(4, '速度', 3),
  share(5, '暴击率', 0.06),
  share(6, '抗暴率', 0.05),
  share(7, '格挡率', 0.05),
  share(8, '伤害加成', 0.08),
  share(9, '伤害减免', 0.08),
  share(10, '命中率', 0.05),
  share(11, '闪避率', 0.06),
  share(12, '治疗加成', 0.05),
  share(13, '控制命中', 0.05),
  share(14, '控制抵抗', 0.05),
  raise(16, '攻击加成', 1),
  raise(17, '生命加成', 2),
  raise(18, '防御加成', 3),
  raise(19, '速度加成', 4),
  share(30, '暴击伤害', 0.04),
]

defineTable(
  TplType.Attr,
  attributes.map(row => ({ ...row, name: text(row.name) })),
  { name: 'text' },
)

/** What sentences call an attribute: whatever raises one, by that one's name. */
export function attributeName(type: number): string {
  // The type must be in the list: for an unknown one `find` gives undefined and the destructuring
  // throws.
  const { name, additionTarget } = attributes.find(({ id }) => id === type)!
  // For 16 the target is 1, so the result is the name of attribute 1. A plain attribute has no
  // target and ends the recursion.
  return additionTarget ? attributeName(additionTarget) : name
}

/**
 * The keys are exactly the attributes whose `special` is 2. The share that a block takes off comes
 * from BLOCKED, so the sentence follows the constant.
 */
const explained: Record<number, string> = {
  5: '打得对方汤都洒了的几率。',
  6: '端得稳，不容易被打洒。',
  7: `拿锅盖挡一下的几率，挡住少受${BLOCKED}%伤害。`,
  8: '下手更重，对谁都一样。',
  9: '皮更厚，被谁打都一样。',
  10: '手稳不稳，直接影响菜落在谁脸上。',
  11: '身子一歪，菜从耳边飞过去。',
  12: '同样一碗汤，熬得更养人。',
  13: '让对方犯困、吃撑、冻住的本事。',
  14: '不犯困、不吃撑、不怕冰的本事。',
  30: '打洒了之后，烫得有多疼。',
}

defineTable(
  TplType.AttrSpDesc,
  Object.entries(explained).map(([id, desc]) => ({ id: Number(id), desc: text(desc) })),
  { desc: 'text' },
)
