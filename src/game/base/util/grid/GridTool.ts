import type { Node } from '#engine'
import { ItemData } from '#game/base/data/bag/ItemData'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { EquipGrid } from './EquipGrid'
import { FragGrid } from './FragGrid'
import { FurnitureGrid } from './FurnitureGrid'
import { BadgeGrid, SpicesGrid, SpiritGrid, TreasureGrid, VehicleGrid } from './gearGrids'
import { HeroGrid, PropHeroGrid } from './heroGrids'
import { IconGrid } from './IconGrid'
import { ItemGrid } from './ItemGrid'
import { PropGrid } from './PropGrid'
import { WealthGrid } from './WealthGrid'

/** An item, or what describes one. `propHero` asks for a prop in the form of the hero that it stands for. */
export type Shown = (ItemData | ItemRecord) & { propHero?: boolean }

type GridClass = new (item: never, width?: number, height?: number) => ItemGrid

const PROP_HERO = ItemType.Prop * 10000 + 1

const grids: Readonly<Record<number, GridClass>> = {
  [ItemType.Wealth]: WealthGrid,
  [ItemType.Hero]: HeroGrid,
  [ItemType.Equip]: EquipGrid,
  [ItemType.Prop]: PropGrid,
  [PROP_HERO]: PropHeroGrid,
  [ItemType.Frag]: FragGrid,
  [ItemType.Badge]: BadgeGrid,
  [ItemType.Spices]: SpicesGrid,
  [ItemType.Spirit]: SpiritGrid,
  [ItemType.Furniture]: FurnitureGrid,
  [ItemType.Treasure]: TreasureGrid,
  [ItemType.Vehicle]: VehicleGrid,
}

const dataOf = (item: Shown): ItemData => (item instanceof ItemData ? item : ItemTool.getData(item))

/** Puts the icon of an item where a window wants it. */
export class GridTool {
  /** A new grid; without a size at its design size. */
  static getItemGrid(item: Shown, width?: number, height?: number): ItemGrid {
    const kind = GridTool.getCheckType(item)
    // The flag counts once: the same record may be shown as a prop afterwards.
    if (kind === PROP_HERO) delete item.propHero
    return new (grids[kind] ?? ItemGrid)(dataOf(item) as never, width, height)
  }

  /** Items with the same value share a class of grid. */
  static getCheckType(item: Shown): number {
    return item.type === ItemType.Prop && item.propHero ? PROP_HERO : item.type
  }

  static getCheckTypeByItemGrid(grid: IconGrid): number {
    return grid instanceof PropHeroGrid ? PROP_HERO : grid.data.type
  }

  /** Shows an item in a container, in the grid that is there if it is of the item's kind. */
  static addItemGrid(item: Shown, container: Node, width?: number, height?: number): ItemGrid {
    const old = GridTool.getChildGrid(container)
    if (old && GridTool.getCheckTypeByItemGrid(old) === GridTool.getCheckType(item)) {
      old.setData(dataOf(item))
      return old
    }
    GridTool.removeGrid(container)?.destroy()
    const [wide, high] = width && height ? [width, height] : [container.width, container.height]
    return container.addChild(GridTool.getItemGrid(item, wide, high))
  }

  /** Takes the grid out of a container and answers it. */
  static removeGrid(container: Node | null | undefined): ItemGrid | null {
    const grid = container ? GridTool.getChildGrid(container) : null
    grid?.detach()
    return grid
  }

  static getChildGrid(container: Node): ItemGrid | null {
    return container.children.find((child): child is ItemGrid => child instanceof IconGrid) ?? null
  }
}
