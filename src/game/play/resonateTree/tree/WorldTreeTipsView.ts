/*
 * Announces either that a hero was raised to the tree's level or that the second stage has opened,
 * and lists the heroes concerned. Opening turns the uids into bag records, and a cell then draws
 * each as a grid.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { TipsKind } from './WorldTreeTipsMan'

interface News {
  type: TipsKind
  /** Hero uids. */
  list: readonly string[]
}

export class WorldTreeTipsView extends UIView<News> {
  list!: List<HeroData>
  center!: ListAutoCenter
  springFrame!: Node
  textNode!: Label
  /** The row of both levels. */
  levels!: Node
  initialLv!: Label
  shareLv!: Label

  override onOpen({ type, list }: News): void {
    // Uids that the bag doesn't know vanish, as flatMap flattens the empty array to nothing.
    const heroes = list.flatMap(uid => Game.data.bag.hero.getItem(uid) ?? [])
    const [first] = heroes
    const raised = type === TipsKind.Raised
    this.springFrame.active = true
    this.textNode.string = raised ? '该食灵已被提升至世界树等级' : '世界树二阶段已开启,六位供奉食灵已放入食灵栏位'
    // Both numbers come from the first hero found, so the row is hidden when there is none.
    this.levels.active = raised && !!first
    if (first) {
      this.initialLv.string = LangTool.getStr('{s0}级', [first.level])
      this.shareLv.string = LangTool.getStr('{s0}级', [first.shareLevel])
    }
    // Counts the heroes found, not the uids received, to match the cells that the list will show.
    this.center.updateLength(heroes.length)
    this.list.datas = heroes
  }
}

export class WorldTreeTipsCell extends ListCell<HeroData> {
  ctn!: Node

  override updateData(): void {
    GridTool.addItemGrid(this.data, this.ctn).touchEnabled = false
  }
}
