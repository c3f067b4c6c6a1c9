/*
 * Ties each kind of item to the table that describes it and to its bag messages, and tells piles
 * from single pieces. For what goes into the bag, give first asks isKind, then inPiles, to choose
 * between one pile with a number and separate pieces. tellAdded takes its message from kinds, and
 * countOf its table. The content imports bring in no names; they are there for what loading them
 * does.
 */
import type {} from '#game/base/data/messages'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import '../../content/tables/badges'
import '../../content/tables/equipment'
import '../../content/tables/furniture'
import '../../content/tables/heroes'
import '../../content/tables/money'
import '../../content/tables/props'
import '../../content/tables/relics'
import '../../content/tables/spices'
import '../../content/tables/vehicles'

/** Every kind that can be owned: its table, and the messages that tell of all and of new things. */
export const kinds = {
  [ItemType.Wealth]: { table: TplType.Wealth, all: MsgSrvBag.WealthInitRec, added: MsgSrvBag.WealthNewRec },
  [ItemType.Hero]: { table: TplType.Hero, all: MsgSrvBag.HeroInitRec, added: MsgSrvBag.HeroNewRec },
  [ItemType.Equip]: { table: TplType.Equip, all: MsgSrvBag.EquipInitRec, added: MsgSrvBag.EquipNewRec },
  [ItemType.Prop]: { table: TplType.Prop, all: MsgSrvBag.PropInitRec, added: MsgSrvBag.PropNewRec },
  [ItemType.Frag]: { table: TplType.Fragment, all: MsgSrvBag.FragInitRec, added: MsgSrvBag.FragNewRec },
  [ItemType.Badge]: { table: TplType.Badge, all: MsgSrvBag.BadgeInitRec, added: MsgSrvBag.BadgeNewRec },
  [ItemType.Spices]: { table: TplType.Spices, all: MsgSrvBag.SpicesInitRec, added: MsgSrvBag.SpicesAddRec },
  [ItemType.Spirit]: { table: TplType.Spirit, all: MsgSrvBag.SpiritInitRec, added: MsgSrvBag.SpiritNewRec },
  [ItemType.Furniture]: { table: TplType.Furniture, all: MsgSrvBag.FurInitRec, added: MsgSrvBag.FurAddRec },
  [ItemType.Treasure]: { table: TplType.Treasure, all: MsgSrvBag.TreasureInitRec, added: MsgSrvBag.TreasureNewRec },
  [ItemType.Vehicle]: { table: TplType.Vehicle, all: MsgSrvBag.VehicleInitRec, added: MsgSrvBag.VehicleAddRec },
} as const

/**
 * Derived from the entries above, so a kind added there is at once part of this type and passes
 * isKind.
 */
export type Kind = keyof typeof kinds

/**
 * Looks only at own entries, so nothing inherited counts as a kind. A true answer also narrows the
 * number, so that kinds can be indexed with it without a cast.
 */
export const isKind = (type: number): type is Kind => Object.hasOwn(kinds, type)

/** Kinds that lie in piles of one number; of all others each piece is a thing of its own. */
export const inPiles = (type: number): boolean =>
  type === ItemType.Wealth || type === ItemType.Prop || type === ItemType.Frag
