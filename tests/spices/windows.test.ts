/*
 * Plays the spice windows and the spice workshop on a running client and compares what they show
 * with what the server holds. One fitting, a client with its player and hero, serves the whole
 * run, so tests empty the item types they count and take off what they put on. Input reaches a
 * window as a client tap or as a direct call of a button's handler, and client.settle() stands
 * between a request and the reading of a window that opens on its answer.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { escapeRichText, input } from '#engine'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { MsgSrvHero, MsgSrvSpicesMaking } from '#game/base/msg/MsgDef'
import { SweepLight } from '#game/base/ui/comp/SweepLight'
import { touchGate } from '#game/base/ui/touchGate'
import type { ClickTarget, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/modules'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { SpicesReturnMan } from '#game/play/bag/spices/SpicesReturnMan'
import { SpicesStrengthenMan } from '#game/play/bag/spices/SpicesStrengthenMan'
import { SpicesSwitchMan } from '#game/play/bag/spices/SpicesSwitchMan'
import { SpicesTipMan } from '#game/play/bag/spices/SpicesTipMan'
import { HeroNewSkillMan } from '#game/play/hero/skill/HeroNewSkillMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { heroes as cast } from '../../content/cast'
import { propIds } from '../../content/goods'
import { heroTid } from '../../content/stars'
import { spiceTid } from '../../content/tables/spices'
import { Dice } from '../../server/battle/dice'
import { give } from '../../server/goods/bag'
import { Fitting } from '../bag/fitting'

let fitting: Fitting

// The star is set on the server's hero and on the client's copy alike, because power is later
// compared between the two sides. Five stars allow four spices, on which the first test builds.
beforeAll(async () => {
  // Thousands of changes in one frame would all shine at once.
  vi.spyOn(SweepLight.prototype, 'play').mockImplementation(() => {})
  fitting = await Fitting.start('level 60')
  const star = heroTid(cast.find(({ protoId }) => protoId === fitting.hero.tpl.protoId)!, 5)
  fitting.heroOnServer.tid = star
  fitting.hero.updateTid(star)
  // The upgrade button is pressed and its result read straight away in the random meals, so a
  // question under this key must not step in between.
  MsgBoxMan.getIns().notAgainDic['香料升级'] = true
})
afterAll(() => fitting.client.stop())

/**
 * Calls the handler registered for the button directly, without the touch path, so a gate on input
 * has no effect here. A button that has no action in the view makes this throw.
 */
const press = (view: UIView, button: ClickTarget) =>
  view
    .getActions()
    .find(([target]) => target === button)![1](null as never)
/**
 * The spice is given through the fitting and then looked up in the client's bag, so callers hold
 * the client's record. Position and quality pick the tid, and details such as level and exp go on
 * top.
 */
const spice = (pos: number, quality: number, details: object = {}) =>
  Game.data.bag.spices.getItem(fitting.give(ItemType.Spices, spiceTid(pos, quality), details)) as SpicesData

test('what the hero wears around the wheel counts in windows, on the server and in fights, and wakes the skill', async () => {
  const { client, hero } = fitting
  // Five spices although four can be worn: the refusal at the fifth circle then can't come from an
  // empty bag.
  for (const pos of [1, 2, 3, 4, 5]) spice(pos, 3)
  const wheel = await client.open(Game.play.heroSpices, { heroData: hero })
  // Taken while the hero wears nothing. The end of the test expects exactly these numbers again,
  // so fights(1) has to give the same result for the same outfit.
  const before = [fitting.power, fitting.fights(1)]
  for (const pos of [1, 2, 3, 4]) {
    // Positions count from 1 and cells from 0, so position 4 is cells[3]. The choice window is
    // read after settling, as it has to be open by then.
    client.tap(wheel.cells[pos - 1]!.circle)
    await client.settle()
    const choice = SpicesSwitchMan.getIns().ui!
    client.tap((choice.list.getCell(0) as unknown as { btnOn: { node: never } }).btnOn.node)
    await client.settle()
  }
  expect(Object.keys(hero.spicesDic)).toEqual(['1', '2', '3', '4'])
  expect(fitting.seen).toBe(fitting.power)
  expect([fitting.power > before[0]!, fitting.fights(1) > before[1]!]).toEqual([true, true])
  expect(HeroNewSkillMan.getIns().opened).toBe(true)
  HeroNewSkillMan.getIns().close()

  client.tap(wheel.cells[4]!.circle)
  expect(client.toasts().at(-1)).toBe('食灵升到6星，还能多戴2味香料')
  client.tap(wheel.cells[0]!.circle)
  await client.settle()
  // Takes off position 1 alone. The unload button then has to clear the other three in one go,
  // which brings power and fights back to their start.
  press(SpicesTipMan.getIns().ui!, SpicesTipMan.getIns().ui!.btnOff)
  expect(Object.keys(hero.spicesDic)).toEqual(['2', '3', '4'])
  press(wheel, wheel.btnUnload)
  expect([fitting.power, fitting.fights(1), fitting.seen]).toEqual([...before, before[0]])
  expect(wheel.no.active).toBe(true)
  Game.play.heroSpices.close()
})

// Each round notes the level, numbers, progress and new values the window previews, feeds, and
// expects the same strings as the current state.
test('the window promises what a meal brings, for 1000 random meals in the bag and on a hero', async () => {
  // The fixed seed makes a failing round come up again on the next run.
  const dice = new Dice(9)
  // Both ends are included: a dice value of 0.99 makes roll(7) floor(7.92) = 7, so 1 + roll(7)
  // covers positions 1 to 8.
  const roll = (most: number) => Math.floor(dice.roll() * (most + 1))
  const { hero, client } = fitting
  const sample = spice(1, 2)
  const view = await client.open(SpicesStrengthenMan.getIns(), { spicesData: sample })
  // Opened once with empty data just to get hold of its view, whose confirm button is pressed in
  // later rounds.
  await client.open(SpicesReturnMan.getIns(), { exp: 0, spicesData: sample, data: [], cell: () => {} })
  const returns = SpicesReturnMan.getIns().ui!
  for (let round = 0; round < 1000; round++) {
    fitting.empty(ItemType.Spices)
    fitting.empty(ItemType.Prop)
    const [pos, quality] = [1 + roll(7), 1 + roll(4)]
    let spicesData = spice(pos, quality, { level: roll(10), exp: roll(20) })
    const worn = dice.chance(40)
    // Once worn, the spice is represented by the hero's record, so the variable is pointed there.
    // It is read right after the request, which relies on the answer being handled before sendSrv
    // returns.
    if (worn) {
      Game.msg.sendSrv(MsgSrvHero.SpicesOnReq, { heroUid: hero.uid!, spiceUid: spicesData.uid!, pos })
      spicesData = hero.spicesDic[pos]!
    }
    // Counts down to 0 inclusive, so roll(5) = 0 still lays out one spice and 5 lays out six.
    for (let meal = roll(5); meal >= 0; meal--) spice(1 + roll(7), 1 + roll(4), { level: roll(6), exp: 9 })
    fitting.give(ItemType.Prop, propIds.flavourVial)
    // Loads the next spice into the window that is already open. Spreading false adds nothing, so
    // a spice in the bag comes without heroData and pos.
    view.onOpen({ spicesData, ...(worn && { heroData: hero, pos }) })
    if (dice.chance(20)) press(view, view.btnAKey)
    else
      for (const material of view.list.datas)
        if (dice.chance(60)) material.plusHandler({ data: material, updateNum: () => {} } as never)
    // A function and not a value, because the same three fields are read before and after feeding.
    const shown = () => [view.lv.string, view.numbers.string, view.pre.progress]
    // The preview stands in the "new" rows and the result in the "old" rows. Inactive rows are
    // left out, as they may still hold text from an earlier round.
    const promised = [...shown(), ...view.new.filter(({ node }) => node.active).map(({ number }) => number.string)]
    press(view, view.btnUp)
    if (SpicesReturnMan.getIns().doOpen) press(returns, returns.yes)
    expect([...shown(), ...view.old.filter(({ node }) => node.active).map(({ number }) => number.string)]).toEqual(
      promised,
    )
    // The points gathered for a meal must be back at zero, or the next preview would start too
    // high.
    expect(view['added']).toBe(0)
    if (worn) expect(fitting.seen).toBe(fitting.power)
    // Frees the position, so that the next round starts from a hero without spices.
    if (worn) Game.msg.sendSrv(MsgSrvHero.SpicesOffReq, { heroUid: hero.uid!, posList: [pos] })
  }
  SpicesStrengthenMan.getIns().close()
})

test('a second tap before the answer feeds nothing more', async () => {
  const { client } = fitting
  for (const type of [ItemType.Spices, ItemType.Prop]) fitting.empty(type)
  const spicesData = spice(1, 5)
  give(fitting.player, [{ type: ItemType.Prop, tid: propIds.flavourDrop, num: 9 }])
  const view = await client.open(SpicesStrengthenMan.getIns(), { spicesData })
  press(view, view.btnAKey)
  // With sendMsg replaced by a recorder no answer arrives, which holds the window in the moment
  // between tap and reply. The taps go through client.tap, since press would pass by the gate.
  const answer = Game.net.sendMsg
  const sent: Parameters<typeof answer>[] = []
  Game.net.sendMsg = (...message) => void sent.push(message)
  touchGate.install()
  client.tap(view.btnUp)
  client.tap(view.btnUp)
  input.gate = null
  Game.net.sendMsg = answer
  expect(sent).toHaveLength(1)
  // Delivered after the real sendMsg is back. With the recorder still in place this loop would
  // append to the very array it walks and not end.
  for (const message of sent) Game.net.sendMsg(...message)
  expect(view.lv.string).toBe('LV.1')
  SpicesStrengthenMan.getIns().close()
})

test('news of the workshop show names as they are written, and any quality has a colour', () => {
  const state = Game.data.SpicesMaking
  const line = state.getAllLogSt({ rewardId: 101, pos: 1, name: '<size=99>厨子' })
  expect(line).toContain(escapeRichText('<size=99>厨子'))
  expect(line).not.toContain('<size')
  // Qualities 6 and 99 get the same colour, so a quality beyond the known ones still yields a
  // valid tag.
  expect([6, 99].map(quality => state.getColor(quality, '盐'))).toEqual(Array(2).fill('<color=#bd5963>盐</c>'))
  expect(state.getMyLogSt(101)).toBe('获得     <color=#59a168>素品花椒*1</c>')
})

test('the workshop draws by itself, asks before it takes gold, and fills up as announced', async () => {
  const { client, player } = fitting
  const state = Game.data.SpicesMaking
  const box = MsgBoxMan.getIns()
  const drawn = () => state.data.tempItems!.length
  // Waits until the question is on screen, agrees to it and returns its wording, so one call both
  // checks and confirms.
  const answer = async () => {
    await client.settle()
    const { text, yes } = box.ui!
    client.tap(yes)
    return text.string
  }
  fitting.empty(ItemType.Prop)
  // Three draws are free and a paid one takes two pastes, as the later question shows with 30 for
  // 15 draws. Five pastes therefore give 3 + 2 = 5 draws and leave one over.
  give(player, [{ type: ItemType.Prop, tid: propIds.spicePaste, num: 5 }])
  // The answer to this request is what opens the workshop window, hence the settling before its ui
  // is read.
  Game.msg.sendSrv(MsgSrvSpicesMaking.SpicesMakingAllRecordReq)
  await client.settle()
  const view = Game.play.spicesMaking.ui!
  expect([view.labFree.string, view.dotDevelop.active]).toEqual(['免费X3', true])

  client.tap(view.auto)
  client.frames(6000)
  // A tap during automatic drawing must bring a toast and no extra draw, so the count stays at 5.
  client.tap(view.develop)
  expect([drawn(), view.isAuto, view.labFree.node.active, client.toasts().at(-1)]).toEqual([
    5,
    true,
    false,
    '正在自动研制中',
  ])
  expect(await answer()).toBe('十三香膏不足，是否消耗金币进行研制')
  client.frames(8000)
  // Ten draws for gold a day; then the server says what is missing.
  expect([drawn(), view.isAuto, view.labGold.string]).toEqual([15, false, '金币研制剩余次数0/10'])
  await client.settle()
  // Running out has opened the window that tells where to get more. It is closed before the
  // workshop is tapped again.
  GetWayMan.getIns().close()

  give(player, [{ type: ItemType.Prop, tid: propIds.spicePaste, num: 100 }])
  // The pocket holds 30 and 15 are in it, so the largest order is 15 draws although 100 pastes
  // would pay for more.
  client.tap(view.max)
  expect(await answer()).toMatch(/^本次将花费.*30.*，进行15次研制，是否确定？$/)
  client.frames(100)
  const shown = () => view.list.datas.filter(({ item }) => item !== undefined).length
  // The server has all 30 at once while the window reveals them one after another, so after 100
  // frames the list is somewhere between 15 and 30.
  expect([drawn(), shown() > 15, shown() < 30]).toEqual([30, true, true])
  // A touch doesn't wait for the rest.
  client.tap(view.develop)
  expect(shown()).toBe(30)
  expect(client.toasts().at(-1)).toBe('制坊的小口袋装满了，先取出来吧')
  client.tap(view.out)
  expect([drawn(), shown()]).toEqual([0, 0])
})
