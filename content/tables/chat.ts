/*
 * Sets up the chat channels, the level needed to speak in them, and the notices with slots such as
 * {S0}. One channel list feeds both channel tables, so their ids agree.
 */
import { TplType } from '#game/base/tpl/TplType'
import { defineTable, text } from '../table'

/**
 * Position here becomes sort, counted from 1. A channel without speakLevel gets no level rows.
 */
const channels: { id: number; name: string; speakLevel?: number }[] = [
  { id: 12, name: '全服', speakLevel: 20 },
  { id: 20, name: '跨服', speakLevel: 12 },
  { id: 2, name: '本服', speakLevel: 2 },
  { id: 1, name: '协会', speakLevel: 5 },
  { id: 3, name: '私聊' },
  { id: 99, name: '系统' },
  { id: 5, name: '王者' },
]

defineTable(
  TplType.ChatChannelBase,
  channels.map(({ id, name }, index) => ({ id, name: text(name), sort: index + 1 })),
  { name: 'text' },
)

/** The rules of a young server, day by day; here every day has the same. */
const days = Array.from({ length: 30 }, (_, index) => index + 1)
// The last two digits of an id are the day: channel 20 on day 3 is 2003.
defineTable(
  TplType.ChatChannelLevel,
  channels.flatMap(({ id: channel, speakLevel: openLevel }) =>
    openLevel ? days.map(openDay => ({ id: channel * 100 + openDay, channel, openDay, openLevel })) : [],
  ),
)

const share = (id: number, words: string) => ({ id, content: text(words), prefixType: 0 })

defineTable(
  TplType.SystemNotice,
  [
    share(20025, '快端板凳来看！{S0}：{S1} 对 {S2}，{S3}'),
    share(20031, '我请到了一位新食灵，{S0}'),
    share(20032, '我一口气请了一桌食灵，{S0}'),
    share(20033, '<color=#d97321>{S1}</color>带着自己的碗来我家了！{S0}'),
    share(20034, '<color=#d97321>{S1}</color>带着双胞胎来我家了，得多煮一碗！{S0}'),
    {
      id: 20041,
      content: text('首领又来啃协会的门框了！{S0}'),
      prefixType: 0,
      link: `0:500:${text('<color=#d97321><u>拿上锅铲，走</u></color>')}`,
    },
  ],
  { content: 'text' },
)
