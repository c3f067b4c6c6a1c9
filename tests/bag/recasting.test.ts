/*
 * Recasts badges through their windows against the server that Fitting runs in the same process. A
 * recast puts its result into reCast and leaves the badge as it was until the player saves. Enough
 * recasts, or a special item, make the next one lucky, and then the player chooses three skills in
 * a second window before the server draws. Each test starts with empty counts and closes the
 * windows it opened, so that neither luck nor a view reaches the next one.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/modules'
import { BadgeAttrRecastingMan } from '#game/play/bag/badge/recasting/BadgeAttrRecastingMan'
import { BadgeLuckyRecastingMan } from '#game/play/bag/badge/recasting/BadgeLuckyRecastingMan'
import { BadgeRecastingMan } from '#game/play/bag/badge/recasting/BadgeRecastingMan'
import { BadgeSkillRecastingMan } from '#game/play/bag/badge/recasting/BadgeSkillRecastingMan'
import { countOf } from '../../server/goods/owned'
import { Fitting } from './fitting'

const POLISH = 100030
/**
 * Left out of the start commands on purpose: one test first needs a player without it.
 */
const CLOVER = 100038
let fitting: Fitting

beforeAll(async () => {
  fitting = await Fitting.start(`item 3 ${POLISH} 900000`)
})
afterAll(() => fitting.client.stop())
beforeEach(() => {
  // Server and client each keep their own counts, so both are emptied. With one side left over,
  // the window and the server would disagree about who is lucky.
  fitting.role.badgeCounts.map = {}
  Game.data.bag.badge.map = {}
})

/**
 * The tier stands in the score table under the id of the skill.
 */
const tierOf = (skillId: number) => Game.tpl.getInfo(TplType.BadgeSkillScore, skillId)!.level!

it('recasts a basic badge as a whole, and takes the new parts over when they are saved', async () => {
  const badgeData = fitting.badge(4)
  const view = await fitting.client.open(BadgeRecastingMan.getIns(), { badgeData })
  const old = [badgeData.attrIds, badgeData.skillIds]
  expect([view.buttons.btnSave.active, view.attrs.unknown.active, view.luck.active]).toEqual([false, true, true])
  fitting.client.tap(view.buttons.btnReset)
  // Read before saving, because saving empties reCast again.
  const cast = [badgeData.reCast!.attrIds, badgeData.reCast!.skillIds]
  // The badge still has its old parts while the cast ones, two of each kind, wait beside them.
  expect([[badgeData.attrIds, badgeData.skillIds], cast.map(part => part!.length)]).toEqual([old, [2, 2]])
  expect([view.buttons.btnSave.active, view.lucky.labCount.string]).toEqual([true, '1/10'])
  fitting.client.tap(view.buttons.btnSave)
  expect([badgeData.attrIds, badgeData.skillIds]).toEqual(cast)
  expect([view.buttons.btnSave.active, badgeData.reCast!.attrIds]).toEqual([false, []])

  // A plain badge knows no luck, however often it is recast.
  const plain = await fitting.client.open(BadgeRecastingMan.getIns(), { badgeData: fitting.badge(1) })
  expect([plain.luck.active, plain.skills.node.active]).toEqual([false, false])
  plain.emitClose()
  await fitting.client.settle()
})

it('recasts attributes apart, those of levels only at the end of the line', async () => {
  // Badge 10016 has attributes of levels, while 10003 further down does not have that half of the
  // window at all.
  const worn = fitting.badge(10016)
  const view = await fitting.client.open(BadgeAttrRecastingMan.getIns(), { badgeData: worn })
  const skills = worn.skillIds
  fitting.client.tap(view.level.buttons.btnReset)
  // The two halves are saved apart: recasting one must not offer to save the other.
  expect([view.base.buttons.btnSave.active, view.level.buttons.btnSave.active]).toEqual([false, true])
  const cast = worn.reCast!.levelAttrIds
  fitting.client.tap(view.level.buttons.btnSave)
  // A set of size 3 proves that no attribute was drawn twice, and the skills show that the rest
  // was left alone.
  expect([worn.levelAttrIds, new Set(cast).size, worn.skillIds]).toEqual([cast, 3, skills])
  view.emitClose()
  await fitting.client.settle()
  const young = await fitting.client.open(BadgeAttrRecastingMan.getIns(), { badgeData: fitting.badge(10003) })
  expect(young.level.node.active).toBe(false)
  young.emitClose()
  await fitting.client.settle()
})

describe('recasting skills', () => {
  it('keeps their tiers; whoever is lucky chooses three of a higher one, and gets one of them', async () => {
    // Two skills of different tiers, so the check below would also notice if the tiers changed
    // places.
    const badgeData = fitting.badge(10008, { skillIds: [20000002, 20000101] })
    const view = await fitting.client.open(BadgeSkillRecastingMan.getIns(), { badgeData })
    // Twenty recasts fill the count to 20/20. They are ordinary ones, and each must keep the tiers
    // 2 and 1.
    for (let i = 0; i < 20; i++) {
      fitting.client.tap(view.buttons.btnReset)
      expect(badgeData.reCast!.skillIds!.map(tierOf)).toEqual([2, 1])
    }
    expect([view.lucky.labCount.string, view.lucky.labText.string]).toEqual(['20/20', '本次重铸可触发幸运重铸'])

    // With the count full, this tap opens the choice instead of recasting at once.
    fitting.client.tap(view.buttons.btnReset)
    await fitting.client.settle()
    const lucky = BadgeLuckyRecastingMan.getIns().ui!
    expect(lucky.list.datas.map(({ tpl }) => tierOf(tpl.skillid))).toEqual(Array(12).fill(2))
    // There are three places, so the fourth tap is refused with a toast and changes nothing.
    for (const index of [0, 1, 2, 3]) fitting.client.tap(lucky.list.getCell(index)!)
    expect(fitting.client.toasts().at(-1)).toBe('选中数量已足够')
    // Taking the first back leaves its place open until something new is chosen.
    fitting.client.tap(lucky.slots[0]!)
    // The other two do not move up; the gap stays at the front.
    expect(lucky.slots.map(({ data }) => !!data)).toEqual([false, true, true])
    // Nothing reaches the badge before the choice is confirmed, and with two of three chosen the
    // confirmation is refused.
    expect(badgeData.chooseLuckySkills).toBeUndefined()
    fitting.client.tap(lucky.btnSure)
    expect(fitting.client.toasts().at(-1)).toBe('请选择三个技能')
    // The cell that was refused before now fills the open first place.
    fitting.client.tap(lucky.list.getCell(3)!)
    const chosen = lucky.slots.map(({ data }) => data!.tpl)
    fitting.client.tap(lucky.btnSure)
    await fitting.client.settle()
    const skills = badgeData.reCast!.skillIds!
    // The first skill keeps its tier 2, the second rises from 1 to 2.
    expect(skills.map(tierOf)).toEqual([2, 2])
    // Which of the three is drawn is left to the server, so only membership can be checked.
    expect(chosen.map(({ skillid }) => skillid)).toContain(skills[1])
    // The choice stays with the badge, and the count starts again from zero.
    expect([badgeData.chooseLuckySkills, view.lucky.labCount.string]).toEqual([chosen.map(({ id }) => id), '0/20'])
    view.emitClose()
    await fitting.client.settle()
  })

  it('is lucky at once with the item, which is asked for and used up', async () => {
    const badgeData = fitting.badge(10001)
    const view = await fitting.client.open(BadgeSkillRecastingMan.getIns(), { badgeData })
    // Without the item the tick does not stay, and a toast names what is missing.
    fitting.client.tap(view.lucky.selected)
    expect([view.lucky.isTicked, fitting.client.toasts().at(-1)]).toEqual([false, '暂时没有四瓣葱花'])
    fitting.give(ItemType.Prop, CLOVER)
    fitting.client.tap(view.lucky.selected)
    expect(view.lucky.isTicked).toBe(true)
    fitting.client.tap(view.buttons.btnReset)
    await fitting.client.settle()
    const lucky = BadgeLuckyRecastingMan.getIns().ui!
    for (const index of [0, 1, 2]) fitting.client.tap(lucky.list.getCell(index)!)
    fitting.client.tap(lucky.btnSure)
    await fitting.client.settle()
    // The single item is gone from the server's bag, which is also why the tick has to be off
    // again.
    expect([countOf(fitting.role, ItemType.Prop, CLOVER), badgeData.reCast!.skillIds!.length]).toEqual([0, 2])
    expect(view.lucky.isTicked).toBe(false)
    view.emitClose()
    await fitting.client.settle()
  })

  it('has no price for a badge with a single skill: the server says so, however lucky the player is', async () => {
    const badgeData = fitting.badge(10008, { skillIds: [20000001] })
    const view = await fitting.client.open(BadgeSkillRecastingMan.getIns(), { badgeData })
    // Only the client's count is set; the server's is still empty from beforeEach. The window has
    // read its state already, so onOpen is called once more to take the new count in.
    Game.data.bag.badge.map = { 2: 20 }
    view.onOpen({ badgeData })
    expect([view.cost.datas, view.lucky.isLucky]).toEqual([[], true])
    fitting.client.tap(view.buttons.btnReset)
    await fitting.client.settle()
    // The request goes to the server, whose refusal arrives as a toast, and the window for
    // choosing stays shut.
    expect([BadgeLuckyRecastingMan.getIns().opened, fitting.client.toasts().at(-1)]).toEqual([
      false,
      '火候还没到，先把前置条件备齐',
    ])
    view.emitClose()
    await fitting.client.settle()
  })

  it('does not let a request choose its luck', () => {
    const badgeData = fitting.badge(10001)
    // Goes past the window and sends the request itself, since the window would not let such
    // choices through.
    const ask = (body: object) =>
      Game.msg.sendSrv(MsgSrvHero.BadgeRecastingReq, { runeUid: badgeData.uid!, type: 1, ...body })
    // Kept to show at the end that a refused request costs nothing.
    const money = countOf(fitting.role, 0, 0)
    // No choice at all, too few, one named twice, and three ids that do not fit.
    for (const chooseLuckySkills of [undefined, [101], [101, 101, 102], [1, 2, 3]])
      ask({ useLuckyItem: true, chooseLuckySkills })
    // No item, another badge's part, and a part that nobody knows.
    ask({ useLuckyItem: true, chooseLuckySkills: [101, 102, 103] })
    for (const type of [0, 3, 4, 9]) ask({ type })
    // One check after all the requests is enough: a single one let through would leave skills in
    // reCast or lower the money.
    expect([badgeData.reCast!.skillIds, countOf(fitting.role, 0, 0)]).toEqual([[], money])
  })
})
