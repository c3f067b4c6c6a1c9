import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import type { Role } from '../../server/feature'
import { guildOf } from '../../server/guild/guilds'
import { openHouse } from './house'
import type { Player } from './player'

const saves = mkdtempSync(join(tmpdir(), 'guild-'))
const house = openHouse({ saves })
afterAll(() => rmSync(saves, { recursive: true, force: true }))

const asGuest = (role: Role) => void (role.player.vip = 5)
const enter = (name: string) =>
  house.enter('guild/GuildList', name, 'level 30', 'stage 30', 'item 0 1 1000', 'item 0 88 1000', asGuest)

const guild = ({ role }: Player) => guildOf(house.server.world, role)

async function donate(player: Player): Promise<void> {
  await player.tap('guild/Guild', 'btnBuild')
  await player.tap('guild/GuildBuild', 'list.cells.2.btnDonate')
  await player.putAway('notice/Reward')
  await expect.poll(() => player.read('guild/GuildBuild', 'labTimes')).toBe('今日还可捐献2次')
  await player.tap('guild/GuildBuild', 'btnClose')
}

test('one player founds a guild, another is taken in, both work for it, and it outlives the server', async () => {
  const [fu, man] = await Promise.all([enter('阿福'), enter('小满')])
  await fu.tap('guild/GuildList', 'btnCreate')
  await fu.write('guild/GuildCreate', 'inputName', '深夜食堂')
  await fu.tap('guild/GuildCreate', 'btnYes')
  await fu.opened('guild/Guild')

  await man.write('guild/GuildList', 'inputName', '深夜')
  await man.tap('guild/GuildList', 'btnSearch')
  await expect.poll(() => man.read('guild/GuildList', 'list.cells.0.labName')).toBe('深夜食堂')
  await man.tap('guild/GuildList', 'list.cells.0.btnApply')

  await fu.tap('guild/Guild', 'btnMember')
  await fu.tap('guild/GuildMember', 'tab.cells.1')
  // Somebody of the town may have been quicker.
  while (!guild(man)) {
    await fu.tap('guild/GuildMember', 'GuildApplicantsView.list.cells.0.btnAccept')
    await fu.page.waitForTimeout(500)
  }
  await fu.tap('guild/GuildMember', 'btnClose')
  await man.opened('guild/Guild')

  await donate(fu)
  await donate(man)
  await expect.poll(() => fu.read('guild/Guild', 'flag.labLevel')).toBe('2级')

  const before = structuredClone(guild(fu))
  await house.restart(async () => {})
  expect(guild(man)).toEqual(before)
}, 240000)
