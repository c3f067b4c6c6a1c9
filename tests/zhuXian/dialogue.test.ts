/*
 * Plays story dialogues through a client and checks who speaks, how the lines advance and when the
 * waiting caller is called back. `talk` starts a stage by message and returns its view, while
 * `ends` counts the callbacks. The tests share one client, so each has to leave the dialogue
 * closed for the next.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { MsgCliZhuXian } from '#game/base/msg/MsgDef'
import { Handler } from '#game/base/util/Handler'
import { MusicTool } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import type { ScenarioView } from '#game/play/zhuXian/scenario/ScenarioView'
import { startClient, type TestClient } from '../client'
import { listen } from './listen'

let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect()
  Game.play.guide.close()
})
afterAll(() => client.stop())

let ends = 0
beforeEach(() => {
  ends = 0
})
/**
 * The stage must have lines, or no window opens and there is no view to return.
 */
async function talk(task: number, timing: number): Promise<ScenarioView> {
  const callback = new Handler(() => ends++)
  Game.msg.sendCli(MsgCliZhuXian.ScenarioStartPlay, { task, timing, callback })
  await client.settle()
  return Game.play.scenario.ui!
}

test('people speak one after the other, and then whoever waits goes on, once', async () => {
  const view = await talk(1, 2)
  expect([view.labName.string, view.namePlate.active, view.model.url]).toEqual(['焦底子', true, '90100/ui'])
  const words = await listen(client)
  // The player taps nothing here: `listen` takes the client through all four lines, after which
  // the callback must have run exactly once.
  expect([words.length, words[0], words[2]]).toEqual([4, '下次……记得……关火……', '（咣！）'])
  expect([ends, Game.play.scenario.opened]).toEqual([1, false])
  // A stage without lines.
  Game.play.scenario.open({ task: 3, timing: 1, callback: new Handler(() => ends++) })
  expect([ends, Game.play.scenario.doOpen]).toEqual([2, false])
})

test('the leader looks like the player, and the story itself has neither face nor name', async () => {
  const view = await talk(1, 1)
  expect([view.namePlate.active, view.labText.node.color]).toEqual([false, '#d4d5de'])
  for (const _ of [1, 2, 3]) {
    // The text is completed first, so that the tap leads to the next line. Three rounds reach the
    // leader's line.
    view.labText.showAll()
    client.tap(view.imgBg)
  }
  const model = Game.data.player.sex ? '70200/ui' : '70100/ui'
  expect([view.labName.string, view.model.url]).toEqual([`${Game.data.player.name}:`, model])
  Game.play.scenario.close()
  await client.settle()
  // Closing the window midway is not the end of the story, so the callback must not run.
  expect(ends).toBe(0)
})

test('lines can go on by themselves, and a tap does not wait for them', async () => {
  const view = await talk(2, 1)
  client.tap(view.btnAuto)
  view.labText.showAll()
  const first = view.labText.string
  // After 900 ms the line still stands, and after 1100 ms it has changed, so the pause lies
  // between the two.
  client.frames(900)
  expect(view.labText.string).toBe(first)
  client.frames(200)
  expect(view.labText.string).not.toBe(first)
  view.labText.showAll()
  client.tap(view.imgBg)
  client.frames(300)
  // Only 300 ms after the tap, well inside that pause, a new line is already being written.
  expect(view.labText.playing).toBe(true)
  client.frames(60000)
  expect([ends, Game.play.scenario.opened]).toEqual([1, false])
  // Takes back the first tap on this button, so that automatic play does not carry over into the
  // next test.
  client.tap(view.btnAuto)
})

test('the rest can be skipped, and its music ends with it', async () => {
  const stopped = vi.spyOn(MusicTool, 'stopMusic')
  const view = await talk(40, 1)
  client.tap(view.btnSkip)
  await client.settle()
  const box = MsgBoxMan.getIns().ui!
  // Ticking the box before agreeing is what lets the second skip, below, go through without a
  // question.
  client.tap(box.check.node)
  client.tap(box.yes)
  await client.settle()
  expect([ends, Game.play.scenario.opened, stopped.mock.lastCall]).toEqual([1, false, ['zhuxian/Scenario']])
  // Not asked again.
  client.tap((await talk(40, 2)).btnSkip)
  expect(ends).toBe(2)
})
