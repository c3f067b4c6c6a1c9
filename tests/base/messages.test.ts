/*
 * Pins down the message bus and the small helpers around it. Handlers are registered under a
 * message id together with an owner, and run synchronously in the order of registration, even
 * while others join, leave or fail. Managers built on MsgProxy rely on that order. The remaining
 * tests check the catalogue of message ids, the argument order of Handler and the instances of
 * Singleton.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { Node } from '#engine'
import * as MsgDef from '#game/base/msg/MsgDef'
import { MsgModule } from '#game/base/msg/MsgModule'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { Message, MsgId } from '#game/base/msg/message'
import { Handler } from '#game/base/util/Handler'
import { Singleton } from '#game/base/util/Singleton'
import { Game } from '#game/Game'

const { MsgCliBag, MsgCliTask } = MsgDef
let errors: ReturnType<typeof vi.spyOn>
let heard: string[]

// A new bus drops the registrations of the test before. The spy on console.error may still be the
// earlier one, so its recorded calls are cleared too. The heard array serves both as the log and
// as the owner passed to regMsg.
beforeEach(() => {
  Game.msg = new MsgModule()
  errors = vi
    .spyOn(console, 'error')
    .mockClear()
    .mockImplementation(() => {})
  heard = []
})

const hear = (name: string) => () => void heard.push(name)

describe('message bus', () => {
  it('runs the other handlers when one fails, and says which message it was', () => {
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, () => {
      throw new Error('broken')
    })
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, hear('second'))
    Game.msg.sendCli(MsgCliTask.TaskInit)
    expect(heard).toEqual(['second'])
    // A message sent without a body reaches the log with null in its place.
    expect(errors).toHaveBeenCalledWith('msg调用时发生错误', 'task.init', null, '\n', expect.stringContaining('broken'))
  })

  it('runs the other handlers also when the failed message holds the scene, in circles', () => {
    const parent = new Node('parent')
    parent.addChild(new Node('child'))
    // This body points to itself and holds a scene node, so it cannot be logged as it is. The log
    // gets a reduced copy: the node as its type, the circle as an ellipsis, the password masked.
    const around: { item: Node; self?: object; password: string } = { item: parent, password: 'secret' }
    around.self = around
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, () => {
      throw new Error('broken')
    })
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, hear('second'))
    Game.msg.exeMsg({ msg: MsgCliTask.TaskInit, body: around })
    expect(heard).toEqual(['second'])
    expect(errors.mock.lastCall![2]).toEqual({ item: '[Node]', self: '…', password: '***' })
  })

  it('finishes an inner message first and reaches handlers added on the way', () => {
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, () => {
      Game.msg.regMsg(MsgCliTask.TaskInit, heard, hear('added'))
      Game.msg.sendCli(MsgCliTask.TaskChange)
    })
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, hear('outer'))
    Game.msg.regMsg(MsgCliTask.TaskChange, heard, hear('inner'))
    Game.msg.sendCli(MsgCliTask.TaskInit)
    // The inner message runs to its end inside the first handler, before 'outer' gets its turn.
    // The handler added during the run is still called, after those that were there before.
    expect(heard).toEqual(['inner', 'outer', 'added'])
  })

  it('reaches everybody behind a handler that leaves on the way', () => {
    // Takes out itself and the handler right behind it while the bus is still going through the
    // list. 'gone' must not run any more, and 'last' must not be skipped because the list got
    // shorter.
    const once = () => {
      heard.push('once')
      Game.msg.unregMsg(MsgCliTask.TaskInit, heard, once)
      Game.msg.unregMsg(MsgCliTask.TaskInit, heard, gone)
    }
    const gone = hear('gone')
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, hear('first'))
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, once)
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, gone)
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, hear('last'))
    Game.msg.sendCli(MsgCliTask.TaskInit)
    expect(heard).toEqual(['first', 'once', 'last'])
  })

  it('keeps one registration of a pair and forgets it when asked', () => {
    const func = hear('once')
    // Removing a pair that was never registered is silent: the single error expected below comes
    // from the double registration.
    Game.msg.unregMsg(MsgCliTask.TaskInit, heard, func)
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, func)
    Game.msg.regMsg(MsgCliTask.TaskInit, heard, func)
    expect(errors).toHaveBeenCalledExactlyOnceWith('重复注册msg：', 'task.init', heard, func)
    Game.msg.sendCli(MsgCliTask.TaskInit)
    const other = {}
    Game.msg.regMsg(MsgCliTask.TaskInit, other, function (this: object) {
      if (this === other) heard.push('other')
    })
    // The same function under another owner is a separate pair. Removing it leaves the
    // registration under heard alone, so 'once' is heard a second time.
    Game.msg.regMsg(MsgCliTask.TaskInit, other, func)
    Game.msg.unregMsg(MsgCliTask.TaskInit, other, func)
    Game.msg.sendCli(MsgCliTask.TaskInit)
    expect(heard).toEqual(['once', 'once', 'other'])
    Game.msg.unregMsg(MsgCliTask.TaskInit, heard, func)
    Game.msg.sendCli(MsgCliTask.TaskInit)
    expect(heard).toEqual(['once', 'once', 'other', 'other'])
  })
})

it('registers a manager before what the manager creates', () => {
  class Man extends MsgProxy {
    constructor(readonly title: string) {
      super()
    }
    override getMsgs(): MsgId[] {
      // The id is given twice on purpose. Each of the two managers reports one duplicate, which
      // makes the two errors expected at the end, and still hears the message once.
      return [MsgCliBag.ItemInit, MsgCliBag.ItemInit]
    }
    override exeMsg(message: Message): void {
      heard.push(`${this.title} ${message.msg}`)
    }
  }
  class Owner extends Man {
    /**
     * Field initialisers run after super() returns. MsgProxy registers during its constructor, so
     * the owner is on the bus before the child exists and hears the message first.
     */
    readonly child = new Man('child')
  }
  new Owner('owner')
  Game.msg.sendCli(MsgCliBag.ItemInit)
  expect(heard).toEqual(['owner bag.itemInit', 'child bag.itemInit'])
  expect(errors).toHaveBeenCalledTimes(2)
})

it('names every message once', () => {
  const catalogues = Object.entries(MsgDef).map(([name, ids]) => ({ name, ids: Object.values(ids) as string[] }))
  const [server, local] = ['MsgSrv', 'MsgCli'].map(kind => catalogues.filter(({ name }) => name.startsWith(kind)))
  const ids = catalogues.flatMap(catalogue => catalogue.ids)
  // The number of catalogues and ids is fixed here, so adding or removing a message means changing
  // these counts as well.
  expect([server.length, server.flatMap(c => c.ids).length]).toEqual([45, 784])
  expect([local.length, local.flatMap(c => c.ids).length]).toEqual([42, 252])
  expect(new Set(ids).size).toBe(ids.length)
  // An id for the server is two positive integers joined by a dot, without leading zeros. Exactly
  // one id in the server catalogues breaks this form.
  const notForTheServer = server.flatMap(c => c.ids).filter(id => !/^[1-9]\d*\.[1-9]\d*$/.test(id))
  expect(notForTheServer).toEqual(['AstrologyUpdateDot'])
})

it('calls a handler with its leading arguments first', () => {
  const join = (...args: number[]) => args.join()
  expect(new Handler<[number]>(join, null, [1, 2]).run(3)).toBe('1,2,3')
  expect(new Handler(join).run(3)).toBe('3')
  expect(new Handler(null).run()).toBeUndefined()
})

it('gives each class one instance of its own', () => {
  class First extends Singleton {}
  // Second inherits from First, whose instance already exists when Second is asked. An instance
  // found through the inherited static side would be the wrong one.
  class Second extends First {}
  expect(First.getIns()).toBe(First.getIns())
  expect(Second.getIns()).toBeInstanceOf(Second)
  expect(Second.getIns()).not.toBe(First.getIns())
})
