/*
 * Draws one player's half of a replay row: result, name, power, head and formation. VideoCell must
 * have set the side's win before assigning it as data, because the colours and the words of the
 * result hang on it here.
 */
import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'
import type { ReplaySide } from './messages'
import type { VideoHeroCell } from './VideoHeroCell'

/** One side of a listed replay. */
export class VideoTeamCell extends Cell<ReplaySide> {
  imgWin!: NativeImg
  labWin!: Label
  labName!: Label
  labPower!: Label
  head!: PlayerHeadCell
  /** Tells of a quick victory. */
  badge!: Node
  /** By cell of the formation, from 1. */
  heroes: VideoHeroCell[] = []

  override updateData(): void {
    const { win, snapshot, positionTid, hs } = this.data
    this.imgWin.url = win ? 'img/video/atlas/shengdi' : 'img/video/atlas/baidi'
    this.labWin.string = win ? '胜' : '败'
    this.labWin.node.color = win ? '#FBF4A4' : '#E7E7E7'
    this.labWin.outline = { color: win ? '#A44433' : '#4C4C4C', width: 3 }
    this.labName.string = snapshot.name
    this.labPower.string = LangTool.getStr('战力:{s0}', [snapshot.power])
    this.head.data = { base: snapshot }
    // The formation's cells come as one text joined by '#': from '1#2#5' the cells 1, 2 and 5
    // belong to it. Whole entries are compared, as text, so 1 does not match 10. A cell without a
    // hero still learns whether it belongs, which decides its empty frame.
    const positions = String(Game.tpl.getInfo(TplType.PositionBase, positionTid)?.positions ?? '').split('#')
    for (const [index, cell] of this.heroes.entries()) {
      const pos = index + 1
      cell.data = { hero: hs.find(hero => hero.pos === pos), position: positions.includes(String(pos)) }
    }
  }
}
