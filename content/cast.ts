/**
 * Who lives in this world. The rows of heroes, their skills and texts grow from this list (tables/hero.ts), and the
 * picture recipes draw portraits, icons and battle puppets from it. Names of their pictures, and of everything else
 * that rows only name (icons, places, battle effects, sounds), stand in looks.ts.
 */
export type Headdress =
  | 'none'
  | 'ribbon'
  | 'flower'
  | 'leaf'
  | 'bun'
  | 'hood'
  | 'chefHat'
  | 'straw'
  | 'crown'
  | 'horns'
  | 'helmet'
  | 'lid'
  | 'steamer'
  | 'halo'
/**
 * What a figure holds. Bare hands are spelled 'none' and not left out, since each row must fill
 * this place.
 */
export type Weapon =
  | 'none'
  | 'ladle'
  | 'spoon'
  | 'cleaver'
  | 'chopsticks'
  | 'skewer'
  | 'fork'
  | 'whisk'
  | 'rollingPin'
  | 'lidShield'
  | 'wok'
  | 'teapot'
  | 'bottle'
  | 'brush'
  | 'fan'
  | 'bow'
  | 'staff'
  | 'noodleWhip'
/**
 * The shape of the body, apart from headdress and weapon, so the three combine freely.
 */
export type Build = 'tiny' | 'slim' | 'tall' | 'sturdy' | 'round'

/**
 * One figure in full, as member() puts it together from a short row. The lists below never write
 * these objects by hand, so a new field has to be added both here and there, and then to every row
 * or derived like camp.
 */
export interface CastMember {
  /**
   * Other content names figures by this number: bonds.ts and camp.ts hold plain protoIds, so after
   * a renumbering they would point to nobody without a type error. For heroes the ten-thousands
   * digit also decides the camp.
   */
  protoId: number
  /**
   * Set by the three bound helpers below. Besides sorting the figures it decides how camp is
   * found.
   */
  kind: 'hero' | 'monster' | 'leader'
  /** The spirit's own name; `dish` is what it is the spirit of. */
  name: string
  /**
   * For monsters this is the spoiled food or neglected thing behind them, and for the player's
   * figures the clothes they wear.
   */
  dish: string
  /**
   * An epithet, not a key: the two figures of the player in the same clothes share name, dish and
   * title, and differ in protoId, sex and colours.
   */
  title: string
  /**
   * Text for players, written in their language; it stands last in each row because it is the
   * longest part.
   */
  personality: string
  /** 1 water, 2 fire, 3 wood, 4 soil, 5 light, 6 dark. */
  camp: number
  /** 1 warrior, 2 mage, 3 ranger, 4 tank, 5 controller, 6 support. */
  job: number
  /** The star a freshly summoned one has; also how rare it is. */
  bornStar: number
  /** 0 girl, 1 boy. */
  sex: number
  /**
   * Colours as '#rrggbb' strings: main and trim for the clothes' scheme, then hair and skin.
   */
  palette: { main: string; trim: string; hair: string; skin: string }
  /**
   * May be 'none', as for 90200, who has no weapon either.
   */
  headdress: Headdress
  weapon: Weapon
  /**
   * Chosen per figure and not derived from the job: the tanks 10300 and 20400 are sturdy and
   * round.
   */
  build: Build
  /** Name of the picture in the game-icons set that says at a glance which dish this is. */
  emblem: string
}

/**
 * The order counts. All four are strings, so two swapped colours still compile and show only in
 * the drawn figure.
 */
type Look = [main: string, trim: string, hair: string, skin: string]

/**
 * Turns a compact row into a named record. The values are grouped into small tuples by theme:
 * texts, numbers, colours, looks. The compiler checks how many there are, but can't tell one
 * number from another: for 10100, [6, 3, 0] means support, born with 3 stars, girl, and [3, 6, 0]
 * would compile just as well.
 */
function member(
  kind: CastMember['kind'],
  protoId: number,
  [name, dish, title]: [string, string, string],
  [job, bornStar, sex]: [number, number, number],
  [main, trim, hair, skin]: Look,
  [headdress, weapon, build, emblem]: [Headdress, Weapon, Build, string],
  personality: string,
): CastMember {
  // A hero's camp is the leading digit of a five-digit protoId: 10100 gives 1, water, and 40070
  // gives floor(4.007) = 4, soil. A hero's id must therefore lie from 10000 to 69999. Monsters and
  // leaders are put into camp 6, since their ids would give 9 and 7, which are no camps.
  const camp = kind === 'hero' ? Math.floor(protoId / 10000) : 6
  // The tuple serves for short rows; whoever reads the record gets the colours by name.
  const palette = { main, trim, hair, skin }
  return {
    protoId,
    kind,
    name,
    dish,
    title,
    personality,
    camp,
    job,
    bornStar,
    sex,
    palette,
    headdress,
    weapon,
    build,
    emblem,
  }
}

/**
 * Each helper is member() with its first argument fixed, so rows begin with the protoId. The null
 * stands for `this`, which member() doesn't use.
 */
const spirit = member.bind(null, 'hero')
/**
 * Same row format as a hero's, but the protoId has no say in the camp.
 */
const monster = member.bind(null, 'monster')
/**
 * Used only for the list of leaders below, which isn't exported by itself.
 */
const leader = member.bind(null, 'leader')

/**
 * Sorted by protoId, five to a camp, with an empty line between camps. A new hero needs an unused
 * number that begins with the digit of its camp; nothing here checks for duplicates. Stars at
 * birth run from 3 to 5.
 */
export const heroes: CastMember[] = [
  spirit(
    10100,
    ['阿沁', '冰镇酸梅汤', '三伏天的救星'],
    [6, 3, 0],
    ['#7a3b69', '#f3c6d8', '#4a2545', '#fbe3d3'],
    ['ribbon', 'ladle', 'slim', 'plum'],
    '谁中暑她就浇谁。嘴上说“最后一碗”，已经说了四百年。',
  ),
  spirit(
    10200,
    ['鲤三娘', '西湖醋鱼', '断桥第一醋坛'],
    [2, 4, 0],
    ['#2f7f9e', '#e8b04a', '#23404f', '#f9dcc8'],
    ['flower', 'fan', 'tall', 'fish-cooked'],
    '温柔、体贴、记仇。你夸了别的鱼一句，她能酸到下个月。',
  ),
  spirit(
    10300,
    ['横行将军', '清蒸大闸蟹', '湖区交通隐患'],
    [4, 4, 1],
    ['#d9622b', '#5fb7c6', '#6b2a14', '#f4c49f'],
    ['helmet', 'lidShield', 'sturdy', 'crab'],
    '只会横着走，所以从不后退，也从不排队。',
  ),
  spirit(
    10400,
    ['雪芽', '明前龙井', '三泡才醒的仙子'],
    [5, 5, 0],
    ['#8fc9a4', '#f5f1d8', '#3c6b52', '#fdebdc'],
    ['leaf', 'teapot', 'slim', 'teapot-leaves'],
    '第一泡在打盹，第二泡在发呆，第三泡时敌人已经睡着了。',
  ),
  spirit(
    10500,
    ['墨斋', '墨鱼汁面', '湿漉漉的诗人'],
    [3, 3, 1],
    ['#26303f', '#79c7d9', '#11161f', '#e9d3c4'],
    ['none', 'brush', 'slim', 'squid'],
    '自带墨水，走哪写哪。诗写得一般，墨倒是洗不掉。',
  ),

  spirit(
    20100,
    ['椒小麻', '麻婆豆腐', '嘴硬心软协会会长'],
    [1, 4, 0],
    ['#d8352a', '#fff1dc', '#5c1a13', '#fbdcc6'],
    ['bun', 'cleaver', 'slim', 'chili-pepper'],
    '外表又麻又辣，里头全是豆腐。被夸可爱会当场掀桌。',
  ),
  spirit(
    20200,
    ['红姐', '九宫格火锅', '什么都能涮'],
    [2, 5, 0],
    ['#b3202a', '#f6b23c', '#35100f', '#f6d0b4'],
    ['crown', 'wok', 'tall', 'camp-cooking-pot'],
    '朋友来了涮羊肉，敌人来了涮敌人。毛肚只准七上八下。',
  ),
  spirit(
    20300,
    ['孜然', '炭烤羊肉串', '夜市神射手'],
    [3, 3, 1],
    ['#b9702f', '#f1d79a', '#3d2413', '#e5b48d'],
    ['hood', 'bow', 'slim', 'barbecue'],
    '签子比箭准，吆喝比箭远。十串起烤，不接受一串。',
  ),
  spirit(
    20400,
    ['鸭老爷', '果木烤鸭', '皮最厚的贵族'],
    [4, 5, 1],
    ['#a8481f', '#f3d08a', '#5a2a12', '#eebd8d'],
    ['crown', 'rollingPin', 'round', 'roast-chicken'],
    '一身脆皮刀枪不入，最怕别人递来一张薄饼。',
  ),
  spirit(
    20500,
    ['嘭嘭', '焦糖爆米花', '影院公害'],
    [5, 3, 0],
    ['#f2a93b', '#d8352a', '#7d3f12', '#fde1c4'],
    ['ribbon', 'spoon', 'tiny', 'popcorn'],
    '一激动就嘭。看电影激动，排队激动，说到“嘭”也激动。',
  ),

  spirit(
    30100,
    ['笋生', '油焖春笋', '一夜长高三寸'],
    [1, 3, 1],
    ['#7fae4f', '#e9dca6', '#3f5a26', '#f7dabd'],
    ['leaf', 'staff', 'tall', 'bamboo'],
    '每天起床都要重新量裤子。梦想是顶破天花板。',
  ),
  spirit(
    30200,
    ['糯糯', '艾草青团', '黏人精本精'],
    [6, 3, 0],
    ['#6fa05a', '#f7f0d0', '#33502a', '#fce4d2'],
    ['bun', 'rollingPin', 'round', 'herbs-bundle'],
    '抱住就不撒手。伤口、心碎和破袜子，她都能粘上。',
  ),
  spirit(
    30300,
    ['菇娘', '小鸡炖蘑菇', '林间幻术师'],
    [5, 4, 0],
    ['#a9674f', '#f4e3c8', '#5d3527', '#f9dec9'],
    ['lid', 'staff', 'tiny', 'mushroom-gills'],
    '你看见会跳舞的小人了吗？没有？那再吃一口。',
  ),
  spirit(
    30400,
    ['荔飞尘', '妃子笑荔枝', '八百里加急'],
    [3, 5, 1],
    ['#d04a5e', '#f8f2ee', '#5b2230', '#f8dccb'],
    ['straw', 'bow', 'slim', 'cherry'],
    '一日色变，二日香变，三日还没送到要扣钱。所以他跑得飞快。',
  ),
  spirit(
    30500,
    ['瓜大王', '井水镇西瓜', '夏天的靠山'],
    [4, 3, 1],
    ['#3f8f4c', '#e6505a', '#1f4a27', '#f1c6a2'],
    ['helmet', 'lidShield', 'round', 'watermelon'],
    '请先敲三下。咚咚咚，熟了；咔咔咔，他生气了。',
  ),

  spirit(
    40070,
    ['阿蒸', '老面大馒头', '会走路的枕头'],
    [4, 3, 1],
    ['#f3e3c4', '#c28a4d', '#8a5a2e', '#fbe6cf'],
    ['steamer', 'lidShield', 'round', 'bread'],
    '挨打会陷进去，再慢慢弹回来，顺便问你吃了没。',
  ),
  spirit(
    40200,
    ['拉拉', '牛肉拉面', '一清二白三红四绿'],
    [1, 4, 0],
    ['#c99a52', '#d8453a', '#4d3216', '#f5cfac'],
    ['ribbon', 'noodleWhip', 'tall', 'noodles'],
    '二细、三细、韭叶、大宽，三丈之内想抽谁抽谁。',
  ),
  spirit(
    40300,
    ['薯十三', '醋溜土豆丝', '刀工强迫症'],
    [3, 3, 1],
    ['#d3ab5c', '#6f4a2a', '#3e2a18', '#efc69c'],
    ['hood', 'cleaver', 'slim', 'potato'],
    '每一根都要一样细。切不齐会失眠，睡醒接着切。',
  ),
  spirit(
    40400,
    ['饺娘子', '韭菜猪肉水饺', '好吃不过'],
    [6, 5, 0],
    ['#f5ead2', '#5f9a4e', '#5a4331', '#fce3cd'],
    ['bun', 'ladle', 'round', 'dumpling'],
    '冬至、除夕、破五、出远门、想家了，都归她管。',
  ),
  spirit(
    40500,
    ['坛婆婆', '老坛酸菜', '四十年陈酿的脾气'],
    [2, 4, 0],
    ['#8f8a3c', '#7a4d2b', '#d9d5c6', '#ecc9a8'],
    ['lid', 'staff', 'sturdy', 'covered-jar'],
    '谁没洗手就掀她的坛子，谁家三代的面都没有酸菜。',
  ),

  spirit(
    50100,
    ['小圆满', '莲蓉蛋黄月饼', '团圆委员会主任'],
    [6, 5, 0],
    ['#e5ac45', '#fff4d2', '#8a4f1d', '#fde3c8'],
    ['halo', 'fan', 'tiny', 'moon'],
    '坚持“一个都不能少”，包括昨天打过架的那位。',
  ),
  spirit(
    50200,
    ['溏心', '单面太阳蛋', '早餐骑士'],
    [1, 4, 1],
    ['#fbfaf4', '#f7b52c', '#d98a1b', '#fbdcbf'],
    ['helmet', 'fork', 'sturdy', 'fried-eggs'],
    '誓言：不翻面！心事一戳就流出来，所以请不要戳。',
  ),
  spirit(
    50300,
    ['糖丹青', '市井糖画', '转盘上的画圣'],
    [2, 4, 1],
    ['#d98a2b', '#fbe6b5', '#5b3413', '#f7d6b5'],
    ['straw', 'spoon', 'slim', 'spiral-lollipop'],
    '你转到龙，他画龙；你转到小鸟，他画龙，再劝你下次努力。',
  ),
  spirit(
    50400,
    ['阿双', '双皮奶', '同一个碗，两个性格'],
    [5, 5, 0],
    ['#fdf6ea', '#e8a0a8', '#b98a62', '#feeadb'],
    ['ribbon', 'whisk', 'slim', 'milk-carton'],
    '上面那层说“请慢用”，下面那层说“不许剩”。',
  ),
  spirit(
    50500,
    ['坛中仙', '佛跳墙', '一开盖，满街翻墙'],
    [4, 5, 1],
    ['#b5762d', '#ffe6a3', '#3f2612', '#f0c598'],
    ['lid', 'staff', 'sturdy', 'pouring-pot'],
    '身上住着十八种山珍海味，开会要开三天三夜，文火。',
  ),

  spirit(
    60100,
    ['千里香', '油炸臭豆腐', '名声在外'],
    [1, 3, 1],
    ['#3d3b3a', '#d8452f', '#1c1a1a', '#d9b596'],
    ['hood', 'chopsticks', 'sturdy', 'cloudy-fork'],
    '真诚、善良、热心，方圆一里没有朋友。吃过的都回来了。',
  ),
  spirit(
    60200,
    ['夜未眠', '手冲黑咖啡', '凌晨三点的猎手'],
    [3, 5, 1],
    ['#3b2419', '#cfa77a', '#160d09', '#e3bd9d'],
    ['none', 'bow', 'tall', 'coffee-beans'],
    '上次睡觉是开业那天。准头极好，手有点抖。',
  ),
  spirit(
    60300,
    ['松千年', '松花皮蛋', '其实只有四十五天'],
    [2, 4, 1],
    ['#2f4a42', '#b98b3a', '#16241f', '#d3c3a8'],
    ['none', 'staff', 'tiny', 'cosmic-egg'],
    '开口就是“老夫当年”。当年是上个月。',
  ),
  spirit(
    60400,
    ['苓爷', '龟苓膏', '下火第一名'],
    [4, 4, 1],
    ['#2a211e', '#6f8f5a', '#cfc9bd', '#d8b48f'],
    ['straw', 'lidShield', 'round', 'turtle-shell'],
    '慢。非常慢。但每次大家吵完，他都刚好把火下完。',
  ),
  spirit(
    60500,
    ['墨团团', '黑芝麻汤圆', '切开是黑的'],
    [5, 5, 0],
    ['#f4f1ec', '#2b2630', '#1d1a22', '#fbe5d8'],
    ['bun', 'spoon', 'round', 'bubbling-bowl'],
    '白白软软，笑眯眯的。上一个咬她一口的人，烫到现在还没说话。',
  ),
]

/** What goes wrong in a kitchen when nobody looks. They fight, but nobody summons them. */
export const monsters: CastMember[] = [
  monster(
    90100,
    ['焦底子', '糊掉的锅底', '刷不掉的执念'],
    [1, 1, 1],
    ['#2b2320', '#e2672b', '#120d0b', '#4a3a33'],
    ['lid', 'wok', 'round', 'burning-embers'],
    '“就离开了一分钟！”——每只焦底子的出生证明。',
  ),
  monster(
    90200,
    ['霉球球', '忘在角落的面包', '绒绒的坏消息'],
    [5, 1, 0],
    ['#7f9a72', '#cfd9b4', '#4f6648', '#b9c7a0'],
    ['none', 'none', 'tiny', 'spotted-mushroom'],
    '摸起来很舒服，请不要摸。',
  ),
  monster(
    90300,
    ['过期罐', '过期三年的罐头', '铁皮老兵'],
    [4, 1, 1],
    ['#8d99a3', '#c7433a', '#4f5860', '#b7c0c6'],
    ['helmet', 'lidShield', 'sturdy', 'opened-food-can'],
    '坚称标签上的日期是建议，不是命令。',
  ),
  monster(
    90400,
    ['剩饭兵', '隔夜的剩饭', '冰箱第三层守军'],
    [3, 1, 1],
    ['#e7dfc9', '#9aa37a', '#857b5c', '#efe6cf'],
    ['none', 'chopsticks', 'slim', 'bowl-of-rice'],
    '只想被做成一盘蛋炒饭。没人答应，于是造反。',
  ),
  monster(
    90500,
    ['油烟鬼', '没开的抽油烟机', '黏糊糊的叹息'],
    [2, 1, 0],
    ['#5d5468', '#d6b35a', '#322c3b', '#8e8399'],
    ['hood', 'none', 'tall', 'steam'],
    '飘到哪里，哪里的窗户就要重擦。',
  ),
  monster(
    90600,
    ['饕小崽', '永远吃不饱的肚子', '饕餮家的老幺'],
    [1, 5, 1],
    ['#6d2f59', '#f2a93b', '#2d1226', '#b0708f'],
    ['horns', 'fork', 'round', 'fanged-skull'],
    '不坏，就是饿。吃掉了半座城的味道，还问有没有饭后甜点。',
  ),
]

/** The player as a figure: the wandering kitchen's owner, and the clothes they own. */
const leaders: CastMember[] = [
  leader(
    70100,
    ['坊主', '围裙', '流动厨房的老板'],
    [6, 5, 0],
    ['#e8743b', '#fff3df', '#6b3a22', '#fde0c8'],
    ['chefHat', 'ladle', 'slim', 'cook'],
    '推着一口锅走天下。',
  ),
  leader(
    70200,
    ['坊主', '围裙', '流动厨房的老板'],
    [6, 5, 1],
    ['#3f7f8c', '#fff3df', '#3d2a1f', '#f8d6b9'],
    ['chefHat', 'ladle', 'slim', 'cook'],
    '推着一口锅走天下。',
  ),
  leader(
    70300,
    ['坊主', '夜市霓虹装', '收摊最晚的人'],
    [6, 5, 0],
    ['#5a3f8f', '#ffd15c', '#3a1f4f', '#fde0c8'],
    ['ribbon', 'wok', 'slim', 'cook'],
    '灯不灭，锅不停。',
  ),
  leader(
    70400,
    ['坊主', '夜市霓虹装', '收摊最晚的人'],
    [6, 5, 1],
    ['#2f3f7a', '#ffd15c', '#1f2238', '#f8d6b9'],
    ['ribbon', 'wok', 'slim', 'cook'],
    '灯不灭，锅不停。',
  ),
]

/**
 * Everybody in one list, and the only way to reach the player's figures from outside. It holds the
 * same objects as heroes and monsters, not copies, so a change made through one list shows in the
 * other. The order is by group and not by number: the leaders' 70100 to 70400 come after the
 * monsters' 90100 to 90600, so a search must not rely on ascending ids.
 */
export const cast: CastMember[] = [...heroes, ...monsters, ...leaders]
