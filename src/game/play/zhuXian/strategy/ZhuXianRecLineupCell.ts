/*
 * Shows one recommended team as a foldable cell: its heroes, the binding that their camps give,
 * and its hallow, halo and formation. updateData turns the ids of the table row into hero rows and
 * counts their camps; those counts feed both the binding's display and the window that a touch on
 * it opens. The fold state lives in the data, which also gives the height that goes with it.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { TplType } from '#game/base/tpl/TplType'
import { FoldListCell } from '#game/base/ui/comp/FoldListCell'
import { FoldListData } from '#game/base/ui/comp/FoldListData'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIEventType } from '#game/base/ui/UIDef'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { TujianDetailMan } from '../../hero/tujian/TujianDetailMan'
import { PositionBindingMan } from '../../position/PositionBindingMan'
import type { PositionSetBindingCell } from '../../position/PositionSetBindingCell'
import { type CampCounts, PositionTool } from '../../position/PositionTool'
import type { LineupRecRow } from './rows'
import type { ShownHero } from './ZhuXianHeroCell'
import type { LineupExtra } from './ZhuXianRecLineupExCell'

const FOLDED = 300
const UNFOLDED = 711

export class ZhuXianRecLineupData extends FoldListData<{ tpl: LineupRecRow }> {
  /**
   * Both heights are fixed, 300 folded and 711 unfolded, so they have to fit the cell's layout.
   */
  override getSize(): number {
    return this.fold ? FOLDED : UNFOLDED
  }
}

/** A team that works, and what it carries. */
export class ZhuXianRecLineupCell extends FoldListCell<ZhuXianRecLineupData> {
  labTitle!: Label
  labDesc!: Label
  heroes!: FullList<ShownHero>
  leaves!: PositionSetBindingCell
  extras!: FullList<LineupExtra>
  subNode!: Node
  clickNode!: Node
  arrow!: Node
  private counts: CampCounts = {}

  onLoad(): void {
    this.clickNode.on(TouchType.End, this.onClickFold, this)
    // The counts are read at the time of the touch, so the listener set once on load still opens
    // the team shown now.
    this.leaves.node.on(TouchType.End, () =>
      PositionBindingMan.getIns().open(PositionTool.checkBindingsActivated(this.counts)),
    )
    this.heroes.node.on(UIEventType.UICellClick, (_index: number, { hero }: ShownHero) =>
      TujianDetailMan.getIns().open({ protoId: hero.tpl!.protoId, type: 0 }),
    )
  }

  override updateData(): void {
    const { heroIds, title, desc } = this.data.data.tpl
    // Ids are joined with '#'. One that has no hero row is dropped, and so is neither shown nor
    // counted.
    const rows = String(heroIds)
      .split('#')
      .map(id => Game.tpl.getInfo(TplType.Hero, id))
      .filter((row): row is HeroRow => !!row)
    this.heroes.datas = rows.map(tpl => ({ hero: { tpl }, isHero: false }))
    // Starts from an empty object, or a cell given new data would add to the former team's counts.
    this.counts = {}
    // Heroes of camps 1, 1 and 2 give { 1: 2, 2: 1 }.
    for (const { camp } of rows) this.counts[camp] = (this.counts[camp] ?? 0) + 1
    this.leaves.updateBind(this.counts)
    this.labTitle.string = LangTool.getStr(title)
    this.labDesc.string = LangTool.getStr(desc)
    this.extras.datas = extrasOf(this.data.data.tpl)
    // New data brings its own fold state, which the cell has to take over.
    this.updateFold()
  }

  override updateFold(): void {
    const { fold } = this.data
    this.subNode.active = !fold
    this.arrow.scaleY = fold ? 1 : -1
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }

  override doAppear(): void {
    this.doAppearHeng()
  }
}

/**
 * Gives three entries in a fixed order. A missing table row leads to an empty name key instead of
 * an error, so the entry keeps its place. The formation's name is under nameId, not name.
 */
function extrasOf({ hallow, halo, recMatrix }: LineupRecRow): LineupExtra[] {
  const layout = Game.tpl.getInfo(TplType.PositionBase, recMatrix)
  const nameOf = (row: { name?: string | number | null } | null) => LangTool.getStr(row?.name ?? '')
  return [
    { title: '圣器', url: `img/icon/hallow${hallow}`, name: nameOf(Game.tpl.getInfo(TplType.Hallow, hallow)) },
    {
      title: '光环',
      url: `img/master/halo/atlas/haloIcon${halo}_2`,
      name: nameOf(Game.tpl.getInfo(TplType.Halo, halo)),
    },
    {
      title: '推荐阵型',
      url: `img/position/set/atlas/lineup${layout?.icon}`,
      name: LangTool.getStr(layout?.nameId ?? ''),
    },
  ]
}
