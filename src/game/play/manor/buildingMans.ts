/*
 * Gives seven building windows their managers, which differ only in the prefab they load. Each
 * takes its settings from `buildingWindow`, which `ManorHallMan` uses too, so a change there
 * reaches the hall as well. `ManorView` opens these managers with the building's id, and all of
 * them drive a view of type `ManorBase`.
 */
import { UIExclude, type UISettings } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ManorBase } from './ManorBase'

/** A building's own window; the manor lies behind it. */
export const buildingWindow = (path: string): UISettings => ({
  prefab: `manor/${path}`,
  exclude: UIExclude.E01,
  bottomBar: false,
})

// Buildings that have nothing to do inside: all of them look and work alike.

export class ManorTowerMan extends SingleUIMan<ManorBase> {
  /**
   * The path is completed by `buildingWindow`: 'tower/ManorTower' becomes
   * 'manor/tower/ManorTower'. Each call makes a new settings object, so the managers share none.
   */
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('tower/ManorTower')
  }
}

export class ManorRestaurantMan extends SingleUIMan<ManorBase> {
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('restaurant/ManorRestaurant')
  }
}

export class ManorFarmMan extends SingleUIMan<ManorBase> {
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('farm/ManorFarm')
  }
}

export class ManorRanchMan extends SingleUIMan<ManorBase> {
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('ranch/ManorRanch')
  }
}

export class ManorBakingHouseMan extends SingleUIMan<ManorBase> {
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('bakingHouse/ManorBakingHouse')
  }
}

export class ManorCaravanMan extends SingleUIMan<ManorBase> {
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('caravan/ManorCaravan')
  }
}

export class ManorApartmentMan extends SingleUIMan<ManorBase> {
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('apartment/ManorApartment')
  }
}
