/*
 * Tests treasures and spirits, the two kinds of relics that heroes hold, through their windows and
 * against the server's own records. One Fitting supplies the client, a hero and the matching role
 * on the server, and all tests share them, so each one clears away what it gave or put on. Two
 * long tests read what a window promises, press its button and compare the outcome over 1000 rolls
 * of one seeded dice. The others follow relics from hero to hero and use the numbers from
 * fitting.fights to see whether a fight feels the change.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import type { Component, Node } from '#engine'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { SweepLight } from '#game/base/ui/comp/SweepLight'
import type { ClickTarget, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/modules'
import { SpiritDecomposedMan } from '#game/play/bag/spirit/SpiritDecomposedMan'
import { SpiritResetMan } from '#game/play/bag/spirit/SpiritResetMan'
import { SpiritStrengthenedMan } from '#game/play/bag/spirit/SpiritStrengthenedMan'
import { SpiritSwitchMan } from '#game/play/bag/spirit/SpiritSwitchMan'
import { SpiritTipMan } from '#game/play/bag/spirit/SpiritTipMan'
import { TreasureChangeMan } from '#game/play/bag/treasure/TreasureChangeMan'
import { TreasureChooseMan } from '#game/play/bag/treasure/TreasureChooseMan'
import { TreasureReplaceMan } from '#game/play/bag/treasure/TreasureReplaceMan'
import { TreasureStrengtheningMan } from '#game/play/bag/treasure/TreasureStrengtheningMan'
import { TreasureSwitchMan } from '#game/play/bag/treasure/TreasureSwitchMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { heroes as cast } from '../../content/cast'
import { propIds } from '../../content/goods'
import { heroTid, topStar } from '../../content/stars'
import { spiritTids, treasureTids } from '../../content/tables/relics'
import { Dice } from '../../server/battle/dice'
import { renewSaved } from '../../server/earlier'
import { countOf, findHero, findItem, wornBy } from '../../server/goods/owned'
import { Fitting } from '../bag/fitting'

const { Spirit, Treasure, Hero, Wealth } = ItemType
let fitting: Fitting
/**
 * The seed is fixed, but the tests draw from the same dice in turn, so adding or removing a roll
 * changes the cases of all that come after it.
 */
const dice = new Dice(4)
/**
 * A whole number from 0 up to and including most, as long as dice.roll() stays below 1: a roll of
 * 0.5 with most 30 gives floor(15.5), which is 15.
 */
const roll = (most: number) => Math.floor(dice.roll() * (most + 1))

beforeAll(async () => {
  // Thousands of changes in one frame would all shine at once.
  vi.spyOn(SweepLight.prototype, 'play').mockImplementation(() => {})
  fitting = await Fitting.start('level 60', `item 3 ${propIds.templeMark} 9000000`)
  // Who leads the team has a keepsake somewhere.
  const leader = heroTid(cast.find(({ protoId }) => protoId === 40070)!, 7)
  // Server and client each keep their own copy of the hero, and a tid written by hand isn't sent
  // across, so both are set.
  fitting.heroOnServer.tid = leader
  fitting.hero.updateTid(leader)
  // Marks this question as one not to be asked again, so that a tap which takes a treasure off
  // acts at once.
  MsgBoxMan.getIns().notAgainDic['宝物加持移除'] = true
})
afterAll(() => fitting.client.stop())

/**
 * Looks up the action that the view has for a button and calls it directly, without a tap or a
 * wait, which lets the long loops check the result on the next line. A button without an action
 * throws here.
 */
const press = (view: UIView, button: ClickTarget) =>
  view
    .getActions()
    .find(([target]) => target === button)![1](null as never)
/**
 * Inactive cells are left out, because they don't belong to what the window shows at the moment.
 */
const shown = <C extends Component>(cells: readonly C[]) => cells.filter(({ node }) => node.active)
/**
 * Gives the first cast member of that job who can reach seven stars, and returns the hero as the
 * client's bag knows it.
 */
const newHero = (job: number) => {
  const member = cast.find(each => each.job === job && topStar(each) >= 7)!
  return Game.data.bag.hero.getItem(fitting.give(Hero, heroTid(member, 7)))!
}

test('a treasure gains what its window shows, for all who hold it, in 1000 random cases', async () => {
  const { client, hero } = fitting
  const treasures = treasureTids.map(tid => Game.data.bag.treasure.getItem(fitting.give(Treasure, tid))!)
  const view = await client.open(TreasureStrengtheningMan.getIns(), { treasureData: treasures[0]! })
  const [first] = treasures
  // The hero holds the first treasure throughout the loop, so its growth can be followed on the
  // hero as well.
  Game.msg.sendSrv(MsgSrvHero.TreasureOnReq, { treasureProtoId: treasureTids[0]!, heroUid: hero.uid! })
  for (let round = 0; round < 1000; round++) {
    const treasureData = treasures[roll(treasures.length - 1)]!
    // The offset runs from 0 to 30 and so covers the full level too. The same tid goes to the
    // server's item and the client's, or the next request would start from two different levels.
    const tid = treasureData.tpl.proId! + roll(30)
    fitting.onServer(treasureData)!.tid = tid
    treasureData.updateTid(tid)
    view.onOpen({ treasureData })
    const { lv, playNum } = treasureData.tpl
    expect(view.growing.active).toBe(lv! < 30)
    if (lv === 30) {
      // At level 30 there is no next level to promise, so the window is checked for that and the
      // round ends without a press.
      expect([view.tip.string, view.rightStars.active]).toEqual(['已满级', false])
      continue
    }
    // Read before the press, since the same cells then show the new level: what stood under next
    // has to turn up as value.
    const promised = [...shown(view.attrs).map(({ data }) => data.next), view.labNextPlay.string]
    press(view, view.str)
    expect([...shown(view.attrs).map(({ data }) => data.value), view.labPlay.string]).toEqual(promised)
    expect(treasureData.tpl.lv).toBe(lv! + 1)
    const open = view.cells.filter(cell => cell.data.treasureData).length
    expect([open, open >= playNum!]).toEqual([treasureData.tpl.playNum, true])
    // What it tells to wait for at ten, twenty and thirty stars.
    expect(open > playNum!).toBe((lv! + 1) % 10 === 0)
    if (treasureData === first) expect(hero.treasureDic[1]!.tid).toBe(treasureData.tid)
  }
  press(view, view.close)
  fitting.empty(Treasure)
  Game.msg.sendSrv(MsgSrvHero.TreasureOffReq, { treasureProtoId: treasureTids[0]!, heroUid: hero.uid! })
})

test('heroes share a treasure, change it and make way for each other; their fights feel it', async () => {
  const { client, hero } = fitting
  // Slot 1 is cleared on both sides, so that the fights measured next are those of a hero without
  // a treasure.
  delete hero.treasureDic[1]
  delete fitting.heroOnServer.treasuresOn
  const before = fitting.fights(2)
  const [pot, knife] = treasureTids.map(tid => Game.data.bag.treasure.getItem(fitting.give(Treasure, tid))!)
  const rival = newHero(1)

  const choices = await client.open(TreasureSwitchMan.getIns(), { heroData: hero })
  expect(choices.noHave.datas).toEqual([])
  const tapOn = async (list: { getCell(index: number): unknown }, index: number) => {
    client.tap((list.getCell(index) as { ment: Component }).ment)
    await client.settle()
  }
  // The row is found by the treasure itself, so the test doesn't depend on how the window sorts
  // its list.
  await tapOn(
    choices.have,
    choices.have.datas.findIndex(({ treasureData }) => treasureData === pot),
  )
  expect([hero.treasureDic[1]!.uid, pot!.herosOn]).toEqual([pot!.uid, [hero.uid]])
  expect(fitting.fights(2)).toBeGreaterThan(before)

  // It blesses one hero only: that one has to give way.
  const wants = await client.open(TreasureSwitchMan.getIns(), { heroData: rival })
  await tapOn(
    wants.have,
    wants.have.datas.findIndex(({ treasureData }) => treasureData === pot),
  )
  // The rival's tap opened the chooser, where the first row is the present holder. Choosing it
  // moves the treasure over, and the old holder's fights fall back to exactly the number from
  // before.
  await tapOn(TreasureChooseMan.getIns().ui!.list, 0)
  expect([pot!.herosOn, hero.treasureDic[1], rival.treasureDic[1]!.uid]).toEqual([[rival.uid], undefined, pot!.uid])
  expect(fitting.fights(2)).toBe(before)

  // Another treasure asks before it takes the place of the first.
  const strengthening = await client.open(TreasureStrengtheningMan.getIns(), { treasureData: knife! })
  client.tap(strengthening.cells[0]!)
  await client.settle()
  const change = TreasureChangeMan.getIns().ui!
  const candidates = change.list.datas
  expect(candidates[0]!.heroData).toBe(rival)
  // The rival still holds the pot, so touching this row opens the window for replacing it, and
  // nothing changes hands until that is confirmed.
  change.touch(candidates[0]!)
  await client.settle()
  client.tap(TreasureReplaceMan.getIns().ui!.determine)
  await client.settle()
  expect([pot!.herosOn, knife!.herosOn, rival.treasureDic[1]!.uid]).toEqual([[], [rival.uid], knife!.uid])
  expect(strengthening.cells[0]!.data.heroData).toBe(rival)
  // A tap on a taken place removes the treasure. It happens without a question because of the mark
  // set in beforeAll, and so needs no settling.
  client.tap(strengthening.cells[0]!)
  expect([knife!.herosOn, rival.treasureDic[1]]).toEqual([[], undefined])
  TreasureStrengtheningMan.getIns().close()
})

test('a treasure that more heroes hold than its stars allow today, saved under earlier rules, keeps them all', () => {
  const { role, hero } = fitting
  const holders = [hero.uid!, newHero(1).uid!]
  const treasure = findItem(role, Treasure, fitting.give(Treasure, treasureTids[1]!))!.item
  const top = treasure.tid + 10
  // An offset of 8 is below 10, where the next place opens, yet two holders are listed. Nothing is
  // put on the heroes by hand: after renewing, the treasure and the copy worn by each holder must
  // all stand at offset 10.
  Object.assign(treasure, { tid: treasure.tid + 8, herosOn: holders })
  renewSaved(role)
  expect([treasure, ...holders.map(uid => wornBy(findHero(role, uid)!, Treasure)[1]!)].map(({ tid }) => tid)).toEqual([
    top,
    top,
    top,
  ])
  // These two heroes got their treasures past the usual requests, so the traces are removed by
  // hand before the next tests use the hero.
  for (const uid of holders) delete findHero(role, uid)!.treasuresOn
  fitting.empty(Treasure)
})

test('a spirit becomes what its window shows and takes no more than that, in 1000 random cases', async () => {
  const { client, hero, role } = fitting
  const sample = Game.data.bag.spirit.getItem(fitting.give(Spirit, spiritTids[0]!))!
  const view = await client.open(SpiritStrengthenedMan.getIns(), { spiritData: sample })
  // The one spirit made for this hero; rounds in which it is worn have to use it.
  const own = spiritTids.find(tid => Game.tpl.getInfo('灵器.灵器基础', tid)!.hero === hero.tpl.protoId)!
  for (let round = 0; round < 1000; round++) {
    fitting.empty(Spirit)
    const worn = dice.chance(40)
    const base = worn ? own : spiritTids[roll(spiritTids.length - 1)]!
    // Offsets 0 to 4 leave out the last level, which is offset 5, so there is always a next one to
    // grow into.
    const fairyUid = fitting.give(Spirit, base + roll(4))
    if (worn) Game.msg.sendSrv(MsgSrvHero.SpiritOnReq, { heroUid: hero.uid!, pos: 1, fairyUid })
    // A spirit that is worn is read from the hero and one that isn't from the bag.
    const spiritData = worn ? hero.spiritDic[1]! : Game.data.bag.spirit.getItem(fairyUid)!
    const copies = roll(2)
    // Copies are spirits at the base tid. One is needed for each step, so with none the press must
    // change neither level nor gold.
    for (let copy = 0; copy < copies; copy++) fitting.give(Spirit, base)
    view.onOpen({ spiritData, heroData: worn ? hero : null })
    const { lv, nextID } = spiritData.tpl
    const promised = shown(view.new).map(({ data }) => data)
    const price = view.price.needNum
    const gold = countOf(role, Wealth, 0)
    expect(view.copies.labNum.string).toBe(`${copies}/1`)
    press(view, view.btnUp)
    if (!copies) {
      // It is no copy of itself.
      expect([spiritData.tpl.lv, countOf(role, Wealth, 0)]).toEqual([lv, gold])
    } else {
      expect([spiritData.tid, gold - countOf(role, Wealth, 0)]).toEqual([nextID, price])
      if (spiritData.tpl.nextID) expect(shown(view.old).map(({ data }) => data)).toEqual(promised)
      // One copy is used up and a worn spirit isn't counted in the bag. Two copies leave 1 when
      // the spirit is worn, and 2 when it lies in the bag beside the copy that is left.
      expect(Game.data.bag.spirit.list.length).toBe(copies - 1 + (worn ? 0 : 1))
    }
    // Frees the place again, so that the next round can put on a new spirit.
    if (worn) Game.msg.sendSrv(MsgSrvHero.SpiritOffReq, { heroUid: hero.uid!, pos: 1 })
  }
  // Its last level leaves nothing to show.
  fitting.empty(Spirit)
  const spiritData = Game.data.bag.spirit.getItem(fitting.give(Spirit, own + 5))!
  // A copy is at hand, so the level stays at 6 because there is no further one and not because
  // something is lacking.
  fitting.give(Spirit, own)
  view.onOpen({ spiritData })
  press(view, view.btnUp)
  expect([spiritData.tpl.lv, SpiritStrengthenedMan.getIns().opened]).toEqual([6, false])
  fitting.empty(Spirit)
})

test('a spirit goes with its own hero only, and gives all back when it begins anew', async () => {
  const { client, hero, role } = fitting
  const before = fitting.fights(1)
  // The mapped number only serves as yes or no: protoId finds the spirit made for this hero, and 0
  // finds the first one made for somebody else.
  const [own, other] = [hero.tpl.protoId, 0].map(proto =>
    spiritTids.find(tid => (Game.tpl.getInfo('灵器.灵器基础', tid)!.hero === hero.tpl.protoId) === !!proto),
  )
  const stranger = fitting.give(Spirit, other!)
  fitting.give(Spirit, own! + 3)
  Game.msg.sendSrv(MsgSrvHero.SpiritOnReq, { heroUid: hero.uid!, pos: 1, fairyUid: stranger })
  expect(hero.spiritDic[1]).toBeUndefined()
  const choices = await client.open(SpiritSwitchMan.getIns(), { heroData: hero })
  // Two spirits are in the bag, but the stranger's isn't offered.
  expect(choices.list.datas).toHaveLength(1)
  client.tap((choices.list.getCell(0) as unknown as { btnOn: Component }).btnOn)
  expect([hero.spiritDic[1]!.tid, fitting.fights(1) > before]).toEqual([own! + 3, true])

  const visible = (nodes: { node: Node }[]) => nodes.map(({ node }) => node.active)
  const tip = await client.open(SpiritTipMan.getIns(), { spiritData: hero.spiritDic[1]!, heroData: hero, from: 2 })
  const { btnReset, btnDecompose, btnOff, btnChange, btnUp, btnOn } = tip
  // A worn spirit can be reset, taken off, changed or raised. It can't be decomposed, and it can't
  // be put on a second time.
  expect(visible([btnReset, btnDecompose, btnOff, btnChange, btnUp, btnOn])).toEqual([
    true,
    false,
    true,
    true,
    true,
    false,
  ])
  const gold = countOf(role, Wealth, 0)
  const reset = await client.open(SpiritResetMan.getIns(), { spiritData: hero.spiritDic[1]!, heroData: hero })
  press(reset, reset.btnReset)
  // Three steps above the base took three copies, and all three come back along with the gold,
  // while the spirit itself stays on the hero at its base.
  expect([hero.spiritDic[1]!.tid, countOf(role, Spirit, own!), countOf(role, Wealth, 0) - gold]).toEqual([
    own,
    3,
    48000,
  ])
  press(tip, btnOff)
  // The three copies and the spirit just taken off make 4, and the fights are back at their first
  // number.
  expect([hero.spiritDic[1], fitting.fights(1), countOf(role, Spirit, own!)]).toEqual([undefined, before, 4])

  const decomposing = await client.open(SpiritDecomposedMan.getIns(), {
    spiritData: Game.data.bag.spirit.getItem(stranger)!,
  })
  press(decomposing, decomposing.btnDecompose)
  expect([countOf(role, Spirit, other!), countOf(role, ItemType.Prop, propIds.flame)]).toEqual([0, 20])
  await client.settle()
})
