/*
 * Fills the tables that guilds live by: growth, donations and their rewards, red packets, affairs
 * and the log. It also exports the log's numbers, the refusals and the guilds of the town for
 * other modules to use. Most ids come from a row's position, so new rows belong at the end of
 * their list. Donations and the log are tied together: a donation's id is added to
 * `guildLog.donated` to find its line.
 */
import { TplType } from '#game/base/tpl/TplType'
import { attrs, gain, prop } from '../goods'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'

opens(2600, '协会', level(15), 'hanging-sign_green', 501)
opens(2601, '协会BOSS', level(15), 'fanged-skull_red', 500)

// Level 1 has no bonus and needs no experience. After that the need grows with the square: level 2
// has 60 * 1 * 2 = 120, level 3 has 360, level 30 has 52200. Members rise by one a level, from 20
// to 49.
defineTable(
  TplType.GuildLevel,
  Array.from({ length: 30 }, (_, index) => ({
    id: index + 1,
    attr: attrs({ 1: 10 * index, 2: 100 * index }),
    exp: 60 * index * (index + 1),
    members: 20 + index,
  })),
  { attr: 'attrs' },
)

/** The boss, the shop and the talents. */
defineTable(TplType.GuildFunc, [
  { id: 6, level: 3 },
  { id: 7, level: 1 },
  { id: 9, level: 2 },
])

defineTable(
  TplType.GuildDonate,
  [
    { id: 1, name: '添把柴火', cost: gain({ gold: 10000 }), rwd: gain({ guildHonour: 30 }), exp: 10, active: 10 },
    { id: 2, name: '扛袋大米', cost: gain({ shards: 20 }), rwd: gain({ guildHonour: 80 }), exp: 25, active: 25 },
    { id: 3, name: '换口新锅', cost: gain({ diamonds: 50 }), rwd: gain({ guildHonour: 200 }), exp: 60, active: 60 },
  ].map(row => ({ ...row, name: text(row.name) })),
  { name: 'text', cost: 'items', rwd: 'items' },
)

// The casts only restore types that the mixed arrays lose. The compiler therefore won't notice a
// threshold and a reward that have changed places; the number must stand first.
defineTable(
  TplType.GuildDonateActiveRwd,
  [
    [60, gain({ guildHonour: 20, gold: 5000 })],
    [120, gain({ guildHonour: 30 }, prop.expBento(2))],
    [200, gain({ guildHonour: 50 }, prop.flame(10))],
    [300, gain({ guildHonour: 80, shards: 20 })],
  ].map(([active, rwd], index) => ({ id: index + 1, active: active as number, rwd: rwd as string })),
  { rwd: 'items' },
)

// What is shared differs from packet to packet, while `rwd` is 20 honour for each of them.
defineTable(
  TplType.GuildEnevelope,
  [
    { id: 1, name: '今晚的烧烤我请', share: gain({ gold: 3000 }), value: 300 },
    { id: 2, name: '拿去买根葱', share: gain({ guildHonour: 10 }), value: 500 },
    { id: 3, name: '洗碗的辛苦费', share: prop.flame(3), value: 600 },
  ].map(row => ({ ...row, name: text(row.name), rwd: gain({ guildHonour: 20 }) })),
  { name: 'text', share: 'items', rwd: 'items' },
)

const affairsLevels = 5

// Grows with the square of the level: 20, 80, 180, 320, 500.
defineTable(
  TplType.GuildAffairsLevel,
  Array.from({ length: affairsLevels }, (_, index) => ({ id: index + 1, accumulate: 20 * (index + 1) ** 2 })),
)

/** Name, affairs level, hours, and what it brings. */
const affairs: [string, number, number, string][] = [
  ['给灶王爷擦灰', 1, 1, gain({ guildHonour: 10, gold: 3000 })],
  ['清点筷子', 1, 2, gain({ guildHonour: 15 }, prop.expBento(1))],
  ['劝架：豆花甜咸', 1, 4, gain({ guildHonour: 25 }, prop.goldJar(1))],
  ['追讨打包盒', 2, 2, gain({ guildHonour: 20 }, prop.goldJar(1))],
  ['给菜单改错字', 2, 4, gain({ guildHonour: 35 }, prop.expBento(3))],
  ['半夜看高汤', 3, 8, gain({ guildHonour: 60 }, prop.flame(5))],
  ['陪客人猜拳', 3, 2, gain({ guildHonour: 30 }, prop.whetstone(3))],
  ['找失踪的锅盖', 4, 4, gain({ guildHonour: 50 }, prop.badgePolish(3))],
  ['押送一车榴莲', 4, 8, gain({ guildHonour: 80 }, prop.skillBook(1))],
  ['接待美食评论家', 5, 8, gain({ guildHonour: 100 }, prop.skillBook(2))],
  ['给酱油贴名字', 1, 1, gain({ guildHonour: 12 }, prop.expBento(1))],
  ['哄高压锅睡觉', 1, 2, gain({ guildHonour: 18, gold: 5000 })],
  ['排队买葱', 1, 4, gain({ guildHonour: 30 }, prop.flame(3))],
]

// An affair counts as many points as it has hours: one of 8 hours takes 480 minutes and
// accumulates 8. The list isn't sorted by level, since ids follow its order and sorting it would
// renumber the affairs.
defineTable(
  TplType.GuildAffairsTask,
  affairs.map(([name, level, hours, rwd], index) => ({
    id: index + 1,
    name: text(name),
    level,
    minutes: 60 * hours,
    rwd,
    accumulate: hours,
  })),
  { name: 'text', rwd: 'items' },
)

/** What guilds write down, by what happened; donations stand at `donated` and their own number. */
export const guildLog = {
  founded: 1,
  joined: 2,
  left: 3,
  removed: 4,
  president: 5,
  post: 6,
  grown: 7,
  renamed: 8,
  felled: 9,
  donated: 10,
} as const

// Whoever writes an entry must mind the order of names: for `removed` the one who goes is `{s0}`,
// for `felled` it is `{s1}`. The three donations occupy 11 to 13, so a new kind of event must stay
// clear of these. `as const` keeps each pair a tuple, which spares the casts needed further up.
defineTable(
  TplType.GuildLog,
  (
    [
      [guildLog.founded, '{s0}挂起了招牌，协会开张了'],
      [guildLog.joined, '{s0}带着碗筷加入了协会'],
      [guildLog.left, '{s0}收起围裙，离开了协会'],
      [guildLog.removed, '{s0}被{s1}请出了厨房'],
      [guildLog.president, '{s0}接过大勺，成为新会长'],
      [guildLog.post, '{s0}现在是协会的{s1}'],
      [guildLog.grown, '协会升到了{s0}级，加菜！'],
      [guildLog.renamed, '协会改名为“{s0}”'],
      [guildLog.felled, '{s0}把{s1}请出了厨房'],
      [guildLog.donated + 1, '{s0}往灶里添了把柴火'],
      [guildLog.donated + 2, '{s0}扛来一袋大米'],
      [guildLog.donated + 3, '{s0}给协会换了口新锅'],
    ] as const
  ).map(([id, content]) => ({ id, content: text(content) })),
  { content: 'text' },
)

/** Flags are drawn from these many cloths and emblems. */
defineTable(
  TplType.GuildFlagBack,
  Array.from({ length: 6 }, (_, index) => ({ id: index + 1 })),
)
defineTable(
  TplType.GuildFlagIcon,
  Array.from({ length: 6 }, (_, index) => ({ id: index + 1 })),
)

// Nothing keeps the result. The call stands here for its effect alone, so it must not be dropped
// as unused.
text(
  '学会的天赋对所有食灵生效，升级越高，加得越多。<br/>对应职业的食灵还可以把天赋装在身上。<br/>离开协会后天赋会睡着，加入新的协会就醒来。',
  750121,
)

/** What the server says about guilds. */
export const guildRefusals = {
  noGuild: text('先找一家协会坐下，再说这个'),
  inGuild: text('一位厨师只能挂一块协会的招牌'),
  mayNotFound: text('VIP等级还不够，挂不起招牌'),
  nameTaken: text('这块招牌已经有人挂了'),
  full: text('这家协会的桌子坐满了'),
  notWanted: text('等级还够不上这家协会的灶台'),
  tooManyApplications: text('申请递得太多了，先等等回音'),
  noneFree: text('眼下没有直接收人的协会'),
  notYourPost: text('这件事得由更高的职位来定'),
  handOver: text('会长要先把大勺交给别人，才能走'),
  notAlone: text('还有人在灶台前忙着，不能解散'),
  postsTaken: text('这个职位已经满员了'),
  stillHere: text('会长最近还来过，等等他吧'),
  busy: text('手上的事还没办完，先办完再接'),
  donated: text('今天的心意都到了，明天再来'),
  emptied: text('手慢了，红包已经空了'),
  enoughPackets: text('今天抢得够多了，给别人留点'),
  called: text('刚喊过一嗓子，让大家喘口气'),
  unfought: text('先和它打过一场，才能照着样子再来'),
}

/** Guilds of the town: who they are, and from which level on they take somebody in. */
export const townGuilds = [
  { name: '柴米油盐', declaration: '新来的坐这儿，筷子在你左手边。', level: 0 },
  { name: '半夜还在吃', declaration: '深夜十二点以后，才是正餐。', level: 0 },
  { name: '洗碗互助会', declaration: '今天你洗，明天他洗，后天抽签。', level: 30 },
  { name: '老汤不老', declaration: '锅里的汤，比在座各位都大。', level: 60 },
  { name: '食神候补', declaration: '只差一道菜。每年都只差一道菜。', level: 90 },
]
