/*
 * Tests the guild's windows on one client, mostly by changing the guild on the server and looking
 * at what the client then shows. The tests build on each other: the first one founds the guild
 * that the later ones use, its level is raised along the way, and the last one puts the player out
 * of it. Changes to the server's records reach the windows only when the guild is told or a window
 * asks for them, which is why tests settle before they compare.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { GuildPostion } from '#game/base/data/guild/records'
import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { EnvelopeRankView } from '#game/play/guild/envelope/EnvelopeRankView'
import type { GuildEnvelopeView } from '#game/play/guild/envelope/GuildEnvelopeView'
import { GuildMembersView } from '#game/play/guild/GuildMembersView'
import type { GuildMemberView } from '#game/play/guild/GuildMemberView'
import { GuildPostMan } from '#game/play/guild/GuildPostMan'
import { GuildShopBuyMan } from '#game/play/guild/shop/GuildShopBuyMan'
import { GuildShopMan } from '#game/play/guild/shop/GuildShopMan'
import type { GuildShopView } from '#game/play/guild/shop/GuildShopView'
import { type GuildShopEntry, limitText, sortGoods } from '#game/play/guild/shop/goods'
import { GuildTalentMan } from '#game/play/guild/talent/GuildTalentMan'
import type { TalentTipView } from '#game/play/guild/talent/TalentTipView'
import type { Role } from '../../server/feature'
import { givePacket } from '../../server/features/guild/givenPackets'
import { admit, leave, openGuild } from '../../server/features/guild/joining'
import { type Guild, guildOf } from '../../server/features/guild/membership'
import { tellGuild } from '../../server/features/guild/news'
import { rowOf } from '../../server/rows'
import { startClient, type TestClient } from '../client'

let client: TestClient
let role: Role
let guild: Guild

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 30', 'item 0 6 1000')
  // This is the server's own record, not the client's view of it, so tests can change it directly.
  role = client.server.world.roles.get(Game.data.login.roleId!)!
})
afterAll(() => client.stop())
beforeEach(() => {
  for (const man of [...UIMan.doOpenList]) if (man !== Game.play.city) man.close()
})

/**
 * Sets the experience to what the table names for the level and tells the client. Called with the
 * level the guild already has, it merely passes on other changes, such as a new position. The role
 * must be connected, as its player is needed.
 */
async function grow(level: number): Promise<void> {
  guild.exp = rowOf(TplType.GuildLevel, level).exp
  tellGuild(client.server.world.playerOf(role)!)
  await client.settle()
}

test('rooms open with a guild, and with its level', async () => {
  GuildShopMan.getIns().open()
  GuildTalentMan.getIns().open()
  Game.play.guildBoss.open()
  // Without a guild each of the three rooms answers with a message instead of opening, in the
  // order they were tried.
  expect(client.toasts().slice(-3)).toEqual(['你暂未加入任何协会', '请先加入协会！', '你暂未加入任何协会'])
  const look = { name: '深夜食堂', declaration: '有饭', banner: { backgroundId: 1, patternId: 1 } }
  guild = openGuild(client.server.world, look, role)
  await client.settle()
  GuildTalentMan.getIns().open()
  Game.play.guildBoss.open()
  const { tab, list } = await client.open<GuildShopView>('guild/GuildShop', { index: 1 })
  expect(client.toasts().slice(-3)).toEqual(['协会2级开启', '协会3级开启', '协会2级开启'])
  // The shop does open at level 1, but its locked tab is not selected and the shelf stays empty.
  expect([tab.selectIndex, list.datas.length]).toEqual([-1, 0])
})

test('the hall gives a new president the pen at once', async () => {
  const hall = await client.open(Game.play.guild)
  // The hall stays open through both turns, so the button has to follow the news by itself.
  for (const [position, mayWrite] of [
    [GuildPostion.Member, false],
    [GuildPostion.President, true],
  ] as const) {
    guild.members[role.id]!.position = position
    await grow(1)
    expect(hall.btnNotice.active).toBe(mayWrite)
  }
})

test('who may no longer decide about applicants is led back to the members', async () => {
  const { tab } = await client.open<GuildMemberView>('guild/GuildMember')
  tab.selectIndex = 1
  // The order matters: a vice president may stay with the applicants, a plain member is sent back
  // to tab 0, and becoming president afterwards does not bring tab 1 back.
  for (const [position, shown] of [
    [GuildPostion.VicePresident, 1],
    [GuildPostion.Member, 0],
    [GuildPostion.President, 0],
  ] as const) {
    guild.members[role.id]!.position = position
    await grow(1)
    expect(tab.selectIndex).toBe(shown)
  }
})

test('the list of members shows what has become of them since the login', async () => {
  // Raised on the server without telling anyone, so the client can only know it by asking when the
  // window opens.
  role.player.level++
  await client.open('guild/GuildMember')
  expect(Game.data.guild.members.find(({ uid }) => uid === role.id)!.base.level).toBe(role.player.level)
})

test('whoever decides about a member that leaves meanwhile is not left with the question', async () => {
  const { world } = client.server
  // Has to be someone without a guild, as this person is admitted and then leaves while the
  // question about them is open.
  const other = world.people.townsfolk().find(person => !guildOf(world, person))!
  admit(world, guild, other)
  await client.settle()
  const list = await client.open<GuildMemberView>('guild/GuildMember')
  const post = GuildPostMan.getIns()
  await client.open(
    post,
    Game.data.guild.members.find(({ uid }) => uid === other.id),
  )
  leave(world, guild, other)
  await client.settle()
  const { labNum } = list.node.getComponentInChildren(GuildMembersView)!
  // Both windows must react: the question closes, and the open list counts only the player again.
  expect([post.opened, labNum.string]).toEqual([false, '成员：1/20'])
})

test('what can be bought stands first, and says how often', () => {
  // Unless a test says otherwise, an entry is of type 1 with 2 of 5 already bought.
  const goods = (sort: number, more: object = {}, limitType?: string) =>
    ({ tpl: { sort, limitType, limitTimes: 5 }, data: { purchaseNum: 2 }, type: 1, ...more }) as GuildShopEntry
  const shelf = [goods(1, { soldOut: true }), goods(2, { lock: true }), goods(4), goods(3)]
  // Sort numbers count only within a group: 3 and 4 can be bought, 2 is locked, and 1 comes last
  // although its number is lowest, because it is sold out.
  expect(sortGoods(shelf).map(({ tpl }) => tpl.sort)).toEqual([3, 4, 2, 1])
  const texts = [goods(1, {}, '2:1'), goods(1, { type: 2 }, '3:1'), goods(1), goods(1, {}, '7')].map(limitText)
  // A missing limit reads as unlimited, while a limit without a colon gives no text at all.
  expect(texts).toEqual(['日限购:2/5', '周限:3', '不限购', ''])
})

test('who is short of books is led to the shop, if it wants to, and learns what it can pay', async () => {
  // Talents open at guild level 2, but the book tried further down needs level 4.
  await grow(2)
  const tpl = Game.tpl.getInfo(TplType.Talent, 2101)!
  const args = { tid: 2101, talent: { tid: 2101, tpl, activate: false, canUpgrade: false } }
  const tip = await client.open<TalentTipView>('guild/TalentTip', args)
  expect([tip.btnUnlock.active, tip.btnUpgrade.active, tip.nextNode.active, tip.labHint.node.active]).toEqual([
    true,
    false,
    false,
    false,
  ])
  // Ticked first, so that the tap on unlock leads to the shop dialog rather than ending at the
  // shortage.
  client.tap(tip.auto)
  client.tap(tip.btnUnlock)
  await client.settle()
  const dialog = GuildShopBuyMan.getIns()
  expect([dialog.opened, dialog.ui!.labShort.string.includes('差<color=#a23948>2<')]).toEqual([true, true])
  // Being two books short, the client must not even ask the server.
  expect(client.sent(MsgSrvGuild.TalentUnlockReq)).toEqual([])
  dialog.close()

  // Book 100045 is sold; neither another kind nor a part of its number is.
  const shop = GuildShopMan.getIns()
  for (const [type, tid] of [
    [4, 100045],
    [3, 45],
  ] as const)
    shop.buyCostShopId({ type, tid }, 2, 1)
  // This book is found, so the answer is about the guild's level and no longer about a missing
  // article.
  shop.buyCostShopId({ type: 3, tid: 100046 }, 2, 1)
  expect(client.toasts().slice(-3)).toEqual([
    '没有在天赋书屋找到这个商品',
    '没有在天赋书屋找到这个商品',
    '协会4级可购买',
  ])
})

test('the chat hears of red packets that come later, and again when the player touches them', () => {
  const told: unknown[] = []
  const send = Game.msg.sendCli
  // Notes the envelope messages and still passes every message on, so the client behaves as usual.
  Game.msg.sendCli = ((id: string, body?: { envelopeUid: string; open?: boolean }) => {
    if (id === MsgCliGuild.ChangeEnvelope) told.push([body!.envelopeUid, body!.open])
    return send.call(Game.msg, id as never, body as never)
  }) as typeof send
  const { envelopes } = Game.data.guild
  const packet = (uid: string) => ({ uid, tid: 1, sender: { id: 'x', name: '小满' }, total: 10, takers: [] })
  envelopes.update([packet('a')])
  // Packet a is already known from the first update, so only b is told this time.
  envelopes.update([packet('a'), packet('b')])
  envelopes.markOpened('b')
  // Put back before the check, so that a failure does not leave the recorder in place for the
  // tests that follow.
  Game.msg.sendCli = send
  expect(told).toEqual([
    ['a', undefined],
    ['b', undefined],
    ['b', true],
  ])
})

test('whoever gives the most red packets of a day stands on top', async () => {
  const neighbour = client.server.world.people.townsfolk()[0]!
  admit(client.server.world, guild, neighbour)
  // The player's two packets have to be added up: together they are worth 900, against 500 for the
  // neighbour's single one. The third place then stays vacant.
  for (const [sender, tid] of [
    [role, 1],
    [neighbour, 2],
    [role, 3],
  ] as const)
    givePacket(client.server.world, guild, sender, tid)
  await client.settle()
  const window = await client.open<GuildEnvelopeView>('guild/envelope/GuildEnvelope')
  window.tab.selectIndex = 2
  await client.settle()
  const { places } = window.node.getComponentInChildren(EnvelopeRankView)!.top
  expect(places.map(({ labName, labValue }) => [labName.string, labValue.string])).toEqual([
    ['坊主', '价值:900'],
    [neighbour.name, '价值:500'],
    ['虚位以待', ''],
  ])
})

test('who is thrown out finds itself outside, wherever in the guild it was', async () => {
  // The rooms have to be open before they can be closed: the shop and the talents need level 2 at
  // least.
  await grow(3)
  const rooms = ['GuildTalent', 'GuildShop', 'GuildBuild', 'GuildLog'].map(name => `guild/${name}`)
  for (const room of rooms) await client.open(room)
  leave(client.server.world, guild, role)
  await client.settle()
  // Collects the rooms that are still open, so a failure names them.
  expect(rooms.filter(room => UIMan.getManByPrefab(room)!.opened)).toEqual([])
})
