/*
 * Gives the name dice its three tables: surnames, given names split by sex, and whole names. Ids
 * count from 1 in each table and depend on order alone.
 */
import { TplType } from '#game/base/tpl/TplType'
import { defineTable } from '../table'

/** Names that the dice proposes to a new player: a taste and a person, or a whole sign. */
const surnames =
  '酥 糯 椒 葱 姜 豆 米 麦 笋 芋 藕 桂 梅 柚 柠 茶 酱 糖 盐 醋 蜜 麻 脆 焦 云吞 小笼 油条 馄饨 锅贴 豆花 麻薯 梨膏 椰奶 芝麻 桂花 桃酥'.split(
    ' ',
  )
const girls =
  '团团 圆圆 小满 阿宝 软软 念念 半夏 小蛮 阿沅 点点 晚晚 喵喵 一勺 三娘 小灶 不胖 多多 阿梨 加糖 微醺'.split(' ')
const boys =
  '大厨 掌勺 阿福 铁蛋 小刀 不饱 三碗 大力 阿蒙 加饭 少爷 老板 跑堂 十里 半斤 阿灶 二火 添柴 不糊 师傅'.split(' ')
/**
 * The number goes into the `sex` column: 0 and 1 as for the given names below, and 2 as a third
 * value that those never use.
 */
const whole: [number, string][] = [
  [0, '今天不减肥'],
  [0, '糖放多了'],
  [0, '奶茶续命中'],
  [0, '月亮咬一口'],
  [1, '锅比脸大'],
  [1, '再来一碗'],
  [1, '祖传不外传'],
  [1, '火候刚刚好'],
  [2, '葱姜蒜都要'],
  [2, '深夜小灶'],
  [2, '不要香菜'],
  [2, '多放香菜'],
  [2, '打包带走'],
  [2, '盘子我来舔'],
  [2, '外酥里嫩'],
  [2, '趁热'],
]

const numbered = <T extends object>(rows: T[]) => rows.map((row, index) => ({ id: index + 1, ...row }))

defineTable(TplType.SURNAME, numbered(surnames.map(content => ({ content }))))
// Both lists share one numbering: twenty names with 0 come first, so the first with 1 is id 21.
defineTable(
  TplType.NAME,
  numbered([...girls.map(content => ({ sex: 0, content })), ...boys.map(content => ({ sex: 1, content }))]),
)
defineTable(TplType.WHOLE_NAME, numbered(whole.map(([sex, content]) => ({ sex, content }))))
