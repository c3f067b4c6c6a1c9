import type { DecorationRow } from '#game/base/data/decorate/rows'
import { isUnlocked } from '#game/base/rules/decorations'
import { TplType } from '#game/base/tpl/TplType'
import { ActiveType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'

/** Whether the player may wear a head or a figure; `owns`: whether an item has activated it. */
export function isOpenToPlayer(row: DecorationRow, owns: (tid: number) => boolean): boolean {
  const { player, tujianData, decorate } = Game.data
  return isUnlocked(row, {
    vip: player.vip,
    met: protoId => tujianData.isGotProtoIdHero(protoId),
    hasSkin: decorate.isGotSkin,
    owns,
  })
}

/** What it takes to unlock a head or a figure. */
export function unlockText({ needType, needValue }: DecorationRow): string {
  const value = needValue ?? 0
  const { Hero, Vip, Skin, Item } = ActiveType
  const name = (row: { name: string | number } | null | undefined) => [row ? LangTool.getStr(row.name) : '']
  if (needType === Hero)
    return LangTool.getStr('获得食灵:{s0}', name(Game.tpl.getInfo(TplType.Hero, null, { protoId: value })[0]))
  if (needType === Vip) return LangTool.getStr('VIP达到{s0}级', [value])
  if (needType === Skin)
    return LangTool.getStr(
      '获得皮肤:{s0}',
      name(Game.tpl.getInfo(TplType.skin, value) ?? Game.tpl.getInfo(TplType.HeroSkin, value)),
    )
  return needType === Item ? '使用道具激活' : ''
}

/** How long something is still owned. What has run out waits for the server to take it, and isn't there for good. */
export function timeLeft(expireTime: number): string {
  return expireTime > 0 ? TimeTool.getDistanceStr(expireTime - Game.data.server.nowTime) : '永久'
}
