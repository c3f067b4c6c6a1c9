/*
 * Checks how ChatContentTool turns chat content and its parameters into marked-up text, and how
 * links put into the input travel with a message. Small tables set by startState supply the names,
 * qualities and notices. For display, getShowStr and showMessage fill the placeholders and hand
 * back the data behind the links. For sending, insertLink, keepLinksWhole and getSendStr share the
 * link lists kept on the tool itself, so those lists are emptied before each test.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ChatLinkType, type ChatParams } from '#game/base/data/chat/records'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { ChatContentTool as Tool } from '#game/play/chat/ChatContentTool'
import { startState } from '../data/state'

const {
  TYPE_STRING,
  TYPE_HERO_ID,
  TYPE_EQUIP_ID,
  TYPE_PROP_ID,
  TYPE_TREASURE_ID,
  TYPE_ROLE_ID,
  TYPE_GUILD_ID,
  TYPE_STRING_LANG_ID,
  TYPE_LINK_ID,
  TYPE_HERO_SHARE_ID,
  TYPE_SHARE_VIDEO_SRC,
  TYPE_SHARE_VIDEO_PLAY,
  TYPE_INFO_TASK_ID,
} = ChatLinkType

/**
 * A numeric name is the id of a LangText row and a string is the name itself: prop 7 with name 1
 * shows as 豆浆, prop 8 shows as 煎饼.
 */
const item = (id: number, name: string | number, quality = 2) => ({ id, name, quality })

beforeEach(() => {
  startState({
    [TplType.LangText]: [
      { id: 1, text: '豆浆' },
      { id: 2, text: '<b>油条</b>' },
      { id: 3, text: '<color=#ff0000>{S0}</color>招人，{S1}！' },
      { id: 4, text: '<u>加入</u>' },
    ],
    [TplType.Prop]: [item(7, 1), item(8, '煎饼')],
    [TplType.Equip]: [item(9, '铁勺', 9)],
    [TplType.Hero]: [{ ...item(5, '石锅', 4), name1: '小满' }],
    [TplType.SystemNotice]: [{ id: 100, content: 3, link: '1:509:4' }],
  })
  Tool.clearLinks()
})

const link = (index: number, text: string) => `<on click="handler" param="${index}">${text}</on>`
const color = (value: string, text: string) => `<color=${value}>${text}</color>`

// Message text and filled-in strings come out escaped, while a TYPE_STRING_LANG_ID text keeps its
// markup. A placeholder stays as written when its parameter is missing, empty or can't be
// resolved. {!0} takes parameter 0 although {!3} becomes an image, and quality 9 gets the same
// colour as quality 1.
test.each<[string, string, ChatParams, string]>([
  ['a text', 'a{S0}b', [{ type: TYPE_STRING, value: 'x' }], 'axb'],
  ['nothing to fill it', 'a{S0}b{S1}', [{ type: TYPE_STRING, value: '' }], 'a{S0}b{S1}'],
  ['any letter', '{s1}{S1}{x1}{S-1}{Sx}', [null, { type: TYPE_STRING, value: 'y' }], 'yyy{S-1}{Sx}'],
  ['markup', '<size=90>{S0}&amp;', [{ type: TYPE_STRING, value: '<u>' }], '&lt;size=90&gt;&lt;u&gt;&amp;amp;'],
  ['a link of their own', '{S0}', [{ type: TYPE_LINK_ID, value: { text: '<u>' } }], link(0, '&lt;u&gt;')],
  ['a named player', '{S0}', [{ type: TYPE_ROLE_ID, value: { name: '<u>' } }], color('#62646e', '[&lt;u&gt;]')],
  [
    'a counted prop',
    '{S0}',
    [{ type: TYPE_PROP_ID, value: { type: 3, tid: 7, num: 5 } }],
    color('#73ccff', '[豆浆]x5'),
  ],
  [
    'a strange quality',
    '{S0}',
    [{ type: TYPE_EQUIP_ID, value: { type: 2, tid: 9, num: 1 } }],
    color('#5dffdc', '[铁勺]'),
  ],
  ['an unknown item', '{S0}', [{ type: TYPE_TREASURE_ID, value: { type: 14, tid: 7 } }], '{S0}'],
  ['a guild', '{S0}', [{ type: TYPE_GUILD_ID, value: 'g1' }], '{S0}'],
  ['a hero', '{S0}', [{ type: TYPE_HERO_ID, value: 5 }], color('#ffd971', '[小满]')],
  [
    'a shared hero',
    '{S0}',
    [{ type: TYPE_HERO_SHARE_ID, value: { name: 2, quality: 1 } }],
    color('#5dffdc', '[&lt;b&gt;油条&lt;/b&gt;]'),
  ],
  ['a table text', '{S0}', [{ type: TYPE_STRING_LANG_ID, value: 2 }], '<b>油条</b>'],
  [
    'a quality',
    '{S0}{S1}',
    [
      { type: TYPE_INFO_TASK_ID, value: 3 },
      { type: TYPE_INFO_TASK_ID, value: 0 },
    ],
    `${color('#db92ff', '史诗')}{S1}`,
  ],
  ['a replay', '{S0}', [{ type: TYPE_SHARE_VIDEO_SRC, value: { funcId: 5700 } }], color('#d97321', '[切磋]')],
  ['emoji', '{!3}{!0}', [{ type: TYPE_STRING, value: 'x' }], "<img src='3' height=134 align=top />x"],
])(/* biome-ignore format: a table */ 'shows %s', (_what, content, params, shown) => {
  const { str } = Tool.getShowStr(content, params)
  // The link with index 0 around a coloured text is cut off, so the rows list the inner part alone
  // and don't tell whether that link was there. Other results are compared whole.
  expect(str.replace(/^<on click="handler" param="0">(<color.*)<\/on>$/, '$1')).toBe(shown)
})

test('only what means something to a touch is a link', () => {
  const { str, data } = Tool.getShowStr('{S0}{S1}', [
    { type: TYPE_ROLE_ID, value: { name: 'a' } },
    { type: TYPE_SHARE_VIDEO_PLAY, value: { replayUid: 'r' } },
  ])
  // The link carries the index of its own placeholder, 1, not a running count of links. A touch
  // can then find its entry in data, where slot 0 stays undefined for a role that has a name but
  // no id.
  expect(str).toContain(link(1, color('#3eb075', '<u>点击查看</u>')))
  expect([data[0], data[1]]).toEqual([undefined, { type: TYPE_SHARE_VIDEO_PLAY, value: { replayUid: 'r' } }])
})

// The notice's link '1:509:4' puts text 4 into placeholder 1 with action 509. The guild parameter
// that stood there moves into the params of the link's value.
test('a notice keeps its markup, wraps its link once, and is empty when no table knows it', () => {
  const guild = { type: TYPE_GUILD_ID, value: 'g1' }
  const params: ChatParams = [{ type: TYPE_STRING, value: '<u>锅</u>' }, guild]
  const first = Tool.showMessage({ contentId: 100, params })
  expect(first.str).toBe(`${color('#ff0000', '&lt;u&gt;锅&lt;/u&gt;')}招人，${link(1, '<u>加入</u>')}！`)
  expect(first.data[1]).toEqual({ type: TYPE_LINK_ID, value: { actionId: 509, text: '<u>加入</u>', params: guild } })
  // The same params array goes in twice. If the first call replaced its second entry with the
  // wrapped link, this result would differ from the first.
  expect(Tool.showMessage({ contentId: 100, params })).toEqual(first)
  expect(Tool.showMessage({ contentId: 7, params }).str).toBe('')
})

test('a piece of gear reaches the others as its owner has it', () => {
  const records = [
    { type: 2, tid: 9, campMark: 3, level: 5, grade: 3, gradeHeroTid: 5 },
    { type: 5, tid: 1, attrIds: [101], skillIds: [2], lock: true },
    { type: 6, tid: 1, level: 2, randomAttrs: { 1: { type: 1, level: 3 } } },
    { type: 13, tid: 1, camp: 2, heroProtoId: 100, heroAttrStr: '1:5' },
    { type: 16, tid: 1, level: 4 },
  ]
  for (const record of records) {
    const own = ItemTool.getData(record as ItemRecord)
    const params: ChatParams = []
    Tool.clearLinks()
    Tool.addLinkData(own, TYPE_EQUIP_ID)
    // Fixed words replace the ones made from the item's name, so that getSendStr finds the link
    // for records whose tid is in none of the tables above.
    Tool.linkStrDic[0] = '[x]'
    Tool.getSendStr('[x]', params)
    // The JSON round trip stands for the way over the network. What getData reads from the sent
    // value must equal what it read from the owner's record.
    expect(ItemTool.getData(JSON.parse(JSON.stringify(params[0]!.value)))).toEqual(own)
  }
})

describe('links in the input', () => {
  const [soup, cake] = [
    { type: 3, tid: 7, num: 1, uid: 'a' },
    { type: 3, tid: 8, num: 1 },
  ]
  // Inserts the values one after another, each into the text that the previous insertion returned,
  // so the order of the arguments is the order of the link indexes.
  const fill = (...values: object[]) => values.reduce<string>((text, value) => Tool.insertLink(text, value, 3), '')
  const send = (text: string) => {
    const params: ChatParams = []
    return [Tool.getSendStr(text, params), params]
  }
  const param = (value: object) => ({ type: 3, value })

  // The first 豆浆 takes link 0 and the second takes link 2, since link 1 is the cake. The cake's
  // words are gone from the text, so its slot in params stays empty, and 油条 was never inserted as
  // a link, so it stays plain text.
  test('are sent as placeholders, equal words each with their own item', () => {
    const other = { ...soup, uid: 'b' }
    expect(fill(soup, cake, other)).toBe('[豆浆][煎饼][豆浆]')
    expect(send('[豆浆]和[豆浆]，[油条]')).toEqual(['{S0}和{S2}，[油条]', [param(soup), undefined, param(other)]])
  })

  // The words of a link are matched as they were recorded. A search for the first closing bracket
  // would stop after the a.
  test('a name with brackets in it is whole all the same', () => {
    const text = Tool.insertLink('嗨', { id: 'u', name: 'a]b' }, TYPE_ROLE_ID)
    expect([text, send(text)[0]]).toEqual(['嗨[a]b]', '嗨{S0}'])
  })

  // keepLinksWhole compares the text before an edit with the text after it. A link that lost or
  // gained a letter goes as a whole, and its entries leave both linkStrDic and linkData, which
  // must stay equally long.
  test.each([
    ['an end is cut off', '[豆浆][煎饼', '[豆浆]', ['[豆浆]']],
    ['the first loses a letter', '[豆][煎饼]', '[煎饼]', ['[煎饼]']],
    ['something stands in one', '[豆x浆][煎饼]', '[煎饼]', ['[煎饼]']],
    ['words follow', '[豆浆][煎饼]好', '[豆浆][煎饼]好', ['[豆浆]', '[煎饼]']],
    ['one is taken out whole', '[煎饼]', '[煎饼]', ['[煎饼]']],
    ['all is deleted', '', '', []],
  ])('when %s', (_what, typed, kept, left) => {
    expect(Tool.keepLinksWhole(fill(soup, cake), typed)).toBe(kept)
    expect(Tool.linkStrDic).toEqual(left)
    expect(Tool.linkData.length).toBe(left.length)
  })

  // Both links read the same, so the words can't tell which one was cut. The position does: the
  // last bracket belongs to the second link, and the entry with uid 'a' stays.
  test('of two equal ones the damaged one goes', () => {
    const text = fill(soup, { ...soup, uid: 'b' })
    Tool.keepLinksWhole(text, text.slice(0, -1))
    expect(Tool.linkData).toEqual([param(soup)])
  })
})
