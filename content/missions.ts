import { gain, prop } from './goods'

/** What is said at the teahouse, and who goes to see whether it is true. */
export interface Rumour {
  name: string
  desc: string
  camps: number[]
  reward: string
}

/** What missions of a quality take. The level is the one at which the teahouse first hears of them. */
export const ranks = [
  { level: 1, hours: 1, news: 500, star: 3, share: 40 },
  { level: 1, hours: 2, news: 800, star: 3, share: 30 },
  { level: 2, hours: 4, news: 1200, star: 4, share: 16 },
  { level: 5, hours: 6, news: 1800, star: 5, share: 9 },
  { level: 8, hours: 8, news: 2500, star: 6, share: 5 },
  { level: 11, hours: 12, news: 3500, star: 7, share: 3 },
] as const

/** The last level that missions are worth; a seat by the window lifts also that one. */
export const TOP_LEVEL = 20
/** Missions on offer after a refresh. */
export const OFFER = 6
/** Levels that a seat by the window is worth. */
export const WINDOW_SEAT = 10

/** By quality. */
export const rumours: readonly (readonly Rumour[])[] = [
  [
    { name: '丢了的擀面杖', desc: '面馆老板说它昨晚自己滚出了门。', camps: [4], reward: gain({ gold: 6000 }) },
    { name: '井水忽然变甜', desc: '有人怀疑，是隔壁糖铺漏了。', camps: [1], reward: gain({ heroExp: 4000 }) },
    { name: '半夜的烟火气', desc: '城东没有夜宵摊，却天天闻得到烤串。', camps: [2], reward: gain({ gold: 6000 }) },
    { name: '菜园脚印之谜', desc: '脚印很小，胃口很大。', camps: [3], reward: gain({ heroExp: 4000 }) },
  ],
  [
    { name: '会说话的坛子', desc: '它只会说一句：还没腌好。', camps: [6], reward: prop.expBento(2) },
    { name: '消失的第十三个包子', desc: '蒸笼里明明放了十三个。', camps: [5], reward: prop.goldJar(2) },
    { name: '鱼市的暗号', desc: '三短一长，是今天有带鱼的意思。', camps: [1], reward: prop.whetstone(10) },
    { name: '磨刀人的去向', desc: '全城的刀都钝了，他却去看海了。', camps: [4], reward: prop.whetstone(10) },
  ],
  [
    { name: '两家酱园的旧账', desc: '一笔三十年前的醋钱，到现在还酸。', camps: [1, 4], reward: gain({ shards: 40 }) },
    { name: '火锅底料失窃案', desc: '嫌疑人嘴唇都肿着，很好认。', camps: [2, 3], reward: prop.flame(2) },
    { name: '月饼里的纸条', desc: '上面写着：五仁也是有尊严的。', camps: [5, 6], reward: gain({ capital: 1500 }) },
    { name: '山货郎的近路', desc: '近是近，就是要翻两座山。', camps: [3, 4], reward: prop.spicePaste(5) },
  ],
  [
    { name: '失传的第七味', desc: '老掌柜只记得前六味，还记错了两味。', camps: [2, 6], reward: prop.invitation(1) },
    { name: '河神点了外卖', desc: '地址写的是：河底，放门口就行。', camps: [1, 5], reward: gain({ shards: 80 }) },
    { name: '竹林里的无灯厨房', desc: '不点灯，是怕客人看见账单。', camps: [3, 6], reward: prop.badgePolish(8) },
    {
      name: '谁动了祭灶的糖',
      desc: '灶王爷说不是他，可他一张嘴就粘住了。',
      camps: [2, 5],
      reward: gain({ capital: 4000 }),
    },
  ],
  [
    { name: '御膳房的漏勺', desc: '漏的不是汤，是消息。', camps: [1, 2, 5], reward: prop.invitation(3) },
    {
      name: '沙漠尽头的凉面摊',
      desc: '走到那里的人，都说是幻觉，也都说好吃。',
      camps: [2, 4, 6],
      reward: gain({ shards: 180 }),
    },
    { name: '会下雪的冰窖', desc: '六月飞雪，冰粉免费。', camps: [1, 3, 6], reward: prop.spiceExtract(3) },
  ],
  [
    {
      name: '食神留下的空碗',
      desc: '碗底刻着一行小字：吃完记得洗。',
      camps: [2, 3, 5],
      reward: prop.grandInvitation(2),
    },
    { name: '没有人见过的大厨', desc: '见过他的人，都只顾着看菜。', camps: [1, 4, 6], reward: gain({ diamonds: 100 }) },
    {
      name: '世界之树的夜宵',
      desc: '它说它不饿，它只是想听人说话。',
      camps: [3, 5, 6],
      reward: prop.grandInvitation(2),
    },
  ],
]
