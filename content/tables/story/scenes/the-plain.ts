/*
 * Tells the story of chapters 2 to 6 as calls that hang lines on a stage, before or after its
 * fight. stageAt turns chapter and place into the stage id, so no running numbers have to be
 * counted by hand. The scenes after the last fight of a chapter carry the plot: each gives a clue
 * that the next chapter takes up, so they have to be changed together. A few stages get their own
 * music at the end.
 */
import { stageAt } from '../../../chapters'
import { after, BUN, before, music } from '../../../scenes'

const glutton = 90600
/**
 * Names and numbers are paired by position alone, here and in the lists below. Swapping two
 * entries on one side gives the lines to the wrong speaker without any error.
 */
const [inkDish, plum, crab, carp] = [10500, 10100, 10300, 10200]
const [skewer, tofu, duck, hotpot] = [20300, 20100, 20400, 20200]
const [greenBall, melon, mushroom, lychee] = [30200, 30500, 30300, 30400]
const [noodles, jar, dumpling] = [40200, 40500, 40400]
const [stinky, egg, sesame] = [60100, 60300, 60500]

// The lake of vinegar
before(
  stageAt(2, 1),
  ['story', '餐车开到湖边。湖水平得像一只碗，碗里什么味道也没有。'],
  [BUN, '醋溜湖不酸了。船夫的脸倒是还酸着，那是天生的。'],
  ['leader', '先尝一口……嗯，是水。很贵的那种水。'],
)
// The same speaker asked for an egg and two scallions before stage 2 of the first chapter; the
// pancake answers that.
after(
  stageAt(2, 2),
  [90400, '你们打了我，总得管饭吧？'],
  ['leader', '后面第三个抽屉，有葱油饼。'],
  [BUN, '坊主，我们是来打架的，怎么越打客人越多。'],
)
// The main task for 2-10 speaks of finishing this poem, so its description depends on the leader's
// answer here.
before(
  stageAt(2, 10),
  [inkDish, '“湖水啊，你为何如此之平——”下一句我想了三天。'],
  ['leader', '“因为没风”？'],
  [inkDish, '……俗。但是押韵。拔刀吧，知音。'],
)
after(stageAt(2, 10), [inkDish, '有人夜里从湖底打水，一桶一桶，打走的全是酸味。我写了一首诗记下来，可惜墨掉湖里了。'])
before(
  stageAt(2, 20),
  [plum, '天这么热还赶路？来，最后一碗酸梅汤。'],
  [BUN, '她的“最后一碗”已经说了四百年。'],
  [plum, '这次是真的。汤不酸了，没人要喝。所以打一架解解闷。'],
)
before(stageAt(2, 30), [crab, '此湖归我管！此路不通！请靠右……我是说，请横着走！'])
before(
  stageAt(2, 40),
  ['story', '湖心亭里，一位姑娘正对着空醋坛，说话很温柔。'],
  [carp, '听说，你上一站夸了一只馒头。'],
  ['leader', '就……就说了一句“软”。'],
  [carp, '呵。我也很软。'],
  [BUN, '坊主，别看我，别笑，也别呼吸。'],
)
// First trace of the small guest with the empty bowl. It names the mountain of chapter 3 as the
// next stop, and the leader's guess points back to the glutton of stage 40.
after(
  stageAt(2, 40),
  [carp, '味道是我买的，可我也没留住。一位提着空碗的小客人，用一袋眼泪把它换走了。'],
  ['leader', '空碗？圆滚滚的，爱打嗝？'],
  [carp, '它说家里有人很久没吃东西了。……我最吃不消这个。往红油山去吧，它买完酸的，该买辣的了。'],
)

// The mountain of chili
before(
  stageAt(3, 1),
  [BUN, '红油山到了！请大家系好安全带，准备好纸巾。'],
  ['leader', '可是……风一点都不呛。'],
  [BUN, '我准备了三包纸巾呢。'],
)
before(stageAt(3, 10), [skewer, '十串起烤，不接受一串。打架也是，十个起步。'])
before(
  stageAt(3, 20),
  [tofu, '站住。谁、谁让你们来帮忙的。'],
  ['leader', '你的围裙穿反了，需要帮忙吗？好可爱。'],
  [tofu, '……掀桌！！'],
)
before(stageAt(3, 30), [duck, '老夫皮厚。要过此山，先把老夫打出油来。'])
before(
  stageAt(3, 40),
  ['story', '山顶的大锅还滚着，汤面红得发亮。九个格子里，只有中间那格是空的。'],
  [hotpot, '都坐都坐！来者是客，涮什么？'],
  ['leader', '红姐，辣味是你给人的？'],
  [hotpot, '赢了我就说。输了你们洗锅。'],
)
// Explains whom the taste is for and sends the player on to the forest of chapter 4.
after(
  stageAt(3, 40),
  [hotpot, '一个小不点来讨辣味，说给妈妈开胃。我舀了满满一勺给它，它捧着一路没洒。'],
  [BUN, '它自己一口没吃？那可是它。'],
  [hotpot, '所以我才没要钱。它往林子里去了，说那里有天底下最鲜的东西。'],
)

// The forest
before(
  stageAt(4, 1),
  [BUN, '地图说往左。可是“左”昨天长成竹子了。'],
  ['leader', '那我们跟着会跳舞的小人走？'],
  [BUN, '……你看得见他们？午饭那个蘑菇，你吃了几个？'],
)
before(stageAt(4, 10), [greenBall, '抱一个再走嘛。再抱一个。再——哎呀，粘住了。'])
before(stageAt(4, 20), [melon, '先敲三下，听声音。咚咚咚是熟了，咔咔咔……嗯，是你的手指。'])
before(
  stageAt(4, 30),
  [mushroom, '你们看见的我，是左边这个，还是中间这个？'],
  [BUN, '坊主，她们一起点头了。我要下车。'],
)
before(
  stageAt(4, 40),
  [lychee, '让路！加急件！一日色变，二日香变，三日扣钱！'],
  ['leader', '收件人是谁？'],
  [lychee, '客户隐私！有本事打赢我自己看！'],
)
// The delivery note holds the address that chapter 6 leads to, and the main task for 4-40 quotes
// it.
after(
  stageAt(4, 40),
  [lychee, '唉，超时了。看吧：“宵夜巷，最里面那家。备注：请放门口，客人在睡觉，她睡得很轻。”'],
  [BUN, '字写得歪歪扭扭，“睡”字还少了一横。'],
  ['leader', '……我们慢慢开，别按喇叭。'],
)

// The valley of dough
before(
  stageAt(5, 1),
  ['story', '发面谷的地是软的，餐车走一步，弹三步。'],
  [BUN, '到我老家了！隔壁那座山是我二舅。'],
  ['leader', '……二舅好。'],
)
// Picks up the scene before stage 10, where the scallion was two millimetres off; now it is one.
before(stageAt(5, 10), [40300, '又见面了。你的葱，今天只差一毫米。进步，但是不够。'])
before(stageAt(5, 20), [noodles, '二细、三细、韭叶、大宽，选一种抽法？'], ['leader', '能加个蛋吗？'])
before(
  stageAt(5, 30),
  [jar, '洗手了没有？'],
  ['leader', '洗了。'],
  [jar, '手背呢？'],
  ['leader', '……'],
  [jar, '拿家伙。'],
)
// Eating while standing comes back in the words of the main task for 5-40.
before(
  stageAt(5, 40),
  [dumpling, '要出远门？坐下，先吃一盘。'],
  ['leader', '我们赶时间，那位客人……'],
  [dumpling, '越赶时间越要吃。打得过我，就准你们站着吃。'],
)
after(
  stageAt(5, 40),
  [dumpling, '没胃口的人我见多了。有的是病了，有的是累了，最多的是想家，又想不起家里是什么味道。'],
  [BUN, '……阿姨，我突然也想家了。虽然我家就在隔壁。'],
  [dumpling, '带一盒饺子走，冻好的。到了宵夜巷，替我问一声：她小时候，爱吃什么？'],
)

// The lane of midnight
before(
  stageAt(6, 1),
  ['story', '凌晨两点。白天那堵墙，不见了。'],
  [BUN, '别看招牌，跟着鼻子走。左转是烤冷面，右转是后悔。'],
)
before(
  stageAt(6, 10),
  [stinky, '朋友们好！我远远就——你们为什么后退？'],
  ['leader', '没有后退。我们在……欣赏全景。'],
  [stinky, '你是第一个撒谎的。好人。来，打一架，你就习惯了。'],
)
before(stageAt(6, 20), [egg, '老夫当年，在这条巷子里……'], ['leader', '当年是哪一年？'], [egg, '上个月。'])
before(
  stageAt(6, 30),
  [sesame, '最里面那家呀？今天不营业哦。'],
  [BUN, '她笑得好甜。坊主，我后背在出水汽。'],
  [sesame, '客人好不容易睡着。谁吵醒她，我就烫谁。'],
)
before(
  stageAt(6, 40),
  ['story', '巷底的小摊上摆着一排碗：酸的，辣的，鲜的。每只碗都只少了一口。'],
  [glutton, '不许拿走！妈妈还没有尝出来！'],
  ['leader', '原来是你一碗一碗端来的。'],
  [glutton, '她以前能吃掉一座山。现在吃什么都说“没味道”。那一定是……一定是味道还不够多！'],
)
// Closes the search begun at 2-40: the guest is gone, and her note opens the voyage to the other
// continents.
after(
  stageAt(6, 40),
  ['story', '屋里空着。窗开着，被子叠得很整齐，枕头上压着一张字条。'],
  [glutton, '“崽，妈去汤海上走走，别等我吃饭。”……可是她自己也没吃饭呀。'],
  ['leader', '味道不用再偷了，一样一样还给人家。我们去找她，做一道她尝得出来的菜。'],
  [BUN, '坊主，汤海对面可是五块大陆。锅够不够大不知道，油肯定不够。'],
  ['leader', '那就边走边卖。流动厨房，开船！'],
)

music(stageAt(2, 40), 1, 'bgm_ui_garden')
// This stage names its tune twice, once for each timing, while 2-40 has it for timing 1 alone.
music(stageAt(6, 40), 1, 'bgm_ui_shijieshu')
music(stageAt(6, 40), 2, 'bgm_ui_shijieshu')
