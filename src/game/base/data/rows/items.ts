/*
 * Types the rows of the item tables, one shape for each kind. Every kind extends the same base, so
 * code that needs just a name, quality or icon can take a row of any of them. The declaration at
 * the end merges the kinds into TplRows under their TplType keys, which ties a table to its row
 * type. All of this is gone at run time, so nothing here checks that a loaded table really has
 * these columns.
 */
import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from './cells'

/** What the table of every item kind has. */
export interface ItemRow {
  /**
   * The hero row extends this shape too, so a field made required here is also demanded of the
   * hero table.
   */
  id: number
  name: TextCell
  quality: number
  /**
   * A cell like this may be missing or null, so test with == null or ??, not against undefined
   * alone.
   */
  icon?: TextCell | null
  desc?: TextCell | null
}

export interface WealthRow extends ItemRow {
  typeDesc?: TextCell | null
  getWay?: TextCell | null
}

export interface PropRow extends ItemRow {
  typeDesc?: TextCell | null
  type: number
  star?: number | null
  camp?: number | null
  canUse?: number | null
  batchUse?: number | null
  useWay?: TextCell | null
  getWay?: TextCell | null
  /**
   * Null, a missing cell and "0" all mean no items; the text "0" is truthy, so a bare truth test
   * would take it for a price.
   */
  sell?: ItemsCell
  expiryTime?: TextCell | null
}

export interface FragmentRow extends ItemRow {
  typeDesc?: TextCell | null
  /** 1: one that merges into a hero of choice. */
  type: number
  mergeHeroId?: number | null
  camp?: number | null
  star?: number | null
  costNum?: number | null
  showItem?: ItemsCell
  getWay?: TextCell | null
  sell?: ItemsCell
}

export interface EquipRow extends ItemRow {
  /** The slot, 1 to 4. */
  type: number
  job: number
  onLevel: number
  elite?: number | null
  exp?: number | null
  /**
   * Pairs such as "3:120", not the "kind:tid:count" entries of the cost cells below, so item
   * parsing doesn't fit it.
   */
  attr: AttrsCell
  /** What a camp mark adds, as a fraction. */
  campBaseRate?: number | null
  suit?: number | null
  markCost?: ItemsCell
  remarkCost?: ItemsCell
}

export interface BadgeRow extends ItemRow {
  level: number
  nextid?: number | null
  typeDesc?: TextCell | null
  workDesc?: TextCell | null
  templateAttrDesc?: TextCell | null
  templateSkillDesc?: TextCell | null
  sell?: ItemsCell
  intensifyExp?: number | null
  swallow?: number | null
  attrGroup?: string | null
  isSkillLevelUp?: number | null
  /** The group whose lucky recasts are counted together. */
  resetid?: number | null
  luckResetTimes?: number | null
  luckyItem?: ItemsCell
  resetCost?: ItemsCell
  attrResetCost?: ItemsCell
  levelResetCost?: ItemsCell
  skillResetCost?: ItemsCell
  luckSkillGroup?: TextCell | null
  luckSkillGroup1?: TextCell | null
}

export interface SpicesRow extends ItemRow {
  /** 0: a material. */
  type: number
  /** The position it fits, 1 to 8. */
  pos: number
  protoId?: number | null
  proID?: number | null
  exp?: number | null
}

export interface SpiritRow extends ItemRow {
  att?: AttrsCell
  lv?: number | null
  proId?: number | null
  nextID?: number | null
  /** The character that it belongs to. */
  hero?: number | null
  skill?: number | null
  valuation?: number | null
  cost?: ItemsCell
  cp?: ItemsCell
  upCp?: ItemsCell
  rec?: ItemsCell
  recycled?: ItemsCell
  yid?: TextCell | null
  nameYid?: TextCell | null
  decYid?: TextCell | null
  describe?: TextCell | null
}

export interface FurnitureRow extends ItemRow {
  /** What a new piece is worth to another one that is made better with it. */
  exp?: number | null
  region?: number | null
  posId?: number | null
}

export interface TreasureRow extends ItemRow {
  att?: AttrsCell
  level?: number | null
  lv?: number | null
  proId?: number | null
  /** 0: for every job. */
  prof?: number | null
  playNum?: number | null
  cost?: ItemsCell
  yid?: TextCell | null
}

export interface VehicleRow extends ItemRow {
  protoId: number
  star: number
  attr?: AttrsCell
  damage?: number | null
  cost?: ItemsCell
  sell?: ItemsCell
  backGet?: ItemsCell
  splitGet?: ItemsCell
  yokeExp?: number | null
}

/**
 * If another file declares one of these keys again, its type must be identical or compilation
 * fails.
 */
declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Wealth]: WealthRow
    [TplType.Prop]: PropRow
    [TplType.Fragment]: FragmentRow
    [TplType.Equip]: EquipRow
    [TplType.Badge]: BadgeRow
    [TplType.Spices]: SpicesRow
    [TplType.Spirit]: SpiritRow
    [TplType.Furniture]: FurnitureRow
    [TplType.Treasure]: TreasureRow
    [TplType.Vehicle]: VehicleRow
    /**
     * This row and the next have no name or quality, so they can't be passed as an ItemRow.
     */
    [TplType.VirtualHero]: { id: number; star: number; camp: number }
    [TplType.UpStarProp]: { id: number; star: number; camp: number }
  }
}
