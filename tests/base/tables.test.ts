/*
 * Checks the way of a table from packed bytes to rows, then the texts and helpers around it. The
 * packed file goes through TplModule.parse, and rows are mostly decoded only when getInfo asks for
 * them. Each test gets a new Game.msg and Game.tpl, since the code under test reaches both through
 * Game; the notices it raises are collected in notices.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { MsgCliNotice } from '#game/base/msg/MsgDef'
import { MsgModule } from '#game/base/msg/MsgModule'
import { ByteArray } from '#game/base/net/ByteArray'
import type { TplCell } from '#game/base/tpl/rows'
import { TplModule } from '#game/base/tpl/TplModule'
import { TplType } from '#game/base/tpl/TplType'
import { ZlibTool } from '#game/base/tpl/ZlibTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { encodeFile, writeValue } from '../../content/write-tables'

let tables: TplModule
let notices: string[]

beforeEach(() => {
  for (const level of ['log', 'warn', 'error'] as const)
    vi.spyOn(console, level)
      .mockClear()
      .mockImplementation(() => {})
  notices = []
  Game.msg = new MsgModule()
  for (const id of [MsgCliNotice.Toast, MsgCliNotice.MsgBox]) {
    Game.msg.regMsg(id, notices, ({ body }) => notices.push((body as { text: string }).text))
  }
  Game.tpl = tables = new TplModule()
})

const read = (name: string, rows: Record<string, TplCell>[]) => tables.parse(encodeFile([[name, { rows }]]))

/** A table as any writer may write it: two rows of one key, rows that are too short or have no key. */
function rawTable(name: string, columns: string[], rows: TplCell[][]): Uint8Array {
  const body = new ByteArray()
  // The column names form the first block and each row another, all led by their length. The
  // blocks are packed together, with the name and the packed size in front.
  for (const values of [columns, ...rows]) {
    const block = new ByteArray()
    for (const value of values) writeValue(block, value)
    writeValue(body, block.length)
    body.writeArrayBuffer(block.buffer)
  }
  const packed = ZlibTool.compress(body.buffer)
  const file = new ByteArray()
  writeValue(file, name)
  writeValue(file, packed.length)
  file.writeArrayBuffer(packed)
  return file.buffer
}

describe('tables', () => {
  it('finds a row by number or text, always the same record', () => {
    read(TplType.Global, [
      { id: 7, name: '次数', param: 50 },
      { id: 0, name: '零', param: 1.5 },
    ])
    const row = tables.getInfo(TplType.Global, 7)!
    expect(row).toEqual({ id: 7, name: '次数', param: 50 })
    row.param = 60
    expect(tables.getInfo(TplType.Global, '7')).toBe(row)
    expect(tables.getGlobal(7)).toBe(60)
    expect(tables.getInfo(TplType.Global, 0)).toMatchObject({ param: 1.5 })
    expect(tables.getInfo(TplType.Global, 8)).toBeNull()
    expect(() => tables.getGlobal(8)).toThrow()
  })

  it('lists whole numbers first, then the others as they stand', () => {
    // Objects list array indices in ascending order and other keys as they were added. The last
    // array index is 2^32 - 2, so 4294967294 is sorted after 2 and 10, while 4294967295 keeps its
    // place between 'b' and 'a'.
    const ids = [10, -1, 2, 'b', 4294967294, 4294967295, 'a', '__proto__']
    read(
      '表',
      ids.map(id => ({ id })),
    )
    const listed = tables.getInfo('表').map(row => row.id)
    expect(listed).toEqual([2, 10, 4294967294, -1, 'b', 4294967295, 'a', '__proto__'])
  })

  it('filters with numbers equal to their texts', () => {
    read(
      '表',
      [1, '1', ' 1 ', 2, null, '', 0, 'x'].map((type, id) => ({ id, type })),
    )
    // Matches as loose equality does: the number 1 also finds '1' and ' 1 ', but the text '1'
    // doesn't find ' 1 ', since two texts must be identical. 0 finds the empty text but not null.
    const ids = (type: TplCell) => tables.getInfo('表', null, { type }).map(row => row.id)
    expect(ids(1)).toEqual([0, 1, 2])
    expect(ids('1')).toEqual([0, 1])
    expect(ids(0)).toEqual([5, 6])
    expect(ids(null)).toEqual([4])
    // No row has this column, and a missing value equals null, so all eight match.
    expect(tables.getInfo('表', null, { other: null })).toHaveLength(8)
  })

  it('takes the later of two rows with one key, short rows, and skips rows without a key', () => {
    // The short row is filled up with null, the row with a null key is dropped, and the surplus
    // fourth value is ignored.
    const rows = [[5, 'old', 1], [4], [null, 'lost'], [5, 'new', 1, 2]]
    tables.parse(rawTable('表', ['id', 'name', 'type'], rows))
    expect(tables.getInfo('表')).toEqual([
      { id: 4, name: null, type: null },
      { id: 5, name: 'new', type: 1 },
    ])
    expect(notices).toEqual(['表[表]中主键重复:5'])
  })

  it('says so when a table is unknown', () => {
    expect(tables.getInfo('没有', 1)).toBeNull()
    expect(tables.getInfo('没有')).toEqual([])
    expect(notices).toEqual(['未知的模板表:没有', '未知的模板表:没有'])
  })

  it('keeps the tables before the damage, and fails once for a body that does not inflate', () => {
    const whole = encodeFile([
      ['好', { rows: [{ id: 1 }] }],
      ['坏', { rows: [{ id: 1 }] }],
    ])
    // One byte short, the second table can't be read, but the first is registered by then.
    expect(() => tables.parse(whole.subarray(0, -1))).toThrow()
    expect([...tables.tplInsDic.keys()]).toEqual(['好'])

    const broken = whole.slice()
    // Only packed bytes at the end are spoiled and the lengths still fit, so parse accepts the
    // file and the first lookup throws instead. The second lookup gives null and logs.
    broken.fill(0xff, -9)
    tables.parse(broken)
    expect(() => tables.getInfo('坏', 1)).toThrow()
    expect(tables.getInfo('坏', 1)).toBeNull()
    expect(console.error).toHaveBeenCalledWith('该表[坏]无数据，请检查一下!')
    expect(tables.getInfo('好', 1)).toEqual({ id: 1 })
  })

  it('decodes only what is asked for, except tables that are wanted whole', () => {
    read(TplType.Hero, [{ id: 1 }, { id: 2 }])
    read(TplType.TestSkill, [{ id: 1 }, { id: 2 }])
    const undecoded = (name: string) =>
      Object.values(tables.tplInsDic.get(name)!.datas ?? {}).filter(row => row instanceof Uint8Array).length
    expect(tables.tplInsDic.get(TplType.Hero)!.datas).toBeNull()
    tables.getInfo(TplType.Hero, 1)
    expect([undecoded(TplType.Hero), undecoded(TplType.TestSkill)]).toEqual([1, 0])
    // A table whose datas is still null would also count 0 undecoded rows, so this shows that the
    // rows are there.
    expect(tables.tplInsDic.get(TplType.TestSkill)!.datas).not.toBeNull()
  })

  it('has a name for every table', () => {
    expect(Object.keys(TplType)).toHaveLength(332)
  })
})

describe('texts', () => {
  it.each(['lang_cn.文本', 'lang_en.文本'])('come from the table %s, whatever the language', name => {
    read(name, [
      { id: 1, text: '{s0}和{s0}，{s1}' },
      { id: 2, text: null },
      { id: 3, text: '糖$&' },
    ])
    // Arguments go in one after the other, each at all its places: {s0} first becomes the text
    // {s1}, and then all three {s1} become 5.
    expect(LangTool.getStr(1, ['{s1}', 5])).toBe('5和5，5')
    // Type 1 takes param as the id of another text, type 0 as it stands. Here only the first {s0}
    // is replaced, and $& goes in literally, not as a replacement pattern.
    expect(
      LangTool.getStr1(1, [
        { type: 1, param: 3 },
        { type: 0, param: '盐' },
      ]),
    ).toBe('糖$&和{s0}，盐')
    expect(LangTool.getStr(2)).toBe('')
    expect(LangTool.getStr(4, [1])).toBe('missing lang')
    expect(LangTool.getStr('{s0}分钟前')).toBe('{s0}分钟前')
  })

  // Digits are cut off, not rounded: 9999999 gives 9999K.
  it.each([
    [99999, '99999'],
    [100000, '100K'],
    [9999999, '9999K'],
    [12345678, '12M'],
    [1e10, '10B'],
    [1.5e13, '15T'],
  ])('shortens %d to %s', (n, short) => expect(StrTool.num2Str(n)).toBe(short))

  it('counts in Chinese only where the build does', () => {
    vi.stubGlobal('kvcfg', { lang: 'cn' })
    const counts = [0, 10, 11, 15, 20, 99, -1, 100].map(StrTool.getChineseNum)
    expect(counts).toEqual(['零', '十', '十一', '十五', '二十', '九十九', '', '100'])
    vi.stubGlobal('kvcfg', { lang: 'en' })
    expect(StrTool.getChineseNum(11)).toBe('11')
    vi.unstubAllGlobals()
  })

  it('splits two-level lists', () => {
    expect(['', '5', '1:2#3:4'].map(StrTool.parseStringArr)).toEqual([
      [],
      [['5']],
      [
        ['1', '2'],
        ['3', '4'],
      ],
    ])
  })

  it('unpacks tables of any size, none at the cost of another', () => {
    const bodies = [1, 300, 65535, 65536, 65537, 200_000].map(size =>
      Uint8Array.from({ length: size }, (_, i) => i * size),
    )
    // All results are held until they are compared, so output memory reused by a later call would
    // show up.
    const unpacked = bodies.map(body => ZlibTool.uncompress(ZlibTool.compress(body)))
    expect(unpacked.map((body, i) => Buffer.compare(body, bodies[i]!))).toEqual(bodies.map(() => 0))
  })
})
