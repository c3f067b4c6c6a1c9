/*
 * Plays the manor by touch and compares what the windows show with the role in the server.
 * Commands first give the role the goods that the later steps use up, so the amounts there and the
 * checks below belong together. Each building is opened before its windows are used.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'

const house = openHouse()

test('a day in the manor: level up, open buildings, appoint heroes, collect, and merge badges, all by touch', async () => {
  // The numbers are type, `tid` and amount: `item 5 4 5` gives the five badges that are merged at
  // the end.
  const goods = ['item 0 0 90000', 'item 0 9 50000', 'item 5 4 5', 'item 1 20102 1']
  const player = await house.enter('manor/Manor', '坊主', 'level 60', 'stage 30', ...goods, role => {
    role.manor.level = 3
  })
  const { role } = player
  // Falls back to 0, so that a role without this item can still be compared.
  const capital = () => role.items.find(({ type, tid }) => type === 0 && tid === 9)?.num ?? 0
  // Counts entries and not their `num`, as badges lie in the bag one by one.
  const badges = (tid: number) => role.items.filter(item => item.type === 5 && item.tid === tid).length

  await player.tap('manor/Manor', 'buildings.9')
  await player.tap('manor/hall/ManorHall', 'btnLevelUp')
  await player.tap('manor/hall/ManorHallLevelUp', 'btnUp')
  await expect.poll(() => player.read('manor/hall/ManorHall', 'labLv')).toBe('Lv.4')
  await player.tap('manor/hall/ManorHallLevelUp', 'btnNo')
  await player.tap('manor/hall/ManorHall', 'btnClose')

  for (const building of [0, 6]) {
    await player.tap('manor/Manor', `buildings.${building}`)
    await player.tap('notice/MsgBox', 'yes')
    // Seats are keyed by 101 plus the building's index: 101 for building 0 and 107 for building 6.
    await expect.poll(() => !!role.manor.seats[101 + building]).toBe(true)
  }

  await player.tap('manor/Manor', 'buildings.0')
  await player.tap('manor/lounge/ManorLounge', 'btnUp')
  await player.tap('manor/hall/ManorHallBonusUp', 'list.cells.0.btnGo')
  await player.tap('manor/hall/ManorHallStrengthen', 'btnAll')
  await player.tap('manor/hall/ManorHallStrengthen', 'btnYes')
  await expect.poll(() => role.manor.seats[101]![0]).toBe(20100)
  await player.tap('manor/lounge/ManorLounge', 'btnClose')

  player.days(1)
  // Read after the day has passed, so that the gain measured is what the visit to the warehouse
  // brings.
  const before = capital()
  await player.tap('manor/Manor', 'buildings.12')
  await player.putAway('manor/wareHouse/ManorWareHouseHangRwd')
  expect(capital()).toBeGreaterThan(before)

  await player.tap('manor/Manor', 'buildings.6')
  await player.tap('manor/institute/badge/BadgesSynthesis', 'btnAdd')
  await player.tap('manor/institute/badge/BadgesSynthesis', 'btnMerge')
  await player.putAway('notice/Reward')
  // Five badges with `tid` 4 become one with `tid` 5, and none may be left over.
  expect([badges(4), badges(5)]).toEqual([0, 1])
  await player.tap('manor/institute/ManorInstitute', 'btnClose')
  await player.closed('manor/institute/badge/BadgesSynthesis')
}, 180000)
