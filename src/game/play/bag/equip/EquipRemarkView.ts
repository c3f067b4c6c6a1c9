/*
 * Supplies CampReelView with what is particular to changing a mark. The request goes out through
 * request, the server's answer comes back to marked, and finish draws the window again. Beside the
 * reel it lists the player's heroes of the present camp.
 */
import type { Node } from '#engine'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { Game } from '#game/Game'
import { CampReelView } from './CampReelView'
import type { EquipRef } from './messages'

export class EquipRemarkView extends CampReelView {
  readonly loopWidth = 665
  readonly help = 750002
  images!: NativeImg[]
  /** Whom the present mark would serve. */
  list!: List<CellItem | null>
  none!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgCliHero.EquipRemark]: body => this.marked(body) }
  }

  protected get price() {
    return this.args.equipData.tpl.remarkCost as string
  }

  /**
   * The present camp is left out, so a draw cannot repeat it: a piece of camp 3 can get 1, 2, 4, 5
   * or 6.
   */
  protected drawable(): number[] {
    return [1, 2, 3, 4, 5, 6].filter(camp => camp !== this.args.equipData.camp)
  }

  /**
   * Reads the camp afresh on each call, because finish calls it again.
   */
  protected override draw(): void {
    super.draw()
    this.images.forEach((image, index) => void (image.url = `img/base/atlas/hero/camp_a${this.campArr[index]}`))
    const { camp } = this.args.equipData
    const heroes = Game.data.bag.hero.list.filter(({ tpl }) => tpl.camp === camp)
    this.list.datas = heroes
    this.none.active = !heroes.length
  }

  protected request(ref: EquipRef): void {
    Game.msg.sendSrv(MsgSrvHero.EquipRemarkReq, ref)
  }

  /** The window stays for a further try. */
  protected finish(): void {
    this.draw()
  }
}
