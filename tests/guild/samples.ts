/*
 * Supplies, by path-like key, functions that build sample data from the guild state and template
 * tables. Game is read only when one is called, so members, shop goods and envelopes must be
 * loaded by then, not at import.
 */
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { goodsIn } from '#game/play/guild/shop/goods'

const talent = (tid: number) => ({
  tid,
  talent: { tid, tpl: Game.tpl.getInfo(TplType.Talent, tid)!, activate: true, canUpgrade: true },
})

export default {
  'guild/GuildPost': () => Game.data.guild.members.find(({ position }) => position === 0),
  'guild/GuildDetail': () => ({ guildId: Game.data.guild.basic?.uid }),
  'guild/GuildShopBuy': () => ({ ...goodsIn(2)[0]!, chaNum: 3 }),
  'guild/envelope/GuildEnvelopeClaim': () => Game.data.guild.envelopes.list[0]!.uid,
  'guild/TalentTip': () => talent(2103),
  'guild/TalentUpgrade': () => ({ tid: 2100, curTid: 2103 }),
}
