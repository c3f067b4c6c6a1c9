/*
 * Registers the game's loose texts while the module loads, in two ways. Those in the numbered
 * record go to text together with a fixed id, because something else refers to them by that
 * number. The refusals, the notices and the till's line pass no id, and what text returns is
 * exported under a readable key. Code that wants one of these imports the key and doesn't need to
 * know a number. Nothing is registered until this module has been imported.
 */
import { text } from '../table'

/** Texts that code or servers name by number. All others stand beside the row that shows them. */
const named: Record<number, string> = {
  131019:
    '<color=#8a5a2e>欢迎来到流动厨房！</c><br/><color=#62646e>锅已经热了，招牌还空着。给坊主起个名字，我们就开张。</c>',
  700130: '该送的都送了，该收的都收了',
  700131: '今天已经送过小菜啦，明天换个口味',
  700132: '真的要和这位好友散伙吗？聊天记录也会一起收走',
  700133: '拉黑之后，对方说什么你都听不见。确定吗？',
  700134: '好友太多，桌子坐不下了',
  700135: '好友申请已经端过去了，等对方尝尝',
  700136: '放TA从小黑屋里出来？',
  700147: '对方还关在你的小黑屋里，先放出来吧',
  700162:
    '打赢过的关卡可以扫荡，不用再动手。每个副本每天有免费次数，用完了还能花钱再扫几次。<br/>一键扫荡从最深的那一关扫起；打了勾，连要花钱的也一起扫。<br/>每天0点，灰尘又回来了。',
  700443: '战力又香了一点！',
  700444: '三倍速要通关第一章或成为贵客后开启',
  700448: '食灵的星级还不够，闻不出香料的好坏',
  750007:
    '完成任务得活跃度，活跃度攒够了就能开箱。<br/>日常每天0点、周常每周一0点重新开张，没领的奖励会凉掉。<br/>成就一步一步来，做完一步才看得见下一步。',
  750132: '只有没进阶过的食灵接得住别人的等级。多出来的等级会换成材料，一颗米都不浪费。',
  750136: '食灵遇上被自己克制的对手，{s0}。',
  750138: '单人试炼 第{s0}场',
  750139: '{s0} 第{s1}场',
  900101: '<color=#4a8fd0>水系</c>：汤、茶、酱醋和江河湖海。克制火系，怕土系。',
  900102: '<color=#d8453a>火系</c>：爆炒、炭烤、热辣滚烫。克制木系，怕水系。',
  900103: '<color=#6fa84f>木系</c>：瓜果、菌菇、地里的鲜。克制土系，怕火系。',
  900104: '<color=#9a6a42>土系</c>：米面、根茎、压得住肚子。克制水系，怕木系。',
  900105: '<color=#f0b73c>光系</c>：甜点、蛋奶、节日的味道。与暗系互相克制。',
  900106: '<color=#9a68c8>暗系</c>：发酵、苦香、深夜才懂的那一口。与光系互相克制。',
  900201: '战士：站在热油前面，一个一个来。',
  900202: '法师：一锅端，人人有份。',
  900203: '游侠：站得远，出手准，专挑软的。',
  900204: '坦克：皮厚，心宽，替别人挨烫。',
  900205: '控师：让对手犯困、吃撑、冻住。',
  900206: '辅助：没有人饿着肚子下桌。',
  904029: '升级啦！围裙又紧了一格',
  904031: '美食神殿',
  904032: '寻香之旅',
  904038: '单人试炼',
  904057: '等阵容',
  904058: '该食灵正在【{s0}】{s1}中，不能选择',
  904059: '该食灵正在【{s0}】{s1}中，是否让它下阵？',
  904060: '该食灵正在与同伴互换，不能选择',
  904061: '该食灵正在与同伴互换，请先结束互换',
  904689: '该食灵正坐在世界之树下，是否请它回来？',
  904690: '该食灵已锁定，不能选择',
  904691: '该食灵已锁定，是否解锁？',
  905001: '该食灵正坐在世界之树下，不能选择',
  910037: '世界之树祝福',
  910038: '{s0}祝福',
  910039: '协会等级',
  910040: '协会天赋',
  910041: '{s0}光环',
}

// Object.entries hands the keys back as strings, hence the Number. Placeholders such as {s0} and
// the colour tags go in untouched, so they have to be filled and rendered where the text is shown,
// and a translation or rewording must keep the same placeholders. Other tables also give fixed ids
// to text, such as 750008 for the time house and 6001 for the regular guests, so a number added
// here must not be one that they already use for other words.
for (const [id, words] of Object.entries(named)) text(words, Number(id))

/** What a server says about refused requests, by what went wrong. */
export const refusals = {
  alreadyDone: text('这份已经吃过了'),
  replayGone: text('录像已过期'),
  bagFull: text('食灵的房间住满了，先腾一间出来'),
  packUsedUp: text('这份点菜单的次数用完了'),
  notYet: text('还没到时候，锅盖先别掀'),
  noAttempts: text('今天的次数用完了，明天再来'),
  soldOut: text('卖完了，下次请早'),
  notForYou: text('掌柜说这件还不能卖给你'),
  nothingToClaim: text('现在没有能领的，过会儿再来'),
  noRefreshes: text('掌柜的货都摆出来了，歇会儿再来'),
  levelCapped: text('这一阶已经喂饱了，先进阶再添饭'),
  gearFinished: text('已经打磨到头了，再磨就没了'),
  gearNotReady: text('火候还没到，先把前置条件备齐'),
  collectionFull: text('收藏夹满了，先吃掉一份吧'),
  emptyFormation: text('总得有一位食灵去上菜吧'),
  notFriends: text('先成为好友，才能坐下来慢慢聊'),
  tooManyFriends: text('有人的桌子坐满了，加不了好友'),
  blackListFull: text('小黑屋住满了'),
  noGiftsLeft: text('今天的小菜送完了，明天再送'),
  tooYoungToSpeak: text('等级还不够，先听听大家聊什么'),
  speaksTooFast: text('慢点说，汤要溢出来了'),
  wrongFormation: text('有人站错了灶台，请重新布阵'),
  treeTooLow: text('世界之树还没长这么高，再吃就要顶到树冠了'),
  neverMet: text('还没见过这位食灵，先请来坐坐'),
  notLearned: text('这门本事协会里还没学会'),
}

/** What a server says when something went well that no window shows. */
export const notices = {
  decorated: text('新行头到手了，去个人空间试试'),
  formationSaved: text('阵容已记在小本子上'),
}

/** What the till says when somebody pays with real money. */
export const freeOfCharge = text('试营业期间，收银台不收真钱，这单算我们请客')
