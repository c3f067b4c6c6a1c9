/*
 * Two players in two pages live through the life of a guild, from its founding to its end. The
 * helpers each play one part and leave their players at the guild's windows, where the next one
 * begins. What the pages show is compared with the server's world, which is replaced halfway by a
 * restart on the same saved files.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import type { Role } from '../../server/feature'
import { admit } from '../../server/features/guild/joining'
import { guildOf } from '../../server/features/guild/membership'
import { openHouse } from './house'
import type { Player } from './player'

const saves = mkdtempSync(join(tmpdir(), 'guild-'))
// Comes before the house, whose server saves while it closes: what is asked first is done last.
afterAll(() => rmSync(saves, { recursive: true, force: true }))
const house = openHouse({ saves })

/**
 * Makes the change on the server's role directly; void keeps the assigned value from being
 * returned.
 */
const asGuest = (role: Role) => void (role.player.vip = 5)
/**
 * Gives the role its level, stage and goods first, then walks from the city to the guild button.
 * Without a guild this leads to the list of guilds.
 */
async function enter(name: string): Promise<Player> {
  const purse = ['item 0 0 100000', 'item 0 1 1000', 'item 0 88 1000']
  const player = await house.enter('city/City', name, 'level 30', 'stage 30', ...purse, asGuest)
  await player.tap('city/BottomBar', '#zjm_xiehui')
  return player
}

/**
 * Looks the guild up in the current world at each call, so it also answers correctly after a
 * restart.
 */
const guild = ({ role }: Player) => guildOf(house.server.world, role)

const DONATIONS = 3

/** All that may be given in a day. */
async function donate(player: Player): Promise<void> {
  await player.tap('guild/Guild', 'btnBuild')
  // Counts what must be left after each gift: 2, 1, 0. Waiting for that number keeps a tap from
  // coming before the previous gift was counted. A player who had given earlier that day would not
  // fit.
  for (let left = DONATIONS - 1; left >= 0; left--) {
    await player.tap('guild/GuildBuild', 'list.cells.2.btnDonate')
    await player.putAway('notice/Reward')
    await expect.poll(() => player.read('guild/GuildBuild', 'labTimes')).toBe(`今日还可捐献${left}次`)
  }
  await player.tap('guild/GuildBuild', 'btnClose')
}

/** One gives a red packet, and the other finds it in the chat. */
async function share(giver: Player, taker: Player): Promise<void> {
  await giver.tap('guild/Guild', 'btnEnvelope')
  await giver.tap('guild/envelope/GuildEnvelope', 'EnvelopeGiveView.btnGive')
  await giver.putAway('notice/Reward')
  await giver.tap('guild/envelope/GuildEnvelope', 'btnClose')

  // The chat is reached from the city, so the taker leaves the guild and returns to it at the end,
  // ready for the next part.
  await taker.tap('city/BottomBar', '#d_dating')
  await taker.tap('city/City', 'chat')
  await taker.tap('chat/Chat', 'channelTab.cells.3')
  await taker.tap('chat/Chat', 'ChatEnvelope')
  await taker.putAway('notice/Reward')
  // The list of takers is filled by the server's answer, so it is polled until the name is there.
  await expect
    .poll(() =>
      taker.look('guild/envelope/GuildEnvelopeClaim', view =>
        view.list.datas.map((taker: { name: string }) => taker.name),
      ),
    )
    .toContain(taker.role.name)
  await taker.putAway('guild/envelope/GuildEnvelopeClaim')
  await taker.tap('chat/Chat', 'btnClose')
  await taker.tap('city/BottomBar', '#zjm_xiehui')
}

/** Who else has joined, and who is awake, decides where a member stands in the list. */
const manage = ({ role }: Player) => `GuildMembersView.list.cells.${role.name}.btnManage`

/** The president makes the other one president and goes; who is alone then closes the doors. */
async function partWays(president: Player, next: Player): Promise<void> {
  // After the restart both pages ask whether to reconnect; each has to agree and find its way back
  // to the member list.
  for (const player of [president, next]) {
    await player.tap('notice/MsgBox', 'yes')
    await player.tap('city/BottomBar', '#zjm_xiehui')
    await player.tap('guild/Guild', 'btnMember')
  }
  await president.tap('guild/GuildMember', manage(next))
  await president.tap('guild/GuildPost', 'btnAbdicate')
  await president.tap('notice/MsgBox', 'yes')

  await next.tap('guild/GuildMember', manage(president))
  // Opened while the president is still a member: this window must close by itself when he goes,
  // which is checked below.
  await next.opened('guild/GuildPost')
  // Quitting comes after the abdication, when the other one holds the office.
  await president.tap('guild/GuildMember', 'GuildMembersView.btnQuit')
  await president.tap('notice/MsgBox', 'yes')
  await president.opened('guild/GuildList')
  await next.closed('guild/GuildPost')
  // This button belongs to the president, so it can be used only because the office was handed
  // over.
  await next.tap('guild/GuildMember', 'GuildMembersView.btnDisband')
  await next.tap('notice/MsgBox', 'yes')
  await next.opened('guild/GuildList')
}

/** Buys the book that a talent needs, and learns it. */
async function learn(player: Player): Promise<void> {
  // The book comes first, since the talent is unlocked with it.
  await player.tap('guild/Guild', 'btnShop')
  await player.tap('guild/GuildShop', 'tab.cells.1')
  await player.tap('guild/GuildShop', 'list.cells.0.btnBuy')
  await player.tap('guild/GuildShopBuy', 'btnBuy')
  await player.putAway('notice/Reward')
  await player.tap('guild/GuildShop', 'btnClose')

  // The number is copied before learning, so the role's later power can be compared with it.
  const { power } = player.role.player
  await player.tap('guild/Guild', 'btnTalent')
  // Shows that nothing was learned before, which gives the value above 0 below its meaning.
  await expect.poll(() => player.read('guild/GuildTalent', 'labCP')).toBe('0')
  await player.tap('guild/GuildTalent', 'list.cells.0.list.cells.0')
  await player.tap('guild/TalentTip', 'btnUnlock')
  await player.putAway('guild/TalentUpgrade')
  expect(Number(await player.read('guild/GuildTalent', 'labCP'))).toBeGreaterThan(0)
  await expect.poll(() => player.role.player.power).toBeGreaterThan(power)
  await player.tap('guild/GuildTalent', 'btnClose')
}

async function fightBoss(player: Player): Promise<void> {
  await player.tap('guild/Guild', 'btnBoss')
  await player.tap('guild/boss/GuildBoss', 'btnFight')
  await player.tap('position/PositionSet', 'btnOneKey')
  await player.tap('position/PositionSet', 'btnSave')
  await player.opened('guild/boss/GuildBossBattle')
  await player.fightUntil('battle/win/BattleWin')
  await player.tap('battle/win/BattleWin', 'sure')
  // Read after the win, when the role has a best result. The label must show exactly the damage
  // that the server noted.
  const { damage } = player.role.guildBoss.best!
  await expect.poll(() => player.read('guild/boss/GuildBoss', 'labBest')).toBe(`${damage}`)
}

test('one player founds a guild, another is taken in, they work, share, learn and fight in it; it outlives the server, and they part', async () => {
  // Both enter at the same time in their own pages, which saves waiting.
  const [fu, man] = await Promise.all([enter('阿福'), enter('小满')])
  await fu.tap('guild/GuildList', 'btnCreate')
  await fu.write('guild/GuildCreate', 'inputName', '深夜食堂')
  await fu.tap('guild/GuildCreate', 'btnYes')
  await fu.opened('guild/Guild')

  // Part of the name is enough: the search for 深夜 has to find 深夜食堂.
  await man.write('guild/GuildList', 'inputName', '深夜')
  await man.tap('guild/GuildList', 'btnSearch')
  await expect.poll(() => man.read('guild/GuildList', 'list.cells.0.labName')).toBe('深夜食堂')
  await man.tap('guild/GuildList', 'list.cells.0.btnApply')

  await fu.tap('guild/Guild', 'btnMember')
  await fu.tap('guild/GuildMember', 'tab.cells.1')
  // Somebody of the town may have been quicker.
  while (!guild(man)) {
    // Accepts whoever is first in the list, so others may join before him. The loop ends when the
    // server counts him as a member, or the test runs out of time.
    await fu.tap('guild/GuildMember', 'GuildApplicantsView.list.cells.0.btnAccept')
    await fu.page.waitForTimeout(500)
  }
  await fu.tap('guild/GuildMember', 'btnClose')
  await man.opened('guild/Guild')

  await donate(fu)
  await donate(man)
  // Three gifts from each player, six in all, must bring the guild to level 3. The page of the
  // first one has to show it although the last gifts came from the other.
  await expect.poll(() => fu.read('guild/Guild', 'flag.labLevel')).toBe('3级')

  await share(fu, man)
  await learn(fu)
  await fightBoss(fu)

  // A deep copy, as the guild is a live object of the world and could change along with what it is
  // compared to.
  const before = structuredClone(guild(fu))
  // Nothing is awaited meanwhile; the questions that the pages show are answered when the two
  // part.
  await house.restart(async () => {})
  // Asking through the other player also shows that both still belong to the same guild.
  expect(guild(man)).toEqual(before)

  const { world } = house.server
  const neighbours = world.people.townsfolk().filter(role => !guildOf(world, role))
  // Up to two townspeople without a guild join as well, so the member list holds others too, and a
  // member has to be found by name.
  for (const neighbour of neighbours.slice(0, 2)) admit(world, guild(fu)!, neighbour)
  await partWays(fu, man)
  expect([guild(fu), guild(man)]).toEqual([null, null])
}, 400000)
