import type { HeroSkinRow } from '#game/base/data/tujian/rows'
import type { MsgCliHero } from '#game/base/msg/MsgDef'

/** Clothes of a character; 0 are those that it came in. */
export type TujianSkinEntry =
  { id: 0; protoId: number; tpl?: undefined } | { id: number; protoId: number; tpl: HeroSkinRow }

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliHero.TujianOBSkin]: { skin: TujianSkinEntry }
  }
}
