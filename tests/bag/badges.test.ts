/*
 * Takes badges through wearing, strengthening, breaking through, locking, taking apart and
 * swapping, all on one hero. Fitting holds the shared client, the hero and the server's side of
 * the same role, so a result can be compared with what the window promised and with what the
 * server keeps. After a change to a worn badge, the power that was seen has to equal
 * fitting.power. Where the content of the bag matters, a test empties it of badges first, because
 * earlier tests leave some behind.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { raiseSkills } from '#game/base/rules/badge'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/modules'
import { BadgeSwitchMan } from '#game/play/bag/badge/BadgeSwitchMan'
import { BadgeTipMan } from '#game/play/bag/badge/BadgeTipMan'
import { BadgeBreakthroughMan } from '#game/play/bag/badge/breakthrough/BadgeBreakthroughMan'
import { BadgeLevelUpMan } from '#game/play/bag/badge/strengthening/BadgeLevelUpMan'
import { BadgeStrengtheningMan } from '#game/play/bag/badge/strengthening/BadgeStrengtheningMan'
import type { BadgeStrengtheningView } from '#game/play/bag/badge/strengthening/BadgeStrengtheningView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { worldTables } from '../../content/table'
import { Dice } from '../../server/battle/dice'
import { countOf } from '../../server/goods/owned'
import { Fitting } from './fitting'

const POLISH = 100030
let fitting: Fitting

beforeAll(async () => {
  fitting = await Fitting.start(`item 3 ${POLISH} 900000`)
  // Somebody with room for two badges.
  fitting.heroOnServer.tid = fitting.hero.tid + 5
  fitting.hero.updateTid(fitting.hero.tid + 5)
})
afterAll(() => fitting.client.stop())

/**
 * Returns the client's badge right after sending, without waiting, so it counts on the answer
 * being handled by the time sendSrv returns.
 */
const wear = (uid: string, pos = 1) => {
  Game.msg.sendSrv(MsgSrvHero.BadgeOnReq, { heroUid: fitting.hero.uid!, runeUid: uid, pos })
  return fitting.hero.badgeDic[pos]!
}

describe('strengthening', () => {
  const pick = (view: BadgeStrengtheningView, index: number, times = 1) => {
    const data = view.list.datas[index]!
    for (let i = 0; i < times; i++) data.plusHandler({ data, updateNum: () => {} } as never)
  }
  it('does what the window promised, for a thousand badges and meals', async () => {
    // Turns the question about precious badges off beforehand; otherwise confirm() would stop at a
    // message box in some rounds.
    MsgBoxMan.getIns().notAgainDic['徽章升级'] = true
    const dice = new Dice(12)
    // Gives a whole number from 0 to most, both included: roll(6) takes the integer part of
    // something below 7.
    const roll = (most: number) => Math.floor(dice.roll() * (most + 1))
    const view = await fitting.client.open(BadgeStrengtheningMan.getIns(), { badgeData: fitting.badge(10001) })
    const broken: unknown[] = []
    let levels = 0
    for (let i = 0; i < 1000; i++) {
      fitting.empty(ItemType.Badge)
      const worn = dice.chance(50)
      // Tids 10001 to 10015 are levels 0 to 14, so there is room for at least one more level;
      // 10016 is the finished badge.
      const uid = fitting.give(ItemType.Badge, 10001 + roll(14), { exp: roll(90) })
      const badgeData = worn ? wear(uid) : Game.data.bag.badge.getItem(uid)!
      // The food is a mix of basic badges, tids 1 to 5, and great ones, up to the finished 10016.
      for (let n = roll(6); n > 0; n--) fitting.badge(dice.chance(70) ? 1 + roll(4) : 10001 + roll(15))
      // The window opened above is handed the next badge, which saves opening it a thousand times.
      view.onOpen({ badgeData, heroData: worn ? fitting.hero : null, type: 1 })
      pick(view, 0, roll(60))
      for (let n = roll(4); n > 0; n--) pick(view, roll(view.list.datas.length - 1))
      if (dice.chance(30)) view['selectLevel']()
      // Confirming without a choice brings only a toast, so such a round has nothing to compare.
      if (!view.list.datas.some(({ selectNum }) => selectNum > 0)) continue
      // Level, power and promises have to be read before confirm(), which changes the badge and
      // redraws the same labels.
      const [level, before] = [badgeData.tpl.level, fitting.seen]
      const { changeLvNum, tmpExp } = view
      const promised = [level + changeLvNum, tmpExp, ...view.attNext.map(({ string }) => string)]
      const skills = view.skillNext.map(node => node.color)
      view['confirm']()
      const got = [badgeData.tpl.level, badgeData.exp, ...view.attNext.map(({ string }) => string)]
      const server = fitting.onServer(badgeData)!
      const grew = badgeData.tpl.level > level
      levels += badgeData.tpl.level - level
      // One gift for every five levels: none at level 4, one from 5 to 9, three at 15.
      const gifts = Math.floor(badgeData.tpl.level / 5)
      // The arrays are compared as joined text, which sets numbers and strings side by side
      // without a deep comparison. The attributes have to stay as promised, and skillNow has to
      // show what skillNext did. Power must rise only when a worn badge gained a level, since
      // experience alone need not add any.
      if (
        `${got}` !== `${promised}` ||
        `${view.skillNow.map(node => node.color)}` !== `${skills}` ||
        `${[server.tid, server.exp, server.skillIds]}` !== `${[badgeData.tid, badgeData.exp, badgeData.skillIds]}` ||
        badgeData.levelAttrIds?.length !== gifts ||
        fitting.seen !== fitting.power ||
        (worn && grew && fitting.seen <= before)
      )
        broken.push({ i, got, promised, power: [before, fitting.seen, fitting.power] })
      if (!worn) continue
      Game.msg.sendSrv(MsgSrvHero.BadgeOffReq, { heroUid: fitting.hero.uid!, pos: 1 })
      // The power before the meal already included the badge, so without it the hero has to be
      // weaker than that.
      if (fitting.seen !== fitting.power || fitting.seen >= before)
        broken.push({ i, off: [fitting.seen, fitting.power] })
    }
    expect(broken).toEqual([])
    // An empty list of failures would also come from rounds that did nothing; this proves that
    // levels were really gained.
    expect(levels).toBeGreaterThan(1000)
    await fitting.client.settle()
    BadgeLevelUpMan.getIns().close()
    view.emitClose()
  })

  it('raises the skill of the lower tier, the first of equal ones, and celebrates it', async () => {
    const [first, second] = [20000001, 20000101]
    // From equal tiers the first skill goes up, then the second has the lower one and follows, and
    // so on in turn. Three steps up is the top, so six raises fill both and the last three of nine
    // have no effect.
    const raised = [0, 1, 2, 3, 9].map(times => raiseSkills(worldTables, [first, second], times))
    expect(raised).toEqual([
      [first, second],
      [first + 1, second],
      [first + 1, second + 1],
      [first + 2, second + 1],
      [first + 3, second + 3],
    ])
    fitting.empty(ItemType.Badge)
    const badgeData = fitting.badge(10005, { skillIds: [first, second] })
    const view = await fitting.client.open(BadgeStrengtheningMan.getIns(), { badgeData })
    fitting.client.tap(view.btnSlice)
    expect(fitting.client.toasts().at(-1)).toBe('未选中任何升级材料')
    fitting.client.tap(view.btnoff)
    // 10005 is level 4, and the button chooses just enough for one level. That reaches 5, where a
    // skill is raised, so one of the two rows is shown afterwards.
    expect([view.changeLvNum, view.newLevel.string]).toEqual([1, '5'])
    fitting.client.tap(view.btnSlice)
    await fitting.client.settle()
    expect(badgeData.skillIds).toEqual([first + 1, second])
    expect(BadgeLevelUpMan.getIns().ui!.rows.map(({ active }) => active)).toEqual([true, false])
    BadgeLevelUpMan.getIns().close()

    Object.assign(badgeData, { tid: 10016 })
    // The badge is moved to its last level on the client alone, which is enough to see what the
    // window shows there.
    badgeData.updateTid(10016)
    view.onOpen({ badgeData })
    expect([view.buttons.active, view.isMax.active, view.numbers.string]).toEqual([false, true, 'Max'])
    view.emitClose()
  })

  it('asks before a red badge is eaten, and never offers a locked one', async () => {
    fitting.empty(ItemType.Badge)
    // The thousand rounds above switched the question off for good, so it has to be switched on
    // again here.
    delete MsgBoxMan.getIns().notAgainDic['徽章升级']
    const badgeData = fitting.badge(10001)
    fitting.badge(5)
    fitting.badge(4, { lock: true })
    const view = await fitting.client.open(BadgeStrengtheningMan.getIns(), { badgeData })
    // The locked badge with tid 4 is missing, so index 1 is the red one.
    expect(view.list.datas.map(({ itemData }) => itemData.tid)).toEqual([POLISH, 5])
    pick(view, 1)
    fitting.client.tap(view.btnSlice)
    await fitting.client.settle()
    expect([MsgBoxMan.getIns().opened, badgeData.tpl.level]).toEqual([true, 0])
    fitting.client.frames(3200)
    fitting.client.tap(MsgBoxMan.getIns().ui!.yes)
    await fitting.client.settle()
    expect([badgeData.tpl.level, countOf(fitting.role, ItemType.Badge, 5)]).toEqual([2, 0])
    view.emitClose()
  })
})

it('two of the best basic badges make the third a great one, which its hero goes on wearing', async () => {
  fitting.empty(ItemType.Badge)
  const badgeData = wear(fitting.give(ItemType.Badge, 5))
  const skills = badgeData.skillIds
  // Four candidates, one of them locked, leave three in the list.
  for (const details of [{}, {}, { lock: true }, {}]) fitting.badge(5, details)
  const args = { badgeData, heroData: fitting.hero, type: 1 }
  const view = await fitting.client.open(BadgeBreakthroughMan.getIns(), args)
  const cell = (index: number) => view.list.getCell(index)!
  expect(view.list.datas).toHaveLength(3)
  // Nothing is chosen yet, which gives the first of the two toasts; the third cell tapped after it
  // is one too many and gives the second.
  fitting.client.tap(view.btnReset)
  for (const index of [0, 1, 2]) fitting.client.tap(cell(index))
  expect(fitting.client.toasts().slice(-2)).toEqual(['请选择食灵徽章', '已达到对应数量'])
  // A second tap gives the first cell back and makes room for the third one.
  fitting.client.tap(cell(0))
  fitting.client.tap(cell(2))
  expect(view.num.string).toBe('2/2')
  const promised = view.attNext.map(({ string }) => string)
  const before = fitting.seen
  fitting.client.tap(view.btnReset)
  await fitting.client.settle()
  // Two of the four candidates are eaten, so the locked one and a spare remain. The tid changes
  // while the skills stay.
  expect([badgeData.tid, badgeData.skillIds, countOf(fitting.role, ItemType.Badge, 5)]).toEqual([10001, skills, 2])
  // Puts the new attributes into the form of the window's labels, so that they can be compared
  // with the promise.
  const words = badgeData
    .attrIds!.map(id => Game.data.bag.badge.getAttString(id))
    .map(({ type, value }) => `${type}:${value}`)
  expect(words).toEqual(promised)
  expect([fitting.seen > before, fitting.seen, RewardMan.getIns().opened]).toEqual([true, fitting.power, true])
  RewardMan.getIns().close()
})

describe('the tip', () => {
  it.each([
    ['the best basic badge of the bag', 5, 1, ['on', 'through', 'reset', 'dec']],
    ['a plain one on its hero', 3, 2, ['off', 'change', 'compose', 'reset']],
    ['a great one of the bag', 10003, 1, ['on', 'grade', 'skillReset', 'attrReset']],
    ['a finished one on its hero', 10016, 2, ['off', 'change', 'skillReset', 'attrReset']],
    ['one to look at', 10003, 0, []],
  ])('of %s offers what can be done', async (_name, tid, from, expected) => {
    const uid = fitting.give(ItemType.Badge, tid)
    // A worn badge is read from its hero and any other from the bag. From is 2 for the hero, 1 for
    // the bag and 0 for just looking.
    const badgeData = from === 2 ? wear(uid) : Game.data.bag.badge.getItem(uid)!
    const heroData = from === 2 ? fitting.hero : null
    const view = await fitting.client.open(BadgeTipMan.getIns(), { badgeData, heroData, from, type: 1 })
    const {
      btnOn,
      btnOff,
      btnChange,
      btnCompose,
      btnThrough,
      btnGrade,
      btnReset,
      btnSkillReset,
      btnAttrReset,
      btnDec,
    } = view
    const named = {
      on: btnOn,
      off: btnOff,
      change: btnChange,
      compose: btnCompose,
      through: btnThrough,
      grade: btnGrade,
    }
    const all = { ...named, reset: btnReset, skillReset: btnSkillReset, attrReset: btnAttrReset, dec: btnDec }
    // activeInHierarchy also counts the parents, so a button inside a hidden group is not taken
    // for shown. The names come out in the order of all, which the expected lists follow.
    const shown = Object.entries(all).filter(([, { node }]) => node.activeInHierarchy)
    expect(shown.map(([name]) => name)).toEqual(expected)
    view.emitClose()
    await fitting.client.settle()
  })

  it('locks a badge, which then can be neither taken apart nor broken through', async () => {
    const badgeData = fitting.badge(5)
    const view = await fitting.client.open(BadgeTipMan.getIns(), { badgeData, from: 1 })
    fitting.client.tap(view.lock)
    expect([badgeData.lock, view.imgLock.url]).toEqual([true, 'img/hero/badge/atlas/suoding'])
    fitting.client.tap(view.btnDec)
    fitting.client.tap(view.btnThrough)
    // Two refusals, one for each button, while the badge stays as it is.
    expect(fitting.client.toasts().slice(-2)).toEqual(['请先解锁食灵徽章', '请先解锁食灵徽章'])
    fitting.client.tap(view.lock)
    fitting.client.tap(view.btnDec)
    await fitting.client.settle()
    // Read before the player agrees, since the 4800 are measured as a gain.
    const gold = countOf(fitting.role, ItemType.Wealth, 0)
    fitting.client.tap(MsgBoxMan.getIns().ui!.yes)
    await fitting.client.settle()
    expect([fitting.onServer(badgeData), countOf(fitting.role, ItemType.Wealth, 0) - gold, view.opened]).toEqual([
      undefined,
      4800,
      false,
    ])
    RewardMan.getIns().close()
  })
})

it('a hero changes its badge in one window, and is stronger with the better one', async () => {
  // Without skills and level gifts, the attributes are all that differs between the two badges.
  const plain = { skillIds: [], levelAttrIds: [] }
  // 30 attack, and 450.
  wear(fitting.give(ItemType.Badge, 1, { ...plain, attrIds: [10001] }))
  // Emptied after wearing: this clears the bag but leaves the worn badge, which still heads the
  // list below.
  fitting.empty(ItemType.Badge)
  fitting.badge(10016, { ...plain, attrIds: [12001] })
  const [before, attack] = [fitting.seen, fitting.fights(1)]
  const view = await fitting.client.open(BadgeSwitchMan.getIns(), { heroData: fitting.hero, type: 1 })
  expect(view.list.datas.map(({ badgeData }) => badgeData.tid)).toEqual([1, 10016])
  const [worn, better] = [0, 1].map(
    index => view.list.getCell(index) as unknown as { btnOn: never; btnOff: { active: boolean } },
  )
  expect([worn!.btnOff.active, better!.btnOff.active]).toEqual([true, false])
  fitting.client.tap(better!.btnOn)
  await fitting.client.settle()
  expect([fitting.hero.badgeDic[1]!.tid, fitting.seen > before, fitting.seen, view.opened]).toEqual([
    10016,
    true,
    fitting.power,
    false,
  ])
  // The old badge is back in the bag, and the attack has grown by 450 - 30 = 420.
  expect([Game.data.bag.badge.list.map(({ tid }) => tid), fitting.fights(1) - attack]).toEqual([[1], 420])
  Game.msg.sendSrv(MsgSrvHero.BadgeOffReq, { heroUid: fitting.hero.uid!, pos: 1 })
  expect([fitting.hero.badgeDic[1], fitting.seen]).toEqual([undefined, fitting.power])
})
