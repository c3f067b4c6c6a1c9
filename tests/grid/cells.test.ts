/*
 * Checks the texts and colours of small cells that show costs, owned amounts and attributes. A
 * real game is started once, then given a few table rows and a bag with 123456 of wealth 0, five
 * of prop 1 and one piece of equipment. All expected numbers come from that shared stock, so a
 * change to it shifts many cases. Each test mounts its own cell, sets `data` and reads the labels
 * back.
 */
import { beforeAll, describe, expect, it, vi } from 'vitest'
import type { Component, PrefabLayout } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { UILayer } from '#game/base/ui/UILayer'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import {
  attrDuoCell,
  attrStepCell,
  costCell,
  costGridCell,
  itemNameCell,
  ownedAndNeededCell,
  ownedCell,
  priceCell,
} from '#kit'
import { encodeFile } from '../../content/write-tables'
import { Game, loaded, startGame, tap } from '../ui/game'

const enough = '#504D46'
const short = '#A23948'
const rows = (...ids: number[]) => ids.map(id => ({ id, name: `名${id}`, icon: 'x', quality: 3, type: 1, star: 1 }))

beforeAll(async () => {
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockImplementation(() => {})
  await startGame()
  await loaded()
  const world = {
    [TplType.Wealth]: rows(0),
    [TplType.Prop]: rows(1, 2),
    [TplType.Equip]: rows(1),
    [TplType.Attr]: [
      { id: 1, name: '攻击' },
      { id: 5, name: '暴击', percent: 1 },
    ],
  }
  // The rows take the way through the real encoder and parser, so the cells look them up as they
  // do in the game.
  Game.tpl.parse(encodeFile(Object.entries(world).map(([name, table]) => [name, { rows: table }])))
  const { bag } = Game.data
  bag.wealth.addNew({ list: [{ tid: 0, num: 123456, uid: 'gold' }] })
  bag.prop.addNew({ list: [{ tid: 1, num: 5, uid: 'salt' }] })
  bag.equip.addNew({ list: [{ tid: 1, uid: 'pan' }] })
})

/**
 * Creates the layout under the live UI layer and returns its view. The cell stays there after its
 * test.
 */
function cellOf<V extends Component>(layout: PrefabLayout<V>): V {
  return layout.viewOf(UILayer.getIns().layer.addChild(layout.create()))!
}

describe('a cost', () => {
  // A cost reads type, tid, number. For `0:0:100000` the 123456 in the bag are compared in full,
  // and only the text is shortened to 123K/100K.
  it.each([
    ['3:1:1', '5/1', enough],
    ['3:2:1', '0/1', short],
    ['0:0:100000', '123K/100K', enough],
    ['2:1:2', '1/2', short],
  ])('%s reads %s', (cost, text, color) => {
    const cell = cellOf(costCell)
    cell.data = cost
    expect([cell.labNum.string, cell.labNum.node.color]).toEqual([text, color])
  })

  it('opens the tips of money and props, unless it must not', () => {
    const opened = vi.spyOn(ItemTool, 'itemClick').mockImplementation(() => {})
    const cell = cellOf(costCell)
    for (const cost of ['3:1:1', '0:0:1', '2:1:1']) {
      cell.data = cost
      tap(cell.icon.node)
    }
    cell.data = '3:1:1'
    cell.clickEnabled = false
    tap(cell.icon.node)
    // Two of the four taps count: the one on equipment opens nothing through this call, and the
    // last comes with clicks switched off.
    expect(opened).toHaveBeenCalledTimes(2)
    opened.mockRestore()
  })

  it('as a price takes its colour only when asked', () => {
    const cell = cellOf(priceCell)
    const plain = cell.labNum.node.color
    // Nine are asked for and five owned, yet the colour stays as it was until `showColor` is
    // called.
    cell.data = '3:1:9'
    expect([cell.labNum.string, cell.labNum.node.color]).toEqual(['9', plain])
    cell.showColor()
    expect(cell.labNum.node.color).toBe(short)
  })

  it('as a name, what is owned, and both numbers', () => {
    const [name, owned, both] = [cellOf(itemNameCell), cellOf(ownedCell), cellOf(ownedAndNeededCell)]
    name.data = both.data = '3:1:9'
    // A given `haveNum` goes before the bag, which holds five of this prop. Zero must be shown as
    // a number and not pass for a missing value.
    owned.data = { type: 3, tid: 1, haveNum: 0 }
    owned.showColor()
    expect([name.labName.string, owned.labNum.string, both.curNum.string, both.needNum.string]).toEqual([
      '名1',
      '0',
      '5',
      '9',
    ])
    expect(owned.labNum.node.color).toBe(short)
  })

  it('as an icon tells how much is missing', () => {
    const cell = cellOf(costGridCell)
    const read = (data: typeof cell.data) => {
      cell.data = data
      return [cell.labNum.string, cell.shortNum, cell.labNum.node.color]
    }
    expect(read('3:1:8')).toEqual(['5/8', 3, short])
    expect(read('3:1:4')).toEqual(['5/4', 0, enough])
    // A single piece is found by its uid: the one in the bag needs no number, while an unknown uid
    // reads 0/1 although the tid is the same.
    expect(read({ type: 2, tid: 1, num: 1, uid: 'pan' })).toEqual(['', 0, enough])
    expect(read({ type: 2, tid: 1, num: 1, uid: 'lost' })).toEqual(['0/1', 1, short])
    read('3:1:8')
    // Replaces only the owned side. With 9 of 8 the colour must turn back as well.
    cell.changeLabNum(9)
    expect([cell.labNum.string, cell.labNum.node.color]).toEqual(['9/8', enough])
  })
})

it('attributes show what they are and will be', () => {
  const cell = cellOf(attrStepCell)
  cell.index = 1
  // Attribute 5 is marked as a percentage, and 1250 reads 12.5%, so 100 stands for one percent. A
  // `next` of 0 is a value and is shown as 0%, whereas a missing `next` hides its label below.
  cell.data = { type: 5, value: 1250, next: 0 }
  expect([cell.labType?.string, cell.labValue?.string, cell.labNext?.string]).toEqual(['暴击: ', '12.5%', '0%'])
  expect(cell.imgBg?.active).toBe(false)
  cell.data = { type: 1, value: 7 }
  expect(cell.labNext?.node.active).toBe(false)
  const duo = cellOf(attrDuoCell)
  // With one attribute for two places, the second cell has to be hidden.
  duo.data = [{ type: 1, value: 7 }]
  expect(duo.cells.map(({ node }) => node.active)).toEqual([true, false])
})
