import type { Label } from '#engine'
import type { PlayerBrief } from '#game/base/data/friend/records'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { UITool } from '#game/base/util/tool/UITool'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'

/** Another player in a list: who it is, how strong, and whether here. */
export class PlayerCell<Item = unknown> extends ListCell<Item> {
  head!: PlayerHeadCell
  labName!: Label
  labPower!: Label
  labOnline!: Label
  /** Text colours of those who are here and of those who aren't. */
  protected readonly colors: readonly [here: string, away: string] = ['#00a600', '#7a7a7a']
  protected readonly powerText: string = '战力：'

  /** `grey`: a player who isn't here has a grey head. */
  protected showPlayer(player: PlayerBrief, grey = true): void {
    const { base, online, activeTime } = player
    this.head.data = player
    UITool.setNodeGray(this.head.node, grey && !online)
    this.labName.string = base.name
    this.labPower.string = `${this.powerText}${base.power}`
    this.labOnline.string = online ? '在线' : TimeTool.getPassTimeDesc(activeTime)
    this.labOnline.node.color = this.colors[online ? 0 : 1]
  }

  override appear(delay: number): void {
    riseIn(this, delay, -100)
  }
}
