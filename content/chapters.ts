/*
 * Lays out the world map as data and turns positions on it into chapter and stage ids. Continents
 * hold their chapters in the order in which they are travelled, and `chapters` flattens them into
 * one list. A chapter stores no id: its id is its place in that list, counted from 1. `stageAt`
 * relies on this when it adds up the stages of all chapters before the given one, with `stagesIn`
 * telling how long each is. So the order of the entries is itself data, and the stage ids follow
 * from it.
 */
import type { Icon, PlaceName } from './looks'

/** A stretch of the road, with its own kitchen troubles. */
export interface Chapter {
  /**
   * Shown text, independent of the name that `place` has in its own table: 棉花糖港 is set in
   * `pudding`, which is called 布丁丘 there.
   */
  name: string
  /**
   * Can't serve to identify a chapter, since several share one: `lantern` is the scene of 糖画长街,
   * 月饼渡 and 凉茶铺镇. The type accepts only keys of `places`, so a new scene has to be entered there
   * first.
   */
  place: PlaceName
  /** What the world map shows there. */
  landmark: Icon
  /**
   * Comes last among the arguments of `chapter`, though it stands before `pests` here. It is a
   * string like `name`, so the compiler won't notice if the two change places.
   */
  desc: string
  /** Who makes trouble here, and whose cooking stands in the way at every tenth stage. */
  pests: number[]
  /**
   * Holds one entry for every ten stages, so its length has to agree with `stagesIn`: four in the
   * first six chapters with their 40 stages, one in the later ones with 10. Whoever changes a
   * chapter's length must change this list too; no type checks it. The same id may return in other
   * chapters, as 60100 does in 宵夜巷, 酱油湾 and 腐乳滩.
   */
  bosses: number[]
}

/**
 * Lets a short chapter name its single boss without brackets. Wrapping and then flattening by one
 * level gives a list in both cases: 50300 becomes [50300], and [40300, 30100, 20500, 90600]
 * becomes [[…]] and then the same four again. `pests` must be a list even for one entry. As
 * `pests` and a list of bosses have the same type, only their order in the call tells them apart.
 */
const chapter = (
  name: string,
  place: PlaceName,
  landmark: Icon,
  pests: number[],
  bosses: number | number[],
  desc: string,
): Chapter => ({ name, place, landmark, desc, pests, bosses: [bosses].flat() })

/** Each continent of the world map has six chapters. */
export const continents: { name: string; chapters: Chapter[] }[] = [
  {
    name: '百味原',
    chapters: [
      chapter(
        '灶火初燃',
        'kitchen',
        'cooking-pot_orange',
        [90100, 90400],
        [40300, 30100, 20500, 90600],
        '小镇的味道一夜之间淡了。你接过一辆吱呀作响的餐车，车里有一口锅，锅里坐着一个馒头。',
      ),
      chapter(
        '醋溜湖畔',
        'lake',
        'fried-fish_cyan',
        [90200, 90400, 90500],
        [10500, 10100, 10300, 10200],
        '湖水是酸的，船夫的脸也是。据说湖心住着一位很会吃醋的姑娘。',
      ),
      chapter(
        '红油山口',
        'chili',
        'hot-spices_red',
        [90100, 90500, 90300],
        [20300, 20100, 20400, 20200],
        '山顶终年冒着热气，山脚终年有人喊水。进山请自备纸巾。',
      ),
      chapter(
        '笋尖林',
        'bamboo',
        'bamboo_green',
        [90200, 90400],
        [30200, 30500, 30300, 30400],
        '林子每天长高三寸，昨天的路今天就没了。跟着会跳舞的小人走？最好不要。',
      ),
      chapter(
        '发面谷',
        'dough',
        'dumpling-bao_cream',
        [90300, 90400, 90100],
        [40300, 40200, 40500, 40400],
        '谷里的地是软的，走一步弹三步。听说每到冬至，全谷的人都会突然想家。',
      ),
      chapter(
        '宵夜巷',
        'night',
        'noodles_orange',
        [90500, 90200, 90300],
        [60100, 60300, 60500, 90600],
        '白天找不到入口，凌晨两点闻着味儿就到了。味道失窃案的线索，断在最里面那家摊子。',
      ),
    ],
  },
  {
    name: '甜梦洲',
    chapters: [
      chapter(
        '糖画长街',
        'lantern',
        'spiral-lollipop_gold',
        [90200, 90500],
        50300,
        '转盘转到龙，全街吃糖。可今天，所有人都转到了小鸟。',
      ),
      chapter(
        '布丁丘',
        'pudding',
        'cupcake_pink',
        [90200, 90400],
        50100,
        '山会晃，房子会晃，说话的人也会晃。晕车的请坐中间。',
      ),
      chapter(
        '双皮奶湖',
        'milk',
        'milk-carton_cream',
        [90400, 90300],
        50400,
        '湖面结着一层奶皮，走上去要轻。底下那层脾气不好。',
      ),
      chapter(
        '甘蔗林',
        'cane',
        'sugar-cane_green',
        [90200, 90100],
        30500,
        '这里问路要先啃一截甘蔗，啃完你就忘了要去哪儿。',
      ),
      chapter(
        '棉花糖港',
        'pudding',
        'ice-cream-cone_pink',
        [90500, 90200],
        20500,
        '云停在码头上，论斤卖。下雨天全港的人伸着舌头走路。',
      ),
      chapter(
        '月饼渡',
        'lantern',
        'moon_gold',
        [90300, 90500],
        60500,
        '一年只开一班船，坐满才走。已经等了三年，还差一个。',
      ),
    ],
  },
  {
    name: '炭火岭',
    chapters: [
      chapter(
        '烧烤滩',
        'ember',
        'barbecue_red',
        [90100, 90500],
        20300,
        '沙子是孜然，浪是啤酒。没有一个救生员是清醒的。',
      ),
      chapter(
        '爆米花火山',
        'chili',
        'popcorn_gold',
        [90100, 90300],
        20500,
        '每天下午三点准时喷发，附近电影院的生意很好。',
      ),
      chapter(
        '铁板原',
        'ember',
        'steak_red',
        [90100, 90300],
        50200,
        '请勿赤脚。请勿躺下。请勿把鸡蛋掉在地上，除非饿了。',
      ),
      chapter(
        '烤鸭官道',
        'dough',
        'roast-chicken_orange',
        [90400, 90300],
        20400,
        '路边的柳树都裹着荷叶饼。骑马的人闻着闻着，马先停了。',
      ),
      chapter(
        '火锅盆地',
        'ember',
        'camp-cooking-pot_red',
        [90100, 90500],
        20200,
        '中间是汤，四周是人。掉下去的东西，七上八下才能捞。',
      ),
      chapter(
        '麻辣关',
        'chili',
        'chili-pepper_red',
        [90500, 90100],
        20100,
        '守关的不查文书，只问一句：“要几分辣？”答错的都哭着回去了。',
      ),
    ],
  },
  {
    name: '云雾茶山',
    chapters: [
      chapter(
        '第一泡坡',
        'teahill',
        'teapot_green',
        [90200, 90500],
        10400,
        '这里的规矩是第一泡倒掉。所以刚上山的人，都会先滑下来一次。',
      ),
      chapter(
        '茶海',
        'tealake',
        'teapot-leaves_cyan',
        [90500, 90400],
        10100,
        '渔夫撒网捞的是茶叶蛋。退潮的时候，全海滩都在养生。',
      ),
      chapter('凉茶铺镇', 'lantern', 'turtle-shell_brown', [90200, 90300], 60400, '全镇没有一个人上火，包括那个铁匠。'),
      chapter(
        '菊花台',
        'teahill',
        'daisy_gold',
        [90200, 90400],
        30200,
        '对着电脑太久的人都来这里坐坐。没有电脑的也来。',
      ),
      chapter(
        '下午三点',
        'milk',
        'pocket-watch_brown',
        [90300, 90200],
        50400,
        '一个永远是下午三点的地方。开会的人进去，就再也没开成。',
      ),
      chapter(
        '回甘崖',
        'tealake',
        'coffee-beans_brown',
        [90500, 90300],
        60200,
        '往下看是苦的，站一会儿，嗓子眼里有一点甜。',
      ),
    ],
  },
  {
    name: '冰镇群岛',
    chapters: [
      chapter(
        '冰棍码头',
        'icelake',
        'ice-pop_blue',
        [90300, 90400],
        10300,
        '船靠岸要快，码头化得也快。上月的码头已经被舔没了。',
      ),
      chapter('刨冰雪原', 'ice', 'igloo_cyan', [90400, 90200], 30400, '白的是雪，红的是草莓酱。黄的……我们绕路走吧。'),
      chapter(
        '冷藏库',
        'larder',
        'ice-cube_blue',
        [90300, 90200],
        10200,
        '门一关灯就灭。里面的人坚称：我们从来没见过黑。',
      ),
      chapter('汽水泉', 'icelake', 'soda-can_red', [90500, 90400], 50300, '泉水会打嗝。许愿之前请先摇一摇，然后跑。'),
      chapter(
        '生鲜集',
        'lake',
        'squid_purple',
        [90300, 90200],
        10500,
        '鱼比你先开口砍价。凌晨四点收市，去晚的只剩冰块。',
      ),
      chapter(
        '解冻湾',
        'ice',
        'bowl-of-rice_cream',
        [90400, 90300],
        60300,
        '有人把去年的晚饭忘在这里了。它现在很想谈谈。',
      ),
    ],
  },
  {
    name: '老坛沼',
    chapters: [
      chapter(
        '酱油湾',
        'soy',
        'square-bottle_brown',
        [90500, 90200],
        60100,
        '“出来打酱油”的人都在这儿，有的已经打了二十年。',
      ),
      chapter(
        '腐乳滩',
        'soy',
        'cheese-wedge_red',
        [90200, 90300],
        60100,
        '闻着后退三步，吃着前进五步。全靠这个，居民才没有走散。',
      ),
      chapter('海带林', 'kelp', 'coral_green', [90500, 90200], 30300, '在林子里迷路不要紧，打个结，明天还在原地等你。'),
      chapter('皮蛋寺', 'jar', 'pagoda_dark', [90300, 90500], 60300, '寺里的石狮子看着一千年，其实上个月才腌好。'),
      chapter(
        '坛子巷',
        'jar',
        'covered-jar_brown',
        [90200, 90300],
        40500,
        '家家门口一只坛，坛里一个故事。没洗手的不讲。',
      ),
      chapter(
        '最后一桌',
        'night',
        'hot-meal_gold',
        [90400, 90500],
        90600,
        '沼泽尽头亮着一盏灯，灯下坐着一位很久很久没有胃口的客人。',
      ),
    ],
  },
]

/**
 * Index 0 is chapter 1. Moving or inserting a chapter shifts the ids of those behind it, and with
 * them their stage ids. With 36 chapters, the first six give 240 stages and the other thirty 300,
 * so `stageAt(7, 1)` is 241 and `stageAt(36, 10)` is 540, the last stage. `stageAt` checks no
 * ranges: id 0 slices off only the last chapter and yields 530 plus the place, while ids above 37
 * give the same as 37, because there is nothing more to add up.
 */
export const chapters = continents.flatMap(continent => continent.chapters)

/** The road is long at first, so that it lasts; further out, chapters are short. */
export const stagesIn = (chapterId: number) => (chapterId <= 6 ? 40 : 10)

/** The id of a chapter's n-th stage. */
export const stageAt = (chapterId: number, place: number): number =>
  chapters.slice(0, chapterId - 1).reduce((sum, _, index) => sum + stagesIn(index + 1), place)
