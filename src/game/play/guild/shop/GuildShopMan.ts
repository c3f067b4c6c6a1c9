/*
 * Guards the way into the guild's shops and offers a short cut to a single purchase. The window
 * needs membership and the opened function, each shop a guild level. The short cut searches a
 * shop's goods for a wanted item and opens the purchase dialog directly, so it makes the
 * membership and level checks itself.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GuildTool } from '../GuildTool'
import { GuildShopBuyMan } from './GuildShopBuyMan'
import type { GuildShopView } from './GuildShopView'
import { goodsIn } from './goods'

/** The guild's treasury. */
export class GuildShopMan extends SingleUIMan<GuildShopView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/GuildShop', funcId: FuncId.Guild, zIndex: UIZindex.Z1, bottomBar: false }
  }

  override checkOpen(_param?: unknown, toast = true): boolean {
    return Game.play.guild.checkMember(toast) && GuildTool.checkFuncOpen(GuildTool.FuncShop, toast)
  }

  /** Whether the guild's level opens a shop; says from when on if it doesn't. */
  checkShop(shopId: number): boolean {
    // A shop without a row or an openLevel counts as open from level 0.
    const openLevel = Game.tpl.getInfo(TplType.GuildShop, shopId)?.openLevel ?? 0
    return this.checkLevel(openLevel, '协会{s0}级开启')
  }

  private checkLevel(level: number, text: string): boolean {
    // Reaching the level is enough: for a required 5, level 5 passes, while level 4 gets the toast
    // and false.
    if (Game.data.guild.level >= level) return true
    Game.play.notice.showToast({ text: LangTool.getStr(text, [level]) })
    return false
  }

  /** Offers what the player is short of, without the shop's window. */
  buyCostShopId({ type, tid }: ItemRecord, shopId: number, shortNum: number): void {
    const dialog = GuildShopBuyMan.getIns()
    if (!dialog.checkOpen() || !this.checkShop(shopId)) return
    // Looks at what the goods give, not at their price. Type and tid must both match, and the
    // first hit in the stored order is taken.
    const found = goodsIn(shopId).find(({ tpl }) =>
      ItemTool.splitStr2Arr(tpl.rwd).some(item => item.type === type && item.tid === tid),
    )
    if (!found) Game.play.notice.showToast({ text: '没有在天赋书屋找到这个商品' })
    else if (this.checkLevel(found.tpl.guildLv ?? 0, '协会{s0}级可购买')) dialog.open({ ...found, chaNum: shortNum })
  }
}
