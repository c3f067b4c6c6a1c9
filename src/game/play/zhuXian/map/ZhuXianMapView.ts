/*
 * Draws the world map with its chapters and opens a chapter when its name, its land or the
 * player's head is touched. Table rows are matched to map areas by camp and chapter, and the index
 * found there addresses the titles and the cloud colliders alike, so all three lists must keep the
 * same order. Names are filled in on init; locks, clouds and the head's place are worked out on
 * opening from the stage that earningStage gives.
 */
import { type Label, type Node, type PolygonCollider, type ScrollView, type TouchEvent, TouchType } from '#engine'
import type { ZhuXianMapRow } from '#game/base/data/zhuXian/rows'
import { areas, MAP } from '#game/base/rules/worldMap'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { earningStage } from '../idle'
import { ownHead } from '../ownHead'
import { ZhuXianChapterMan } from './ZhuXianChapterMan'
import type { ZhuXianMapTitle } from './ZhuXianMapTitle'

/** Above the title that the player stands at. */
const HEAD_RAISED = 20

const rows = () => Game.tpl.getInfo(TplType.ZhuXianMap)
/**
 * Each row needs an area with the same camp and chapter, as callers index with the result and do
 * not check for -1.
 */
const areaOf = ({ camp, chapter }: ZhuXianMapRow) =>
  areas.findIndex(area => area.camp === camp && area.chapter === chapter)

/** The world: where the player is, and what still lies under clouds. */
export class ZhuXianMapView extends UIView {
  scroll!: ScrollView
  /** Holds everything that scrolls, and hears touches on the land. */
  map!: Node
  /** One for each chapter, continent by continent; each carries the clouds over its land. */
  areas!: PolygonCollider[]
  titles!: ZhuXianMapTitle[]
  continents!: Label[]
  /** Stands where the player is. */
  btnHead!: Node
  head!: NativeImg
  btnClose!: Node

  override onInit(): void {
    // Titles whose area has no row stay hidden, and touchLand passes over them because they are
    // inactive.
    for (const title of this.titles) title.node.active = false
    for (const row of rows()) {
      const title = this.titles[areaOf(row)]!
      title.data = row
      title.node.active = true
    }
    for (const [index, label] of this.continents.entries()) {
      // Continents count from 1 in the table and labels from 0, so label 0 takes its name from the
      // first row of continent 1.
      const first = rows().find(({ continent }) => continent === index + 1)
      label.string = LangTool.getStr(first?.conName ?? '')
    }
    this.map.on(TouchType.End, this.touchLand, this)
  }

  override onOpen(): void {
    const { chapterId: current } = earningStage()
    this.head.url = ownHead()
    for (const row of rows()) {
      const index = areaOf(row)
      // With current at 3, chapters 1 to 3 are open and 4 onwards lie locked under clouds.
      const ahead = row.chapterId > current
      this.titles[index]!.locked = ahead
      this.areas[index]!.node.active = ahead
      if (row.chapterId === current) this.goTo(index)
    }
  }

  private goTo(index: number): void {
    const { x, y } = areas[index]!.title
    this.btnHead.setPosition(x, y + HEAD_RAISED)
    const { width, height } = this.scroll.view
    // Positions count from the map's centre with y upwards, offsets from its top left corner
    // downwards. Half the view is taken off to centre the title: on a map 2000 wide, x = 100 in a
    // view 700 wide gives 1000 + 100 - 350 = 750.
    this.scroll.scrollToOffset({ x: MAP.width / 2 + x - width / 2, y: MAP.height / 2 - y - height / 2 })
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnHead, event => this.touchHead(event)],
    ]
  }

  private touchHead(event: TouchEvent): void {
    // Otherwise the touch could bubble up to the map, and touchLand would open a chapter for it as
    // well.
    event.stopPropagation()
    ZhuXianChapterMan.getIns().open({ chapterId: earningStage().chapterId })
  }

  private touchLand({ location }: TouchEvent): void {
    // A name reaches over the coast and the neighbours' land.
    const named = this.titles.findIndex(({ node }) => node.activeInHierarchy && node.hits(location))
    const index = named >= 0 ? named : this.areas.findIndex(area => area.containsWorld(location))
    const row = index >= 0 && rows().find(row => areaOf(row) === index)
    if (row) ZhuXianChapterMan.getIns().open({ chapterId: row.chapterId })
  }
}
