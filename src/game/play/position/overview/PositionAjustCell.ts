/*
 * Draws the rows of the window in which teams change places: a team cell fills in title, power,
 * heroes and the leader's hallow and halo, and hands each hero place to a smaller cell. The button
 * only sends the team's number as a client message; PositionAjustView makes the exchange and
 * supplies new data.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MasterFucEnum, type Team } from '#game/base/data/position/PositionData'
import { MsgCliPosition } from '#game/base/msg/MsgDef'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'
import type { PositionSetPlayerCell } from '../PositionSetPlayerCell'
import { MOST_HEROES } from '../PositionTool'
import { heroesOf } from '../teams'

export interface TeamChoice {
  position: Team
  /** How many teams can be used. */
  total: number
  /** This one can't. */
  lock: boolean
}

export interface HeroSlot {
  hero: HeroData | null
  lock: boolean
}

/** One place of a team. */
export class PositionAjustHeroCell extends ListCell<HeroSlot> {
  ctn!: Node
  lock!: Node

  override updateData(): void {
    const { hero, lock } = this.data
    this.lock.active = lock
    // The icon takes no touches itself. An empty place must remove the icon that earlier data may
    // have left there.
    if (hero) GridTool.addItemGrid(hero, this.ctn).touchEnabled = false
    else GridTool.removeGrid(this.ctn)?.destroy()
  }
}

/** One team; its button lets it change places with the next one. */
export class PositionAjustCell extends ListCell<TeamChoice> {
  title!: Label
  battleCp!: Label
  heroes!: FullList<HeroSlot>
  hallow!: PositionSetPlayerCell
  halo!: PositionSetPlayerCell
  btnChange!: Node

  onLoad(): void {
    this.btnChange.on(TouchType.End, () => Game.msg.sendCli(MsgCliPosition.GroupExchange, this.data.position.posNum))
  }

  override updateData(): void {
    const { position, total, lock } = this.data
    const { posNum, grids, hallowType, haloType } = position
    const heroes = heroesOf(grids)
    this.title.string = `第${posNum}队`
    this.battleCp.string = `战力：${heroes.reduce((sum, hero) => sum + HeroTool.getAttrCP(hero).cp, 0)}`
    // Padded with null up to MOST_HEROES so that free places are drawn too. Heroes who aren't
    // owned are left out by heroesOf, so an index here is no board position.
    this.heroes.datas = Array.from({ length: MOST_HEROES }, (_, index) => ({ hero: heroes[index] ?? null, lock }))
    this.hallow.data = { type: MasterFucEnum.Hallow, id: hallowType }
    this.halo.data = { type: MasterFucEnum.Halo, id: haloType }
    // The last usable team has no partner: with a total of 3, teams 1 and 2 show the button and
    // team 3 doesn't.
    this.btnChange.active = posNum + 1 <= total
  }
}
