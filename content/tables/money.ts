/*
 * Describes every currency the player can hold as a row with its name, picture, quality and the
 * places it comes from. `wealth` builds the rows and takes the ids from `money`, the same names by
 * which `gain` writes prices and rewards elsewhere.
 */
import { TplType } from '#game/base/tpl/TplType'
import { money } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'
import { from } from './sources'

/**
 * `name` is just the key into `money`, and its type makes a misspelt one a compile error instead
 * of a row without an id. What the player reads is `label`. `getWay` falls back to `0` for a
 * currency given no source, as the savings are.
 */
const wealth = (name: keyof typeof money, label: string, quality: number, icon: Icon, desc: string, getWay = '0') => ({
  id: money[name],
  name: text(label),
  typeDesc: text('货币'),
  desc: text(desc),
  icon,
  quality,
  getWay,
})

// Gift packs look up goods of kind 0 in this table, so a currency needs its row here before a pack
// can contain it. Use each key once, since it decides the id.
defineTable(
  TplType.Wealth,
  [
    wealth('gold', '金币', 2, 'two-coins_gold', '叮当响的东西。食灵升级、磨刀、买葱都用它。', from('idle', 'story')),
    wealth('shards', '碎钻', 3, 'rupee_cyan', '钻石掰碎了找零，花起来不心疼。', from('store', 'tasks')),
    wealth(
      'leaderExp',
      '主角经验',
      2,
      'cook_orange',
      '炒过的菜，走过的路。攒够了，坊主就升级。',
      from('story', 'idle'),
    ),
    wealth('heroExp', '食灵经验', 3, 'hot-meal_purple', '热乎的见识。喂给食灵，当场长本事。', from('idle', 'dungeons')),
    wealth('friendship', '友情点', 2, 'coffee-mug_pink', '一来一回送出来的交情，可以换一顿饭。', from('friends')),
    wealth('guildHonour', '协会贡献', 3, 'hanging-sign_green', '洗过的碗都有人记着。', from('guild')),
    wealth(
      'treeDew',
      '涓流之息',
      4,
      'fruit-tree_green',
      '世界之树清晨的汗水，据说很甜。传说食灵升星时也会落下几滴。',
      from('tree', 'manor'),
    ),
    wealth('capital', '庄园资本', 3, 'farmer_brown', '庄园的进账。先修屋顶，再说花园。', from('manor')),
    wealth('news', '情报', 3, 'teapot_brown', '茶楼里听来的，真假各半。', from('idle')),
    wealth('arena', '试味币', 3, 'knife-fork_red', '评委们投出来的铜牌，可以去集市换东西。', from('arena')),
    wealth('larder', '神殿印记', 4, 'greek-temple_gold', '美食神殿每层楼梯上都刻着一个。', from('wild')),
    wealth('vipPoints', 'VIP积分', 4, 'crown_gold', '老板记得你。攒够了，桌子就往窗边挪。', from('store')),
    wealth(
      'soul',
      '食灵之魄',
      4,
      'fire-bowl_purple',
      '老乡聚会散场后，桌上留下的那点儿念想。攒够了，点谁来谁。',
      from('timeHouse', 'summon'),
    ),
    wealth('savings', '存钱罐', 4, 'piggy-bank_pink', '先放着，过几天一起拿。'),
    wealth('passExp', '战令经验', 3, 'scroll-unfurled_gold', '跑堂的都记着账：今天又多干了一样。', from('pass')),
    wealth('passFame', '商城声望', 4, 'shop_green', '老主顾才看得到柜台底下那一层。', from('pass')),
    wealth('diamonds', '钻石', 5, 'cut-diamond_blue', '亮得能当灯使。', from('store')),
  ],
  { name: 'text', desc: 'text', typeDesc: 'text' },
)
