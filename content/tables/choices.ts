/*
 * Registers the questions under fixed text ids and defines two boxes that let the player choose or
 * leave it to chance. Each box takes its id from propIds and uses it in two tables: Prop for the
 * bag, and EquipBox or BadgeCustom for its contents.
 */
import { TplType } from '#game/base/tpl/TplType'
import { propIds } from '../goods'
import { defineTable, text } from '../table'
import { from } from './sources'

/** What the bag asks and says before something is used up. */
const named: Record<number, string> = {
  700428: '确定要【{s0}】【{s1}】【{s2}】【{s3}】这一整套吗？下单了可不能退。',
  700429: '确定要【{s0}】吗？下单了可不能退。',
  700430: '就给这位师傅随便来一件？<br/>{s0}',
  700431: '先挑一件，再喊老板',
  700446: '确定要带{s0}系印记的【{s1}】【{s2}】【{s3}】【{s4}】吗？下单了可不能退。',
  700447: '确定要带{s0}系印记的【{s1}】吗？下单了可不能退。',
  750034: '分解：载具拆成材料，升过的级也折成材料还给你。每种最好的那一辆会留下。',
  750035: '回退：载具变回刚提车的样子，花掉的材料还给你。每种最好的那一辆不动。',
  750133: '从下面挑两个手艺，师傅照着打一枚徽章。<br/>长按手艺可以看说明。带“稀有”的，平时可遇不可求。',
  750134: '两个手艺够忙的了，先放下一个再挑',
  750137: '徽章上刻【{s0}】和【{s1}】，确定吗？刻上去就擦不掉了。',
}
// Called only to store the words. Object.entries gives keys as strings, so the id has to become a
// number again.
for (const [id, words] of Object.entries(named)) text(words, Number(id))

const { equipSet: wholeSet, luckyBadgeBox: luckyBadge } = propIds

defineTable(
  TplType.Prop,
  [
    {
      id: wholeSet,
      name: text('全套厨具礼盒'),
      type: 17,
      typeDesc: text('打开看看'),
      quality: 4,
      icon: 'toolbox_gold',
      desc: text('刀、围裙、帽子、鞋，一样不落。尺码自己选。'),
      canUse: 1,
      getWay: from('treasury'),
    },
    {
      id: luckyBadge,
      name: text('盲打徽章盒'),
      type: 18,
      typeDesc: text('打开看看'),
      quality: 4,
      icon: 'medal_red',
      desc: text('师傅闭着眼睛打的，刻什么手艺全看缘分。'),
      canUse: 1,
      getWay: from('treasury'),
    },
  ],
  { name: 'text', typeDesc: 'text', desc: 'text' },
)
// Type 2 is what crates.ts calls WHOLE_SET, and campxd lists the camps of a mark that comes by
// chance.
defineTable(TplType.EquipBox, [
  { id: wholeSet, type: 2, quality: 4, elite: 0, campxd: '1#2#3#4', txt: text('四件一起带走') },
])
defineTable(TplType.BadgeCustom, [{ id: luckyBadge, badgeid: 10001, group: 1, number: 2, random: 1 }])
