import { TplType } from '#game/base/tpl/TplType'
import { attrs, campHero, essence, gain, prop, round, standIn } from '../goods'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'

opens(2400, '族徽', level(26), 'shield-reflect_purple', 5002)

/** What grows with the family and the years: crests and the places for talents. */
const camps = [1, 2, 3, 4, 5, 6]
const crestNames = ['活水', '旺火', '青藤', '厚土', '晨糖', '夜香']
const crestTop = 10

defineTable(
  TplType.FamilyCrestBasis,
  camps.map(camp => ({ id: camp, name: `${crestNames[camp - 1]}族徽` })),
)
defineTable(
  TplType.FamilyCrestLimit,
  [26, 35, 45, 55, 70].map((num, index) => ({ id: index + 1, num, lv: 2 * (index + 1) })),
)

/** Each level is charged five times; every third level a hero of the family lends a hand instead. */
defineTable(
  TplType.FamilyCrestUpLv,
  camps.flatMap(camp =>
    Array.from({ length: crestTop }, (_, index) => {
      const lv = index + 1
      const leap = lv % 3 === 0
      const cost = gain({ gold: round(5000 * 1.5 ** index) }, essence(camp, 2 + index))
      return {
        id: camp * 100 + lv,
        type: camp,
        lv,
        upAtt: attrs({ 1: 5 + index * 2, 2: 60 + index * 20 }),
        noteTo: leap ? 100 : 20,
        ntMax: 100,
        cost: leap ? `${cost}#${campHero(camp, 4, 1)}` : cost,
        logo: leap ? 1 : null,
      }
    }),
  ),
  { upAtt: 'attrs', cost: 'items' },
)

text('同一系的食灵共用一枚族徽。注能攒满就升一级；每逢三级，得请一位本系的食灵来搭把手。族徽越亮，全系越强。', 750149)

defineTable(
  TplType.TalentGridOpen,
  [6, 7, 8, 10].map((needStar, index) => ({ id: index + 1, needStar })),
)
defineTable(
  TplType.TalentGridUnlock,
  camps.map(camp => ({
    id: camp,
    costItem1: gain({ gold: 50000 }, essence(camp, 20)),
    costItem2: gain({ gold: 100000 }, essence(camp, 40)),
    costItem3: gain({ gold: 200000 }, essence(camp, 60)),
    costItem4: gain({ gold: 400000 }, essence(camp, 100)),
    costSelf1: '5:1',
    costSelf2: '5:1',
    costSelf3: '5:1',
    costSelf4: '5:2',
    costHero3: campHero(camp, 5, 1),
    costHero4: campHero(camp, 5, 2),
    // All that was paid; those who were eaten come back as what passes for them.
    backDot1: gain({ gold: 50000 }, essence(camp, 20)),
    backDot2: gain({ gold: 100000 }, essence(camp, 40)),
    backDot3: gain({ gold: 200000 }, essence(camp, 60), standIn(camp, 5, 1)),
    backDot4: gain({ gold: 400000 }, essence(camp, 100), standIn(camp, 5, 2)),
  })),
  {
    costItem1: 'items',
    costItem2: 'items',
    costItem3: 'items',
    costItem4: 'items',
    costHero3: 'items',
    costHero4: 'items',
    backDot1: 'items',
    backDot2: 'items',
    backDot3: 'items',
    backDot4: 'items',
  },
)

/** Letters that the server sends by number. */
defineTable(
  TplType.MailText,
  [
    {
      id: 1,
      title: text('欢迎入行'),
      con: text(
        '{s0}坊主：<br/>锅要常热，刀要常磨，葱要现切。<br/>信封里有一点见面礼，别一口气吃完。<br/>在个人空间里输入兑换码“流动厨房”，还有一份。',
      ),
    },
  ],
  { title: 'text', con: 'text' },
)

/** Props in the bag that turn into what is missing. */
defineTable(TplType.PropGetwayFast, [
  { showItem: '0:0', bagItem: prop.goldJar(1), shopId: null },
  { showItem: '0:4', bagItem: prop.expBento(1), shopId: null },
])
